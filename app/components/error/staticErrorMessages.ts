/*
 * Holds built-in texts for the error page and picks one by message code, brand and country, so
 * that something can be said without the back end. `staticText` takes brand and country from the
 * configuration and walks down the table one level at a time. A country without an entry falls
 * back to the brand's `at` text, and a code or brand without one gives an empty string.
 */
import type { Config } from "@core/configuration/configuration";

/**
 * What the shop says when the back end delivers no texts: message code, brand, country. The texts are markup. Countries
 * that are not named read Austria's.
 */
export const staticErrorMessages: Record<string, Record<string, Record<string, string>>> = {
  "error.500.headLine1": {
    dornvale: {
      at: "Wir sind in Kürze wieder da!",
      cz: "Za chvíli jsme tady!",
      hr: "Ubrzo smo opet tu!",
      se: "Vi är snart tillbaka igen!",
      si: "KMALU BOMO NAZAJ!",
    },
    pellaro: {
      at: "Wir sind in Kürze wieder da!",
      hr: "Ubrzo smo opet online!",
      hu: "Rövidesen elérhetőek leszünk!",
      si: "Stran bo kmalu znova na voljo!",
    },
    sandrik: {
      at: "Wir sind in Kürze wieder da!",
      cz: "Za krátko zde opět budeme!",
      hu: "Hamarosan visszatérünk!",
      sk: "Za krátko tu opäť budeme!",
    },
  },
  "error.500.subHeader1": {
    dornvale: {
      at: "Wir nehmen aktuell Wartungsarbeiten am Server vor.",
      cz: "Na serveru probíhá údržba.",
      hr: "Trenutno je u tijeku rad na održavanju servera.",
      se: "För närvarande pågår underhållsarbeten på servern.",
      si: "TRENUTNO POTEKAJO VZDRŽEVALNA DELA NA NAŠEM STREŽNIKU.",
    },
    pellaro: {
      at: "Wir nehmen aktuell Wartungsarbeiten am Server vor.",
      hr: "Trenutni radovi na stranici.",
      hu: "A szerver jelenleg karbantartás alatt.",
      si: "Trenutno na strežniku potekajo vzdrževalna dela.",
    },
    sandrik: {
      at: "Wir nehmen aktuell Wartungsarbeiten am Server vor.",
      cz: "Momentálně probíhají na serveru změny.",
      hu: "Jelenleg szerverkarbantartás zajlik.",
      sk: "Momentálne prebiehajú na serveri zmeny.",
    },
  },
  "error.500.subHeader2": {
    dornvale: {
      at: "Bitte probieren Sie es in ein paar Minuten noch einmal.",
      cz: "Zkuste prosím opakovat požadavek za chvíli.",
      hr: "Molimo pokušajte za par minuta još jednom.",
      se: "Vänligen försök om en liten stund igen.",
      si: "Prosimo, poskusite osvežiti stran čez nekaj minut.",
    },
    pellaro: {
      at: "Bitte probieren Sie es in ein paar Minuten noch einmal.",
      hr: "Molimo Vas, pokušajte ponovo za nekoliko minuta.",
      hu: "Kérjük próbád meg pár perc múlva.",
      si: "Prosimo, da čez nekaj minut poskusite znova.",
    },
    sandrik: {
      at: "Bitte probieren Sie es in ein paar Minuten noch einmal.",
      cz: "Zkuste to prosím znovu za několik minut.<br/>",
      hu: "Kérjük, próbálja újra pár perc múlva.",
      sk: "Skúste to, prosím, znova o niekoľko minút.",
    },
  },
};

/** What the shop says without the back end. */
export function staticText(config: Config, code: string): string {
  // The suffix is cut off at the end of the name, so `dornvale-native` reads the same texts as
  // `dornvale`.
  const brand = (config.get("appName") ?? "").replace(/-native$/, "");
  const texts = staticErrorMessages[code]?.[brand];
  // With brand `pellaro`, country `hu` finds its own text, while `cz` has none there and gets the
  // `at` text. For a brand that is not in the table `texts` is undefined, both lookups are skipped
  // and the result is empty. Callers must therefore be ready for an empty string.
  return texts?.[config.get("countryCode") ?? ""] ?? texts?.at ?? "";
}
