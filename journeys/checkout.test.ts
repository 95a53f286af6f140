/*
 * Walks through the checkout in a browser, from the login or the guest's way in over address,
 * payment and summary to the confirmed order. The tests disturb this path with reloads, steps
 * back, refused payments, a changed cart and a lost session. What the shop did is then read from
 * outside the page: the number on the confirmation is compared with the mails sent, and the
 * tracking records show which sales were reported. Both are cleared after each test, so the counts
 * concern one test alone.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { fillBasket } from "./basketSteps";
import { startJourney } from "./browser";
import {
  acceptTerms,
  closeDialog,
  confirmedOrder,
  enterCheckout,
  fillGuestAddress,
  goOnAsGuest,
  guest,
  orderAtProvider,
  payBy,
  settings,
  shownStep,
} from "./checkoutSteps";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const journey = startJourney();

/**
 * Keeps the subjects with ten digits in a row, as an order number has them, so that other mails do
 * not count. An empty list means that nothing has been ordered yet.
 */
const orderMails = async () =>
  (await journey.mails()).map(({ subject }) => subject).filter((subject) => /\d{10}/.test(subject));

const toldTags = async () => (await fetch(journey.at("localhost", "/sandbox/tracking/records"))).text();

/**
 * Splitting gives one part more than there are matches: a single "trackSale" yields two parts,
 * hence 1.
 */
const reportedSales = async () => (await toldTags()).split('"trackSale"').length - 1;

it("takes one order of a guest who pays on delivery, and opens an account for it", async () => {
  const page = await enterCheckout(journey, settings.browser, samples.bulky);
  expect(await seriousBarriers(page)).toEqual([]);
  await page.getByRole("button", { name: "Als Gast bestellen" }).click();

  await fillGuestAddress(page, { ...guest, comment: "Bitte zweimal läuten" });
  await page.locator("[name=deliveryAddress]").check();
  await fillGuestAddress(page, { ...guest, firstname: "Bert", postalcode: "99999" }, "delivery");
  await page.locator("#nextStep").click();
  // The selector matches only once the field is marked as invalid, so filling it also waits for
  // the refusal of 99999.
  await page.locator("[name=deliverypostalcode][aria-invalid]").fill("01069");
  expect(await seriousBarriers(page)).toEqual([]);
  await page.locator("#nextStep").click();

  const payment = await shownStep(page, ".checkout-payment");
  // No way of paying has been chosen yet, so this click has to bring up the error messages and not
  // the summary.
  await payment.locator("#nextStep").click();
  await payment.locator(".errormessages").waitFor();
  await payment.locator("[name=voucherCode]").fill("WELCOME10");
  await page.keyboard.press("Enter");
  await payment.getByText("Willkommensgutschein").waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await payBy(page, /Lieferung/);

  await shownStep(page, ".checkout-summary");
  // Address, payment, voucher and comment have to survive a reload of the summary. The texts below
  // check each of them.
  await page.reload();
  const order = await acceptTerms(page);
  const summary = await page.locator(".order-summary").innerText();
  for (const text of ["Anna Gast", "Bert Gast", "Zahlung bei Lieferung", "WELCOME10", "zweimal läuten"]) {
    expect(summary).toContain(text);
  }
  expect(await seriousBarriers(page)).toEqual([]);
  // A double click must not order twice: the list of mails below has to hold exactly one entry.
  await order.dblclick();

  const number = await confirmedOrder(page);
  expect(await orderMails()).toEqual([expect.stringContaining(number)]);
  const thanks = await shownStep(page, ".checkoutthankyou");
  await thanks.locator(".topseller .product").first().waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await thanks.locator("[name=password]").fill("anna-sandbox-1");
  await thanks.locator("[name=passwordConfirmation]").fill("anna-sandbox-1");
  await thanks.locator("form").getByRole("link", { name: "AGB" }).click();
  await closeDialog(page, "Preise und Zahlung");
  await thanks.getByRole("checkbox").check();
  await thanks.locator("form").getByRole("button", { name: /Konto/ }).click();
  await closeDialog(page, "Konto");
  expect(await thanks.locator("form").count()).toBe(0);

  await page.getByRole("button", { name: "Weiter einkaufen" }).click();
  // The old page has to be out of the document first, or the steps after going back could still
  // find it there.
  await thanks.waitFor({ state: "detached" });
  // This product belongs to a new cart. Going back to the confirmation must neither empty that
  // cart nor order again.
  await fillBasket(page, "cart/addproduct", { productCode: samples.parcel });
  await page.goBack();
  expect(await confirmedOrder(page)).toBe(number);
  await shownStep(page, ".checkoutthankyou");
  const cart = await page.evaluate(async () => (await fetch("/rest/mobile/v1/cart/content")).json());
  expect(cart.data.entries).toHaveLength(1);
  await expect.poll(reportedSales).toBe(1);
  expect(page.complaints).toEqual([]);
});

