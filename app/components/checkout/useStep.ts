import { forCustomer } from "@app/actions/account/forCustomer";
import { checkoutDataAction } from "@app/actions/checkout/checkoutDataAction";
import { setToolbarAction } from "@app/actions/toolbar";
import { usePageView } from "@app/components/page/usePageView";
import type { RootState } from "@app/reducer/reducers";
import { useAppDispatch } from "@app/store/hooks";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import type { Outcome } from "@core/requests/outcome";
import { useIsCurrent } from "@core/router/useIsCurrent";
import type { TrackingData } from "@core/tracking/types";
import { useStore } from "react-redux";

/** Reports the view of a step and gives the header its checkout look. Returns the step's title. */
export function useStepView(titleCode: string, levels?: Partial<TrackingData>): string {
  const title = useAppContext().locale.getMessage(titleCode);
  const dispatch = useAppDispatch();
  usePageView(true, { title, level0: title, ...levels });
  useWhenShown(() => dispatch(setToolbarAction({ type: "checkout" })));
  return title;
}

/**
 * Posts the checkout content with what a step changes in it. The outcome is outdated when there is nothing left
 * to do: the content was still loading, a post was under way, or the customer has gone meanwhile.
 */
export function useStepPost() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isCurrent = useIsCurrent();

  return async (change: (content: CheckoutContent) => CheckoutContent): Promise<Outcome<CheckoutContent>> => {
    const { checkoutContent, checkoutInitLoading, requestCheckoutDataLoading } = store.getState().checkout;
    if (checkoutInitLoading || requestCheckoutDataLoading || !isCurrent()) return { state: "outdated" };
    const outcome = await dispatch(forCustomer(checkoutDataAction(change(checkoutContent))));
    return isCurrent() ? outcome : { state: "outdated" };
  };
}
