/*
 * Mounts the frame around a bare screen that shows its own address and toolbar type. The tests
 * move the history and then look at the pages in the document with their transition classes, at
 * the log of what was drawn, and at whether the search is open. The log belongs to the module and
 * is emptied before each test; time is faked, so a test steps through a transition itself.
 */
import { openSearch } from "@app/actions/search/searchState";
import { setToolbarAction } from "@app/actions/toolbar";
import type { RouteConfig } from "@app/routing/RouteConfig";
import { useAppSelector } from "@app/store/hooks";
import { showInShop } from "@app/testing/showInShop";
import { redirectWithBack, replaceUrl } from "@app/utils/historyutils";
import { Route } from "@core/router/Route";
import { useLocation } from "@core/router/RouterContext";
import { storage } from "@core/storage/storage";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useEffect } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { AppContainer } from "./AppContainer";

/** What the screens have shown, in order. */
const drawn: string[] = [];

function Screen() {
  const type = useAppSelector(({ toolbar }) => toolbar.toolbarConfig.type);
  const { pathname, search } = useLocation();
  const text = `${pathname}${search} ${type ?? ""}`.trim();
  // Without a list of dependencies the effect runs after every committed render, so the log also
  // shows a needless one. The void keeps the number that push returns from being taken for a
  // clean-up.
  useEffect(() => void drawn.push(text));
  return text;
}

const route: RouteConfig = { routes: [{ path: "/*", component: Screen }] };

const frame = <Route render={(matched) => <AppContainer {...matched} route={route} />} />;

/**
 * Pairs the text of each page with its transition classes; a page at rest has an empty string
 * there.
 */
const pagesOf = (page: HTMLElement) =>
  [...page.querySelectorAll(".transition-group__content")].map(({ className, textContent }) => [
    textContent,
    className.replace("transition-group__content", "").trim(),
  ]);

beforeEach(() => {
  drawn.length = 0;
  window.localStorage.clear();
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

it("slides a new page over the old one, and back", () => {
  const { page, history } = showInShop(frame, { address: "/a" });
  expect(pagesOf(page)).toEqual([["/a", ""]]);

  update(() => history.push("/b"));
  expect(pagesOf(page)).toEqual([
    ["/a", "push-leave push-leave-active"],
    ["/b", "push-enter push-enter-active"],
  ]);
  // After 300 ms the old page is gone, but the new one still carries its classes, so going back
  // now catches it in motion.
  update(() => vi.advanceTimersByTime(300));
  expect(pagesOf(page)).toEqual([["/b", "push-enter push-enter-active"]]);

  // A page that is still moving in takes the direction of the newest change.
  update(() => history.back());
  expect(pagesOf(page)).toEqual([
    ["/b", "pop-leave pop-leave-active"],
    ["/a", "pop-enter pop-enter-active"],
  ]);
  update(() => vi.advanceTimersByTime(500));
  expect(pagesOf(page)).toEqual([["/a", ""]]);

  // A change in the query alone shows the new address without a slide.
  update(() => history.push("/a?x=1"));
  expect(pagesOf(page)).toEqual([["/a?x=1", ""]]);
});

it("draws a page once for each change, and never again after it was left", () => {
  const { store, history } = showInShop(frame, { address: "/a" });
  update(() => history.push("/b"));
  update(() => void store.dispatch(setToolbarAction({ type: "checkout" })));
  update(() => void store.dispatch(openSearch()));
  update(() => document.querySelector<HTMLElement>("#button-header-menu")?.click());
  update(() => vi.advanceTimersByTime(1000));
  // Opening the search, pressing the menu button and letting time pass add nothing. The second
  // "/b" comes from the toolbar type, which the screen reads itself.
  expect(drawn).toEqual(["/a", "/b", "/b checkout"]);
});

it("closes the search when a link from outside leads to another page", () => {
  const { store, history } = showInShop(frame, { address: "/a" });
  update(() => void store.dispatch(openSearch()));
  update(() => history.push("/b"));
  expect(store.getState().search.isSearchOpen).toBe(false);
});

it("closes what lies over the screen when the customer goes back, and not when an address is corrected", () => {
  const { store, history } = showInShop(frame, { address: "/a" });
  const isSearchOpen = () => store.getState().search.isSearchOpen;
  update(() => history.push("/b"));
  update(() => void store.dispatch(openSearch()));
  update(() => history.replace("/b-1"));
  expect(isSearchOpen()).toBe(true);
  update(() => history.back());
  expect(isSearchOpen()).toBe(false);
});

it("keeps the screen when its address is only corrected, and draws the next page", () => {
  const { page, history } = showInShop(frame, { address: "/p/1/zoom" });
  update(() => replaceUrl(history, "/p/sofa-1/zoom", true));
  expect([pagesOf(page), history.getCurrentPath()]).toEqual([[["/p/1/zoom", ""]], "/p/sofa-1/zoom"]);

  // Leaving out the drawing holds for the corrected address alone; the next push has to be drawn
  // again.
  update(() => history.push("/cart"));
  expect(pagesOf(page).at(-1)?.[0]).toBe("/cart");
});

it("opens a page in place of another without drawing the one between them", () => {
  const { history } = showInShop(frame, { address: "/p/1" });
  update(() => history.push("/p/1/ratings/submit"));
  update(() => redirectWithBack(history, "/p/1/ratings"));
  // The first entry is the opening page. The Set drops repeated drawings, since only the order of
  // different pages counts, and "/p/1" must not turn up again between the two.
  expect([...new Set(drawn.slice(1))]).toEqual(["/p/1/ratings/submit", "/p/1/ratings"]);
});

// Only a stored true skips the onboarding: the 1 in the last row is truthy and still leads there.
it.each([
  ["nothing stored", undefined, "/onboarding"],
  ["skipped", true, "/"],
  ["another value", 1, "/onboarding"],
])("starts with the onboarding: %s", (_, skipOnboarding, path) => {
  // needsOnboarding asks for exactly true here; without it no row would lead to the onboarding.
  globalThis.vokCore.isReady = true;
  if (skipOnboarding !== undefined) storage.local().set("skipOnboarding", skipOnboarding);
  const { history } = showInShop(frame, { config: testConfig({}, ["onboarding"]) });
  expect(history.getCurrentPath()).toBe(path);
});

it("keeps the error page of a shop that could not start, although the onboarding is due", () => {
  // Anything but true makes needsOnboarding answer no, whatever the features say.
  globalThis.vokCore.isReady = undefined;
  const { history } = showInShop(frame, { address: "/error/500", config: testConfig({}, ["onboarding"]) });
  expect(history.getCurrentPath()).toBe("/error/500");
});
