/*
 * Checks where a press on Button, ClickElement or Link leads, and where `redirectTo` goes, in the
 * mobile and the desktop environment. Most checks compare one string, which `whatHappened` builds
 * from history pushes, page loads and opened windows. The mocks `open` and `loadPage` are shared
 * by the tests and reset before each one; a test that follows several targets has to clear them in
 * between. The last tests look at keyboard use, labels and tracking attributes.
 */
import { showInShop } from "@app/testing/showInShop";
import type { EnhancedHistory } from "@core/history/types";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { redirectTo } from "@shared/utils/historyutils";
import type { ReactElement } from "react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { Button } from "./Button";
import { ClickElement } from "./ClickElement";
import { Link } from "./Link";

const open = vi.fn();
const loadPage = vi.fn();

beforeEach(() => {
  open.mockReset();
  loadPage.mockReset();
  // The stub stays in place when a test switches to desktop, so opened windows are read from
  // `open` in both environments.
  vi.stubGlobal("dornPhone", { platformId: "ios", browser: { open } });
  vi.spyOn(window.location, "assign").mockImplementation(loadPage);
});

/** Presses what is drawn and tells what came of it. */
function press(element: ReactElement) {
  const { page, history } = showInShop(element);
  const push = vi.spyOn(history, "push");
  // Plays the browser's part: a click on an `a` with an `href` counts as a page load unless a
  // handler has prevented it. The listener has to run after the component's own handlers, or
  // `defaultPrevented` would not be set yet.
  page.addEventListener("click", (event) => {
    const target = event.target instanceof Element && event.target.closest("a")?.getAttribute("href");
    if (target && !event.defaultPrevented) loadPage(target);
    // The test page itself must not navigate, whatever was pressed.
    event.preventDefault();
  });
  update(() => page.querySelector<HTMLElement>("a, button, div > *")?.click());
  return whatHappened(push);
}

/**
 * Gives `redirectTo` a history that has nothing but `push`, so no component needs to be drawn.
 */
function redirect(path: string, forceHistory?: boolean) {
  const push = vi.fn<EnhancedHistory["push"]>();
  redirectTo({ push }, path, forceHistory);
  return whatHappened(push);
}

/**
 * Sorted by kind, not by time: pushes, then loads, then windows. An empty string means that
 * nothing happened. `push` is new for each press or redirect, but `loadPage` and `open` still hold
 * earlier calls unless they were cleared.
 */
function whatHappened(push: { mock: { calls: unknown[][] } }) {
  return [
    ...push.mock.calls.map(([path]) => `history ${path}`),
    ...loadPage.mock.calls.map(([path]) => `load ${path}`),
    ...open.mock.calls.map((call) => call.join(" ")),
  ].join("; ");
}

const PATH = "/account/orders";
const ADDRESS = "https://x.test/a";
/**
 * The arguments of `open`, joined by blanks: address, target, features. `Button` hands only the
 * address to `openInNewWindow` and ends here; `Link` adds two flags and ends in `phoneBrowser`.
 */
const above = `${ADDRESS} _blank location=no`;
const phoneBrowser = `${ADDRESS} _system location=yes`;

/**
 * The keys must match the first column of the table below; an unknown name would give undefined
 * and fail the comparison.
 */
const ways: Record<string, (target: string) => string> = {
  Button: (href) => press(<Button href={href} title="Go" />),
  "Button to a new window": (href) => press(<Button href={href} target="_blank" title="Go" />),
  Link: (href) => press(<Link href={href} title="Go" />),
  "Link by the router": (href) => press(<Link href={href} title="Go" useRouterLink />),
  ClickElement: (href) => press(<ClickElement href={href} title="Go" />),
  redirectTo: (path) => redirect(path),
  "redirectTo by the history": (path) => redirect(path, true),
};

