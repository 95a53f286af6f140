import { getCurrentUser } from "@app/actions/account/currentUser";
import { loginTarifo } from "@app/actions/tarifo/loginTarifo";
import { storedCard } from "@app/actions/tarifo/storedCard";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useWhenShown } from "@core/react/useWhenShown";
import { TarifoLogin } from "./TarifoLogin";
import { TarifoOverview } from "./TarifoOverview";

/** The card, or the login that leads to it. */
export function TarifoContainer() {
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(({ tarifo }) => tarifo.loggedIn);
  const hasShopLogin = useAppSelector(({ account }) => account.loggedIn);

  useWhenShown(() => {
    if (loggedIn) return;
    const card = storedCard();
    if (card.tfNr && card.lastname) void dispatch(loginTarifo(card));
    // In the phone app the customer's record brings the linked card along.
    else if (hasShopLogin) void dispatch(getCurrentUser());
  });

  return loggedIn ? <TarifoOverview /> : <TarifoLogin />;
}
