/*
 * Holds the German and English wording for booking advice in a store: the texts of the booking
 * screens, the reasons for refusing a booking and the mails about it. Most entries are fixed, but
 * the event descriptions are built from the advice areas when the module loads and then spread
 * into the screen texts. Each area gives two entries, one under its German and one under its
 * English name, and both carry both languages. An area called "Küchen" and "Kitchens" is thus
 * found under shared.timendo.event.Küchen.description and
 * shared.timendo.event.Kitchens.description. If both names are the same, the second entry replaces
 * an equal first one.
 */
import { adviceAreas } from "@sandbox/data/adviceAreas";
import type { MailTexts, Texts } from "./text";

/**
 * The object below uses this same pair for "shared.timendo.expertAdvice", so the exported name and
 * the text on the booking screens can't drift apart. It has to stay above that object, which reads
 * it while the module loads: a const that is read before its declaration has run throws a
 * ReferenceError. Both places share one object rather than two copies, so changing a language in
 * it at run time would show in both.
 */
export const expertAdvice = { de: "Fachberatung", en: "Expert advice" };

/** The code holds the area's name as the customer reads it. A line break would spoil the calendar file. */
const eventDescriptions = adviceAreas.flatMap(({ name }) =>
  [name.de, name.en].map((shown) => [
    `shared.timendo.event.${shown}.description`,
    { de: `${name.de} in unserer Filiale {0}`, en: `${name.en} in our store {0}` },
  ]),
);

/** Booking expert advice in a store. */
export const appointments: Texts = {
  "shared.timendo.expertAdvice": expertAdvice,
  "shared.timendo.areapicker.headline": {
    de: "Wozu möchten Sie beraten werden?",
    en: "What would you like advice on?",
  },
  "shared.timendo.storepicker.headline": { de: "In welcher Filiale?", en: "In which store?" },
  "shared.timendo.storepicker.more.label": { de: "Mehr Filialen anzeigen", en: "Show more stores" },
  "shared.timendo.storepicker.less.label": { de: "Weniger Filialen anzeigen", en: "Show fewer stores" },
  "shared.timendo.datepicker.headline": { de: "An welchem Tag?", en: "On which day?" },
  "shared.timendo.slider.label": {
    de: "Zu welcher Uhrzeit haben Sie Zeit?",
    en: "At what time are you free?",
  },
  "shared.timendo.timepicker.headline": { de: "Um wie viel Uhr?", en: "At what time?" },
  "shared.timendo.timepicker.morning": { de: "Vormittag", en: "Morning" },
  "shared.timendo.timepicker.noon": { de: "Mittag", en: "Noon" },
  "shared.timendo.timepicker.afternoon": { de: "Nachmittag", en: "Afternoon" },
  "shared.timendo.minutes": { de: "Minuten", en: "minutes" },
  "shared.timendo.hour.preposition": { de: "um", en: "at" },
  "shared.timendo.hours": { de: "Uhr", en: "o'clock" },
  "shared.timendo.contactform.headline": { de: "Ihre Daten", en: "Your data" },
  "shared.timendo.gender.label": { de: "Anrede", en: "Salutation" },
  "shared.timendo.gender.female": { de: "Frau", en: "Ms" },
  "shared.timendo.gender.male": { de: "Herr", en: "Mr" },
  "shared.timendo.firstname.label": { de: "Vorname", en: "First name" },
  "shared.timendo.lastname.label": { de: "Nachname", en: "Last name" },
  "shared.timendo.bonusCard.label": { de: "Nummer Ihrer Preiskarte", en: "Number of your price card" },
  "shared.timendo.bonusCard.hint": {
    de: "Mit Ihrer Preiskarte gelten alle Vorteile auch bei der Beratung.",
    en: "With your price card all benefits apply to your appointment, too.",
  },
  "shared.timendo.phone.label": { de: "Telefonnummer", en: "Phone number" },
  "shared.timendo.phone.hint": {
    de: "Wir rufen nur an, falls sich etwas ändert.",
    en: "We only call if something changes.",
  },
  "shared.timendo.email.label": { de: "E-Mail-Adresse", en: "E-mail address" },
  "shared.timendo.note.label": { de: "Ihre Nachricht an uns", en: "Your message to us" },
  "shared.timendo.note.placeholder": { de: "Was sollen wir vorbereiten?", en: "What should we prepare?" },
  "shared.timendo.note.default": {
    de: "Ich interessiere mich für {0} (Artikelnummer {1}).",
    en: "I am interested in {0} (article number {1}).",
  },
  "shared.timendo.submitAppointment": { de: "Termin vereinbaren", en: "Book appointment" },
  "shared.timendo.confirmation.title": { de: "Ihr Termin steht fest", en: "Your appointment is booked" },
  "shared.timendo.confirmation.content": {
    de: "Wir freuen uns auf Sie! Eine Bestätigung ist auf dem Weg in Ihr Postfach.",
    en: "We look forward to seeing you! A confirmation is on its way by e-mail.",
  },
  "shared.timendo.appointment.cancel": { de: "Termin absagen", en: "Cancel appointment" },
  "shared.timendo.cancelationPrompt.question": {
    de: "Termin wirklich absagen?",
    en: "Really cancel your appointment?",
  },
  "shared.timendo.cancelationPrompt.newAppointment": {
    de: "Danach können Sie gleich einen neuen Termin vereinbaren.",
    en: "You can book a new one right afterwards.",
  },
  "shared.timendo.cancelationPrompt.confirm": { de: "Termin absagen", en: "Cancel appointment" },
  "shared.timendo.cancelationPrompt.abort": { de: "Termin behalten", en: "Keep appointment" },
  "shared.timendo.cancelation.title": {
    de: "Ihr Termin am {0} ist abgesagt",
    en: "Your appointment on {0} is cancelled",
  },
  "shared.timendo.cancelation.content": {
    de: "Schade, dass es nicht geklappt hat. Wir haben sicher bald wieder Zeit für Sie.",
    en: "What a pity. We are sure to have time for you again soon.",
  },
  "shared.timendo.cancelation.restart": { de: "Neuen Termin vereinbaren", en: "Book a new appointment" },
  "shared.timendo.cancelation.keepShopping": { de: "Weiter einkaufen", en: "Continue shopping" },
  "shared.timendo.wizard.back": { de: "Zurück", en: "Back" },
  "shared.timendo.footer.title": {
    de: "Lieber persönlich? Rufen Sie uns an:",
    en: "Rather talk to us? Give us a call:",
  },
  "shared.timendo.footer.number": { de: "0800 555 030", en: "0800 555 030" },
  ...Object.fromEntries(eventDescriptions),
  "shared.add.to.calendar.label.outlook": { de: "In Outlook eintragen", en: "Add to Outlook" },
  "shared.add.to.calendar.label.ical": { de: "In Apple Kalender eintragen", en: "Add to Apple Calendar" },
  "shared.add.to.calendar.label.google": { de: "In Google Kalender eintragen", en: "Add to Google Calendar" },
};

