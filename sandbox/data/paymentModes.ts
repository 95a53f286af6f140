/*
 * Holds the ways to pay and picks those that a country offers. The same way may stand in the list
 * several times, with different providers for different countries, and `onlyIn` keeps these
 * variants apart so that no country sees a code twice. `paymentModesOf` filters by country alone;
 * `onlyFor`, `surcharge` and the age that `isOfAge` checks are left to the caller.
 * `findPaymentMode` searches that filtered list, or the whole list if no country is given.
 */
import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { Text } from "@sandbox/texts/text";
import type { CountryCode } from "./countries";

/**
 * `code` is unique only within one country: "creditcard" stands in the list twice, once with
 * "OPTILE" and once with "WIRECARD". Code that needs the provider must therefore pass the country
 * when it looks up a mode.
 */
export interface SamplePaymentMode extends Pick<PaymentMode, "code" | "pgProvider" | "optileNetworkCode"> {
  name: Text;
  /** The one word on its logo. */
  logo: Text;
  description: Text;
  /**
   * Missing where there is nothing to add, as with "amazonpay", so a reader must allow for none.
   */
  redirectHint?: Text;
  /** In euros. */
  surcharge?: number;
  /** Offered only when all goods reach the customer this way. */
  onlyFor?: "delivery" | "pickup";
  /** Offered only in these countries. */
  onlyIn?: CountryCode[];
}

/** The countries have different providers, so that each of them can be tried. */
const orchestrated: CountryCode[] = ["de", "hr", "hu", "se", "si"];

/**
 * Has no code, unlike `invoice` and `onlineBanking`, because the variants differ in it:
 * "creditcards" in "ch", "creditcard" elsewhere. Between them, the three variants cover each
 * country exactly once.
 */
const card = {
  name: { de: "Kreditkarte", en: "Credit card" },
  logo: { de: "karte", en: "card" },
  description: { de: "Mit allen gängigen Kreditkarten.", en: "With every common credit card." },
};

/**
 * The two variants differ only in provider and countries, and together they cover all nine
 * countries once. A country added to both lists would be offered the invoice twice.
 */
const invoice = {
  code: "invoice",
  name: { de: "Rechnung", en: "Invoice" },
  logo: { de: "rechnung", en: "invoice" },
  description: { de: "Zahlbar 14 Tage nach Erhalt der Ware.", en: "Due 14 days after the goods arrive." },
  redirectHint: { de: "Die Rechnung erhalten Sie mit der Ware.", en: "The invoice comes with the goods." },
};

/**
 * Its two variants leave out "ch", where `findPaymentMode` therefore finds no "trustpay".
 */
const onlineBanking = {
  code: "trustpay",
  name: { de: "Online-Banking", en: "Online banking" },
  logo: { de: "bank", en: "bank" },
  description: {
    de: "Sie bezahlen auf der Seite Ihrer eigenen Bank.",
    en: "You pay on the page of your own bank.",
  },
};

