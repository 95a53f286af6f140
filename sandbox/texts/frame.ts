import type { Texts } from "./text";

/** Header, menu, footer, start page, and the pages that stand in for others. */
export const frame: Texts = {
  "cookie.bar.text": {
    de: "Wir verwenden Cookies, damit Sie bequem einkaufen können. <a href='/c/privacy'>Mehr dazu</a>",
    en: "We use cookies to make your shopping easy. <a href='/c/privacy'>Learn more</a>",
  },
  "header.menu": { de: "Menü", en: "Menu" },
  "header.search": { de: "Suche", en: "Search" },
  "header.deletecache": { de: "Seite neu aufbauen lassen", en: "Have this page rebuilt" },
  "error.404.headLine1": { de: "Hier steht leider kein Möbelstück", en: "There is no furniture here" },
  "error.404.headLine2": {
    de: "Diese Seite gibt es nicht (mehr).",
    en: "This page doesn't exist (any more).",
  },
  "error.404.subHeader": { de: "Vielleicht werden Sie hier fündig:", en: "Maybe one of these helps:" },
  "error.404.assortment": { de: "Alle Produkte", en: "All products" },
  "error.404.subsidiaries": { de: "Unsere Filialen", en: "Our stores" },
  "error.404.homepage": { de: "Zur Startseite", en: "To the home page" },
  "error.404.products": { de: "Wohnideen entdecken", en: "Discover ideas for your home" },
  "error.404.tarifo": { de: "Filialen in Ihrer Nähe", en: "Stores near you" },
  "error.404.schnaeppchen": { de: "Zu den Schnäppchen", en: "To the bargains" },
  "error.404.service": { de: "Fragen und Antworten", en: "Questions and answers" },
  "error.500.headLine1": { de: "Wir sind in Kürze wieder da!", en: "We'll be back soon!" },
  "error.500.subHeader1": {
    de: "Wir nehmen aktuell Wartungsarbeiten am Server vor.",
    en: "We are doing some work on our server.",
  },
  "error.500.subHeader2": {
    de: "Bitte probieren Sie es in ein paar Minuten noch einmal.",
    en: "Please try again in a few minutes.",
  },
  "footer.imprint": { de: "Impressum", en: "Imprint" },
  "footer.agb": { de: "AGB", en: "Terms and conditions" },
  "footer.privacy": { de: "Datenschutz", en: "Privacy" },
  "footer.newsletter": { de: "Newsletter", en: "Newsletter" },
  "footer.saleterms": { de: "Aktionsbedingungen", en: "Terms of our offers" },
  "footer.desktop": { de: "Zur Desktop-Ansicht", en: "Desktop version" },
  "footer.newsletter.registration": { de: "Zum Newsletter anmelden", en: "Subscribe to our newsletter" },
  "footer.socialmedia.more": { de: "Noch mehr Wohnideen", en: "More ideas for your home" },
  "frontpage.categories.title": { de: "Unser Sortiment", en: "Our range" },
  "mainmenu.entry.start": { de: "Startseite", en: "Home" },
  "mainmenu.entry.themes": { de: "Themenwelten", en: "Themes" },
  "mainmenu.entry.inspiration": { de: "Inspiration", en: "Inspiration" },
  "mainmenu.entry.restaurant": { de: "Restaurant", en: "Restaurant" },
  "navigation.categoryNavigation.allProducts": { de: "Alle Produkte", en: "All products" },
};
