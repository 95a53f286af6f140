/*
 * Leads customers through their account in a browser against the sandbox shop: registering,
 * logging in and out, addresses, personal data, passwords and the newsletter. Each test opens a
 * page, mostly logs in by the form, and then waits for headings, dialogs or field values before it
 * goes on, since pages slide and data arrives late. Several tests look past the screen as well,
 * into the store, the browser's storage, the sent mails and the tracking records, to prove that
 * nothing of a customer stays or leaks.
 */
import { samples } from "@sandbox/data/samples";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { fillBasket, searchPlace, shownPage } from "./basketSteps";
import { startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith, mails } = startJourney();

/**
 * Exact, because a part of the name would do otherwise: Meine Preiskarte of a customer would pass
 * for the Preiskarte that a stranger sees.
 */
const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true }).waitFor();
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();
/**
 * While pages slide, the one being left is still in the document; the field of the new page comes
 * last.
 */
const input = (page: Page, name: string) => page.locator(`input[name=${name}]`).last();
/**
 * Takes the closing line of the first mail in the list, which the tests below use as a link, a
 * code or a password. Without a mail it is empty.
 */
const lastMailed = async () => (await mails())[0]?.text.split("\n").at(-1) ?? "";

/** Waits until the page before has slid away. */
async function follow(page: Page, name: string) {
  await page.getByRole("link", { name, exact: true }).first().click();
  await expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);
}

/**
 * Waits for the text first, as Escape would go nowhere before the dialog is there. It does not
 * wait for the dialog to close.
 */
async function dismiss(page: Page, text: string) {
  await page.getByRole("dialog").getByText(text).waitFor();
  await page.keyboard.press("Escape");
}

/**
 * Changes the page inside the running app. A real navigation could load the app afresh and empty
 * the store, whose contents the tests want to carry from page to page.
 */
const goTo = (page: Page, path: string) =>
  page.evaluate((target) => globalThis.vokCore.History?.push(target), path);

/** All that the page and the device hold, which the next customer could come upon. */
const held = (page: Page) =>
  page.evaluate(() => JSON.stringify([globalThis.reduxStore?.getState(), localStorage, sessionStorage]));

async function openAccount(name = "mia") {
  const page = await open(at("localhost", "/account"));
  await logIn(page, name);
  await heading(page, "Mein Konto");
  return page;
}

it.each([
  ["localhost", "/account/personaldata"],
  ["ssr.at.pellaro.localhost", "/account"],
  ["m.localhost", "/app/#/account"],
])("registers, logs in and leaves nothing behind at %s", async (host, path) => {
  const page = await open(at(host, path));
  // No such account exists yet, so this login is refused. The button to register is then pressed
  // without typing again: the form has to keep the address and the password through the dialog.
  await logIn(page, "neu", "long enough");
  await dismiss(page, "kennen wir nicht");
  await page.getByRole("button", { name: /registrieren/i }).click();
  await dismiss(page, "Ihr Konto ist angelegt");
  expect(await seriousBarriers(page)).toEqual([]);

  await logIn(page, "neu", "long enough");
  await heading(page, "Mein Konto");
  // The login must outlast a fresh start of the app, not just live in the memory of the page.
  await page.reload();
  await heading(page, "Mein Konto");
  expect(await seriousBarriers(page)).toEqual([]);

  await page.getByRole("link", { name: "Abmelden" }).click();
  await heading(page, "Anmelden");
  // Waiting for the login heading comes first, because the store still holds the customer until
  // the logout is through.
  expect(await held(page)).not.toMatch(/neu@example|long enough/);
  expect(page.complaints).toEqual([]);
});

