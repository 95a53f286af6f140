import { getAddress, updateAddress } from "@app/actions/account/addresses";
import { Notice } from "@app/components/common/Notice";
import { useAppSelector } from "@app/store/hooks";
import { hasActiveCountry, withCountry } from "@app/utils/addressutils";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useLoad, useSubmit } from "@core/requests/hooks";
import type { RouteProperties } from "@core/router/RouterContext";
import { useMemo } from "react";
import { ACCOUNT_TITLE, AccountPage } from "../AccountPage";
import { AddressForm } from "./AddressForm";
import { returnToAddresses } from "./returnToAddresses";

const TITLE = "checkout.editAddress.title";
const COUNTRY_WARNING = "account.accountEditAddress.countryWarning";

export function EditAddress({ match }: Pick<RouteProperties, "match">) {
  const { id = "" } = match.params;
  const { config, history } = useAppContext();
  const error = useAppSelector(({ account }) => account.updateAddressError);
  const { state, answer: address } = useLoad(getAddress(id), id);
  const { submit, isRunning } = useSubmit(updateAddress);
  const initialFormData = useMemo(() => ({ ...address }), [address]);
  const isEditable = hasActiveCountry(config, address);

  async function save(values: FieldValues) {
    const outcome = await submit({ ...withCountry(config, values), id });
    if (outcome.state === "done") returnToAddresses(history);
  }

  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="AccountEditAddress"
      loading={state === "loading" || isRunning}
    >
      {state === "failed" ? (
        <Notice />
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
