/*
 * Shows the address step to a guest and posts what they enter. The form starts from the posted
 * addresses and comment, overlaid with what was typed on an earlier visit. On submit the values
 * are merged into the checkout content and posted, and only a finished post leads on to the
 * payment step. The loading state and the error come from the checkout part of the store.
 */
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import { Footer } from "@app/components/footer/Footer";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { useAppSelector } from "@app/store/hooks";
import { transformInitialTaxNumbers } from "@app/utils/formutils";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useMemo } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepPost, useStepView } from "../useStep";
import { AnonymousAddressForm } from "./AnonymousAddressForm";
import { withGuestAddresses } from "./addressStepData";
import "./CheckoutAddress.css";

/**
 * Key of the typed values in the store. The form gets the same name, and the two must agree for an
 * earlier entry to be found again.
 */
const FORM = "checkoutanonymousaddress";
const TITLE = "checkout.address.title";

/** The address step of a guest. */
export function AnonymousAddress({ history }: StepProps) {
  const { config } = useAppContext();
  const title = useStepView(TITLE);
  const post = useStepPost();
  const checkout = useAppSelector((state) => state.checkout);
  const { checkoutAnonymousUserdata: addresses, checkoutContent } = checkout;
  const { comment, missingPhoneNumber } = checkoutContent;
  // Typed on an earlier visit, and newer than what was posted.
  const typed = useAppSelector(({ forms }) => forms[FORM]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a post writes the others, but only an answer prefills
  const initialFormData = useMemo(() => {
    const posted = transformInitialTaxNumbers(config, addresses);
    // Later spreads win. With a posted comment "Ring twice" and a typed "", the result is "",
    // because an emptied field still counts as typed. If nothing was typed, the last spread adds
    // nothing and the posted values stay.
    return { ...posted, ...(comment && { comment }), ...typed };
  }, [addresses]);

  async function handleSubmit(values: FieldValues) {
    // The values are merged inside a callback, which gets the content from the post itself and not
    // from this render.
    const { state } = await post((content) => withGuestAddresses(content, values));
    // In any other state the guest stays on this step with the form still in place.
    if (state === "done") history.push("/checkout/payment");
  }

  return (
    <CheckoutProgressBarContainer
      loading={checkout.checkoutInitLoading || checkout.requestCheckoutDataLoading}
      metaData={{ title, bodyScope: "CheckoutAnonymousAddress" }}
    >
      <div className="checkout-address checkout-column">
        <Headline
          type={config.isPllr ? "h2" : "h1"}
          code={TITLE}
          className="checkout-title"
          borderBottom={!config.isSndr}
        />
        <AnonymousAddressForm
          formName={FORM}
          initialFormData={initialFormData}
          prefillFromReducer
          isPhoneRequired={Boolean(missingPhoneNumber)}
          error={checkout.requestCheckoutDataError}
          showNonFormErrors
          onSubmit={handleSubmit}
        />
        <CartContact />
        <Footer />
      </div>
    </CheckoutProgressBarContainer>
  );
}