it("shows nothing of one customer to the next, after a restart and in a second tab", async () => {
  const page = await open(at("m.localhost", "/app/#/account"));
  await logIn(page, "paul");
  await heading(page, "Mein Konto");
  await goTo(page, "/tarifo");
  await heading(page, "Meine Preiskarte");
  // Ends the sessions behind the page's back: the app knows nothing of it and still holds Paul's
  // data. The reload has to discover it, which shows as Preiskarte in place of Meine Preiskarte.
  await page.request.delete(at("localhost", "/sandbox/sessions"));
  await page.reload();
  await heading(page, "Preiskarte");
  await goTo(page, "/account");
  await logIn(page);
  await heading(page, "Mein Konto");
  expect(await held(page)).not.toMatch(/paul@|1234567890123/);

  // Gives Mia a trace besides her address, the product code in the wish list, so that the last
  // check of this test has something to miss.
  await fillBasket(page, `wishlist/add/${samples.parcel}`);
  await goTo(page, "/wishlist");
  await shownPage(page).getByText("Alles entfernen").waitFor();
  await goTo(page, "/newsletter");
  await expect.poll(() => input(page, "email").inputValue()).toBe("mia@example.org");
  // A page of the same context shares cookies and localStorage with the first tab, as two tabs of
  // one browser do.
  const secondTab = await page.context().newPage();
  await secondTab.goto(at("m.localhost", "/app/#/account"));
  await secondTab.getByRole("link", { name: "Abmelden" }).click();
  await heading(secondTab, "Anmelden");
  await logIn(secondTab, "paul");
  // The first tab is neither reloaded nor clicked. Its newsletter form has to change from Mia to
  // Paul by itself, and her wish list has to be gone from its store.
  await expect.poll(() => input(page, "email").inputValue()).toBe("paul@example.org");
  expect(await held(page)).not.toMatch(new RegExp(`mia@|${samples.parcel}`));
});

it("tells of a failed logout, and does not let the customer back in", async () => {
  const page = await openAccount();
  await failWith(400, "logout");
  await press(page, "Abmelden");
  await dismiss(page, "schiefgegangen");
  // Lifted before the reload, so that the logout sent then can succeed.
  await failWith(0);

  // The wait is set up together with the reload; begun afterwards, it could miss a logout request
  // that was answered while the page was loading.
  await Promise.all([page.waitForResponse(/logout/), page.reload()]);
  await heading(page, "Anmelden");
  // A second reload shows that the session has really ended. The login heading alone could also
  // come from an app that merely hides a session still alive.
  await page.reload();
  await heading(page, "Anmelden");
});

// Without script the browser sends the form itself, and a form sent by GET would write its fields
// into the address. With script, the typed text is a property of the field, so it turns up in the
// markup only if the app copies it into an attribute.
it("keeps a typed password out of the markup, and out of the address before the script has come", async () => {
  const page = await open(at("ssr.de.dornvale.localhost", "/account"), { javaScriptEnabled: false });
  await input(page, "password").fill("a secret");
  await input(page, "password").press("Enter");
  expect(page.url()).not.toContain("secret");

  const running = await open(at("localhost", "/account"));
  await input(running, "password").fill("a secret");
  expect(await running.content()).not.toContain("a secret");
});

it.each(["/newsletter", "/account/passwordforgot"])(
  "keeps an e-mail address typed at %s out of the page's address before the script has come",
  async (path) => {
    const page = await open(at("ssr.de.dornvale.localhost", path), { javaScriptEnabled: false });
    await input(page, "email").fill("mia@example.org");
    await input(page, "email").press("Enter");
    expect(page.url()).not.toContain("mia");
  },
);

it("leads to the login when the session has run out", async () => {
  const page = await openAccount();
  await page.context().clearCookies();
  // Not by its link: an answer that is still on its way may have led there already.
  await page.evaluate(() => window.vokCore?.History?.push("/account/addresses"));
  await heading(page, "Anmelden");
});

