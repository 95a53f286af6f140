import type { OnlineOfflineOrder, OrderAddress } from "@core/order/OnlineOfflineOrder";
import { compact, isEqual, pick } from "es-toolkit";

/** An address, or a note that stands in the place of a delivery address. */
export type AddressEntry = OrderAddress & { messageCode?: string };

export interface OrderAddresses {
  /** The billing address first. */
  addresses: AddressEntry[];
  /** Whether the suborders' own addresses would tell anything new. */
  showSubOrderAddress: boolean;
}

const asBilling: AddressEntry = {
  type: "delivery",
  messageCode: "shared.orders.delivery.as.payment.address",
};
const inSubOrders: AddressEntry = {
  type: "delivery",
  messageCode: "shared.orders.delivery.address.in.suborder",
};

export function getAddresses(order: OnlineOfflineOrder): OrderAddresses {
  const billing = firstOf("billing", order.customerAddresses);
  const delivery = deliveryEntryOf(order, billing);
  return { addresses: compact([billing, delivery]), showSubOrderAddress: delivery !== asBilling };
}

export function getSubOrderAddresses(
  ofOrder: AddressEntry[],
  ofSubOrder: OrderAddress[] = [],
): AddressEntry[] {
  const billing = firstOf("billing", ofOrder);
  return compact([billing, unlessLike(billing, firstOf("delivery", ofSubOrder))]);
}

/** The same, where what the order says of its delivery holds for a suborder without an address of its own. */
export function addressesOfSubOrder(
  ofOrder: AddressEntry[],
  ofSubOrder: OrderAddress[] = [],
): AddressEntry[] {
  return getSubOrderAddresses(ofOrder, [...ofSubOrder, ...ofOrder.filter((entry) => entry !== inSubOrders)]);
}

/** Both have the same fields, with the same values but for type and country. */
export function billingEqualsDelivery(billing: OrderAddress, delivery: OrderAddress): boolean {
  const comparable = (address: OrderAddress) => ({ ...placeOf(address), country: "country" in address });
  return isEqual(comparable(billing), comparable(delivery));
}

/** What else the back end may tell of an address, such as when it was stored, makes it no other. */
const placeOf = (address: OrderAddress): Partial<OrderAddress> =>
  pick(address, ["firstName", "lastName", "street", "zip", "city", "country", "restType"]);

export const firstOf = (type: OrderAddress["type"], addresses: AddressEntry[] = []) =>
  addresses.find((address) => address.type === type);

function deliveryEntryOf(order: OnlineOfflineOrder, billing?: OrderAddress): AddressEntry | undefined {
  const [first, ...others] = (order.subOrders ?? [])
    .flatMap(({ customerAddresses = [] }) => customerAddresses)
    .filter(({ type }) => type === "delivery");
  if (!first) return unlessLike(billing, firstOf("delivery", order.customerAddresses) ?? billing);

  const place = placeOf(first);
  const areAlike = others.every((other) => isEqual({ ...placeOf(other), ...place }, placeOf(other)));
  return areAlike && unlessLike(billing, first) === asBilling ? asBilling : inSubOrders;
}

function unlessLike(billing?: OrderAddress, delivery?: OrderAddress): AddressEntry | undefined {
  return billing && delivery && billingEqualsDelivery(billing, delivery) ? asBilling : delivery;
}
