/*
 * Checks the addresses that the product api asks for, and that unfit input fails before a request
 * leaves. Each row holds a small function that makes one call on the api. addressOf runs it
 * against a replaced back end and returns the first address without its base.
 */
import { answerRequests, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { product } from "./product";

type Ask = (api: ReturnType<typeof product>) => Promise<unknown>;

const config = testConfig({ baseUrl: "https://shop.test", countryCode: "de", productListingPageSize: 24 });

async function addressOf(ask: Ask) {
  const requests = answerRequests(() => json({}));
  await ask(product(config));
  return requests[0]?.url.replace("https://shop.test", "");
}

/**
 * The size is 40 although 24 is configured: without a network type the "default" profile decides.
 */
const FIRST_PAGE = "?paging.offset=0&numProducts=40";

// A position needs both values, so a lone latitude adds no query, while a longitude of 0 counts.
// The category is lowercased, "s" is renamed to "fh_search", and facets come out encoded once,
// whether they arrived encoded or plain.
it.each<[string, Ask]>([
  ["/m/mobile/de/v1/product/offer_12-3", (api) => api.getProduct("offer_12-3")],
  ["/m/mobile/de/v1/product/1/deliveryinfo", (api) => api.getDeliveryInfoByPosition("1", { lat: 47 })],
  [
    "/m/mobile/de/v1/product/1/deliveryinfo?latitude=47.1&longitude=0",
    (api) => api.getDeliveryInfoByPosition("1", { lat: 47.1, lng: 0 }),
  ],
  ["/m/mobile/de/v1/product/calculateunitbaseddata/1/12", (api) => api.getCalculatedUnitBasedData("1", "12")],
  [`/rest/mobile/v2/product/search/all/${FIRST_PAGE}`, (api) => api.getProductListing(0)],
  [
    `/rest/mobile/v2/product/search/${FIRST_PAGE}&fh_search=Sofa%20bett`,
    (api) => api.getProductListing(0, "", "&s=Sofa%20bett"),
  ],
  [
    `/rest/mobile/v2/product/search/c1-categories/gr%C3%BCn-v_color/gr%C3%BCn%3F-v_type${FIRST_PAGE}`,
    (api) => api.getProductListing(0, "C1-categories", "", "//gr%C3%BCn-v_color/grün?-v_type"),
  ],
])("asks %s", async (expected, ask) => {
  expect(await addressOf(ask)).toBe(expected);
});

// "3G" is found in lower case among the network profiles. "slow-2g" has none there, so the
// configured 24 applies.
it.each([
  ["3G", 30],
  ["slow-2g", 24],
])("asks on %s for pages of %s", async (networkEffectiveType, size) => {
  setEnvironment({ networkEffectiveType });
  expect(await addressOf((api) => api.getProductListing(39))).toContain(`offset=39&numProducts=${size}`);
});

// The api's methods are async, so what they throw arrives as a rejection. "%2e%2E" is decoded to
// ".." before the segment is checked.
it.each<[string, Ask]>([
  ["a code with a path", (api) => api.getProduct("../account/currentUser")],
  ["an empty code", (api) => api.getDeliveryInfoByPosition("")],
  ["an amount that steps back", (api) => api.getCalculatedUnitBasedData("1", "..")],
  ["a category that steps back", (api) => api.getProductListing(0, "..")],
  ["a filter that steps back in disguise", (api) => api.getProductListing(0, "c1", "", "%2e%2E/cart")],
])("fails unsent for %s", async (_, ask) => {
  const requests = answerRequests(() => json({}));
  await expect(ask(product(config))).rejects.toThrow();
  expect(requests).toEqual([]);
});
