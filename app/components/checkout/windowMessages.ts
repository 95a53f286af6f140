import { isWebAddress } from "@app/actions/checkout/payment/providerPage";
import { useLatest } from "@core/react/useLatest";
import { useEffect } from "react";

/** Any window can send these: the listener has to check who did. */
export function useWindowMessages(listener: (message: MessageEvent<unknown>) => void) {
  const latest = useLatest(listener);
  useEffect(() => {
    const hear = (message: MessageEvent<unknown>) => latest.current(message);
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  }, [latest]);
}

/** None for what is no web address, so that it equals no message's origin. */
export const originOf = (address?: string) =>
  address && isWebAddress(address) ? new URL(address, location.href).origin : undefined;
