/*
 * Lets a customer of the express wallet pick an address there and adds the details that the wallet
 * does not give. The address book hands over a function that opens the session, and the form stays
 * disabled until it has done so. A submit opens the session, posts the address data, reads the
 * express session back, and then either shows the errors or moves on to payment. After a refused
 * payment the form is left out and a bare button submits.
 */
import { checkoutInit } from "@app/actions/checkout/checkoutInit";
import { getOptileExpress } from "@app/actions/checkout/expressSession";
import { showError } from "@app/actions/showError";
import { AmazonPayAddressBook } from "@app/components/amazonpay/AmazonPayAddressBook";
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getInvalidAmazonPaymentOptionStorageItem } from "@app/utils/amazonPayStorage";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import type { Failure } from "@core/requests/outcome";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useState } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepPost } from "../useStep";
import { AmazonPayAddressForm } from "./AmazonPayAddressForm";
import { setupFormFields } from "./addressStepData";
import { NextStepButton } from "./NextStepButton";
import "./CheckoutAddress.css";

/** They only say that nothing is chosen yet to pay with, which is the next step's matter. */
const harmlessCodes = [
  "optile.read.error.optileconstraintpaymentplannotset",
  "optile.read.error.optileconstraintpaymentmethodnotallowed",
];

/** The address step of whoever has come through the express wallet. */
export function CheckoutAmazonPayAddress() {
  const { locale, history, storage } = useAppContext();
  const dispatch = useAppDispatch();
  const post = useStepPost();
  const isCurrent = useIsCurrent();
  const checkout = useAppSelector((state) => state.checkout);
  // Undefined until the address book reports that it is ready.
  const [openSession, setOpenSession] = useState<() => Promise<Failure | undefined>>();
  const isSubmitEnabled = openSession !== undefined;
  // After a refusal only the way to pay may change.
  const [isWidgetOnly] = useState(() => getInvalidAmazonPaymentOptionStorageItem(storage));

  // React calls a function that is passed to a state setter and stores its result. The wrapper
  // makes it store the function itself.
  const onAmazonPayAddressBookReady = (open: typeof openSession) => setOpenSession(() => open);

  // The values are missing when the bare button submits, since there is no form to take them from.
  async function handleSubmit(values?: FieldValues) {
    // Without it the back end would take the login at the wallet for one that has ended.
    const sessionFailure = await openSession?.();
    // Only a request without any answer ends the submit here; other failures do not keep the
    // address from being posted.
    if (sessionFailure?.unanswered) return;
    const posted = await post((content) => setupFormFields(content, values));
    if (posted.state === "outdated") return;
    // Started without waiting, and for a failed post as well as for a finished one.
    void dispatch(checkoutInit());
    // The form shows its own.
    if (posted.state === "failed") return isWidgetOnly && showError(null, posted.failure);

    const { state, failure } = await dispatch(getOptileExpress());
    // The customer may have left this step while the request was running. Without the check they
    // would be pulled to the payment page or shown an error that no longer concerns them.
    if (state === "outdated" || !isCurrent()) return;
    // An error without a code counts as "", which is not on the list, so it is still shown. Of two
    // errors of which one is harmless, one remains and keeps the customer here; without a failure
    // the list is empty and the way is free.
    const errors = failure?.errors.filter(({ code = "" }) => !harmlessCodes.includes(code)) ?? [];
    if (errors.length > 0) showError(null, { errors });
    else history.push("/checkout/payment");
  }

  return (
    <CheckoutProgressBarContainer
      loading={
        checkout.checkoutInitLoading ||
        checkout.requestCheckoutDataLoading ||
        checkout.getOptileExpressLoading ||
        checkout.postOptileExpressLoading
      }
      metaData={{ title: locale.getMessage("checkout.address.title"), bodyScope: "CheckoutAnonymousAddress" }}
    >
      <div className="checkout-address checkout-address--amazonpay checkout-column">
        <Headline type="h1" code="checkout.address.amazonpay.title" className="checkout-title" />
        <AmazonPayAddressBook readOnly={isWidgetOnly} onReady={onAmazonPayAddressBookReady} />
        {isWidgetOnly ? (
          <NextStepButton onClick={() => handleSubmit()} />
        ) : (
          <>
            <div className="contentbox contentbox--noborder checkout-address__additional">
              <Headline type="h2" code="checkout.address.amazonpay.additionalAddressTitle" />
              <Message tagName="p" code="checkout.address.amazonpay.additionalAddressInfo" />
            </div>
            <AmazonPayAddressForm
              formName="checkoutamazonpaymentaddress"
              disabled={!isSubmitEnabled}
              initialFormData={checkout.checkoutContent.amazonAddress?.deliveryAddressesForm}
              prefillFromReducer
              error={checkout.requestCheckoutDataError}
              showNonFormErrors
              onSubmit={handleSubmit}
            />
          </>
        )}
        <CartContact />
        <Footer />
      </div>
    </CheckoutProgressBarContainer>
  );
}