it.each([
  ["localhost", "/account"],
  ["m.localhost", "/app/#/account"],
])("tells customers at %s that their login could not be renewed", async (host, path) => {
  const page = await open(at(host, path));
  await logIn(page);
  await heading(page, "Mein Konto");
  // Plants a token that is out of date together with a refresh token that has been used up. The
  // app meets both at the reload and must say that the customer was logged out, not just show the
  // login.
  await page.evaluate(() =>
    localStorage.setItem("OauthToken", JSON.stringify({ access_token: "old", refresh_token: "used" })),
  );
  await page.reload();
  await dismiss(page, "abgemeldet");
  await heading(page, "Anmelden");
});

it("forgets card, orders and a form that is being left when the session has run out", async () => {
  const page = await open(at("m.localhost", "/app/#/account"));
  const go = (path: string) => page.evaluate((path) => globalThis.vokCore.History?.push(path), path);
  // Stands in for the outer function of that name within this test and leaves sessionStorage
  // aside.
  const held = () => page.evaluate(() => JSON.stringify([globalThis.reduxStore?.getState(), localStorage]));
  await logIn(page, "paul");
  await heading(page, "Mein Konto");
  await follow(page, "Meine Bestellungen");
  // The orders must have reached the store before the session ends; otherwise their absence at the
  // end would prove nothing.
  await expect.poll(held).toMatch(/tfNr/);

  await fillBasket(page, "reservation/addproduct", { productCode: samples.parcel });
  await go("/reservation");
  await shownPage(page).getByRole("button", { name: "Filiale auswählen" }).click();
  await searchPlace(page, "Dresden");
  await shownPage(page).getByRole("button", { name: "Dresden" }).first().click();
  await shownPage(page).getByRole("button", { name: "Jetzt reservieren" }).click();
  await input(page, "firstname").fill("Paulchen");

  // The reservation form is half filled at this moment. Going on to the account takes it off the
  // screen just as the missing session is noticed, so its contents could still be put back into
  // the store.
  await page.context().clearCookies();
  await go("/account");
  await heading(page, "Anmelden");
  // The form is gone for good only when its page has slid away, so the store is read after that.
  await expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);
  // With the g flag match lists every remnant, and null stands for none; a failure therefore names
  // what was left behind.
  expect((await held()).match(/Paulchen|paul@example|Elbweg|1234567890123/g)).toBeNull();
});

it("keeps an address book with its defaults", async () => {
  const page = await openAccount("paul");
  await follow(page, "Adressbuch");
  const card = (street: string) => page.getByRole("group", { name: new RegExp(street) });
  // This address lies in another country, as its form says further down, so it cannot be chosen as
  // a default, and its town stays locked.
  expect(await card("Vrtna").getByRole("radio").first().isDisabled()).toBe(true);
  expect(await seriousBarriers(page)).toEqual([]);

  await card("Vrtna").getByRole("link", { name: "Bearbeiten" }).click();
  await page.locator("form").getByText("liegt in einem anderen Land").waitFor();
  expect(await input(page, "town").isDisabled()).toBe(true);
  const title = page.locator("select[name=title]").last();
  // Browsers may dim a disabled select, which would make its text hard to read; the style has to
  // prevent that.
  expect(await title.evaluate((field) => getComputedStyle(field).opacity)).toBe("1");
  expect(await seriousBarriers(page)).toEqual([]);
  await page.goBack();

  await follow(page, "Neue Adresse anlegen");
  await page.getByRole("radio", { name: "Frau" }).check();
  const address = {
    firstname: "Oma",
    lastname: "Preis",
    street: "Lindenweg",
    streetNumber: "3",
    postalcode: "99999",
    town: "Pirna",
    phone1: "0350112345",
    email: "oma@example.org",
  };
  for (const [name, value] of Object.entries(address)) await input(page, name).fill(value);
  // On a screen 320 pixels wide the five digits must still fit: a field whose content is wider
  // than itself has a scrollWidth above its clientWidth, and the difference would not be 0.
  await page.setViewportSize({ width: 320, height: 700 });
  const hidden = ({ scrollWidth, clientWidth }: HTMLElement) => scrollWidth - clientWidth;
  expect(await input(page, "postalcode").evaluate(hidden)).toBe(0);
  // 99999 has the form of a postal code and is refused as unknown. The other fields must keep
  // their values, as just this one is filled again.
  await press(page, "Speichern");
  await page.getByText("Diese Postleitzahl kennen wir nicht.").waitFor();
  expect(await seriousBarriers(page)).toEqual([]);
  await input(page, "postalcode").fill("01796");
  await input(page, "postalcode").press("Enter");

  const delivery = card("Lindenweg 3").getByRole("radio", { name: "Lieferadresse" });
  // A click and a poll instead of check(), which demands the mark right after its click, while
  // this one may appear later.
  await delivery.click();
  await expect.poll(() => delivery.isChecked()).toBe(true);
  expect(await card("Elbweg").getByRole("radio", { name: "Rechnungsadresse" }).isChecked()).toBe(true);

  await card("Lindenweg").getByRole("link", { name: "Bearbeiten" }).click();
  await heading(page, "Adresse bearbeiten");
  // After a reload the form can no longer take the address from the list and has to fetch it by
  // itself.
  await page.reload();
  await input(page, "streetNumber").fill("4");
  await press(page, "Speichern");
  expect(await card("Lindenweg 4").getByRole("radio", { name: "Lieferadresse" }).isChecked()).toBe(true);
  expect(page.complaints).toEqual([]);
});

