import {
  displayMessageAndRedirect,
  handlePaymentError,
  startPayment,
} from "@app/actions/checkout/payment/startPayment";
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
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const sendOrder = useSendOrder({ start: startPayment, fail: handlePaymentError }, order);

  useEffect(() => {
    if (!failure || !isCurrent()) return;
    // Not pushed: the way back would lead here again, and from here forward again.
    dispatch(displayMessageAndRedirect(failure.errors[0]?.message, (path) => history.replace(path)));
  }, [failure, isCurrent, dispatch, history]);

  return (
    <SummaryPage
      trackingScope="CheckoutSummary"
      onSend={() => summary && sendOrder(summary.paymentInfo.paymentCode)}
    />
  );
}
