import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import { getCmsPageUrl, type LinkTarget } from "./url";

export interface Breadcrumb extends LinkTarget {
  /** May hold markup. */
  linkName: string;
}

/** The pages above those of the contact center. */
export function getContactCenterBreadCrumbs(locale: Locale): Breadcrumb[] {
  return [
    { url: getCmsPageUrl("faq_overview"), linkName: locale.getMessage("shared.breadcrumb.helpcenter") },
    { url: "/kontaktcenter", linkName: locale.getMessage("shared.breadcrumb.contactcenter") },
  ];
}

/** The pages above those of the customer's orders. */
export function getOrdersBreadCrumbs(locale: Locale): Breadcrumb[] {
  return [
    { url: "/account", linkName: locale.getMessage("shared.breadcrumb.account") },
    {
      url: environment().isMobile ? "/account/orders" : "/order/orders",
      linkName: locale.getMessage("shared.breadcrumb.account.orders"),
    },
  ];
}
