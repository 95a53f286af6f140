/*
 * Turns a stored order into the answer of the order status service. A suborder yields up to two
 * entries, one for the goods still to come and one for those that came ahead, with progress steps
 * and numbered positions in each. The steps come from the suborder's history, extended by a
 * cancellation or a booked delivery date. The appointment flag and that extra step rest on the
 * same test of the carrier's progress, so the two agree.
 */
import type { OrderStatusData, StatusEntry, StatusPosition } from "@core/order/OrderStatusData";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { localeOf } from "@sandbox/data/countries";
import type { SubOrderStatus } from "@sandbox/data/pastPurchases";
import { storesOf } from "@sandbox/data/stores";
import { textFor } from "@sandbox/texts/text";
import { partition } from "es-toolkit";
import { deliveryOf } from "./deliveryTours";
import { type OrderLine, type StoredOrder, type StoredSubOrder, statusOf } from "./orderBook";
import { storeRecord } from "./storeRecord";

interface Step {
  /** The end of its message code. */
  name: string;
  /**
   * Missing for a cancellation and for goods that came ahead; their step then shows no date.
   */
  at?: Date;
}

/** The whole purchase, also where the number of one suborder was asked for. */
export function orderStatusRecord(order: StoredOrder): OrderStatusData {
  const { firstname, lastname } = order.paymentAddress;
  return {
    referenceNumber: order.code,
    customerName: `${firstname} ${lastname}`,
    purchaseType: purchaseTypeOf(order),
    responsibleSubsidiary: storeInCharge(order),
    orders: order.subOrders.map((subOrder) => ({
      orderCode: subOrder.code,
      deliveryAppointmentAvailable: awaitsDate(order, subOrder),
      orderStatusEntries: entriesOf(order, subOrder),
    })),
  };
}

export const purchaseTypeOf = ({ kind }: StoredOrder) => (kind === "store" ? "STATIONARY" : "ONLINE");

export const awaitsDate = (order: StoredOrder, subOrder: StoredSubOrder) =>
  waitsForCarrier(order, subOrder) && !deliveryOf(order).booked;

/**
 * Once a carrier suborder is past preparation, a booked date no longer matters to either caller.
 */
const waitsForCarrier = (order: StoredOrder, subOrder: StoredSubOrder) =>
  subOrder.way === "carrier" && ["ordered", "inpreparation"].includes(statusOf(order, subOrder));

/** This service writes the house number into the street. */
function storeInCharge({ soldIn, subOrders, country }: StoredOrder): Subsidiary | undefined {
  // The store of the sale comes first, then the first one that a suborder names, then the
  // country's first.
  const store = soldIn ?? subOrders.find(({ store }) => store)?.store ?? storesOf(country)[0];
  return (
    store && storeRecord({ ...store, street: `${store.street} ${store.streetNumber}`, streetNumber: "" })
  );
}

/** What has come ahead of the rest is an entry of its own. */
function entriesOf(order: StoredOrder, subOrder: StoredSubOrder): StatusEntry[] {
  const [arrived, others] = partition(subOrder.lines, ({ hasArrived }) => hasArrived === true);
  // Places are looked up in the whole suborder, so numbers survive the split: if the second of
  // three lines has arrived, one entry holds positions 1 and 3, the other position 2.
  const entry = (lines: OrderLine[], steps: Step[]): StatusEntry => ({
    currentState: steps.at(-1)?.name.toUpperCase(),
    deliveryType: deliveryTypeOf(subOrder, lines),
    progressBarStatusList: steps.map(({ name, at }, place) => ({
      status: `orderstatus.progressbar.${name}`,
      date: at?.toLocaleDateString(localeOf(order.country), {
        timeZone: "Europe/Vienna",
        dateStyle: "medium",
      }),
      current: place === steps.length - 1,
    })),
    positions: lines.map((line) => positionOf(order, line, subOrder.lines.indexOf(line))),
  });
  // When nothing or everything has come ahead, one side has no positions and its entry is dropped.
  return [entry(others, stepsOf(order, subOrder)), entry(arrived, [{ name: "delivered" }])].filter(
    ({ positions }) => positions?.length,
  );
}

function stepsOf(order: StoredOrder, subOrder: StoredSubOrder): Step[] {
  // Only a parcel has a dated name for "shipped"; a carrier's falls back to the plain status
  // below.
  const withDate: Partial<Record<SubOrderStatus, string>> = {
    shipped: subOrder.way === "parcel" ? "postedwithdate" : undefined,
    delivered: "deliveredwithdate",
    pickedup: "pickedupwithdate",
  };
  const steps = subOrder.steps.map(({ status, at }) => ({ name: withDate[status] ?? status, at }));
  if (order.orderStatus === "CANCELLED") return [...steps, { name: "cancelled" }];

  // The booked date goes last and so becomes the current step: ordered, inpreparation and
  // delivery.date give the state "DELIVERY.DATE".
  const booked = waitsForCarrier(order, subOrder) && deliveryOf(order).booked;
  return booked ? [...steps, { name: "delivery.date", at: new Date(booked.startDate) }] : steps;
}

function deliveryTypeOf({ way }: StoredSubOrder, lines: OrderLine[]): string {
  if (way !== "carrier") return way === "parcel" ? "POSTAL" : "PICKUP";
  // Looks at the entry's own lines, so the two entries of one suborder can differ. A single line
  // with assembly is enough.
  const isAssembled = lines.some(({ deliveryOption }) => deliveryOption === "deliveryAndAssembly");
  return isAssembled ? "DELIVERYANDASSEMBLY" : "DELIVERY";
}

function positionOf({ country }: StoredOrder, line: OrderLine, place: number): StatusPosition {
  // Pieces are what was ordered; the quantity is passed on only for products sold by the package.
  const { product, pieces, quantity } = line;
  return {
    positionNumber: place + 1,
    productName: textFor(country, product.name),
    articleNumber: product.code,
    productDescription: textFor(country, product.description)
      .replace(/<[^>]*>/g, " ")
      .replace(/\s+/g, " ")
      .trim(),
    quantity: pieces,
    unitBasedCalculation: product.packageSize ? { deliveryAmount: quantity } : undefined,
  };
}
