/*
 * Shows the summary of a wallet order and sends that order. If the summary can't be loaded, the
 * payment is given up and the customer is led away. On sending, the wallet's session is read again
 * first, and only a successful read passes on to useSendOrder with the payment code from the
 * summary.
 */
import { logoutAmazonPay } from "@app/actions/checkout/amazonPay";
import { getOptileExpress } from "@app/actions/checkout/expressSession";
import {
  giveUpAmazonPayment,
  handleAmazonPaymentError,
  startAmazonPayment,
} from "@app/actions/checkout/payment/startAmazonPayment";
import { showError } from "@app/actions/showError";
import { AmazonPayLogout } from "@app/components/amazonpay/AmazonPayLogout";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useEffect } from "react";
import type { SummaryProps } from "./CheckoutSummary";
import { SummaryPage } from "./SummaryPage";
import { useSendOrder } from "./useSendOrder";

/** The summary of an order through the express wallet. */
export function CheckoutAmazonPaySummary({ summary: { answer: summary, failure }, ...order }: SummaryProps) {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const sendOrder = useSendOrder({ start: startAmazonPayment, fail: handleAmazonPaymentError }, order);

  useEffect(() => {
    // Giving up returns the path to go to. Replacing the entry keeps the browser's back button
    // from leading to the failed summary again.
    if (failure && isCurrent()) history.replace(dispatch(giveUpAmazonPayment(failure.errors[0]?.message)));
  }, [failure, isCurrent, dispatch, history]);

  async function onSend() {
    // Until the summary is there, nobody has seen what would be ordered, so a press does nothing.
    if (!summary) return;
    const read = await dispatch(getOptileExpress());
    if (read.state === "done") return sendOrder(summary.paymentInfo.paymentCode);
    // An outdated read, or one that ends after the customer has left, shows no message and logs
    // nobody out.
    if (read.state === "outdated" || !isCurrent()) return;
    showError(null, read.failure);
    // A request that got no answer says nothing about the wallet session, so the customer stays
    // logged in and can try again.
    if (!read.failure.unanswered) dispatch(logoutAmazonPay());
  }

  return (
    <SummaryPage className="amazonpay" trackingScope="CheckoutAmazonPaySummary" onSend={onSend}>
      <AmazonPayLogout />
    </SummaryPage>
  );
}
