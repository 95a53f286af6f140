/*
 * Pays with each kind of method in several shops, as guest and as customer, and through refusals
 * and cancellations. openPaymentStep fills cart and address by direct requests and opens the
 * payment step; the wallet tests start at the checkout's entry, since the wallet brings its own
 * login and address. From there a method is chosen, the order is sent, and the provider's page is
 * left by one of its buttons. A paid test ends in expectOneOrder, so that earlier failed attempts
 * must not have left an order behind.
 */
import { samples } from "@sandbox/data/samples";
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { fillBasket } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import {
  acceptTerms,
  closeDialog,
  confirmedOrder,
  enterCheckout,
  fillGuestAddress,
  guest,
  orderAtProvider,
  payBy,
  settings,
  shownStep,
} from "./checkoutSteps";
import { seriousBarriers } from "./seriousBarriers";

const journey = startJourney();

/**
 * Serves as part of the test titles and as a switch: openPaymentStep reads the login from its
 * start and the host from its end.
 */
type Shopper = `${"guest" | "customer"} in the ${"browser" | "app"}`;

/** With cart and address given past the screens. */
async function openPaymentStep(shop: string, shopper: Shopper) {
  // "at.pellaro" with "customer in the app" gives the host "m.at.pellaro.localhost" and the prefix
  // "/app/#".
  const [host, prefix] = shopper.endsWith("app")
    ? [`m.${shop}.localhost`, "/app/#"]
    : [`${shop}.localhost`, ""];
  // An error page is enough to get onto the shop's host before cart and address are sent.
  const page = await journey.open(journey.at(host, `${prefix}/error/404`));
  if (shopper.startsWith("customer")) {
    // The start would take a session that it finds without a token for one that has gone wrong, and end it.
    await page.waitForFunction(() => globalThis.reduxStore?.getState().account.loggedInLoading === false);
    await fillBasket(page, "account/login", { username: "paul@example.org", password: "paul-sandbox-1" });
  }
  await fillBasket(page, "cart/addproduct", { productCode: samples.parcel });
  const paymentAddressesForm = { ...guest, gender: "FEMALE" };
  await fillBasket(page, "checkout/data", { step: "address", anonymousAddress: { paymentAddressesForm } });
  // In the app only the part behind the # would change, and the running app would keep the state
  // from before the requests. The added query forces a real load.
  await page.goto(journey.at(host, `${prefix.replace("#", "?again#")}/checkout/payment`));
  return page;
}

/**
 * The result is looked up again at each use and means whichever method is open then, so it still
 * works after the step was left and entered again.
 */
async function choose(page: Page, name: RegExp) {
  const step = await shownStep(page, ".checkout-payment");
  await step.getByRole("radio", { name }).click();
  return step.locator(".accordionelement.open");
}

const goOn = (page: Page) => page.locator(".checkout-payment #nextStep").click();

/**
 * Asks for getByRole alone, so that a page, a part of it and a frame all fit.
 */
const press = (provider: Pick<Locator, "getByRole">, name: string) =>
  provider.getByRole("button", { name }).click();

async function expectOneOrder(page: ShopPage) {
  const number = await confirmedOrder(page);
  const subjects = (await journey.mails()).map(({ subject }) => subject);
  // The list must hold exactly one subject. A second mail fails the test just as a missing one
  // does.
  expect(subjects).toEqual([expect.stringContaining(number)]);
  expect(page.complaints).toEqual([]);
}

/** All that the shop keeps or hands to the tag manager. */
async function traces(page: Page) {
  const tags = await (await fetch(journey.at("localhost", "/sandbox/tracking/records"))).text();
  // The storages are turned into a string in the page, since their objects cannot be used from the
  // test.
  const state = await page.evaluate(() =>
    JSON.stringify([globalThis.reduxStore?.getState().checkout, localStorage, sessionStorage]),
  );
  return { tags, state };
}

