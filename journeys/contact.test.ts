/*
 * Two visitors send a message through the contact form of the phone app, and the mails that result
 * are compared with what they entered. Each journey keeps to one page: form elements are looked up
 * in what `shownPage` returns, dialogs on the whole page. The steps can't be reordered, as each
 * screen is reached from the one before and later checks rely on earlier entries. `failWith` stays
 * in force until it is called with 0, and `mails` is read only after a success screen has
 * appeared.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { shownPage } from "./basketSteps";
import { startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith, mails } = startJourney();

/**
 * Read once for both journeys. Its length is subtracted again at the end to tell the photos in the
 * mail apart.
 */
const picture = await readFile(new URL("../www/public/resources/images/touch-icon-57.png", import.meta.url));

/** Phones give every photo the same name; these differ in their size. */
const photo = (number: number) => ({
  name: "image.jpg",
  mimeType: "image/jpeg",
  buffer: Buffer.concat([picture, Buffer.alloc(number)]),
});

/**
 * Elements that are still moving in would be judged half way, so the check waits until no class of
 * an entering transition is left.
 */
async function barriersAtRest(page: Page) {
  await page.locator('[class*="-enter-active"]').waitFor({ state: "detached" });
  return seriousBarriers(page, ".sc__contact-center-page");
}

/**
 * Waits until the dialog has left the document, so that a later search for a dialog can find only
 * a new one.
 */
async function closeDialog(page: Page) {
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });
}

it("takes a guest's complaint with five photos of one name to a store", async () => {
  const page = await open(at("m.localhost", "/app/#/kontaktcenter/form"));
  const shown = shownPage(page);
  const button = (name: string | RegExp) => shown.getByRole("button", { name });
  await button("Rückgabe und Reklamation").waitFor();
  expect(await page.title()).toBe("Kontakt");
  expect(await barriersAtRest(page)).toEqual([]);
  for (const topic of ["Rückgabe und Reklamation", "nicht in Ordnung", "beschädigt"])
    await button(topic).click();

  // With the message still empty, this click must not lead on but mark the text field as invalid.
  await button("Weiter").click();
  await shown.locator(".sc__-invalid textarea").waitFor();
  // Typed key by key, the line break arrives as a press of Enter, which must add a line and not
  // send the form.
  await shown.getByLabel("Ihre Nachricht").pressSequentially("Ein Kratzer.\nLinks.");
  await shown.getByLabel("Auftragsnummer", { exact: true }).fill("4710000001");
  await button("Wo finde ich").click();
  await page.getByRole("dialog").locator(".sc__contract-img").waitFor();
  await closeDialog(page);

  // The wait begins before the key is pressed, since the chooser's event would otherwise be
  // missed.
  const choosing = page.waitForEvent("filechooser");
  await button("Dateien auswählen").press("Enter");
  // Each of the three reasons below has its cause here: the archive is too big, the program is of
  // a refused type, and six photos are one more than the five allowed.
  await (await choosing).setFiles([
    { name: "film.zip", mimeType: "application/zip", buffer: Buffer.alloc(10 * 1024 * 1024) },
    { name: "setup.exe", mimeType: "application/octet-stream", buffer: Buffer.from("x") },
    ...[1, 2, 3, 4, 5, 6].map(photo),
  ]);
  for (const reason of ["zu groß", "nicht öffnen", "Mehr als 5"])
    await page.getByRole("dialog").getByText(reason).waitFor();
  await closeDialog(page);
  // `nth` counts from zero, so photo 2 goes and 1, 3, 4 and 5 stay. Photo 6 is then added behind
  // them, which makes five again.
  await button("Entfernen").nth(1).press("Enter");
  await shown.locator("[type=file]").setInputFiles(photo(6));
  await expect.poll(() => shown.locator(".sc__file-preview img").count()).toBe(5);
  expect(await barriersAtRest(page)).toEqual([]);
  await button("Weiter").click();

  await shown.locator("[name=subsidiaryCode]").selectOption("S1");
  const person = {
    Vorname: "Ida",
    Nachname: "Gast",
    "E-Mail-Adresse": "ida@example",
    Telefonnummer: "0301234",
  };
  for (const [name, value] of Object.entries(person)) await shown.getByRole("textbox", { name }).fill(value);
  // Going back and on again must lose nothing: the person isn't entered a second time, yet the
  // name is expected in the mail.
  await page.goBack();
  expect(await shown.getByLabel("Ihre Nachricht").inputValue()).toBe("Ein Kratzer.\nLinks.");
  await button("Weiter").click();
  // The mail address has no ending such as ".org", which is enough to hold the form back. Once it
  // is corrected, sending works.
  await button("Senden").click();
  await shown.getByText("unvollständig").waitFor();
  expect(await barriersAtRest(page)).toEqual([]);

  await shown.getByRole("textbox", { name: "E-Mail-Adresse" }).fill("ida@example.org");
  // Enter is pressed twice in a row, but only one mail may go out, as the empty `others` shows
  // below.
  await page.keyboard.press("Enter");
  await page.keyboard.press("Enter");
  await shown.getByText("Danke für Ihre Nachricht").waitFor();
  expect(await barriersAtRest(page)).toEqual([]);
  await page.goBack();
  await shown.getByLabel("Ihre Nachricht").waitFor();

  const [mail, ...others] = await mails();
  expect(others).toEqual([]);
  expect(mail?.subject).toBe("Mein Möbelstück ist beschädigt");
  // The flag lets the dots cross line ends, while ^ and $ still mean the whole text: it begins
  // with the message and ends with the order number.
  expect(mail?.text).toMatch(/^Ein Kratzer.\nLinks.\n.*Store: .*Ida Gast.*Order: 4710000001$/s);
  expect(mail?.attachments.map(({ size }) => size - picture.length)).toEqual([1, 3, 4, 5, 6]);
  expect(page.complaints).toEqual([]);
});

