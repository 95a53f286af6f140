/*
 * Runs the cart actions in a shop whose back end is a table of answers by path. The tests dispatch
 * to the store of openBasketShop and then read its state, the list of sent requests or the open
 * dialog. Dialogs are awaited, because their content is loaded only when it is needed. Texts are
 * expected as message keys, except where the back end sends its own.
 */
import {
  accepted,
  dialogShows,
  lost,
  openBasketShop,
  openDialog,
  pressInDialog,
  refused,
} from "@app/testing/basketShop";
import type { Basket } from "@core/basket/Basket";
import { empty } from "@core/testing/answerRequests";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { describe, expect, it, vi } from "vitest";
import { addToCart } from "./addToCart";
import { getCartAction } from "./getCartAction";
import { clearCart, deleteCartEntry, updateCartEntry } from "./updateCart";

const sofa = sampleProduct("sofa");
/**
 * Keeps the product code "sofa", so that two positions can differ by their configuration alone.
 */
const configured = (configuredId: string) =>
  sampleProduct("sofa", { configuredProduct: true, configuredProductData: { configuredId } });
const oneSofa = sampleBasket([sampleEntry(sofa)]);

it("holds the loaded cart without removed positions, with kilometres, and counts an area by its packages", async () => {
  const address = { street: "", postalcode: "", town: "" };
  // The two distances lie on either side of the rounding border: 1499 metres become 1 kilometre,
  // 1500 become 2.
  const subsidiaries = [1499, 1500].map((distance) => ({ code: "S", name: "", address, distance }));
  const floor = sampleProduct("floor", {
    productUnitDiffersToPriceUnit: true,
    price: { current: 9, showPrice: true, numberOfAsterisks: 2 },
  });
  // The count is 3 sofas plus 2 packages of floor, which makes 5. The 7.5 is the floor's area and
  // must not be added.
  const cart = sampleBasket([
    sampleEntry(sofa, { quantity: 3, subsidiaries }),
    sampleEntry(sampleProduct("gone"), { removed: true }),
    sampleEntry(floor, { quantity: 7.5, packageBasedQuantity: 2 }),
  ]);
  const { store } = openBasketShop({ "cart/content": () => accepted(cart) });
  await store.dispatch(getCartAction());
  // toMatchObject also compares the length of arrays, so naming two entries proves that the
  // removed one is gone.
  expect(store.getState().cart.cartContent).toMatchObject({
    cartItemCount: 5,
    entries: [
      { subsidiaries: [{ distance: 1 }, { distance: 2 }] },
      { product: { price: { asterisks: "**" } } },
    ],
  });
});

describe("a cart that the back end has replaced", () => {
  // Has the positions of oneSofa and differs only in the code, which is what marks a cart as
  // replaced.
  const merged = { ...oneSofa, code: "cart-2" };

  // Loads one cart after the other, so that each is compared with the one that the load before has
  // left in the store.
  async function loadInTurn(...carts: Basket[]) {
    // The copy is needed because shift shortens its array. Taken from carts itself, the first
    // answer would leave the loop below nothing to go on with, and the second of two loads would
    // not run.
    const answers = [...carts];
    const shop = openBasketShop({ "cart/content": () => accepted(answers.shift()) });
    for (const _ of carts) await shop.store.dispatch(getCartAction());
    return shop;
  }

  // Each case breaks one condition of the notice: no cart held yet, equal codes, no entries in the
  // loaded cart, no entries in the held one.
  it.each([
    ["the first load", [oneSofa]],
    ["other positions under the same code", [oneSofa, sampleBasket([sampleEntry(configured("a"))])]],
    ["an empty cart after a full one", [oneSofa, { ...merged, entries: [] }]],
    ["a full cart after an empty one", [sampleBasket([]), merged]],
  ])("is not %s", async (_, carts) => {
    expect((await loadInTurn(...carts)).store.getState().modal.open).toBe(false);
  });

  it("is told, and the customer may stay", async () => {
    const { store, history } = await loadInTurn(oneSofa, merged);
    await dialogShows("cart.entries.merged.text");
    await pressInDialog("return.cart.button.text");
    expect([store.getState().modal.open, history.location.pathname]).toEqual([false, "/"]);
  });

  it("leads to the cart when a pick-up has no store", async () => {
    // A pick-up whose selectedStore is an empty object counts as having no store.
    const entries = [sampleEntry(sofa, { selectedDeliveryOption: "selfservice", selectedStore: {} })];
    const { store, history } = await loadInTurn(oneSofa, { ...merged, entries });
    await dialogShows("subsidiary.missing.info.text");
    // This dialog can't be dismissed: a click beside it does nothing, and its one button leads to
    // the cart.
    expect(store.getState().modal.maskClosable).toBe(false);
    expect(openDialog()?.querySelectorAll("button")).toHaveLength(1);
    await pressInDialog("redirect.cart.button.text");
    expect([store.getState().modal.open, history.location.pathname]).toEqual([false, "/cart"]);
  });
});