it.each(["browser", "server", "app"] as const)(
  "leads back from a provider that refuses, is left, and is paid (%s)",
  async (setting) => {
    const page = await enterCheckout(journey, settings[setting]);
    await goOnAsGuest(page, { ...guest, comment: "Hinterhaus" });
    await payBy(page, /Ratenzahlung/);

    await (await orderAtProvider(page)).getByRole("button", { name: "Abgelehnt werden" }).click();
    await closeDialog(page, "hat die Zahlung abgelehnt");
    const payment = await shownStep(page, ".checkout-payment");
    await payment.getByRole("radio", { name: /Ratenzahlung/, checked: true }).waitFor();
    await page.getByRole("link", { name: "Adresse" }).click();
    const address = await shownStep(page, ".checkout-address");
    expect(await address.locator("[name=street]").inputValue()).toBe(guest.street);
    expect(await address.locator("[name=comment]").inputValue()).toBe("Hinterhaus");
    await address.locator("#nextStep").click();
    await payBy(page, /Ratenzahlung/);

    await (await orderAtProvider(page)).getByRole("button", { name: "Abbrechen" }).click();
    await closeDialog(page, "nicht abgeschlossen");
    await payBy(page, /Ratenzahlung/);

    const provider = await orderAtProvider(page);
    // The provider opens either in the same page, which is left by going back, or in a window of
    // its own, which is closed. Both ways have to load the shop's page again, and the wait starts
    // before the action so that the event is not missed.
    await Promise.all([page.waitForEvent("load"), provider === page ? page.goBack() : provider.close()]);
    expect(await orderMails()).toEqual([]);

    await (await orderAtProvider(page)).getByRole("button", { name: "Bezahlen" }).click();
    const number = await confirmedOrder(page);
    expect(await orderMails()).toEqual([expect.stringContaining(number)]);
    // Makes sure that the setting is what it claims to be: a preloaded state is present with
    // "server" and absent with the two others.
    expect(await page.evaluate(() => Boolean(globalThis.__PRELOADED_STATE__))).toBe(setting === "server");
    await expect.poll(reportedSales).toBe(1);

    await page.reload();
    // A confirmation is not shown a second time: reloading it leads out of the checkout.
    await page.waitForURL((url) => !url.href.includes("checkout"));
    expect(page.complaints).toEqual([]);
  },
);

it("lets a customer log in, have the goods sent to a new address and pay with a gift card alone", async () => {
  const page = await enterCheckout(journey, ["de.pellaro.localhost", ""]);
  await page.locator("form").getByRole("button", { name: "Anmelden" }).click();
  await logIn(page, "mia", "wrong");
  await closeDialog(page, "kennen wir nicht");
  await logIn(page);

  await (await shownStep(page, ".checkout-address"))
    .getByRole("link", { name: "Neue Adresse anlegen" })
    .click();
  const form = await shownStep(page, "form[data-tracking-scope=AddressForm]");
  await form.getByRole("radio").first().check();
  for (const name of ["firstname", "lastname", "street", "streetNumber", "postalcode", "town"] as const) {
    await form.locator(`[name=${name}]`).fill(guest[name]);
  }
  await form.getByRole("button", { name: "Speichern" }).click();

  const address = await shownStep(page, ".checkout-address");
  const card = address.locator(".addresslist > *", { hasText: "Anna Gast" });
  await card.getByRole("radio", { name: "Lieferadresse" }).click();
  await card.getByRole("radio", { name: "Lieferadresse", checked: true }).waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await address.locator("#nextStep").click();

  const payment = await shownStep(page, ".checkout-payment");
  await payment.locator("[name=voucherCode]").fill("GKVK987654321");
  // The first press sends the code and brings up the field for the PIN, the second redeems the
  // card with it.
  await payment.getByRole("button", { name: "Einlösen" }).click();
  await payment.locator("[name=pin]").fill("1234");
  await payment.getByRole("button", { name: "Einlösen" }).click();
  await payment.getByText("deckt den ganzen Betrag").waitFor();
  // No way of paying is chosen here, since the gift card covers the whole amount.
  await payment.locator("#nextStep").click();

  const order = await acceptTerms(page);
  // The s flag lets the dots run across line breaks, so the pattern also checks the order: the
  // customer stays at the invoice address and only the delivery goes to the new one.
  expect(await page.locator(".order-summary").innerText()).toMatch(
    /Rechnungsadresse.*Mia Muster.*Lieferadresse.*Anna Gast.*Gutschein/s,
  );
  await order.click();
  const number = await confirmedOrder(page);
  await shownStep(page, ".checkoutthankyou");
  // The sale has to be recorded before the next check, which would pass trivially on empty
  // records. Neither the customer's surname nor the number of the gift card may appear in them.
  await expect.poll(toldTags).toContain(`"trackSale","${number}"`);
  expect((await toldTags()).match(/Muster|GKVK987654321/g)).toBeNull();

  await page.goBack();
  await page.waitForURL(/\/cart$/);
  await closeDialog(page, "Warenkorb ist leer");
  expect(await orderMails()).toHaveLength(1);
  expect(page.complaints).toEqual([]);
});

