/*
 * Answers a listing request by narrowing the range step by step: the path gives categories, area
 * and filter choices, the query gives term, sort order and page. Products are ranked by popularity
 * first, then cut by area, term and filters, and at last sorted and paged. The sorts here are
 * stable, so the order of popularity decides wherever a chosen sort ranks two products equally. A
 * term that matches a redirect is answered before the path is read, and an unknown category ends
 * the request with notFound.
 */
import type { ListingAnswer, ReceivedItem } from "@core/product/received";
import type { CampaignRecord } from "@core/product/types";
import { campaigns } from "@sandbox/data/campaigns";
import { type Category, categories } from "@sandbox/data/categories";
import type { CountryCode } from "@sandbox/data/countries";
import { metresBetween } from "@sandbox/data/places";
import { bargains, findProduct, type Product, productsIn, standsIn } from "@sandbox/data/products";
import { findStore } from "@sandbox/data/stores";
import { textFor } from "@sandbox/texts/text";
import { clamp, groupBy, sortBy } from "es-toolkit";
import type { Call, Family } from "../endpoints";
import { notFound } from "../failures";
import { flatPriceItem, searchItem } from "../productTiles";
import { asRated } from "../ratingBook";
import { applyFilters, choicesIn } from "./filters";
import { findProducts } from "./findProducts";

/** A place, and how many kilometres around it count as near. */
interface Area {
  lat: number;
  lng: number;
  radius: number;
}

/**
 * Not part of the category tree. It is recognised by identity, so categoryOf must hand out this
 * very object and not a copy.
 */
const BARGAINS: Category = { code: "C0", name: { de: "Schnäppchen", en: "Bargains" } };
const ANSWER = "RESTSearchV2DTO";
/** The place of the campaign among the tiles of the sofas. */
const CAMPAIGN_PLACE = 7;

/** Terms that lead to a page instead of products. */
const redirects: [RegExp, string][] = [
  [/^(agb|terms)$/i, "/c/agb"],
  [/^(lieferung|versand|delivery)$/i, "/c/lieferung"],
  [/^(filialen?|öffnungszeiten|stores?)$/i, "/subsidiaries"],
  [/^(jobs?|karriere)$/i, "https://jobs.dornvale.example/"],
];

/** The listings: of a category or a term or both, filtered, sorted and in pages. */
export const productSearch: Family = ({ v2 }) => {
  v2.get<ListingAnswer>("/product/search/*", (call) => {
    const { country, query } = call;
    const term = query.fh_search?.trim() ?? "";
    const redirectURL = redirects.find(([pattern]) => pattern.test(term))?.[1];
    if (redirectURL) return { className: ANSWER, redirectURL };

    const { listed, area, choices } = readPath(country, call.params["*"] ?? "");
    const distance = (product: Product) => kilometresTo(country, product, area);
    // An area drops every product without a known store, because its distance is Infinity.
    const offered = byPopularity(productsOf(listed)).filter(
      (product) => !area || distance(product) <= area.radius,
    );
    // An empty term gives back all that is offered, in the same order. A correction is tried only
    // within these products too.
    const found = findProducts(country, term, offered);
    const rated = found.products.map((product) => asRated(call.shop, product));
    const { products, facets } = applyFilters(country, rated, choices);
    // Only an unfiltered listing without a term carries a campaign and may be indexed; an area or
    // a sort order makes no difference.
    const isPlain = !term && choices.size === 0;

    return {
      className: ANSWER,
      restType: ANSWER,
      productCount: products.length,
      ...pageOf(call, sorted(products, query.selectedSortBy, distance), isPlain && campaignIn(call, listed)),
      facets,
      category: listed[0] && { name: listed.map(({ name }) => textFor(country, name)).join(", ") },
      seoData: { noIndex: !isPlain, noFollow: false },
      queryAlternatives: found.correction
        ? [{ executed: true, value: found.correction, className: "alternative" }]
        : undefined,
      productCampaigns: term && products.length === 0 ? topsellers(country) : undefined,
    };
  });
};

/** "c0-categories/15.4-47.0-100-8010-geo/red-v_color"; each part may be missing. */
function readPath(country: CountryCode, path: string) {
  // "c0-categories" and "c1-v_parentcategories" both count as categories; a segment with neither
  // ending, such as "red-v_color", is a filter.
  const kindOf = (segment: string) => segment.match(/-(?:v_)?(?:parent)?(categories|geo)$/)?.[1] ?? "filters";
  const {
    categories = [],
    geo: [place] = [],
    filters = [],
  } = groupBy(path.split("/").filter(Boolean), kindOf);
  // "15.4-47.0-100-8010-geo" gives longitude 15.4, latitude 47 and radius 100; the later parts are
  // not read. Of several areas only the first counts.
  const [lng = 0, lat = 0, radius = 0] = place?.split("-").map(Number) ?? [];
  // The last part of a category segment is its ending and is cut off, so "c1-c2-categories" lists
  // C1 and C2.
  return {
    listed: categories.flatMap((segment) => segment.split("-").slice(0, -1)).map(categoryOf),
    area: place ? { lat, lng, radius } : undefined,
    choices: choicesIn(country, filters),
  };
}

