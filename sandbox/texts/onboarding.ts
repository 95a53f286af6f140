import type { Texts } from "./text";

/** The first steps in the phone app. */
export const onboarding: Texts = {
  "onboarding.header.button.back": { de: "Zurück", en: "Back" },
  "onboarding.header.button.close": { de: "Schließen", en: "Close" },
  "onboarding.infobox.content": {
    de: "<li>Bestellungen und Lieferungen verfolgen</li><li>Merkzettel auf allen Geräten</li><li>Preiskarte immer dabei</li><li>Gutscheine direkt in der App</li><li>Schneller zur Kasse</li>",
    en: "<li>Follow your orders and deliveries</li><li>Your wish list on all devices</li><li>Your price card always with you</li><li>Vouchers right in the app</li><li>A faster checkout</li>",
  },
  "onboarding.intro.title": { de: "Willkommen", en: "Welcome" },
  "onboarding.intro.proceedbutton.text": { de: "Weiter", en: "Next" },
  "onboarding.intro.skipbutton.text": { de: "Überspringen", en: "Skip" },
  "onboarding.intro.loginbutton.text": { de: "Anmelden", en: "Log in" },
  "onboarding.intro.registerbutton.text": { de: "Konto anlegen", en: "Create account" },
  "onboarding.login.title": { de: "Anmelden", en: "Log in" },
  "onboarding.login.heading": { de: "Schön, dass Sie da sind!", en: "Good to see you!" },
  "onboarding.login.loginbutton.text": { de: "Anmelden", en: "Log in" },
  "onboarding.login.forgotPassword": { de: "Passwort vergessen?", en: "Forgot your password?" },
  "onboarding.login.noAccountYet": { de: "Noch kein Konto?", en: "No account yet?" },
  "onboarding.login.registerbutton.text": { de: "Konto anlegen", en: "Create account" },
  "onboarding.login.welcome.title": { de: "Angemeldet", en: "Logged in" },
  "onboarding.login.welcome.heading": {
    de: "Haben Sie schon eine Preiskarte?",
    en: "Do you have a price card?",
  },
  "onboarding.login.welcome.logintarifobutton.text": {
    de: "Preiskarte hinzufügen",
    en: "Add your price card",
  },
  "onboarding.login.welcome.noTarifoYet": {
    de: "Noch keine Preiskarte? Sie ist kostenlos.",
    en: "No price card yet? It is free.",
  },
  "onboarding.login.welcome.registertarifobutton.text": {
    de: "Preiskarte beantragen",
    en: "Get a price card",
  },
  "onboarding.login.tarifoenter.title": { de: "Preiskarte hinzufügen", en: "Add your price card" },
  "onboarding.login.tariforegister.title": { de: "Preiskarte beantragen", en: "Get a price card" },
  "onboarding.login.tariforegister.heading": { de: "Ihre neue Preiskarte", en: "Your new price card" },
  "onboarding.login.thankyou.title": { de: "Alles bereit", en: "All set" },
  "onboarding.login.thankyou.heading": { de: "Alles bereit!", en: "All set!" },
  "onboarding.login.thankyou.readyforshopping": { de: "Jetzt kann es losgehen.", en: "Now you can start." },
  "onboarding.login.thankyou.toshopbutton.text": { de: "Zum Shop", en: "To the shop" },
  "onboarding.login.thankyou.totarifobutton.text": { de: "Zu meiner Preiskarte", en: "To my price card" },
  "onboarding.passwordforgot.title": { de: "Passwort vergessen", en: "Forgot your password" },
  "onboarding.passwordforgot.heading": { de: "Passwort vergessen?", en: "Forgot your password?" },
  "onboarding.passwordforgot.info.text": {
    de: "Wir schicken Ihnen einen Code, mit dem Sie ein neues Passwort bekommen.",
    en: "We will send you a code that gets you a new password.",
  },
  "onboarding.passwordforgot.success.title": { de: "Neues Passwort", en: "New password" },
  "onboarding.passwordforgot.success.heading": {
    de: "Bitte sehen Sie in Ihr Postfach",
    en: "Please look in your inbox",
  },
  "onboarding.passwordforgot.success.info.text": {
    de: "Wir haben Ihnen ein neues Passwort per E-Mail geschickt.",
    en: "We have sent you a new password by e-mail.",
  },
  "onboarding.passwordforgot.success.redirectbutton.text": { de: "Zur Anmeldung", en: "To the login" },
  "onboarding.passwordreset.title": { de: "Code eingeben", en: "Enter the code" },
  "onboarding.passwordreset.heading": {
    de: "Bitte geben Sie den Code aus der E-Mail ein",
    en: "Please enter the code from the e-mail",
  },
  "onboarding.registration.title": { de: "Konto anlegen", en: "Create an account" },
  "onboarding.registration.existingtarifo.button.text": {
    de: "Ich habe eine Preiskarte",
    en: "I have a price card",
  },
  "onboarding.registration.notarifo.button.text": {
    de: "Ich habe noch keine Preiskarte",
    en: "I don't have a price card yet",
  },
  "onboarding.register.tarifo.title": {
    de: "Konto und Preiskarte anlegen",
    en: "Create account and price card",
  },
  "onboarding.register.tarifo.heading": {
    de: "Konto und Preiskarte in einem Schritt",
    en: "Account and price card in one step",
  },
  "onboarding.register.existing.tarifo.title": {
    de: "Konto zur Preiskarte anlegen",
    en: "Create an account for your price card",
  },
  "onboarding.register.existing.tarifo.heading": {
    de: "Ihr Konto zur Preiskarte",
    en: "The account for your price card",
  },
  "onboarding.register.tarifolost": { de: "Karte verloren?", en: "Lost your card?" },
  "onboarding.register.thankyou.title": { de: "Willkommen", en: "Welcome" },
  "onboarding.register.thankyou.heading": { de: "Willkommen!", en: "Welcome!" },
  "onboarding.register.thankyou.confirmemaillink": {
    de: "Wir haben Ihnen eine Bestätigung per E-Mail geschickt.",
    en: "We have sent you a confirmation by e-mail.",
  },
  "onboarding.register.thankyou.readyforshopping": {
    de: "Jetzt kann es losgehen.",
    en: "Now you can start.",
  },
  "onboarding.register.thankyou.toshopbutton.text": { de: "Zum Shop", en: "To the shop" },
  "onboarding.tarifoenter.title": { de: "Preiskarte hinzufügen", en: "Add your price card" },
  "onboarding.tarifoenter.heading": { de: "Fügen Sie Ihre Preiskarte hinzu", en: "Add your price card" },
  "onboarding.tarifoenter.codescanbutton.text": { de: "Karte scannen", en: "Scan card" },
  "onboarding.tarifoenter.scantext": {
    de: "Oder geben Sie Ihre Daten selbst ein:",
    en: "Or enter your data yourself:",
  },
  "onboarding.tarifoenter.addbutton.text": { de: "Hinzufügen", en: "Add" },
  "onboarding.tarifolost.title": { de: "Karte verloren", en: "Lost card" },
};
