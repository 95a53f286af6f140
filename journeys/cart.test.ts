/*
 * Drives the cart page in a browser: one test changes the positions and checks the sums after it,
 * the other covers the login, a failed change and a missing store. The carts are filled by
 * requests past the screens, and the steps then work on what the page shows. Amounts are read
 * once, without waiting, so each check of the sums has to come after a wait for the changed count.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { countOn, fillBasket, searchPlace, shownPage } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

/**
 * Turns a German price into whole cents: "1.299,00 €" becomes "1299,00", then 1299.00, then
 * 129900, and "49,-" becomes 4900. A leading hyphen is kept, so a discount stays negative.
 * Rounding is needed because 19.99 * 100 gives slightly less than 1999. A text without digits
 * counts as 0.
 */
const centsOf = (price: string) =>
  Math.round(Number(price.replace(/[^\d,-]|,-/g, "").replace(",", ".")) * 100);

/** The amounts as the customer reads them; the tax, which comes last, is contained in the total. */
async function expectCostsToAddUp(page: ShopPage, lines: number) {
  const amountsOf = async (selector: string) =>
    (await shownPage(page).locator(selector).allTextContents()).map(centsOf);
  const sum = (amounts: number[]) => amounts.reduce((one, other) => one + other, 0);
  // The first amount is the total and the last one, the tax, is cut off. What lies between has to
  // add up to the total, and "lines" is the number of these amounts. The first of them has to
  // equal the sum of the prices of the positions.
  const [total, ...details] = (await amountsOf(".cartcosts__item > :last-child")).slice(0, -1);
  expect(details).toHaveLength(lines);
  expect(sum(details)).toBe(total);
  expect(sum(await amountsOf(".cart-entry__footer > .product__price"))).toBe(details[0]);
}

it.each([
  ["localhost", "/cart", "Dresden"],
  ["m.at.pellaro.localhost", "/app/#/cart", "8010"],
])("changes the positions of a cart at %s and starts the checkout", async (host, path, place) => {
  const page = await open(at(host, path));
  await fillBasket(page, "cart/addproduct", { productCode: samples.bulky });
  await fillBasket(page, "cart/addproduct", { productCode: samples.pricedByArea, quantity: 7 });
  for (const configuredId of ["first", "second"]) {
    await fillBasket(page, "cart/addproduct", { productCode: samples.configurable, configuredId });
  }
  await fillBasket(page, "cart/vouchers", { code: "WELCOME10" });
  // The requests went past the page, so it shows the filled cart only after a reload.
  await page.reload();
  // Looks the position up anew at each use, so an index means the place in the list at that
  // moment.
  const row = (index: number) => shownPage(page).locator(".cart-entry").nth(index);

  await row(0).getByRole("combobox").selectOption("2");
  await row(0)
    .getByRole("radio", { name: /Montage/ })
    .press("Space");
  await row(0)
    .getByRole("radio", { name: /Montage/, checked: true })
    .waitFor();
  await expect.poll(countOn(page, "cart")).toBe("7");
  await expectCostsToAddUp(page, 4);

  await row(3)
    .getByRole("radio", { name: /Selbst abholen/ })
    .click();
  await page.getByRole("heading", { name: "Filiale auswählen" }).waitFor();
  await searchPlace(page, place);
  await page.getByText("Filialen in der Nähe von").waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await page.locator(".shoplist__shop[data-tracking-code=S1]").click();
  await row(3)
    .getByRole("radio", { name: /in der Filiale/, checked: true })
    .waitFor();
  // Both positions hold the same product and differ in their configuredId. Choosing a store for
  // one must leave the other on delivery.
  await row(2)
    .getByRole("radio", { name: /^Lieferung \(/, checked: true })
    .waitFor();

  await row(2).getByRole("button", { name: "Entfernen" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Entfernen" }).click();
  await expect.poll(countOn(page, "cart")).toBe("6");
  // With the third position gone, the fourth has moved up to index 2. Its store shows that the
  // right one was removed and that the choice has survived.
  await row(2)
    .getByRole("radio", { name: /in der Filiale/, checked: true })
    .waitFor();
  await expectCostsToAddUp(page, 4);
  await page.locator(".cart__positions[aria-busy=false]").waitFor();
  await page.picture(`cart-${host}`);
  expect(await seriousBarriers(page)).toEqual([]);
  expect(page.complaints).toEqual([]);

  // The code of the checkout has to be loaded while the cart is still on show. After the click
  // below it would be fetched anyway, and the check would prove nothing.
  const fetched = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
  expect(fetched.join()).toContain("CheckoutRoutes");
  await page.locator("[data-tracking-scope=continueToCheckout]").click();
  await page.waitForURL(/\/checkout\//);
});

it("joins two carts at the login, loses nothing to a failure, and asks for the missing store", async () => {
  const page = await open(at("localhost", "/account"));
  await fillBasket(page, "cart/addproduct", { productCode: samples.parcel, quantity: 2 });
  await logIn(page, "eva");
  // The count comes before the login's token, without which a reload ends the session.
  await page.getByRole("heading", { name: "Mein Konto" }).waitFor();
  await expect.poll(countOn(page, "cart")).toBe("3");
  await page.goto(at("localhost", "/cart"));

  await failWith(502, "setproduct");
  const quantity = page.locator(`[data-productcode='${samples.parcel}']`).getByRole("combobox");
  await quantity.selectOption("1");
  await page
    .getByRole("dialog")
    .getByText(/noch einmal|später/)
    .waitFor();
  await page.keyboard.press("Escape");
  // The list has to fall back from the refused 1 to 2. The header still says 3, so the third piece
  // belongs to another position than the parcel.
  await expect.poll(() => quantity.inputValue()).toBe("2");
  await expect.poll(countOn(page, "cart")).toBe("3");

  await page.locator(".titlebar").getByRole("button", { name: "Zur Kasse" }).click();
  await page.waitForURL(/storeselection$/);
});
