/*
 * Builds the two requests that open an account, one for any visitor and one tied to an order. Both
 * hand the registration to `write` as `entry`, take the configuration from the state given to
 * `send`, and leave it to the form to show a failure.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { RegistrationData } from "@core/account/types";

const successNotice = { title: "registration.success.title", text: "registration.success.message" };

/** Opens an account; it logs nobody in. */
export function registerAction(registration: RegistrationData): AppRequest {
  return write({
    type: actiontypes.REQUEST_REGISTRATION,
    entry: registration,
    eachCounts: true,
    send: ({ config }) => account(config).registration(registration),
    failureShownBy: "form",
    successNotice,
  });
}

/** The same for a guest who has just ordered. */
export function registerByOrderAction(registration: RegistrationData, orderCode: string): AppRequest {
  return write({
    type: actiontypes.REQUEST_REGISTRATION_BY_ORDER,
    entry: registration,
    // The order code goes into the call alone; `entry` stays the plain registration, as above.
    send: ({ config }) => account(config).registrationByOrder(registration, orderCode),
    failureShownBy: "form",
    successNotice,
  });
}
