/*
 * Starts the wallet by loading its script and giving it the client id, and ends it again on
 * logout. While the script loads, its ready signal arrives through one global callback, so two
 * loads at a time would overwrite each other's. Joining a running request and checking for an
 * earlier success prevent that.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import type { AppThunk } from "@app/reducer/reducers";
import { resetAmazonPaySession } from "@app/utils/amazonPayKeys";
import { attempt } from "@core/attempt";
import { amazonLogin } from "@core/checkout/amazonLogin";
import type { AmazonPayData } from "@core/checkout/CheckoutContent";
import { storage } from "@core/storage/storage";

/** Loads the wallet's script once. Resolves when that has ended, either way. */
export function initializeAmazonPay(amazonPayData: AmazonPayData): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, checkout } = getState();
    if (!config.supports("amazonPay") || checkout.initializeAmazonPaySuccess) return;
    await dispatch(
      read({ type: actiontypes.INITIALIZE_AMAZONPAY, joins: true, send: () => loadWallet(amazonPayData) }),
    );
  };
}

async function loadWallet({ scriptSource, clientId }: AmazonPayData) {
  const script = document.createElement("script");
  script.src = scriptSource;
  try {
    await new Promise<void>((resolve, reject) => {
      // Has to be set before the script is appended, because the script calls it once it is ready.
      globalThis.onAmazonLoginReady = resolve;
      script.onerror = () => reject({ error: "AmazonPay initialization error" });
      document.head.append(script);
    });
  } finally {
    // Runs after a failure too, so a later attempt starts with neither the old callback nor the
    // old element.
    globalThis.onAmazonLoginReady = undefined;
    script.remove();
  }

  const login = amazonLogin();
  // A client id that is already set is kept, and a missing login ends the loading without an
  // error.
  if (!login?.getClientId || login.getClientId()) return;
  login.setUseCookie(true);
  login.setClientId(clientId);
}

/** Every way out of the wallet: at the provider, on the device and at the back end. */
export function logoutAmazonPay(): AppThunk {
  return (dispatch) => {
    attempt(() => amazonLogin()?.logout?.());
    resetAmazonPaySession(storage);
    void dispatch(clearSessionData());
  };
}

export function clearSessionData(): AppRequest {
  return write({
    type: actiontypes.CLEAR_CHECKOUT_SESSION,
    send: ({ config }) => checkout(config).clearSessionData(),
    failureShownBy: "caller",
  });
}
