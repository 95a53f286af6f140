import { environment } from "@core/environment";
import { linkAddress } from "@core/markup/linkAddress";
import { getRelativePath, isAbsoluteUrl } from "@core/urls/address";
import { hasPhoneScheme, openWindow } from "@core/urls/openWindow";
import { writtenAddress } from "@core/urls/writtenAddress";

export { correctProtocolRelativeUrl } from "@core/urls/address";
export { isAbsoluteUrl };

export function getCmsPageUrl(pageCode: string): string {
  return environment().isMobile ? `/c/${pageCode}` : `/cms/page/${pageCode}`;
}

export function getHelpCenterPageUrl(pageCode: string): string {
  return environment().isMobile ? `/helpcenter/code/${pageCode}` : `/cms/page/${pageCode}`;
}

/** Where a link record leads: a content page, a category, a product or an address. */
export interface LinkTarget {
  pageCode?: string;
  categoryCode?: string;
  productCode?: string;
  url?: string;
}

/** The address of a link record; empty for one that leads nowhere. */
export function getRedirectUrl({ pageCode, categoryCode, productCode, url }: LinkTarget): string {
  if (pageCode) return getCmsPageUrl(pageCode);
  if (categoryCode) return getCategoryUrl(categoryCode);
  if (productCode) return getProductUrl(productCode);
  return url ? getUrl(url) : "";
}

const getCategoryUrl = (categoryCode: string) => `/categories/${categoryCode}`;

const getProductUrl = (productCode: string) => `/p/${productCode}`;

function getUrl(url: string): string {
  const address = writtenAddress(url);
  const isPath = environment().isMobile && !hasPhoneScheme(address);
  return isPath ? getRelativePath(linkAddress(address)) : address;
}

/** Opens the phone's browser (`system`) or a page above the shop; on the web a new tab. */
export function openInNewWindow(url: string, system = false, showLocation = false) {
  return openWindow(url, { system, features: `location=${showLocation ? "yes" : "no"}` });
}
