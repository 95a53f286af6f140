import { paymentStart } from "@app/actions/checkout/payment/paymentStart";
import { createCloseUrl } from "@app/actions/checkout/payment/providerPage";
import { settleLateOrder } from "@app/actions/checkout/payment/settleLateOrder";
import { createTrackingData, needsNoProvider, refusalOf } from "@app/actions/checkout/payment/startPayment";
import type { AppThunk } from "@app/reducer/reducers";
import { useAppDispatch } from "@app/store/hooks";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import type { Failure } from "@core/requests/outcome";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useRef } from "react";
import type { SummaryProps } from "./CheckoutSummary";

interface PaymentRoad {
  /** Hands the customer on to wherever the answer says. */
  start: (answer: PaymentStartAnswer, paymentCode: string, history: EnhancedHistory) => AppThunk;
  /** Tells why the payment was not started, and returns where to go on. */
  fail: (failure: Failure) => AppThunk<string>;
}

/** Starts at most one payment, however often it is called, and only for what is still as the customer sees it. */
export function useSendOrder(
  { start, fail }: PaymentRoad,
  { paymentStarted, isUnchanged }: Pick<SummaryProps, "paymentStarted" | "isUnchanged">,
) {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  /** For a customer who has stopped the browser on its way to the provider. */
  const handOnAgain = useRef<() => void>(undefined);

  return async (paymentCode: string) => {
    if (!isCurrent()) return;
    if (paymentStarted.current) return handOnAgain.current?.();
    paymentStarted.current = true;
    if (!(await isUnchanged())) {
      paymentStarted.current = false;
      return;
    }
    const { state, answer, failure } = await dispatch(
      paymentStart(createCloseUrl(config), createTrackingData()),
    );

    if (state === "done") {
      const handOn = () => dispatch(start(answer, paymentCode, history));
      if (!environment().isNative) handOnAgain.current = handOn;
      const { orderCode } = answer;
      if (isCurrent() || (orderCode && needsNoProvider(paymentCode))) return handOn();
      if (orderCode) return dispatch(settleLateOrder(orderCode, history));
      return void dispatch(fail({ errors: [{ message: refusalOf(answer, locale) }] }));
    }

    paymentStarted.current = false;
    if (state === "outdated") return;
    const target = dispatch(fail(failure));
    if (isCurrent()) history.push(target);
  };
}
