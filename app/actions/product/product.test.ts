/*
 * Runs the product actions against a real store with faked HTTP answers and reads the results
 * mostly through the selectors that screens use. The tests cover products, delivery texts, store
 * availability and package calculations. Many of them turn on timing: answerLater holds the
 * answers back, so that a test can let them arrive in the wrong order or after a reset. Each test
 * opens its own store, so nothing cached carries over.
 */
import {
  calculationSelector,
  cmsDeliveryStateSelector,
  makeProductStateByProductCodeSelector,
} from "@app/selectors/product";
import { configureStore } from "@app/store/configureStore";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it } from "vitest";
import { calculateUnitBasedData, clearCalculatedUnitBasedData } from "./calculateUnitBasedData";
import { getProduct } from "./getProduct";
import { getProductDelivery } from "./getProductDelivery";
import { getProductAvailabilityInfoByPosition, resetProductAvailabilityInfo } from "./productAvailability";

const openShop = () => configureStore({ config: testConfig({ baseUrl: "https://shop.test" }) });
/**
 * Has the shape of the route props from which the selector takes the product code.
 */
const at = (productUrlParam: string) => ({ match: { params: { productUrlParam } } });
const sofa = { code: "1", name: "Sofa", desktopUrl: "https://www.shop.test/p/sofa-1" };

/** Answers that arrive when the test says so, by the order of their requests. */
function answerLater() {
  // Holds one resolver for each request, so index 0 answers the first request sent.
  const waiting: ((answer: Response) => void)[] = [];
  answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  return async (request: number, body: unknown) => {
    // A request goes out some time after its dispatch, so its resolver may not be there yet.
    await expect.poll(() => waiting[request]).toBeDefined();
    waiting[request]?.(json(body));
  };
}

describe("a product", () => {
  it("is asked for once by two screens, and kept converted under its code", async () => {
    const store = openShop();
    const relatedProducts = [{ code: "2", name: "Stool", price: 59, cssClasses: "new" }];
    const sent = answerRequests(() => json({ product: sofa, relatedProducts }));
    await Promise.all([store.dispatch(getProduct("1")), store.dispatch(getProduct("1"))]);

    expect(sent).toHaveLength(1);
    // The code is what follows the last hyphen: "sofa-blue-1" finds product "1". The conversion
    // has cut the host off the desktop URL, turned the price 59 into { current: 59 } and the class
    // "new" into a list.
    expect(makeProductStateByProductCodeSelector()(store.getState(), at("sofa-blue-1"))).toMatchObject({
      productLoading: false,
      productData: {
        product: { mobileUrl: "/p/sofa-1" },
        relatedProducts: [{ price: { current: 59 }, eyecatcher: ["new"] }],
      },
    });
  });

  // The cases fail at different steps: the refusal in the request, the missing product or code in
  // the check in getProduct, and the brands given as a string in the conversion.
  it.each([
    ["a refusal", () => json({ success: false })],
    ["an answer without a body", () => empty()],
    ["an answer without a product", () => json({ success: true, data: {} })],
    ["a product without a code", () => json({ product: {} })],
    ["an answer that can't be converted", () => json({ product: { ...sofa, brands: "none" } })],
  ])("fails with an error after %s, and is asked for again", async (_, answer) => {
    const store = openShop();
    answerRequests(answer);
    expect(await store.dispatch(getProduct("1"))).toMatchObject({ state: "failed" });
    expect(store.getState().product.productStates[1]?.productError?.errors).toHaveLength(1);

    // A failure must not be cached: the same code is asked for again and now succeeds.
    answerRequests(() => json({ product: sofa }));
    expect(await store.dispatch(getProduct("1"))).toMatchObject({ state: "done" });
  });

  it("is shown by its tile in the listing until it has loaded", async () => {
    const store = openShop();
    const tile = { ...sofa, image: { hashCode: "sofa" }, availability: "available" };
    const advertisement = { type: "campaigndata", id: "1", imageUrl: "", link: "" };
    // The first page is empty and an advertisement stands before the tile, so the search for code
    // "1" has to get past both.
    const listingData = { productPages: [[], [{ products: [advertisement, tile] }]] };
    const selector = makeProductStateByProductCodeSelector();
    // Lays the listing over a copy of the state at each call, so later calls also see what the
    // store has loaded since.
    const select = (param: string) =>
      selector(Object.assign({}, store.getState(), { productlisting: { listingData } }), at(param));

    expect(select("sofa-1")).toEqual({
      productLoading: true,
      productData: {
        isListingData: true,
        desktopUrl: sofa.desktopUrl,
        product: {
          code: "1",
          name: "Sofa",
          medias: [tile.image],
          availabilityStatus: "AVAILABLE",
          showValidUntil: false,
        },
      },
    });
    // Both parameters lead to code "1" and must give the very same object, although each call
    // passes a new state object.
    expect(select("1")).toBe(select("sofa-1"));
    // No tile has the code "2", and an empty parameter names no product.
    expect([select("2"), select("")]).toEqual([undefined, undefined]);

    answerRequests(() => json({ product: sofa }));
    await store.dispatch(getProduct("1"));
    // The loaded product has taken the tile's place, so the mark of listing data is gone.
    expect(select("1")?.productData?.isListingData).toBeUndefined();
  });
});

