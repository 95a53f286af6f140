/*
 * Checks the route table against sample addresses: which screen an address finds, where a moved
 * address leads, and what a switched-off feature shows. The first check searches the table
 * directly, the others draw it through Screens, so that redirects take place.
 */
import { showInShop } from "@app/testing/showInShop";
import { matchPath } from "@core/router/matchPath";
import { useLocation } from "@core/router/RouterContext";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { createPath } from "history";
import { describe, expect, it } from "vitest";
import { Error404 } from "./components/error/Error404";
import { createRoutes } from "./routes";
import { renderRoutes } from "./routing/renderRoutes";
import * as screens from "./routing/screens";

const words = {
  de: { categories: "kategorien", themes: "themes", orderstatus: "auftragsstatus" },
  si: { categories: "kategorije", themes: "ideje", orderstatus: "status-narocila" },
};

function shopOf(country: keyof typeof words) {
  const localizedRoutes: Record<string, string> = words[country];
  // A name without a translation comes back unchanged.
  return { ...testConfig(), route: (name: string) => localizedRoutes[name] ?? name };
}

/**
 * Relies on the framed routes being the last entry of createRoutes.
 */
const framedRoutes = (country: keyof typeof words) => createRoutes(shopOf(country)).at(-1)?.routes;

// The 404 cases fix the limits of the patterns: a product address must end in digits, so "sofa"
// and "123%" fail, and a category needs its code.
it.each([
  ["/p/123", screens.ProductDetails],
  ["/p/sofa-blue-123", screens.ProductDetails],
  ["/p/sofa", Error404],
  ["/sofas-C12/color-v_red", screens.ProductListing],
  ["/sofas", Error404],
  ["/s", screens.ProductListing],
  ["/account/addresses", screens.AccountRoutes],
  ["/auftragsstatus/overview", screens.OrderStatusRoutes],
  ["/p/123%", Error404],
])("shows the right screen for %s", (address, screen) => {
  // Takes the first match, as drawing does, so the order of the table is tested along with its
  // patterns.
  const entry = framedRoutes("de")?.find(({ path = "*", exact }) => matchPath(address, { path, exact }));
  expect(entry?.component).toBe(screen);
});

// The targets show which moves keep the query: /p/facets/color does, /productlisting/facets/color
// does not.
describe("moved addresses", () => {
  it.each([
    ["/kategorien", "/kategorien/"],
    ["/cms/page/agb?x=1", "/c/agb?x=1"],
    ["/categories/123?x=1", "/kategorien/123?x=1"],
    ["/products/123/service?x=1", "/p/123/service?x=1"],
    ["/productlisting/facets/color?x=1", "/s/facets/color"],
    ["/schnaeppchenlisting/sofas/abc", "/hs/abc"],
    ["/p/search/sofas-c12?x=1", "/s/sofas-c12/?x=1"],
    ["/p/search/v_brand-12", "/s/v_brand-12"],
    ["/p/facets/color?x=1", "/s/facets/color?x=1"],
    ["/account/newsletter?x=1", "/newsletter"],
    ["/products/configurationFinished/123?x=1", "/p/123?x=1"],
    ["/cart", "/"],
  ])("%s leads to %s", (address, target) => {
    globalThis.vokCore.isReady = true;
    const { history } = showInShop(<Screens country="de" />, { address });
    expect(createPath(history.location)).toBe(target);
    // A single entry means that the redirect replaced the old address, so going back does not lead
    // to it again.
    expect(history.getHistoryStack()).toHaveLength(1);
  });

  it("speaks the language of the country", () => {
    const { history } = showInShop(<Screens country="si" />, { address: "/themes" });
    expect(history.getCurrentPath()).toBe("/ideje");
  });
});

it("shows the not-found screen for ratings that are switched off", async () => {
  answerRequests(() => json({ code: "feature.dorncore.ratings.enabled", enabled: false }));
  const { page } = showInShop(<Screens country="de" />, { address: "/p/123/ratings" });
  // Nothing is known about the flag right after drawing, so the 404 must not show yet; the poll
  // then waits for the answer.
  expect(page.querySelector(".error404")).toBeNull();
  await expect.poll(() => page.querySelector(".error404")).not.toBeNull();
});

/**
 * Reading the location from the router draws the routes again after a redirect.
 */
function Screens({ country }: { country: keyof typeof words }) {
  return renderRoutes(framedRoutes(country), null, { location: useLocation() });
}
