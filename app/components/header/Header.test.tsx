/*
 * Tests the header inside a whole shop with a real store, by dispatching actions or clicking and
 * then reading which items stand in the bar. The cases cover the toolbar types, the features of a
 * country, the cart badge, the logo and the button that clears the caches. A shared helper sets up
 * the shop and reduces each element to a short name, so that expectations can be plain lists in
 * document order.
 */
import { openSearch } from "@app/actions/search/searchState";
import { setToolbarAction } from "@app/actions/toolbar";
import { actiontypes } from "@app/actiontypes";
import { useOverlays } from "@app/components/app/useOverlays";
import type { ToolbarConfig } from "@app/reducer/toolbar";
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { Header } from "./Header";

/**
 * The overlays come from a hook, so a component has to call it; this one does so within the shop's
 * providers.
 */
const HeaderOfFrame = () => <Header overlays={useOverlays()} />;

function showHeader(features = ["reservation", "checkout", "trustmarkHandelsverband"], trustedShopId = "X7") {
  const config = testConfig({ countryCode: "AT", trustedShopId }, features);
  const shop = showInShop(<HeaderOfFrame />, { config, address: "/c/sale" });
  // The id wins over the class. "button-header-menu" becomes "menu", while the button that closes
  // the search has no id, and its classes are stripped up to the last "button--header__", which
  // leaves "search-close".
  const items = () =>
    [...shop.page.querySelectorAll("button, #header-logo, .toolbar > div:not(#header-logo)")].map(
      ({ id, className }) => (id || className).replace(/^button-header-|.* button--header__|header__/g, ""),
    );
  return { ...shop, items };
}

it.each<[string, ToolbarConfig | undefined, string[]]>([
  ["the shop", undefined, ["menu", "header-logo", "spacer", "reservation", "cart", "search"]],
  [
    "a checkout",
    { type: "checkout" },
    ["menu", "header-logo", "spacer", "checkout--trustedshop", "checkout--handelsverband"],
  ],
  ["a shop that is down", { type: "error" }, ["header-logo"]],
])("shows the items of %s, and over each of them those of the search", (_, toolbar, shown) => {
  const { store, items } = showHeader();
  update(() => void store.dispatch(setToolbarAction(toolbar)));
  expect(items()).toEqual(shown);
  // An open search overrides the type set by the screen, so the same list is expected for all
  // three rows, even for the shop that is down.
  update(() => void store.dispatch(openSearch()));
  expect(items()).toEqual(["menu", "header-logo", "spacer", "reservation", "cart", "search-close"]);
});

it("leaves out what the country does not offer", () => {
  const { store, items } = showHeader([], "");
  expect(items()).toEqual(["menu", "header-logo", "spacer", "search"]);
  update(() => void store.dispatch(setToolbarAction({ type: "checkout" })));
  expect(items()).toEqual(["menu", "header-logo", "spacer"]);
});

// The rows stand around the limits: 0 draws no badge at all, 9 is the highest count with the plain
// badge, and 150 gets the big one without being shortened.
it.each([
  [0, undefined, undefined],
  [9, "badge", "9"],
  [150, "badge badge--big", "150"],
])("counts %i products in the cart", (cartItemCount, className, text) => {
  const { page, store } = showHeader();
  const data = { loggedIn: false, cartItemCount, wishlistItemCount: 0, reservationItemCount: 0 };
  update(() => void store.dispatch({ type: actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS, data }));
  const badge = page.querySelector("#button-header-cart .badge");
  expect([badge?.className, badge?.textContent]).toEqual([className, text]);
});

it("leads to the start page by its logo, and closes what lies over it", () => {
  const { page, store, history } = showHeader();
  update(() => page.querySelector<HTMLElement>("#button-header-menu")?.click());
  update(() => void store.dispatch(openSearch()));
  // Proves that the menu really was open; without this, the last check could pass although the
  // logo closed nothing.
  expect(page.querySelector(".button--header--selected")).not.toBeNull();

  update(() => page.querySelector<HTMLElement>("#header-logo")?.click());
  expect(history.getCurrentPath()).toBe("/");
  expect(store.getState().search.isSearchOpen).toBe(false);
  expect(page.querySelector(".button--header--selected")).toBeNull();
});

it("lets only editors who are logged in clear the caches", () => {
  const { store, items } = showHeader();
  const data = { anonymous: false, cacheInitEnabled: true };
  // The right to clear the caches is known from here on, but the session is not confirmed yet, and
  // the button needs both.
  update(() => void store.dispatch({ type: actiontypes.REQUEST_CURRENT_USER_SUCCESS, data }));
  expect(items()).not.toContain("deletecache");
  update(() => void store.dispatch({ type: actiontypes.CHECK_SESSION_SUCCESS }));
  expect(items()).toContain("deletecache");
});
