/*
 * Draws two arrows and an input that only change the address; the list reads the page from there
 * and returns it as `currentPage`. No page is kept in state here, and the input is uncontrolled,
 * so an effect brings it in line with the prop. The arrows go through the router link, a typed
 * page through `redirectTo`.
 */
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { Link } from "@shared/components/link/Link";
import Message from "@shared/components/text/Message";
import { redirectTo } from "@shared/utils/historyutils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { createNewUrlQueryString } from "@shared/utils/queryStrings";
import clsx from "clsx";
import { type KeyboardEvent, memo, useEffect, useRef } from "react";
import "./Pagination.css";

interface PaginationProps {
  /** Counted from 0 with `startWithZero`, else from 1 as in the address. */
  currentPage: number;
  /**
   * Also the number of the last page, counted from 1.
   */
  totalPages: number;
  startWithZero: boolean;
  history: EnhancedHistory;
}

/** Leads through a list whose page number is the query parameter "currentPage". */
export const Pagination = memo(
  ClassNamePrefix(function Pagination({ currentPage, totalPages, startWithZero, history }: PaginationProps) {
    const { locale } = useAppContext();
    const location = useLocation();
    const input = useRef<HTMLInputElement>(null);
    // Everything below counts from 1, as the address does: `currentPage` 4 with `startWithZero` is
    // shown as 5.
    const shownPage = startWithZero ? currentPage + 1 : currentPage;
    const pageName = locale.getMessage("shared.orders.pagination.prefix");

    // `defaultValue` only counts when the input is first drawn, so a later page has to be written
    // into it here.
    useEffect(() => {
      if (input.current) input.current.value = String(shownPage);
    }, [shownPage]);

    // Built from the current location, so other parameters such as "state=open" stay.
    const queryOf = (page: number) => `?${createNewUrlQueryString(location, "currentPage", page)}`;

    function openTypedPage({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) {
      if (key !== "Enter") return;
      const page = pageFrom(currentTarget.value, totalPages);
      // Written at once, since the effect does not run if the page stays the same: "99" typed on
      // page 5 of 5 leads to 5 again, and the input would keep "99".
      currentTarget.value = String(page);
      redirectTo(history, location.pathname + queryOf(page));
    }

    // An arrow that leads nowhere is still drawn as a link with an `href`; `disabled` makes Link
    // hold the click back.
    const arrowTo = (page: number, isThere: boolean) => ({
      href: queryOf(page),
      useRouterLink: true,
      trackingCode: String(page),
      disabled: !isThere,
      ariaLabel: `${pageName} ${page}`,
    });
    // With no pages at all, page 1 has neither a previous nor a next one.
    const hasPrevious = shownPage > 1;
    const hasNext = shownPage < totalPages;

    return (
      <div className="pagination" data-tracking-scope="Pagination">
        <Link
          {...arrowTo(shownPage - 1, hasPrevious)}
          className={clsx("link -arrow-left", !hasPrevious && "disabled")}
          trackingScope="previousPage"
        />
        <Message code="shared.orders.pagination.prefix" className="-info _m-s1-r _m-s2-l" />
        <input
          ref={input}
          type="tel"
          className="currentpage"
          defaultValue={shownPage}
          aria-label={pageName}
          onKeyUp={openTypedPage}
        />
        <Message
          code="shared.orders.pagination"
          messageParams={[String(totalPages)]}
          className="-info _m-s1-l _m-s2-r"
        />
        <Link
          {...arrowTo(hasNext ? shownPage + 1 : totalPages, hasNext)}
          className={clsx("link -arrow-right", !hasNext && "disabled")}
          trackingScope="nextPage"
        />
      </div>
    );
  }),
);

/** What is typed as a page of the list; anything but a whole number leads to the first one. */
function pageFrom(typed: string, totalPages: number): number {
  // Blanks around the digits are allowed, as `Number` ignores them. An empty text must fail the
  // pattern.
  const page = /^\s*\d+\s*$/.test(typed) ? Number(typed) : 1;
  // The lower bound is applied last, so a list of 0 pages still gives page 1.
  return Math.max(1, Math.min(page, totalPages));
}
