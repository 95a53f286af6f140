/*
 * Opens the real checkout routes on a back end that answers from a table of paths, for tests of
 * the single steps. openCheckout builds the table from usual answers and the test's own, draws
 * routes and dialogs, fills the store with payment modes and, if wanted, a session, and only then
 * goes to the address. The helpers it returns press controls, read the bodies sent to a path and
 * wait for navigation or loading to end.
 */
import CheckoutRoutes from "@app/components/checkout/CheckoutRoutes";
import { Modals } from "@app/components/modal/Modals";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import { rewriteLinks } from "@core/markup/replaceATags";
import { Route } from "@core/router/Route";
import { answerRequests, json } from "@core/testing/answerRequests";
import { sampleAddress } from "@core/testing/sampleAddress";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, onTestFinished, vi } from "vitest";
import { accepted } from "./basketShop";
import { showInShop } from "./showInShop";

type Answers = Record<string, () => Response | Promise<Response>>;

interface Checkout {
  /** Beside or in the place of the usual ones, by the path below the version. */
  answers?: Answers;
  /**
   * Laid over the sample at the top level only: a `miniCart` given here replaces the whole one,
   * addresses included.
   */
  content?: CheckoutContent;
  features?: string[];
  loggedIn?: boolean;
  /** In the place of the usual ones, and all offered. */
  modes?: PaymentMode[];
}

const cart = sampleBasket([sampleEntry(sampleProduct("1"))]);

/**
 * The two addresses differ in their id, so the delivery address counts as another one than the
 * payment address.
 */
export const sampleContent: CheckoutContent = {
  miniCart: { ...cart, paymentAddress: sampleAddress(), deliveryAddress: sampleAddress({ id: "other" }) },
  paymentOptions: [{ code: "ondelivery" }, { code: "bank" }],
};

const usualModes = [{ code: "ondelivery" }, { code: "bank" }];

/**
 * The coupon patterns overlap: a code such as "12PB" matches both, "12VK" only the second.
 */
const settings = {
  baseSite: "shop",
  baseUrl: "https://shop.test",
  countryCode: "at",
  gpn: {
    company: "Shop",
    merchantId: "shop",
    imageUrl: "https://images.test",
    logoPath: "/logo.png",
    frameOrigins: ["https://frame.test"],
  },
  bcCouponPattern: "^..PB",
  pinCouponPattern: "^..(PB|VK)",
};

const messages = {
  "mobile.error.message.minimumOrderValueNotReached": "at least {value}",
  "mobile.checkout.summary.agb.label": rewriteLinks("I accept the <a href='/c/agb'>terms</a>"),
};

/** The checkout at one of its addresses. Texts are their codes; `sent` lists the bodies that went to a path. */
export function openCheckout(
  address: string,
  { answers, content, features = [], loggedIn, modes = usualModes }: Checkout = {},
) {
  // The mode is spread last, so its own `name` or `active` wins. `{ code: "bank" }` alone becomes
  // an active mode named "bank".
  const paymentModes = modes.map((mode) => ({ name: mode.code, active: true, ...mode }));
  // Offers just the modes that the store is given, so the two lists agree unless `content` brings
  // its own `paymentOptions`.
  const withContent = () =>
    accepted({ ...sampleContent, paymentOptions: modes.map(({ code }) => ({ code })), ...content });
  // The test's answers come last and replace usual ones of the same path.
  const all: Answers = {
    csrftoken: () => accepted("token"),
    "checkout/init": withContent,
    "checkout/data": withContent,
    "checkout/summary": withContent,
    "cart/content": () => accepted(cart),
    "authorizationserver/oauth/token": () => json({ access_token: "token" }),
    "api/v3/shop/paymentModes/getForDeviceType": () => json({ paymentModes }),
    ...answers,
  };
  const pathOf = (url: string) => url.replace(/^.*\/v[12]\/|^https:\/\/shop\.test\/|\?.*/g, "");
  const requests = answerRequests(({ url }) => all[pathOf(url)]?.() ?? json({}, 404));

  const { page, store, history } = showInShop(
    <>
      <Route path="/checkout" component={CheckoutRoutes} />
      <Modals />
    </>,
    { config: testConfig(settings, ["checkout", ...features]), messages },
  );
  globalThis.reduxStore = store;
  onTestFinished(() => document.getElementById("modal-container")?.remove());
  // The address comes last, so that the step it opens finds payment modes and session already in
  // the store.
  update(() => {
    store.dispatch({ type: "SHARED_GET_PAYMENTMODES_FOR_DEVICE_TYPE_SUCCESS", data: { paymentModes } });
    if (loggedIn) store.dispatch({ type: "CHECK_SESSION_SUCCESS" });
    history.push(address);
  });

  const find = <Found extends HTMLElement = HTMLInputElement>(selector: string) =>
    page.querySelector<Found>(selector);
  return {
    page,
    store,
    history,
    find,
    // A selector that finds nothing is passed over silently, so a mistyped one shows up only in a
    // later expectation.
    press: (selector: string) => update(() => find(selector)?.click()),
    // Lists bodies in the order of the requests up to this call; a request without a body counts
    // as undefined.
    sent: (path: string) =>
      requests.filter(({ url }) => pathOf(url) === path).map(({ body }) => body && JSON.parse(String(body))),
    arrivesAt: (path: string) => expect.poll(() => history.location.pathname).toBe(path),
    /** Until the step has all that it has asked for. */
    loaded: () =>
      vi.waitFor(() => {
        const { checkout, cart } = store.getState();
        // The last operand decides once the others are falsy, so an undefined `cartLoading` keeps
        // the wait going.
        expect(checkout.checkoutInitLoading || checkout.checkoutSummaryLoading || cart.cartLoading).toBe(
          false,
        );
      }),
  };
}
