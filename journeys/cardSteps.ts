import type { Page } from "playwright-core";
import { expect } from "vitest";

/* What the journeys of the price card and of the onboarding do on a German page. */

export const field = (page: Page, name: string) => page.locator(`input[name=${name}]`);

/** Waits until a page is there and the one before has slid away. */
export async function arriveAt(page: Page, heading: string) {
  await page.getByRole("heading", { name: heading, exact: true }).first().waitFor();
  await expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);
}

/** Presses a button, or with "link" a link, and waits for the page that it leads to. */
export async function goOn(page: Page, name: string, heading: string, role: "button" | "link" = "button") {
  await page.getByRole(role, { name, exact: true }).first().click();
  await arriveAt(page, heading);
}

export async function enter(page: Page, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

export const newLogin = {
  userid: "neu@example.org",
  password: "long enough",
  passwordConfirmation: "long enough",
};

/** Nora Nolte's day of birth begins earlier in Berlin than in Vienna. */
export async function enterNora(page: Page) {
  await page.getByRole("radio", { name: "Frau" }).check();
  await page.getByLabel("Tag", { exact: true }).fill("28");
  await page.getByLabel("Monat", { exact: true }).selectOption("September");
  await page.getByLabel("Jahr", { exact: true }).fill("1980");
  await enter(page, { firstname: "Nora", lastname: "Nolte", street: "Elbweg", streetNumber: "3" });
  await enter(page, { postalcode: "01067", town: "Dresden", phone: "035112345" });
}

/** Sends the form on the page with its terms accepted. */
export async function acceptAndSend(page: Page) {
  await field(page, "acceptedAgb").check();
  await page.locator("form:has([name=acceptedAgb]) .btn--action").click();
}

export async function closeDialog(page: Page, text: string) {
  await page.getByRole("dialog").getByText(text).first().waitFor();
  await page.keyboard.press("Escape");
}
