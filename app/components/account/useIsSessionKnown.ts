import { useAppSelector } from "@app/store/hooks";
import { useState } from "react";

/**
 * After a reload the session is still being asked for, and a customer must not be shown what is for guests. What
 * has once been shown stays during later checks.
 */
export function useIsSessionKnown(): boolean {
  const isAsking = useAppSelector(({ account }) => account.loggedInLoading);
  const [isKnown, setKnown] = useState(!isAsking);
  if (!isKnown && !isAsking) setKnown(true);
  return isKnown;
}
