/*
 * Walks through the shop from end to end, in tests that each cross several features: search to
 * order lookup, scanned label to reservation, first start to logout, and push message to cart.
 * What an early step yields, such as a product's name or an order number, is looked for again in
 * later screens and in the mails. Most steps go through the page in front, because a page that is
 * being left can still be in the document. Each test also expects the page to have no complaints
 * at its end.
 */
import { sampleCards } from "@sandbox/data/priceCards";
import { samples } from "@sandbox/data/samples";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { countOn, searchPlace, shownPage } from "./basketSteps";
import { startJourney } from "./browser";
import { arriveAt, enter, goOn } from "./cardSteps";
import { confirmedOrder, guest, orderAtProvider, payBy, settings, shownStep } from "./checkoutSteps";
import { logIn } from "./logIn";

/* Long roads through features that know nothing of each other: what one leaves behind, the next must find. */

const { at, open, mails, switchFeatures } = startJourney();

/** Presses a control of the page in front, once that page has slid in. */
async function press(page: Page, name: string | RegExp, role: "button" | "link" | "checkbox" = "button") {
  const control = shownPage(page).getByRole(role, { name }).first();
  await control.waitFor();
  // Waits until no page is sliding in or out, since a control that moves, or one on the page that
  // is leaving, could take the click instead.
  await page.waitForFunction(() => !document.querySelector("[class*=-enter-active], [class*=-leave-active]"));
  await control.click();
}

async function chooseFromMenu(page: Page, entry: string) {
  await page.getByRole("button", { name: "Menü" }).click();
  // The exact text keeps an entry from being mistaken for a longer one that contains it.
  await page.getByRole("navigation").getByText(entry, { exact: true }).click();
}

it.each(["browser", "server", "app"] as const)(
  "sells what was searched and filtered for, and finds the order again (%s)",
  async (setting) => {
    const [host, prefix] = settings[setting];
    const page = await open(at(host, `${prefix}/`));
    const screen = shownPage(page);
    // A page from the server shows its buttons before the script answers them, so the search waits
    // for the shop to be ready.
    await page.waitForFunction(() => globalThis.vokCore?.isReady);
    await page.getByRole("button", { name: "Suche", exact: true }).click();
    await page.getByRole("searchbox").fill("sessel");
    await page.keyboard.press("Enter");

    await press(page, "Filtern");
    await press(page, "Farbe");
    await press(page, /^Grün/, "checkbox");
    await press(page, "Übernehmen");
    // Two buttons in a row are called "Übernehmen". The chosen colour appears in the list of
    // filters between them, which keeps the second press from hitting the first button again.
    await screen.getByRole("button", { name: "Farbe Grün" }).waitFor();
    await press(page, "Übernehmen");
    await press(page, /Sessel/, "link");
    // The filter's colour has to be the one chosen on the product too.
    await screen.getByRole("button", { name: "Farbe: Grün" }).waitFor();
    const product = await screen.getByRole("heading", { level: 1 }).innerText();
    if (setting === "server") {
      // The product was reached within the running shop, so only a reload makes the server draw
      // it. The shop must then be ready again before the cart button is pressed.
      expect(await (await page.reload())?.text()).toContain("__PRELOADED_STATE__");
      await page.waitForFunction(() => globalThis.vokCore?.isReady);
    }
    await press(page, "In den Warenkorb");
    await page.getByRole("dialog").getByRole("button", { name: "Zum Warenkorb" }).click();

    await screen.locator("button[data-tracking-scope=continueToCheckout]").click();
    await shownStep(page, ".checkout-login");
    await press(page, "Anmelden");
    await logIn(page);
    await (await shownStep(page, ".checkout-address")).locator("#nextStep").click();
    await payBy(page, /Ratenzahlung/);
    await (await orderAtProvider(page)).getByRole("button", { name: "Bezahlen" }).click();
    const number = await confirmedOrder(page);
    await expect.poll(countOn(page, "cart")).toBe("");
    // The list must match in length as well, so a second mail would fail here.
    expect(await mails()).toMatchObject([{ to: "mia@example.org", text: expect.stringContaining(product) }]);
    await page.getByRole("button", { name: "Weiter einkaufen" }).first().click();

    await chooseFromMenu(page, "Mein Konto");
    await press(page, "Meine Bestellungen", "link");
    // Only the app draws the history; the web leads straight to the lookup.
    if (setting === "app") {
      await screen.locator(".sc__order").first().getByText(number).first().waitFor();
      await chooseFromMenu(page, "Auftragsstatus");
    }
    await screen.getByRole("textbox", { name: "Auftragsnummer" }).fill(number);
    await screen.getByRole("textbox", { name: "Nachname" }).fill("Muster");
    await page.keyboard.press("Enter");
    await screen.getByRole("heading", { name: "Bestellt" }).waitFor();
    expect(page.complaints).toEqual([]);
  },
);

