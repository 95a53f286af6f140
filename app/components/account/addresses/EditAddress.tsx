/*
 * Loads the address named in the path, lets it be changed and returns to the address book after a
 * successful save. Whether it may be changed depends on its country: an address abroad is shown in
 * a locked form with a warning. The error of a refused save comes from this page's own submit and
 * reaches the form as a server error.
 */
import { getAddress, updateAddress } from "@app/actions/account/addresses";
import { Notice } from "@app/components/common/Notice";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { isAbroad, withCountry } from "@app/utils/addressutils";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { useMemo } from "react";
import { ACCOUNT_TITLE, AccountPage } from "../AccountPage";
import { AddressForm } from "./AddressForm";
import { returnToAddresses } from "./returnToAddresses";

const TITLE = "checkout.editAddress.title";
/**
 * Stands both in the notice above the form and next to the button as the reason for the lock.
 */
const COUNTRY_WARNING = "account.accountEditAddress.countryWarning";

export function EditAddress({ match }: Pick<RouteProperties, "match">) {
  const { id = "" } = match.params;
  const { config, history } = useAppContext();
  const { state, answer: address } = useLoad(getAddress(id), id);
  const { submit, isRunning, outcome } = useSubmit(updateAddress, { keepsLast: true });
  // Keeps the same object between renders while the address is unchanged, so the form does not see
  // new starting data each time. Before the load ends this is an empty object.
  const initialFormData = useMemo(() => ({ ...address }), [address]);
  // Not the store's, which may be that of another address.
  const error = useMemo(
    () => outcome.failure && ({ ...outcome.failure, type: "server" } as const),
    [outcome.failure],
  );
  // False until the address is there. An address without a country counts as the shop's own and
  // can be edited.
  const isEditable = Boolean(address) && !isAbroad(config, address?.country);

  async function save(values: FieldValues) {
    // The id is written last, so the one from the path wins over any in the values. The result's
    // state is renamed because the load's state already has that name.
    const { state: end } = await submit({ ...withCountry(config, values), id });
    if (end === "done") returnToAddresses(history);
  }

  // While the address is loading, the warning is already in place, with a class that marks it as
  // pending. It gives way to the other notice if the load fails and disappears if the address
  // proves editable.
  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="AccountEditAddress"
      loading={state === "loading" || isRunning}
    >
      {state === "failed" ? (
        <UnreachableNotice />
      ) : (
        !isEditable && (
          <Notice code={COUNTRY_WARNING} className={address ? undefined : "errormessages--pending"} />
        )
      )}
      {address && (
        <AddressForm
          formName="addressEdit"
          initialFormData={initialFormData}
          disabled={!isEditable}
          lockedBy={isEditable ? undefined : COUNTRY_WARNING}
          error={error}
          onSubmit={save}
        />
      )}
    </AccountPage>
  );
}
