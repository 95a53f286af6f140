/*
 * Builds the orders that a shop already has when it opens and joins them with those placed since.
 * Each sample purchase is priced like a basket, made into an order by the same function as the
 * order book's, and then given its history and the details that a basket does not know. The result
 * is kept per shop, brand and country, so later calls get the same order objects. Dates count back
 * from the moment of the first call.
 */
import type { AddressRecord } from "@core/account/types";
import type { CountryCode } from "@sandbox/data/countries";
import { homeIn } from "@sandbox/data/homes";
import {
  type PastGoods,
  type PastPurchase,
  pastPurchases,
  type SubOrderStatus,
} from "@sandbox/data/pastPurchases";
import { localPrice } from "@sandbox/data/prices";
import { findStore } from "@sandbox/data/stores";
import { priceBasket, type Shipment } from "./basketPrices";
import { type Position, productOf } from "./baskets";
import type { Call } from "./endpoints";
import { shopMemory } from "./memory";
import { findAmong, newOrder, orderBook, type StoredOrder, type StoredSubOrder } from "./orderBook";

type Site = Pick<Call, "shop" | "brand" | "country">;

const FIRST_NUMBER = 4710000001;
const STORE = "S1";
const DAY = 24 * 60 * 60 * 1000;

/** Each brand and country has the same past under the same numbers, at its own prices and addresses. */
const pasts = shopMemory(() => new Map<string, StoredOrder[]>());

/** The orders of one brand in one country: its past, and all that was placed since the shop opened. */
export function ordersOf(site: Site): StoredOrder[] {
  const { shop, brand, country } = site;
  const name = `${brand}.${country}`;
  // Built on first use and then kept. Building it anew each time would lose changes made to these
  // orders and move their dates.
  const past = pasts(shop).get(name) ?? pastPurchases.map((each, place) => pastOrder(site, each, place));
  pasts(shop).set(name, past);
  // The past comes first and nothing is sorted; callers that need an order by date sort for
  // themselves.
  return [...past, ...orderBook(shop).filter((order) => order.brand === brand && order.country === country)];
}

/** One of them, by its own number or by that of a suborder. */
export const lookUpOrder = (site: Site, typed: string) => findAmong(ordersOf(site), typed);

function pastOrder(site: Site, purchase: PastPurchase, place: number): StoredOrder {
  const { country } = site;
  const { goods, kind = "online", payment = { code: "instalments" }, toSecondAddress } = purchase;
  const { customer, addresses } = buyerOf(site, purchase);
  // Falls back to an address without a name when the buyer matches no customer of the shop.
  const [paymentAddress = guestAddress(country, { firstname: "", lastname: "" }), secondAddress] = addresses;
  const isFromStore = kind === "store" || kind === "cashSale";

  const basket = priceBasket(country, {
    positions: goods.map(positionOf),
    voucherCodes: purchase.vouchers,
    paymentCost: localPrice(country, payment.cost ?? 0),
  });
  // The place in the sample list decides the number: the fifth purchase, place 4, becomes
  // 4710000005. Inserting one further up shifts all that follow.
  const order = newOrder({ ...site, customer }, FIRST_NUMBER + place, basket, {
    kind: isFromStore ? "store" : kind,
    placedAt: new Date(Date.now() - purchase.daysAgo * DAY),
    paymentAddress,
    deliveryAddress: toSecondAddress === "all" ? secondAddress : undefined,
    paymentCode: payment.code,
    paymentStatus: kind === "reservation" ? "NOTPAID" : "PAID",
    ...(isFromStore && {
      soldIn: findStore(country, STORE),
      seller: kind === "store" ? "Lena Berger" : undefined,
      isCashSale: kind === "cashSale",
    }),
  });
  // The second address applies either to the whole order, set above for "all", or only to
  // suborders that travel the named way.
  order.subOrders = order.subOrders.map((subOrder) => ({
    ...withItsStory(subOrder, purchase, order.placedAt),
    deliveryAddress: toSecondAddress === subOrder.way ? secondAddress : undefined,
  }));
  return order;
}

/** A customer is known by the addresses that they began with, whatever they have changed since. */
function buyerOf({ shop, country }: Site, { buyer }: PastPurchase) {
  // A buyer given as a name is a guest without an account; a plain string is the first name of a
  // customer.
  if (typeof buyer !== "string") return { addresses: [guestAddress(country, buyer)] };
  const customer = shop.customers.find(
    ({ firstAddresses }) => firstAddresses(country)[0]?.firstname === buyer,
  );
  return { customer, addresses: customer?.firstAddresses(country) ?? [] };
}

function guestAddress(country: CountryCode, name: Pick<AddressRecord, "firstname" | "lastname">) {
  return { ...name, ...homeIn(country), streetNumber: "27", email: "guest@example.org" };
}

function positionOf({ code, pieces = 1, how, isConfigured }: PastGoods): Position {
  return {
    product: productOf(code),
    pieces,
    deliveryOption: how ?? "delivery",
    storeCode: how === "selfservice" ? STORE : undefined,
    configuredId: isConfigured ? `plan-${code}` : undefined,
  };
}

function withItsStory(subOrder: StoredSubOrder, purchase: PastPurchase, placedAt: Date): StoredSubOrder {
  const statuses = roadTo(subOrder.way, purchase.reached?.[subOrder.way]);
  // Steps lie two days apart, or closer if the purchase is too recent. Four steps 30 days ago fall
  // on days 0, 2, 4 and 6; four steps 3 days ago are 0.75 days apart and end after 2.25, still in
  // the past. A cash sale happens all at once.
  const pace = purchase.kind === "cashSale" ? 0 : Math.min(2, purchase.daysAgo / statuses.length) * DAY;
  const dateOf = (step: number) => new Date(placedAt.getTime() + step * pace);

  const lines = subOrder.lines.map((line) => {
    // Lines are matched by product code, so if a purchase lists a product twice, both lines take
    // the details of the first.
    const told = purchase.goods.find(({ code }) => code === line.product.code);
    const { partOf, isFromCatalogue, hasArrived, later } = told ?? {};
    return { ...line, partOf: partOf ? productOf(partOf) : undefined, isFromCatalogue, hasArrived, later };
  });
  return { ...subOrder, lines, steps: statuses.map((status, step) => ({ status, at: dateOf(step) })) };
}

function roadTo(way: Shipment["way"], reached?: SubOrderStatus): SubOrderStatus[] {
  // Handled first because no road below contains "cancelled".
  if (reached === "cancelled") return ["ordered", "cancelled"];
  const road: SubOrderStatus[] =
    way === "pickup"
      ? ["ordered", "inpreparation", "readytopickup", "pickedup"]
      : ["ordered", "inpreparation", "shipped", "delivered"];
  // With "shipped" the road ends after three steps; without a status it is walked to its end. The
  // status must lie on the road of its way: "shipped" for a pickup would leave no steps at all.
  return reached ? road.slice(0, road.indexOf(reached) + 1) : road;
}
