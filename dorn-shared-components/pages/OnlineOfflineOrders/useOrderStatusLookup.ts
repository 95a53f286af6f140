import type { OrderStatusLookup } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { getOrderStatus as getOrderStatusAction } from "@shared/actions/orders";
import { redirectTo } from "@shared/utils/historyutils";
import { useCallback } from "react";

/** Opens the order status of a suborder. After a failure too: its screens then ask for number and name. */
export function useOrderStatusLookup() {
  const { history } = useAppContext();
  const isCurrent = useIsCurrent();
  const { submit, isRunning } = useSubmit(getOrderStatusAction);

  const getOrderStatus = useCallback(
    async ({ orderCode, lastname }: OrderStatusLookup) => {
      const { state } = await submit(orderCode, lastname);
      if (state !== "outdated" && isCurrent()) redirectTo(history, "orderstatus/overview");
    },
    [history, isCurrent, submit],
  );

  return { getOrderStatus, isLookingUp: isRunning };
}