// Midnight of 23 November in Tokyo is 15:00 of the 22nd in UTC. A birthday that passes through a
// point in time would thus be stored a day early.
it("saves personal data with their birthday and a company without tax number, after a refused alias", async () => {
  const page = await open(at("m.at.dornvale.localhost", "/app/#/account"), { timezoneId: "Asia/Tokyo" });
  await logIn(page, "eva");
  await heading(page, "Mein Konto");
  await page.goto(at("m.at.dornvale.localhost", "/app/#/account/personaldata"));
  // Typing begins when the stored data has arrived, or it could be overwritten.
  await expect.poll(() => input(page, "alias").inputValue()).toBe("Eva");
  await input(page, "alias").fill("Mia");
  await input(page, "streetNumber").fill("7");
  await input(page, "streetNumber").press("Enter");
  await page.getByText("Diesen Namen verwendet schon jemand.").waitFor();
  await input(page, "alias").fill("");
  await input(page, "alias").press("Enter");
  await heading(page, "Mein Konto");

  // Asks the back end with the page's own cookies, so the answer is what was saved and not what
  // the form still shows.
  const stored = (path: string) =>
    page.evaluate(async (path) => (await (await fetch(`/m/mobile/at/v1/account/${path}`)).json()).data, path);
  expect(await stored("addresses/defaultAddress")).toMatchObject({
    dateOfBirth: "23.11.1991",
    streetNumber: "7",
    company: "Edler Text",
  });
  expect(await stored("currentUser")).toMatchObject({ alias: "" });
});

it("changes e-mail address and password", async () => {
  const page = await openAccount();
  await follow(page, "E-Mail und Passwort");
  // This address belongs to Paul, so the change is refused before a free one is tried.
  await input(page, "email").fill("paul@example.org");
  await press(page, "E-Mail-Adresse ändern");
  await dismiss(page, "gibt es schon ein Konto");
  await input(page, "email").fill("maria@example.org");
  await press(page, "E-Mail-Adresse ändern");
  await dismiss(page, "Ab sofort melden Sie sich");

  await follow(page, "E-Mail und Passwort");
  await page.getByText("maria@example.org").waitFor();
  for (const name of ["password", "passwordrepeat"]) await input(page, name).fill("a new secret");
  await press(page, "Passwort ändern");
  await dismiss(page, "Ihr neues Passwort gilt");
  await press(page, "Abmelden");
  await heading(page, "Anmelden");
  // Until the old page has slid away, the document may hold two pages, and the login could be
  // typed into the wrong one.
  await expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);
  await logIn(page, "maria", "a new secret");
  await heading(page, "Mein Konto");
});

