/*
 * Reshapes orders for display by attaching positions of type `partarticle` to the position whose
 * product number they refer to. Two memoized selectors feed `transformOrders`, which copies each
 * order down to its position groups and has `foldParts` rebuild their positions. The state is left
 * untouched, and parts are matched only within their own group.
 */
import type { OnlineOfflineOrder, Position } from "@core/order/OnlineOfflineOrder";
import type { SharedState } from "@shared/reducers/reducers";
import { createSelector } from "reselect";

const orderSelector = ({ sharedOrders }: SharedState) => sharedOrders.onlineOfflineOrders.orders;
const orderDetailSelector = ({ sharedOrders }: SharedState) => sharedOrders.onlineOfflineOrder.orders;

/** The loaded orders with their parts folded: accessories under their article, parts in the place of theirs. */
export const transformOrderOverview = createSelector([orderSelector], transformOrders);

/** The same for the suborder that was picked last. */
export const transformOrderDetail = createSelector([orderDetailSelector], transformOrders);

function transformOrders(orders: OnlineOfflineOrder[]): OnlineOfflineOrder[] {
  return orders.map((order) => ({
    ...order,
    subOrders: order.subOrders?.map((subOrder) => ({
      ...subOrder,
      positionGroups: subOrder.positionGroups?.map((group) => ({
        ...group,
        positions: foldParts(group.positions ?? []),
      })),
    })),
  }));
}

function foldParts(positions: Position[]): Position[] {
  return getBaseProducts(positions).flatMap((main) => {
    // An amount of 0 puts the parts in the article's place: A with amount 0 and parts B and C
    // yields B and C, each with `isPartOf` set to A. A missing amount is not 0, so that article
    // stays, without supplies.
    if (main.amount === 0) return getParts(positions, main);
    const supplies = getSupplies(positions, main);
    return supplies.length > 0 ? { ...main, supplies } : main;
  });
}

const getBaseProducts = (positions: Position[]) => positions.filter(({ type }) => type !== "partarticle");

function getSupplies(positions: Position[], main: Position): Position[] {
  // Without the check for a product number, parts that lack a `referenceId` would match, as
  // undefined equals undefined.
  return main.productNumber && (main.amount ?? 0) > 0 ? partsOf(positions, main) : [];
}

function getParts(positions: Position[], main: Position): Position[] {
  return partsOf(positions, main).map((part) => ({ ...part, isPartOf: main }));
}

const partsOf = (positions: Position[], { productNumber }: Position) =>
  positions.filter(({ type, referenceId }) => type === "partarticle" && referenceId === productNumber);
