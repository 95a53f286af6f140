/*
 * Loads and saves a customer's personal data and changes their alias. Loading and saving run
 * inside `forCustomer`, so a refusal while the shop shows a login makes it ask whether the session
 * still exists. Both pass the answer through `withBirthday`, so callers get the birthday in the
 * same form either way.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { RootState } from "@app/reducer/reducers";
import { readBirthday, writeBirthday } from "@app/utils/birthday";
import type { PersonalData, PersonalDataAnswer } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import type { FieldValues } from "@core/forms/fieldState";
import { getCurrentUser } from "./currentUser";
import { forCustomer } from "./forCustomer";
import { savesEnded } from "./savesEnded";

export function getPersonalData(): AppRequest<PersonalData> {
  return forCustomer((dispatch) => {
    async function send({ config }: RootState) {
      // Comes before the request: data asked for while a save is under way could still be the old.
      await dispatch(savesEnded);
      return withBirthday(config, await account(config).getPersonalData());
    }
    return dispatch(read({ type: actiontypes.REQUEST_PERSONAL_DATA, send }));
  });
}

/** Takes the form's values together with the `addressModelPk` of the personal data. */
export function updatePersonalData(values: FieldValues): AppRequest<PersonalData> {
  // The values go out as the form holds them, except for the birthday, which is rewritten for the
  // back end. `addressModelPk` also serves as the id of the address.
  async function send({ config, locale, account: { personalData } }: RootState) {
    const stored = await account(config).updateAddress({
      defaultShippingAddress: false,
      defaultPaymentAddress: false,
      defaultTarifcardAddress: false,
      id: values.addressModelPk,
      address: { ...values, dateOfBirth: writeBirthday(config, locale, values.dateOfBirth) },
    });
    // The answer need not repeat the key, without which the next save would fail.
    return { ...personalData, ...withBirthday(config, stored) };
  }
  return forCustomer(
    write({ type: actiontypes.UPDATE_PERSONAL_DATA, entry: values, send, failureShownBy: "form" }),
  );
}

export function changeUserAlias(alias: string): AppRequest {
  return async (dispatch) => {
    const outcome = await dispatch(
      write({
        type: actiontypes.CHANGE_USER_ALIAS,
        entry: alias,
        send: ({ config }) => account(config).changeUserAlias({ alias }),
        failureShownBy: "form",
      }),
    );
    // Who comes back to the form would find the old one there, and send it.
    if (outcome.state === "done") void dispatch(getCurrentUser());
    // The form has its outcome without waiting for the reload, whose failure cannot turn a saved
    // alias into a failed one.
    return outcome;
  };
}

/**
 * Without a readable birthday the key is left out, not set to undefined.
 */
function withBirthday(config: Config, { dateOfBirth, ...address }: PersonalDataAnswer): PersonalData {
  const birthday = readBirthday(config, dateOfBirth);
  return birthday ? { ...address, dateOfBirth: birthday } : address;
}
