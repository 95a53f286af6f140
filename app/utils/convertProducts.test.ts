/*
 * Checks how listed items become tiles, and the price rules behind them. The first test runs a
 * mixed search result through the whole conversion; the others take flat campaign products,
 * savings, asterisks and old prices one by one.
 */
import type { SearchResultItem } from "@core/product/received";
import { expect, it } from "vitest";
import {
  convertPriceAndEyecatcher,
  convertRESTSearchV2DTO,
  generateAsterisks,
  getSavedAmount,
  showOldPrice,
} from "./convertProducts";

it("shows a search result by its selected variant, beside campaigns no wider than a tile", () => {
  const advertisement = { id: "summer", imageUrl: "/summer.jpg", link: "c/summer" };
  const items: SearchResultItem[] = [
    {
      type: "PRODUCTDATA",
      selectedVariantCode: "B",
      recId: 7,
      variantProductWrapperMap: {
        A: { data: { code: "A", name: "Couch" } },
        B: {
          data: {
            code: "B",
            name: "Sofa",
            url: "https://shop.test/p/sofa-B?x=1",
            images: [{ hashCode: "first" }, { hashCode: "second" }],
            availabilityStatus: "ONLINEAVAILABLE",
            priceData: { price: 398.5, oldPrice: 499, savedPercent: 20, numberOfAsterisks: 1 },
          },
        },
      },
      baseProduct: { data: { hotDealData: { store: "Graz" } } },
    },
    { type: "productData", selectedVariantCode: "C", variantProductWrapperMap: {} },
    { ...advertisement, type: "CAMPAIGNDATA", resultGridWidth: 1 },
    { ...advertisement, type: "CAMPAIGNDATA", resultGridWidth: 2 },
    { ...advertisement, type: "BANNER" },
  ];
  // Five items go in and three come out: the campaign of width 2 and the banner, whose type isn't
  // known, are dropped. Types are compared without regard to case.
  const [sofa, unknown, campaign, ...others] = convertRESTSearchV2DTO(items);
  expect(sofa).toMatchObject({
    code: "B",
    name: "Sofa",
    recId: 7,
    image: { hashCode: "first" },
    seoUrl: "/p/sofa-B",
    availability: "onlineavailable",
    subsidiary: "Graz",
    savedAmount: 101,
    price: { current: 398.5, old: 499, showPrice: true, showOldPrice: true, asterisks: "*" },
  });
  // The selected variant C is missing from the map, yet the item still becomes a tile, with
  // neither address nor visible price.
  expect(unknown).toMatchObject({ seoUrl: null, price: { showPrice: false } });
  // Campaigns are passed on as the same object, not as a copy.
  expect(campaign).toBe(items[2]);
  expect(others).toEqual([]);
});

it("gathers the flat price and the labels of a campaign's product", () => {
  // The two blanks between the labels would give an empty third label if it weren't filtered out.
  // A price of 0 is hidden, but still counts as lower than the old price of 5.
  const [product] = convertPriceAndEyecatcher([
    { code: "1", name: "Sofa", price: 0, oldPrice: 5, cssClasses: "new  sale" },
  ]);
  expect(product).toMatchObject({
    name: "Sofa",
    eyecatcher: ["new", "sale"],
    price: { current: 0, old: 5, showPrice: false, showOldPrice: true },
  });
});

it.each([
  [100, 100, null],
  [0, -1, null],
  [undefined, 5, null],
  [200, 120.4, 80],
  [60, 20.5, 39.5],
  [79.9, 59.9, 20],
])("saves from %s to %s: %s", (old, current, saved) => {
  expect(getSavedAmount(old, current)).toBe(saved);
});

it("marks prices by their notes and their old price", () => {
  // A count of 2.5 is cut to two asterisks, and negative counts give none.
  expect([undefined, -1, 0, 2.5, 3].map(generateAsterisks)).toEqual(["", "", "", "**", "***"]);
  expect([showOldPrice(5), showOldPrice(5, 5), showOldPrice(5, 6)]).toEqual([false, false, true]);
});
