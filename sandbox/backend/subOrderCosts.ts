/*
 * Splits an order's payment costs and vouchers among its suborders by their position, and works
 * out one suborder's total and tax.
 */
import { sumBy } from "es-toolkit";
import { taxIn, toCents } from "./basketPrices";
import type { StoredOrder, StoredSubOrder } from "./orderBook";

/** The first suborder bears the costs of the payment, and takes as much of the vouchers as it can. */
export function subOrderCosts(order: StoredOrder, subOrder: StoredSubOrder) {
  const paymentCostOf = (each: StoredSubOrder) => (each === order.subOrders[0] ? order.costs.paymentCost : 0);
  const grossOf = (each: StoredSubOrder) =>
    each.subTotal + each.deliveryCost + each.assemblyCost + paymentCostOf(each);

  // The suborder has to be the very object held in the order, because indexOf and === compare by
  // identity.
  const earlier = order.subOrders.slice(0, order.subOrders.indexOf(subOrder));
  const vouchersLeft =
    sumBy(order.costs.vouchers, ({ appliedAmount }) => appliedAmount) - sumBy(earlier, grossOf);
  // With vouchers of 100 and suborders of 80 and 50, the first takes 80 and the second min(20, 50)
  // = 20, leaving 30 to pay. The lower bound of 0 matters once earlier suborders have used up
  // everything.
  const vouchers = toCents(Math.min(Math.max(vouchersLeft, 0), grossOf(subOrder)));
  const total = toCents(grossOf(subOrder) - vouchers);

  const { subTotal, deliveryCost, assemblyCost } = subOrder;
  const paymentCost = paymentCostOf(subOrder);
  return {
    subTotal,
    deliveryCost,
    assemblyCost,
    paymentCost,
    vouchers,
    total,
    tax: taxIn(order.country, total),
  };
}