it("reserves the piece on a scanned label", async () => {
  const page = await open(at("m.at.pellaro.localhost", "/app/"));
  const screen = shownPage(page);
  await chooseFromMenu(page, "Produkt scannen");
  await press(page, "Jetzt scannen");
  // The function runs in the page and sees none of the test's variables, so the label is handed
  // over as an argument.
  await page.evaluate(
    (label) => window.phoneControls?.scan(label),
    `https://pellaro.example/qr/at/S1/${samples.parcel}`,
  );

  await press(page, "In Filiale reservieren");
  await page.getByRole("dialog").getByRole("button", { name: "Zur Reservierung" }).click();
  await press(page, "Filiale auswählen");
  await searchPlace(page, "Graz");
  await press(page, "Graz");
  await press(page, "Jetzt reservieren");
  await screen.getByRole("radio", { name: "Frau" }).check();
  // The later entries win: the guest stays the same but for the postcode and the town, which must
  // fit the branch.
  await enter(page, { ...guest, postalcode: "8010", town: "Graz" });
  await screen.locator("#btn__reserve").click();

  await screen.getByRole("heading", { name: "Danke für Ihre Reservierung!" }).waitFor();
  expect(await mails()).toMatchObject([{ to: guest.email, text: expect.stringContaining("Graz") }]);
  expect(page.complaints).toEqual([]);
});

it("keeps the price card of the first start until its holder logs out", async () => {
  // Switched before the app is opened, so that its very first start already finds the feature on.
  await switchFeatures({ onboarding: true });
  const page = await open(at("m.localhost", "/app/"));
  // A locator looks anew at each use, so this one serves before the restart, after it and after
  // the logout.
  const card = shownPage(page).getByText(sampleCards.linked.tfNr);
  await page.getByRole("button", { name: "3 / 3" }).click();
  await goOn(page, "Anmelden", "Schön, dass Sie da sind!");
  await enter(page, { email: "paul@example.org", password: "paul-sandbox-1" });
  await page.keyboard.press("Enter");

  await chooseFromMenu(page, "Preiskarte");
  await card.waitFor();
  // Leaving for an empty page and coming back starts the app afresh; the card can then come only
  // from what outlasts the page.
  await page.goto("about:blank");
  await page.goto(at("m.localhost", "/app/"));
  await chooseFromMenu(page, "Preiskarte");
  await card.waitFor();

  await chooseFromMenu(page, "Mein Konto");
  await press(page, "Abmelden");
  await arriveAt(page, "Anmelden");
  await chooseFromMenu(page, "Preiskarte");
  // Waits for the empty form first. A count of 0 taken earlier could just mean that the screen was
  // not drawn yet.
  await shownPage(page).locator("input[name=tfNr]").waitFor();
  expect([await card.count(), page.complaints]).toEqual([0, []]);
});

it("leads from a push message through the login to the offer, and into the customer's cart", async () => {
  const page = await open(at("m.localhost", "/app/"));
  // A push is sent only after the app has registered for it, or there might be nobody to receive
  // it.
  await page.waitForFunction(() => window.phoneControls?.log.includes("Push registered"));
  await page.evaluate(() =>
    window.phoneControls?.receivePush({
      title: "Sofa-Woche",
      message: "Jetzt günstiger",
      additionalData: { notificationId: "sandbox" },
    }),
  );
  await page.getByRole("dialog").getByRole("button", { name: "Ansehen" }).click();
  await logIn(page, "eva");
  await page.waitForURL(new RegExp(`/p/.*${samples.reduced}`));

  // Eva has left something in her cart.
  await expect.poll(countOn(page, "cart")).toBe("1");
  // One piece from her earlier visit and this one make 2. A count of 1 would mean that one had
  // replaced the other.
  await press(page, "In den Warenkorb");
  await expect.poll(countOn(page, "cart")).toBe("2");
  expect(page.complaints).toEqual([]);
});