/**
 * The keys here are short names for code to refer to, unlike the dotted keys of the screen texts
 * above. Because the object is checked with "satisfies" instead of being annotated, its type keeps
 * exactly these names, and a misspelt one fails to compile. The sentences have no numbered places,
 * so they can be shown as they stand. A new reason needs both languages, and its wording should
 * tell customers what they can do next where there is something, as timeTaken does by asking for
 * another time.
 */
export const appointmentRefusals = {
  notOffered: {
    de: "Diese Beratung bieten wir hier leider nicht an.",
    en: "We are sorry, we don't offer this advice here.",
  },
  timeTaken: {
    de: "Diese Uhrzeit ist leider nicht mehr frei. Bitte wählen Sie eine andere.",
    en: "We are sorry, this time is no longer free. Please choose another.",
  },
  unknownAppointment: {
    de: "Wir finden diesen Termin nicht. Vielleicht ist er schon abgesagt.",
    en: "We can't find this appointment. It may have been cancelled already.",
  },
  email: {
    de: "An diese Adresse können wir keine Bestätigung schicken.",
    en: "We can't send a confirmation to this address.",
  },
} satisfies Texts;

/**
 * The numbers in braces are an agreement with whoever fills in the mail, and both languages must
 * use them in the same order. A booking takes four values, with {2} for the customer's message and
 * {3} for the place to cancel; a cancellation takes only {0} and {1}. The German text writes "Uhr"
 * after {1} itself, so the value has to be the bare time: 14:30 becomes "14:30 Uhr" in German and
 * stays "14:30" in English.
 */
export const appointmentMails = {
  booked: {
    subject: { de: "Ihr Termin steht fest", en: "Your appointment is booked" },
    text: {
      de: "Wir freuen uns auf Sie!\n\n{0}\n{1} Uhr\nIhre Nachricht: {2}\n\nFalls etwas dazwischenkommt, sagen Sie hier ab:\n{3}",
      en: "We look forward to seeing you!\n\n{0}\n{1}\nYour message: {2}\n\nIf something comes up, cancel here:\n{3}",
    },
  },
  cancelled: {
    subject: { de: "Ihr Termin ist abgesagt", en: "Your appointment is cancelled" },
    text: {
      de: "Diesen Termin haben wir gestrichen:\n\n{0}\n{1} Uhr",
      en: "We have cancelled this appointment:\n\n{0}\n{1}",
    },
  },
} satisfies Record<string, MailTexts>;
