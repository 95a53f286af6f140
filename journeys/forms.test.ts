/*
 * Drives the forms of a sandbox page: an address sent by keyboard alone, two logins, the editing
 * of texts in place, and a captcha. Most checks find a form by the name of its region, because the
 * forms share one page and some labels occur in more than one of them. The helpers logIn and tabTo
 * do the typing and the walking; neither looks at what the form makes of it, so the tests wait for
 * the outcome themselves.
 */
import type { Locator } from "playwright-core";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open } = startJourney();

const openForms = (host = "localhost") => open(at(host, "/sandbox/forms"));

it("sends an address by keyboard alone", async () => {
  const page = await openForms("cz.dornvale.localhost");
  const address = page.getByRole("region", { name: "Address" });
  const field = (name: string | RegExp) => address.getByRole("textbox", { name });

  // The form is first sent empty, so that the message for a required field appears before anything
  // is filled in.
  await tabTo(page, address.getByRole("button", { name: "Save" }));
  await page.keyboard.press("Enter");
  await address.getByText("Please enter your first name.").waitFor();

  // The salutation lies before the button, so the way goes backwards. Without exact, "Pan" would
  // also match longer names that contain it.
  await tabTo(page, address.getByRole("radio", { name: "Pan", exact: true }), "Shift+Tab");
  await page.keyboard.press("Space");
  await tabTo(page, field("First name"));
  await page.keyboard.type("Jan");
  await tabTo(page, field("Last name"));
  await page.keyboard.type("Muster");
  await tabTo(page, address.getByRole("checkbox", { name: "Buy as a company" }));
  await page.keyboard.press("Space");
  await tabTo(page, field("Company"));
  await page.keyboard.type("Muster Design");
  await tabTo(page, field("VAT number"));
  await page.keyboard.type("12345678");
  await tabTo(page, field(/^Street/));
  await page.keyboard.type("Dlouhá");
  // A single Tab has to lead from the street to its number. If another field came between, "12"
  // would not arrive in streetNumber below.
  await page.keyboard.press("Tab");
  await page.keyboard.type("12");
  await tabTo(page, field(/^Postal code/));
  await page.keyboard.type("11000");
  await page.keyboard.press("Tab");
  await page.keyboard.type("Praha");
  await tabTo(page, address.getByRole("combobox", { name: "Country" }));
  // On a focused select the arrow key changes the choice without a mouse; the result below expects
  // CZ.
  await page.keyboard.press("ArrowDown");
  await tabTo(page, address.getByRole("button", { name: "Save" }));
  await page.keyboard.press("Enter");

  // The form's status holds the sent values as JSON. Only the fields named here are compared. The
  // one VAT number typed goes out as the IC entry, while the DIC entry stays in the list with an
  // empty number.
  expect(JSON.parse(await address.getByRole("status").innerText())).toMatchObject({
    gender: "MALE",
    firstname: "Jan",
    street: "Dlouhá",
    streetNumber: "12",
    postalcode: "11000",
    town: "Praha",
    country: "CZ",
    company: "Muster Design",
    salesTaxNumbers: [
      { type: "IC", number: "12345678" },
      { type: "DIC", number: "" },
    ],
  });
  expect(page.complaints).toEqual([]);
});

it("opens the phone keyboard that fits the field", async () => {
  const page = await openForms();
  // An inputmode takes precedence over the type when a phone picks its keyboard, so the type is
  // read only where no inputmode is set.
  const keyboardOf = (input: Locator) =>
    input.evaluate((element) => element.getAttribute("inputmode") ?? element.getAttribute("type"));

  for (const form of ["The app's login", "The shared package's login"]) {
    const email = page.getByRole("region", { name: form }).getByRole("textbox", { name: /^E-Mail-Adresse/ });
    expect(await keyboardOf(email)).toBe("email");
  }
  const address = page.getByRole("region", { name: "Address" });
  for (const name of [/^PLZ/, "Telefonnummer"]) {
    expect(await keyboardOf(address.getByRole("textbox", { name }))).toBe("tel");
  }
});

it.each(["The app's login", "The shared package's login"])("logs in with %s", async (name) => {
  const page = await openForms();
  await logIn(page, name, "mia@example.org", "guessed");
  await page.getByText("Diese Kombination aus E-Mail-Adresse und Passwort kennen wir nicht.").waitFor();
  // The app tells it in a dialog.
  await page.keyboard.press("Escape");

  await logIn(page, name, "mia@example.org", "mia-sandbox-1");
  await page.getByText("Logged in as mia@example.org").waitFor();
  // The login has to outlast the page's memory, so it is looked for again after a reload.
  await page.reload();
  await page.getByText("Logged in as mia@example.org").waitFor();
});

