/*
 * Follows price cards through the browser, from login, activation and registration to loss,
 * linking and logout, and then the monthly offers and vouchers. Card data come from sampleCards
 * or, in the registration journey, from a mail, while the helpers of cardSteps fill in the forms
 * and deal with the dialogs. Within a journey the steps build on each other: a later page shows
 * the card or account that an earlier step has left behind.
 */
import { sampleCards } from "@sandbox/data/priceCards";
import { expect, it } from "vitest";
import { startJourney } from "./browser";
import { acceptAndSend, arriveAt, closeDialog, enter, enterNora, field, goOn, newLogin } from "./cardSteps";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, mails } = startJourney();

it("logs a card in, enlarges its barcode and changes its holder's name", async () => {
  const { leadingZeros } = sampleCards;
  const page = await open(at("localhost", "/tarifo"), { timezoneId: "Europe/Bucharest" });
  // The card's own data with another surname, so this first attempt has to end in a dialog and not
  // on the card's page.
  await enter(page, { ...leadingZeros, lastname: "Falsch" });
  await page.keyboard.press("Enter");
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  expect(await seriousBarriers(page)).toEqual([]);
  await enter(page, leadingZeros);
  await goOn(page, "Karte hinzufügen", "Meine Preiskarte");
  expect(await seriousBarriers(page)).toEqual([]);

  await page.getByRole("link", { name: "Nummer Ihrer Preiskarte" }).click();
  await page.waitForURL(/tarifozoom/);
  // After a reload the zoom has only its address to go by, and must still find the barcode.
  await page.reload();
  await page.locator(`.zoomimage img[src*="/barcode/code/${leadingZeros.tfNr}?"]`).waitFor();
  await page.locator(".zoomimage__close").click();
  await arriveAt(page, "Meine Preiskarte");

  await goOn(page, "Meine Kartendaten ändern", "Kartendaten ändern", "link");
  // Waits until the form has received the card's data; a surname typed sooner could be overwritten
  // by them.
  await expect.poll(() => field(page, "number").inputValue()).toBe(leadingZeros.tfNr);
  await enter(page, { lastname: "Verheiratet" });
  const change = page.waitForRequest(/changeData/);
  await page.getByRole("button", { name: "Speichern" }).click();
  // The date must leave as 28.09.1980 in a browser on Bucharest time too, where local midnight
  // still belongs to the previous day in UTC.
  expect((await change).postDataJSON()).toMatchObject({ dateOfBirth: "28.09.1980" });
  await closeDialog(page, "Ihre Daten sind gespeichert");
  await page.reload();
  await page.getByText("Verheiratet").waitFor();
  expect(page.complaints).toEqual([]);
});

it("activates a card from a store in the app, and reads the terms without losing anything", async () => {
  const page = await open(at("m.localhost", "/app/#/tarifoactivate"));
  await enter(page, sampleCards.notActivated);
  await goOn(page, "Weiter", "Ihre Daten");
  await expect.poll(() => field(page, "firstname").inputValue()).toBe("Ina");
  await enter(page, newLogin);
  await page.getByRole("link", { name: "Teilnahmebedingungen" }).click();
  await page.getByRole("dialog").getByRole("heading").nth(1).waitFor();
  await page.keyboard.press("Escape");
  // Reading the terms must not tick the box that accepts them.
  expect(await field(page, "acceptedAgb").isChecked()).toBe(false);
  expect(await seriousBarriers(page)).toEqual([]);

  await acceptAndSend(page);
  await closeDialog(page, "Ihre Preiskarte ist aktiviert");
  await page.getByText(sampleCards.notActivated.tfNr).waitFor();
  expect(page.complaints).toEqual([]);
});

it("registers for a card, reports one lost, links one, and forgets it at the logout", async () => {
  const page = await open(at("de.pellaro.localhost", "/registerpass"), { timezoneId: "Europe/Berlin" });
  await enterNora(page);
  await enter(page, newLogin);
  await acceptAndSend(page);
  await closeDialog(page, "Ihr Konto ist angelegt");
  // The new number is known only from the mail, as the last line of the first one. It is needed
  // below to link the card and to recognise it on its page.
  const tfNr = (await mails())[0]?.text.split("\n").at(-1) ?? "";

  await page.goto(at("localhost", "/lostpass"));
  await enterNora(page);
  await enter(page, { userid: "nora@example.org" });
  await acceptAndSend(page);
  await closeDialog(page, "Ihre neue Karte ist unterwegs");

  await page.goto(at("localhost", "/tarifomerge"));
  await logIn(page);
  await arriveAt(page, "Mein Konto");
  // The login has led to the account, so the page for linking is opened a second time, now with a
  // session.
  await page.goto(at("localhost", "/tarifomerge"));
  await enter(page, { lastname: "Nolte", tfNr });
  await page.getByRole("button", { name: "Karte verknüpfen" }).click();
  await closeDialog(page, "mit Ihrem Konto verknüpft");
  await page.goto(at("localhost", "/tarifo"));
  await page.getByText(tfNr).waitFor();

  // Moves through the app's own history instead of loading a page. A load would empty the memory
  // by itself and prove nothing about what the logout forgets.
  await page.evaluate(() => globalThis.vokCore.History?.push("/account"));
  await goOn(page, "Abmelden", "Anmelden", "link");
  await page.goBack();
  await arriveAt(page, "Preiskarte");
});

it("shows the offers from the server, another month, and the vouchers", async () => {
  const page = await open(at("ssr.de.dornvale.localhost", "/monthlyoffers"));
  // The response's text is the HTML as the server sent it, so the offers have to be in it before a
  // script runs.
  expect(await (await page.reload())?.text()).toContain("monthlyoffer__title");
  // The buttons below need the client's code, so the journey waits until the first render over the
  // server's markup is done.
  await page.waitForFunction(() => globalThis.vokCore.Env.initialSSRClientRender === false);
  const title = page.locator(".slick-active .monthlyoffer__title");
  const thisMonths = await title.textContent();
  expect(await seriousBarriers(page)).toEqual([]);
  await page.locator(".subheader__button--listingright").click();
  await page.getByRole("radio").nth(1).click();
  await expect.poll(() => title.textContent()).not.toBe(thisMonths);

  await page.goto(at("localhost", "/voucher"));
  await goOn(page, "20% auf Leuchten", "Gutschein", "link");
  await page.getByText("Gültig bis").waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await page.goBack();
  await arriveAt(page, "Im Restaurant");
  expect(await seriousBarriers(page)).toEqual([]);
  await page.locator(".cmsproductoffercomponent a").first().click();
  // The link must lead to this month's offers, although another month was picked earlier in the
  // journey.
  await expect.poll(() => title.textContent()).toBe(thisMonths);
  expect(page.complaints).toEqual([]);
});
