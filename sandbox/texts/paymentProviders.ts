/*
 * Holds the German and English wording for paying through a provider: the back end's refusals,
 * then the texts for card, bank and wallet payment. It is plain data without logic or order. A
 * text becomes one string when textFor picks the language by country. Because of "satisfies", a
 * text lacking a language fails to compile, and so does reading a key that isn't declared here.
 */
import type { Text } from "./text";

/** What the back end says when a provider's part of a payment is not in order. */
export const providerRefusals = {
  notPrepared: {
    de: "Der Zahlungsanbieter hat Ihre Angaben nicht bestätigt. Bitte wählen Sie die Zahlungsart noch einmal.",
    en: "The payment provider has not confirmed your details. Please choose the payment method again.",
  },
  bankMissing: { de: "Bitte wählen Sie Ihre Bank.", en: "Please choose your bank." },
  tooYoung: {
    de: "Auf Rechnung können Sie erst ab 18 Jahren kaufen.",
    en: "You must be 18 or older to pay by invoice.",
  },
  noWalletSession: {
    de: "Ihre Anmeldung bei Amazon Pay ist beendet. Bitte beginnen Sie im Warenkorb noch einmal.",
    en: "Your login at Amazon Pay has ended. Please start again from your cart.",
  },
  noInstrument: {
    de: "Bitte wählen Sie in Ihrem Amazon-Konto, womit Sie bezahlen.",
    en: "Please choose in your Amazon account how you pay.",
  },
  instrumentRefused: { de: "Die Zahlung wurde abgelehnt.", en: "The payment was refused." },
} satisfies Record<string, Text>;

/**
 * The 16 in the note is ordinary text, since textFor fills in only amounts such as "{49 EUR}". If
 * the accepted length changes, both languages must be edited by hand.
 */
export const cardTexts = {
  number: { de: "Kartennummer", en: "Card number" },
  expiry: { de: "Gültig bis", en: "Valid until" },
  securityCode: { de: "Prüfziffer", en: "Security code" },
  note: {
    de: "Testbetrieb: 16 beliebige Ziffern werden angenommen.",
    en: "Test mode: any 16 digits are accepted.",
  },
  invalid: { de: "Bitte prüfen Sie die Kartennummer.", en: "Please check the card number." },
} satisfies Record<string, Text>;

/**
 * These only invite a choice; the refusal for a missing bank is bankMissing above.
 */
export const bankTexts = {
  bank: { de: "Ihre Bank", en: "Your bank" },
  choose: { de: "Bitte wählen", en: "Please choose" },
  goOn: { de: "Weiter zur Bank", en: "Continue to your bank" },
} satisfies Record<string, Text>;

/**
 * No provider is named here, unlike in noWalletSession and noInstrument. The name in logIn is
 * fixed text, so both languages must change together.
 */
export const walletTexts = {
  title: { de: "Mit Ihrem Konto bezahlen", en: "Pay with your account" },
  note: {
    de: "Hier stünde die Anmeldung des Zahlungsanbieters. Sie brauchen kein Passwort.",
    en: "The payment provider's login would be here. You need no password.",
  },
  logIn: { de: "Als Lena Berger anmelden", en: "Log in as Lena Berger" },
  cancel: { de: "Abbrechen", en: "Cancel" },
  address: { de: "Adressbuch", en: "Address book" },
  instrument: { de: "Bezahlen mit", en: "Pay with" },
  expire: { de: "Anmeldung ablaufen lassen", en: "Let the login expire" },
  expired: { de: "Bitte melden Sie sich noch einmal an.", en: "Please log in again." },
} satisfies Record<string, Text>;