describe("adding", () => {
  const twoConfigurations = sampleBasket([
    sampleEntry(configured("a"), { totalPrice: 1 }),
    sampleEntry(configured("b"), { totalPrice: 2 }),
    sampleEntry(sofa, { totalPrice: 3 }),
  ]);

  it("is sent once however often it is pressed, tracked, and shown with the page that belongs to it", async () => {
    const commands: unknown[] = [];
    // An array takes the place of the global tracking queue, so the commands can be read back from
    // it.
    vi.stubGlobal("edWrapper", commands);
    const { store, sent } = openBasketShop(
      { "cart/addproduct": () => accepted(oneSofa), "cms/page/added": () => accepted({ code: "added" }) },
      ["tracking"],
    );
    const add = addToCart({ product: sofa, quantity: 7.5, trackingData: { packageAmount: 3 } }, "addtocart");
    // Both dispatches start before the first has been answered. The second must find the first
    // still running and send nothing.
    await Promise.all([store.dispatch(add), store.dispatch(add)]);
    // The back end gets the quantity of 7.5, while the tracking command below carries the
    // packageAmount of 3.
    expect(sent).toEqual([["cart/addproduct", { productCode: "sofa", quantity: 7.5 }]]);
    expect(commands).toEqual([["trackAddToCart", "sofa", undefined, "Product sofa", 3, "100.00"]]);
    await dialogShows("notification.product.title.addtocart");
    expect(store.getState().cms.cmsAddToCartPage).toMatchObject({ code: "added" });
  });

  // The total price tells the positions apart: 1 and 2 are the configurations a and b, 3 is the
  // plain sofa.
  const configurationB = { totalPrice: 2, configuredProductData: { configuredId: "b" } };

  // The columns are the configuration that is added, the expected modal content, and the query
  // before and after. Only "b" with "?configId=b" clears the query. A plain sofa, a foreign
  // parameter or a configuration that the answer doesn't contain leaves it as it was, and in the
  // last case the content is null.
  it.each([
    [undefined, { totalPrice: 3 }, "?configId=b", "?configId=b"],
    ["b", configurationB, "?configId=b", ""],
    ["b", configurationB, "?from=mail", "?from=mail"],
    ["lost", null, "?configId=b", "?configId=b"],
  ])(
    "shows the position of the configuration %s, and takes only its return out of the address (%#)",
    async (configuredId, content, before, search) => {
      const answers = { "cart/addproduct": () => accepted(twoConfigurations) };
      const { store, history } = openBasketShop(answers, [], `/p/sofa${before}`);
      await store.dispatch(addToCart({ product: sofa, configuredId }, "addtocart", true, history));
      expect(store.getState().modal).toMatchObject({ content });
      expect(history.location).toMatchObject({ pathname: "/p/sofa", search });
    },
  );

  it("takes a configuration also without a history", async () => {
    const { store } = openBasketShop({ "cart/addproduct": () => accepted(twoConfigurations) });
    const outcome = await store.dispatch(addToCart({ product: sofa, configuredId: "a" }, "addtocart"));
    expect(outcome.state).toBe("done");
  });

  // A refusal is told in the back end's own words, a lost request with the default message.
  it.each([
    ["Sold out", () => refused("Sold out")],
    ["error.message.default", lost],
  ])("tells a failure with %j and keeps the cart", async (text, failure) => {
    const { store } = openBasketShop({ "cart/content": () => accepted(oneSofa), "cart/addproduct": failure });
    // Fills the cart first, so that the count of 1 at the end shows that the failed addition has
    // left it alone.
    await store.dispatch(getCartAction());
    await store.dispatch(addToCart({ product: sofa }, "addtocart"));
    await dialogShows(text);
    expect(store.getState().cart).toMatchObject({
      cartContent: { cartItemCount: 1 },
      cartError: null,
      addToCartLoading: false,
    });
  });
});

