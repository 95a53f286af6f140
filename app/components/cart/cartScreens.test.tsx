/*
 * Runs the cart and the store selection in a shop whose back end is a table of answers by path,
 * and checks what is drawn, sent and said in dialogs. openCart builds that shop and adds helpers
 * for reading and operating the page. Where the order of events matters, an answer is held and
 * given by hand, so that a test can look at the page in between.
 */
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { accepted, dialogShows, heldAnswer, lost, openBasketShop, refused } from "@app/testing/basketShop";
import type { Basket, CartEntry } from "@core/basket/Basket";
import { Route } from "@core/router/Route";
import { rememberPostalCode } from "@core/stores/rememberedPostalCode";
import { answerMaps } from "@core/testing/answerMaps";
import { fill } from "@core/testing/fill";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { range } from "es-toolkit";
import { createPath } from "history";
import { beforeEach, describe, expect, it, vi } from "vitest";
import CartOverview from "./CartOverview";
import CartStoreSelection from "./CartStoreSelection";
import { ProductEntryFooter } from "./ProductEntryFooter";

// With spy the real components still run and only their calls are recorded, which shows what was
// rendered with which props.
vi.mock("./ProductEntryFooter", { spy: true });
vi.mock("@app/components/product/TitleWithQuantity", { spy: true });

/**
 * The limit of 9 leaves room for the quantities chosen below, the highest of which is 4.
 */
const entryOf = (code: string, fields?: Partial<CartEntry>) =>
  sampleEntry(sampleProduct(code, { maxOrderableAmount: 9 }), fields);

const store = (code: string) => ({
  code,
  name: code,
  address: { street: "Ring", postalcode: "8010", town: "Graz" },
});

/**
 * A position for pick-up with one store on offer and none selected. Without an id it is the plain
 * product; different store codes tell two positions of the same product apart.
 */
function toCollect(configuredId?: string, storeCode = "S1") {
  const configured = configuredId ? { configuredProduct: true, configuredProductData: { configuredId } } : {};
  return {
    ...sampleEntry(sampleProduct("shelf", configured), { selectedDeliveryOption: "selfservice" }),
    subsidiaries: [store(storeCode)],
  };
}

/**
 * Without exact the cart would be drawn at the store selection too, whose address also begins with
 * /cart.
 */
const screen = (
  <>
    <Route path="/cart" exact component={CartOverview} />
    <Route path="/cart/options/:productCode/storeselection" component={CartStoreSelection} />
  </>
);

function openCart(answers: Parameters<typeof openBasketShop>[0], address = "/cart") {
  const shop = openBasketShop(answers, ["checkout"], address, { screen });
  // Queries the page at each call, so a test gets the elements of that moment and not those of an
  // earlier rendering.
  const all = <Found extends HTMLElement>(selector: string) => [
    ...shop.page.querySelectorAll<Found>(selector),
  ];
  return {
    ...shop,
    all,
    // Polls, because rows come only with an answer; a count of 0 waits until something has gone.
    shown: (selector: string, count: number) => expect.poll(() => all(selector).length).toBe(count),
    quantities: () => all<HTMLSelectElement>("select").map(({ value }) => value),
    choose: (row: number, quantity: string) => fill(all<HTMLSelectElement>("select")[row], quantity),
    checkOut: () => update(() => all("[data-tracking-scope=continueToCheckout]")[0]?.click()),
    address: () => createPath(shop.history.location),
    // The bodies of the cart changes in the order in which they were sent.
    changes: () => shop.sent.filter(([path]) => path === "cart/setproduct").map(([, body]) => body),
  };
}

/**
 * Makes a new answer for each request, since the body of a Response can be read only once.
 */
const holding = (cart: Basket) => ({ "cart/content": () => accepted(cart) });

beforeEach(() => {
  // A postal code left by an earlier test would make the store selection search where a plain load
  // is expected.
  rememberPostalCode(null);
  answerMaps();
});