it.each<[string, string, Shopper]>([
  ["the orchestration service", "de.dornvale", "guest in the browser"],
  ["the data storage", "at.pellaro", "customer in the app"],
])("takes a card in the frame of %s", async (_provider, shop, shopper) => {
  const page = await openPaymentStep(shop, shopper);
  // Chooses the card again at each call, because the step is shown anew after a refusal and the
  // frame may be another one.
  const cardNumber = async () =>
    (await choose(page, /Kreditkarte/)).frameLocator("iframe").getByLabel("Kartennummer");

  await (await cardNumber()).fill("1234");
  await goOn(page);
  // One provider names the faulty field, the other leads to a general message, so the expected
  // words depend on the shop.
  await closeDialog(page, shop === "at.pellaro" ? "Kartennummer" : "schiefgegangen");
  await (await cardNumber()).fill("5500123456789004");
  expect(await seriousBarriers(page)).toEqual([]);
  await goOn(page);
  await shownStep(page, ".checkout-summary");
  expect(JSON.stringify(await traces(page))).not.toMatch(/55001234|9004"/);

  // The refusal comes after the order was sent. The customer is back at the payment step and must
  // be able to pay with another card.
  await press(await orderAtProvider(page), "Abgelehnt werden");
  await closeDialog(page, "hat die Zahlung abgelehnt");
  await (await cardNumber()).fill("4111111111111111");
  await goOn(page);
  await press(await orderAtProvider(page), "Bezahlen");
  await expectOneOrder(page);
});

it.each<[string, Shopper, string]>([
  ["de.pellaro", "customer in the browser", "schiefgegangen"],
  ["at.sandrik", "guest in the app", "ab 18 Jahren"],
])("sells on invoice to adults only (%s, %s)", async (shop, shopper, refusal) => {
  const page = await openPaymentStep(shop, shopper);
  const panel = await choose(page, /Rechnung/);
  // Besides the size this checks the number of fields: day, month and year. parseFloat turns
  // "16px" into 16.
  const sizes = await panel
    .locator("input:not([type=radio]), select")
    .evaluateAll((fields) => fields.map((field) => Number.parseFloat(getComputedStyle(field).fontSize)));
  // An iPhone zooms in on smaller letters.
  expect(sizes).toEqual([16, 16, 16]);
  await goOn(page);
  await panel.getByText("brauchen wir Ihr Geburtsdatum").waitFor();
  await panel.getByLabel("Tag").fill("2");
  await panel.getByLabel("Monat").selectOption("April");
  // Counted from the current year, so the customer stays a child whenever the test runs.
  await panel.getByLabel("Jahr").fill(String(new Date().getFullYear() - 10));
  await goOn(page);
  await closeDialog(page, refusal);
  await panel.getByLabel("Jahr").fill("1979");
  await goOn(page);

  await shownStep(page, ".checkout-summary");
  // Coming back from the summary must not cost the customer the date of birth already entered.
  await page.goBack();
  await shownStep(page, ".checkout-payment");
  expect(await panel.getByLabel("Tag").inputValue()).toBe("2");
  await goOn(page);
  await (await acceptTerms(page)).click();
  await expectOneOrder(page);
});

it.each<[string, Shopper]>([
  ["de.dornvale", "guest in the app"],
  ["at.dornvale", "customer in the browser"],
])("keeps the chosen bank when its page is cancelled (%s, %s)", async (shop, shopper) => {
  const page = await openPaymentStep(shop, shopper);
  await (await choose(page, /Online-Banking/)).getByLabel("Ihre Bank").selectOption("Flussbank");
  expect(await seriousBarriers(page)).toEqual([]);
  await goOn(page);
  await press(await orderAtProvider(page), "Abbrechen");
  await closeDialog(page, "nicht abgeschlossen");

  // An option in a closed list does not count as visible, so waiting for the usual state would
  // never end.
  await page
    .locator(".accordionelement.open option:checked", { hasText: "Flussbank" })
    .waitFor({ state: "attached" });
  await shownStep(page, ".checkout-payment");
  await goOn(page);
  await press(await orderAtProvider(page), "Bezahlen");
  await expectOneOrder(page);
});

it("takes a direct debit through the orchestration service, and loads no other provider's script", async () => {
  const page = await openPaymentStep("de.dornvale", "customer in the browser");
  await payBy(page, /Lastschrift/);
  await shownStep(page, ".checkout-summary");
  // The browser's own list of loaded resources, read before the provider's page is opened, as that
  // page may load its scripts.
  const loaded = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
  expect(loaded.filter((address) => /providers\.localhost.*\.js/.test(address))).toEqual([]);
  await press(await orderAtProvider(page), "Bezahlen");
  await expectOneOrder(page);
});

/** Is refused, cancels, and pays. */
async function endEveryWay(page: ShopPage, method: RegExp, order: () => Promise<Pick<Locator, "getByRole">>) {
  // Paying comes last because it ends the checkout. Its empty reason means that no dialog is to be
  // closed.
  const endings = [
    ["Abgelehnt werden", "hat die Zahlung abgelehnt"],
    ["Abbrechen", "nicht abgeschlossen"],
    ["Bezahlen", ""],
  ] as const;
  for (const [ending, reason] of endings) {
    await payBy(page, method);
    // The way to the provider is walked again in each round, since every ending but the last leads
    // back to the payment step.
    await press(await order(), ending);
    if (reason) await closeDialog(page, reason);
  }
  await expectOneOrder(page);
}

it.each<Shopper>(["guest in the browser", "customer in the app"])(
  "sends the form of a bank transfer (%s)",
  async (shopper) => {
    const page = await openPaymentStep("de.dornvale", shopper);
    await endEveryWay(page, /Direktüberweisung/, () => orderAtProvider(page));
  },
);

it.each<Shopper>(["customer in the browser", "guest in the app"])(
  "shows the card form on a page of its own (%s)",
  async (shopper) => {
    const page = await openPaymentStep("ch.dornvale", shopper);
    // In this shop the order is sent before the card is entered, and the form then appears in a
    // frame on the shop's own page.
    await endEveryWay(page, /Kreditkarte/, async () => {
      await (await acceptTerms(page)).click();
      return (await shownStep(page, ".gpn-payform")).frameLocator("iframe");
    });
  },
);

/** From the checkout's entry to the wallet's address step. */
async function logInToWallet(page: Page) {
  // Returns the address step so that callers can go on filling it. The gender is chosen by hand
  // before the step can be sent.
  await (await shownStep(page, ".checkout-login")).getByRole("button", { name: "Amazon Pay" }).click();
  await press(page, "Als Lena Berger anmelden");
  await page.getByRole("radio", { name: /Gartenweg/ }).waitFor();
  const step = await shownStep(page, ".checkout-address");
  await step.locator("[name=gender]").first().check();
  return step;
}

it("takes an order through the express wallet, after it has refused a card", async () => {
  const page = await enterCheckout(journey, settings.server);
  const address = await logInToWallet(page);
  // The pattern ends with the path, so nothing that the wallet appended may remain in the address.
  await page.waitForURL(/\/checkout\/address$/);
  expect(await page.content()).not.toContain("Atza");
  await address.getByRole("radio", { name: /Am Markt/ }).check();
  await address.locator("[name=deliveryDifferent]").check();
  // This postal code is meant to be refused. The field is then found by its invalid mark, so
  // filling in the right one waits for the refusal.
  await fillGuestAddress(page, { ...guest, postalcode: "99999" }, "delivery");
  await address.locator("#nextStep").click();
  await address.locator("[name=deliverypostalcode][aria-invalid]").fill("01069");
  await shownStep(page, ".checkout-address");
  expect(await seriousBarriers(page)).toEqual([]);
  await address.locator("#nextStep").click();

  await payBy(page, "Gesperrte Karte");
  await (await acceptTerms(page)).click();
  await closeDialog(page, "in Ihrem Amazon-Konto eine andere");
  const payment = await shownStep(page, ".checkout-payment");
  // No voucher can be entered while the wallet pays.
  expect(await payment.locator("[name=voucherCode]").count()).toBe(0);
  await payment.getByRole("radio", { name: "Karte mit Deckung" }).check();
  await goOn(page);

  await acceptTerms(page);
  // The names and the street must appear in this order. The s flag allows for the line breaks
  // between them.
  expect(await page.locator(".order-summary").innerText()).toMatch(
    /Anna Gast.*Lena Berger.*Am Markt.*Amazon Pay/s,
  );
  expect(await seriousBarriers(page)).toEqual([]);
  // Each link opens a dialog that has to be closed before the next one can be clicked.
  for (const link of await page.getByRole("link", { name: "AGB" }).all()) {
    await link.click();
    await closeDialog(page, "Widerruf");
  }
  await press(await orderAtProvider(page), "Bezahlen");
  await expectOneOrder(page);
  // The wallet's cookie is removed some time after the order, so its absence is polled.
  await expect.poll(() => page.evaluate(() => document.cookie)).not.toContain("amazon");
  expect((await traces(page)).tags).not.toContain("Atza");
});

it.each([
  ["Abgelehnt werden", "hat die Zahlung abgelehnt"],
  ["Abbrechen", "nicht abgeschlossen"],
])(
  "leads from the wallet's page back to the cart, and from there to every other method (%s)",
  async (ending, reason) => {
    const page = await enterCheckout(journey, settings.browser);
    await (await logInToWallet(page)).locator("#nextStep").click();
    await payBy(page, "Karte mit Deckung");
    await press(await orderAtProvider(page), ending);
    await closeDialog(page, reason);
    // A wallet payment that fails leads to the cart, unlike the other methods, which return to the
    // payment step.
    await page.waitForURL(/\/cart$/);

    // Without the wallet the payment step must offer the invoice again, with the address still
    // known.
    await page.goto(journey.at("localhost", "/checkout/payment"));
    await page.getByRole("radio", { name: /Rechnung/ }).waitFor();
    // No mail means that the failed attempt has not become an order.
    expect(await journey.mails()).toEqual([]);
  },
);
