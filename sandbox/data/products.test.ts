/*
 * Checks the finished range for what its users count on: unique codes, existing categories, filled
 * listings, real savings, variants along each axis, and samples that still have the trait they are
 * named for. Several tests filter out the offenders and compare them with an empty list, so that a
 * failure names them.
 */
import { expect, it } from "vitest";
import { type Category, categories } from "./categories";
import {
  bargains,
  findProduct,
  type Product,
  pricesOf,
  products,
  productsIn,
  seriesOf,
  variantsOf,
} from "./products";
import { sampleCategories, samples } from "./samples";

/**
 * Collects the codes at the ends of the tree. A category with children is replaced by theirs and
 * doesn't appear itself.
 */
const codesOf = ({ code, children = [] }: Category): string[] =>
  children.length > 0 ? children.flatMap(codesOf) : [code];
const lowest = categories.flatMap(codesOf);

it("sells every product once, in a category that exists", () => {
  expect(products.filter(({ category }) => !lowest.includes(category))).toEqual([]);
  // A set keeps a repeated code once, so the sizes differ as soon as two products share one.
  expect(new Set(products.map(({ code }) => code)).size).toBe(products.length);
});

it("fills every category but one, and some listings beyond a page", () => {
  // Fails both ways: when another category runs empty, and when the one meant to be empty gets a
  // product.
  expect(lowest.filter((code) => productsIn(code).length === 0)).toEqual([sampleCategories.empty]);
  expect(productsIn(sampleCategories.long).length).toBeGreaterThan(120);
  expect(bargains.length).toBeGreaterThan(40);
  // "C10" begins with the letters of "C1" without lying below it. This guards the closing "C" that
  // standsIn adds to both sides.
  expect(productsIn("C1").filter(({ category }) => /^C1\d/.test(category))).toEqual([]);
});

// Price and old price are converted and rounded separately, which can eat into a saving. An offer
// without a percentage counts as 0 and fails too.
it.each(["de", "ch", "cz", "hr", "hu", "se"] as const)("keeps every offer a saving in %s", (country) => {
  const offers = products.filter(({ oldPrice }) => oldPrice).map((offer) => pricesOf(country, offer));
  expect(offers.filter(({ savedPercent = 0 }) => savedPercent < 10)).toEqual([]);
});

it("changes one axis and keeps the other where that is made", () => {
  const along = (code: string, axis: "colour" | "width") =>
    variantsOf(findProduct(code)!, axis).map(({ product, fits }) => [
      product.colour,
      product.size.width,
      fits,
    ]);
  // The product is 244 wide. Yellow isn't made in that width, so its article of 214 stands in and
  // is marked as not fitting.
  expect(along("21010105", "colour")).toEqual([
    ["petrol", 244, true],
    ["yellow", 214, false],
    ["grey", 244, true],
    ["beige", 244, true],
  ]);
  expect(along("21010103", "width")).toEqual([
    ["grey", 214, true],
    ["grey", 244, true],
  ]);
});

/**
 * The Record demands a check for every sample, so a new one doesn't compile without its own.
 * Checks may return any value, since only its truth counts.
 */
const isSampleOf: Record<keyof typeof samples, (product: Product) => unknown> = {
  parcel: (product) => product.shipping === "parcel" && !product.availabilityStatus && !product.onlineOnly,
  bulky: (product) => product.shipping === "carrier" && product.assemblyCost && !product.availabilityStatus,
  reduced: ({ oldPrice }) => oldPrice,
  withPriceNote: ({ asterisks }) => asterisks,
  new: ({ eyecatcher }) => eyecatcher?.includes("new"),
  bestPrice: ({ eyecatcher }) => eyecatcher?.includes("bestprice"),
  liveShopping: ({ eyecatcher }) => eyecatcher?.includes("liveshopping"),
  inCampaign: ({ eyecatcher }) => eyecatcher?.includes("campaign"),
  // Needs a width that exists in the model, but not in the sample's colour.
  twoAxes: (product) => variantsOf(product, "width").some(({ fits }) => !fits),
  withoutVariants: ({ model }) => products.filter((product) => product.model === model).length === 1,
  configurable: ({ configurable }) => configurable,
  pricedByArea: ({ packageSize }) => packageSize,
  withEnergyLabel: ({ eeClass, eeLabel }) => eeClass && eeLabel,
  withBrandTerms: ({ brandVideoShown }) => brandVideoShown,
  withVideo: ({ video }) => video,
  withDataSheets: ({ assemblyCost }) => assemblyCost,
  madeToOrder: ({ deliveryDays }) => deliveryDays > 40,
  withSeries: (product) => seriesOf(product).length > 2,
  withoutSeries: (product) => seriesOf(product).length === 0,
  manyRatings: ({ rating }) => rating && rating.count > 100,
  fewRatings: ({ rating }) => rating && rating.count < 4,
  noRatings: ({ rating, ratingsDisabled }) => !rating && !ratingsDisabled,
  ratingsDisabled: ({ ratingsDisabled }) => ratingsDisabled,
  onlineOnly: ({ onlineOnly }) => onlineOnly,
  storeOnly: ({ availabilityStatus }) => availabilityStatus === "ONLYINSTORE",
  soldOut: ({ availabilityStatus }) => availabilityStatus === "NOTAVAILABLE",
  bargain: ({ bargain }) => bargain && !bargain.isSold,
  soldBargain: ({ bargain }) => bargain?.isSold,
};

it.each(Object.keys(samples) as (keyof typeof samples)[])("has the sample %s", (kind) => {
  // A sample code that finds no product makes its check throw, which fails the test as well.
  expect(isSampleOf[kind](findProduct(samples[kind])!)).toBeTruthy();
});
