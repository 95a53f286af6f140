/*
 * Holds the shop's legal texts as pages by code: terms, privacy, imprint and the conditions of its
 * offers. Each is made by `textPage` from a title and a list of pairs, a heading followed by its
 * HTML. The texts serve several brands and countries, so they keep placeholders in braces,
 * `{brand}`, `{domain}` and amounts such as `{10 EUR}`, which are filled in only when a page is
 * read. An amount written without braces would show euros to a customer who pays in crowns, which
 * pages.test.ts forbids.
 */
import { type Page, textPage } from "./content";

/**
 * Kept apart from the record because two codes share it. The section numbers are typed into both
 * languages by hand, so a section put in between means renumbering all that follow. Two periods
 * stand side by side in section 5: the 14 days of withdrawal and the 30 days that the shop grants
 * freely. The 30 days are also named on the help page `hilfe-rueckgabe` and on the page `retoure`,
 * so a change has to reach all three. The links use single quotes, which need no escaping inside
 * these double-quoted strings.
 */
const terms = textPage({ de: "Allgemeine Geschäftsbedingungen", en: "Terms and conditions" }, [
  [
    { de: "1. Geltung", en: "1. Scope" },
    {
      de: "<p>Diese Bedingungen gelten für alle Bestellungen im Online-Shop und in der App von {brand}.</p>",
      en: "<p>These terms apply to all orders in the online shop and the app of {brand}.</p>",
    },
  ],
  [
    { de: "2. Bestellung und Vertrag", en: "2. Order and contract" },
    {
      de: "<p>Mit „Zahlungspflichtig bestellen“ geben Sie ein Angebot ab. Der Vertrag kommt zustande, wenn wir die Bestellung bestätigen.</p>",
      en: "<p>With “Place binding order” you make an offer. The contract is concluded when we confirm your order.</p>",
    },
  ],
  [
    { de: "3. Preise und Zahlung", en: "3. Prices and payment" },
    {
      de: "<p>Alle Preise enthalten die Umsatzsteuer. Kosten für Lieferung und Aufbau zeigt der Warenkorb. So können Sie <a href='/helpcenter/code/hilfe-zahlung'>bezahlen</a>.</p>",
      en: "<p>All prices include VAT. Your cart shows the cost of delivery and assembly. This is how you can <a href='/helpcenter/code/hilfe-zahlung'>pay</a>.</p>",
    },
  ],
  [
    { de: "4. Lieferung", en: "4. Delivery" },
    {
      de: "<p>Den Liefertermin vereinbaren wir mit Ihnen. Bis zur vollständigen Bezahlung bleibt die Ware unser Eigentum.</p>",
      en: "<p>We agree on the day of delivery with you. The goods remain ours until they are paid in full.</p>",
    },
  ],
  [
    { de: "5. Widerruf", en: "5. Withdrawal" },
    {
      de: "<p>Sie können binnen 14 Tagen ohne Angabe von Gründen vom Vertrag zurücktreten. Freiwillig geben wir Ihnen <a href='/c/retoure'>30 Tage</a>.</p>",
      en: "<p>You may withdraw within 14 days without giving a reason. We gladly give you <a href='/c/retoure'>30 days</a>.</p>",
    },
  ],
  [
    { de: "6. Gewährleistung", en: "6. Warranty" },
    {
      de: "<p>Es gilt die gesetzliche Gewährleistung von zwei Jahren.</p>",
      en: "<p>The statutory warranty of two years applies.</p>",
    },
  ],
]);

/**
 * The keys are what links and the shop's settings refer to: `/c/agb` leads to `agb`, and
 * pages.test.ts fails when a code named by the settings for terms, privacy, imprint or sale terms
 * has no page. In pages.ts this record is spread after the help pages and before those of
 * service.ts, so a code used twice would silently go to the later one. The phone number and the
 * service mailbox in the imprint also stand on the page `kontakt`, and have to be changed in both
 * places.
 */
export const legalPages: Record<string, Page> = {
  agb: terms,
  // The same page, as the shop in Slovenia calls it.
  pogoji: terms,
  privacy: textPage({ de: "Datenschutz", en: "Privacy" }, [
    [
      { de: "Welche Daten wir verwenden", en: "Which data we use" },
      {
        de: "<p>Für Ihre Bestellung brauchen wir Name, Adresse und eine Möglichkeit, Sie zu erreichen. Zahlungsdaten gehen verschlüsselt an den Zahlungsdienst; wir speichern sie nicht.</p>",
        en: "<p>To handle your order we need your name, your address and a way to reach you. Payment data goes to the payment service in encrypted form; we don't store it.</p>",
      },
    ],
    [
      { de: "Cookies", en: "Cookies" },
      {
        de: "<p>Cookies merken sich Ihren Warenkorb und helfen uns, den Shop besser zu machen.</p>",
        en: "<p>Cookies remember your cart and help us to improve the shop.</p>",
      },
    ],
    [
      { de: "Ihre Rechte", en: "Your rights" },
      {
        de: "<p>Sie können jederzeit erfahren, was wir über Sie gespeichert haben, und es berichtigen oder löschen lassen: <a href='mailto:datenschutz@{domain}'>datenschutz@{domain}</a>.</p>",
        en: "<p>You can ask at any time what we have stored about you, and have it corrected or deleted: <a href='mailto:privacy@{domain}'>privacy@{domain}</a>.</p>",
      },
    ],
  ]),
  impressum: textPage({ de: "Impressum", en: "Imprint" }, [
    [
      { de: "{brand} Möbelhandel GmbH", en: "{brand} Möbelhandel GmbH" },
      {
        de: "<p>Tischlergasse 12<br>4600 Wels, Österreich</p><p>Telefon <a href='tel:+4315550100'>+43 1 555 01 00</a><br>E-Mail <a href='mailto:service@{domain}'>service@{domain}</a></p>",
        en: "<p>Tischlergasse 12<br>4600 Wels, Austria</p><p>Phone <a href='tel:+4315550100'>+43 1 555 01 00</a><br>Email <a href='mailto:service@{domain}'>service@{domain}</a></p>",
      },
    ],
    [
      { de: "Unternehmensgegenstand", en: "Line of business" },
      { de: "<p>Handel mit Möbeln und Einrichtung.</p>", en: "<p>Retail of furniture and furnishings.</p>" },
    ],
  ]),
  newsaktion: textPage({ de: "Bedingungen unserer Aktionen", en: "Terms of our offers" }, [
    [
      { de: "Angebote der Woche", en: "Offers of the week" },
      {
        de: "<p>Gültig, solange der Vorrat reicht, und nicht mit anderen Aktionen oder Gutscheinen kombinierbar. Bereits reduzierte Ware ist ausgenommen.</p>",
        en: "<p>Valid while stocks last, and not to be combined with other offers or vouchers. Goods already reduced are excluded.</p>",
      },
    ],
    [
      { de: "Newsletter-Gutschein", en: "Newsletter voucher" },
      {
        de: "<p>{10 EUR} ab einem Einkauf von {100 EUR}, einmal einlösbar binnen drei Monaten.</p>",
        en: "<p>{10 EUR} off purchases of {100 EUR} or more, to be used once within three months.</p>",
      },
    ],
  ]),
};