it.each([
  ["the app", "mobile.account.newsletter.text"],
  ["the shared package", "shared.ratings.help.rate"],
])("lets an editor change a text of %s where it stands", async (_package, code) => {
  const page = await openForms();
  await logIn(page, "The app's login", "eva@example.org", "eva-sandbox-1");
  await page.getByRole("button", { name: `Message-Key: ${code}` }).click();
  const dialog = page.getByRole("dialog", { name: code });
  // Both the link and the image have addresses that start at the root. On the page only the link's
  // text is visible, as the image has an empty alt.
  const text = `Neu geschrieben: <a href="/cms/page/agb">${code}</a><img src="/resources/images/a.png" alt="">`;
  await dialog.getByRole("textbox").fill(text);

  // The page loads anew once the back end's caches are fresh, which the app asks for every ten seconds.
  await page.clock.install();
  // Moves the page's clock on by ten seconds five times a second, so the test needn't wait in real
  // time. A call may fail while the page is loading anew; that is swallowed, and the next one
  // tries again.
  const waiting = setInterval(() => page.clock.fastForward(10_000).catch(() => undefined), 200);
  // The wait for the load is set up before the click, so that a quick reload isn't overlooked. The
  // timer is stopped even if one of the two fails.
  await Promise.all([
    page.waitForEvent("load"),
    dialog.getByRole("button", { name: "Text speichern" }).click(),
  ]).finally(() => clearInterval(waiting));
  await page.getByText(`Neu geschrieben: ${code}`, { exact: true }).waitFor();

  // What the page shows is rewritten, and would be saved like that for everybody.
  await page.getByRole("button", { name: `Message-Key: ${code}` }).click();
  // The field has to hold exactly what was typed, with both addresses unchanged.
  await expect.poll(() => dialog.getByRole("textbox").inputValue()).toBe(text);
});

it("tells a form how its captcha ends", async () => {
  const page = await openForms();
  const captcha = page.getByRole("region", { name: "Captcha" });
  // The outcomes follow each other on the same page, so the captcha must be usable again after it
  // has passed, expired or failed.
  for (const [outcome, message] of [
    ["passes", "passed with"],
    ["passes, then expires", "expired"],
    ["has no connection", "Da ist etwas schiefgegangen"],
  ] as const) {
    await captcha.getByRole("combobox").selectOption(outcome);
    await captcha.getByRole("button", { name: "Check" }).click();
    await page.getByText(message).waitFor();
  }
});

it.each(["localhost", "at.pellaro.localhost", "at.sandrik.localhost"])(
  "can be read and used by everybody at %s",
  async (host) => {
    const page = await openForms(host);
    for (const width of [360, 768, 1200]) {
      await page.setViewportSize({ width, height: 900 });
      await page.getByRole("heading", { name: "Captcha" }).waitFor();
      expect(await seriousBarriers(page)).toEqual([]);
      // Nothing may stick out sideways: at a width of 360, a box that reaches to 380 would make
      // this 380.
      expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width);
      await page.picture(`forms-${host}-${width}`);
    }
  },
);

/**
 * Finds the form by its region, since both logins have the same labels. The patterns match only
 * the start of a label, so something may follow it. Because fill replaces what is in a field, a
 * second try after a refused one needs no clearing. The call returns after the click, before any
 * answer.
 */
async function logIn(page: ShopPage, form: string, email: string, password: string) {
  const login = page.getByRole("region", { name: form });
  await login.getByRole("textbox", { name: /^E-Mail-Adresse/ }).fill(email);
  await login.getByRole("textbox", { name: /^Passwort/ }).fill(password);
  await login.getByRole("button", { name: "Anmelden" }).click();
}

/** Moves the focus like a customer without a mouse; fails when the element can't be reached. */
async function tabTo(page: ShopPage, element: Locator, key = "Tab") {
  // The key is pressed before the focus is compared, so an element that already has the focus
  // isn't accepted without a step. Forty steps are the limit; otherwise a focus that goes round in
  // circles would never end the loop.
  for (let presses = 0; presses < 40; presses += 1) {
    await page.keyboard.press(key);
    if (await element.evaluate((target) => target === document.activeElement)) return;
  }
  throw new Error(`The keyboard does not reach ${element}`);
}
