/*
 * Gives the lists of orders a common frame: breadcrumbs, page title, robots rule, heading and
 * loading sign around the content passed in. pageOfQuery turns the query string of the address
 * into a usable page number. The footer is a component of its own and not part of the frame, so
 * the caller places it among the children.
 */
import { useAppContext } from "@core/react/AppContext";
import { Head } from "@core/react/Head";
import { BreadCrumbs } from "@shared/components/breadcrumbs/BreadCrumbs";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { Link } from "@shared/components/link/Link";
import { Pagination } from "@shared/components/list/Pagination";
import { Headline } from "@shared/components/text/Headline";
import { getOrdersBreadCrumbs } from "@shared/utils/breadcrumbs";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { parseUrlQuery } from "@shared/utils/queryStrings";
import type { ComponentProps, ReactNode } from "react";
import "./orders.css";
import "./OrderListPage.css";

/** The page that an address asks for, counted from 1. */
export function pageOfQuery(search: string): number {
  // Text such as "abc" becomes NaN here, and 2.7 is cut down to 2.
  const page = Math.floor(Number(parseUrlQuery(search, "currentPage")));
  // NaN and Infinity fall back to 1, and the maximum lifts 0 and -3 to 1. There is no upper limit,
  // so a page beyond the last one is returned as asked.
  return Number.isFinite(page) ? Math.max(page, 1) : 1;
}

/** What both histories of orders begin with. */
export const OrderListPage = ClassNamePrefix(function OrderListPage({
  loading,
  children,
}: {
  /**
   * Marks the page as busy and drives the loading sign; the children are rendered all the same.
   */
  loading: boolean;
  children: ReactNode;
}) {
  const { locale } = useAppContext();
  return (
    <div className="orders order-page shared-bootstrap" data-tracking-scope="Orders" aria-busy={loading}>
      <BreadCrumbs breadcrumbs={getOrdersBreadCrumbs(locale)} />
      <Head
        title={locale.getMessage("shared.orders.metaTitle")}
        robots="noindex, follow"
        bodyAttributes={{ "data-tracking-scope": "OrderOverview" }}
      />
      <Headline code="shared.orders.title" tagName="h1" size="headline1" className="text-center" />
      <LoadingIndicator loading={loading} type="fixed" />
      {children}
    </div>
  );
});

/** The way back to the account, beside the pager where there are pages. */
export const OrderListFooter = ClassNamePrefix(function OrderListFooter({
  pages,
}: {
  /**
   * Left out, the footer shows just the link. The history is taken out of the type because the
   * footer adds it from the context.
   */
  pages?: Omit<ComponentProps<typeof Pagination>, "history">;
}) {
  const { history } = useAppContext();
  return (
    <div className="order-list-footer">
      <Link
        href="/account"
        code="shared.orders.backToAccount"
        className="link _hidden-sm-down"
        trackingScope="Account"
      />
      {pages && <Pagination {...pages} history={history} />}
    </div>
  );
});
