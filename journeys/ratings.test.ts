/*
 * Three browser journeys through product ratings: a guest whose rating meets refusals, a customer
 * who writes one and deletes it, and a rating written inside an order. Filling a form and sending
 * it are separate steps, so that a test can put a failure or a feature switch between them.
 * Failures and features are set on the journey, not in the page, and have to stand before the
 * request that shall meet them. Each journey ends with a look at the page's collected complaints.
 */
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { samples } from "@sandbox/data/samples";
import type { Locator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { countOn, fillBasket } from "./basketSteps";
import { startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith, switchFeatures } = startJourney();

const inApp = (path: string) => at("m.localhost", `/app/#${path}`);

/** The page that was left stays a moment under the new one. */
const shown = (page: Page) => page.locator(".transition-group__content:not([class*=-leave])");

/**
 * Waits until nothing fades in or loads any more, because axe would otherwise judge
 * half-transparent or unfinished content. A locator without a match counts as detached, so a page
 * at rest goes straight on.
 */
async function expectNoBarriers(page: Page) {
  await page.locator("[class*=-enter-active]").waitFor({ state: "detached" });
  await page.locator(".sc__loading-indicator").waitFor({ state: "detached" });
  expect(await seriousBarriers(page, "main")).toEqual([]);
}

async function writeRating(form: Locator, headline: string, message = "Bequem.\nUnd schön.") {
  await form.getByRole("radio", { name: "3 / 5" }).press("Space");
  await form.getByRole("textbox", { name: "Titel" }).fill(headline);
  await form.getByRole("textbox", { name: "Ihre Bewertung" }).fill(message);
}

const send = (form: Locator) => form.getByRole("button", { name: "Bewertung abschicken" }).click();

it("takes a guest's rating through a refused name, a failure and a captcha that was switched on late", async () => {
  await switchFeatures({ "dorncore.rating.captcha.enabled": false });
  const page = await open(inApp(`/p/${samples.fewRatings}`));
  const screen = shown(page);
  await screen.getByRole("link", { name: "Bewertungen" }).click();
  // count() does not wait, hence the poll. These two ratings and the new one make the (3) at the
  // end.
  await expect.poll(() => screen.getByRole("article").count()).toBe(2);
  await expectNoBarriers(page);

  await screen.getByRole("link", { name: "Jetzt bewerten" }).click();
  const name = screen.getByRole("textbox", { name: "Name" });
  await name.fill("Mia");
  await screen.getByRole("textbox", { name: "E-Mail-Adresse" }).fill("erika@example.org");
  // Enter sends this first step. The name is refused, and only the name is typed again, so the
  // e-mail address has to survive the refusal.
  await name.press("Enter");
  await screen.getByText("Diesen Namen verwendet schon jemand.").waitFor();
  await expectNoBarriers(page);
  await name.fill("Erika");
  await screen.getByRole("button", { name: "Weiter" }).click();

  // Headline and message carry markup. Further down the article has to read "Gut so" and hold no b
  // or img element.
  await writeRating(screen, "Gut <b>so</b>", `Bequem.\nUnd schön.<img src=x onerror="document.title='run'">`);
  await expectNoBarriers(page);
  await failWith(502, "/ratings");
  await send(screen);
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  await failWith(0);
  // The open page began with the captcha off, so the second sending meets a changed setting.
  // Nothing is filled in again: the form must have kept its text through the failure.
  await switchFeatures({ "dorncore.rating.captcha.enabled": true });
  await send(screen);

  await screen.getByRole("status").getByText("Danke für Ihre Bewertung!").waitFor();
  const newest = screen.getByRole("article").first();
  expect(await newest.innerText()).toMatch(/^Gut so\s+Bequem\.\nUnd schön\.\s+Erika am \d\d\.\d\d\.\d{4}$/);
  expect(await newest.locator("b, img").count()).toBe(0);
  await expectNoBarriers(page);

  await page.getByRole("button", { name: "Zurück" }).click();
  await page.waitForURL(new RegExp(`-${samples.fewRatings}$`));
  await page.reload();
  await screen.locator(".product__rating").getByText("(3)").first().waitFor();
  // Refusals are part of this journey, so complaints about a status of 400 or 502 are let through;
  // any other still fails it.
  expect(page.complaints.filter((complaint) => !/status of (400|502)/.test(complaint))).toEqual([]);
});

it("lets a customer log in with what a guest has in the cart, rate, and take it back", async () => {
  const page = await open(inApp(`/p/${samples.noRatings}/ratings`));
  await fillBasket(page, "cart/addproduct", { productCode: samples.bulky });
  await page.reload();
  await expect.poll(countOn(page, "cart")).toBe("1");
  const screen = shown(page);
  await screen.getByText("noch keine Bewertung").waitFor();
  await screen.getByRole("link", { name: "Jetzt bewerten" }).click();
  await screen.getByRole("button", { name: "Anmelden" }).click();
  // A locator looks anew at each use, so this one also finds the dialog that asks before deleting.
  const dialog = page.getByRole("dialog");
  await dialog.getByRole("textbox", { name: "E-Mail" }).fill("eva@example.org");
  await dialog.getByLabel(/^Passwort/).fill("eva-sandbox-1");
  await dialog.getByRole("button", { name: "Anmelden" }).click();
  await dialog.waitFor({ state: "detached" });

  await screen.getByText("Sie bewerten als Eva.").waitFor();
  // One article from the guest and one that the customer's own cart held make 2; a 1 would mean
  // that the login had dropped either.
  await expect.poll(countOn(page, "cart")).toBe("2");
  expect(await page.evaluate(() => globalThis.reduxStore?.getState().account.loggedIn)).toBe(true);
  // The form hardly fits into so small a window. Sending it empty must leave the stars in view,
  // more than 80 pixels from the top; while they have no box, y is undefined and the poll goes on.
  await page.setViewportSize({ width: 320, height: 400 });
  await send(screen);
  const stars = screen.getByRole("radiogroup");
  await expect.poll(async () => (await stars.boundingBox())?.y).toBeGreaterThan(80);
  await writeRating(screen, "Ganz gut");
  await screen.getByRole("textbox", { name: "Titel" }).press("Enter");
  await screen.getByRole("article").getByText("Ganz gut").waitFor();

  await page.reload();
  await screen.getByRole("button", { name: "Bewertung löschen" }).press("Enter");
  await dialog.getByRole("button", { name: "Löschen" }).click();
  await page.waitForURL(/\/ratings$/);
  await screen.getByRole("link", { name: "Jetzt bewerten" }).waitFor();
  await screen.getByText("noch keine Bewertung").waitFor();
  expect(page.complaints).toEqual([]);
});

it("rates one product of an order in place on a tablet, and remembers it", async () => {
  await switchFeatures({ "responsive.order.enabled": true });
  const page = await open(inApp("/account"), { viewport: { width: 768, height: 1024 } });
  await logIn(page);
  await page.getByRole("main").getByRole("link", { name: "Meine Bestellungen" }).waitFor();
  await page.goto(inApp(`/account/orders/${sampleOrders.underWay}-1/${sampleOrders.underWay}`));

  const products = shown(page).locator("[data-tracking-scope=Product]");
  const [first, second] = [products.nth(0), products.nth(1)];
  // Both forms are open before one is filled, so the empty headline of the second shows below that
  // they do not share their state.
  for (const product of [second, first])
    await product.getByRole("button", { name: "Jetzt bewerten" }).click();
  await writeRating(first, "Passt");
  await expectNoBarriers(page);
  await send(first);
  await first.getByText("Danke für Ihre Bewertung!").waitFor();
  expect(await second.getByRole("textbox", { name: "Titel" }).inputValue()).toBe("");

  await page.reload();
  await first.getByText("Danke für Ihre Bewertung!").filter({ visible: true }).waitFor();
  await second.getByRole("button", { name: "Jetzt bewerten" }).waitFor();

  // Link and button take turns at the breakpoint, and no width is left without one.
  for (const width of [599, 600, 601]) {
    await page.setViewportSize({ width, height: 1024 });
    // Counts only what can be seen: 0 would be a gap at this width, 2 would be link and button
    // together.
    await expect.poll(() => second.getByText("Jetzt bewerten").filter({ visible: true }).count()).toBe(1);
  }
  expect(page.complaints).toEqual([]);
});
