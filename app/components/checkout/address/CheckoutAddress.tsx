import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { useAppSelector } from "@app/store/hooks";
import { useState } from "react";
import { AnonymousAddress } from "./AnonymousAddress";
import { CheckoutLoggedInAddress } from "./CheckoutLoggedInAddress";

/** The address step in the form that fits the customer. */
export function CheckoutAddress(step: StepProps) {
  const { loggedIn, loggedInLoading } = useAppSelector(({ account }) => account);
  // After a reload the session is still being asked for, and a customer must not be shown the guest's form.
  const [isSessionKnown, setSessionKnown] = useState(false);
  if (!isSessionKnown && !loggedInLoading) setSessionKnown(true);

  if (loggedIn) return <CheckoutLoggedInAddress {...step} />;
  if (!isSessionKnown) return <LoadingIndicator loading />;
  return <AnonymousAddress {...step} />;
}
