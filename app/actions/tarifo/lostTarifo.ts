/*
 * Reports a card as lost with the data of its holder. Nothing of the answer is passed on, and the
 * card stored on the device is left untouched.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { FieldValues } from "@core/forms/fieldState";

export function lostTarifo(holder: FieldValues): AppRequest<void> {
  return write({
    type: actiontypes.TARIFO_LOST,
    entry: holder,
    async send({ config }) {
      await tarifo(config).lostData(holder);
    },
    failureShownBy: "form",
    successNotice: { title: "tarifo.lost.title", text: "tarifo.lost.confirmmessage" },
  });
}
