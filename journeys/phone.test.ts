/*
 * Plays the app inside a simulated phone: the page at m.localhost holds the controls, and the app
 * runs in its #screen frame. The first two journeys use a control on the outer page and then look
 * for the effect in the frame, in its address or in the page's own messages. The last one opens
 * the app without the phone around it and reads its records in a second window.
 */
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open } = startJourney();

it("plays a phone beside the app's screen", async () => {
  const page = await open(at("m.localhost"), { viewport: { width: 1000, height: 900 }, isMobile: false });
  const screen = page.frameLocator("#screen");
  await screen.locator(".app-container").waitFor();
  // Looks the frame up anew at each call, so that polling sees the present address; it is
  // undefined as long as no frame's URL contains /app/.
  const address = () => page.frame({ url: /\/app\// })?.url();
  const start = address();

  await page.getByLabel("Open a link to the shop").fill("/wishlist?from=mail#top");
  await page.getByRole("button", { name: "Open" }).click();
  await expect.poll(address).toContain("/app/#/wishlist?from=mail#top");

  await page.getByRole("button", { name: "Back" }).click();
  await expect.poll(address).toBe(start);
  await page.getByText("Push registered").waitFor();

  await page.getByLabel("iPhone").check();
  await page.getByText("Cookies allowed for https://www.dornvale.example/").waitFor();
  await page.picture("phone");
});

it("offers new content and a newer app", async () => {
  const page = await open(at("m.localhost"), { viewport: { width: 1000, height: 900 }, isMobile: false });
  const screen = page.frameLocator("#screen");
  await screen.locator(".app-container").waitFor();

  await page.getByRole("button", { name: "New content" }).click();
  await page.getByRole("button", { name: "Open" }).click();
  await screen.getByRole("button", { name: "Jetzt aktualisieren" }).click();

  await page.getByRole("button", { name: "Newer app" }).click();
  // Listens before the click, since a popup that opened first would be missed.
  const store = page.waitForEvent("popup");
  await screen.getByRole("button", { name: "Zum Update" }).click();
  expect(new URL((await store).url()).pathname).toBe("/appstore");
  await screen.getByRole("button", { name: "Später" }).click();
  await screen.getByRole("dialog").waitFor({ state: "detached" });
  expect(page.complaints).toEqual([]);
});

it("hands the tag manager what happens in the app", async () => {
  const page = await open(at("m.localhost", "/app/"));
  await page.locator(".app-container").waitFor();
  // In a window of its own: the app hands its records over a moment later.
  const records = await open(at("m.localhost", "/sandbox/tracking"));
  await records.getByText("trackingAjaxSuccess").first().waitFor();
});
