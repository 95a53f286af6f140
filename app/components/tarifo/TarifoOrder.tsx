import { useAppSelector } from "@app/store/hooks";
import { RegistrationScreen } from "./RegistrationScreen";
import { useAccountHolder } from "./useAccountHolder";

/** Gets a card for the account of the customer who is logged in. */
export function TarifoOrder() {
  const { loggedIn, currentUser } = useAppSelector(({ account }) => account);
  const { holder } = useAccountHolder();
  return (
    <RegistrationScreen
      texts="tarifo.tarifoOrder"
      bodyScope="BonusCardOrder"
      holder={holder}
      account={loggedIn ? { userid: currentUser?.uid } : undefined}
    />
  );
}
