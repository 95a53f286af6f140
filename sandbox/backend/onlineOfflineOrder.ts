/*
 * Turns a stored order into the record that the purchase history shows, without changing the
 * order. Each suborder becomes a main group holding all its positions, followed by further groups
 * for lines that were later returned, complained about or cancelled. The state of the main group
 * also decides the status of the suborder, so that group is built first. Amounts come from
 * `subOrderCosts`, positions and documents from their own modules.
 */
import type { AddressRecord } from "@core/account/types";
import type {
  OnlineOfflineOrder,
  OrderAddress,
  PositionGroup,
  SubOrder,
} from "@core/order/OnlineOfflineOrder";
import { streetLine } from "@core/stores/addressTexts";
import { findPaymentMode } from "@sandbox/data/paymentModes";
import { orderTexts, tillPayments } from "@sandbox/texts/orderRecords";
import { textFor } from "@sandbox/texts/text";
import { compact } from "es-toolkit";
import type { Call } from "./endpoints";
import { isHandedOver, type StoredOrder, type StoredSubOrder, statusOf } from "./orderBook";
import { documentAddress, documentKindsOf } from "./orderDocuments";
import { laterPosition, orderDocument, orderedPositions, orderPrice } from "./orderPositions";
import { subOrderCosts } from "./subOrderCosts";

const documentTypes = { confirmation: "KV", invoice: "Rechnung", receipt: "Bon" };

/** An order as the history of all purchases lists it. */
export function onlineOfflineOrder(call: Call, order: StoredOrder): OnlineOfflineOrder {
  const { code, paymentAddress, deliveryAddress, soldIn } = order;
  const addresses = [
    address("billing", paymentAddress),
    deliveryAddress && address("delivery", deliveryAddress),
  ];
  // A purchase in a store has no `hybrisNumber`, and a cash sale lists no addresses, although the
  // order itself still holds a payment address.
  return {
    code,
    hybrisNumber: order.kind === "store" ? "" : code,
    store: soldIn?.name,
    storeId: soldIn?.code,
    customerAddresses: order.isCashSale ? [] : compact(addresses),
    subOrders: order.subOrders.map((subOrder) => subOrderOf(call, order, subOrder)),
  };
}

function subOrderOf(call: Call, order: StoredOrder, subOrder: StoredSubOrder): SubOrder {
  const { country } = call;
  const isCancelled = statusOf(order, subOrder) === "cancelled";
  const mainGroup = mainGroupOf(call, order, subOrder);
  // Cancelling brings all three balances to 0. Otherwise a total of 500 gives `offen` 500 and
  // `bezahlt` 0 until the order is paid, and the reverse afterwards.
  const total = isCancelled ? 0 : subOrderCosts(order, subOrder).total;
  const paid = order.paymentStatus === "PAID" ? total : 0;
  // A code that is neither a payment mode nor a till payment is shown as it stands, further down.
  const payment = findPaymentMode(order.paymentCode)?.name ?? tillPayments[order.paymentCode];
  // As soon as one suborder has an address of its own, every suborder that is not picked up names
  // its destination, even one that goes to the address of the order.
  const goesItsOwnWay = subOrder.way !== "pickup" && order.subOrders.some((each) => each.deliveryAddress);
  const destination = subOrder.deliveryAddress ?? order.deliveryAddress ?? order.paymentAddress;

  // The date gets six decimals instead of three: `.123Z` becomes `.123000Z`. An open main group
  // means neither handed over nor cancelled, so what is left after both checks of the status is
  // `completed`.
  return {
    number: subOrder.code,
    createdAt: order.placedAt.toISOString().replace("Z", "000Z"),
    subOrderType: order.isCashSale ? "bv" : "kv",
    seller: order.seller ?? "",
    paymentType: payment ? textFor(country, payment) : order.paymentCode,
    status: mainGroup.status === "open" ? "open" : isCancelled ? "closed" : "completed",
    customerAddresses: goesItsOwnWay ? [address("delivery", destination)] : undefined,
    balances: Object.entries({ complete: total, offen: total - paid, bezahlt: paid }).map(([type, value]) =>
      orderPrice(country, type, value),
    ),
    documents: documentKindsOf(order, subOrder).map((kind) =>
      orderDocument(
        documentTypes[kind],
        textFor(country, orderTexts.documents[kind]),
        documentAddress(call, order, subOrder, kind),
      ),
    ),
    positionGroups: [mainGroup, ...laterGroups(call, subOrder)],
  };
}

function mainGroupOf(call: Call, order: StoredOrder, subOrder: StoredSubOrder): PositionGroup {
  const { store } = subOrder;
  const positions = orderedPositions(call, order, subOrder);
  // Has to come before the rest: a cancelled suborder is not handed over, so it would otherwise
  // pass for an open order.
  if (statusOf(order, subOrder) === "cancelled") {
    return { type: "reversal", status: "closed", isSelfservice: "false", positions };
  }
  const isDone = isHandedOver(order, subOrder);
  const isDue = !isDone && order.paymentCode === "oncollection";
  // The store's fields are left out altogether where the suborder has no store.
  return {
    type: "order",
    status: isDone ? "closed" : "open",
    isSelfservice: String(subOrder.way === "pickup"),
    ...(store && {
      storeName: store.name,
      storeAddress: `${streetLine(store)}, ${store.postalCode} ${store.town}`,
      storeOpeningHours: textFor(call.country, store.hours),
      paymentInformation: isDue ? textFor(call.country, orderTexts.notPaidYet) : "",
    }),
    positions,
  };
}

function laterGroups(call: Call, subOrder: StoredSubOrder): PositionGroup[] {
  // The groups keep this order whatever the order of the lines, and a kind without lines gives no
  // group. A single open line keeps its whole group open. The lines also remain in the main group,
  // with their full number of pieces.
  return (["return", "complaint", "reversal"] as const).flatMap((type) => {
    const lines = subOrder.lines.filter(({ later }) => later?.kind === type);
    if (lines.length === 0) return [];
    const status = lines.some(({ later }) => later?.isOpen) ? "open" : "closed";
    return {
      type,
      status,
      isSelfservice: "false",
      positions: lines.map((line) => laterPosition(call, line)),
    };
  });
}

function address(type: OrderAddress["type"], record: AddressRecord): OrderAddress {
  const { firstname, lastname, postalcode, town, country } = record;
  return {
    type,
    firstName: firstname,
    lastName: lastname,
    street: streetLine(record),
    zip: postalcode,
    city: town,
    country,
  };
}