/** In the order in which the shop lists them. */
const paymentModes: SamplePaymentMode[] = [
  {
    ...card,
    code: "creditcard",
    pgProvider: "OPTILE",
    optileNetworkCode: "CREDIT_CARD",
    onlyIn: orchestrated,
  },
  { ...card, code: "creditcard", pgProvider: "WIRECARD", onlyIn: ["at", "cz", "sk"] },
  {
    ...card,
    code: "creditcards",
    redirectHint: {
      de: "Ihre Karte geben Sie nach der Bestellung an.",
      en: "You enter your card after you have ordered.",
    },
    onlyIn: ["ch"],
  },
  { ...invoice, pgProvider: "OPTILE", optileNetworkCode: "OPEN_INVOICE", onlyIn: orchestrated },
  { ...invoice, onlyIn: ["at", "ch", "cz", "sk"] },
  { ...onlineBanking, pgProvider: "OPTILE", optileNetworkCode: "TRUSTPAY", onlyIn: orchestrated },
  { ...onlineBanking, onlyIn: ["at", "cz", "sk"] },
  {
    code: "sofort",
    name: { de: "Direktüberweisung", en: "Instant bank transfer" },
    logo: { de: "direkt", en: "instant" },
    description: {
      de: "Eine Überweisung, die uns sofort erreicht.",
      en: "A transfer that reaches us at once.",
    },
    redirectHint: {
      de: "Nach der Bestellung leiten wir Sie zu Ihrer Bank weiter.",
      en: "After you have ordered, we take you to your bank.",
    },
  },
  {
    code: "directdebit",
    name: { de: "Lastschrift", en: "Direct debit" },
    logo: { de: "konto", en: "debit" },
    description: {
      de: "Wir buchen den Betrag von Ihrem Konto ab.",
      en: "We debit the amount from your account.",
    },
    redirectHint: {
      de: "Nach der Bestellung erlauben Sie die Abbuchung bei unserem Partner.",
      en: "After you have ordered, you allow the debit at our partner.",
    },
    pgProvider: "OPTILE",
    optileNetworkCode: "SEPADD",
    onlyIn: orchestrated,
  },
  {
    code: "instalments",
    name: { de: "Ratenzahlung", en: "Instalments" },
    logo: { de: "raten", en: "monthly" },
    description: {
      de: "In zwölf gleichen Monatsraten über unsere Partnerbank, ohne Zinsen.",
      en: "In twelve equal monthly instalments through our partner bank, free of interest.",
    },
    redirectHint: {
      de: "Nach der Bestellung leiten wir Sie zu unserer Partnerbank weiter.",
      en: "After you have ordered, we take you to our partner bank.",
    },
  },
  {
    code: "ondelivery",
    name: { de: "Zahlung bei Lieferung", en: "Pay on delivery" },
    logo: { de: "bar", en: "cash" },
    description: { de: "Bar oder mit Karte an Ihrer Tür.", en: "In cash or by card at your door." },
    redirectHint: {
      de: "Sie bezahlen bar oder mit Karte, wenn die Ware bei Ihnen ankommt.",
      en: "You pay in cash or by card when the goods arrive.",
    },
    surcharge: 5,
    onlyFor: "delivery",
  },
  {
    code: "oncollection",
    name: { de: "Zahlung bei Abholung", en: "Pay on collection" },
    logo: { de: "filiale", en: "store" },
    description: { de: "An der Kasse der Filiale.", en: "At the till of the store." },
    redirectHint: {
      de: "Sie bezahlen an der Kasse, wenn Sie die Ware abholen.",
      en: "You pay at the till when you collect the goods.",
    },
    onlyFor: "pickup",
  },
  {
    code: "amazonpay",
    name: { de: "Amazon Pay", en: "Amazon Pay" },
    logo: { de: "express", en: "express" },
    description: {
      de: "Mit Adresse und Zahlungsart aus Ihrem Amazon-Konto.",
      en: "With the address and payment method of your Amazon account.",
    },
  },
];

export const banks = [
  { code: "ALPNATW1", name: "Alpenbank" },
  { code: "FLUSDE21", name: "Flussbank" },
  { code: "STADCZP1", name: "Stadtbank" },
];

/**
 * Without `onlyIn`, the optional call gives undefined and `??` turns that into true, so the mode
 * is offered everywhere. A false from `includes` stays false, which `||` would not allow. For "at"
 * this leaves eight modes, with the card through "WIRECARD" and no "directdebit"; for "de" it
 * leaves nine. The order of the list is kept.
 */
export const paymentModesOf = (country: CountryCode) =>
  paymentModes.filter(({ onlyIn }) => onlyIn?.includes(country) ?? true);

/** Only adults may pay by invoice. */
export function isOfAge(birthday: Date): boolean {
  // Compares midnight of the eighteenth birthday, in this machine's time zone, with the present
  // moment, so the birthday itself already counts. Someone born on 29 February comes of age on 1
  // March, since the eighteenth year after a leap year has no such day and `Date` rolls over. The
  // birthday must be a local date, as in `customers.ts`; one made at midnight UTC could fall on
  // the day before.
  return new Date(birthday.getFullYear() + 18, birthday.getMonth(), birthday.getDate()) <= new Date();
}

/** Name and surcharge are the same everywhere; who serves a mode depends on the country. */
export const findPaymentMode = (code?: string, country?: CountryCode) =>
  (country ? paymentModesOf(country) : paymentModes).find((mode) => mode.code === code);