it("answers a customer on a tablet, and sends her message at the second try", async () => {
  const page = await open(at("m.at.pellaro.localhost", "/app/#/account"), {
    viewport: { width: 800, height: 1000 },
  });
  const shown = shownPage(page);
  await logIn(page);
  // Makes sure that the login is through before the address changes.
  await page.getByText("Abmelden").last().waitFor();
  await page.goto(at("m.at.pellaro.localhost", "/app/#/kontaktcenter/liefertermin"));

  await shown.getByLabel("Ihre Nachricht").fill("Geht es früher?");
  await shown.getByRole("button", { name: "Alle Fragen zeigen" }).press("Enter");
  // This key has no target of its own. It goes to whatever holds the focus after the first Enter.
  await page.keyboard.press("Enter");
  await shown.getByText("bis ins Zimmer").waitFor();
  await shown
    .locator(".folding-panel.open .folding-panel.open")
    .getByRole("link", { name: "Mehr dazu" })
    .click();
  await shown.getByRole("heading", { name: "Pakete" }).waitFor();
  // The message was typed before this detour and isn't typed again, so the form has to keep it.
  await page.goBack();

  await shown.getByRole("button", { name: "Wo finde ich" }).focus();
  await shown.getByRole("tooltip").waitFor();
  // A dragged file can't be passed from the test as plain data. It is built inside the page, and
  // the drop event gets a handle to it.
  const dataTransfer = await page.evaluateHandle(() => {
    const dragged = new DataTransfer();
    dragged.items.add(new File(["%PDF"], "Vertrag.pdf", { type: "application/pdf" }));
    return dragged;
  });
  await shown.locator(".sc__dropzone").dispatchEvent("drop", { dataTransfer });
  expect(await barriersAtRest(page)).toEqual([]);
  await shown.getByRole("button", { name: "Weiter" }).click();

  await shown.getByRole("radio", { name: "Per Rückruf" }).check();
  await failWith(400, "contactcenter/phone");
  await shown.getByRole("button", { name: "Senden" }).click();
  await page.getByRole("dialog").waitFor();
  await closeDialog(page);
  // The second try sends the form as it stands, so the failure must not have cleared it.
  await failWith(0);
  await shown.getByRole("button", { name: "Senden" }).click();
  await shown.getByRole("link", { name: /einkaufen/i }).waitFor();

  // The list has to match in length too, so the failed try must not have left a mail.
  expect(await mails()).toMatchObject([
    {
      to: "service@pellaro.example",
      text: expect.stringMatching(/^Geht es früher.*phone.*Mia/s),
      attachments: [{ name: "Vertrag.pdf" }],
    },
  ]);
});
