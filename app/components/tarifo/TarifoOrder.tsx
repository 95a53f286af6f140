import { useIsSessionKnown } from "@app/components/account/useIsSessionKnown";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppSelector } from "@app/store/hooks";
import { RegistrationScreen } from "./RegistrationScreen";
import { useAccountHolder } from "./useAccountHolder";

/** Gets a card for the account of the customer who is logged in. */
export function TarifoOrder() {
  const { loggedIn, currentUser, requestCurrentUserLoading } = useAppSelector(({ account }) => account);
  // Without the customer's record nothing names the account, so the form asks for it.
  const userid = loggedIn ? currentUser?.uid : undefined;
  const { holder } = useAccountHolder();
  const isSessionKnown = useIsSessionKnown();
  if (!userid && (loggedIn ? requestCurrentUserLoading : !isSessionKnown))
    return <LoadingIndicator loading />;
  return (
    <RegistrationScreen
      texts="tarifo.tarifoOrder"
      bodyScope="BonusCardOrder"
      holder={holder}
      account={userid ? { userid } : undefined}
    />
  );
}
