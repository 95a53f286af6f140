import type { Text } from "./text";

/** What the back end itself says when it refuses something. */
export const refusals = {
  wrongLogin: {
    de: "Diese Kombination aus E-Mail-Adresse und Passwort kennen wir nicht.",
    en: "We don't know this combination of e-mail address and password.",
  },
  emailMissing: { de: "Bitte geben Sie Ihre E-Mail-Adresse ein.", en: "Please enter your e-mail address." },
  passwordMissing: { de: "Bitte geben Sie Ihr Passwort ein.", en: "Please enter your password." },
  emailInvalid: { de: "Diese E-Mail-Adresse ist unvollständig.", en: "This e-mail address is incomplete." },
  emailTaken: {
    de: "Zu dieser E-Mail-Adresse gibt es schon ein Konto.",
    en: "There already is an account for this e-mail address.",
  },
  emailUnknown: {
    de: "Zu dieser E-Mail-Adresse gibt es kein Konto.",
    en: "There is no account for this e-mail address.",
  },
  passwordShort: {
    de: "Ihr Passwort braucht mindestens 8 Zeichen.",
    en: "Your password needs at least 8 characters.",
  },
  passwordsDiffer: { de: "Die Passwörter stimmen nicht überein.", en: "The passwords do not match." },
  resetCodeWrong: {
    de: "Dieser Code stimmt nicht oder ist abgelaufen.",
    en: "This code is wrong or has expired.",
  },
  resetLinkUsed: { de: "Dieser Link gilt nicht mehr.", en: "This link is no longer valid." },
  ratedAlready: {
    de: "Sie haben dieses Produkt schon bewertet.",
    en: "You have rated this product already.",
  },
  ratingOfAnother: {
    de: "Sie können nur Ihre eigene Bewertung löschen.",
    en: "You can only delete your own rating.",
  },
  starsMissing: { de: "Bitte vergeben Sie 1 bis 5 Sterne.", en: "Please give 1 to 5 stars." },
  captchaFailed: {
    de: "Die Sicherheitsprüfung ist fehlgeschlagen. Bitte versuchen Sie es noch einmal.",
    en: "The security check has failed. Please try again.",
  },
  aliasTaken: { de: "Diesen Namen verwendet schon jemand.", en: "Somebody else uses this name." },
  loginNeeded: {
    de: "Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an.",
    en: "Your session has run out. Please log in again.",
  },
  fieldMissing: { de: "Bitte füllen Sie dieses Feld aus.", en: "Please fill in this field." },
  postalCodeUnknown: { de: "Diese Postleitzahl kennen wir nicht.", en: "We don't know this postal code." },
  cardUnknown: {
    de: "Zu diesem Namen und dieser Nummer finden wir keine Preiskarte.",
    en: "We can't find a price card with this name and number.",
  },
  cardNotActivated: {
    de: "Diese Preiskarte ist noch nicht aktiviert.",
    en: "This price card has not been activated yet.",
  },
  cardActivated: {
    de: "Diese Preiskarte ist schon aktiviert.",
    en: "This price card has already been activated.",
  },
  holderUnknown: {
    de: "Zu diesem Namen und Geburtsdatum finden wir keine Preiskarte.",
    en: "We can't find a price card for this name and date of birth.",
  },
  editorsOnly: {
    de: "Nur Redakteurinnen und Redakteure können Texte ändern.",
    en: "Only editors can change texts.",
  },
} satisfies Record<string, Text>;