function categoryOf(code: string): Category {
  const withChildren = (category: Category): Category[] => [
    category,
    ...(category.children ?? []).flatMap(withChildren),
  ];
  // Paths carry codes in lower case, the categories in upper case.
  const category = [BARGAINS, ...categories.flatMap(withChildren)].find(
    (entry) => entry.code === code.toUpperCase(),
  );
  if (!category) throw notFound(`category ${code}`);
  return category;
}

function productsOf(listed: Category[]): Product[] {
  // Bargains win over any other category in the same path.
  if (listed.includes(BARGAINS)) return bargains;
  // Without a category the whole range is listed; with several, a product needs to stand in just
  // one.
  return productsIn().filter(
    (product) => listed.length === 0 || listed.some(({ code }) => standsIn(product, code)),
  );
}

function kilometresTo(country: CountryCode, { bargain }: Product, area?: Area): number {
  const store = bargain && findStore(country, bargain.store);
  // Infinity stands for no bargain, no known store or no area. It fails every radius and sorts
  // last by "geoNear"; without an area all are equal and keep their order.
  return store && area ? metresBetween(area, store) / 1000 : Infinity;
}

/** The best seller of every model first, then the second best: so a page does not show one sofa in six colours. */
function byPopularity(products: Product[]): Product[] {
  const bySales = sortBy(products, [({ sales }) => -sales]);
  const models = groupBy(bySales, ({ model }) => model);
  // The rank is the product's place within its model. If model A sells 90 and 80 and model B 70,
  // the ranks by sales are 0, 1, 0, and the stable sort gives A 90, B 70, A 80.
  return sortBy(bySales, [(product) => models[product.model]?.indexOf(product)]);
}

function sorted(products: Product[], key: string | undefined, distance: (product: Product) => number) {
  // Ranks sort upwards, so price and sales are negated where the highest comes first. Any
  // availabilityStatus puts a product behind those with delivery days.
  const ranks = new Map<string | undefined, (product: Product) => number>([
    ["available", ({ availabilityStatus, deliveryDays }) => (availabilityStatus ? Infinity : deliveryDays)],
    ["priceAsc", ({ price }) => price],
    ["priceDesc", ({ price }) => -price],
    ["new", ({ age }) => age],
    ["topseller", ({ sales }) => -sales],
    ["geoNear", distance],
  ]);
  // A missing or unknown key leaves the order of popularity.
  const rank = ranks.get(key);
  return rank ? sortBy(products, [rank]) : products;
}

/** A further page is asked for by the position of the last item received, and campaigns count as items. */
function pageOf({ country, query }: Call, products: Product[], campaign: CampaignRecord | false) {
  // A copy, because the splice below must not change the list whose length is the product count.
  // With fewer than seven products the campaign lands at the end.
  const entries: (Product | CampaignRecord)[] = [...products];
  if (campaign) entries.splice(CAMPAIGN_PLACE, 0, campaign);
  const offset = Number(query["paging.offset"]) || 0;
  // Offset 0 means the first page, while 39 means that the items up to 39 are there and the page
  // starts at 40.
  const start = offset > 0 ? offset + 1 : 0;
  const page = entries.slice(start, start + clamp(Number(query.numProducts) || 40, 1, 100));
  // Counts products only, so that the sums meet productCount. With 50 products and a campaign, the
  // first 40 entries hold 39 products; the next page reports 39 and 11, which makes 50.
  const countProducts = (some: typeof entries) => some.filter((entry) => entry !== campaign).length;
  return {
    listingData: page.map((entry): ReceivedItem => ("link" in entry ? entry : searchItem(country, entry))),
    paginationInfo: {
      fromIndex: countProducts(entries.slice(0, start)),
      numResultsOnPage: countProducts(page),
    },
  };
}

function campaignIn({ country, origin }: Call, [category]: Category[]): CampaignRecord | false {
  // Only the first listed category decides.
  if (category?.code !== "C1C1") return false;
  const altText = textFor(country, { de: "Wir planen mit Ihnen", en: "We plan it with you" });
  return {
    type: "CAMPAIGNDATA",
    id: "planning",
    resultGridWidth: 1,
    imageUrl: `${origin}/media/i/dornvale/poster_pencil-square.${altText.replaceAll(" ", "~")}-170x238`,
    altText,
    link: "c/planung",
  };
}

function topsellers(country: CountryCode) {
  const products = (campaigns.topseller ?? []).flatMap((code) => findProduct(code) ?? []);
  return { topsellerProducts: { products: products.map((product) => flatPriceItem(country, product)) } };
}
