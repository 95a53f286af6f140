/*
 * Walks through the first start of the app: introduction, login, new account and the linking of a
 * price card. Most steps press a button and wait for the heading or text that should follow, so a
 * test stops at the first screen that fails to come. The features are set before each test,
 * because the introduction depends on them. The third test drives the app inside the frame of a
 * panel, which can also reset the device.
 */
import { sampleCards } from "@sandbox/data/priceCards";
import type { Page } from "playwright-core";
import { beforeEach, expect, it } from "vitest";
import { startJourney } from "./browser";
import { acceptAndSend, arriveAt, enter, enterNora, field, goOn, newLogin } from "./cardSteps";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, mails, switchFeatures } = startJourney();

const LOGIN = "Schön, dass Sie da sind!";
/**
 * The first test reads a code and later a new password with this, so it relies on the newest mail
 * standing first. Without a mail the result is empty.
 */
const lastMailed = async () => (await mails())[0]?.text.split("\n").at(-1) ?? "";

beforeEach(() => switchFeatures({ onboarding: true, pushNotifications: false }));

async function watchIntroduction(): Promise<Page> {
  const page = await open(at("m.localhost", "/app/"));
  // The locator is resolved again at each click, so the second click meets the button of the slide
  // that is active by then.
  const next = page.locator(".slick-slide.slick-active").getByRole("button", { name: "Weiter" });
  await next.click();
  await next.click();
  return page;
}

it("leads a customer with a forgotten password through the login to the scanned card", async () => {
  const page = await watchIntroduction();
  expect(await seriousBarriers(page)).toEqual([]);
  await goOn(page, "Anmelden", LOGIN);
  await goOn(page, "Passwort vergessen?", "Passwort vergessen?", "link");
  await enter(page, { email: "mia@example.org" });
  await goOn(page, "Passwort zurücksetzen", "Bitte geben Sie den Code aus der E-Mail ein");
  await enter(page, { randomStr: await lastMailed() });
  await goOn(page, "Passwort zurücksetzen", "Bitte sehen Sie in Ihr Postfach");
  await goOn(page, "Zur Anmeldung", LOGIN);
  expect(await seriousBarriers(page)).toEqual([]);
  await enter(page, { email: "mia@example.org", password: await lastMailed() });
  await goOn(page, "Anmelden", "Haben Sie schon eine Preiskarte?");

  const { lastname, tfNr } = sampleCards.long;
  await goOn(page, "Preiskarte hinzufügen", "Fügen Sie Ihre Preiskarte hinzu");
  // The name from the account arrives on its own time. Typing before it is there could see the
  // entry overwritten.
  await expect.poll(() => field(page, "lastname").inputValue()).toBe("Muster");
  await enter(page, { lastname });
  await page.getByRole("button", { name: "Karte scannen" }).click();
  // Stands in for the camera. The number is passed as an argument because the callback runs in the
  // page.
  await page.evaluate((text) => window.phoneControls?.scan(text), tfNr);
  expect(await seriousBarriers(page)).toEqual([]);
  await goOn(page, "Hinzufügen", "Alles bereit!");
  await goOn(page, "Zu meiner Preiskarte", "Meine Preiskarte");
  // After a reload nothing is left in memory, so the number must come from what was stored.
  await page.reload();
  await page.getByText(tfNr).waitFor();
});

it("gives a new customer account and card", async () => {
  const page = await watchIntroduction();
  await goOn(page, "Konto anlegen", "Mit Konto geht es leichter");
  expect(await seriousBarriers(page)).toEqual([]);
  // Going back leads to the last picture of the introduction, not to its start.
  await goOn(page, "Zurück", "Immer eine Filiale in der Nähe");
  await goOn(page, "Konto anlegen", "Mit Konto geht es leichter");
  await goOn(page, "Ich habe noch keine Preiskarte", "Konto und Preiskarte in einem Schritt");
  await enterNora(page);
  await enter(page, newLogin);
  await acceptAndSend(page);
  await arriveAt(page, "Willkommen!");
  await page.getByRole("button", { name: "Zum Shop" }).click();
  await page.locator(".app-container").waitFor();
});

it("ends for a customer with a linked card at the login, until the device is made new", async () => {
  const panel = await open(at("m.localhost"), { viewport: { width: 1100, height: 900 }, isMobile: false });
  const app = panel.frameLocator("#screen");
  await app.getByRole("button", { name: "3 / 3" }).click();
  await app.getByRole("button", { name: "Anmelden" }).click();
  await app.locator("input[name=email]").fill("paul@example.org");
  await app.locator("input[name=password]").fill("paul-sandbox-1");
  await app.locator("input[name=password]").press("Enter");
  await app.locator(".app-container").waitFor();
  // Reads in the panel what the app in the frame has stored, which rests on both having the same
  // origin.
  await expect.poll(() => panel.evaluate(() => localStorage.vok__tfNr)).toBe(sampleCards.linked.tfNr);

  await panel.getByRole("button", { name: "Make the device new again" }).click();
  await app.getByRole("button", { name: "Überspringen" }).first().click();
  await app.locator(".app-container").waitFor();
  // The reset must end the session on the server as well as remove the card number from the
  // browser.
  const session = await panel.evaluate(async () =>
    (await fetch("/m/mobile/de/v1/account/checksession")).json(),
  );
  expect(session.data).toMatchObject({ loggedIn: false });
  expect(await panel.evaluate(() => localStorage.vok__tfNr)).toBeUndefined();
});

it("lets a customer out who gets no answer", async () => {
  const page = await watchIntroduction();
  await goOn(page, "Anmelden", LOGIN);
  // A handler that neither answers nor continues leaves the request open, so the loading indicator
  // stays until the customer closes it.
  await page.route(/account\/login/, () => undefined);
  await enter(page, { email: "mia@example.org", password: "mia-sandbox-1" });
  await page.keyboard.press("Enter");
  await page.locator(".app-loading-indicator").waitFor();
  await page.getByRole("button", { name: "Schließen" }).click();
  await page.locator(".app-container").waitFor();
});
