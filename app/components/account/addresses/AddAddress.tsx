/*
 * Lets the customer enter a new address and returns to the address book once it is saved. The
 * form's values are split into the address and the two default choices, completed with country and
 * e-mail address, and submitted.
 */
import { addAddressData } from "@app/actions/account/addresses";
import { useAppSelector } from "@app/store/hooks";
import { withCountry } from "@app/utils/addressutils";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { AccountPage } from "../AccountPage";
import { AddressForm } from "./AddressForm";
import { returnToAddresses } from "./returnToAddresses";

const TITLE = "checkout.addAddress.title";

export function AddAddress() {
  const { config, history } = useAppContext();
  const { addAddressError, currentUser } = useAppSelector(({ account }) => account);
  const { submit, isRunning } = useSubmit(addAddressData);

  async function add({ defaultPaymentAddress, defaultShippingAddress, ...values }: FieldValues) {
    // The test for an empty string is deliberate: a form that hides the e-mail field yields "",
    // which "??" would let through. The user's uid fills the gap, or "" if there is no user.
    const address = withCountry(config, { ...values, email: values.email || (currentUser?.uid ?? "") });
    const { state } = await submit({
      address,
      defaultPaymentAddress,
      defaultShippingAddress,
      defaultTarifcardAddress: false,
    });
    // After any other end the page stays, so the entries remain and the form can show the error
    // from the store.
    if (state === "done") returnToAddresses(history);
  }

  return (
    <AccountPage title={TITLE} levels={[TITLE, TITLE]} bodyScope="AccountAddAddress" loading={isRunning}>
      <AddressForm formName="addressAdd" error={addAddressError} onSubmit={add} />
    </AccountPage>
  );
}
