/*
 * Exercises the product listing through the requests of one test visitor, which all tests share. A
 * helper asks for a single page, and another follows the pages until the counts in the answer say
 * that nothing is left, then turns the received items back into sandbox products. Many
 * expectations are computed from the sample data itself, so they follow when that data changes,
 * while a few fixed numbers depend on it.
 */
import { convertRESTSearchV2DTO, isCampaign } from "@app/utils/convertProducts";
import type { ListingAnswer } from "@core/product/received";
import { findProduct, productsIn } from "@sandbox/data/products";
import { sampleCategories, samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { createTestVisitor } from "../testVisitor";

const visitor = await createTestVisitor();
const address = (path: string, query = "", offset = 0) =>
  `/rest/mobile/v2/product/search/${path}?paging.offset=${offset}&numProducts=40${query}`;

async function search(...request: Parameters<typeof address>): Promise<ListingAnswer> {
  return (await visitor.get(address(...request))).data;
}

/** Pages through a listing as the shop does. */
async function allOf(path: string, query = "") {
  const items = [];
  for (let hasMore = true; hasMore; ) {
    // The offset is the position of the last item received, so after 40 items it is 39 and the
    // next page starts at 40. Campaigns stay in the list until the end because they take up
    // positions too.
    const { listingData, paginationInfo, productCount } = await search(
      path,
      query,
      Math.max(items.length - 1, 0),
    );
    items.push(...convertRESTSearchV2DTO(listingData));
    // These three numbers count products without campaigns. With 45 products, 0 + 40 goes on and
    // 40 + 5 stops; a missing number becomes NaN, which also stops the loop.
    hasMore =
      Number(productCount) > Number(paginationInfo?.fromIndex) + Number(paginationInfo?.numResultsOnPage);
  }
  return items.flatMap((item) => (isCampaign(item) ? [] : (findProduct(item.code) ?? [])));
}

it.each([sampleCategories.long, "C1C1", sampleCategories.empty])(
  "pages through %s, each article once",
  async (code) => {
    const listed = await allOf(`${code.toLowerCase()}-categories/`);
    // Sorting keeps duplicates, so an article listed twice fails here. The expected codes are not
    // sorted, which relies on productsIn giving them in order of code.
    expect(listed.map(({ code }) => code).sort()).toEqual(productsIn(code).map(({ code }) => code));
  },
);

it("counts for every value what choosing it yields, beside the other filters", async () => {
  const path = "c1-categories/0-300-5000-900-v_max_price";
  const { facets = [] } = await search(`${path}/blue-v_color`);
  for (const { facetId, facetValues = [] } of facets) {
    // The colour counts leave the chosen blue out of account, so each colour is requested without
    // it; the other facets keep it.
    const others = facetId === "v_color" ? path : `${path}/blue-v_color`;
    for (const { id, count } of facetValues) {
      expect((await search(`${others}/${id}-${facetId}`)).productCount, id).toBe(count);
    }
  }
  // Facets without values are skipped above, so this keeps the loop from passing with nothing
  // checked.
  expect(facets.filter(({ facetValues }) => facetValues)).toHaveLength(4);
});

it("filters and sorts over all pages", async () => {
  // The second and fourth numbers, 100 and 200, are the bounds that the expectation applies.
  const listed = await allOf("grey-blue-v_color/0-100-900-200-v_max_width", "&selectedSortBy=priceDesc");
  const wanted = productsIn().filter(
    ({ colour, size }) => ["grey", "blue"].includes(colour) && size.width >= 100 && size.width <= 200,
  );
  // Prices are compared instead of codes, since products of equal price may come in either order.
  expect(listed.map(({ price }) => price)).toEqual(wanted.map(({ price }) => price).sort((a, b) => b - a));
});

it("names a choice again that leaves nothing", async () => {
  const { productCount, facets } = await search("c8-categories/leather-v_material");
  expect(productCount).toBe(0);
  expect(facets?.find(({ selected }) => selected)?.facetValues).toContainEqual({
    id: "leather",
    title: "Leder",
    count: 0,
    selected: true,
  });
});

it("finds by words in any spelling, by code, and despite a slip", async () => {
  const find = (term: string) => allOf("", `&fh_search=${encodeURIComponent(term)}`);
  const green = await find("GRÜN & sofa");
  expect(new Set(green.map(({ colour }) => colour))).toEqual(new Set(["green"]));
  expect(await find("gruen sofa")).toEqual(green);
  expect(await find(samples.parcel)).toEqual([findProduct(samples.parcel)]);
  // Letters that the range never uses must find nothing, not everything.
  expect(await find("диван")).toEqual([]);
  expect((await search("", "&fh_search=sesel")).queryAlternatives).toMatchObject([{ value: "sessel" }]);
  expect((await search("", "&fh_search=AGB")).redirectURL).toBe("/c/agb");
  expect(
    (await search("", "&fh_search=xylophon")).productCampaigns?.topsellerProducts?.products,
  ).toHaveLength(6);
});

it("keeps the bargains to a store, or to the stores around a place", async () => {
  const storesOf = async (path: string) => new Set((await allOf(path)).map(({ bargain }) => bargain?.store));
  expect(await storesOf("c0-categories/s2-pos_name")).toEqual(new Set(["S2"]));
  expect((await storesOf("c0-categories/")).size).toBe(4);
  // Longitude comes first, then latitude and the radius of 100 kilometres.
  expect((await storesOf("c0-categories/13.405-52.52-100-10115-geo/")).size).toBe(1);
});

it.each(["c99-categories/", "c1-categories/nothing"])("does not know %s", async (path) => {
  expect((await visitor.send("GET", address(path))).status).toBe(404);
});
