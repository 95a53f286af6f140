import { CartContact } from "@app/components/common/CartContact";
import { Footer } from "@app/components/footer/Footer";
import type { RootState } from "@app/reducer/reducers";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepView } from "../useStep";
import { PaymentOptionList } from "./PaymentOptionList";

const isWaiting = ({ checkout }: RootState) =>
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
export function CheckoutPayment({ parentLoading }: StepProps) {
  const { config } = useAppContext();
  const title = useStepView("checkout.payment.title");
  const loading = useAppSelector(isWaiting);
  return (
    <CheckoutProgressBarContainer
      loading={parentLoading || loading}
      metaData={{ title, bodyScope: "CheckoutPayment" }}
    >
      <div className="checkout-payment checkout-column" data-tracking-scope="CheckoutPayment">
        <PaymentOptionList />
        {config.isSndr && <hr />}
        <CartContact />
        <Footer />
      </div>
    </CheckoutProgressBarContainer>
  );
}
