/*
 * Turns data of the content management into what the shop needs to show a page: link targets, the
 * order of slots, column counts, the need for a content box, and the product data to load besides
 * the page. The functions work on the page or link they are given and change neither. Only the
 * recently viewed products come from elsewhere, read at the moment of the call. Product cells are
 * looked for through topLevelComponents, so cells nested in other components count for nothing.
 */
import { topLevelComponents } from "@core/cms/topLevelComponents";
import type { CampaignSearch, CmsLink, CmsPageData, CmsProductCellContainer, CmsSlot } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { getRelativePath, isAbsoluteUrl } from "@core/urls/address";
import { hasPhoneScheme } from "@core/urls/openWindow";
import { writtenAddress } from "@core/urls/writtenAddress";
import { getRecentlyViewedProducts } from "./recentlyViewedProducts";

/** The app path or outside address that a link of the content management leads to. */
export function getRedirectUrl(
  config: Config,
  { pageCode, categoryCode, productCode, url = "" }: CmsLink,
): string {
  // The order of these three checks is the precedence when a link carries several codes; the url
  // counts only if all three are missing or empty.
  if (pageCode) return `/c/${pageCode}`;
  if (categoryCode) return `/categories/${categoryCode}`;
  if (productCode) return `/p/${productCode}`;
  const address = writtenAddress(url, config.get("baseHybrisImageUrl"));
  // Outside addresses and phone links must stay as they are, since getRelativePath would make app
  // paths of them. The rest becomes such a path: "subsidiaries//map" gives "/subsidiaries/map".
  return isAbsoluteUrl(address) || hasPhoneScheme(address) ? address : getRelativePath(address);
}

/** The slots in the order of a page's template; those that it doesn't name come first. */
export function sortContentSlots(slots: CmsSlot[] | undefined, order?: string[]): CmsSlot[] | undefined {
  // Both branches hand out a copy, because sort works in place and would otherwise reorder the
  // caller's page data.
  if (!order) return slots && [...slots];
  // An unknown or missing position gives -1 and so sorts before index 0. Slots with the same place
  // keep the order they came in, as the sort is stable.
  const place = ({ position = "" }: CmsSlot) => order.indexOf(position);
  return slots && [...slots].sort((first, second) => place(first) - place(second));
}

/** Width in columns of the page's grid. */
export function getColumns(config: Config, columns?: number): number {
  const maxGridWidth = config.get("cms.maxGridWidth") ?? 2;
  // No columns, or 0, means the full width. With a maximum of 2, a request for 3 gives 2, for 1
  // gives 1 and for 0 gives 2.
  return Math.min(maxGridWidth, columns || maxGridWidth);
}

/** These bring their own box, or none. */
const withoutContentbox = new Set([
  "RESTCmsFredhopperCampaignComponentDTO",
  "RESTCmsIntroBoxComponentDTO",
  "RESTCmsTeaserGridContainerDTO",
  "RESTCmsAffirmatorContainerDTO",
  "RESTCmsSubNavigationContainerDTO",
  "RESTCmsYoutubeComponentDTO",
  "RESTCmsSectionSeparatorComponentDTO",
  "RESTCmsHeaderComponentDTO",
  "RESTCmsExtendedHeaderComponentDTO",
  "RESTCmsSuperBillboardSliderContainerDTO",
  "RESTCmsAdvisorTipComponentDTO",
  "RESTCmsContactBoxComponentDTO",
  "RESTCmsInspirationBoxComponentDTO",
  "RESTCmsProductCellContainerDTO",
  "RESTCmsImageMapComponentDTO",
  "RESTCmsImageComponentDTO",
  "RESTCmsCustomMediaComponentDTO",
  "RESTCmsSliderContainerDTO",
  "RESTCmsHotspotImageComponentDTO",
  "RESTCmsAnchorContainerDTO",
]);

/**
 * A missing or unlisted class name gets the box, so a new component with a box of its own has to
 * join the set.
 */
export const cmsRowNeedsClassContentbox = (className = "") => !withoutContentbox.has(className);

const PRODUCT_CELL_CONTAINER = "RESTCmsProductCellContainerDTO";

/** Looks at the slots' own components, not into containers. */
export function isComponentInCmsPageSlots(page: CmsPageData, className: string): boolean {
  return topLevelComponents(page).some((component) => component.className === className);
}

export function isProductCellContainerInCmsPage(page?: CmsPageData | null): boolean {
  return Boolean(page && isComponentInCmsPageSlots(page, PRODUCT_CELL_CONTAINER));
}

/** What has to be loaded for a page besides the page itself. */
export interface ProductCellContent {
  productCellCampaigns?: CampaignSearch[];
  recentlyViewedProducts?: string[];
}

/**
 * Null means that the page has no slots at all; an empty object means that it has slots but no
 * cell that needs loading.
 */
export function getProductCellContentFromCmsPage(page: CmsPageData): ProductCellContent | null {
  if (!page.contentSlots) return null;
  const cells: CmsProductCellContainer[] = topLevelComponents(page).filter(
    ({ className }) => className === PRODUCT_CELL_CONTAINER,
  );
  // Each of these cells yields its own search, even if two name the same campaign. Cells with
  // other providers add nothing to the result, apart from the recently viewed ones below.
  const campaigns = cells.filter(({ productProvider }) => productProvider === "ASYNC");
  const showsRecentlyViewed = cells.some(({ productProvider }) => productProvider === "RECENTLY_VIEWED");
  // Spreading false adds no key, so a field that isn't needed is absent rather than undefined or
  // empty.
  return {
    ...(campaigns.length > 0 && {
      productCellCampaigns: campaigns.map(({ campaign, maxShown }) => ({ campaignId: campaign, maxShown })),
    }),
    ...(showsRecentlyViewed && { recentlyViewedProducts: getRecentlyViewedProducts() }),
  };
}
