/*
 * Runs the history helpers against an in-memory history wrapped by `actionTypeEnhancer`, so no
 * browser navigation is needed. Each test builds its own stack with `startAt`, calls a helper and
 * reads back the path, the stack or `shouldRender()`. That last call uses up the skip mark it
 * reads, so the number and order of reads matter.
 */
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import { createMemoryHistory } from "history";
import { expect, it } from "vitest";
import { redirectBack, redirectTo, redirectWithBack, replaceUrl } from "./historyutils";

function startAt(address: string, ...visited: string[]) {
  const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: [address] }));
  for (const path of visited) history.push(path);
  return history;
}

// URL parsers drop tabs and line breaks and read a backslash as a slash, so the last two spellings
// amount to "//p/123", which would name a host "p".
it.each(["p/123", "/p/123", "#p/123", "#!p/123", "#!/p/123", "//p/123", "/\t/p/123", "\n/\r\\p/123"])(
  "opens %s in the shop",
  (path) => {
    const history = startAt("/");
    redirectTo(history, path);
    expect(history.getCurrentPath()).toBe("/p/123");
  },
);

it("replaces the page that is left without showing the one behind it", () => {
  const history = startAt("/p/123", "/p/123/ratings/submit");
  const drawn = new Set<string>();
  // The listener would also record "/p/123" if the step back through it were announced.
  history.listen(() => drawn.add(history.getCurrentPath()));
  redirectWithBack(history, "/p/123/ratings");
  expect(history.getHistoryStack()).toEqual(["/p/123", "/p/123/ratings"]);
  expect(history.getLastAction()).toBe("push");
  expect([...drawn]).toEqual(["/p/123/ratings"]);
  expect(history.shouldRender()).toBe(true);
});

it("stays in the shop and leaves the next click alone when there is nothing behind the page", () => {
  const history = startAt("/p/123/ratings/submit");
  redirectWithBack(history, "/p/123/ratings");
  expect(history.getCurrentPath()).toBe("/p/123/ratings");
  redirectBack(history, "/p/123");
  expect(history.getCurrentPath()).toBe("/p/123");

  // A redirect or skip mark left over from the calls above would take effect on this push.
  history.push("/cart");
  expect(history.getCurrentPath()).toBe("/cart");
  expect(history.getHistoryStack()).toEqual(["/p/123", "/cart"]);
});

it("changes an address without drawing, but never hides the page that follows", () => {
  const history = startAt("/p/1/zoom");
  replaceUrl(history, "/p/sofa-1/zoom", true);
  expect([history.shouldRender(), history.shouldRender()]).toEqual([false, true]);

  // This skip mark is not read before the push, which must draw all the same.
  replaceUrl(history, "/p/1/zoom", true);
  history.push("/cart");
  expect(history.shouldRender()).toBe(true);
});

it("leaves the error page's address to its own reload", () => {
  // The memory history leaves `window.location` alone, and the error check is given no history, so
  // the window's address is set too.
  window.history.replaceState(null, "", "/error/500");
  const history = startAt("/error/500");
  replaceUrl(history, "/p/1");
  expect(history.getCurrentPath()).toBe("/error/500");
});
