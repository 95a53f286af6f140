import { CartContact } from "@app/components/common/CartContact";
import { Footer } from "@app/components/footer/Footer";
import type { RootState } from "@app/reducer/reducers";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { checkoutContentSelector } from "@app/selectors/payment";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";
import { useState } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepView } from "../useStep";
import { PaymentOptionList } from "./PaymentOptionList";

const isWaiting = ({ checkout }: RootState) =>
  // Whoever has gone back while they order waits for its end, or they would order what is ordered already.
  checkout.paymentStartLoading ||
  checkout.paymentStatusLoading ||
  checkout.checkoutInitLoading ||
  checkout.addVoucherLoading ||
  checkout.removeVoucherLoading ||
  checkout.requestCheckoutDataLoading ||
  checkout.storeCreditcardDataLoading ||
  checkout.qmoreInitializeLoading ||
  checkout.optilePaymentOptionsLoading ||
  checkout.setOptilePaymentOptionsLoading ||
  checkout.getOptileFormLoading ||
  checkout.optileFormValidationLoading;

/** The payment step, with one indicator for all of its requests. */
export function CheckoutPayment({ parentLoading, loadAgain }: StepProps) {
  const { config } = useAppContext();
  const title = useStepView("checkout.payment.title");
  const loading = useAppSelector(isWaiting);
  const hasContent = useAppSelector((state) => !isEmpty(checkoutContentSelector(state)));
  const [attempt, setAttempt] = useState(0);

  /** The list asks for all that it needs when it is mounted. */
  function onRetry() {
    if (!hasContent) loadAgain();
    setAttempt(attempt + 1);
  }

  return (
    <CheckoutProgressBarContainer
      loading={parentLoading || loading}
      metaData={{ title, bodyScope: "CheckoutPayment" }}
    >
      <div className="checkout-payment checkout-column" data-tracking-scope="CheckoutPayment">
        <PaymentOptionList key={attempt} onRetry={onRetry} />
        {config.isSndr && <hr />}
        <CartContact />
        <Footer />
      </div>
    </CheckoutProgressBarContainer>
  );
}
