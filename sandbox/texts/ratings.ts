import type { Texts } from "./text";

/** Ratings of products. */
export const ratings: Texts = {
  "ratings.submit.headline.login": { de: "Wie möchten Sie bewerten?", en: "How would you like to rate?" },
  "ratings.submit.headline.rated": { de: "Ihre Bewertung", en: "Your rating" },
  "shared.ratings.submit.headline.rating": { de: "Produkt bewerten", en: "Rate this product" },
  "shared.ratings.help.rate": {
    de: "Ihre Meinung hilft anderen bei der Auswahl.",
    en: "Your opinion helps others to choose.",
  },
  "shared.ratings.rate": { de: "Bewerten", en: "Rate" },
  "shared.ratings.ratenow": { de: "Jetzt bewerten", en: "Rate now" },
  "shared.ratings.create": { de: "Bewertung abschicken", en: "Send rating" },
  "shared.ratings.thanks": { de: "Danke für Ihre Bewertung!", en: "Thank you for your rating!" },
  "shared.ratings.noratings": {
    de: "Dieses Produkt hat noch keine Bewertung. Seien Sie die oder der Erste!",
    en: "This product has no rating yet. Be the first!",
  },
  "shared.ratings.userratings": { de: "Das sagen andere", en: "What others say" },
  "shared.ratings.ratingValue": { de: "Ihre Sterne", en: "Your stars" },
  "shared.ratings.headline": { de: "Titel", en: "Title" },
  "shared.ratings.message": { de: "Ihre Bewertung", en: "Your rating" },
  "shared.ratings.message.placeholder": {
    de: "Was gefällt Ihnen, was nicht?",
    en: "What do you like, and what not?",
  },
  "shared.ratings.username": { de: "Name", en: "Name" },
  "shared.ratings.username.hint": {
    de: "Dieser Name steht bei Ihrer Bewertung.",
    en: "This name will appear with your rating.",
  },
  "shared.ratings.email": { de: "E-Mail-Adresse", en: "E-mail address" },
  "shared.ratings.email.hint": {
    de: "Ihre E-Mail-Adresse wird nicht veröffentlicht.",
    en: "Your e-mail address will not be published.",
  },
  "shared.ratings.loggedin.text": { de: "Sie bewerten als {0}.", en: "You are rating as {0}." },
  "shared.ratings.loginForm.title": { de: "Anmelden", en: "Log in" },
  "shared.ratings.login.hint.text": { de: "Sie haben ein Konto?", en: "Do you have an account?" },
  "shared.ratings.login.hint.link": { de: "Hier anmelden", en: "Log in here" },
  "shared.ratings.rate.anonymous": { de: "Ohne Anmeldung bewerten", en: "Rate without logging in" },
  "shared.ratings.rate.or.anonymous": {
    de: "oder ohne Anmeldung bewerten",
    en: "or rate without logging in",
  },
  "shared.ratings.subsidiaryBadge": { de: "<b>Bewertung aus der Filiale</b>", en: "<b>Rated in a store</b>" },
  "shared.ratings.date.prefix": { de: "am", en: "on" },
  "shared.ratings.date.format": { de: "DD.MM.YYYY", en: "DD.MM.YYYY" },
  "shared.ratings.deleteLink": { de: "Bewertung löschen", en: "Delete rating" },
  "shared.ratings.deleteTitle": { de: "Bewertung löschen?", en: "Delete your rating?" },
  "shared.ratings.deleteMessage": {
    de: "Ihre Bewertung ist danach für niemanden mehr zu sehen.",
    en: "Nobody will see your rating any more.",
  },
  "shared.ratings.deleteApproveButton": { de: "Löschen", en: "Delete" },
};
