import type { Position, PositionGroup, SubOrder } from "@core/order/OnlineOfflineOrder";
import type { Media } from "@core/urls/media";

export const isCashSale = ({ subOrderType }: SubOrder) => subOrderType === "bv";

export const getTotalPrice = ({ balances }: SubOrder) =>
  balances?.find(({ type }) => type === "complete")?.value;

export const isSelfservice = (group: PositionGroup) => group.isSelfservice === "true";

/** What the customer no longer has, or is not content with, is drawn in grey. */
export const isGreyed = (groupType: string) => ["complaint", "reversal", "return"].includes(groupType);

/** Only where some positions are done and others are not does each of them name its status. */
export function showOrderstatusOnProduct(positions: Position[]): boolean {
  const statuses = positions.map(({ positionDetailStatus }) => positionDetailStatus);
  return statuses.includes("open") && statuses.includes("closed");
}

export function pictureOf({ picture, name }: Position): Media | undefined {
  return picture ? { hashCode: picture, altText: name } : undefined;
}
