/*
 * Takes one browser page through the life of a wish list: four products go on it, one is bought by
 * its own button, the others together, and what could not be bought is removed. The steps share
 * the page, its dialog and its cart, so each count builds on the clicks before it.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { countOn, fillBasket } from "./basketSteps";
import { startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

it("buys from the wish list, and keeps on it what has not reached the cart", async () => {
  const page = await open(at("at.sandrik.localhost", "/wishlist"));
  await page.getByText("Ihr Merkzettel ist noch leer").waitFor();
  for (const code of [samples.parcel, samples.bulky, samples.reduced, samples.soldOut]) {
    await fillBasket(page, `wishlist/add/${code}`);
  }
  await page.reload();
  const rows = page.locator(".wishlist-entry");
  const dialog = page.getByRole("dialog");
  const buyAll = page.getByRole("button", { name: "Alles in den Warenkorb" });

  await page
    .locator(`[data-productcode='${samples.parcel}']`)
    .getByRole("button", { name: "In den Warenkorb" })
    .click();
  await dialog.getByRole("button", { name: "Weiter einkaufen" }).click();
  await expect.poll(() => rows.count()).toBe(3);
  await page.picture("wishlist");
  expect(await seriousBarriers(page)).toEqual([]);
  expect(page.complaints).toEqual([]);

  // The failing call comes first, while three products are still listed; the purchase repeated
  // after `failWith(0)` then has to find them there.
  await failWith(502, "addproduct");
  await buyAll.click();
  await dialog.getByText(/noch einmal|später/).waitFor();
  await page.keyboard.press("Escape");
  await failWith(0);
  await buyAll.click();
  await dialog.getByRole("button", { name: "Weiter einkaufen" }).click();
  // Of the three rows, two reach the cart and one stays. With the single purchase before, the cart
  // shows 1 + 2 = 3.
  await expect.poll(() => rows.count()).toBe(1);
  await expect.poll(countOn(page, "cart")).toBe("3");

  // The locator must match exactly one button, which holds now that a single row is left.
  await rows.getByRole("button", { name: "Entfernen" }).press("Enter");
  await dialog.getByRole("button", { name: "Entfernen" }).click();
  await page.getByText("Ihr Merkzettel ist noch leer").waitFor();
});
