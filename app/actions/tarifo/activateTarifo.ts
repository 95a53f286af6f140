/*
 * Activates a card with the data of its holder and then keeps it on this device. Number and name
 * are taken from the answer, not from what was entered.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { FieldValues } from "@core/forms/fieldState";
import type { TarifoData } from "@core/tarifo/types";
import { storeCard } from "./storedCard";

export function activateTarifo(holder: FieldValues): AppRequest<TarifoData> {
  return write({
    type: actiontypes.TARIFO_ACTIVATE,
    entry: holder,
    async send({ config }) {
      const { form } = await tarifo(config).activateData(holder);
      // An answer without a form throws here, so the request fails and storeCard is not reached.
      return { tfNr: form.number, lastname: form.tfLastName };
    },
    beforeSuccess: storeCard,
    failureShownBy: "form",
    successNotice: { title: "tarifo.activateform.title", text: "tarifo.activateform.confirmmessage" },
  });
}