describe("the cart", () => {
  it("draws only the changed one of thirty rows, and refreshes the checkout's data", async () => {
    const entries = range(30).map((number) => entryOf(`p${number}`));
    const init = vi.fn(() => accepted({}));
    const cart = openCart({
      ...holding(sampleBasket(entries)),
      "cart/setproduct": () => accepted(sampleBasket(entries.with(7, entryOf("p7", { quantity: 2 })))),
      "checkout/init": init,
    });
    await cart.shown(".cart-entry", 30);
    // Forgets the first drawing of the thirty rows, so that only what the change causes is
    // counted.
    vi.mocked(ProductEntryFooter).mockClear();

    cart.choose(7, "2");
    // The first request comes from showing the screen, the second from the finished change.
    // Waiting for it makes sure that the answer has arrived before the rows are looked at.
    await expect.poll(() => init.mock.calls.length).toBe(2);
    // Twenty-nine positions of one piece and one of two make 31.
    expect(cart.all("h1")[0]?.textContent).toContain("(31)");
    // A single call is right even though the choice is shown at once: that state lives in
    // Quantity, below the footer, so the footer is drawn only for the answer.
    expect(vi.mocked(ProductEntryFooter).mock.calls.map(([row]) => row.entryData.product.code)).toEqual([
      "p7",
    ]);
  });

  it("sends quick changes one after the other, so that the last choice holds", async () => {
    const answer = heldAnswer();
    const cartWith = (quantity: number) => sampleBasket([entryOf("a", { quantity })]);
    const cart = openCart({ ...holding(cartWith(1)), "cart/setproduct": answer.hold });
    await cart.shown("select", 1);

    // All three choices are made before the first one is answered.
    for (const quantity of ["2", "3", "2"]) cart.choose(0, quantity);
    // At each turn exactly one more change has gone out, so the next waits for the answer to the
    // one before. The select shows 2 throughout, even after the back end has answered with 3.
    for (const [turn, quantity] of [2, 3, 2].entries()) {
      await expect.poll(() => cart.changes().length).toBe(turn + 1);
      expect(cart.quantities()).toEqual(["2"]);
      await answer.give(() => accepted(cartWith(quantity)));
    }
    await cart.shown("[aria-busy=true]", 0);
    expect(cart.changes()).toMatchObject([{ quantity: "2" }, { quantity: "3" }, { quantity: "2" }]);
  });

  it.each([
    ["refused", () => refused("Only one is left"), "Only one is left"],
    ["lost", lost, "error.message.default"],
  ])(
    "keeps its rows and stays when a change is %s, even if it can't be loaded again",
    async (_, fail, text) => {
      const content = vi.fn<() => Response | Promise<Response>>(lost);
      // Only the first load succeeds; later ones fall back to lost, which makes the reload after
      // the failed change fail as well.
      content.mockReturnValueOnce(accepted(sampleBasket([entryOf("a"), entryOf("b")])));
      const cart = openCart({ "cart/content": content, "cart/setproduct": fail });
      await cart.shown("select", 2);

      cart.choose(1, "4");
      // Pressed while the change is still running: the checkout has to wait for it and must not
      // start once it has failed.
      cart.checkOut();
      await dialogShows(text);
      // One load on opening and one after the failed change.
      await expect.poll(() => content.mock.calls.length).toBe(2);
      // The chosen 4 gives way to the quantity of the cart that is still held.
      await expect.poll(cart.quantities).toEqual(["1", "1"]);
      expect(cart.address()).toBe("/cart");
    },
  );

  it("asks again at every press for a cart that could not be loaded, and never calls it empty", async () => {
    const answer = heldAnswer();
    const cart = openCart({ "cart/content": answer.hold });
    // The messages differ, so the second dialog can't be mistaken for the first.
    for (const message of ["Closed for today", "Still closed"]) {
      await answer.give(() => refused(message));
      await dialogShows(message);
      // Each press has to send a new load, which the next held answer then serves. After the last
      // press the third answer leads on without another one.
      cart.checkOut();
    }
    await answer.give(() => accepted(sampleBasket([entryOf("a")])));
    await expect.poll(cart.address).toBe("/checkout/login");
  });

  it("shows no cart as empty that could not be loaded, and keeps one that was", async () => {
    const content = vi.fn<() => Response | Promise<Response>>(lost);
    const cart = openCart({ "cart/content": content });
    await cart.shown(".empty-state", 1);
    expect(cart.page.textContent).not.toMatch(/\(0\)|cart\.total/);
    // Not even at first.
    const titles = vi.mocked(TitleWithQuantity).mock.calls.map(([title]) => title);
    // Goes through all the drawings of the title so far, because a zero shown only for a moment
    // would no longer be on the page.
    expect(titles.filter(({ cart, hideZero }) => !cart?.entries && !hideZero)).toEqual([]);

    // Holds for the retry alone; the load after coming back is lost again.
    content.mockReturnValueOnce(accepted(sampleBasket([entryOf("a")])));
    update(() => cart.all(".empty-state button")[0]?.click());
    await cart.shown("select", 1);
    // Leaving and returning mounts the screen anew, which loads the cart once more.
    update(() => cart.history.push("/"));
    update(() => cart.history.push("/cart"));
    // Waits until that load has failed; only then do the next two checks prove that the cart was
    // kept.
    await expect.poll(() => cart.store.getState().cart.cartError).not.toBeNull();
    expect(cart.store.getState().cart.cartContent.cartItemCount).toBe(1);
    expect(cart.quantities()).toEqual(["1"]);
  });

  it.each([
    ["is empty", sampleBasket([]), "error.message.emptyCart"],
    [
      "is worth too little",
      sampleBasket([entryOf("a")], { minimumOrderValue: 101 }),
      "minimumOrderValueNotReached",
    ],
    ["lacks two stores", sampleBasket([toCollect("1"), toCollect("2")]), "subsidiary.missing.info.text"],
  ])("starts no checkout while it %s", async (_, basket, text) => {
    const cart = openCart(holding(basket));
    // Pressed right after opening, before the cart has arrived, so the decision has to wait for
    // the load.
    cart.checkOut();
    await dialogShows(text);
    expect(cart.address()).toBe("/cart");
  });

  it("scrolls to the first pick-up without a store, past a delivery without one", async () => {
    const scrollIntoView = vi.spyOn(Element.prototype, "scrollIntoView");
    const deliveryOptions = ["selfservice", "delivery"].map((code) => ({ code, deliveryCost: 0 }));
    // The delivery comes first and has no store either, but it needs none, so the row to scroll to
    // is the second.
    const entries = [entryOf("a", { selectedDeliveryOption: "delivery" }), toCollect("1"), toCollect("2")];
    const cart = openCart(holding(sampleBasket(entries.map((entry) => ({ ...entry, deliveryOptions })))));
    cart.checkOut();
    await dialogShows("subsidiary.missing.info.text");
    // contexts holds the element on which each call was made; one element in it also means that it
    // scrolled just once.
    expect(scrollIntoView.mock.contexts).toEqual([cart.all(".cart-entry")[1]]);
  });

  it.each([
    [sampleBasket([entryOf("a")], { minimumOrderValue: 100 }), "/checkout/login"],
    [
      sampleBasket([{ ...toCollect("1"), selectedStore: store("S1") }, toCollect("2")]),
      "/cart/options/shelf/storeselection?configuredId=2",
    ],
  ])("leads on when it has been loaded (%#)", async (basket, address) => {
    // The basket that falls short of a minimum of 101 gets through with 100. If a single pick-up
    // lacks its store, the way leads straight to the selection for it, whereas two of them bring
    // up the dialog.
    const cart = openCart(holding(basket));
    cart.checkOut();
    await expect.poll(cart.address).toBe(address);
  });
});