describe("where a press leads", () => {
  const pathInNewWindow = `${PATH} _blank location=no`;
  const byHistory = `history ${PATH}`;
  // Columns after the name: a path and an outside address on mobile, then the same two on desktop.
  // Only "Link" and "redirectTo" differ between the environments, as they load the page on
  // desktop. ClickElement pushes an outside address unchanged, while `redirectTo` puts a slash
  // before it and so treats it as a path.
  it.each([
    ["Button", byHistory, above, byHistory, above],
    ["Button to a new window", pathInNewWindow, above, pathInNewWindow, above],
    ["Link", byHistory, phoneBrowser, `load ${PATH}`, phoneBrowser],
    ["Link by the router", byHistory, phoneBrowser, byHistory, phoneBrowser],
    ["ClickElement", byHistory, `history ${ADDRESS}`, byHistory, `history ${ADDRESS}`],
    ["redirectTo", byHistory, `history /${ADDRESS}`, `load ${PATH}`, `load /${ADDRESS}`],
    ["redirectTo by the history", byHistory, `history /${ADDRESS}`, byHistory, `history /${ADDRESS}`],
  ])("%s", (way, mobilePath, mobileAddress, desktopPath, desktopAddress) => {
    const follow = (target: string) => {
      const result = ways[way]?.(target);
      // Without this the string for ADDRESS would also list what PATH had caused.
      loadPage.mockClear();
      open.mockClear();
      return result;
    };
    // Runs before any switch, so it relies on the test starting in the mobile environment.
    expect([follow(PATH), follow(ADDRESS)]).toEqual([mobilePath, mobileAddress]);
    setEnvironment({ isMobile: false });
    expect([follow(PATH), follow(ADDRESS)]).toEqual([desktopPath, desktopAddress]);
  });
});

// "#!" is dropped and leading slashes shrink to one. A browser would read "//other.test/x" as an
// address on another host; as "/other.test/x" it is a path of the shop.
it.each([
  ["account/orders", "/account/orders"],
  ["/#!/c/sale", "/c/sale"],
  ["#!c/sale", "/c/sale"],
  ["//other.test/x", "/other.test/x"],
])("keeps %s in the shop", (path, expected) => {
  expect(redirect(path)).toBe(`history ${expected}`);
  setEnvironment({ isMobile: false });
  // Nothing to clear before this: the first redirect only reached its own `push`.
  expect(redirect(path)).toBe(`load ${expected}`);
});

describe("a link", () => {
  it.each([true, false])("opens the addresses of editors (mobile: %s)", (isMobile) => {
    setEnvironment({ isMobile });
    const follow = (href: string) => {
      open.mockClear();
      loadPage.mockClear();
      return press(<Link href={href} title="Go" />);
    };
    expect(follow("//x.test/a")).toBe(phoneBrowser);
    expect(follow("mailto:a@x.test")).toBe("mailto:a@x.test _system location=yes");
    expect(follow("tel:+43")).toBe("load tel:+43");
    // The link is drawn without an `href` here, so the click has nowhere to go.
    expect(follow("javascript:alert(1)")).toBe("");
    // On mobile the router link scrolls to the part and prevents the click. On desktop a path is a
    // plain `a` without that handler, so this is not asked there.
    if (isMobile) expect(follow("/#top")).toBe("");
  });

  it("opens an outside address by keyboard too", () => {
    const { page } = showInShop(<Link href={ADDRESS} title="Go" />);
    // An outside link has no `href`, so the keyboard reaches it only through `tabindex`, and its
    // role has to be given.
    const link = page.querySelector<HTMLElement>("a[role=link][tabindex='0']");
    const key = new KeyboardEvent("keydown", { key: "Enter", bubbles: true });
    update(() => void link?.dispatchEvent(key));
    expect(open).toHaveBeenCalledOnce();
  });

  it("stays closed while disabled", () => {
    // Empty means no load either: `stayHere` prevents the default that the listener in `press`
    // looks for.
    expect(press(<Link href={PATH} title="Go" disabled />)).toBe("");
  });

  // Columns: properties, expected tracking scope, expected content. `children` replace the label
  // only; the scope still comes from `trackingScope`, `title` or the text of `code`, in that
  // order.
  it.each([
    [{ title: "<b>A</b>", code: "shared.a" }, "<b>A</b>", "<span><b>A</b></span>"],
    [{ code: "shared.a" }, "Text", "<span>Text</span>"],
    [{ code: "shared.a", children: "Child", trackingScope: "scope" }, "scope", "Child"],
    [{ code: "shared.a", children: "Child" }, "Text", "Child"],
    [{}, "", "<span></span>"],
  ])("shows and tracks %j", (properties, scope, content) => {
    const { page } = showInShop(<Link href="/a" {...properties} />, { messages: { "shared.a": "Text" } });
    const link = page.querySelector("a");
    expect([link?.dataset.trackingScope, link?.innerHTML]).toEqual([scope, content]);
  });
});

it("presses an element of any tag by its text", () => {
  const onClick = vi.fn();
  const { page } = showInShop(
    <ClickElement tagName="div" code="shared.none" className="more" onClick={onClick} />,
  );
  // The given class appears twice, as "more" and with the prefix as "sc__more".
  const element = page.querySelector<HTMLElement>("div.sc__more.more[role=button]");
  update(() => element?.click());
  expect(element?.textContent).toBe("[shared.none]");
  // Called with no arguments: the click event is not passed on.
  expect(onClick).toHaveBeenCalledExactlyOnceWith();
});
