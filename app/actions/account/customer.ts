import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { storage } from "@core/storage/storage";
import { oauth } from "@shared/api/oauth";
import { getCurrentUser } from "./currentUser";

/**
 * Loads again what depends on who the customer is, without waiting for it. Cart, reservation cart and wish
 * list join here, before the current user.
 */
export function reloadCustomerData(): AppThunk {
  return (dispatch) => {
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
