import { useIsSessionKnown } from "@app/components/account/useIsSessionKnown";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppSelector } from "@app/store/hooks";
import { useLastValue } from "@core/react/useLastValue";
import { Redirect } from "@core/router/Redirect";
import { RegistrationScreen } from "./RegistrationScreen";
import { useAccountHolder } from "./useAccountHolder";

/** Gets a card for the account of the customer who is logged in. */
export function TarifoOrder() {
  const { loggedIn, currentUser, requestCurrentUserLoading } = useAppSelector(({ account }) => account);
  // Without the customer's record nothing names the account, so the form asks for it.
  const userid = loggedIn ? currentUser?.uid : undefined;
  const { holder } = useAccountHolder();
  const isSessionKnown = useIsSessionKnown();
  const wasCustomer = useLastValue(userid) !== undefined;
  // Their session has run out, and the form for a new account is not for them.
  if (wasCustomer && !loggedIn) return <Redirect to="/account" />;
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
