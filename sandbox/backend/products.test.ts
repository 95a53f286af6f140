/*
 * Checks the product routes and the functions behind them. What must hold for the whole range is
 * tested by calling productAnswer directly; routing, country and refusals go through a test
 * visitor who sends requests. Samples are picked from the range by what they are, so most tests
 * don't depend on particular codes. The sums for areas use fixed numbers, apart from what the
 * range holds.
 */
import type { DeliveryInfo, ProductAnswer } from "@core/product/received";
import { blocks } from "@sandbox/data/cms/blocks";
import { findPlace } from "@sandbox/data/places";
import { bargains, findProduct, type Product, products } from "@sandbox/data/products";
import { describe, expect, it } from "vitest";
import { productAnswer } from "./productAnswer";
import { packagesFor } from "./productRecord";
import { searchItem } from "./productTiles";
import { createTestVisitor } from "./testVisitor";

/**
 * One visitor serves all tests here, created before any of them is defined.
 */
const visitor = await createTestVisitor();
const ask = (path: string, country = "de") => visitor.get(`/m/mobile/${country}/v1/product/${path}`);

/**
 * Throws if nothing fits, so a change in the range fails with the condition in the message and not
 * with an undefined product further on.
 */
function sample(isWanted: (product: Product) => unknown): Product {
  const product = products.find(isWanted);
  if (!product) throw new Error(`The range has no ${isWanted}`);
  return product;
}

const sofa = sample(({ code }) => code === "21010101");
/**
 * Any product with a packageSize will do, as the area tests only need one sold by area.
 */
const floor = sample(({ packageSize }) => packageSize);

describe("a product's answer", () => {
  it("leads only to what there is, for the whole range", () => {
    for (const product of products) {
      const { product: record, cmsContent, variantBeanGroupContainer } = productAnswer("de", product);
      // The code has to end the address, and the letter before the name has to tell bargains from
      // other products.
      expect(record.desktopUrl).toMatch(
        new RegExp(`/${product.bargain ? "h" : "p"}/[\\w-]+-${product.code}$`),
      );
      // Each code of the shipping tab needs a content block; the filter leaves those without one,
      // so a failure lists them.
      expect(cmsContent?.shippingInfoTab?.filter((code) => !blocks[code])).toEqual([]);
      for (const group of Object.values(variantBeanGroupContainer?.variantBeanGroupMap ?? {})) {
        const values = Object.values(group.valueToVariantValueMap);
        // Exactly one value is selected, and it is the product itself. This would also fail if
        // another variant with the same text took its place in the map.
        expect(values.filter(({ selected }) => selected)).toMatchObject([{ productCode: product.code }]);
        expect(values.every(({ productCode }) => findProduct(productCode))).toBe(true);
      }
    }
  });

  it("names the price of its tile, in the country's currency", async () => {
    const { product }: ProductAnswer = (await ask(sofa.code, "cz")).data;
    const tile = searchItem("cz", sofa).variantProductWrapperMap[sofa.code]?.data;
    expect(product.price?.current).toBe(tile?.priceData?.price);
    // The amount in the range isn't in crowns, so a price above 20 times as much shows that it was
    // converted.
    expect(product.price?.current).toBeGreaterThan(sofa.price * 20);
  });

  it("is found by the code on its label, and not by an unknown one", async () => {
    // Labels in the stores put zeros before the code, and productOf strips them.
    expect((await ask(`00${sofa.code}`)).data.product.code).toBe(sofa.code);
    expect((await visitor.send("GET", "/m/mobile/de/v1/product/1")).status).toBe(404);
  });

  it("offers a bargain in its store only, until it is sold", async () => {
    // A sold bargain is missing from the offer ids, so the sample must be unsold for the check
    // further down.
    const bargain = sample(({ bargain }) => bargain && !bargain.isSold);
    expect((await ask(bargain.code)).data).toMatchObject({
      product: { schnaeppchen: true, basketShown: false, reserveable: false },
      subsidiary: { code: bargain.bargain?.store },
    });
    // This path also has the shape of /product/:code, so the test shows too that the fixed route
    // answers it.
    const { offerIds } = (await ask("offerids")).data;
    expect(offerIds).toContain(bargain.code);
    // Holds only while the range has at least one sold bargain.
    expect(offerIds.length).toBeLessThan(bargains.length);
  });
});

it("lists the stores near a position in kilometres, with their stock", async () => {
  const { lat, lng } = findPlace("at", "Graz") ?? {};
  const stores = async ({ code }: Product) => {
    const { data }: { data: DeliveryInfo } = await ask(
      `${code}/deliveryinfo?latitude=${lat}&longitude=${lng}`,
      "at",
    );
    return data.availabilityInfo ?? [];
  };
  const near = await stores(sofa);
  // The nearest store comes first, and a store in the town itself should be it.
  expect(near[0]?.address.town).toBe("Graz");
  // A limit of 200 for the farthest store fits kilometres; distances left in metres would soon
  // exceed it.
  expect(near.at(-1)?.distance).toBeLessThanOrEqual(200);
  expect(near.some((store) => store.availableInWarehouse)).toBe(true);
  // A product sold only online must have no pieces in any store nearby.
  const online = await stores(sample(({ onlineOnly }) => onlineOnly));
  expect(online.some((store) => store.availableInWarehouse)).toBe(false);
});

describe("an area", () => {
  // An exact fit of 15.54 m² must stay at 7 packages and not tip over to 8 through inexact
  // division; 16 m² needs the eighth.
  it.each([
    [0, 0, 0, 0],
    [1, 1, 2.22, 22.2],
    [15.54, 7, 15.54, 155.4],
    [16, 8, 17.76, 177.6],
  ])("of %s m² takes %s packages", (area, packageAmount, deliveryAmount, price) => {
    // Package size and price are overwritten, so the expected sums don't move with the range.
    expect(packagesFor("de", { ...floor, packageSize: 2.22, price: 10 }, area)).toEqual({
      packageAmount,
      deliveryAmount,
      productUnitBasedAmount: deliveryAmount,
      price,
    });
  });

  // The refused ones are an area above the limit, one that isn't a number, and a product sold by
  // the piece.
  it.each([
    [`${floor.code}/12`, true],
    [`${floor.code}/9999`, false],
    [`${floor.code}/many`, false],
    [`${sofa.code}/12`, false],
  ])("%s can be worked out: %s", async (path, success) => {
    expect(await ask(`calculateunitbaseddata/${path}`)).toMatchObject({ success });
  });
});
