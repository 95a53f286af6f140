/*
 * Changes the data of the card's holder and stores the card again under the name that the back end
 * returns.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { FieldValues } from "@core/forms/fieldState";
import type { TarifoData } from "@core/tarifo/types";
import { storeCard } from "./storedCard";

/** A new last name is a new card login too. */
export function changeData(holder: FieldValues): AppRequest<TarifoData> {
  return write({
    type: actiontypes.CHANGE_TARIFO_DATA,
    entry: holder,
    async send({ config }) {
      const { form } = await tarifo(config).changeData(holder);
      // The name is called lastname in this answer, but tfLastName in that of an activation.
      // Without a form this throws, and the stored card stays.
      return { tfNr: form.number, lastname: form.lastname };
    },
    beforeSuccess: storeCard,
    failureShownBy: "form",
    successNotice: { title: "tarifo.change.title", text: "tarifo.change.confirmtext" },
  });
}
