/*
 * Taps the title of a rendered brochure and looks at what reaches window.open and the tracking
 * queue. The tap bubbles from the title to the brochure's root, which holds the handler.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { Brochure } from "./Brochure";

// The script address in the last row is counted as a view but opens no window; without an address
// neither happens.
it.each([
  ["https://shop.test/a.pdf", 1, 1],
  [undefined, 0, 0],
  ["javascript:alert(1)", 0, 1],
])("for the address %j opens %i windows and tracks %i views", (downloadUrl, windows, views) => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  vi.spyOn(console, "warn").mockReturnValue();
  // Stands in for the global tracking queue; the calls land in it as arrays with the name first.
  const tracked: unknown[][] = [];
  vi.stubGlobal("edWrapper", tracked);
  const brochure = { title: "Spring", validFrom: 1704067200000, validTo: "2030-02-01", downloadUrl };
  const { page } = showInShop(<Brochure brochure={brochure} />, {
    config: testConfig({ coreDateFormat: "DD.MM.YYYY" }, ["tracking"]),
  });
  // One date comes as a number, midnight UTC of 1 January 2024 in milliseconds, the other as ISO
  // text; both must take the configured format.
  expect(page.textContent).toContain("01.01.2024\u00a0-\u00a001.02.2030");

  page.querySelector<HTMLElement>(".brochure-title")?.click();
  expect(open).toHaveBeenCalledTimes(windows);
  // With no views expected, the filled array is empty and so must be the filtered queue.
  expect(tracked.filter(([name]) => name === "trackEvent")).toEqual(
    Array(views).fill(["trackEvent", "Prospekte", "angesehen", "Spring"]),
  );
});

// The same path gets the media host in front only in the phone app; a browser resolves it against
// the shop's own host.
it.each([
  ["the phone app", true, "https://media.test/medias/a.pdf"],
  ["a browser", false, "/medias/a.pdf"],
])("opens a brochure of the back end's own in %s", (_, isNative, address) => {
  setEnvironment({ isNative });
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const { page } = showInShop(<Brochure brochure={{ downloadUrl: "/medias/a.pdf" }} />, {
    config: testConfig({ baseHybrisImageUrl: "https://media.test" }),
  });
  page.querySelector<HTMLElement>(".brochure-title")?.click();
  expect(open.mock.calls).toEqual([[address, "_blank"]]);
});
