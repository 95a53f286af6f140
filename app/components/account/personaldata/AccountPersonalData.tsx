/*
 * Loads the default address, adds the user's alias and saves the two in separate requests that run
 * side by side. Only when both are done does the page give way to the account; otherwise it stays
 * and shows the errors of both together. The next submit then sends the address again, but not an
 * alias that was already accepted and has not changed.
 */
import { changeUserAlias, getPersonalData, updatePersonalData } from "@app/actions/account/personalData";
import { Notice } from "@app/components/common/Notice";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { useAppSelector } from "@app/store/hooks";
import { isAbroad, withCountry } from "@app/utils/addressutils";
import { replaceUrl } from "@app/utils/historyutils";
import type { StoredError } from "@app/utils/reducerFactories";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import type { Outcome } from "@core/requests/outcome";
import { useLoad } from "@core/requests/useLoad";
import { useMemo, useRef, useState } from "react";
import { ACCOUNT_TITLE, AccountPage } from "../AccountPage";
import { AccountPersonalDataForm } from "./AccountPersonalDataForm";

const TITLE = "account.personalData.title";
const COUNTRY_WARNING = "account.accountPersonalData.countryWarning";

/** The default address, the birthday, and the name under which the customer rates products. */
export function AccountPersonalData() {
  const { config, history } = useAppContext();
  const { currentUser, personalData, requestCurrentUserLoading } = useAppSelector(({ account }) => account);
  const { state, answer: loaded } = useLoad(getPersonalData());
  const saving = useSubmit(updatePersonalData);
  const aliasChange = useAliasChange(currentUser?.alias);
  const [error, setError] = useState<StoredError>();

  // Undefined until the load has answered, then the same object until its sources change. An
  // address without an e-mail takes the user's uid instead.
  const initialFormData = useMemo(
    () => loaded && { ...loaded, email: loaded.email || currentUser?.uid, alias: currentUser?.alias },
    [loaded, currentUser],
  );
  const isLocked = isAbroad(config, loaded?.country);
  const isSaving = saving.isRunning || aliasChange.isRunning;

  async function save({ alias, ...values }: FieldValues) {
    // One running request is enough to drop a further submit, so that neither the alias nor the
    // address is sent twice at once.
    if (isSaving) return;
    // The alias goes its own way and is not among the address values. The key comes from the store
    // and is set last, so it wins over one of the same name in the form.
    const outcomes = await Promise.all([
      aliasChange.submit(textOf(alias)),
      saving.submit({ ...withCountry(config, values), addressModelPk: personalData?.addressModelPk }),
    ]);
    // If the address is saved but the alias refused, the list holds just the errors of the alias
    // and the page stays. A failure without errors adds nothing to the list.
    if (outcomes.every((outcome) => outcome.state === "done")) replaceUrl(history, "/account");
    else setError({ type: "server", errors: outcomes.flatMap(({ failure }) => failure?.errors ?? []) });
  }

  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="AccountPersonalData"
      className="account"
      loading={state === "loading" || isSaving || requestCurrentUserLoading}
    >
      {isLocked && <Notice code={COUNTRY_WARNING} className="accounteditaddressview--errormessage" />}
      {state === "failed" ? (
        <UnreachableNotice />
      ) : (
        <AccountPersonalDataForm
          formName="accountpersonaldata"
          initialFormData={initialFormData}
          disabled={!loaded || isLocked}
          lockedBy={isLocked ? COUNTRY_WARNING : undefined}
          error={error}
          onSubmit={save}
        />
      )}
    </AccountPage>
  );
}

/** Sends the alias unless this screen has already stored it, or there is none before and after. */
function useAliasChange(storedAlias = "") {
  const { config } = useAppContext();
  const { submit, isRunning } = useSubmit(changeUserAlias);
  // The alias last accepted on this screen, undefined before the first success. Nothing drawn
  // depends on it, so a ref is enough.
  const lastSent = useRef<string>(undefined);

  async function submitIfNew(alias: string): Promise<Outcome> {
    // Before the first success the alias is sent unless both it and the stored one are empty: with
    // "Mia" stored, an emptied field is sent too. Afterwards only a difference counts, so "Mia"
    // after "Mia" is skipped and an empty one after "Mia" is sent.
    const isNew = lastSent.current === undefined ? alias || storedAlias : alias !== lastSent.current;
    // Skipping counts as done, because save waits for both outcomes and would otherwise never
    // leave the page in a shop without ratings.
    if (!isNew || !config.supports("ratings")) return { state: "done", answer: undefined };
    const outcome = await submit(alias);
    // Only an accepted alias is remembered, so a refused one can be sent again unchanged.
    if (outcome.state === "done") lastSent.current = alias;
    return outcome;
  }

  return { submit: submitIfNew, isRunning };
}
