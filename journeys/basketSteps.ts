import type { Page } from "playwright-core";

/** Puts something into a basket of the page's visitor, past the screens: `fillBasket(page, "cart/addproduct", …)`. */
export async function fillBasket(page: Page, path: string, body: object = {}) {
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  await page.evaluate(
    async ({ path, body }) => {
      const config = globalThis.reduxStore?.getState().config;
      const api = `${config?.get("baseUrl")?.replace(/\/$/, "")}/m/mobile/${config?.get("countryCode")}/v1`;
      const token = await (await fetch(`${api}/csrftoken`, { credentials: "include" })).json();
      const answer = await fetch(`${api}/${path}`, {
        method: "POST",
        credentials: "include",
        headers: { "Content-Type": "application/json", "X-CSRF-TOKEN": JSON.stringify(token.data) },
        body: JSON.stringify(body),
      });
      if (!(await answer.json()).success) throw new Error(`${path} was refused`);
    },
    { path, body },
  );
}

/** The page that is on show; the one that was left stays under it for a moment. */
export const shownPage = (page: Page) => page.locator(".transition-group__content").last();

/** The number on a button of the header. */
export const countOn = (page: Page, basket: "cart" | "reservation") => async () =>
  (await page.locator(`.header a[href$='/${basket}']`).first().textContent())?.replace(/\D/g, "");

/** Searches with the postal code search of the page that is on show. */
export async function searchPlace(page: Page, place: string) {
  const field = shownPage(page).locator(".location-search input");
  await field.fill(place);
  await field.press("Enter");
}
