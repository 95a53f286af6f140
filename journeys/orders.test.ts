/*
 * Follows customers through their list of orders: paging, filters, search, details and the
 * documents behind the links. Each test logs in through openOrdersOf and then compares the
 * tracking codes that the cards carry, which shows both what is listed and in what order. The
 * second test first places an order of its own and then expects it at the top. Documents are
 * caught inside the page by documentBehind, so no window or download has to be followed.
 */
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { samples } from "@sandbox/data/samples";
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { fillBasket } from "./basketSteps";
import { startJourney } from "./browser";
import { acceptTerms, confirmedOrder, payBy, shownStep } from "./checkoutSteps";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const journey = startJourney();

const inApp = (path: string) => journey.at("m.localhost", `/app/#${path}`);

async function openOrdersOf(name: string) {
  const page = await journey.open(inApp("/account"));
  await logIn(page, name);
  await page.getByRole("main").getByRole("link", { name: "Meine Bestellungen" }).click();
  return page;
}

/**
 * The page counts as shown once it is no longer busy, which keeps the tests from reading a list
 * that is still loading.
 */
const shownPage = (page: Page, kind: "orders" | "suborder-page") =>
  shownStep(page, `.sc__order-page.sc__${kind}[aria-busy=false]`);

/**
 * Reads the cards as they are at this moment and does not wait, which is why most callers poll it.
 */
const listed = (page: Page) =>
  page.locator(".sc__order").evaluateAll((cards) => cards.map((card) => card.dataset.trackingCode));

/** What the phone is asked to show in a window of its own. Browsers differ in what they do with it there. */
async function documentBehind(page: Page, control: Locator): Promise<string> {
  // The promise is wrapped in an object because evaluateHandle would wait for a bare one, and it
  // is settled only by the click that follows.
  const shown = await page.evaluateHandle(() => ({
    content: new Promise<string>((resolve) => {
      // A document reaches the phone either as a blob or as an address. Both ways are caught, and
      // the first to deliver settles the promise.
      URL.createObjectURL = (file) => {
        if (file instanceof Blob) resolve(file.text());
        return "";
      };
      window.open = (address) => {
        // Fetched without cookies, so the address must lead to the document without the customer's
        // session.
        if (address) resolve(fetch(address, { credentials: "omit" }).then((answer) => answer.text()));
        return null;
      };
    }),
  }));
  await control.click();
  return shown.evaluate(({ content }) => content);
}

it("lets a customer find a purchase, look into it, and open its invoice and its status", async () => {
  const page = await openOrdersOf("mia");
  await shownPage(page, "orders");
  await expect.poll(() => listed(page)).toHaveLength(8);
  expect(await seriousBarriers(page)).toEqual([]);

  await page.getByRole("link", { name: "Seite 2" }).click();
  await expect.poll(() => listed(page)).toContain("4710000013");
  await page.getByRole("link", { name: "Offene Bestellungen" }).click();
  await expect.poll(() => listed(page)).toHaveLength(4);

  const search = page.getByRole("searchbox", { name: "Bestellnummer oder Produkt" });
  await search.fill("Xylophon");
  await search.press("Enter");
  await page.getByRole("heading", { name: "Tipps zur Suche" }).waitFor();
  // Emptying the field is enough to bring the open orders back, without Enter, and the field must
  // keep the focus while the list is redrawn.
  await search.fill("");
  await expect.poll(() => listed(page)).toHaveLength(4);
  expect(await search.evaluate((field) => field.matches(":focus"))).toBe(true);

  await page.getByRole("combobox", { name: "Filtern nach" }).selectOption("Rücksendungen");
  await expect.poll(() => listed(page)).toEqual([sampleOrders.troubled]);
  await page.getByRole("link", { name: /^Mehr Details/ }).click();
  const details = await shownPage(page, "suborder-page");
  await expect
    .poll(() => details.locator("h2").allInnerTexts())
    .toEqual(["Rücksendung", "Reklamation", "Stornierung"]);
  await details.getByText("€ -179,-").waitFor();
  await details.getByRole("button", { name: "Mehr anzeigen" }).click();
  expect(await seriousBarriers(page)).toEqual([]);
  const invoice = await documentBehind(page, details.getByRole("link", { name: "Rechnung" }));
  // The s flag lets the dots run across line breaks, from the head of the file to the product.
  expect(invoice).toMatch(/^%PDF.*Rechnung 4710000004.*Stuhl Felsano/s);

  await details.getByRole("button", { name: "Status im Detail" }).first().click();
  await page.locator(".inquiry-overview-title").getByText(sampleOrders.troubled).waitFor();
  await page.goBack();

  // A status that comes after the customer has turned back leads nowhere.
  const status = page.waitForResponse(/orderstatus/);
  // Holds the request until the customer has gone back, so the answer is sure to come late.
  await page.route(/orderstatus/, async (route) => {
    await page.goBack();
    await route.continue();
  });
  await page.getByRole("button", { name: "Status im Detail" }).first().click();
  // The late answer must be complete before the list is checked, or a wrong jump could still
  // follow unseen.
  await (await status).finished();
  await shownPage(page, "orders");
  await expect.poll(() => listed(page)).toEqual([sampleOrders.troubled]);
  await page.goto(inApp(`/account/orders/${sampleOrders.hundredPositions}-1`));
  // The address before differs only behind the #, which loads nothing anew. The reload makes the
  // app start directly on this order.
  await page.reload();
  await expect.poll(() => page.locator(".sc__ordered-product").count()).toBe(100);
  expect(page.complaints).toEqual([]);
});

it("lists an order of the checkout in the shop's own history, with its confirmation", async () => {
  await journey.switchFeatures({ "responsive.order.enabled": true });
  const page = await openOrdersOf("paul");
  await expect.poll(() => listed(page)).toHaveLength(1);

  // Puts the product into the cart without going through the shop's pages.
  await fillBasket(page, "cart/addproduct", { productCode: samples.bulky });
  await page.goto(inApp("/checkout/login"));
  await (await shownStep(page, ".checkout-address")).locator("#nextStep").click();
  await payBy(page, /Zahlung bei Lieferung/);
  await (await acceptTerms(page)).click();
  const number = await confirmedOrder(page);

  await page.goto(inApp("/account/orders"));
  await shownPage(page, "orders");
  // The new order must stand before the older one that was already listed.
  expect((await listed(page))[0]).toBe(number);
  expect(await seriousBarriers(page)).toEqual([]);
  const download = page.getByRole("button", { name: "Bestellbestätigung herunterladen" });
  expect(await documentBehind(page, download)).toMatch(/^%PDF.*Lowboard Luneta/s);
  // The last entry in the phone's log shows the file name under which the confirmation was handed
  // over.
  expect(await page.evaluate(() => window.phoneControls?.log.at(-1))).toContain(`order-${number}.pdf`);

  await page.getByRole("link", { name: `Mehr Details: ${number}-1` }).click();
  const details = await shownPage(page, "suborder-page");
  expect(await details.locator(".sc__total").innerText()).toMatch(/€ 633,-/);
  const sheet = await documentBehind(page, details.getByRole("link", { name: "Montageanleitung" }));
  expect(sheet).toMatch(/^%PDF.*Montageanleitung/s);
  expect(await seriousBarriers(page)).toEqual([]);
  expect(page.complaints).toEqual([]);
});
