/*
 * Checks which brands convertProduct keeps and which fields it adds to a product. The feature
 * showBrandsWithoutPicture is switched through the test configuration.
 */
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { convertProduct } from "./convertProductRecord";

const sofa = { code: "1", name: "Sofa" };
const picture = { hashCode: "logo" };

it.each([
  [[], ["Pictured"]],
  [["showBrandsWithoutPicture"], ["Pictured", "Plain", "Empty"]],
])("keeps with the features %j the brands %j", (features, expected) => {
  // The disabled and the nameless brand drop out with either setting. An empty picture object
  // counts as no picture.
  const brands = [
    { name: "Off", picture, disabled: true },
    { name: "", picture },
    { name: "Pictured", picture },
    { name: "Plain" },
    { name: "Empty", picture: {} },
  ];
  const converted = convertProduct(testConfig({}, features), { ...sofa, brands });
  expect(converted.brands?.map(({ name }) => name)).toEqual(expected);
});

it("adds the notes of the price and the address in this shop, where there are any", () => {
  const price = { current: 5, showPrice: true, numberOfAsterisks: 2 };
  const desktopUrl = "https://www.shop.test/p/sofa-1?from=mail";
  expect(convertProduct(testConfig(), { ...sofa, price, desktopUrl })).toMatchObject({
    price: { ...price, asterisks: "**" },
    mobileUrl: "/p/sofa-1",
  });
  // The strict comparison also refuses keys that hold undefined, so price and mobileUrl must be
  // missing altogether, while brands is there even when empty.
  expect(convertProduct(testConfig(), sofa)).toStrictEqual({ ...sofa, brands: [] });
});
