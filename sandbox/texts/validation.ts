import type { Texts } from "./text";

/** What a form says about a field that it can't accept. */
export const validation: Texts = {
  validationPresenceGender: { de: "Bitte wählen Sie eine Anrede.", en: "Please choose a salutation." },
  validationValueGender: { de: "Bitte wählen Sie eine Anrede.", en: "Please choose a salutation." },
  validationPresenceFirstName: {
    de: "Bitte geben Sie Ihren Vornamen ein.",
    en: "Please enter your first name.",
  },
  validationPresenceLastName: {
    de: "Bitte geben Sie Ihren Nachnamen ein.",
    en: "Please enter your last name.",
  },
  validationPresenceEmail: {
    de: "Bitte geben Sie Ihre E-Mail-Adresse ein.",
    en: "Please enter your e-mail address.",
  },
  validationFormatEmail: {
    de: "Diese E-Mail-Adresse ist nicht vollständig. Beispiel: name@example.com",
    en: "This e-mail address is not complete. Example: name@example.com",
  },
  validationPresenceUid: {
    de: "Bitte geben Sie Ihre E-Mail-Adresse ein.",
    en: "Please enter your e-mail address.",
  },
  validationPresencePassword: { de: "Bitte geben Sie ein Passwort ein.", en: "Please enter a password." },
  validationPresencePasswordConfirmation: {
    de: "Bitte wiederholen Sie das Passwort.",
    en: "Please repeat the password.",
  },
  validationPasswordConfirmation: {
    de: "Die beiden Passwörter sind nicht gleich.",
    en: "The two passwords are not the same.",
  },
  validationMatchPassword: {
    de: "Die beiden Passwörter sind nicht gleich.",
    en: "The two passwords are not the same.",
  },
  validationPresencePasswordResetCode: {
    de: "Bitte geben Sie den Code aus unserer E-Mail ein.",
    en: "Please enter the code from our e-mail.",
  },
  validationPresenceStreet: { de: "Bitte geben Sie Ihre Straße ein.", en: "Please enter your street." },
  validationPresenceStreetNumber: {
    de: "Bitte geben Sie Ihre Hausnummer ein.",
    en: "Please enter your house number.",
  },
  validationPresencePostalCode: {
    de: "Bitte geben Sie Ihre Postleitzahl ein.",
    en: "Please enter your postal code.",
  },
  validationFormatPostalCode: {
    de: "Diese Postleitzahl passt nicht zu Ihrem Land.",
    en: "This postal code doesn't fit your country.",
  },
  validationPresenceTown: { de: "Bitte geben Sie Ihren Ort ein.", en: "Please enter your town." },
  validationPresenceCountry: { de: "Bitte wählen Sie ein Land.", en: "Please choose a country." },
  validationPresenceAddress: {
    de: "Bitte wählen Sie eine Rechnungs- und eine Lieferadresse.",
    en: "Please choose a billing and a delivery address.",
  },
  validationPresenceCompany: {
    de: "Bitte geben Sie den Namen Ihrer Firma ein.",
    en: "Please enter the name of your company.",
  },
  validationTaxNumber: { de: "Bitte prüfen Sie die UID-Nummer.", en: "Please check the VAT number." },
  validationSecondaryTaxNumber: {
    de: "Bitte prüfen Sie diese Steuernummer.",
    en: "Please check this tax number.",
  },
  validationePresencePhone1: {
    de: "Bitte geben Sie Ihre Telefonnummer ein.",
    en: "Please enter your phone number.",
  },
  validationeFormatPhone1: {
    de: "Bitte nur Ziffern eingeben, mit 0 oder + am Anfang.",
    en: "Please use digits only, with 0 or + at the start.",
  },
  validationPresenceDateOfBirth: {
    de: "Bitte geben Sie Ihr Geburtsdatum ein.",
    en: "Please enter your date of birth.",
  },
  validationFormatDateOfBirth: {
    de: "Bitte prüfen Sie das Geburtsdatum.",
    en: "Please check the date of birth.",
  },
  validationAliasNotAllowed: {
    de: "Diesen Namen können Sie leider nicht verwenden.",
    en: "You can't use this name.",
  },
  validationPresenceAcceptTerms: {
    de: "Bitte akzeptieren Sie die Bedingungen.",
    en: "Please accept the terms.",
  },
  validationPresenceDataProtectionPolicy: {
    de: "Bitte stimmen Sie der Datenschutzerklärung zu.",
    en: "Please agree to the privacy policy.",
  },
  validationAgb: { de: "Bitte akzeptieren Sie die AGB.", en: "Please accept the terms and conditions." },
  validationGdpr: {
    de: "Bitte stimmen Sie der Datenschutzerklärung zu.",
    en: "Please agree to the privacy policy.",
  },
  validationPresencePaymentmethod: {
    de: "Bitte wählen Sie eine Zahlungsart.",
    en: "Please choose a payment method.",
  },
  validationPresenceTrustPayInstitute: { de: "Bitte wählen Sie Ihre Bank.", en: "Please choose your bank." },
  validationPresenceInvoice: {
    de: "Für den Kauf auf Rechnung brauchen wir Ihr Geburtsdatum.",
    en: "To pay by invoice, please enter your date of birth.",
  },
  validationPresenceTarifoNumber: {
    de: "Bitte geben Sie Ihre Kartennummer ein.",
    en: "Please enter your card number.",
  },
  validationPresenceOrderCode: {
    de: "Bitte geben Sie Ihre Auftragsnummer ein.",
    en: "Please enter your order number.",
  },
  validationPresenceOrderLastname: {
    de: "Bitte geben Sie den Nachnamen aus der Bestellung ein.",
    en: "Please enter the last name of the order.",
  },
  validationPresenceNeededAmount: {
    de: "Bitte geben Sie die benötigte Fläche ein.",
    en: "Please enter the area that you need.",
  },
  validationNumberNeededAmount: {
    de: "Bitte geben Sie die Fläche als Zahl ein.",
    en: "Please enter the area as a number.",
  },
  "shared.validationPresenceFirstName": {
    de: "Bitte geben Sie Ihren Vornamen ein.",
    en: "Please enter your first name.",
  },
  "shared.validationPresenceLastName": {
    de: "Bitte geben Sie Ihren Nachnamen ein.",
    en: "Please enter your last name.",
  },
  "shared.validationPresenceEmail": {
    de: "Bitte geben Sie Ihre E-Mail-Adresse ein.",
    en: "Please enter your e-mail address.",
  },
  "shared.validationFormatEmail": {
    de: "Diese E-Mail-Adresse ist nicht vollständig. Beispiel: name@example.com",
    en: "This e-mail address is not complete. Example: name@example.com",
  },
  "shared.validationPresencePassword": {
    de: "Bitte geben Sie Ihr Passwort ein.",
    en: "Please enter your password.",
  },
  "shared.validationPresencePhone": {
    de: "Bitte geben Sie Ihre Telefonnummer ein.",
    en: "Please enter your phone number.",
  },
  "shared.validationFormatPhone": {
    de: "Bitte nur Ziffern eingeben, mit 0 oder + am Anfang.",
    en: "Please use digits only, with 0 or + at the start.",
  },
  "shared.validationPresencePostalCode": {
    de: "Bitte geben Sie Ihre Postleitzahl ein.",
    en: "Please enter your postal code.",
  },
  "shared.validationFormatPostalCode": {
    de: "Diese Postleitzahl passt nicht zu Ihrem Land.",
    en: "This postal code doesn't fit your country.",
  },
  "shared.validationPresenceMessage": {
    de: "Bitte schreiben Sie uns ein paar Worte.",
    en: "Please write a few words.",
  },
  "shared.validationPresenceHeadline": {
    de: "Bitte geben Sie Ihrer Bewertung einen Titel.",
    en: "Please give your rating a title.",
  },
  "shared.validationPresenceRatingValue": { de: "Bitte vergeben Sie Sterne.", en: "Please give some stars." },
  "shared.validationPresenceUsername": {
    de: "Bitte geben Sie einen Namen für Ihre Bewertung ein.",
    en: "Please enter a name for your rating.",
  },
  "shared.validationPresenceSubsidiary": {
    de: "Bitte wählen Sie eine Filiale.",
    en: "Please choose a store.",
  },
  "shared.validationOrderCode": {
    de: "Die Auftragsnummer besteht nur aus Buchstaben und Ziffern.",
    en: "An order number has letters and digits only.",
  },
  "shared.validationOrderCodeLength": {
    de: "Die Auftragsnummer hat höchstens 20 Zeichen.",
    en: "An order number has 20 characters at most.",
  },
};
