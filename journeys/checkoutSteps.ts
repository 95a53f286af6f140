import { samples } from "@sandbox/data/samples";
import type { Page } from "playwright-core";
import { fillBasket } from "./basketSteps";
import type { Journey, ShopPage } from "./browser";

/** The three settings of the German shop, each with the address in front of its paths. */
export const settings = {
  browser: ["localhost", ""],
  server: ["ssr.de.dornvale.localhost", ""],
  app: ["m.localhost", "/app/#"],
} satisfies Record<string, [host: string, prefix: string]>;

/** A new visitor with something in the cart, at the checkout's entry. */
export async function enterCheckout(
  { open, at }: Journey,
  [host, prefix]: [string, string],
  productCode = samples.parcel,
): Promise<ShopPage> {
  const page = await open(at(host, `${prefix}/cart`));
  await fillBasket(page, "cart/addproduct", { productCode });
  await page.reload();
  await page.locator("button[data-tracking-scope=continueToCheckout]").click();
  await shownStep(page, ".checkout-login");
  return page;
}

/** The page in front, once the one that was left has slid away and nothing is being loaded. */
export async function shownStep(page: Page, selector: string) {
  await page.locator(selector).waitFor();
  await page.waitForFunction(() => {
    const checkout = globalThis.reduxStore?.getState().checkout;
    // The indicator comes a moment later than what it waits for.
    const isLoading = checkout?.checkoutInitLoading || checkout?.checkoutSummaryLoading;
    return document.querySelectorAll(".transition-group__content").length === 1 && !isLoading;
  });
  await page.locator(".app-loading-indicator").waitFor({ state: "detached" });
  return page.locator(selector);
}

export const guest = {
  firstname: "Anna",
  lastname: "Gast",
  street: "Elbweg",
  streetNumber: "7",
  postalcode: "01067",
  town: "Dresden",
  phone1: "+49351555010",
  email: "anna@example.org",
};

export async function fillGuestAddress(page: Page, values: Record<string, string> = guest, prefix = "") {
  const step = await shownStep(page, ".checkout-address");
  await step.locator(`[name=${prefix}gender]`).first().check();
  for (const [name, value] of Object.entries(values))
    await step.locator(`[name=${prefix}${name}]`).fill(value);
}

/** From the checkout's entry to the payment step. */
export async function goOnAsGuest(page: Page, values?: Record<string, string>) {
  await page.getByRole("button", { name: "Als Gast bestellen" }).click();
  await fillGuestAddress(page, values);
  await page.locator("#nextStep").click();
  return shownStep(page, ".checkout-payment");
}

export async function payBy(page: Page, name: string | RegExp) {
  const step = await shownStep(page, ".checkout-payment");
  await step.getByRole("radio", { name }).click();
  await step.locator("#nextStep").click();
}

/** Gives the consents and returns the order button. */
export async function acceptTerms(page: Page) {
  const step = await shownStep(page, ".checkout-summary");
  await step.locator(".order-summary").waitFor();
  for (const box of await step.getByRole("checkbox").all()) await box.check();
  return step.getByRole("button", { name: "Zahlungspflichtig bestellen" });
}

/** Orders, and returns where the provider's page is shown: the page itself, or the app's browser above it. */
export async function orderAtProvider(page: Page): Promise<Page> {
  const order = await acceptTerms(page);
  const isApp = page.url().includes("/app/");
  const [provider] = await Promise.all([isApp ? page.waitForEvent("popup") : page, order.click()]);
  await provider.waitForURL(/providers\.localhost/);
  return provider;
}

/** The number of the order that the thank-you page confirms. */
export const confirmedOrder = (page: Page) => page.locator(".checkoutthankyou .ordernumber").innerText();

/** Waits for a dialog that says this, and closes it. */
export async function closeDialog(page: Page, text: string) {
  await page.getByRole("dialog").getByText(text).waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "hidden" });
}
