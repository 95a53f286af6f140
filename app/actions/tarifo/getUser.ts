import { savesEnded } from "@app/actions/account/savesEnded";
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { HolderRecord, TarifoData } from "@core/tarifo/types";
import { isEmpty } from "@core/values/isEmpty";
import { storedCard } from "./storedCard";

/** The holder's data carry the number that was asked for: the device may have stored another card since. */
export function getUser(card: TarifoData): AppRequest<HolderRecord> {
  return read({
    type: actiontypes.TARIFO_GET_USER,
    async send({ config }) {
      const { form, ...others } = await tarifo(config).getUser(card);
      if (!form || isEmpty(form)) return others;
      return { ...others, form: { ...form, dateOfBirth: readBirthday(form.dateOfBirth), number: card.tfNr } };
    },
  });
}

/** The same for the card of this device. */
export function getOwnUser(): AppRequest<HolderRecord> {
  return async (dispatch) => {
    const card = storedCard();
    const hasWaited = await dispatch(savesEnded);
    // The holder may have got another name.
    return dispatch(getUser(hasWaited ? storedCard() : card));
  };
}

/** Without its zone the text names the same day on every device. */
function readBirthday(text = ""): Date | undefined {
  const date = new Date(text.replace(/CEST | CET/, ""));
  return Number.isNaN(date.getTime()) ? undefined : date;
}
