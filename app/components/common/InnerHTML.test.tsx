/*
 * Checks when scripts inside a block of markup run: once per markup, after the block is on the
 * page, and only if the configured back end address can be relied on. The scripts record
 * themselves in a global array, which is emptied before each test.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { InnerHTML } from "./InnerHTML";

declare global {
  var ran: unknown[];
}

beforeEach(() => {
  globalThis.ran = [];
  vi.spyOn(console, "group").mockReturnValue();
  vi.spyOn(console, "info").mockReturnValue();
});

/**
 * Replaced on each render of Block, so a test can hand new markup to the mounted block.
 */
let change = (_html: string) => {};

function Block({ html }: { html: string }) {
  // The string sits in an object because React skips a state update with an equal string; a new
  // object forces the render that change(first) is meant to test.
  const [shown, setShown] = useState({ html });
  change = (html) => update(() => setShown({ html }));
  return <InnerHTML uid="block" {...shown} />;
}

it("runs the scripts of each markup once, also after one that fails", () => {
  const report = vi.spyOn(console, "error").mockReturnValue();
  // The first script throws when it runs, the second can't even be parsed, and the third must
  // still run; hence two reports and one entry.
  const first =
    "<p>one</p><script>missing()</script><script>not a script</script><script>ran.push(typeof require)</script>";
  const { page } = showInShop(<Block html={first} />);
  expect(report).toHaveBeenCalledTimes(2);
  expect(globalThis.ran).toEqual(["undefined"]);

  change(first);
  // Reading "two" from the block proves that the script runs after the new markup is in place.
  change("<p>two</p><script>ran.push(document.getElementById('block').textContent.slice(0, 3))</script>");
  expect(globalThis.ran).toEqual(["undefined", "two"]);
  expect(page.textContent).not.toContain("one");
});

// Plain http passes only for this machine's own names: "de.pellaro.localhost" ends in localhost,
// while "localhost.shop.test" merely begins with it.
it.each([
  ["https://shop.test", true],
  ["http://de.pellaro.localhost:4200", true],
  ["http://shop.test", false],
  ["http://localhost.shop.test", false],
])("runs what comes from %s: %s", (baseUrl, runs) => {
  const html = '<p onmouseover="ran.push(1)">a</p><script>ran.push(2)</script>';
  const { page } = showInShop(<InnerHTML uid="block" html={html} />, { config: testConfig({ baseUrl }) });
  expect(page.querySelector("#block p")?.hasAttribute("onmouseover")).toBe(runs);
  expect(globalThis.ran).toEqual(runs ? [2] : []);
});
