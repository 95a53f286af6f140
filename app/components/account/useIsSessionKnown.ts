import { useAppSelector } from "@app/store/hooks";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useState } from "react";

/**
 * After a reload the session is still being asked for, and a customer must not be shown what is for guests. What
 * has once been shown stays during later checks. The server knows no session at all.
 */
export function useIsSessionKnown(): boolean {
  const isServerMarkup = useServerMarkup();
  const isAsking = useAppSelector(({ account }) => account.loggedInLoading) || isServerMarkup;
  const [isKnown, setKnown] = useState(!isAsking);
  if (!isKnown && !isAsking) setKnown(true);
  return isKnown;
}
