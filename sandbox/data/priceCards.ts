import type { HolderAnswer } from "@core/tarifo/types";
import type { CountryCode } from "./countries";
import { homeIn } from "./homes";

export interface PriceCard {
  number: string;
  /** One from a store has to be activated before it logs in. */
  isActivated: boolean;
  /** A day of the calendar, at midnight of this machine. */
  birthday?: Date;
  holder: Omit<HolderAnswer, "dateOfBirth"> & { lastname: string };
}

/** Number and last name of one card of every kind. */
export const sampleCards = {
  /** Linked to Paul's account. */
  linked: { tfNr: "1234567890123", lastname: "Preis" },
  leadingZeros: { tfNr: "0004711000815", lastname: "Nolte" },
  /** More digits than a number of the language can hold. */
  long: { tfNr: "12345678901234567", lastname: "Lang" },
  notActivated: { tfNr: "5550001112223", lastname: "Neumann" },
};

export function samplePriceCards(): PriceCard[] {
  const { linked, leadingZeros, long, notActivated } = sampleCards;
  return [
    card(
      linked,
      { gender: "MALE", title: "DR", firstname: "Paul", userid: "paul@example.org" },
      new Date(1980, 2, 7),
    ),
    card(
      leadingZeros,
      { gender: "FEMALE", firstname: "Nora", userid: "nora@example.org" },
      new Date(1980, 8, 28),
    ),
    card(long, { gender: "MALE", firstname: "Leo", userid: "leo@example.org" }, new Date(1975, 11, 1)),
    {
      ...card(notActivated, { gender: "FEMALE", firstname: "Ina" }, new Date(1988, 3, 19)),
      isActivated: false,
    },
  ];
}

/** The sample holders live wherever the shop is, until they name an address of their own. */
export function holderOf({ holder }: PriceCard, country: CountryCode): PriceCard["holder"] {
  if (holder.street) return holder;
  const { phone1: phone, lift: elevatorAvailable, ...home } = homeIn(country);
  return { ...home, phone, elevatorAvailable, ...holder };
}

function card(
  { tfNr, lastname }: { tfNr: string; lastname: string },
  person: HolderAnswer,
  birthday: Date,
): PriceCard {
  return { number: tfNr, isActivated: true, birthday, holder: { ...person, lastname } };
}
