/*
 * Chooses between three versions of the address step, for a logged-in customer, for someone coming
 * through the wallet, and for a guest.
 */
import { useIsSessionKnown } from "@app/components/account/useIsSessionKnown";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { useAppSelector } from "@app/store/hooks";
import { getAmazonPayLoggedInCookie } from "@app/utils/amazonPayStorage";
import { isBackFromAmazonLogin } from "@app/utils/amazonPayToken";
import { useAppContext } from "@core/react/AppContext";
import { AnonymousAddress } from "./AnonymousAddress";
import { CheckoutAmazonPayAddress } from "./CheckoutAmazonPayAddress";
import { CheckoutLoggedInAddress } from "./CheckoutLoggedInAddress";

/** The address step in the form that fits the customer. */
export function CheckoutAddress(step: StepProps) {
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  const isSessionKnown = useIsSessionKnown();
  const { storage } = useAppContext();
  // Either sign is enough: the hash of the address on the way back from the login, or the cookie
  // on later visits.
  const isAmazonPay = isBackFromAmazonLogin(step.location.hash) || getAmazonPayLoggedInCookie(storage);

  // The login is asked first, so it outweighs any trace of the wallet. Until the session is known
  // an indicator is shown, because a guest's form might otherwise appear for someone who turns out
  // to be logged in.
  if (loggedIn) return <CheckoutLoggedInAddress {...step} />;
  if (!isSessionKnown) return <LoadingIndicator loading />;
  return isAmazonPay ? <CheckoutAmazonPayAddress /> : <AnonymousAddress {...step} />;
}
