import type { PersonalData } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import type { FieldValues } from "@core/forms/fieldState";
import type { Locale } from "@core/locale/locale";
import type { TarifoData } from "@core/tarifo/types";
import { omitBy } from "es-toolkit";
import { withCountry } from "./addressutils";
import { writeBirthday } from "./birthday";

/* What the price card's forms start with, and what the back end gets of their values. */

interface Shop {
  config: Config;
  locale: Locale;
}

/** The back end insists on both, also from the brands whose form asks for neither. */
const fixedContact = { phone: "530682587654", userid: "userid" };

/** An account's data under the names of the card's forms. */
export function holderOfAccount(personalData: PersonalData): FieldValues {
  return { ...personalData, phone: personalData.phone1, phoneAlternative: personalData.phone2 };
}

export function registrationRecord({ config, locale }: Shop, values: FieldValues): FieldValues {
  return { ...withCountry(config, values), dateOfBirth: writeBirthday(config, locale, values.dateOfBirth) };
}

/** The card is named as it has passed the check; the holder may have given another last name since. */
export function activationRecord(shop: Shop, values: FieldValues, card: Partial<TarifoData>): FieldValues {
  return { ...changeRecord(shop, values), tfLastName: card.lastname, number: card.tfNr };
}

export function changeRecord(shop: Shop, values: FieldValues): FieldValues {
  return { ...registrationRecord(shop, values), acceptedAgb: true };
}

/** A report carries nothing that is empty, and neither a lift nor an addition to the address. */
export function lostRecord(shop: Shop, values: FieldValues, hasFixedContact: boolean): FieldValues {
  const isLeftOut = (value: unknown, name: string) =>
    value === "" || name === "additional" || (name === "lift" && value === true);
  return registrationRecord(shop, { ...omitBy(values, isLeftOut), ...(hasFixedContact && fixedContact) });
}
