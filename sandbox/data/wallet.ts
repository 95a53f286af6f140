import type { ErrorDetails } from "@core/transport/types";
import type { Text } from "@sandbox/texts/text";
import type { CountryCode } from "./countries";
import { placesOf } from "./places";

interface Instrument {
  name: Text;
  /** How the provider refuses a payment start with it. */
  refusal?: Pick<ErrorDetails, "interactionCode" | "returnCode">;
}

/** The one customer of the express wallet lives in whichever country she shops in. */
export function walletAddresses(country: CountryCode) {
  return placesOf(country)
    .slice(0, 2)
    .map(({ postalCode, town }, index) => ({
      firstname: "Lena",
      lastname: "Berger",
      street: index === 0 ? "Gartenweg" : "Am Markt",
      streetNumber: index === 0 ? "7" : "21",
      postalcode: postalCode,
      town,
      phone1: "0123456789",
      email: "lena@example.org",
    }));
}

export const walletInstruments: Instrument[] = [
  { name: { de: "Karte mit Deckung", en: "Card with funds" } },
  {
    name: { de: "Gesperrte Karte", en: "Blocked card" },
    refusal: { interactionCode: "TRY_OTHER_ACCOUNT" },
  },
  {
    name: { de: "Karte mit kleinem Limit", en: "Card with a low limit" },
    refusal: { interactionCode: "TRY_OTHER_NETWORK", returnCode: "TRANSACTION_EXCEEDS_LIMIT" },
  },
];
