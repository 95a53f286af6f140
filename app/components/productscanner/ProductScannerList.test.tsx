/*
 * Checks the way from a scanned label to the product page, with a fake phone scanner and prepared
 * back-end answers. A successful scan must open the product and put it at the top of the stored
 * list; a failed one must show the fitting message and leave both address and list alone.
 */
import { dialogShows, lost } from "@app/testing/basketShop";
import { openProductShop, productAnswer } from "@app/testing/productShop";
import type { ScannedProductEntry } from "@core/product/ScannedProductEntry";
import { storage } from "@core/storage/storage";
import { beforeEach, expect, it, vi } from "vitest";

/**
 * Codes in stored order, or undefined when nothing has been stored.
 */
const storedCodes = () =>
  storage
    .local()
    .get<ScannedProductEntry[]>("scannedProducts")
    ?.map(({ code }) => code);

async function scan(text: string) {
  // The bridge must exist before the button is pressed, for the screen looks it up at that moment.
  vi.stubGlobal("dornPhone", { scanner: { scan: async () => ({ text, cancelled: false }) } });
  // Keys are the padded codes: 123 with variant 01 is asked for as 000000012301, and 500 without a
  // variant as 0000000500, which gets no answer.
  const shop = await openProductShop("/productscanner", {
    "product/000000012301": productAnswer("12301"),
    "product/0000000500": lost,
  });
  await shop.press(".productscanner__scan");
  return shop;
}

const entry = (code: string, year: number) => ({ code, name: code, scanDate: `${year}-01-01T10:00:00.000Z` });

beforeEach(() => localStorage.clear());

// Both rows end with the same two codes: a third entry drops b, the oldest, while a known code
// moves up without being doubled.
it.each([
  ["a new product pushes the oldest out", [entry("a", 2021), entry("b", 2020)]],
  ["a known product moves to the top", [entry("000000012301", 2020), entry("a", 2019)]],
])("opens the product of a label: %s", async (_case, stored) => {
  storage.local().set("scannedProducts", stored);
  const shop = await scan("https://shop.test/QR/A1/S7/123/01/X9");
  await shop.showsProduct("12301");
  await expect.poll(storedCodes).toEqual(["000000012301", "a"]);
  await expect.poll(shop.history.getCurrentPath).toBe("/p/sofa-12301");
  // The lookup by the scanner has already loaded the product, so its page must not request it
  // again.
  expect(shop.sentTo("product/12301")).toEqual([]);
  expect(shop.viewedCodes()).toEqual(["12301"]);
});

// The message depends on how far the scan gets: no shop label, a label without a product, or a
// request without an answer.
it.each([
  ["4006381333931", "productscanner.product.unrecognized"],
  ["https://shop.test/qr/A1/S7/404", "productscanner.product.notfound"],
  ["https://shop.test/qr/A1/S7/..%2Fcart?x", "productscanner.product.notfound"],
  ["https://shop.test/qr/A1/S7/500", "error.message.default"],
])("answers %s with a message, and stays", async (text, message) => {
  const shop = await scan(text);
  await dialogShows(message);
  expect(shop.history.getCurrentPath()).toBe("/productscanner");
  expect(storedCodes()).toBeUndefined();
});
