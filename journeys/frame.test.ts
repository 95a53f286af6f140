/*
 * Follows customers through the frame of the shop: menu, logo, way back, scroll position and the
 * page shown during an outage. Several tests run on more than one host, so the same steps must
 * work in the browser, in the phone app and, for the menu, on a page from the server. Outages are
 * switched on and off with failWith, where 0 ends them. Because screens slide over each other,
 * many steps wait for the old screen to go before the next one begins.
 */
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open, failWith } = startJourney();

it.each([
  ["the browser", "at.dornvale.localhost", "/"],
  ["the phone app", "m.at.dornvale.localhost", "/app/"],
  ["a page from the server", "ssr.at.dornvale.localhost", "/"],
])("leads through the shop by menu, logo and the way back in %s", async (_name, host, path) => {
  const page = await open(at(host, path));
  const menu = page.getByRole("navigation");
  // While one screen slides over another, both match; last() then takes the later one in the
  // document.
  const screens = page.locator(".transition-group__content");

  await page.getByRole("button", { name: "Menü" }).click();
  await menu.getByText("Merkzettel (0)").waitFor();
  await page.picture(`menu ${host}`);
  await page.keyboard.press("Escape");
  await menu.waitFor({ state: "hidden" });

  await page.getByRole("button", { name: "Menü" }).click();
  await menu.getByText("Alle Produkte").click();
  await menu.waitFor({ state: "hidden" });
  await screens.last().getByText("Wohnzimmer").click();
  await screens.last().getByText("Sofas").waitFor();
  await page.goBack();
  await screens.last().getByText("Schlafzimmer").waitFor();
  // The screen that was left must be taken out, not just covered.
  await expect.poll(() => screens.count()).toBe(1);

  await page.getByRole("link", { name: "Startseite" }).first().click();
  await expect.poll(() => page.url()).toMatch(/\/$/);
  expect(page.complaints).toEqual([]);
});

it("shows a page again where the customer left it", async () => {
  const page = await open(at("at.dornvale.localhost", "/kategorien/"));
  const category = page.getByText("Kinderzimmer");
  await category.scrollIntoViewIfNeeded();
  // Measured after the scrolling, because the box is relative to the window. Coming back must give
  // the same position and size.
  const place = await category.boundingBox();
  await category.click();
  // Going back only starts once the list has left; otherwise its old element could be measured in
  // the middle of the change.
  await page.getByText("Wohnzimmer").waitFor({ state: "detached" });
  await page.goBack();
  await expect.poll(() => category.boundingBox()).toEqual(place);
});

it("shows the top of a page that a link from outside opens in the phone app", async () => {
  const page = await open(at("m.at.dornvale.localhost", "/app/#/kategorien/"));
  // Scrolls down first: on a page that was still at its top, a 0 at the end would prove nothing.
  await page.getByText("Dekoration").scrollIntoViewIfNeeded();
  // Sets the address itself instead of calling the shop's History, as a link from outside would.
  await page.evaluate(() => {
    location.hash = "/c/agb";
  });
  const scrolled = () =>
    page
      .locator(".content-children")
      .last()
      .evaluate((screen) => screen.scrollTop);
  await page.getByRole("heading", { name: "Geschäftsbedingungen" }).first().waitFor();
  await expect.poll(scrolled).toBe(0);
});

it.each([
  ["the browser", "at.dornvale.localhost", "/"],
  ["the phone app", "m.at.dornvale.localhost", "/app/"],
])("takes customers in again after an outage that met them in %s", async (_name, host, path) => {
  const page = await open(at(host, path));
  const menuButton = page.getByRole("button", { name: "Menü" });
  const sorry = page.getByRole("heading", { name: "Wir sind in Kürze wieder da!" });
  await menuButton.click();
  await page.getByText("Geschäftsbedingungen").waitFor();
  // The clock is taken over before the outage begins, so that timers started during it follow
  // fastForward.
  await page.clock.install();

  await failWith(503);
  // Not by a tap: a request still under way may have met the outage and taken the menu away.
  await page.evaluate(() => globalThis.vokCore.History?.push("/c/agb"));
  await sorry.waitFor();
  await expect.poll(() => menuButton.count()).toBe(0);
  // The outage lasts beyond these eleven seconds, so a new try within them fails as well. Only the
  // second eleven seconds meet a back end that answers.
  await page.clock.fastForward(11_000);

  await failWith(0);
  await page.clock.fastForward(11_000);
  await menuButton.waitFor();
  // The page from before the outage must also come back with its menu and without the apology.
  await page.goBack();
  await menuButton.waitFor();
  expect(await sorry.count()).toBe(0);
});

it("loads the menu when it is opened after all", async () => {
  // Set before the page is opened, so that the first request for the menu's content fails. It ends
  // before the button is pressed, which leaves the opening of the menu to load it.
  await failWith(500, "/navigation/cms");
  const page = await open(at("at.dornvale.localhost"));
  await page.getByRole("button", { name: "Menü" }).waitFor();
  await failWith(0);
  await page.getByRole("button", { name: "Menü" }).click();
  await page.getByText("Merkzettel (0)").waitFor();
});
