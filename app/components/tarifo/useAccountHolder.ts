import { getPersonalData } from "@app/actions/account/personalData";
import { useAppSelector } from "@app/store/hooks";
import { holderOfAccount } from "@app/utils/holderRecords";
import { useLoad } from "@core/requests/useLoad";
import { useMemo } from "react";

/** Loads what the account knows of the customer, to start a card's form with. */
export function useAccountHolder() {
  const { state } = useLoad(getPersonalData());
  // From the store, which forgets it when the customer ends.
  const personalData = useAppSelector(({ account }) => account.personalData);
  const holder = useMemo(
    () => (state === "done" && personalData ? holderOfAccount(personalData) : undefined),
    [state, personalData],
  );
  return { holder, isLoading: state === "loading" };
}
