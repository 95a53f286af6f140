/*
 * Puts together the help center: one overview page that holds the shared questions and the contact
 * box, and one text page for each longer answer. Both sets end up in the records of `pages`, where
 * a page is found by its code alone, so a code is an address: the terms in legal.ts link to
 * `/helpcenter/code/hilfe-zahlung`, and renaming that key would break the link. Answers carry
 * their text in German and English side by side. Some facts are told again elsewhere, such as the
 * two to four working days for parcels on the delivery page in service.ts, and have to change
 * together.
 */
import { component, type Page, textPage } from "./content";
import { contactBox, questions } from "./frontPage";

/**
 * Built once and listed under two codes below, so `hilfe` and `faq_overview` are the same object
 * and a change here shows under both. The questions sit inside a tab container, whose `components`
 * is a list even for a single entry, while the contact box stands beside that container in the
 * `top` slot. Both parts come from the front page, so editing them there changes this page too.
 */
const overview: Page = {
  title: { de: "Hilfe und Service", en: "Help and service" },
  slots: {
    top: [component("CmsFaqTabContainer", { components: [questions] }), contactBox],
  },
};

/** The help center: answers to what customers ask most. */
export const helpPages: Record<string, Page> = {
  hilfe: overview,
  // The name that the contact center knows it by.
  faq_overview: overview,
  "hilfe-lieferung": textPage(
    { de: "Wie kommen meine Möbel nach Hause?", en: "How does my furniture get home?" },
    [
      [
        { de: "Pakete", en: "Parcels" },
        {
          de: "<p>Was in ein Paket passt, ist in zwei bis vier Werktagen bei Ihnen.</p>",
          en: "<p>What fits into a parcel is with you in two to four working days.</p>",
        },
      ],
      [
        { de: "Große Möbel", en: "Large furniture" },
        {
          de: "<p>Unsere Spedition ruft Sie an, vereinbart einen Tag und trägt alles bis ins Zimmer. Auf Wunsch <a href='/c/aufbau'>bauen wir auf</a> und nehmen die Verpackung mit.</p>",
          en: "<p>Our carriers call you, agree on a day and carry everything to your room. If you like, <a href='/c/aufbau'>we assemble it</a> and take the packaging away.</p>",
        },
      ],
    ],
  ),
  "hilfe-aufbau": textPage(
    { de: "Bauen Sie die Möbel auch auf?", en: "Do you assemble the furniture too?" },
    [
      [
        { de: "Ja, gern", en: "Yes, gladly" },
        {
          de: "<p>Wählen Sie im Warenkorb „Lieferung mit Aufbau“. Der Preis steht beim Möbelstück. Mehr dazu unter <a href='/c/aufbau'>Aufbau und Montage</a>.</p>",
          en: "<p>Choose “delivery with assembly” in your cart. The price is shown with the piece. Read more about <a href='/c/aufbau'>assembly</a>.</p>",
        },
      ],
    ],
  ),
  "hilfe-rueckgabe": textPage(
    { de: "Kann ich zurückgeben, was nicht passt?", en: "Can I return what doesn't fit?" },
    [
      [
        { de: "30 Tage Zeit", en: "You have 30 days" },
        {
          de: "<p>Bringen Sie Ihren Einkauf in eine <a href='/subsidiaries'>Filiale</a> oder lassen Sie ihn abholen. Nach Maß gefertigte Möbel können wir nicht zurücknehmen.</p>",
          en: "<p>Bring your purchase to a <a href='/subsidiaries'>store</a> or have it collected. We can't take back furniture that was made to measure.</p>",
        },
      ],
    ],
  ),
  "hilfe-zahlung": textPage({ de: "Wie kann ich bezahlen?", en: "How can I pay?" }, [
    [
      { de: "Online", en: "Online" },
      {
        de: "<p>Mit Kreditkarte, auf Rechnung, in Raten oder per Sofortüberweisung.</p>",
        en: "<p>By credit card, on invoice, in instalments or by instant transfer.</p>",
      },
    ],
    [
      { de: "In der Filiale", en: "In a store" },
      {
        de: "<p>Bar, mit Karte oder mit Ihrem <a href='/voucher'>Gutschein</a>.</p>",
        en: "<p>In cash, by card or with your <a href='/voucher'>voucher</a>.</p>",
      },
    ],
  ]),
  "hilfe-reservierung": textPage(
    { de: "Wie reserviere ich in der Filiale?", en: "How do I reserve in a store?" },
    [
      [
        { de: "In zwei Schritten", en: "In two steps" },
        {
          de: "<ol><li>Tippen Sie beim Möbelstück auf „Reservieren“.</li><li>Wählen Sie Ihre Filiale. Dort halten wir es zwei Tage für Sie bereit.</li></ol>",
          en: "<ol><li>Tap “Reserve” next to the piece.</li><li>Choose your store. We keep it there for you for two days.</li></ol>",
        },
      ],
    ],
  ),
};
