/*
 * Reads orders through the v3 client, as a page, a single order, a PDF or a search. These are GET
 * calls throughout, so none needs a CSRF token.
 */
import type { Config } from "@core/configuration/configuration";
import type { OnlineOfflineOrderList } from "@core/order/OnlineOfflineOrder";
import type { ShopOrderList, ShopSubOrder } from "@core/order/ShopOrder";
import { pathSegment } from "@core/urls/pathSegment";
import { objectToQuerystring } from "@shared/utils/queryStrings";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** What is missing has a default or is left out; `null` is always left out, but for the type, which goes empty. */
export type OrderSearch = [
  currentPage?: number | null,
  type?: string | null,
  searchparameter?: string | null,
  deliveryFlags?: readonly string[],
  timespan?: string | null,
  additionalFilter?: string | null,
];

export function orders(config: Config) {
  const api = createApiForEndpoint("/orders", "v3", config);
  return {
    getAllOrders: (currentPage = 1) => api.get<ShopOrderList>(`?currentPage=${currentPage}`),

    getOrder: async (code: string) => api.get<ShopSubOrder>(`/${pathSegment(code)}`),

    // `getFile` makes the call resolve with a `Blob` instead of a parsed payload.
    getOrderPdf: async (code: string) => api.get<Blob>(`/${pathSegment(code)}/download`, { getFile: true }),

    getOnlineOfflineOrders: (...search: OrderSearch) =>
      api.get<Partial<OnlineOfflineOrderList>>(`/onlineoffline?${queryOf(search)}`),
  };
}

function queryOf(search: OrderSearch): string {
  // Defaults replace `undefined` but not `null`, so a `null` type gets past `all` and becomes an
  // empty text below.
  const [currentPage = 1, type = "all", searchparameter, deliveryFlags = [], timespan, additionalFilter] =
    search;
  const pairs = { currentPage, type: type?.toUpperCase() ?? "", searchparameter, timespan, additionalFilter };
  // The parameter is repeated for each flag: page 2, type `open` and the flags `01` and `51` give
  // `currentPage=2&type=OPEN&deliveryFlags=01&deliveryFlags=51`.
  return [objectToQuerystring(pairs), ...deliveryFlags.map((flag) => `deliveryFlags=${flag}`)].join("&");
}
