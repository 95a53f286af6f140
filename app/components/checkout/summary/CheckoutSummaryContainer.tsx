import { askWhatIsOrdered, getCheckoutSummary } from "@app/actions/checkout/getCheckoutSummary";
import { hasReturnMark, removeReturnMark } from "@app/actions/checkout/payment/providerPage";
import { showError } from "@app/actions/showError";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { checkoutContentSelector, getAvailablePaymentModes } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { isAmazonPay } from "@app/utils/amazonPayStorage";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { newestRequest } from "@core/requests/newestRequest";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import { useEffect, useReducer, useRef, useState } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepView } from "../useStep";
import { CheckoutAmazonPaySummary } from "./CheckoutAmazonPaySummary";
import { CheckoutSummary } from "./CheckoutSummary";
import { isSameOrder } from "./isSameOrder";

const NOT_ORDERED = "error.title.checkoutStart";

/** Across visits of the step: who has gone back and come again can press anew, and only that press counts. */
const presses = newestRequest();

/** The last step. The phone app starts here anew when a provider's page has closed. */
export function CheckoutSummaryContainer(step: StepProps) {
  const [isBackFromProvider] = useState(hasReturnMark);
  useWhenShown(removeReturnMark);
  return isBackFromProvider ? <Redirect push to="/checkout/close" /> : <SummaryStep {...step} />;
}

function SummaryStep({ parentLoading }: StepProps) {
  const title = useStepView("checkout.summary.title");
  const paymentStarted = useRef(false);
  const [view, loadAgain] = useReducer((last: number) => last + 1, 0);
  const summary = useLoad(getCheckoutSummary(), view);
  const hasModes = useAppSelector((state) => getAvailablePaymentModes(state).length > 0);
  const isOrdering = useAppSelector(
    ({ checkout }) => checkout.getOptileExpressLoading || checkout.paymentStartLoading,
  );
  const { locale, storage } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const [isChecking, setChecking] = useState(false);
  const Summary = isAmazonPay(storage, useAppSelector(checkoutContentSelector))
    ? CheckoutAmazonPaySummary
    : CheckoutSummary;
  const modes = useLoad(!hasModes && getPaymentModesForDeviceType(), view);
  const isLoading = summary.state === "loading" || modes.state === "loading";

  // Another tab may have changed the cart meanwhile, and what is ordered must be what is shown.
  useEffect(() => {
    function onVisibilityChange() {
      if (!document.hidden && !paymentStarted.current) loadAgain();
    }
    document.addEventListener("visibilitychange", onVisibilityChange);
    return () => document.removeEventListener("visibilitychange", onVisibilityChange);
  }, []);

  /** Not every window that stands beside this one hides it. Who has gone on meanwhile has ordered all the same. */
  async function isUnchanged() {
    const isNewest = presses.start();
    setChecking(true);
    let { answer, failure } = await dispatch(askWhatIsOrdered());
    // They may have changed it since.
    if (!isCurrent()) ({ answer, failure } = await dispatch(askWhatIsOrdered()));
    setChecking(false);
    if (!isNewest()) return false;
    if (answer && summary.answer && isSameOrder(answer, summary.answer)) return true;

    if (answer) showError("cart.changed.text", locale.getMessage("checkout.summary.header"));
    else showError(NOT_ORDERED, failure);
    // A refusal that lasts leads out of this step.
    if (!failure?.unanswered) loadAgain();
    return false;
  }

  return (
    <CheckoutProgressBarContainer
      loading={parentLoading || isLoading || isChecking || isOrdering}
      metaData={{ title, bodyScope: "CheckoutSummary" }}
      // A phone wakes up before its connection does, and that is no reason to end the payment.
      onRetry={(summary.failure ?? modes.failure)?.unanswered && loadAgain}
    >
      <Summary summary={summary} paymentStarted={paymentStarted} isUnchanged={isUnchanged} />
    </CheckoutProgressBarContainer>
  );
}
