/*
 * Checks what happens when customers are faster than the back end: they go back, send again, write
 * another message or log in while an answer is under way. Requests or answers are caught by routes
 * and let go at a chosen moment, which makes such overlaps repeatable. In sendForm and the test of
 * the messages the request itself waits, so the back end hasn't seen it yet. In openWithLate the
 * back end has already answered and only the delivery waits, so that answer is out of date when it
 * arrives.
 */
import { samples } from "@sandbox/data/samples";
import type { Route } from "playwright-core";
import { expect, it } from "vitest";
import { countOn, shownPage } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import { settings } from "./checkoutSteps";
import { logIn } from "./logIn";

const { at, open, failWith, mails } = startJourney();

/**
 * Two screens are in the page during a slide. Waiting for one keeps later steps from touching the
 * screen that leaves.
 */
const slidAway = (page: ShopPage) =>
  expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);

/** Opens a form of the shop, sends it with Enter, and hands out the request instead of an answer. */
async function sendForm(setting: keyof typeof settings, path: string, values: Record<string, string>) {
  const [host, prefix] = settings[setting];
  // Starts in the cart and goes to the form within the shop, so that one step back leads to the
  // cart without loading the page anew.
  const page = await open(at(host, `${prefix}/cart`));
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  await page.evaluate((path) => globalThis.vokCore.History?.push(path), path);
  await slidAway(page);

  const held: Route[] = [];
  await page.route(/\/(login|subscribe|forgotPassword|requestToken)\b/, (route) => {
    // Only the sending is held. Other requests to matching addresses go on, as the form may need
    // them to appear at all.
    if (route.request().method() === "POST") held.push(route);
    else void route.fallback();
  });
  async function send() {
    // The fields are looked up at each sending, so send also works after the customer has left the
    // form and come back.
    const fields = Object.keys(values).map((name) => shownPage(page).locator(`input[name=${name}]`));
    for (const [place, value] of Object.values(values).entries()) await fields[place]?.fill(value);
    // Enter is pressed in the last field given: for a login with email and password, that is the
    // password.
    await fields.at(-1)?.press("Enter");
  }
  await send();
  // The request must have been caught before the caller goes on, or going back could come before
  // the sending.
  await expect.poll(() => held.length).toBe(1);
  return { page, held, send };
}

/** One dialog says it, and nothing lies under it or comes after it. */
async function expectOneDialog(page: ShopPage, text: string) {
  const dialog = page.locator("dialog[open]");
  await dialog.getByText(text).waitFor();
  expect(await dialog.count()).toBe(1);
  await page.keyboard.press("Escape");
  // Were a second dialog waiting behind the first, the count would not stay at 0 after Escape.
  await expect.poll(() => dialog.count()).toBe(0);
}

const incomplete = { email: "mia@home" };
const mia = { email: "mia@example.org" };

it.each([
  ["a refused field", "app", "/newsletter", incomplete, 0, "Diese E-Mail-Adresse ist unvollständig."],
  ["a refused field", "browser", "/newsletter", incomplete, 0, "Diese E-Mail-Adresse ist unvollständig."],
  ["a refused login", "app", "/account", { ...mia, password: "a guess" }, 0, "kennen wir nicht"],
  ["a failure", "app", "/account/passwordforgot", mia, 500, "Da ist etwas schiefgegangen."],
  ["a failure", "browser", "/account/passwordforgot", mia, 500, "Da ist etwas schiefgegangen."],
  ["a success", "app", "/newsletter", mia, 0, "Fast geschafft!"],
  ["a success", "browser", "/account/passwordforgot", mia, 0, "E-Mail ist unterwegs"],
] as const)("tells a customer who has gone back of %s, in the %s at %s", async (...row) => {
  const [, setting, path, values, status, text] = row;
  const { page, held } = await sendForm(setting, path, values);
  await page.goBack();
  await slidAway(page);
  // The failure is set while the request is still held, so it applies when the request goes on.
  // With status 0 the back end answers normally.
  await failWith(status, "Password");
  await held[0]?.continue();
  await expectOneDialog(page, text);
  // A late answer may open a dialog, but must not take the customer away from the cart.
  await page.waitForURL(/\/cart$/);
});