it("keeps the delivery texts of a product, and asks nothing for one that has none", async () => {
  const store = openShop();
  const sent = answerRequests(() => json({ components: [{ code: "a" }] }));
  await store.dispatch(getProductDelivery({ product: sofa, cmsContent: { shippingInfoTab: ["a", "b"] } }));
  await store.dispatch(getProductDelivery({ product: { ...sofa, code: "2" } }));

  const stateOf = (code: string) => cmsDeliveryStateSelector(store.getState(), code);
  // The list must match in length too: one request for both codes of the first product, and none
  // for the second.
  expect(sent).toMatchObject([{ url: expect.stringMatching(/\/cms\/components\/a,b$/) }]);
  expect(stateOf("1")?.cmsDeliveryData?.components).toHaveLength(1);
  expect(stateOf("2")?.cmsDeliveryError?.message).toBe("Missing shipping info tab");
});

it("lists no stores that were asked for before a reset", async () => {
  const store = openShop();
  const answer = answerLater();
  const ask = () => store.dispatch(getProductAvailabilityInfoByPosition("1", { lat: 47, lng: 15 }));
  // Asking and answering have to run side by side, since the request can't end before its answer
  // is given.
  await Promise.all([ask(), answer(0, { availabilityInfo: [{ code: "S1" }] })]);
  expect(store.getState().product.productAvailability).toEqual([{ code: "S1" }]);

  const late = ask();
  // The second request is still open here. Its answer, S2, must neither fill the list nor leave
  // the loading flag set.
  store.dispatch(resetProductAvailabilityInfo());
  await Promise.all([late, answer(1, { availabilityInfo: [{ code: "S2" }] })]);
  expect(store.getState().product).toMatchObject({
    productAvailability: [],
    productAvailabilityLoading: false,
  });
});

describe("a calculation", () => {
  it("counts only for the product and the area that it was asked for", async () => {
    const store = openShop();
    const answer = answerLater();
    const older = store.dispatch(calculateUnitBasedData("1", "1"));
    // The newer request, at index 1, is answered first, and the older one, at index 0, only
    // afterwards.
    await Promise.all([store.dispatch(calculateUnitBasedData("1", "12")), answer(1, { packageAmount: 5 })]);
    await Promise.all([older, answer(0, { packageAmount: 1 })]);

    const packages = (code: string, area: string) =>
      calculationSelector(store.getState(), code, area)?.packageAmount;
    // Only area "12" of product "1" has a result, 5. The late answer for area "1" was dropped, and
    // the result does not count for product "2".
    expect([packages("1", "12"), packages("1", "1"), packages("2", "12")]).toEqual([5, undefined, undefined]);
  });

  it.each([
    ["answer", { packageAmount: 5 }],
    ["refusal", { success: false }],
  ])("shows no %s that comes after the field was cleared", async (_, body) => {
    const store = openShop();
    const answer = answerLater();
    const late = store.dispatch(calculateUnitBasedData("1", "12"));
    // Clears while the request is open, so that both a late result and a late refusal are put to
    // the test.
    store.dispatch(clearCalculatedUnitBasedData());
    await Promise.all([late, answer(0, body)]);

    const { product } = store.getState();
    expect(product.calculatedUnitBasedData).toEqual({});
    expect(product).toMatchObject({
      calculatedUnitBasedDataLoading: false,
      calculatedUnitBasedDataError: null,
    });
  });

  it("puts a refusal on the field of the area", async () => {
    const store = openShop();
    answerRequests(() => json({ success: false, errorDetails: { errors: [{ message: "Too much" }] } }));
    await store.dispatch(calculateUnitBasedData("1", "9999"));
    // The answer names no field: "neededAmount" is added on the way into the store, so that the
    // form can place the message.
    expect(store.getState().product.calculatedUnitBasedDataError).toMatchObject({
      type: "server",
      errors: [{ message: "Too much", field: "neededAmount" }],
    });
  });
});
