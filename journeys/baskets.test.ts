/*
 * Puts products into the cart through the global object that scripts of a content page use, and
 * checks the dialogs that answer and the count in the header. Calling startJourney once up here
 * registers the hooks that open the shop and reset it after each test, so neither test depends on
 * the other.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

/** As a script of a content page does it. */
async function addToCart(page: ShopPage, code: string, quantity?: number) {
  // Without this wait the optional chaining below would skip the call silently, and the test would
  // fail only later, at a dialog that never comes.
  await page.waitForFunction(() => globalThis.vokCore?.isReady && globalThis.dorn?.cart);
  await page.evaluate((wanted) => globalThis.dorn?.cart?.addProductToCart(wanted.code, wanted.quantity), {
    code,
    quantity,
  });
}

const countOf = (page: ShopPage) => () => page.locator(".header a[href$='/cart']").first().textContent();

it.each([
  ["localhost", "/"],
  ["m.at.pellaro.localhost", "/app/"],
])(
  "fills the cart at %s, asks for a brand's terms, and still counts right after a reload",
  async (host, path) => {
    const page = await open(at(host, path));
    const added = page.getByRole("dialog", { name: "In den Warenkorb gelegt" });
    await addToCart(page, samples.parcel, 2);
    await added.getByRole("button", { name: "Weiter einkaufen" }).click();

    await addToCart(page, samples.withBrandTerms);
    const terms = page.getByRole("dialog", { name: "Bevor Sie kaufen" });
    await terms.getByRole("checkbox").check();
    await page.picture(`brand-terms-${host}`);
    expect(await seriousBarriers(page)).toEqual([]);
    await terms.getByRole("button", { name: "In den Warenkorb" }).click();
    await added.waitFor();
    // Two parcels and one product with brand terms make 3. The count is polled because it may
    // follow the dialog.
    await expect.poll(countOf(page)).toContain("3");

    await page.reload();
    await expect.poll(countOf(page)).toContain("3");
    expect(page.complaints).toEqual([]);
  },
);

it("says why a product has not gone into the cart", async () => {
  const page = await open(at("localhost"));
  await addToCart(page, samples.soldOut);
  await page.getByRole("dialog").getByText("nicht online bestellen").waitFor();

  // The browser logs a 502 as a console error, so this test makes no check of the page's
  // complaints.
  await failWith(502, "addproduct");
  await addToCart(page, samples.parcel);
  await page
    .getByRole("dialog")
    .getByText(/noch einmal|später/)
    .waitFor();
});
