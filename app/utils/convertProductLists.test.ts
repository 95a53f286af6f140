/*
 * Feeds answers of different shapes to the converters and expects the same kind of tile from each.
 * Lists with variants, flat lists and lists nested one level deeper go through
 * convertDataReceivedFromServer, plain entries through convertSearchV2Products.
 */
import { expect, it } from "vitest";
import { convertDataReceivedFromServer } from "./convertProductLists";
import { convertSearchV2Products } from "./convertSearchV2Products";

const flat = { code: "1", name: "Sofa", price: 5 };
const found = {
  type: "productdata",
  selectedVariantCode: "1",
  variantProductWrapperMap: { 1: { data: { code: "1", name: "Sofa", priceData: { price: 5 } } } },
};

// The class name of the first two answers selects the reading by variants. The other two have none
// and take the path for flat prices; the theme's list also moves up from its inner object.
it.each([
  ["a search", { className: "RESTSearchV2DTO", products: [found] }],
  ["a product cell", { className: "RESTCampaignsDTO", products: [found] }],
  ["an inspiration", { products: [flat] }],
  ["a theme", { products: { products: [flat] } }],
])("makes tiles of the products of %s and leaves the answer as it was", (_, answer) => {
  // The deep copy reveals changes inside a product too, not just in the outer object.
  const before = structuredClone(answer);
  const converted = convertDataReceivedFromServer({ ...answer, title: "Summer" }, { property: "products" });
  expect(converted).toMatchObject({ title: "Summer", products: [{ code: "1", price: { current: 5 } }] });
  expect(answer).toEqual(before);
});

it("finds no tiles in an answer without its list", () => {
  // Without options the list is looked for under resultItems, and a missing one becomes an empty
  // array.
  expect(convertDataReceivedFromServer({ className: "RESTSearchV2DTO" }).resultItems).toEqual([]);
});

it("makes tiles of plain entries, however little they say", () => {
  const [full, bare] = convertSearchV2Products([
    {
      code: "1",
      name: "Sofa",
      url: "https://shop.test/p/sofa-1",
      picture: { fileName: "sofa" },
      availabilityStatus: "ONLYINSTORE",
      eyecatchers: [{ code: "new" }],
      price: { value: 398.5, specialOfferType: { numberOfAsterisks: 2 } },
      oldPrice: { value: 499 },
    },
    { code: "2", name: "Lamp" },
  ]);
  // The saving is 499 - 398.5 = 100.5, which is 50 or more and so is rounded to 101.
  expect(full).toMatchObject({
    seoUrl: "/p/sofa-1",
    image: { fileName: "sofa" },
    availability: "onlyinstore",
    eyecatcher: ["new"],
    savedAmount: 101,
    price: { current: 398.5, old: 499, showOldPrice: true, asterisks: "**" },
  });
  expect(bare).toMatchObject({ seoUrl: null, availability: "", eyecatcher: [], price: { showPrice: false } });
});
