/*
 * Checks the sandbox content as a whole, for mistakes that types can't catch: codes, links,
 * products and component names that lead nowhere. Most tests turn pages and blocks into one JSON
 * string and pick references out of it by pattern, however deep they are nested. They then expect
 * the list of unknown ones to be empty, so a failure names the culprits. The last test instead
 * reads the pages as a Czech customer would.
 */
import { cmsComponents } from "@app/components/cms/componentTypes";
import { Error404 } from "@app/components/error/Error404";
import { createRoutes } from "@app/routes";
import { matchPath } from "@core/router/matchPath";
import { testConfig } from "@core/testing/testConfig";
import { campaigns } from "@sandbox/data/campaigns";
import { products } from "@sandbox/data/products";
import { general } from "@www/tables/general";
import { expect, it } from "vitest";
import { blocks } from "./blocks";
import { readable } from "./content";
import { pages } from "./pages";

/**
 * Taken before placeholders are filled in. Quotes inside a text are escaped here, so
 * `href="/c/agb"` appears as `href=\"/c/agb\"`, which the patterns below must allow for.
 */
const content = JSON.stringify([pages, blocks]);

/** All that the pattern's group finds in the content. */
const mentioned = (pattern: RegExp) => [
  ...new Set(Array.from(content.matchAll(pattern), ([, found = ""]) => found)),
];

it("has every page that content and screens lead to", () => {
  const { cms = {} } = general;
  // The second pattern finds `aufbau` in `/c/aufbau` and `hilfe-zahlung` in
  // `/helpcenter/code/hilfe-zahlung`. The codes from the settings are added by hand, as no content
  // need mention them.
  const codes = [
    ...mentioned(/"(?:pageCode|cmsPageCode)":"([^"]+)"/g),
    ...mentioned(/\/(?:c|cms\/page|code)\/([\w-]+)/g),
    ...[cms.frontpage, cms.contentpage, cms.agb, cms.privacy, cms.imprint, cms.saleterms],
    ...[cms.productdetailpage, cms.addtocartpage, cms.emptysearchpage, cms.dudezIvozu],
  ];
  // A setting that is missing counts as an empty code, which has no page, so it is reported as
  // well.
  expect(codes.filter((code = "") => !pages[code])).toEqual([]);
});

it("leads to screens that the shop has", () => {
  const routes = createRoutes(testConfig(general)).at(-1)?.routes ?? [];
  // The first route that matches wins, as in a router, and a route without a path matches as `*`.
  const screenAt = (address: string) =>
    routes.find(({ path = "*", exact }) => matchPath(address, { path, exact }))?.component;
  // No screen leads to a file, nor to a part of a page.
  const paths = mentioned(/(?:"url":"|href=\\?["'])(\/(?!cms\/|medias\/|#)[^"'?#\\]*)/g);
  // Guards the next line: a pattern that no longer found anything would leave an empty list, which
  // passes.
  expect(paths.length).toBeGreaterThan(10);
  expect(paths.filter((path) => screenAt(path) === Error404)).toEqual([]);
});

it("shows products that the shop sells", () => {
  const codes = [...Object.values(campaigns).flat(), ...mentioned(/"productCode":"(\d+)"/g)];
  expect(codes.filter((code) => !products.some((product) => product.code === code))).toEqual([]);
  // Relies on `campaign` standing right before `code` in the JSON, which follows the order in
  // which the properties were set. `home1` is the one campaign expected to have no product list.
  expect(mentioned(/"campaign":"(\w+)","code":"products-/g).filter((id) => !campaigns[id])).toEqual([
    "home1",
  ]);
});

it("holds components that the shop draws", () => {
  // Settings laid over the test configuration, one at a time; a component counts as drawn if at
  // least one of the three knows it.
  const brands = [{}, { isVok: false, isPllr: true }, { isVok: false, isSndr: true }];
  // A link is drawn by the component that holds it.
  const isDrawn = (className: string) =>
    className === "RESTCmsLinkComponentDTO" ||
    brands.some((brand) => cmsComponents({ ...testConfig(), ...brand }, className));
  const classNames = mentioned(/"className":"(RESTCms\w+)"/g);
  expect(classNames.length).toBeGreaterThan(30);
  expect(classNames.filter((className) => !isDrawn(className))).toEqual([]);
});

it("names no euros to a reader who pays in crowns", () => {
  const read = JSON.stringify(readable<object>(pages, { country: "cz", brand: "dornvale", isApp: true }));
  // Also catches a placeholder that was never filled in, since `{10 EUR}` contains the word.
  expect(read).not.toMatch(/€|\beuros?\b|\bEUR\b/i);
  // Comes from the carrier's price on the delivery page. `\s` also accepts the no-break spaces
  // that number formatting tends to use.
  expect(read).toMatch(/You pay 1\s190\sKč/);
  // A price held as a number carries no currency, so the patterns above couldn't tell whether it
  // was converted.
  expect(read).toContain('"price":22490');
});
