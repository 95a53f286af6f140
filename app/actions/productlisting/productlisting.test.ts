/*
 * Runs the listing actions against a started store and checks the addresses they ask for and the
 * slices they fill. Each test gets its own store from shop(), whose requests stay open until the
 * test answers them, so that answers can come in another order than the questions. The checks then
 * read productlisting, schnaeppchenlisting or facets from the state.
 */
import { startedStore } from "@app/testing/startedStore";
import { isCampaign } from "@app/utils/convertProducts";
import { nextPagingOffset } from "@app/utils/listingutils";
import type { ListingSlice } from "@core/listing/types";
import { answerRequests, json } from "@core/testing/answerRequests";
import { listingAnswer, searchItem } from "@core/testing/sampleListing";
import { expect, it } from "vitest";
import { getProductListing, type ListingRequest } from "./getProductListing";
import { syncProductAndFacetListing } from "./syncProductAndFacetListing";

/** A store whose requests wait until the test answers them. */
function shop() {
  // Holds the resolvers in the order of sending, so an index here is the number of a request.
  const waiting: ((answer: Response) => void)[] = [];
  const sent = answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const store = startedStore();
  const { config } = store.getState();
  config.finalConfig = { ...config.finalConfig, categoryFacet: "kategorien" };
  function ask(request?: ListingRequest) {
    // Taken before the dispatch, so that it points at the first request of this call. A call that
    // sends two, as with needsOfferIds, is answered with two objects in the order of sending.
    const first = waiting.length;
    const outcome = store.dispatch(getProductListing(request));
    return (...answers: object[]) => {
      for (const [index, data] of answers.entries()) waiting[first + index]?.(json({ success: true, data }));
      return outcome;
    };
  }
  return { store, sent, ask };
}

const itemsOf = ({ listingData }: ListingSlice) =>
  listingData.productPages?.flat().flatMap((row) => row.products);
const codesOf = (slice: ListingSlice) =>
  itemsOf(slice)?.map((item) => (isCampaign(item) ? item.id : item.code));

// In the second row the category facet set in shop() is cut off, so kategorien-C1C2 becomes
// c1c2-categories, and the name v_color moves behind its values.
it.each<[ListingRequest, string]>([
  [{ params: "&s=a%26b" }, "?paging.offset=0&numProducts=40&fh_search=a%26b"],
  [
    { category: "kategorien-C1C2", facets: "v_color-grün-blue/s1-pos_name", pagingOffset: 39 },
    "c1c2-categories/gr%C3%BCn-blue-v_color/s1-pos_name?paging.offset=39&numProducts=40",
  ],
  [
    { category: "c1-parentcategories", geoListingParams: "15.4-47.1-100-8010-geo" },
    "c1-v_parentcategories/15.4-47.1-100-8010-geo/?paging.offset=0&numProducts=40",
  ],
])("asks for %j", (request, address) => {
  const { sent, ask } = shop();
  ask(request);
  expect(sent[0]?.url).toBe(`https://shop.test/rest/mobile/v2/product/search/${address}`);
});

it("appends pages in rows of two, counts what it does not show, and ends with a page without products", async () => {
  const { store, ask } = shop();
  const listing = () => store.getState().productlisting.listingData;
  const campaign = { type: "CAMPAIGNDATA", id: "wide", imageUrl: "", link: "", resultGridWidth: 2 };
  const listingData = [campaign, ...["1", "2", "3"].map(searchItem)];

  // Four items come in, but the rows hold 2 + 1 = 3, and the next offset is 3 as well.
  await ask()(listingAnswer([], { listingData, productCount: 9 }));
  expect(listing().productPages?.[0]?.map(({ products }) => products.length)).toEqual([2, 1]);
  expect(nextPagingOffset(listing())).toBe(3);

  // Nine products are promised and hasMoreProducts stays true, yet a page without products leaves
  // no next offset, which ends the paging.
  await ask({ pagingOffset: 3 })(listingAnswer([], { listingData: [campaign], productCount: 9 }));
  expect(listing()).toMatchObject({ pageCount: 2, hasMoreProducts: true });
  expect(nextPagingOffset(listing())).toBeUndefined();
});

it("marks the bargains that are no longer offered, also on later pages", async () => {
  const { store, ask } = shop();
  const actionTypeSufix = "_SCHNAEPPCHEN";
  // The offer ids come with the first page only. Codes 1 and 4 are offered, so 2 and 3 count as
  // sold, and the second page is marked from the ids kept before.
  await ask({ actionTypeSufix, needsOfferIds: true })(listingAnswer(["1", "2"]), { offerIds: ["1", "4"] });
  await ask({ actionTypeSufix })(listingAnswer(["3", "4"]));
  expect(itemsOf(store.getState().schnaeppchenlisting)).toMatchObject(
    [false, true, true, false].map((alreadySold) => ({ alreadySold })),
  );
});

it.each([
  ["", ""],
  ["", "_SEARCH"],
  ["_SEARCH", ""],
  ["_SEARCH", "_SEARCH"],
] as const)(
  "drops the late answer of a listing (%j) that another (%j) has overtaken",
  async (first, second) => {
    const { store, ask } = shop();
    const answerFirst = ask({ actionTypeSufix: first });
    await ask({ actionTypeSufix: second })(listingAnswer(["new"]));
    await answerFirst(listingAnswer(["old"]));
    expect(codesOf(store.getState().productlisting)).toEqual(["new"]);
  },
);

it("keeps a search of the search layer, and a redirect, out of the listing", async () => {
  const { store, ask } = shop();
  const answerListing = ask({ actionTypeSufix: "_SEARCH" });
  // The request with a searchTerm does not outdate the earlier one, whose answer still fills the
  // listing afterwards.
  await ask({ actionTypeSufix: "_SEARCH", searchTerm: "" })(listingAnswer(["layer"]));
  await answerListing(listingAnswer(["listing"]));
  await ask({ actionTypeSufix: "_SEARCH" })(listingAnswer(["redirect"], { redirectURL: "/c/agb" }));
  expect(codesOf(store.getState().productlisting)).toEqual(["listing"]);
});

it("filters a copy while a further page loads, and hands it back without that page", async () => {
  const { store, ask } = shop();
  await ask()(listingAnswer(["1"]));
  const answerSecondPage = ask({ pagingOffset: 39 });
  const answerAbandonedFilter = ask({ actionTypeSufix: "_FACETS" });
  // Outdates the open filter request but not the second page, so the abandoned answer changes
  // nothing and the copy is not loading.
  store.dispatch(syncProductAndFacetListing("productlisting"));
  await answerAbandonedFilter(listingAnswer(["abandoned"]));
  expect(store.getState().facets.loading).toBe(false);
  expect(codesOf(store.getState().facets)).toEqual(["1"]);

  await ask({ actionTypeSufix: "_FACETS" })(listingAnswer(["red"]));
  expect(codesOf(store.getState().productlisting)).toEqual(["1"]);
  // Outdates the open second page; otherwise its product 2 would join a listing that has been
  // filtered since.
  store.dispatch(syncProductAndFacetListing("facets"));
  await answerSecondPage(listingAnswer(["2"]));
  expect(codesOf(store.getState().productlisting)).toEqual(["red"]);
});
