/*
 * Drives the product page through a shop whose answers are given per request path, then checks
 * which requests went out, what the address became and what the page shows. The cases cover
 * opening and view counting, variants, goods priced by area, and the configurator with its return
 * into the cart. Order matters inside a case: an answer wrapped in heldBack stays open until its
 * release, so a press or a change of address can be placed before it arrives. Most outcomes settle
 * later and are polled, while a plain expect stands where the state must already hold. Full lists
 * of sent requests also prove that earlier presses sent nothing.
 */
import { closeModal } from "@app/actions/modal";
import { getProduct } from "@app/actions/product/getProduct";
import { accepted, dialogShows, lost, openDialog, refused } from "@app/testing/basketShop";
import { watchLocation } from "@app/testing/paymentProviders";
import { heldBack, openProductShop, productAnswer } from "@app/testing/productShop";
import { getRecentlyViewedProducts } from "@app/utils/recentlyViewedProducts";
import { zoomMark } from "@app/utils/zoomMark";
import type { ProductAnswer } from "@core/product/received";
import { json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { listingAnswer } from "@core/testing/sampleListing";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { beforeEach, describe, expect, it, vi } from "vitest";

/**
 * Each value's code is also the product code of that variant. With colours("2"), "Colour 2" is
 * selected, "Colour 1" can be chosen and "Colour 3" is disabled, so a case needs no answer for
 * product 3.
 */
const colours = (selected: string): Partial<ProductAnswer> => ({
  variantBeanGroupContainer: {
    variantBeanGroupMap: {
      color: {
        title: "Colour",
        groupName: "color",
        valueToVariantValueMap: ["1", "2", "3"].map((code) => ({
          value: `Colour ${code}`,
          productCode: code,
          groupName: "color",
          enabled: code !== "3",
          selected: code === selected,
        })),
      },
    },
  },
});

/**
 * The same path is the key for a prepared answer and the argument for sentTo.
 */
const CART = "cart/addproduct";
const RESERVATION = "reservation/addproduct";

// Storage and the zoom mark outlive a single shop. A mark left behind would keep the next case's
// first product view from being counted.
beforeEach(() => {
  localStorage.clear();
  zoomMark.remove();
});

describe("opening", () => {
  it("brings the address to the product's own, and loads and reports the product once", async () => {
    const shop = await openProductShop("/p/1?from=mail", { "product/1": productAnswer("1") });
    // Kept to compare by identity later: correcting the address from /p/1 to /p/sofa-1 must not
    // build the screen anew, which would also risk a second load and a second view.
    const view = shop.find(".productdetailview");
    await shop.showsProduct("1");

    await expect.poll(shop.history.getCurrentPath).toBe("/p/sofa-1?from=mail");
    expect(shop.find(".productdetailview")).toBe(view);
    expect(shop.sentTo("product/1")).toHaveLength(1);
    expect(shop.viewedCodes()).toEqual(["1"]);
    expect(getRecentlyViewedProducts()).toEqual(["1"]);
  });

  it.each([
    ["refused", () => json({}, 404), ".error404"],
    ["answered with nothing", () => accepted({}), ".error404"],
    ["lost", lost, ".shop-unreachable"],
  ])(
    "shows a tile's product at once, and an error page when its request is %s",
    async (_how, failure, errorPage) => {
      // Held back so that the heading can only come from the listing's tile, not from an answer
      // for product 1.
      const answer = heldBack(failure);
      const shop = await openProductShop("/p/9", { "product/9": productAnswer("9"), "product/1": answer });
      const subject = { category: "", geo: "", term: "", order: "" };
      const page = { productList: listingAnswer(["1"]), subject };
      // Puts product 1 into the store as a listing would, without a visit to a listing page.
      update(() => void shop.store.dispatch({ type: "REQUEST_PRODUCTLISTING_SUCCESS", data: page }));
      shop.go("/p/1");
      expect(shop.find("h1")?.textContent).toBe("Product 1");

      // The failure is let go only once the request is out, so it meets a page that already shows
      // the tile's product. The error page must then take that product's place.
      await expect.poll(() => shop.sentTo("product/1")).toHaveLength(1);
      answer.release();
      await shop.appears(errorPage);
    },
  );

  it("leaves the address alone when the answer comes after the customer has gone", async () => {
    const answer = heldBack(productAnswer("1"));
    const shop = await openProductShop("/p/1", { "product/1": answer });
    await expect.poll(() => shop.sentTo("product/1")).toHaveLength(1);
    shop.go("/nowhere");
    answer.release();
    // A single content element means that the page left behind has finished its transition. Only
    // then does the unchanged address tell that the late answer did not put /p/sofa-1 in its
    // place.
    await expect.poll(() => document.querySelectorAll(".transition-group__content")).toHaveLength(1);
    expect(shop.history.getCurrentPath()).toBe("/nowhere");
  });

  it("finds a picture by its file name, and counts no new view after the zoom", async () => {
    // Without a hashCode the slide falls back to cdnFilename as the picture's id. The slash and
    // the blank in it have to survive the way through the zoom address.
    const medias = [{ cdnFilename: "rooms/a b" }];
    const shop = await openProductShop("/p/sofa-1", { "product/1": productAnswer("1", { medias }) });
    await shop.press("[data-tracking-scope=Productzoom]");
    expect((await shop.appears<HTMLImageElement>(".productzoom img")).src).toContain("rooms/a");

    await shop.press(".zoomimage__close");
    await shop.showsProduct("1");
    // Closing the zoom draws the product page again. It finds the mark and counts no view, so the
    // list still holds the one from the opening, and the mark is gone afterwards.
    expect(shop.viewedCodes()).toEqual(["1"]);
    expect(zoomMark.isSet()).toBe(false);
  });

  it("loses only one view to a mark that no zoom screen takes along", async () => {
    // The mark is set although no zoom took place. The first showing is therefore not counted but
    // removes the mark, and the second visit is counted: one "1" from two showings.
    zoomMark.set();
    const shop = await openProductShop("/p/sofa-1", { "product/1": productAnswer("1") });
    await shop.showsProduct("1");
    shop.go("/nowhere");
    await shop.appears(".error404");
    shop.go("/p/sofa-1");
    await expect.poll(shop.viewedCodes).toEqual(["1"]);
  });
});

describe("variants", () => {
  // Each row holds the variant's maximum and the quantity expected after the change from 5: a
  // maximum of 10 leaves 5, a maximum of 3 cuts it to 3, and a missing maximum brings it down to
  // 1.
  it.each([
    [10, 5],
    [3, 3],
    [undefined, 1],
  ])(
    "keeps a quantity of 5 for a variant with the maximum %s as %s",
    async (maxOrderableAmount, quantity) => {
      // Held back so that the cart button can be pressed between the choice of the variant and its
      // arrival.
      const variant = heldBack(productAnswer("2", { maxOrderableAmount, reserveable: true }, colours("2")));
      const shop = await openProductShop("/p/sofa-1", {
        "product/1": productAnswer("1", { maxOrderableAmount: 10 }, colours("1")),
        "product/2": variant,
      });
      fill(await shop.appears<HTMLSelectElement>(".amount-select"), "5");
      await shop.press(".dropdown__control");
      await shop.press(".selectionentry[value='2']");

      // The colour that was left is still in view, but can't be bought any more.
      await shop.press(".btn--cart");
      await expect.poll(() => shop.sentTo("product/2")).toHaveLength(1);
      variant.release();
      await shop.showsProduct("2");
      // Where the page has no amount list, the quantity counts as 1.
      expect(shop.find<HTMLSelectElement>(".amount-select")?.value ?? "1").toBe(String(quantity));

      await shop.press(".btn--cart");
      await shop.press(".btn--reservation");
      // The reservation goes out with a quantity of 1 in every row, even where the cart gets 5 or
      // 3.
      await expect.poll(() => shop.sentTo(RESERVATION)).toEqual([{ productCode: "2", quantity: 1 }]);
      // A single entry also proves that the press made while product 2 was loading sent nothing
      // for product 1.
      await expect.poll(() => shop.sentTo(CART)).toEqual([{ productCode: "2", quantity }]);
      expect(shop.viewedCodes()).toEqual(["1", "2"]);
    },
  );

  it("offers no value that does not exist, and a tap beside the list only closes it", async () => {
    const shop = await openProductShop("/p/sofa-1", { "product/1": productAnswer("1", {}, colours("1")) });
    await shop.press(".dropdown__control");
    // Colour 3 is the disabled one. Pressing it must not lead to another address.
    await shop.press(".selectionentry.disabled");
    expect(shop.history.getCurrentPath()).toBe("/p/sofa-1");

    // With the list still open, this press goes to closing it. The loading flag staying false
    // shows that no adding began.
    await shop.press(".btn--cart");
    expect(shop.find(".dropdown__menu")).toBeNull();
    expect(shop.store.getState().cart.addToCartLoading).toBe(false);
  });
});

describe("a product that is priced by area", () => {
  const byArea = { productUnitDiffersToPriceUnit: true, reserveable: true };
  // One package covers 2.5 units, so packages(5) answers with 12.5. The cart is expected to get
  // this amount, not the number of packages.
  const packages = (packageAmount: number) => () =>
    accepted({
      packageAmount,
      deliveryAmount: packageAmount * 2.5,
      productUnitBasedAmount: packageAmount * 2.5,
    });

  // The case's own answers are spread last, so they can replace the products given here as well as
  // add calculations.
  async function openTiles(answers: Parameters<typeof openProductShop>[1]) {
    const shop = await openProductShop("/p/sofa-1", {
      "product/1": productAnswer("1", byArea, colours("1")),
      "product/2": productAnswer("2", byArea, colours("2")),
      ...answers,
    });
    const field = await shop.appears<HTMLInputElement>("input[name=neededAmount]");
    // Looks only at a result that is no longer busy. Waiting for a count therefore also waits for
    // the end of the calculation.
    const showsPackages = (count: number) =>
      expect
        .poll(() => shop.find(".pricecalculation__result[aria-busy=false] b")?.textContent)
        .toBe(`${count}`);
    return { ...shop, field, showsPackages };
  }

  it("books the packages for the area in the field, and never those of the area before", async () => {
    // The calculation path ends with the product code and the area typed in: /1/12 asks for
    // product 1 and an area of 12.
    const shop = await openTiles({
      "product/calculateunitbaseddata/1/1": packages(1),
      "product/calculateunitbaseddata/1/12": packages(5),
    });
    // With an empty field the cart button leads to a message at the field and no request.
    await shop.press(".btn--cart");
    await expect
      .poll(() => shop.find(".form-errors")?.textContent)
      .toContain("validationPresenceNeededAmount");

    fill(shop.field, "1");
    await shop.showsPackages(1);
    fill(shop.field, "12");
    // The page still knows the single package for an area of 1 while the field already says 12.
    // Both presses must send nothing until the new result is there.
    await shop.press(".btn--cart");
    await shop.press(".btn--reservation");
    await shop.showsPackages(5);
    await shop.press(".btn--cart");
    await shop.press(".btn--reservation");

    // Five packages of 2.5 make 12.5. One entry in each list proves that the presses with the
    // empty field and during the calculation were not sent.
    await expect.poll(() => shop.sentTo(CART)).toEqual([{ productCode: "1", quantity: 12.5 }]);
    await expect.poll(() => shop.sentTo(RESERVATION)).toEqual([{ productCode: "1", quantity: 12.5 }]);
  });

  it("works the area out anew for a variant, and books no late answer for the old one", async () => {
    const late = heldBack(packages(5));
    const anew = heldBack(packages(6));
    const shop = await openTiles({
      "product/calculateunitbaseddata/1/12": late,
      "product/calculateunitbaseddata/2/12": anew,
    });
    fill(shop.field, "12");
    await expect.poll(() => shop.sentTo("product/calculateunitbaseddata/1/12")).toHaveLength(1);
    // The variant is opened while the calculation for product 1 is still open, and the 12 in the
    // field stays.
    shop.go("/p/2");
    await shop.showsProduct("2");
    // This answer belongs to product 1 and comes after product 2 is shown. If it were taken, the
    // page would show 5 packages and the cart could get 12.5 of the wrong variant.
    late.release();
    await expect.poll(() => shop.sentTo("product/calculateunitbaseddata/2/12")).toHaveLength(1);
    // Pressed while the variant's own calculation is still waiting, so there is no amount to book
    // and the count reads 0.
    await shop.press(".btn--cart");
    await shop.showsPackages(0);

    anew.release();
    await shop.showsPackages(6);
    await shop.press(".btn--cart");
    // Six packages of 2.5 make 15, booked for product 2 only.
    await expect.poll(() => shop.sentTo(CART)).toEqual([{ productCode: "2", quantity: 15 }]);
  });

  it("tells a failure at the field, and asks again after any key", async () => {
    // Only the first call is refused; later calls answer with 5 packages.
    const answer = vi.fn(packages(5)).mockImplementationOnce(() => refused("Not now"));
    const shop = await openTiles({ "product/calculateunitbaseddata/1/12": answer });
    fill(shop.field, "12");
    await expect.poll(() => shop.find(".form-errors")?.textContent).toBe("Not now");

    // The End key leaves the text at 12, so the new request comes from the key press itself and
    // not from a changed value.
    update(() => void shop.field.dispatchEvent(new KeyboardEvent("keyup", { key: "End", bubbles: true })));
    await shop.showsPackages(5);
    expect(shop.find(".localizable-field.invalid")).toBeNull();
  });

  it("takes the failure along with the text that is cleared", async () => {
    const shop = await openTiles({ "product/calculateunitbaseddata/1/12": () => refused("Not now") });
    fill(shop.field, "12");
    await expect.poll(() => shop.find(".form-errors")?.textContent).toBe("Not now");
    // With no text left there is nothing the failure could refer to, so the invalid state has to
    // go too.
    await shop.press(".pricecalculation .input--clear");
    await expect.poll(() => shop.find(".localizable-field.invalid")).toBeNull();
  });

  it("works the area out anew by the cart button when its result was lost, or went with another product", async () => {
    // The first calculation is lost and later ones give 5 packages. The cart button has to start
    // those itself, as the text in the field does not change again.
    const answer = vi.fn<() => Response | Promise<Response>>(packages(5)).mockImplementationOnce(lost);
    const shop = await openTiles({
      "product/calculateunitbaseddata/1/12": answer,
      "product/2": productAnswer("2"),
    });
    fill(shop.field, "12");
    await expect.poll(() => shop.find(".localizable-field.invalid")).not.toBeNull();
    expect(shop.find(".pricecalculation__result b")).toBeNull();
    await shop.press(".btn--cart");
    await shop.showsPackages(5);
    expect(shop.find(".localizable-field.invalid")).toBeNull();

    // Loads product 2 into the store while the address stays with product 1. The result for the
    // area is dropped with it, although the field keeps its 12.
    update(() => void shop.store.dispatch(getProduct("2")));
    await shop.showsPackages(0);
    await shop.press(".btn--cart");
    await shop.showsPackages(5);
    // Two presses so far have only started a calculation. The third finds a valid result and books
    // it.
    expect(shop.sentTo(CART)).toEqual([]);
    await shop.press(".btn--cart");
    await expect.poll(() => shop.sentTo(CART)).toEqual([{ productCode: "1", quantity: 12.5 }]);
  });
});

describe("the configurator", () => {
  const configurable = productAnswer("1", { configurable: true, maxOrderableAmount: 5 });
  const INIT = "products/configuration/init";

  it("comes back into the cart once, though the address changes twice on the way", async () => {
    const shop = await openProductShop("/products/configurationFinished/1?action=addToCart&configId=C%201", {
      "product/1": configurable,
    });
    // The id is sent as it stands in the address, with %20 still encoded. One entry shows that the
    // corrections of the address did not send the piece again.
    await expect
      .poll(() => shop.sentTo(CART))
      .toEqual([{ productCode: "1", quantity: 1, configuredId: "C%201" }]);
    // A reload would find nothing to add again.
    expect(shop.history.location).toMatchObject({ pathname: "/p/sofa-1", state: null });
  });

  const RETURN = "action=addToCart&configId=C1";
  const plain = { productCode: "1", quantity: 1 };
  const configured = { ...plain, configuredId: "C1" };

  // Each row names the cart's answer and what the next press should send. With no answer, a 502 or
  // a 429, the configured piece is kept for another try; a refusal or a 400 drops it, and the
  // button sends the plain product.
  it.each([
    ["gets no answer", lost, configured],
    ["meets a server in trouble", () => new Response("Bad gateway", { status: 502 }), configured],
    ["meets one that is too busy", () => json({}, 429), configured],
    ["is refused", () => refused("Not that wide"), plain],
    ["is answered with an error", () => json({}, 400), plain],
  ])("has the cart button send what was configured again only when it %s", async (_how, answer, again) => {
    const shop = await openProductShop(`/products/configurationFinished/1?${RETURN}`, {
      "product/1": configurable,
      [CART]: answer,
    });
    await expect.poll(openDialog).not.toBeNull();
    await shop.press(".btn--cart");
    // The first entry is sent by the return itself, the second by the button.
    await expect.poll(() => shop.sentTo(CART)).toEqual([configured, again]);

    // Who comes back from another page does not try again.
    await expect.poll(() => shop.store.getState().cart.addToCartLoading).toBe(false);
    shop.go("/nowhere");
    await shop.appears(".error404");
    update(() => shop.history.back());
    await shop.press(".btn--cart");
    await expect.poll(() => shop.sentTo(CART)).toEqual([configured, again, plain]);
  });

  it("is not added for who only has the address of its return", async () => {
    // The query is the same as in a real return, but the path is that of a plain product page. It
    // must not add anything by itself, and the button sends the product without a configuredId.
    const shop = await openProductShop(`/p/1?${RETURN}`, { "product/1": configurable, [CART]: accepted });
    await shop.showsProduct("1");
    await shop.press(".btn--cart");
    await expect.poll(() => shop.sentTo(CART)).toEqual([plain]);
  });

  it("is over for whoever comes back to the page after the cart has taken the piece", async () => {
    const answer = heldBack(accepted);
    // Nothing corrects the address of this product.
    const shop = await openProductShop(`/products/configurationFinished/1?${RETURN}`, {
      "product/1": productAnswer("1", { configurable: true, desktopUrl: undefined }),
      [CART]: answer,
    });
    await expect.poll(() => shop.sentTo(CART)).toHaveLength(1);
    // The page is left while the adding is still open, so the cart accepts the piece when the
    // product page is no longer there to note it.
    shop.go("/nowhere");
    answer.release();
    await expect.poll(() => shop.store.getState().cart.addToCartLoading).toBe(false);
    // Leads back to the very address of the return, as nothing has replaced it. The piece must not
    // be sent a second time, and the button sends the plain product.
    update(() => shop.history.back());
    await shop.showsProduct("1");
    expect(shop.sentTo(CART)).toEqual([configured]);
    await shop.press(".btn--cart");
    await expect.poll(() => shop.sentTo(CART)).toEqual([configured, plain]);
  });

  it("keeps what was configured while the brand's terms are closed or its sending gets no answer", async () => {
    // The cart's answers in order: lost, refused, then accepted.
    const answer = vi
      .fn<() => Response | Promise<Response>>(accepted)
      .mockImplementationOnce(lost)
      .mockImplementationOnce(() => refused("Not that wide"));
    const shop = await openProductShop("/products/configurationFinished/1?action=addToCart&configId=C1", {
      "product/1": productAnswer("1", { configurable: true, brandVideoShown: true }),
      [CART]: answer,
    });
    const terms = () => openDialog()?.querySelector<HTMLElement>(".dudez-ivozu__terms");
    await expect.poll(terms).toBeTruthy();
    // Closing the terms without agreeing sends nothing and must not use up the configured piece.
    update(() => void shop.store.dispatch(closeModal()));

    // In each round the button opens the terms again and agreeing sends one request, so count is
    // also the number of requests sent so far.
    for (const count of [1, 2, 3]) {
      await shop.press(".btn--cart");
      await expect.poll(terms).toBeTruthy();
      update(() => terms()?.querySelector("input")?.click());
      update(() => terms()?.querySelector("button")?.click());
      await expect.poll(() => shop.sentTo(CART)).toHaveLength(count);
      await expect.poll(() => shop.store.getState().cart.addToCartLoading).toBe(false);
    }
    // Round one is lost, so round two sends the configured piece again. Round two is refused, so
    // round three sends the plain product.
    expect(shop.sentTo(CART)).toEqual([configured, configured, plain]);
  });

  it.each([
    "action=addToCart&configId=CONF_NO_PRICE",
    "action=addToCart&configId=CONF_ERROR",
    "action=other",
  ])("tells that a return with %s has added nothing", async (query) => {
    // These queries carry no usable piece. The address is still corrected to the product's own,
    // but the customer gets a message and the cart gets no request.
    const shop = await openProductShop(`/products/configurationFinished/1?${query}`, {
      "product/1": configurable,
    });
    await dialogShows("configurator.error.title");
    expect(shop.history.getCurrentPath()).toBe("/p/sofa-1");
    expect(shop.sentTo(CART)).toEqual([]);
  });

  // An answer with a script address in place of a web page ends in the same message as no answer
  // at all.
  it.each([
    ["no answer", lost],
    ["an address that would run", () => json({ url: "javascript:alert(1)" })],
  ])("tells when its start ends with %s", async (_how, answer) => {
    const shop = await openProductShop("/p/sofa-1", { "product/1": configurable, [INIT]: answer });
    await shop.press(".btn--configurator");
    await dialogShows("configurator.error.message");
  });

  it("comes back only for the product of its address, not for the next one on the screen", async () => {
    // The first request for product 1 takes the lost answer from the list; once it is empty, later
    // requests get the product.
    const answers = [lost];
    const shop = await openProductShop("/products/configurationFinished/1?action=addToCart&configId=C1", {
      "product/1": () => (answers.pop() ?? configurable)(),
      "product/2": productAnswer("2"),
    });
    await shop.appears(".shop-unreachable");
    // The return is still pending because its product never loaded. Product 2 must not take it
    // over, so the cart stays without a request.
    shop.go("/p/sofa-2");
    await shop.showsProduct("2");
    expect(shop.sentTo(CART)).toEqual([]);

    // Back at the return address, product 1 loads this time and its piece is added.
    update(() => shop.history.back());
    await expect
      .poll(() => shop.sentTo(CART))
      .toEqual([{ productCode: "1", quantity: 1, configuredId: "C1" }]);
  });

  it("does not open for a variant that was left while it started", async () => {
    watchLocation();
    // Held back so that the customer can move to product 2 before the planner's address for
    // product 1 arrives.
    const start = heldBack(() => json({ url: "https://planner.test/" }));
    const shop = await openProductShop("/p/sofa-1", {
      "product/1": configurable,
      "product/2": productAnswer("2", { configurable: true }),
      [INIT]: start,
    });
    await shop.press(".btn--configurator");
    await expect.poll(() => shop.sentTo(INIT)).toHaveLength(1);
    shop.go("/p/sofa-2");
    await shop.showsProduct("2");
    start.release();
    // Waits until the late start has been dealt with; only then does the unchanged location prove
    // that the planner was not opened.
    await expect.poll(() => shop.store.getState().sharedConfigurator.configuratorInitLoading).toBe(false);
    expect(location.href).toContain("shop.test");

    await shop.press(".btn--configurator");
    await expect.poll(() => shop.sentTo(INIT)).toHaveLength(2);
    // The second start belongs to the product in view, so its answer may lead away to the planner.
    start.release();
    await expect.poll(() => location.href).toBe("https://planner.test/");
  });

  it("takes from the in-app browser only the shop's own return address, and forgets a lost piece for the next", async () => {
    // Stands in for the in-app browser's events. The size of the set tells whether the page is
    // listening, and load reports an address to all listeners.
    const listeners = new Set<(event: { url: string }) => void>();
    const browser = {
      addEventListener: (_event: string, listener: () => void) => listeners.add(listener),
      removeEventListener: (_event: string, listener: () => void) => listeners.delete(listener),
      close: vi.fn(),
    };
    const load = (url: string) => {
      for (const listener of listeners) listener({ url });
    };
    // The native environment and the phone's browser have to be in place before the configurator
    // is started, as they decide how the planner is opened.
    setEnvironment({ isNative: true });
    vi.stubGlobal("dornPhone", { platformId: "ios", browser: { open: () => browser } });
    const shop = await openProductShop("/p/sofa-1", {
      "product/1": configurable,
      [INIT]: () => json({ url: "https://planner.test/" }),
      [CART]: lost,
    });
    fill(await shop.appears<HTMLSelectElement>(".amount-select"), "2");
    await shop.press(".btn--configurator");
    await expect.poll(() => listeners.size).toBe(1);
    expect(shop.sentTo(INIT)).toEqual([{ deviceType: "mobile", productCode: "1" }]);

    const back = "/products/configurationFinished/1?action=addToCart&configId=C1";
    // The first address only carries the shop's address in its query, the second has the right
    // path on another host. Neither may close the browser or count as a return.
    load(`https://planner.test/?then=https://www.shop.test${back}`);
    load(`https://elsewhere.test${back}`);
    expect(browser.close).not.toHaveBeenCalled();

    load(`https://www.shop.test${back}`);
    // The same address reported twice must still close the browser once and send one piece.
    load(`https://www.shop.test${back}`);
    expect(browser.close).toHaveBeenCalledOnce();
    // The quantity of 2 was chosen before the configurator was opened and has to survive the way
    // there and back.
    const twoConfigured = { ...configured, quantity: 2 };
    await expect.poll(() => shop.sentTo(CART)).toEqual([twoConfigured]);

    // It got no answer, and the customer begins another one, but gives it up.
    await expect.poll(openDialog).not.toBeNull();
    await shop.press(".btn--configurator");
    await expect.poll(() => listeners.size).toBe(1);
    // A cancelled return brings no new piece. The lost one, which the button would otherwise send
    // again, was given up with the new start, so the plain product goes out with quantity 2.
    load("https://www.shop.test/products/configurationFinished/1?action=cancel");
    await shop.press(".btn--cart");
    await expect.poll(() => shop.sentTo(CART)).toEqual([twoConfigured, { ...plain, quantity: 2 }]);
  });
});
