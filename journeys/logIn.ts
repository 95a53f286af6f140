import type { Page } from "playwright-core";

/** Fills and sends the login form that a page of a German-speaking shop shows. */
export async function logIn(page: Page, name = "mia", password = `${name}-sandbox-1`) {
  await page.getByRole("textbox", { name: /^E-Mail/ }).fill(`${name}@example.org`);
  await page.getByLabel(/^Passwort ?\*/).fill(password);
  await page.locator("form").getByRole("button", { name: "Anmelden" }).click();
}
