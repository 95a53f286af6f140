import type { MailTexts } from "./text";

/** What the back end writes to customers about their account, price card and newsletter. */
export const accountMails = {
  welcome: {
    subject: { de: "Willkommen!", en: "Welcome!" },
    text: {
      de: "Ihr Konto ist angelegt. Sie können sich jetzt anmelden.",
      en: "Your account has been created. You can log in now.",
    },
  },
  emailChanged: {
    subject: { de: "Ihre neue E-Mail-Adresse", en: "Your new e-mail address" },
    text: {
      de: "Ab sofort melden Sie sich mit dieser Adresse an.",
      en: "From now on you log in with this address.",
    },
  },
  resetCode: {
    subject: { de: "Ihr Code für ein neues Passwort", en: "Your code for a new password" },
    text: {
      de: "Bitte geben Sie diesen Code in der App ein:\n\n{0}",
      en: "Please enter this code in the app:\n\n{0}",
    },
  },
  resetLink: {
    subject: { de: "Ihr Link für ein neues Passwort", en: "Your link for a new password" },
    text: { de: "Hier vergeben Sie ein neues Passwort:\n\n{0}", en: "Set a new password here:\n\n{0}" },
  },
  newPassword: {
    subject: { de: "Ihr neues Passwort", en: "Your new password" },
    text: {
      de: "Bitte melden Sie sich mit diesem Passwort an und ändern Sie es dann:\n\n{0}",
      en: "Please log in with this password and then change it:\n\n{0}",
    },
  },
  newCard: {
    subject: { de: "Ihre Preiskarte", en: "Your price card" },
    text: {
      de: "Ihre Preiskarte kommt mit der Post. Ihre Nummer gilt ab sofort:\n\n{0}",
      en: "Your price card is in the post. Its number is valid from now on:\n\n{0}",
    },
  },
  newsletter: {
    subject: { de: "Bitte bestätigen Sie Ihren Newsletter", en: "Please confirm your newsletter" },
    text: { de: "Ein Klick, und Sie sind dabei:\n\n{0}", en: "One click and you are in:\n\n{0}" },
  },
} satisfies Record<string, MailTexts>;
