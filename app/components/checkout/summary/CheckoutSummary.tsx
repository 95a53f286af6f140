import { isOrderOpen } from "@app/actions/checkout/payment/openOrder";
import { orderUnknownText } from "@app/actions/checkout/payment/paymentFailure";
import {
  displayMessageAndRedirect,
  handlePaymentError,
  startPayment,
} from "@app/actions/checkout/payment/startPayment";
import { showError } from "@app/actions/showError";
import { useAppDispatch } from "@app/store/hooks";
import type { CheckoutSummary as Summary } from "@core/checkout/CheckoutContent";
import { useAppContext } from "@core/react/AppContext";
import type { Progress } from "@core/requests/useLoad";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { type RefObject, useEffect } from "react";
import { SummaryPage } from "./SummaryPage";
import { useSendOrder } from "./useSendOrder";

export interface SummaryProps {
  /** The newest load. The store may still show an earlier one's, by which nothing is ordered. */
  summary: Progress<Summary>;
  /** From the order button on, unless the start fails. */
  paymentStarted: RefObject<boolean>;
  /** Asks for what would be ordered, and tells the customer why nothing is when that is not what they see. */
  isUnchanged: () => Promise<boolean>;
}

export function CheckoutSummary({ summary: { answer: summary, failure }, ...order }: SummaryProps) {
  const { config, history, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const sendOrder = useSendOrder({ start: startPayment, fail: handlePaymentError }, order);

  useEffect(() => {
    if (!failure || !isCurrent()) return;
    const reason = failure.errors[0]?.message;
    // Not pushed: the way back would lead here again, and from here forward again.
    dispatch(displayMessageAndRedirect(reason, (path) => history.replace(path)));
    // It may be that very order which has left nothing here.
    if (isOrderOpen()) showError("error.title.attention", [orderUnknownText(config, locale), reason]);
  }, [failure, isCurrent, dispatch, config, history, locale]);

  return (
    <SummaryPage
      trackingScope="CheckoutSummary"
      onSend={() => summary && sendOrder(summary.paymentInfo.paymentCode)}
    />
  );
}
