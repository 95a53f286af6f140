/*
 * Renders the structured data of one product to static markup and compares the names and values
 * that a search engine would read from it. The same sample product serves all the tests, with a
 * status added where an offer needs one.
 */
import { testConfig } from "@core/testing/testConfig";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import {
  injectStructuredDataImages,
  injectStructuredDataOffer,
  injectStructuredDataProduct,
  injectStructuredDataRating,
} from "./structuredData";

const config = testConfig({
  currency: "EUR",
  baseImageUrl: "https://images.test/i/",
  baseHybrisImageUrl: "https://shop.test",
  desktopBaseUrl: "https://shop.test",
});

/**
 * Has no brand, category, colour or rating, to show what becomes of missing parts. Its media are
 * one with a hash, one with a path and one with neither.
 */
const product = {
  code: "1",
  name: "Linea",
  description: "Ein <b>Sofa</b>",
  price: { current: 99.5, showPrice: true },
  medias: [{ hashCode: "abc" }, { url: "/medias/linea.jpg", mediaProvider: "HYBRIS" as const }, {}],
};

/**
 * A link holds its value in href, not in content. An element with neither yields null.
 */
function itemsOf(markup: string) {
  const page = new DOMParser().parseFromString(markup, "text/html");
  return [...page.querySelectorAll("meta, link")].map((element) => [
    element.getAttribute("itemprop"),
    element.getAttribute("content") ?? element.getAttribute("href"),
  ]);
}

// The colour appears with null because React drops an undefined attribute but keeps the element;
// brand and category leave no element at all.
it("describes a product without its markup and without what is missing", () => {
  expect(itemsOf(renderToStaticMarkup(injectStructuredDataProduct(product)))).toEqual([
    ["name", "Linea"],
    ["sku", "1"],
    ["description", "Ein Sofa"],
    ["itemCondition", "https://schema.org/NewCondition"],
    ["color", null],
  ]);
  expect(injectStructuredDataRating(product)).toBeNull();
});

// "SOLD" stands for any status other than "ONLINEAVAILABLE".
it.each([
  ["ONLINEAVAILABLE", "http://schema.org/InStock"],
  ["SOLD", "http://schema.org/InStoreOnly"],
])("offers a product with the status %s as %s", (availabilityStatus, expected) => {
  const offer = itemsOf(
    renderToStaticMarkup(injectStructuredDataOffer(config, { ...product, availabilityStatus })),
  );
  expect(offer).toContainEqual(["price", "99.5"]);
  expect(offer).toContainEqual(["availability", expected]);
});

// The entry without any address still gets its element, with an empty text.
it("names the address of each image, wherever it lies", () => {
  const images = itemsOf(renderToStaticMarkup(injectStructuredDataImages(config, product)));
  expect(images.map(([, address]) => address)).toEqual([
    expect.stringMatching(/^https:\/\/images\.test\/i\/abc\?/),
    expect.stringContaining("shop.test/medias/linea.jpg"),
    "",
  ]);
});
