import { getPersonalData } from "@app/actions/account/personalData";
import { holderOfAccount } from "@app/utils/holderRecords";
import { useLoad } from "@core/requests/hooks";
import { useMemo } from "react";

/** Loads what the account knows of the customer, to start a card's form with. */
export function useAccountHolder() {
  const { state, answer } = useLoad(getPersonalData());
  const holder = useMemo(() => answer && holderOfAccount(answer), [answer]);
  return { holder, isLoading: state === "loading" };
}