it.each(["localhost", "ssr.de.dornvale.localhost"])(
  "sets a new password by a link that only the back end sees, at %s",
  async (host) => {
    const page = await open(at(host, "/account/passwordforgot"));
    await input(page, "email").fill("mia@example.org");
    await press(page, "E-Mail anfordern");
    await dismiss(page, "einen Link geschickt");

    const link = new URL(await lastMailed());
    // Sets the host under test and leaves the port of the link as it is.
    link.hostname = host;
    // An empty fallback would be found in every text and make the search below fail for the wrong
    // reason.
    const token = link.searchParams.get("token") ?? "no token";
    const referrers: string[] = [];
    // Listens before the link is opened, so that the requests for scripts, pictures and tracking
    // that the page sends are heard from the first one on.
    page.on("request", (request) => referrers.push(request.headers().referer ?? ""));
    const answer = (await (await page.goto(link.href))?.text()) ?? "";
    // The rendered hosts send their store along in the markup, so there the raw answer could give
    // the token away before any script runs.
    expect(answer.includes("__PRELOADED_STATE__")).toBe(host.startsWith("ssr."));
    await page.getByText("mia@example.org").waitFor();
    const readable = [
      answer,
      page.url(),
      await page.content(),
      await page.evaluate(() => JSON.stringify(globalThis.reduxStore?.getState())),
    ];
    for (const name of ["password", "passwordConfirmation"]) await input(page, name).fill("a new secret");
    await page
      .locator("form")
      .getByRole("button", { name: /Passwort/ })
      .last()
      .click();
    await heading(page, "Mein Konto");

    // Fetched after the new password has been accepted, so the records cover the whole way. The
    // filter keeps the offending texts, and a failure shows them.
    const tracked = await (await fetch(at("localhost", "/sandbox/tracking/records"))).text();
    expect(
      [...readable, ...referrers, tracked].filter(
        (text) => text.includes(token) || text.includes("a new secret"),
      ),
    ).toEqual([]);
    expect(page.complaints).toEqual([]);
    // The same link a second time: it was used up by the change.
    await page.goto(link.href);
    await heading(page, "Dieser Link ist abgelaufen");
  },
);

it("gets a new password by a code in the phone app", async () => {
  const page = await open(at("m.localhost", "/app/#/account"));
  await follow(page, "Passwort vergessen?");
  await heading(page, "Passwort vergessen");
  await input(page, "email").fill("mia@example.org");
  await press(page, "E-Mail anfordern");
  await input(page, "randomStr").fill("1");
  await page.keyboard.press("Enter");
  await page.getByText("Dieser Code stimmt nicht").waitFor();
  await input(page, "randomStr").fill(await lastMailed());
  await page.keyboard.press("Enter");
  await press(page, "Zur Anmeldung");
  // The login has taken the place of the success, so the way back does not run in a circle.
  await heading(page, "Anmelden");
  await page.goBack();
  await input(page, "randomStr").waitFor();
  await page.goForward();
  // Reads the mails again, since the password comes in a later mail than the code.
  await logIn(page, "mia", await lastMailed());
  await heading(page, "Mein Konto");
});

it("subscribes to the newsletter", async () => {
  const page = await openAccount();
  await follow(page, "Newsletter");
  await heading(page, "Newsletter");
  await expect.poll(() => input(page, "email").inputValue()).toBe("mia@example.org");
  // An address without a dot in its domain is stopped in the form itself, before any dialog opens.
  await input(page, "email").fill("mia@home");
  await press(page, "Newsletter abonnieren");
  await page.locator("form").getByText("unvollständig").waitFor();
  await input(page, "email").fill("mia@example.org");
  await press(page, "Newsletter abonnieren");
  await dismiss(page, "Fast geschafft");

  await page.goto(await lastMailed());
  await press(page, "Zu meinem Konto");
  await heading(page, "Mein Konto");
});