it("confirms an order for collection to a guest who reloads while its status is asked for", async () => {
  const page = await enterCheckout(journey, settings.server);
  const pickUp = { productCode: samples.parcel, deliveryOption: "selfservice", selectedStoreCode: "S1" };
  await fillBasket(page, "cart/setproduct", pickUp);
  await goOnAsGuest(page);
  await payBy(page, /Abholung/);

  // A handler that does nothing leaves the request without an answer. It applies once, so the page
  // gets its status after the reload.
  await page.route("**/payment/status", () => undefined, { times: 1 });
  const order = await acceptTerms(page);
  await Promise.all([page.waitForRequest("**/payment/status"), order.click()]);
  await page.reload();
  const number = await confirmedOrder(page);
  expect(await orderMails()).toEqual([expect.stringContaining(number)]);

  // The wait for the new window begins together with the click, as the window could otherwise open
  // before anyone listens.
  const [seal] = await Promise.all([
    page.context().waitForEvent("page"),
    page.getByRole("button", { name: "Käuferschutz aktivieren" }).click(),
  ]);
  await seal.getByText(number).waitFor();
  expect(page.complaints).toEqual([]);
});

it("orders only what its page shows, whatever another window does beside it", async () => {
  const page = await enterCheckout(journey, settings.browser);
  await goOnAsGuest(page);
  await payBy(page, /Lieferung/);
  const order = await acceptTerms(page);
  // The request bypasses the screens, so the summary still shows the old cart, just as if another
  // window had changed it.
  await fillBasket(page, "cart/addproduct", { productCode: samples.withEnergyLabel });
  await order.click();
  await closeDialog(page, "Ihr Warenkorb hat sich geändert");
  await expect.poll(() => page.locator(".order-summary .cart-entry").count()).toBe(2);
  expect(await orderMails()).toEqual([]);

  // The first click was refused and sent no mail. Now both entries are on show, and the same
  // button places the order.
  await order.click();
  const number = await confirmedOrder(page);
  expect(await orderMails()).toEqual([expect.stringContaining(number)]);
});

it("leads a customer whose session has run out through the login, and keeps what they have typed", async () => {
  const page = await enterCheckout(journey, settings.browser);
  await page.locator("form").getByRole("button", { name: "Anmelden" }).click();
  await logIn(page);
  const address = await shownStep(page, ".checkout-address");
  await address.locator("[name=comment]").fill("Hinterhaus");
  // Ends the session behind the page's back: it still shows the address step, and only the next
  // request finds the customer logged out.
  await page.context().clearCookies({ name: "shopsession" });
  await address.locator("#nextStep").click();

  await closeDialog(page, "Bitte melden Sie sich noch einmal an");
  const login = await shownStep(page, ".checkout-login");
  await page.picture("checkout-session-ended");
  await login.locator("form").getByRole("button", { name: "Anmelden" }).click();
  await logIn(page);
  await shownStep(page, ".checkout-address");
  // The locator searches the page afresh, so this reads the address step that opened after the
  // second login.
  expect(await address.locator("[name=comment]").inputValue()).toBe("Hinterhaus");
  await address.locator("#nextStep").click();
  await shownStep(page, ".checkout-payment");
});
