import { orderStatusDataSelector, setAppointmentSuccessSelector } from "@app/selectors/orderstatus";
import { useAppSelector } from "@app/store/hooks";
import { sendHeightMessageToParent } from "@app/utils/domutils";
import { orderStatusPaths } from "@app/utils/orderStatusPaths";
import type { OrderStatusData, Purchase } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { useEffect, useRef, useState } from "react";

/** The element whose height an embedding page is told. */
export const CONTENT_ID = "asaContentContainer";

export const usePaths = () => orderStatusPaths(useAppContext().config, useLocation().pathname);

/** What was looked up last; nothing after a reload, a failure or a logout. */
export function usePurchase(): (OrderStatusData & Purchase) | undefined {
  const data = useAppSelector(orderStatusDataSelector);
  return isLookedUp(data) ? data : undefined;
}

/**
 * Whether a delivery date was booked before the screen was opened, which leaves nothing to choose on it. The way back
 * from the thanks passes here, and leads on by itself.
 */
export function useWasBooked(): boolean {
  const { history } = useAppContext();
  const { thankYou } = usePaths();
  const isBooked = useAppSelector(setAppointmentSuccessSelector);
  const [wasBooked] = useState(() => {
    const comesBack = history.getLastAction() === "pop" && history.getPreviousPath() === thankYou;
    return isBooked === true && !comesBack;
  });
  return wasBooked;
}

const isLookedUp = (data: OrderStatusData): data is OrderStatusData & Purchase =>
  data.orderCode !== undefined && data.lastname !== undefined;

/** After a screen's first drawing, after every later one, or after all. */
export type HeightMoment = "shown" | "updated" | "drawn";

/** Tells an embedding page how high its frame must be. */
export function useHeightMessage(when: HeightMoment, offset?: number) {
  const wasShown = useRef(false);
  useEffect(() => {
    const drawing = wasShown.current ? "updated" : "shown";
    wasShown.current = true;
    if (when !== drawing && when !== "drawn") return;
    sendHeightMessageToParent("orderStatusHeight", CONTENT_ID, offset);
  });
}
