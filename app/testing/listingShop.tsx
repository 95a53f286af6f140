/*
 * Draws the listing screens for a test over a faked back end. One handler serves the requests: it
 * answers the navigation with a category tree and passes searches to the test's `answer`, noting
 * them in `asked`. That array is live, so a test can read it again after further steps. Screens
 * are loaded and answers put in place before anything is drawn.
 */
import { createRoutes } from "@app/routes";
import { renderRoutes } from "@app/routing/renderRoutes";
import {
  FacetsRoutes,
  ProductListing,
  SchnaeppchenFacetsRoutes,
  SchnaeppchenListing,
} from "@app/routing/screens";
import type { Config, SettingsSection } from "@core/configuration/configuration";
import type { ListingAnswer } from "@core/product/received";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { createPath } from "history";
import { VirtuosoMockContext } from "react-virtuoso";
import { showInShop } from "./showInShop";

type Answer = ListingAnswer | Response;

interface ListingShop {
  /** Gets the request's path behind "/search/", and its query without the size of the page. */
  answer: (request: string) => Answer | Promise<Answer>;
  tree?: () => Response;
  brand?: Partial<Config>;
  settings?: SettingsSection;
}

const listingSettings: SettingsSection = {
  baseUrl: "",
  categoryFacet: "kategorien",
  categorySuffixFacet: "categories",
  parentCategoryFacet: "parentcategories",
  geoFacet: "geo",
  schnaeppchenSearchRadius: 100,
  sortings: ["popular", "priceAsc", "geoNear"],
};

const categories = [
  { code: "C1", name: "Sofas", restSeoDTO: { url: "https://shop.test/sofas-C1" } },
  { code: "C4", name: "Küche", restSeoDTO: { url: "https://shop.test/k%C3%BCche-C4" } },
];

/** The listings and their filter screens under the shop's own routes; every other address shows nothing. */
export async function showListings(address: string, { answer, tree, brand, settings }: ListingShop) {
  const screens = [ProductListing, SchnaeppchenListing, FacetsRoutes, SchnaeppchenFacetsRoutes];
  await Promise.all([ProductListing.loadScreen?.(), SchnaeppchenListing.loadScreen?.()]);
  // Entries of `settings` replace those of `listingSettings` key by key, while `brand` replaces
  // members of the finished configuration.
  const config = { ...testConfig({ ...listingSettings, ...settings }), ...brand };
  // Components are compared by identity, so a wrapped copy of a screen would not be kept.
  const routes = createRoutes(config)
    .at(-1)
    ?.routes?.filter(({ component }) => screens.some((screen) => screen === component));

  const asked: string[] = [];
  answerRequests(async ({ url }) => {
    if (url.endsWith("/navigation")) return tree?.() ?? json({ data: { categories } });
    // For example, "c4?paging.offset=20&numProducts=20" becomes "c4?offset=20".
    const request = url.split("/search/")[1]?.replace(/paging\.(offset=\d+)&numProducts=\d+/, "$1");
    if (request === undefined) return json({ data: {} });
    asked.push(request);
    const data = await answer(request);
    // A ready Response goes out as it is, so a test can also answer with an error status.
    return data instanceof Response ? data : json({ data });
  });

  // Without a real layout the list would measure no height and draw no rows; these sizes make room
  // for about eight.
  const shop = showInShop(
    <VirtuosoMockContext value={{ viewportHeight: 800, itemHeight: 100 }}>
      {renderRoutes(routes)}
    </VirtuosoMockContext>,
    { address, config },
  );
  return {
    ...shop,
    asked,
    address: () => createPath(shop.history.location),
    tiles: () =>
      Array.from(
        shop.page.querySelectorAll<HTMLElement>(".producttile"),
        (tile) => tile.dataset.trackingCode,
      ),
  };
}
