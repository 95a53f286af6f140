/*
 * Checks how the history tells steps back from new visits, where a registered redirect ends, and
 * how addresses become paths of the shop. Most cases run on a memory history, whose steps take
 * effect at once, so the results can be read straight after back() or forward(). Those about
 * encoding, the app's hash or foreign addresses go through createHistory and the window.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { createMemoryHistory } from "history";
import { describe, expect, it, vi } from "vitest";
import { createHistory } from "./createHistory";
import { actionTypeEnhancer } from "./enhancedHistory";

function startAt(address: string, ...visited: string[]) {
  const memory = createMemoryHistory({ initialEntries: [address] });
  const history = actionTypeEnhancer(memory);
  for (const path of visited) history.push(path);
  return history;
}

describe("visited paths", () => {
  it("keeps one entry for the first page, without its query", () => {
    const history = startAt("/s?q=sofa", "/p/1");
    expect(history.getHistoryStack()).toEqual(["/s", "/p/1"]);
    expect([history.getLastAction(), history.getPreviousPath()]).toEqual(["push", "/s"]);

    history.back();
    // The stack began with the bare "/s", so the address with its query matches no neighbour and
    // is appended, although the browser stands on its first entry.
    expect(history.getHistoryStack()).toEqual(["/s", "/p/1", "/s?q=sofa"]);
    expect(history.getLastAction()).toBe("pop");
    expect(history.hasEarlierPage()).toBe(false);
  });

  it("forgets the pages that were left when a new one opens", () => {
    const history = startAt("/", "/c/a", "/c/b");
    history.back();
    expect([history.getLastAction(), history.getPreviousPath()]).toEqual(["pop", "/c/b"]);

    history.push("/p/2");
    expect(history.getHistoryStack()).toEqual(["/", "/c/a", "/p/2"]);
    history.replace("/p/2-x");
    expect(history.getHistoryStack()).toEqual(["/", "/c/a", "/p/2-x"]);
    // "/c/a" lies just before the current position, so the position drops from 2 to 1 and the
    // previous path is the one at 0.
    history.replace("/c/a");
    expect([history.getLastAction(), history.getPreviousPath()]).toEqual(["replace", "/"]);
  });

  it("knows a path again whether it was pushed in plain letters or read from the address", () => {
    window.history.replaceState(null, "", "/s/gr%C3%BCn");
    const history = actionTypeEnhancer(createHistory());
    history.push("/p/50%25-1");
    history.push("/s/grün");
    expect(history.getHistoryStack()).toEqual(["/s/grün", "/p/50%25-1"]);
    // The path equals the one before the current position, so even a push is recorded as a step
    // back.
    expect(history.getLastAction()).toBe("pop");
  });

  it("knows the way back from a page whose predecessor has corrected its address", () => {
    const history = startAt("/p/1", "/cart");
    history.back();
    // The replacement cuts "/cart" off the visited paths but leaves its key among the browser's
    // entries, where forward() finds it at index 1.
    history.replace("/p/sofa-1");
    history.forward();
    expect([history.getCurrentPath(), history.hasEarlierPage()]).toEqual(["/cart", true]);
  });
});

// For "/b", back() reaches "/c" at position 2 and the target is at 1, so 2 - 1 + 1 = 2 further
// steps lead to "/a", from where "/b" is opened again. The first page has no entry before it and
// is stepped to directly.
it.each([
  ["between the visited pages", "/b", "/b", ["/a", "/b", "/c", "/a", "/b"]],
  ["never visited", "/x", "/x", ["/a", "/b", "/x"]],
  ["the first page", "/a", "/a", ["/a", "/b", "/c", "/a"]],
  ["the page that was left", "/thanks", "/c", ["/a", "/b", "/c", "/thanks"]],
])("ends a step back on a registered path: %s", (_, target, shown, stack) => {
  const history = startAt("/a", "/b", "/c", "/thanks");
  history.redirectOnBrowserBack(target);
  history.back();
  expect(history.getCurrentPath()).toBe(shown);
  expect(history.getHistoryStack()).toEqual(stack);

  // A redirect still pending would pull this push away to the registered path.
  history.push("/cart");
  expect(history.getCurrentPath()).toBe("/cart");
});

it("forgets the registered path of a page from which the customer has gone on", () => {
  const history = startAt("/a", "/b", "/thanks");
  history.redirectOnBrowserBack("/a");
  // This push drops the registered path, so the later step back stays where it lands.
  history.push("/c/sofas");
  history.push("/p/1");
  history.back();
  expect(history.getCurrentPath()).toBe("/c/sofas");
});

it("takes a link from outside the app for no step back", () => {
  setEnvironment({ isNative: true });
  const history = actionTypeEnhancer(createHistory());
  for (const path of ["/a", "/b", "/thanks"]) history.push(path);
  history.redirectOnBrowserBack("/a");
  // The null state carries no key, so the location gets the key "default" and counts as leading
  // on. pushState fires no popstate, hence the event by hand.
  window.history.pushState(null, "", "#/p/1");
  window.dispatchEvent(new PopStateEvent("popstate"));
  expect(history.getHistoryStack().at(-1)).toBe("/p/1");
  expect(history.shouldRender()).toBe(true);
});

it.each([
  ["#error/500", "/error/500"],
  ["#p/123?x=1", "/p/123?x=1"],
  ["#/p/123", "/p/123"],
  ["", "/"],
])("reads the app's address %s", (hash, path) => {
  setEnvironment({ isNative: true });
  window.location.hash = hash;
  expect(actionTypeEnhancer(createHistory()).getCurrentPath()).toBe(path);
});

it.each(["javascript:alert(1)", "//other.test/x", "c/sale"])("opens %s as a path of the shop", (address) => {
  // The library falls back to assign when the browser refuses a push, so an empty call list shows
  // that the address was pushed as a path.
  const load = vi.spyOn(window.location, "assign").mockImplementation(() => undefined);
  const history = createHistory();
  const path = `/${address.replace(/^\/+/, "")}`;
  expect(history.createHref(address)).toBe(path);
  history.push(address);
  expect([history.location.pathname, load.mock.calls]).toEqual([path, []]);
});