describe("a product with brand terms", () => {
  // Made before any store exists and used in both tests, so whether the terms are asked for has to
  // be decided at the dispatch, by the configuration of that store.
  const add = addToCart({ product: sampleProduct("sofa", { brandVideoShown: true }) }, "addtocart");
  const answers = { "cart/addproduct": () => accepted(oneSofa) };

  it("is added when they are accepted, even if their page can't be loaded, and not before", async () => {
    // The answers hold nothing for a page of the terms, which makes this the case in which it
    // can't be loaded.
    const { store, sent } = openBasketShop(answers, ["dudezIvozu"]);
    await store.dispatch(add);
    await pressInDialog("dudezIvozu.acceptTerms");
    // Closing the dialog after the terms were ticked, but before the button was pressed, must not
    // add anything.
    openDialog()?.querySelector<HTMLElement>(".dialog-close")?.click();
    await vi.waitFor(() => expect(openDialog()).toBeNull());

    // The second dialog starts without the earlier tick, so its button has no effect until the
    // terms are accepted again.
    await store.dispatch(add);
    await pressInDialog("dudezIvozu.addToCart");
    expect([store.getState().cart.addToCartLoading, sent]).toEqual([false, []]);

    await pressInDialog("dudezIvozu.acceptTerms");
    await pressInDialog("dudezIvozu.addToCart");
    await dialogShows("notification.product.title.addtocart");
    expect(sent).toHaveLength(1);
  });

  // The product still has its flag here; only the feature is missing from the shop.
  it("is added at once while the feature is off", async () => {
    expect((await openBasketShop(answers).store.dispatch(add)).state).toBe("done");
  });
});

it("tells a change that has failed, and loads the cart again", async () => {
  const { store } = openBasketShop({
    "cart/setproduct": () => refused("At most 10"),
    "cart/content": () => accepted(oneSofa),
  });
  await store.dispatch(updateCartEntry({ productCode: "sofa", quantity: "11" }));
  // The change has already ended while the reload it started is still under way, hence one flag of
  // each kind.
  expect(store.getState().cart).toMatchObject({ cartLoading: true, updateCartLoading: false });
  await dialogShows("At most 10");
  await expect.poll(() => store.getState().cart.cartContent.cartItemCount).toBe(1);
});

it("removes the one configuration, and only after the customer has said yes", async () => {
  const { store, sent } = openBasketShop({ "cart/setproduct": () => accepted(oneSofa) });
  const remove = deleteCartEntry({ entry: sampleEntry(configured("b")) });
  // Only opens the question. After the cancel below no update may be running.
  store.dispatch(remove);
  await pressInDialog("button.cancel");
  expect(store.getState().cart.updateCartLoading).toBe(false);

  store.dispatch(remove);
  await pressInDialog("button.remove");
  await expect.poll(() => store.getState().cart.cartContent.cartItemCount).toBe(1);
  // The single entry also proves that the cancelled attempt sent nothing. A removal is a change to
  // quantity 0, and the configuredId keeps the other configurations of the sofa out of it.
  expect(sent).toEqual([["cart/setproduct", { quantity: 0, productCode: "sofa", configuredId: "b" }]]);
  expect(store.getState().modal.open).toBe(false);
});

it.each([
  [200, "fulfilled"],
  [404, "rejected"],
])("empties the cart when the cleanup answers %i without a body", async (status, expected) => {
  const { store } = openBasketShop({
    "cart/content": () => accepted(oneSofa),
    "cart/cleanup": () => empty(status),
  });
  await store.dispatch(getCartAction());
  // allSettled turns the rejection into a value, so both cases can go on to check that the cart is
  // empty.
  const [cleanup] = await Promise.allSettled([store.dispatch(clearCart())]);
  expect([cleanup.status, store.getState().cart.cartContent]).toEqual([expected, {}]);
});
