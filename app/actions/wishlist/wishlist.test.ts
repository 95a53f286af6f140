/*
 * Plays adding, removing and buying against a shop whose answers are set for each path, and checks
 * what the customer ends up with: the list, the cart and the dialog. `openWith` remembers list and
 * cart between requests, so a test can see that a product left one only after it had reached the
 * other. The actions don't wait for their last reload, which is why `listBecomes` polls.
 */
import { accepted, dialogShows, lost, openBasketShop, pressInDialog, refused } from "@app/testing/basketShop";
import type { ProductRecord } from "@core/product/types";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { describe, expect, it } from "vitest";
import { addToCartWishlist } from "./addToCartWishlist";
import { addToWishlist, deleteWishlistEntries, deleteWishlistEntry, getWishlist } from "./wishlist";

const sofa = sampleProduct("sofa");
const lamp = sampleProduct("lamp");
const soldOut = sampleProduct("soldOut");
/**
 * When a whole list is bought, this one is offered to the cart but not counted as wanted, so its
 * refusal is told only if nothing else got there.
 */
const storeOnly = sampleProduct("storeOnly", { basketShown: false });
const branded = sampleProduct("branded", { brandVideoShown: true });
/**
 * A second product with brand terms shows that one dialog asks for both.
 */
const alsoBranded = sampleProduct("alsoBranded", { brandVideoShown: true });

const listOf = (products: ProductRecord[]) => accepted({ entries: products.map((product) => ({ product })) });

/** A back end that remembers the list and the cart, and sells neither what is sold out nor what only stores have. */
async function openWith(products: ProductRecord[]) {
  const wished = new Set(products);
  const cart: string[] = [];
  const cartAnswer = () => accepted(sampleBasket(cart.map((code) => sampleEntry(sampleProduct(code)))));
  // Only products that start on the list get a path for their removal. Removing any other one
  // fails, which the test of a failed removal relies on.
  const removals = products.map((product) => [
    `wishlist/remove/${product.code}`,
    () => accepted(wished.delete(product)),
  ]);
  const shop = openBasketShop(
    {
      ...Object.fromEntries(removals),
      "wishlist/get": () => listOf([...wished]),
      "cart/content": cartAnswer,
      "cart/addproduct": ({ productCode }) => {
        // Refused before the cart is touched, so `cart` holds accepted products only.
        if (productCode === soldOut.code || productCode === storeOnly.code)
          return refused(`No ${productCode}`);
        cart.push(String(productCode));
        return cartAnswer();
      },
    },
    ["checkout", "dudezIvozu"],
  );
  // This first load counts as one of the requests in `sent`.
  await shop.store.dispatch(getWishlist());

  async function listBecomes(left: ProductRecord[]) {
    const wishlistData = { entries: left, wishlistItemCount: left.length };
    // Waiting for `loading` to end as well makes sure that the reload has finished, not only the
    // removal.
    await expect.poll(() => shop.store.getState().wishlist).toMatchObject({ loading: false, wishlistData });
  }
  return { ...shop, cart, listBecomes };
}

describe("adding", () => {
  // A refusal is told as "already on the list", while a lost answer and one without entries get
  // the general error.
  it.each([
    ["notification.product.title.addtowishlist", () => listOf([sofa])],
    ["notification.product.title.alreadyaddedtowishlist", () => refused("Twice")],
    ["error.message.default", lost],
    ["error.message.default", () => accepted({})],
  ])("tells %s, but only with a notification type", async (text, answer) => {
    const { store } = openBasketShop({ "wishlist/add/a%2Fb": answer, "wishlist/get": () => listOf([sofa]) });
    const product = sampleProduct("a/b");
    // Without a notification type the dialog stays closed however it went, and the `true` skips
    // the reload, so nothing is loading afterwards.
    await store.dispatch(addToWishlist(product, undefined, true));
    expect(store.getState()).toMatchObject({ modal: { open: false }, wishlist: { loading: false } });
    await store.dispatch(addToWishlist(product, "addtowishlist"));
    await dialogShows(text);
  });
});

describe("removing", () => {
  it("loads the list once after several", async () => {
    const { store, sent, listBecomes } = await openWith([sofa, lamp, branded]);
    await store.dispatch(deleteWishlistEntries([sofa, branded]));
    // The removals have been awaited but the reload has not, so the list still counts as loading
    // here.
    expect(store.getState().wishlist.loading).toBe(true);
    await listBecomes([lamp]);
    // One load comes from `openWith` and one follows both removals; a reload for each product
    // would make three.
    expect(sent.filter(([path]) => path === "wishlist/get")).toHaveLength(2);
  });

  it("tells a failure and keeps the list", async () => {
    const { store, listBecomes } = await openWith([sofa]);
    await store.dispatch(deleteWishlistEntry(lamp));
    await dialogShows("error.message.default");
    // A single removal that failed starts no reload, so the list must stop loading without one.
    await listBecomes([sofa]);
  });
});

describe("buying", () => {
  // The columns are what is bought, what stays on the list and a part of the dialog's text. In the
  // last row nothing reaches the cart, so even the refusal of a product that isn't wanted is told.
  it.each([
    ["one", { entry: sofa }, [lamp, soldOut, storeOnly], "Product sofa"],
    ["one that is refused", { entry: soldOut }, [sofa, lamp, soldOut, storeOnly], "No soldOut"],
    ["all that can be bought", [sofa, storeOnly, lamp], [soldOut, storeOnly], "title.addtocart"],
    ["all, of which one is refused", [sofa, soldOut, lamp], [soldOut, storeOnly], "No soldOut"],
    ["all, of which none can be bought", [storeOnly], [sofa, lamp, soldOut, storeOnly], "No storeOnly"],
  ])("%s takes off the list only what has reached the cart", async (_, wishes, left, text) => {
    const { store, cart, listBecomes } = await openWith([sofa, lamp, soldOut, storeOnly]);
    const buy = addToCartWishlist(wishes, "addtocart");
    // Two dispatches at once, like a double click, must buy only once.
    await Promise.all([store.dispatch(buy), store.dispatch(buy)]);
    await listBecomes(left);
    await dialogShows(text);
    // Each of the four products ends up either on the list or in the cart, so two left means two
    // bought.
    expect(cart).toHaveLength(4 - left.length);
    expect(store.getState().cart.cartContent.cartItemCount ?? 0).toBe(cart.length);
  });

  it("keeps products with brand terms on the list until those are accepted", async () => {
    const { store, cart, listBecomes } = await openWith([branded, sofa, alsoBranded]);
    await store.dispatch(addToCartWishlist([branded, sofa, alsoBranded], "addAlltocart"));
    // The sofa has no terms and is bought at once, while the dialog for the other two is still
    // open.
    await listBecomes([branded, alsoBranded]);
    expect(cart).toEqual(["sofa"]);

    await pressInDialog("dudezIvozu.acceptTerms");
    await pressInDialog("dudezIvozu.addToCart");
    await dialogShows("title.addAlltocart");
    await listBecomes([]);
    expect(cart).toEqual(["sofa", "branded", "alsoBranded"]);
  });
});

it("keeps a product's code within its segment of the path", async () => {
  const { store, sent } = openBasketShop({});
  // Without encoding, this code would climb out of its segment, and `wishlist/add/../get?a` would
  // lead to the path that loads the list, with a query.
  const product = sampleProduct("../get?a");
  await store.dispatch(addToWishlist(product));
  await store.dispatch(deleteWishlistEntry(product));
  expect(sent.map(([path]) => path)).toEqual(["wishlist/add/..%2Fget%3Fa", "wishlist/remove/..%2Fget%3Fa"]);
});
