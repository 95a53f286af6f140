/*
 * One reservation played through at two hosts, from filling the basket over the choice of a store
 * and the address form to the confirmation. On the way the form is left and entered again, and is
 * refused once, so what was typed has to last through both.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { countOn, fillBasket, searchPlace, shownPage } from "./basketSteps";
import { startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, mails } = startJourney();

/**
 * The keys are the names of the form's fields. The e-mail address lacks a domain ending, which
 * brings the refusal below.
 */
const customer = {
  firstname: "Mia",
  lastname: "Muster",
  street: "Ring",
  streetNumber: "4",
  phone1: "0351123456",
  email: "mia@nowhere",
};

it.each([
  ["localhost", "/reservation/address", "01067", "Dresden"],
  ["m.at.sandrik.localhost", "/app/#/reservation/address", "8010", "Graz"],
])(
  "reserves at %s, from the choice of the store to the confirmation",
  async (host, path, postalcode, town) => {
    const page = await open(at(host, path));
    const screen = shownPage(page);
    // With nothing reserved yet, the address step leads back to the basket.
    await page.waitForURL(/reservation$/);
    await fillBasket(page, "reservation/addproduct", { productCode: samples.parcel });
    await page.reload();

    await screen.getByRole("combobox").selectOption("2");
    await expect.poll(countOn(page, "reservation")).toBe("2");
    expect(await seriousBarriers(page)).toEqual([]);
    await screen.getByRole("button", { name: "Filiale auswählen" }).click();
    await searchPlace(page, town);
    await screen.getByRole("button", { name: town }).first().click();
    await screen.getByText("sind hier vorrätig").waitFor();
    expect(await seriousBarriers(page)).toEqual([]);
    await screen.getByRole("button", { name: "Jetzt reservieren" }).click();

    await screen.getByRole("radio", { name: "Frau" }).check();
    for (const [name, value] of Object.entries({ ...customer, postalcode, town }))
      await screen.locator(`[name=${name}]`).fill(value);
    // Goes back and forth before sending: nothing is filled in again, so the form must have kept
    // its values.
    await page.goBack();
    await screen.getByRole("button", { name: "Jetzt reservieren" }).click();
    await screen.locator("#btn__reserve").click();
    await screen.getByText("An diese Adresse können wir nicht schreiben.").waitFor();
    await screen.locator("[name=email]").fill("mia@example.org");
    await screen.locator("[name=email]").press("Enter");

    await screen.getByRole("heading", { name: "Danke für Ihre Reservierung!" }).waitFor();
    await page.picture(`reservation-thanks-${host}`);
    expect(await seriousBarriers(page)).toEqual([]);
    expect(await countOn(page, "reservation")()).toBe("");
    // The lists must be equally long, so the refused attempt has sent no mail.
    expect(await mails()).toMatchObject([{ to: "mia@example.org" }]);

    // Back must lead to the basket, not to the form that was already sent.
    await page.goBack();
    await page.waitForURL(/reservation$/);
    expect(page.complaints).toEqual([]);
  },
);
