import { handleCheckoutError } from "@app/actions/checkout/checkoutErrors";
import { paymentStart } from "@app/actions/checkout/payment/paymentStart";
import { createCloseUrl } from "@app/actions/checkout/payment/providerPage";
import {
  createTrackingData,
  needsNoProvider,
  resetPayment,
  startPayment,
} from "@app/actions/checkout/payment/startPayment";
import { showError } from "@app/actions/showError";
import { useAppDispatch } from "@app/store/hooks";
import type { CheckoutSummary as Summary } from "@core/checkout/CheckoutContent";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import type { Progress } from "@core/requests/hooks";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useEffect, useRef } from "react";
import { SummaryPage } from "./SummaryPage";

export interface SummaryProps {
  /** The load of this visit. The store may still show the last one's, by which nothing is ordered. */
  summary: Progress<Summary>;
}

export function CheckoutSummary({ summary: { answer: summary, failure } }: SummaryProps) {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const sendOrder = useSendOrder();

  useEffect(() => {
    if (!failure || !isCurrent()) return;
    dispatch(resetPayment());
    showError("error.title.default", failure.errors[0]?.message);
    // Not pushed: the way back would lead here again, and from here forward again.
    history.replace("/checkout/payment");
  }, [failure, isCurrent, dispatch, history]);

  return (
    <SummaryPage
      trackingScope="CheckoutSummary"
      onSend={() => summary && sendOrder(summary.paymentInfo.paymentCode)}
    />
  );
}

/** Starts at most one payment, however often it is called. */
function useSendOrder() {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const paymentStarted = useRef(false);
  /** For a customer who has stopped the browser on its way to the provider. */
  const handOnAgain = useRef<() => void>(undefined);

  return async (paymentCode: string) => {
    if (!isCurrent()) return;
    if (paymentStarted.current) return handOnAgain.current?.();
    paymentStarted.current = true;
    const { state, answer, failure } = await dispatch(
      paymentStart(createCloseUrl(config), createTrackingData()),
    );

    if (state === "done") {
      const handOn = () => dispatch(startPayment(answer, paymentCode, history));
      if (!environment().isNative) handOnAgain.current = handOn;
      // An order that is final is confirmed also to a customer who has gone back meanwhile.
      if (isCurrent() || (answer.orderCode && needsNoProvider(paymentCode))) handOn();
      return;
    }

    paymentStarted.current = false;
    if (state === "outdated") return;
    dispatch(resetPayment());
    const target = dispatch(handleCheckoutError(failure));
    if (isCurrent()) history.push(target);
  };
}
