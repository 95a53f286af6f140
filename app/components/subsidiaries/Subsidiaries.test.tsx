/*
 * Draws the list page in a test shop whose maps and requests are answered here, and reads the
 * result from the page as the customer would. The answers differ by address, so the names shown
 * tell which request filled the list.
 */
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { accepted } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { storage } from "@core/storage/storage";
import { answerMaps, dachstein, graz, linz } from "@core/testing/answerMaps";
import { answerRequests } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { afterEach, expect, it, vi } from "vitest";
import Subsidiaries from "./Subsidiaries";

// A postal code left in the storage would otherwise start a search in the next test.
afterEach(() => storage.default().remove("postalCode"));

const stores = (...names: string[]) => ({ subsidiaries: names.map((name) => ({ code: name, name })) });

/** The store finder of a customer who has looked for stores near Graz. */
async function showStoresNearGraz() {
  answerMaps();
  // The order counts: the position of Graz is looked for first, any other near request brings
  // Schladming, and the rest bring all stores, Wien and Graz.
  answerRequests(({ url }) => {
    if (url.includes(`lat=${graz.lat}&`)) return accepted(stores("Graz"));
    return accepted(url.includes("/near") ? stores("Schladming") : stores("Wien", "Graz"));
  });
  const { page, store } = showInShop(<Route component={Subsidiaries} />, {
    config: testConfig({ countryCode: "at", baseUrl: "https://shop.test" }),
    messages: { "mobile.subsidiaries.subsidiariesOverview.successMessage": "Near {0}:" },
    state: { common: { postalCode: graz.postalCode } },
  });
  // Joins the info line and the store names in the order of the page, as in "Near 8010: Graz", and
  // tries again until the requests have been answered.
  const shows = (text: string) =>
    vi.waitFor(() => {
      const parts = page.querySelectorAll(".info-message, .shop__name");
      expect(Array.from(parts, (part) => part.textContent).join(" ")).toBe(text);
    });
  await shows("Near 8010: Graz");
  return { page, store, shows };
}

// The near request for this place would bring Schladming. "Wien Graz" shows that all stores take
// over when the place has no postal code, and that the info line is gone.
it("shows all stores around a place without a postal code", async () => {
  const { page, shows } = await showStoresNearGraz();
  fill(page.querySelector("input")!, dachstein.text);
  update(() => page.querySelector<HTMLElement>(".location-search__btn")!.click());
  await shows("Wien Graz");
});

// The info line takes its postal code from the search that brought the stores, not from the
// remembered one.
it("names the place that the stores are near to, whatever another screen has remembered since", async () => {
  const { store, shows } = await showStoresNearGraz();
  update(() => store.dispatch(setPostalCodeAction(linz.postalCode)));
  await shows("Near 8010: Graz");
});

it("lets the customer load the stores again after trouble", async () => {
  answerMaps();
  // The flag is read at each request, so turning it before the click lets the retry succeed.
  let isDown = true;
  answerRequests(() => (isDown ? new Response("", { status: 503 }) : accepted(stores("Wien"))));
  const { page } = showInShop(<Route component={Subsidiaries} />, {
    config: testConfig({ countryCode: "at", baseUrl: "https://shop.test" }),
  });
  const again = await vi.waitUntil(() => page.querySelector<HTMLElement>("[role=alert] button"));
  isDown = false;
  update(() => again.click());
  await vi.waitFor(() => expect(page.querySelector(".shop__name")?.textContent).toBe("Wien"));
  expect(page.querySelector("[role=alert]")).toBeNull();
});
