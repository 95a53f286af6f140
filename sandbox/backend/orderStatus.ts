/*
 * Lets somebody without an account look up an order by number and last name, and book a delivery
 * date for it. Every route goes through `orderOf`, so none answers without a matching name.
 * Proposing and booking share the state that `deliveryOf` keeps for the order: a proposal has to
 * be offered before it can be booked.
 */
import type { DeliveryProposalsAnswer, OrderStatusData } from "@core/order/OrderStatusData";
import { orderStatusRefusals as refusals } from "@sandbox/texts/orderStatus";
import { refuse } from "./baskets";
import { deliveryOf, proposeTours } from "./deliveryTours";
import { type Call, type Family, text } from "./endpoints";
import type { StoredOrder } from "./orderBook";
import { awaitsDate, orderStatusRecord, purchaseTypeOf } from "./orderStatusRecord";
import { lookUpOrder, ordersOf } from "./pastOrders";

type Values = Record<string, unknown>;

export const orderStatus: Family = ({ v1, v3 }) => {
  v1.post<OrderStatusData>("/orderstatus", (call) => statusOf(call, call.body));

  // The path comes last, so its order code wins over one in the query.
  v3.get<OrderStatusData>("/orderstatus/:orderCode", (call) =>
    statusOf(call, { ...call.query, ...call.params }),
  );

  v1.get<DeliveryProposalsAnswer>("/deliveryappointment/:orderCode/:lastname/:purchaseType", (call) =>
    proposeTours(orderAwaitingDate(call, call.params)),
  );

  v1.post("/deliveryappointment", (call) => {
    const delivery = deliveryOf(orderAwaitingDate(call, call.body));
    // `refuse` does not return, so `booked` stays untouched when the proposal is not among those
    // offered.
    delivery.booked =
      delivery.offered.find(({ proposalId }) => proposalId === call.body.proposalId) ??
      refuse(refusals.taken);
  });
};

function statusOf(call: Call, values: Values): OrderStatusData {
  const order = orderOf(call, values);
  // Who looks the order up again is offered the earliest days again.
  deliveryOf(order).since = 0;
  return orderStatusRecord(order);
}

/** A wrong name and an unknown number get the same answer. */
function orderOf(call: Call, { orderCode, lastname }: Values): StoredOrder {
  // A single digit from 1 to 7 picks an order by its place, `1` being the first.
  const number = text(orderCode);
  // The numbers that a shop with the setting `orderStatusMock` sends.
  const order = /^[1-7]$/.test(number) ? ordersOf(call)[Number(number) - 1] : lookUpOrder(call, number);
  // An order in the state `ERROR` is answered as if it did not exist.
  const isFound = order && order.orderStatus !== "ERROR" && namesOf(order).includes(comparable(lastname));
  return isFound ? order : refuse(refusals.unknown);
}

/** Of who pays and of all who receive something. */
function namesOf({ paymentAddress, deliveryAddress, subOrders }: StoredOrder): string[] {
  // Missing names become empty strings and are dropped, so an empty last name matches no order.
  return [paymentAddress, deliveryAddress, ...subOrders.map((subOrder) => subOrder.deliveryAddress)]
    .map((address) => comparable(address?.lastname))
    .filter(Boolean);
}

/**
 * Normalizing makes an umlaut typed as one character equal to one made of a letter and a combining
 * mark.
 */
const comparable = (name: unknown) => text(name).trim().normalize().toLowerCase();

function orderAwaitingDate(call: Call, values: Values): StoredOrder {
  const order = orderOf(call, values);
  // A wrong purchase type gets the same answer as an unknown order.
  if (values.purchaseType !== purchaseTypeOf(order)) refuse(refusals.unknown);
  return order.subOrders.some((subOrder) => awaitsDate(order, subOrder))
    ? order
    : refuse(refusals.noDelivery);
}
