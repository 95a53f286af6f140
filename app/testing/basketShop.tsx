/*
 * Sets up a shop for tests of the baskets and their dialogs. openBasketShop answers requests from
 * a table of paths, draws an optional screen together with the dialogs, and records what went to
 * the cart, wishlist and reservation paths. `accepted`, `refused` and `lost` build the entries of
 * that table, and heldAnswer delays one until the test gives it. The dialog helpers search the
 * whole document and retry, because dialogs open some time after the action that causes them.
 */
import { Modals } from "@app/components/modal/Modals";
import type { RootState } from "@app/reducer/reducers";
import type { SettingsSection } from "@core/configuration/configuration";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import type { ReactNode } from "react";
import { expect, onTestFinished, vi } from "vitest";
import { showInShop } from "./showInShop";

/** What the back end does with the body of a request. */
type Answer = (body: Record<string, unknown>) => Response | Promise<Response>;

interface Page {
  screen?: ReactNode;
  state?: Partial<RootState>;
  isVok?: boolean;
}

export const accepted = (data?: unknown) => json({ success: true, data });

/**
 * The refusal is in the envelope alone; the HTTP status stays that of a success.
 */
export const refused = (message: string, field?: string) =>
  json({ success: false, errorDetails: { errors: [{ message, field }] } });

/**
 * A TypeError is what fetch rejects with when there is no connection.
 */
export const lost = () => Promise.reject(new TypeError("Failed to fetch"));

const settings: SettingsSection = {
  baseUrl: "https://shop.test",
  countryCode: "at",
  localizedRoutes: { categories: "categories" },
  cms: { dudezIvozu: "terms", addtocartpage: "added", pageType: { addtocartpage: "ADDTOCART" } },
};

/**
 * The key has the prefix, the text doesn't: "mobile.dudezIvozu.addToCart" shows as
 * "dudezIvozu.addToCart", which is what a test looks for.
 */
const messages = Object.fromEntries(
  [
    "cart.entries.merged.text",
    "subsidiary.missing.info.text",
    "return.cart.button.text",
    "redirect.cart.button.text",
    "error.message.default",
    "error.message.minimumOrderValueNotReached",
    "wishlist.noFavoritesText",
    "reservation.shop.availability.text",
    "reservation.shop.outofstock.text",
    "dudezIvozu.acceptTerms",
    "dudezIvozu.addToCart",
    "notification.product.button.cancel",
    "notification.product.button.remove",
  ].map((code) => [`mobile.${code}`, code]),
);

/**
 * A shop with its dialogs, whose texts are their codes, and a back end that answers by the path below the version,
 * with or without its query.
 * `sent` fills with the requests of the baskets.
 */
export function openBasketShop(
  answers: Record<string, Answer>,
  features = ["checkout"],
  address = "/",
  { screen, state, isVok = true }: Page = {},
) {
  const sent: [path: string, body?: unknown][] = [];
  answerRequests((request) => {
    // Cuts up to the last "/v1/", so ".../at/v1/cart/addproduct" becomes "cart/addproduct".
    const path = request.url.replace(/^.*\/v1\//, "");
    if (path === "csrftoken") return accepted("token");
    const body = request.body === undefined ? undefined : JSON.parse(String(request.body));
    // Recorded before it is answered, so refused and lost requests are listed too. Without a body
    // the entry has one element, not a second that is undefined.
    if (/^(cart|wishlist|reservation)\//.test(path)) sent.push(body ? [path, body] : [path]);
    // The path with its query is tried first, so a test can answer one query differently from the
    // rest. A path that has no entry gets a 404.
    return (answers[path] ?? answers[path.replace(/\?.*/, "")])?.(body) ?? json({}, 404);
  });

  const { page, store, history } = showInShop(
    <>
      {screen}
      <Modals />
    </>,
    {
      state,
      config: { ...testConfig(settings, features), isVok },
      messages,
      address,
    },
  );
  globalThis.reduxStore = store;
  onTestFinished(() => document.getElementById("modal-container")?.remove());
  return { page, store, history, sent };
}

/** An answer that comes when the test gives it. */
export function heldAnswer() {
  // Requests wait in the order in which they came, and each `give` settles the oldest. It may be
  // called before the request is made, as it polls until one waits.
  const waiting: ((answer: Response | Promise<Response>) => void)[] = [];
  return {
    hold: () => new Promise<Response>((resolve) => waiting.push(resolve)),
    async give(answer: () => Response | Promise<Response>) {
      await expect.poll(() => waiting.length).toBeGreaterThan(0);
      waiting.shift()?.(answer());
    },
  };
}

export const openDialog = () => document.querySelector("#modal-container dialog[open]");

export const dialogShows = (text: string) =>
  vi.waitFor(() => expect(openDialog()?.textContent).toContain(text));

/** Presses the dialog's button or label with this text, as soon as it is there. */
export function pressInDialog(text: string) {
  // The throw makes waitFor try again. The click comes last, so it happens once, on the first
  // control whose text contains the wanted one.
  return vi.waitFor(() => {
    const controls = [...(openDialog()?.querySelectorAll<HTMLElement>("button, label") ?? [])];
    const control = controls.find(({ textContent }) => textContent.includes(text));
    if (!control) throw new Error(`The dialog has no control "${text}"`);
    control.click();
  });
}
