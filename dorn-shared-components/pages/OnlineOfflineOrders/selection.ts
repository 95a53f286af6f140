import type { AppContextValue } from "@core/react/AppContext";
import { parseQuery } from "@core/urls/query";
import type { OrderSearch } from "@shared/api/orders";
import { pageOfQuery } from "@shared/components/orders/OrderListPage";
import { deliveryflagValues } from "@shared/utils/deliveryflagValues";
import { type FilterOption, getFilterOption, getOptions } from "@shared/utils/format";
import { createNewUrlQueryString } from "@shared/utils/queryStrings";

/** Which orders the customer wants to see. */
export interface Selection {
  page: number;
  /** Anything but "all" is the tab of the open orders. */
  displayOrders: string;
  searchTerm?: string;
  timespan?: string;
  additionalFilter?: string;
  /** The control that was used last; it tells what to say when nothing is found. */
  lastUsedAction?: string;
}

type Texts = Pick<AppContextValue, "config" | "locale">;

export function selectionOf(search: string): Selection {
  const query = parseQuery(search, true);
  return {
    page: pageOfQuery(search),
    displayOrders: query.orders || "all",
    searchTerm: query.searchTerm || undefined,
    timespan: query.timespan || undefined,
    additionalFilter: query.additionalFilter || undefined,
    lastUsedAction: query.lastUsedAction || undefined,
  };
}

/** The back end knows what is collected by its delivery flags, not as a kind of order. */
export function searchOf({
  page,
  displayOrders,
  searchTerm,
  timespan,
  additionalFilter,
}: Selection): OrderSearch {
  return additionalFilter === "selfservice"
    ? [page, displayOrders, searchTerm, deliveryflagValues.selfservice, timespan]
    : [page, displayOrders, searchTerm, undefined, timespan, additionalFilter];
}

/** The query after a choice, which starts the list at its first page. An empty value removes its name. */
export function queryWith(search: string, changes: Record<string, string>): string {
  return Object.entries(changes).reduce(
    (query, [name, value]) => `?${createNewUrlQueryString({ search: query }, name, value)}`,
    search,
  );
}

/** The configured spans, then this year and the last. */
export function timespanChoices(texts: Texts): FilterOption[] {
  const thisYear = new Date().getFullYear();
  const years = [thisYear, thisYear - 1].map((year) => ({ value: `${year}Y`, label: String(year) }));
  return [...configuredTimespans(texts), ...years];
}

export function timespanMessageOf(texts: Texts, { timespan }: Selection): string | undefined {
  return getFilterOption(configuredTimespans(texts), timespan)?.label ?? timespan?.match(/^\d+/)?.[0];
}

const configuredTimespans = ({ config, locale }: Texts) =>
  getOptions(locale, config.get("onlineofflineordersFilter.timespanOptions"));
