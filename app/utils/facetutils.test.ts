/*
 * Runs raw filters through their conversion and then through the paths built from them. The facets
 * converted once at the top serve both the test of the screens and that of the written path. The
 * remaining tests turn segments between the browser's and the back end's form, and split a path in
 * front of its filters.
 */
import type { RawFacet } from "@core/listing/facets";
import { expect, it } from "vitest";
import { generateFacetUrl, getBrowserUrlFacet, splitAtFilters } from "./facetUrls";
import { convertFacetsData, getSelectedFacets } from "./facetutils";
import { getRequestFacets } from "./filterPaths";

const shown = { visible: true, mobileVisible: true };
/**
 * The third id holds a percent sign and a slash, which would break a path unless encoded.
 */
const values = [
  { id: "red", title: "Red", selected: true },
  { id: "green", title: "Green" },
  { id: "50%/50%", title: "Mixed", selected: true },
];
const list = (facetId: string, more?: Partial<RawFacet>): RawFacet => ({
  facetId,
  type: "standard",
  ...shown,
  facetValues: values,
  ...more,
});
const price = {
  minValue: 0.95,
  maxValue: 1999.95,
  selectedMinValue: "100.5",
  selectedMaxValue: 1499.95,
  selected: true,
};

/**
 * Three of these come through. The others fall away for their flags, a hidden id or an empty list
 * of values; v_material goes with its invisible group although it is visible itself.
 */
const facets = convertFacetsData([
  list("v_color", { selected: true, title: "color", facetTitle: "Colour" }),
  list("v_ratingaveragestars"),
  list("v_brand", { mobileVisible: false }),
  list("v_min_width"),
  list("categories"),
  list("v_max_width", { facetValues: [] }),
  list("hidden", { type: "group", visible: false, children: [list("v_material")] }),
  list("price", {
    type: "group",
    group: "group_price",
    customAttributes: { facet_title: "Price" },
    children: [{ facetId: "v_max_price", title: "max", ...shown, ...price }, list("v_price")],
  }),
]);

it("offers the filters that are meant for phones, each with its screen", () => {
  expect(facets).toMatchObject([
    { title: "Colour", redirect: "/multifacet/v_color", selectedValues: "Red, Mixed" },
    { redirect: "/singlefacet/v_ratingaveragestars" },
    { title: "Price", redirect: "/selectfacet/v_max_price", selectedValue: { min: 100, max: 1500 } },
  ]);
});

// The price range 0.95 to 1999.95 widens to 0 and 2000, the selection 100.5 to 1499.95 becomes 100
// and 1500. The rating adds no segment, as the facet itself is not marked selected. The own
// segment comes last and keeps the order it was given in.
it.each([
  ["", "", "v_color-red-50%25%2F50%25/v_max_price-0-100-2000-1500"],
  ["green-v_color", "v_color", "v_max_price-0-100-2000-1500/green-v_color"],
  ["", "v_color", "v_max_price-0-100-2000-1500"],
])("writes the selections with %j in place of %j", (own, id, path) => {
  expect(generateFacetUrl(getSelectedFacets(facets), own, id)).toBe(path);
});

// The second path stays as it is: a facet id without values, and segments without a "v_" id, are
// not turned round.
it.each([
  ["v_color-red-blue/V_Brand-x", "red-blue-v_color/x-V_Brand"],
  ["c1-categories//15.4-47.1-100-8010-geo/v_color", "c1-categories//15.4-47.1-100-8010-geo/v_color"],
])("turns %s into the back end's form and back", (browser, request) => {
  expect(getRequestFacets(browser)).toBe(request);
  expect(request.split("/").map(getBrowserUrlFacet).join("/")).toBe(browser);
});

// The slash in front of the first filter goes with the filters. A parent category is not taken for
// a filter, despite its "v_".
it.each([
  ["/sofas-C1", "/v_color-c4/v_brand-x"],
  ["/s", "/red-c4-v_color"],
  ["/s/c1-v_parentcategories", ""],
  ["", "v_color-c4"],
])("finds the filters behind %j", (before, filters) => {
  expect(splitAtFilters(before + filters)).toEqual([before, filters]);
});
