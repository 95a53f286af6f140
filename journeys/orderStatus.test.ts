/*
 * Looks up orders by number and last name and books delivery dates for them, in the browser, in
 * the app and in a frame on another page. An order is reached by the form, by a deep link or from
 * the account; from there the path runs over the choice of a date to its confirmation. Pages slide
 * over each other, so the helpers work on the last one in the document and wait for the slide to
 * end before they judge it. The failures that a test provokes itself are left out of the
 * complaints.
 */
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { samples } from "@sandbox/data/samples";
import type { FrameLocator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { startJourney } from "./browser";
import {
  confirmedOrder,
  enterCheckout,
  goOnAsGuest,
  guest,
  orderAtProvider,
  payBy,
  settings,
} from "./checkoutSteps";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const journey = startJourney();
const { at, open, failWith } = journey;

/** The page that was left stays a moment under the new one. */
const shown = (screen: Page | FrameLocator) => screen.locator(".transition-group__content").last();

/**
 * Takes a page or a frame, so that the embedded form is filled in the same way. Enter in the last
 * field sends it.
 */
async function lookUp(screen: Page | FrameLocator, orderCode: string, lastname: string) {
  await shown(screen).getByRole("textbox", { name: "Auftragsnummer" }).fill(orderCode);
  await shown(screen).getByRole("textbox", { name: "Nachname" }).fill(lastname);
  await shown(screen).getByRole("textbox", { name: "Nachname" }).press("Enter");
}

/** Colours can be judged only when the page has slid in. */
async function expectNoBarriers(page: Page) {
  // Detached also holds when no element is sliding, so this does not hang on a page that stands
  // still.
  await page.locator("[class*=-enter-active]").waitFor({ state: "detached" });
  expect(await seriousBarriers(page, "main")).toEqual([]);
}

it("finds an order that was just placed, and books its delivery by keyboard", async () => {
  const page = await enterCheckout(journey, settings.browser, samples.bulky);
  await goOnAsGuest(page);
  await payBy(page, /Ratenzahlung/);
  await (await orderAtProvider(page)).getByRole("button", { name: "Bezahlen" }).click();
  const orderCode = await confirmedOrder(page);

  await page.goto(at("localhost", "/orderstatus"));
  // The number is right but the name is not the guest's, and the number alone must not open the
  // order.
  await lookUp(page, orderCode, "Muster");
  await page.getByRole("dialog").getByText("nicht finden").waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Kaufvertrag" }).press("Enter");
  const picture = page.getByRole("dialog").getByRole("img");
  // A width above zero means that the picture was really loaded and decoded, not just placed in
  // the dialog.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
  await page.keyboard.press("Escape");
  await expectNoBarriers(page);

  await lookUp(page, orderCode, guest.lastname);
  await page.getByRole("heading", { name: "Bestellt" }).waitFor();
  await expectNoBarriers(page);
  await page.getByRole("link", { name: "Liefertermin auswählen" }).press("Enter");
  // One date is chosen beforehand. The arrow key moves the choice to the next one, whose text is
  // kept to compare with the booking later.
  await page.getByRole("radio", { checked: true }).press("ArrowDown");
  const slot = await page.locator(".optionlist__option--selected").innerText();
  expect(slot).toMatch(/12:00\sbis\s16:00/);
  await expectNoBarriers(page);
  await page.getByRole("button", { name: "Termin auswählen" }).press("Enter");

  // Lets the booking fail once. After the dialog is closed and the failure lifted, the same button
  // must work without choosing the date again.
  await failWith(502, "deliveryappointment");
  await page.getByRole("button", { name: "Termin bestätigen" }).press("Enter");
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  await failWith(0);
  await page.getByRole("button", { name: "Termin bestätigen" }).press("Enter");
  await page.getByText("Wir liefern zu diesem Termin").waitFor();
  await expectNoBarriers(page);

  await page.goBack();
  await shown(page).getByText(`Ihr Liefertermin: ${slot}`).waitFor();
  await page.reload();
  await lookUp(page, orderCode, guest.lastname);
  // Picks the first ten digits or dots in a row, such as "24.12.2030". The times cannot match, as
  // their colons break the run.
  await page.getByRole("heading", { name: `Lieferung am ${slot.match(/[\d.]{10}/)}` }).waitFor();
  expect(page.complaints.filter((complaint) => !complaint.includes("502"))).toEqual([]);
});

it("follows a deep link in the app, lets proposals expire, and tells the tags neither number nor name", async () => {
  const orderCode = sampleOrders.ofDvorak;
  // btoa throws on letters beyond Latin-1, such as the "ř" here, so the JSON is percent-encoded
  // first.
  const payload = btoa(encodeURIComponent(JSON.stringify({ orderCode, lastname: "Dvořák" })));
  const page = await open("about:blank");
  // The clock has to be replaced before the app starts, or its timers would run on the real one.
  await page.clock.install();
  await page.goto(at("m.localhost", "/app/#/auftragsstatus"));
  await page.getByRole("button", { name: "Code scannen" }).click();
  await page.evaluate(() => window.phoneControls?.scan("4710000001"));
  const number = page.getByRole("textbox", { name: "Auftragsnummer" });
  await expect.poll(() => number.inputValue()).toBe("4710000001");

  await page.goto(at("m.localhost", `/app/#/orderStatus#order-${payload}`));
  await page.getByText("Jan Dvořák").waitFor();
  await page.getByRole("link", { name: "Liefertermin auswählen" }).first().click();
  await page.getByRole("button", { name: "Termin auswählen" }).click();
  await page.getByRole("button", { name: "Termin bestätigen" }).waitFor();

  // Two minutes pass at once, which is enough for the proposed dates to expire.
  await page.clock.fastForward("02:00");
  await page.getByRole("button", { name: "Neu beginnen" }).waitFor();
  // A click beside the message must not bring the expired dates back into reach.
  await page.mouse.click(5, 5);
  expect(await page.locator(".optionlist li").count()).toBe(0);
  await page.getByRole("button", { name: "Neu beginnen" }).click();
  await page.getByRole("radio", { checked: true }).waitFor();

  const told = async () => (await fetch(at("localhost", "/sandbox/tracking/records"))).text();
  // Both events must have arrived first. Otherwise the search for the secrets could succeed merely
  // because nothing was recorded yet.
  await expect.poll(told).toContain("appointment/booking");
  await expect.poll(told).toContain("deliveryappointment");
  // "Dvo" is the part of the name before its first accented letter, so it is found however the
  // rest is encoded.
  for (const secret of [orderCode, "Dvo", payload.slice(0, 40)]) expect(await told()).not.toContain(secret);
  expect(page.complaints).toEqual([]);
});

it("opens from a suborder of the account, and offers dates for it", async () => {
  const page = await open(at("m.localhost", "/app/#/account"));
  await logIn(page, "mia");
  await page.getByRole("heading", { name: "Mein Konto" }).waitFor();
  await page.goto(at("m.localhost", `/app/#/account/onlineofflineorder/${sampleOrders.kitchen}-1`));
  await page.getByRole("button", { name: "Status im Detail" }).first().click();
  await page.getByRole("heading", { name: "Geliefert", exact: true }).waitFor();
  await page.getByRole("link", { name: "Liefertermin auswählen" }).click();
  await page.getByRole("radio", { checked: true }).waitFor();
  expect(page.complaints).toEqual([]);
});

it("fits the frame of another page", async () => {
  const page = await open(at("localhost", "/sandbox/orderstatus"), {
    viewport: { width: 900, height: 1000 },
    isMobile: false,
  });
  const status = page.frameLocator("iframe");
  // With a frame 640 high around content of 600 this gives 40. The frame follows its content with
  // a delay, so the value is polled.
  const spareHeight = async () =>
    Number(await page.locator("iframe").getAttribute("height")) -
    (await status.locator("#asaContentContainer").evaluate((content: HTMLElement) => content.offsetHeight));
  await status.locator(".affirmator").waitFor();
  await expect.poll(spareHeight).toBe(0);

  await lookUp(status, sampleOrders.underWay, "Muster");
  await status.getByRole("heading", { name: "Abholbereit" }).waitFor();
  await expect.poll(spareHeight).toBe(40);
  await status.getByRole("link", { name: "Liefertermin auswählen" }).click();
  await status.getByRole("radio").last().click();
  await expect.poll(spareHeight).toBe(40);
  // The frame shares the history of the page around it, so going back out here takes the frame
  // from the dates to the order.
  await page.evaluate(() => history.back());
  await status.getByRole("link", { name: "Liefertermin auswählen" }).click();
  await status.getByRole("radio").last().waitFor();
  await expect.poll(spareHeight).toBe(40);
  await status.getByRole("button", { name: "Termin auswählen" }).click();
  await status.getByRole("button", { name: "Termin bestätigen" }).click();
  await status.getByRole("button", { name: "Zurück zum Auftrag" }).click();
  await status.getByText("Ihr Liefertermin:").waitFor();
  expect(await status.locator("header, .footer").count()).toBe(0);
  expect(page.complaints).toEqual([]);
});
