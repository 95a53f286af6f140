/*
 * Derives all names and metadata of a listing from its address, the category tree and the loaded
 * data. It changes nothing and copes with a missing tree or an empty listing, so it can run at
 * every drawing, even while products load.
 */
import { stripHtmlTags } from "@app/utils/datautils";
import { searchTermOf } from "@app/utils/listingutils";
import { getCategoriesTrackingData } from "@app/utils/productTracking";
import type { CategoriesMapping } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";
import type { ListingData } from "@core/listing/types";
import type { Locale } from "@core/locale/locale";
import { escapeHtml } from "@core/markup/escapeHtml";
import type { SeoRecord } from "@core/seo/types";
import { safeDecode } from "@core/urls/safeDecode";
import { unescape as unescapeHtml } from "es-toolkit";
import type { Path } from "history";

interface ShownListing {
  location: Path;
  /** One code, or several joined by "-"; empty without a category. */
  categoryCode: string;
  facets?: string;
  categories: CategoriesMapping | null;
  listingData: ListingData;
}

/** What a listing is called: for the customer (`title`, as markup), for search engines and for tracking. */
export function describeListing(config: Config, locale: Locale, shown: ShownListing) {
  const { location, categoryCode, facets, categories, listingData } = shown;
  const term = safeDecode(searchTermOf(location.search));
  const pageTitle = term || locale.getMessage("productlist.products");
  // The tree's keys are in upper case: "c1-c4" looks up C1 and C4. Unknown codes give undefined.
  const nodes = categoryCode.split("-").map((code) => categories?.[code.toUpperCase()]);
  // With several categories, only the first supplies metadata and tracking; the title joins the
  // names of all that are known.
  const [node] = nodes;
  const names = nodes.flatMap((node) => node?.name || []).join(", ");
  // Names from the tree come first, then the listing's own name, then the term. The title is
  // markup, so the term has to be escaped.
  const title = names || listingData.categoryName || (term ? escapeHtml(term) : pageTitle);
  // Tags must go before entities are resolved: &lt;b&gt;a survives the stripping and becomes <b>a,
  // whereas the reverse order would lose the <b>.
  const plainTitle = unescapeHtml(stripHtmlTags(title));

  // The category's own settings hold only for its bare address. With facets or a query the
  // listing's count, and where both are missing the page is kept out of search engines.
  const robots = node && !facets && !location.search ? node.restSeoDTO : listingData.seoData;
  const desktopShop = config.get("desktopBaseUrl");
  const metaData = {
    noIndex: robots?.noIndex ?? true,
    noFollow: robots?.noFollow ?? true,
    title: node?.restSeoDTO?.title || plainTitle,
    description: node?.restSeoDTO?.description,
    baseStoreRelatedItems: node?.restSeoDTO?.baseStoreRelatedItems,
    canonical: desktopShop && desktopShop + (categoryCode ? location.pathname : "/s") + location.search,
    bodyScope: listingData.restType,
  } satisfies SeoRecord;

  const pageView = node
    ? getCategoriesTrackingData(locale, plainTitle, plainTitle, node.path, true, categories)
    : { title: pageTitle, level0: pageTitle };
  return { term, title, metaData, pageView };
}