describe("the store selection", () => {
  const path = "/cart/options/shelf/storeselection";

  it.each([
    ["?configuredId=2", [toCollect("1"), toCollect("2", "S2")], "2"],
    ["", [toCollect("1", "S2"), toCollect("2")], "1"],
    ["", [toCollect("1"), toCollect(undefined, "S2")], ""],
  ])(
    "chooses for the right position of a product (%#), and loads the cart after that",
    async (query, entries, id) => {
      const answer = heldAnswer();
      const cart = openCart(
        { ...holding(sampleBasket(entries)), "cart/setproduct": answer.hold },
        path + query,
      );
      // Each position offers one store, and the expected one is S2 in every case, so finding the
      // wrong position would send S1.
      await cart.shown(".shoplist__shop", 1);
      update(() => cart.all(".shoplist__shop")[0]?.click());

      // Checked while the change is unanswered: the way back does not wait for it.
      expect(cart.address()).toBe("/cart");
      await answer.give(() => accepted(sampleBasket(entries)));
      // The third request is the load by the cart screen, which belongs after the answer; sent
      // earlier, it could bring the cart without the chosen store.
      await expect.poll(() => cart.sent.length).toBe(3);
      expect(cart.sent).toEqual([
        ["cart/content"],
        [
          "cart/setproduct",
          { deliveryOption: "selfservice", productCode: "shelf", selectedStoreCode: "S2", configuredId: id },
        ],
        ["cart/content"],
      ]);
    },
  );

  it.each([
    ["12 34 5", "1234 5"],
    [8010, 8010],
  ])("asks for the stores near the known postal code %s", async (postalCode, zip) => {
    // Starts at another address, so that the postal code is in the store before the selection is
    // shown.
    const cart = openCart({ "cart/setproduct": () => accepted(sampleBasket([toCollect()])) }, "/");
    cart.store.dispatch(setPostalCodeAction(postalCode));
    update(() => cart.history.push(path));
    await cart.shown(".shoplist__shop", 1);
    // The search itself has to be the first request, with no plain load before it.
    expect(cart.sent[0]).toEqual(["cart/setproduct", { zip, productCode: "shelf" }]);
  });

  it("does not take a search without an answer for one without stores", async () => {
    const change = vi.fn<() => Response | Promise<Response>>(lost);
    const cart = openCart({ ...holding(sampleBasket([entryOf("shelf")])), "cart/setproduct": change }, "/");
    cart.store.dispatch(setPostalCodeAction(8010));
    update(() => cart.history.push(path));
    await cart.shown(".empty-state", 1);
    // The message that there are no stores bears this class and must not stand beside the retry.
    expect(cart.all(".info-message")).toEqual([]);

    // The retry repeats the search, as a postal code is known, and this time it is answered.
    change.mockReturnValueOnce(accepted(sampleBasket([toCollect()])));
    update(() => cart.all(".empty-state button")[0]?.click());
    await cart.shown(".shoplist__shop", 1);
  });

  it("loads once more when a search has overtaken the first load", async () => {
    const answer = heldAnswer();
    const near = sampleBasket([toCollect()]);
    const cart = openCart({ "cart/content": answer.hold, "cart/setproduct": () => accepted(near) }, path);
    // Searches by hand while the first load is still held, so that its older content arrives after
    // the stores.
    fill(cart.all<HTMLInputElement>("input")[0], "Graz");
    cart.all(".location-search__btn")[0]?.click();
    await cart.shown(".shoplist__shop", 1);

    // This late content has no stores for the position and would wipe out those on the page. The
    // screen has to load again, and the next answer serves that second load.
    await answer.give(() => accepted(sampleBasket([entryOf("shelf")])));
    await answer.give(() => accepted(near));
    // Waits for the end of loading, since the store would be on the page before that as well.
    await expect.poll(() => cart.store.getState().cart.cartLoading).toBe(false);
    expect(cart.all(".shoplist__shop")).toHaveLength(1);
  });
});
