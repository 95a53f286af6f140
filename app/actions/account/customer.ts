import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { storage } from "@core/storage/storage";
import { oauth } from "@shared/api/oauth";
import { getCurrentUser } from "./currentUser";

/** Loads again what depends on who the customer is. It resolves when all is asked for, not answered. */
export function reloadCustomerData(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // The start may log a customer out, but the first page does not pay for the baskets.
    const baskets = await import("@app/actions/basket/reloadBaskets").catch(console.error);
    if (baskets) dispatch(baskets.reloadBaskets());
    void dispatch(getCurrentUser());
  };
}

/** Takes the customer's keys and access token off the device. */
export function forgetCustomer(config: Config) {
  storage.cookie().remove("COOKIEKEY_RESERVATION_CARTPK", { omitPrefix: true });
  storage.local().remove("tfNr");
  storage.local().remove("tfLastname");
  oauth(config).oAuthStorageHandler.removeOauthToken();
}
