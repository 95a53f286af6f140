import { getCheckoutSummary } from "@app/actions/checkout/getCheckoutSummary";
import { hasReturnMark, removeReturnMark } from "@app/actions/checkout/payment/providerPage";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { checkoutContentSelector, getAvailablePaymentModes } from "@app/selectors/payment";
import { useAppSelector } from "@app/store/hooks";
import { isAmazonPay } from "@app/utils/amazonPayStorage";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/hooks";
import { Redirect } from "@core/router/Redirect";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import { useEffect, useRef, useState } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepView } from "../useStep";
import { CheckoutAmazonPaySummary } from "./CheckoutAmazonPaySummary";
import { CheckoutSummary } from "./CheckoutSummary";

/** The last step. The phone app starts here anew when a provider's page has closed. */
export function CheckoutSummaryContainer(step: StepProps) {
  const [isBackFromProvider] = useState(hasReturnMark);
  useWhenShown(removeReturnMark);
  return isBackFromProvider ? <Redirect push to="/checkout/close" /> : <SummaryStep {...step} />;
}

function SummaryStep({ parentLoading }: StepProps) {
  const title = useStepView("checkout.summary.title");
  const paymentStarted = useRef(false);
  const [view, setView] = useState(0);
  const summary = useLoad(getCheckoutSummary(), view);
  const hasModes = useAppSelector((state) => getAvailablePaymentModes(state).length > 0);
  const paymentStartLoading = useAppSelector(({ checkout }) => checkout.paymentStartLoading);
  const { storage } = useAppContext();
  const Summary = isAmazonPay(storage, useAppSelector(checkoutContentSelector))
    ? CheckoutAmazonPaySummary
    : CheckoutSummary;
  useLoad(!hasModes && getPaymentModesForDeviceType());

  // Another tab may have changed the cart meanwhile, and what is ordered must be what is shown.
  useEffect(() => {
    function loadAgain() {
      if (!document.hidden && !paymentStarted.current) setView((last) => last + 1);
    }
    document.addEventListener("visibilitychange", loadAgain);
    return () => document.removeEventListener("visibilitychange", loadAgain);
  }, []);

  return (
    <CheckoutProgressBarContainer
      loading={parentLoading || summary.state === "loading" || paymentStartLoading}
      metaData={{ title, bodyScope: "CheckoutSummary" }}
    >
      <Summary summary={summary} paymentStarted={paymentStarted} />
    </CheckoutProgressBarContainer>
  );
}
