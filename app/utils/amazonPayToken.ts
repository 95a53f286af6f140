import type { DeviceStorage } from "@core/storage/types";
import { getAmazonPayLoggedInCookie, setAmazonPayLoggedInCookie } from "./amazonPayStorage";

const TOKEN_PREFIX = "Atza";

/** Whether the wallet's login has sent the customer to an address with this fragment. */
export const isBackFromAmazonLogin = (fragment: string) =>
  fragment.startsWith(`#access_token=${TOKEN_PREFIX}`);

/** Keeps the token of a fragment, unless one is kept already. Returns the one that is kept. */
export function createAccessTokenCookie(storage: DeviceStorage, fragment: string) {
  const token = getURLParameter("access_token", fragment);
  if (token?.startsWith(TOKEN_PREFIX) && !getAmazonPayLoggedInCookie(storage)) {
    setAmazonPayLoggedInCookie(storage, token);
  }
  return getAmazonPayLoggedInCookie(storage);
}

/** Past the router, for which a changed address would start the step anew and wipe what is typed. */
export function removeAccessTokenFromAddress() {
  const { pathname, search, hash } = window.location;
  if (isBackFromAmazonLogin(hash)) window.history.replaceState(window.history.state, "", pathname + search);
}

function getURLParameter(name: string, fragment: string): string | undefined {
  const [, written = ""] = fragment.match(`[?&#]${name}=([^&#;]+)`) ?? [];
  try {
    return decodeURIComponent(written.replaceAll("+", " ")) || undefined;
  } catch {
    return undefined;
  }
}
