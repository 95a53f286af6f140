/*
 * Serves the order history, single suborders and their PDF files. The routes under v3 start from
 * the history of the logged-in customer, so an order of somebody else is simply not found there.
 * The document route has no login and looks among all orders of the site, with a key in the
 * address to decide. Both lists share one way of paging, though they count their pages
 * differently.
 */
import type { OnlineOfflineOrder, OnlineOfflineOrderList } from "@core/order/OnlineOfflineOrder";
import type { ShopOrderList, ShopSubOrder } from "@core/order/ShopOrder";
import { chunk, orderBy } from "es-toolkit";
import type { Call, Family } from "./endpoints";
import { FailedAnswer, notFound } from "./failures";
import { onlineOfflineOrder } from "./onlineOfflineOrder";
import { findAmong, type StoredOrder } from "./orderBook";
import { confirmationFile, documentKey, subOrderFile } from "./orderDocuments";
import { lookUpOrder, ordersOf } from "./pastOrders";
import { fileAnswer, redirectAnswer } from "./rawAnswers";
import { shopOrder, shopSubOrderDetails } from "./shopOrder";

const PAGE_SIZE = 8;
const DAY = 24 * 60 * 60 * 1000;

/** What the customer who is logged in has bought, and the papers of it. */
export const orders: Family = ({ v3, plain }) => {
  v3.get<OnlineOfflineOrderList>("/orders/onlineoffline", (call) => {
    // The time span is tested on the stored order, which has the date; the other filters need the
    // finished record, because they look at its groups and flags.
    const found = historyOf(call)
      .filter(({ placedAt }) => liesIn(call.query.timespan, placedAt))
      .map((order) => onlineOfflineOrder(call, order))
      .filter((order) => isWanted(call, order));
    // This list counts its pages from one, pageOf from zero. The list below already counts from
    // zero.
    return pageOf(found, Number(call.query.currentPage ?? 1) - 1);
  });

  v3.get<ShopOrderList>("/orders", (call) => {
    const currentPage = Number(call.query.currentPage ?? 0);
    const { orders, totalPages } = pageOf(shopHistoryOf(call), currentPage);
    return { orders: orders.map((order) => shopOrder(call, order)), pagination: { currentPage, totalPages } };
  });

  v3.get<ShopSubOrder>("/orders/:code", (call) => {
    const { order, subOrder } = named(call, findAmong(shopHistoryOf(call), call.params.code ?? ""));
    // An order's own number finds the order but no suborder, which is not enough here; the
    // download below accepts either.
    if (!subOrder) throw notFound(`suborder ${call.params.code}`);
    return shopSubOrderDetails(call, order, subOrder);
  });

  v3.get("/orders/:code/download", (call) => {
    const { order } = named(call, findAmong(shopHistoryOf(call), call.params.code ?? ""));
    return fileAnswer("application/pdf", confirmationFile(order));
  });

  // The phone's browser knows no login: the key in the address is the proof.
  plain.get("/medias/orders/:key/:code/:file", (call) => {
    const { key, code = "", file = "" } = call.params;
    const { order, subOrder } = named(call, lookUpOrder(call, code));
    // The file is looked up only after the suborder is found and the key fits. Whichever of the
    // three fails, the answer is the same.
    const content = subOrder && key === documentKey(call.shop, order) && subOrderFile(order, subOrder, file);
    if (!content) throw notFound(`document ${file}`);
    return fileAnswer("application/pdf", content);
  });

  // Orders name a data sheet by its place at the file service.
  plain.get("/media/v1/static/:product/:sheet", ({ params: { product, sheet } }) =>
    redirectAnswer(`/medias/datasheets/${product}/${sheet}.pdf`),
  );
};

/** The newest first. */
function historyOf(call: Call): StoredOrder[] {
  if (!call.customer) throw new FailedAnswer(401, { errors: [{ type: "UnauthorizedError" }] });
  // Customers are compared as objects, so the call must carry the very one that the order was
  // stored with.
  const own = ordersOf(call).filter(
    (order) => order.customer === call.customer && order.orderStatus !== "ERROR",
  );
  return orderBy(own, [({ placedAt }) => placedAt.getTime()], ["desc"]);
}

/**
 * Cash sales count as store purchases as well and are left out here, so their numbers lead to a
 * 404 on the routes that use this.
 */
const shopHistoryOf = (call: Call) => historyOf(call).filter(({ kind }) => kind !== "store");

/** The order that the address has led to, and its suborder if the address names one. */
function named({ params: { code } }: Call, order?: StoredOrder) {
  if (!order) throw notFound(`order ${code}`);
  return { order, subOrder: order.subOrders.find((subOrder) => subOrder.code === code) };
}

/**
 * Takes an index from zero. Seventeen orders make pages of 8, 8 and 1; an index beyond them gives
 * an empty page, and an empty history still counts as one page.
 */
function pageOf<Order>(all: Order[], index: number) {
  const pages = chunk(all, PAGE_SIZE);
  return { orders: pages[index] ?? [], totalPages: Math.max(pages.length, 1) };
}

/** "30d" and "6m" count back from now; "2024Y" is a year of the calendar. */
function liesIn(timespan: string | undefined, moment: Date): boolean {
  const [, count, unit] = timespan?.match(/^(\d+)([dmY])$/) ?? [];
  // A missing or unreadable time span filters nothing out.
  if (!unit) return true;
  if (unit === "Y") return moment.getFullYear() === Number(count);
  // A month counts as 30.5 days, so "6m" reaches back 183 days.
  return Date.now() - moment.getTime() <= Number(count) * (unit === "m" ? 30.5 : 1) * DAY;
}

function isWanted({ query, queryList }: Call, { hybrisNumber = "", subOrders = [] }: OnlineOfflineOrder) {
  const groups = subOrders.flatMap(({ positionGroups = [] }) => positionGroups);
  const positions = groups.flatMap((group) => group.positions ?? []);
  // The channel and the types of the groups share one list because a single query parameter asks
  // for either.
  const kinds = [hybrisNumber ? "online" : "stationary", ...groups.map(({ type }) => type)];
  const flags = queryList("deliveryFlags");
  const searched = [
    hybrisNumber,
    ...subOrders.map(({ number }) => number),
    ...positions.flatMap(({ name, productNumber }) => [name, productNumber]),
  ].join(" ");
  const words = (query.searchparameter ?? "").toLowerCase().split(" ");

  // All four conditions must hold, and one that was not asked for lets everything through. The
  // words may be spread over different fields, in any order.
  return (
    (query.type !== "OPEN" || groups.some(({ status }) => status === "open")) &&
    (!query.additionalFilter || kinds.includes(query.additionalFilter)) &&
    (flags.length === 0 || positions.some(({ deliveryFlag = "" }) => flags.includes(deliveryFlag))) &&
    words.every((word) => searched.toLowerCase().includes(word))
  );
}
