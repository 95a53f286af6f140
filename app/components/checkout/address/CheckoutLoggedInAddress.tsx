/*
 * Shows a logged-in customer their address book, with a comment and, if needed, a phone number,
 * and posts the address step. Two paths leave the page. A tap in the address list sends the chosen
 * pair of defaults to the account at once, while the form's values wait for its submit, which
 * posts them together with the defaults then held in the store. Both paths report a failure
 * through the same handler, and while the defaults are changing the page counts as loading.
 */
import { updateDefaultAddress } from "@app/actions/account/addresses";
import { showError } from "@app/actions/showError";
import { AccountAddressList } from "@app/components/account/addresses/AccountAddressList";
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { showAddressCountryInfo } from "@app/selectors/addresses";
import { useAppSelector } from "@app/store/hooks";
import { generateDefaultAddressSendData } from "@app/utils/addressutils";
import type { DefaultAddressPair } from "@core/account/types";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import type { Failure } from "@core/requests/outcome";
import { Link } from "@core/router/Link";
import { useMemo } from "react";
import { CheckoutProgressBarContainer } from "../CheckoutProgressBarContainer";
import { useStepPost, useStepView } from "../useStep";
import { withCustomerAddresses } from "./addressStepData";
import { LoggedInAddressForm } from "./LoggedInAddressForm";
import "./CheckoutAddress.css";

const FORM = "loggedInAddress";
const TITLE = "checkout.loggedInAddress.pageTitle";

/** The address step of a customer: the default addresses of their book are those of the order. */
export function CheckoutLoggedInAddress({ history, parentLoading }: StepProps) {
  const { locale } = useAppContext();
  const title = useStepView(TITLE, { level1: locale.getMessage(TITLE) });
  const post = useStepPost();
  const { submit: updateDefaultAddresses, isRunning: isChangingDefaults } = useSubmit(updateDefaultAddress);
  const hasAddressAbroad = useAppSelector(showAddressCountryInfo);
  const checkout = useAppSelector((state) => state.checkout);
  const { loggedInUserAddresses: addresses, checkoutContent } = checkout;
  const { user } = checkoutContent;
  // Typed on an earlier visit, perhaps as a guest, and newer than what was posted.
  const { [FORM]: typed, checkoutanonymousaddress: typedAsGuest } = useAppSelector(({ forms }) => forms);
  // A kept comment wins even when it is empty, because `??` passes over only null and undefined,
  // so a deleted comment stays deleted. The guest's comment must hold text to count: with nothing
  // kept here, a guest comment of "" and a posted "Ring twice", the result comes from "Ring
  // twice".
  const comment = textOf(typed?.comment ?? (typedAsGuest?.comment || checkoutContent.comment));
  // Here too an emptied field hides the posted number. The guest's form is not asked for one.
  const phoneNumber = textOf(typed?.phoneNumber ?? checkoutContent.phoneNumber);
  // Right after the login, the content is still the one that asked a guest.
  const missingPhoneNumber =
    Boolean(user) && Boolean(addresses.missingPhoneNumber ?? checkoutContent.missingPhoneNumber);
  // The object stays the same until one of the three values changes, so a render for another
  // reason, such as a loading flag, hands the form no new initial data.
  const initialFormData = useMemo(
    () => ({ comment, phoneNumber, missingPhoneNumber }),
    [comment, phoneNumber, missingPhoneNumber],
  );

  function handleError({ errors }: Failure) {
    // An error on the payment address is shown first, wherever it stands in the list. With an
    // empty list `error` is undefined, which the optional chaining below allows for.
    const error = errors.find(({ field }) => field === "addressForm.paymentAddress") ?? errors[0];
    // Without a user in the content the server's text is passed over for the shop's own message
    // about a missing address.
    showError("error.title.default", user ? error?.message : locale.getMessage("validationPresenceAddress"));
  }

  // Nothing is written to the form here: the tap concerns the address book alone, and only the
  // state "failed" leads to a message.
  async function onRadioButtonTap(pair: DefaultAddressPair) {
    const { state, failure } = await updateDefaultAddresses(generateDefaultAddressSendData(pair), "screen");
    if (state === "failed") handleError(failure);
  }

  async function handleSubmit(values: FieldValues) {
    // The post would bring the former defaults back.
    if (isChangingDefaults) return;
    // The content comes from `post` as an argument, whereas the address book is the one of the
    // render that made this handler.
    const { state, failure } = await post((content) => withCustomerAddresses(content, addresses, values));
    // A state that is neither "done" nor "failed" leaves the customer on this page without a
    // message.
    if (state === "done") history.push("/checkout/payment");
    if (state === "failed") handleError(failure);
  }

  return (
    <CheckoutProgressBarContainer
      loading={
        parentLoading ||
        checkout.checkoutInitLoading ||
        checkout.requestCheckoutDataLoading ||
        isChangingDefaults
      }
      metaData={{ title, bodyScope: "CheckoutLoggedinAddress" }}
    >
      <div className="checkout-address checkout-column">
        <Headline type="h1" code="checkout.loggedInAddress.title" className="checkout-title" />
        <div className="contentbox contentbox--noborder checkout-address__add">
          <Link to="/checkout/address/add" className="btn btn--secondary">
            <Message code="checkout.loggedInAddress.add" />
          </Link>
          {hasAddressAbroad && (
            <Message tagName="p" code="checkout.loggedInAddress.countryInfo" className="checkout-note" />
          )}
        </div>
        <AccountAddressList address={addresses} onClick={onRadioButtonTap} editUrl="checkout/address/edit/" />
        <LoggedInAddressForm formName={FORM} initialFormData={initialFormData} onSubmit={handleSubmit} />
        <CartContact />
        <Footer />
      </div>
    </CheckoutProgressBarContainer>
  );
}
