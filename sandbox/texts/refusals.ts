import type { Text } from "./text";

/** What the back end itself says when it refuses something. */
export const refusals = {
  wrongLogin: {
    de: "Diese Kombination aus E-Mail-Adresse und Passwort kennen wir nicht.",
    en: "We don't know this combination of e-mail address and password.",
  },
  emailMissing: { de: "Bitte geben Sie Ihre E-Mail-Adresse ein.", en: "Please enter your e-mail address." },
  passwordMissing: { de: "Bitte geben Sie Ihr Passwort ein.", en: "Please enter your password." },
  editorsOnly: {
    de: "Nur Redakteurinnen und Redakteure können Texte ändern.",
    en: "Only editors can change texts.",
  },
} satisfies Record<string, Text>;
