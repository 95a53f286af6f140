/*
 * Runs the shop's whole route table for a test, with a back end that picks its answer by path.
 * Requests are noted in `sent` before they are answered, and tracking calls gather in an array
 * that stands in for the global `edWrapper`. Both live as long as the opened shop, and `sentTo`
 * and `viewedCodes` filter them anew at each call. The back end, the tracker and the screens for
 * the address have to be ready before the first draw, since a screen may use them as soon as it
 * mounts.
 */
import { Modals } from "@app/components/modal/Modals";
import { createRoutes } from "@app/routes";
import { loadScreens } from "@app/routing/loadScreens";
import { renderRoutes } from "@app/routing/renderRoutes";
import type { Config, SettingsSection } from "@core/configuration/configuration";
import type { ProductAnswer } from "@core/product/received";
import type { ProductRecord } from "@core/product/types";
import { Route } from "@core/router/Route";
import { answerRequests, json, type SentRequest } from "@core/testing/answerRequests";
import { sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, onTestFinished, vi } from "vitest";
import { accepted } from "./basketShop";
import { showInShop } from "./showInShop";

type Answer = (request: SentRequest) => Response | Promise<Response>;

const settings: SettingsSection = {
  baseUrl: "https://m.shop.test",
  desktopBaseUrl: "https://www.shop.test",
  baseSite: "shop",
  countryCode: "at",
  productcellContainer: { recentlyViewedProducts: { enabled: true } },
  productScannerListMaxLength: 2,
  cms: { service: { payment: "pay", reservable: "productdetail-service-reserveandcollect", payonline: "" } },
};

const features = ["checkout", "wishlist", "reservation", "configurator", "dudezIvozu", "tracking"];

/** The back end's answer for a product at /p/sofa-<code>. */
export function productAnswer(code: string, fields?: Partial<ProductRecord>, more?: Partial<ProductAnswer>) {
  // `fields` can override these two defaults within the product, while `more` lies beside the
  // product in the answer. The returned function builds a new answer for each request.
  const desktopUrl = `https://www.shop.test/p/sofa-${code}`;
  const trackingInfo = { categoryNames: ["Sofas"] };
  return () => accepted({ product: sampleProduct(code, { desktopUrl, trackingInfo, ...fields }), ...more });
}

/** An answer that comes when the test says so. */
export function heldBack(answer: () => ReturnType<Answer>) {
  // Each request adds its own listener, so one `release` answers all that are waiting by then. A
  // release before the request has no effect: a request that comes later waits for the next one.
  const gate = new EventTarget();
  return Object.assign(
    () => new Promise<Response>((resolve) => gate.addEventListener("open", () => resolve(answer()))),
    { release: () => gate.dispatchEvent(new Event("open")) },
  );
}

/**
 * The framed shop at an address, with a back end that answers by the path below its version.
 */
export async function openProductShop(
  address: string,
  answers: Record<string, Answer>,
  ownSettings?: SettingsSection,
) {
  const sent: [path: string, body?: unknown][] = [];
  answerRequests((request) => {
    const { url, body } = request;
    // Leaves "products/1" of an address that ends in "/v1/products/1" or "/v3/shop/products/1";
    // the keys of `answers` are written in this form.
    const path = url.replace(/^.*\/(v1|v3\/shop)\//, "");
    // Answered before the noting, so token requests never appear in `sent`.
    if (/^csrf/.test(path)) return accepted("token");
    sent.push([path, body && JSON.parse(String(body))]);
    return answers[path]?.(request) ?? json({}, 404);
  });
  const tracked: unknown[][] = [];
  vi.stubGlobal("edWrapper", tracked);
  globalThis.vokCore.isReady = true;

  // The spread is shallow: a `cms` section in `ownSettings` replaces the whole one above, not just
  // single entries.
  const config: Config = testConfig({ ...settings, ...ownSettings }, features);
  const routes = createRoutes(config);
  // The query is cut off for the lookup of screens, but the shop still opens at the full address.
  await loadScreens(routes, address.replace(/\?.*/, ""));
  const { page, store, history } = showInShop(
    <>
      <Route render={({ location }) => renderRoutes(routes, null, { location })} />
      <Modals />
    </>,
    { address, config },
  );
  globalThis.reduxStore = store;
  onTestFinished(() => document.getElementById("modal-container")?.remove());

  /** In the page that is shown, and not in one that leaves. */
  const find = <Found extends HTMLElement>(selector: string) =>
    page.querySelector<Found>(`.transition-group__content:last-child ${selector}`);
  const appears = <Found extends HTMLElement>(selector: string) => vi.waitUntil(() => find<Found>(selector));

  return {
    store,
    history,
    find,
    appears,
    go: (path: string) => update(() => history.push(path)),
    async press(selector: string) {
      // The element is awaited first, so a test may press something that is yet to be drawn.
      const control = await appears(selector);
      update(() => control.click());
    },
    /** Waits until the product's screen has all of it. */
    showsProduct: (code: string) =>
      vi.waitFor(() =>
        expect(find(".footer") && find(".product__title")?.textContent).toBe(`Product ${code}`),
      ),
    /** The bodies of the requests to a path. */
    sentTo: (wanted: string) => sent.filter(([path]) => path === wanted).map(([, body]) => body),
    viewedCodes: () => tracked.filter(([name]) => name === "trackProductView").map(([, code]) => code),
  };
}
