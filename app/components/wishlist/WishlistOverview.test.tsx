/*
 * Runs the wishlist page in a test shop whose server answers are set per test. The tests follow
 * the list through failed loads, reloads and removals, and check which buttons are offered for
 * which products and features. Several give the load a one-time answer on top of a lasting one, so
 * the order of the requests decides what each of them receives.
 */
import { accepted, lost, openBasketShop, pressInDialog, refused } from "@app/testing/basketShop";
import type { ProductRecord } from "@core/product/types";
import { Route } from "@core/router/Route";
import { sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import WishlistOverview from "./WishlistOverview";

/**
 * The server wraps each product in an entry of its own, while the page works with the bare
 * products.
 */
const listOf = (...products: ProductRecord[]) =>
  accepted({ entries: products.map((product) => ({ product })) });

function openWishlist(answers: Parameters<typeof openBasketShop>[0], features?: string[]) {
  const screen = <Route path="/wishlist" component={WishlistOverview} />;
  const shop = openBasketShop(answers, features, "/wishlist", { screen });
  // Looks the button up afresh at each call and gives null when it is not drawn.
  const button = (scope: string) =>
    shop.page.querySelector<HTMLButtonElement>(`[data-tracking-scope=${scope}]`);
  return { ...shop, button, text: () => shop.page.textContent };
}

it("tells a failed load instead of calling the list empty, and loads again at the next opening", async () => {
  // The first load is refused, and each later one brings an empty list.
  const get = vi.fn(() => listOf()).mockReturnValueOnce(refused("Try later"));
  const { text, history, button } = openWishlist({ "wishlist/get": get });
  await expect.poll(text).toContain("Try later");
  expect(text()).not.toContain("wishlist.noFavoritesText");

  // Leaving and coming back mounts the page anew, which is what starts the second load.
  update(() => history.push("/"));
  update(() => history.push("/wishlist"));
  await expect.poll(text).toContain("wishlist.noFavoritesText");
  expect([button("buyAll")?.disabled, button("deleteAll")?.disabled]).toEqual([true, true]);
});

it("offers to load again what nobody has answered, and forgets only what was removed", async () => {
  // Unless a one-time answer is queued, each load is lost, including the one that follows a
  // removal.
  const get = vi.fn<() => Response | Promise<Response>>(lost);
  const shop = openWishlist({ "wishlist/get": get, "wishlist/remove/a": () => accepted({}) });
  const reload = () => shop.page.querySelector<HTMLElement>(".empty-state button");
  await expect.poll(reload).not.toBeNull();
  expect(shop.text()).not.toContain("wishlist.noFavoritesText");

  get.mockReturnValueOnce(listOf(sampleProduct("a"), sampleProduct("b")));
  update(() => reload()?.click());
  await expect.poll(shop.text).toContain("Product a");
  expect(reload()).toBeNull();

  shop.page.querySelector<HTMLElement>("[data-tracking-scope=delete]")?.click();
  await pressInDialog("notification.product.button.remove");
  // The load after the removal fails, so the retry button is back. The list still has to show b
  // without a, and the count has to be 1, with no fresh list from the server.
  await expect.poll(reload).not.toBeNull();
  expect(shop.text()).toContain("Product b");
  expect(shop.text()).not.toContain("Product a");
  expect(shop.store.getState().wishlist.wishlistData.wishlistItemCount).toBe(1);

  // The list isn't empty now, but the error left in the store is enough to make the next opening
  // load again.
  get.mockReturnValueOnce(listOf(sampleProduct("b"), sampleProduct("c")));
  update(() => shop.history.push("/"));
  update(() => shop.history.push("/wishlist"));
  await expect.poll(shop.text).toContain("Product c");
});

// For buyAll the expected value is its disabled state, so false means it can be pressed and
// undefined that there is no such button.
it.each([
  ["what can be bought", ["checkout"], true, { buyAll: false, inRow: true }],
  ["what can't", ["checkout"], false, { buyAll: true, inRow: false }],
  ["a shop without checkout", [], true, { buyAll: undefined, inRow: false }],
])("offers to buy, or not: %s", async (_, features, basketShown, expected) => {
  const product = sampleProduct("offer_1234_56", { name: "Chair", basketShown });
  const { text, button } = openWishlist({ "wishlist/get": () => listOf(product) }, features);
  // The product code offer_1234_56 is shown as an article number, after a space.
  await expect.poll(text).toContain(" 1234-56");
  expect({ buyAll: button("buyAll")?.disabled, inRow: button("addToCart") !== null }).toEqual(expected);
});

it("removes all only after asking", async () => {
  const get = vi.fn(() => listOf()).mockReturnValueOnce(listOf(sampleProduct("a"), sampleProduct("b")));
  const removed = () => accepted({});
  const shop = openWishlist({
    "wishlist/get": get,
    "wishlist/remove/a": removed,
    "wishlist/remove/b": removed,
  });
  await expect.poll(shop.text).toContain("Product b");
  shop.button("deleteAll")?.click();
  // Up to here only the load has been sent; the removals wait for the answer in the dialog.
  expect(shop.sent).toHaveLength(1);

  await pressInDialog("notification.product.button.remove");
  await expect.poll(shop.text).toContain("wishlist.noFavoritesText");
  // Entry 0 is the first load, so 1 and 2 are the removals, in the order of the list.
  expect(shop.sent.slice(1, 3)).toEqual([
    ["wishlist/remove/a", {}],
    ["wishlist/remove/b", {}],
  ]);
});