it.each(["app", "browser"] as const)(
  "sends nothing twice for a customer who comes back to the form in the %s, and shows what was refused",
  async (setting) => {
    const { page, held, send } = await sendForm(setting, "/newsletter", incomplete);
    await page.goBack();
    await slidAway(page);
    await page.goForward();
    await slidAway(page);
    // The second sending happens while the first is still held. The length of 1 at the end shows
    // that no further POST went out.
    await send();
    await held[0]?.continue();
    await expectOneDialog(page, "Diese E-Mail-Adresse ist unvollständig.");
    // Besides the dialog, the form itself has to show the refusal, although it was left and opened
    // again in between.
    await shownPage(page).locator("form").getByText("unvollständig").waitFor();
    expect(held).toHaveLength(1);
  },
);

it("sends the message that a customer writes while another one is on its way, and thanks for that", async () => {
  const page = await open(at("m.localhost", "/app/#/kontaktcenter/lob"));
  const shown = shownPage(page);
  const held: Route[] = [];
  // Holds the messages in the order they are sent: index 0 is the one for the table, index 1 the
  // one for the chair.
  await page.route(/contactcenter\/email/, (route) => held.push(route));
  async function write(message: string) {
    await shown.getByLabel("Ihre Nachricht").fill(message);
    await shown.getByRole("button", { name: "Weiter" }).click();
    await slidAway(page);
  }

  await write("Danke für den Tisch.");
  await shown.getByRole("radio", { name: "Per E-Mail" }).check();
  const person = { Vorname: "Ida", Nachname: "Gast", "E-Mail-Adresse": "ida@example.org" };
  for (const [name, value] of Object.entries(person)) await shown.getByRole("textbox", { name }).fill(value);
  await page.keyboard.press("Enter");
  await expect.poll(() => held.length).toBe(1);
  await page.goBack();
  await slidAway(page);
  await write("Danke für den Stuhl.");
  // Name and address aren't filled in again; the form has to keep them from the first message.
  await shown.getByRole("button", { name: "Senden" }).click();

  await held[0]?.continue();
  // The second request is looked for once the first may go on. The thanks must wait for it, so no
  // dialog may appear for the first one.
  await expect.poll(() => held.length).toBe(2);
  expect(await page.getByRole("dialog").count()).toBe(0);
  await held[1]?.continue();
  await shown.getByText("Danke für Ihre Nachricht").waitFor();
  const texts = (await mails()).map(({ text }) => text.split("\n")[0]);
  // Both messages must have gone out. They are sorted because the order of the mails isn't what is
  // checked here.
  expect(texts.sort()).toEqual(["Danke für den Stuhl.", "Danke für den Tisch."]);
});

/** Opens a page. The back end does at once what it is asked, but its first answer to one path comes late. */
async function openWithLate(latePath: RegExp, path: string) {
  // Opens a plain file of the same host first, so that the route stands before the shop makes its
  // first request.
  const page = await open(at("localhost", "/version.json"));
  const late: (() => Promise<void>)[] = [];
  let hasAnswered = false;
  await page.route(latePath, async (route) => {
    if (hasAnswered) return route.fallback();
    // Set before the first await, so that a second request that comes during the fetch isn't held
    // as well.
    hasAnswered = true;
    // Fetched at once and delivered later: the answer describes the state before whatever the test
    // does next.
    const response = await route.fetch();
    late.push(() => route.fulfill({ response }));
  });
  await page.goto(at("localhost", path));
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  // A screen whose file comes late has not asked yet.
  await expect.poll(() => late.length).toBe(1);
  return { page, arrive: async () => late[0]?.() };
}

const goTo = async (page: ShopPage, path: string) => {
  await page.evaluate((path) => globalThis.vokCore.History?.push(path), path);
  await slidAway(page);
};

const putIntoCart = (page: ShopPage) =>
  shownPage(page).getByRole("button", { name: "In den Warenkorb" }).first().click();

it("keeps a customer logged in when the answer of the start comes after their login", async () => {
  // The held answer was given before the login, so it knows nothing of it. Applied as it is, it
  // would log the customer out again.
  const { page, arrive } = await openWithLate(/initialSessionData/, "/account");
  await logIn(page);
  await page.locator(".accountoverview").waitFor();
  await arrive();
  await goTo(page, "/account/addresses");
  await shownPage(page).getByText("Mia").first().waitFor();
});

it("counts what was put into the cart while the cart was still loading", async () => {
  const { page, arrive } = await openWithLate(/cart\/content/, "/cart");
  await goTo(page, `/p/${samples.twoAxes}`);
  await putIntoCart(page);
  // The held content is from before the product was added. If it replaced the newer state, the
  // count would not be 1.
  await arrive();
  await page.getByRole("dialog").waitFor();
  await expect.poll(countOn(page, "cart")).toBe("1");
});
