/*
 * Renders the contact block with fixed texts, checks the targets and texts of its links, then
 * checks how its look depends on rail and device.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { Contact } from "./Contact";

/**
 * Number and phone text differ, so a mix-up of the two fails the first test. The phone text holds
 * markup, of which textContent leaves "0800 555".
 */
const messages = {
  "shared.contact.info.email": "service@shop.test",
  "shared.contact.info.phoneNumber": "+43800555",
  "shared.contact.info.phoneText": "<b>0800</b> 555",
};

it("dials the number while it shows the phone text", () => {
  const { page } = showInShop(<Contact />, { messages });

  const links = [...page.querySelectorAll("a")].map((link) => [link.href, link.textContent]);
  expect(links).toEqual([
    ["mailto:service@shop.test", "service@shop.test"],
    ["tel:+43800555", "0800 555"],
  ]);
});

// The rows part the two conditions: mobile alone hides the separators, as dornvale shows, but the
// email loses its strong look just for pellaro on mobile.
it.each([
  { rail: "pellaro", isMobile: true, separators: 0, size: "h3", isStrong: false },
  { rail: "pellaro", isMobile: false, separators: 0, size: "h3", isStrong: true },
  { rail: "sandrik", isMobile: false, separators: 2, size: "h2", isStrong: true },
  { rail: "dornvale", isMobile: true, separators: 0, size: "h3", isStrong: true },
] as const)("dresses for $rail, mobile $isMobile", ({ rail, isMobile, separators, size, isStrong }) => {
  setEnvironment({ isMobile });
  const { page } = showInShop(<Contact />, { messages, config: testConfig({ rail }) });

  expect(page.querySelectorAll("hr:not(.sc__hidden)")).toHaveLength(separators);
  expect(page.querySelector("h3")?.classList).toContain(`sc__-${size}`);
  expect(!!page.querySelector(".sc__-email .sc__-strong")).toBe(isStrong);
});
