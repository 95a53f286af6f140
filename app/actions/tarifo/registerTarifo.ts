/*
 * Sends the order for a new card. Unlike an activation it stores no card on the device.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { FieldValues } from "@core/forms/fieldState";

/** Orders a new card, with a new account or for the customer's own. */
export function registerTarifo(holder: FieldValues): AppRequest {
  // A password among the data means that an account is created too, which decides between the two
  // notices of success.
  const texts = holder.password ? "tarifo.tarifoRegister" : "tarifo.tarifoOrder";
  return write({
    type: actiontypes.REQUEST_REGISTERTARIFO,
    entry: holder,
    send: ({ config }) => tarifo(config).register(holder),
    failureShownBy: "form",
    successNotice: { title: `${texts}.registerSuccessTitle`, text: `${texts}.registerSuccessContent` },
  });
}
