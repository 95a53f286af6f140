/*
 * Supplies the German and English wording for refusals, for cart and order details and for order
 * mails. Fixed sentences are plain pairs, while those that depend on a product, a number, a store
 * or a sum are functions. These return both languages at once, so the choice of language can wait
 * until the text is shown. They insert what they are given and check none of it.
 */
import type { Text } from "./text";

/** Why the back end refuses something that concerns cart, wish list or reservation. */
export const basketRefusals = {
  unknownProduct: { de: "Dieses Produkt führen wir nicht.", en: "We don't carry this product." },
  // Takes the product's name in both languages, not a single string, so that each sentence gets
  // the name in its own language. The name opens the sentence and is inserted unchanged.
  notOrderable: ({ de, en }: Text) => ({
    de: `${de} können Sie derzeit nicht online bestellen.`,
    en: `${en} can't be ordered online at the moment.`,
  }),
  notReservable: ({ de, en }: Text) => ({
    de: `${de} können Sie derzeit nicht reservieren.`,
    en: `${en} can't be reserved at the moment.`,
  }),
  // The limit comes from the caller and is only quoted here: with 5 and a product called "Oslo",
  // the English text is "You can have at most 5 of Oslo."
  tooMany: ({ de, en }: Text, most: number) => ({
    de: `Von ${de} können Sie höchstens ${most} Stück bekommen.`,
    en: `You can have at most ${most} of ${en}.`,
  }),
  wrongQuantity: { de: "Bitte geben Sie eine gültige Menge an.", en: "Please give a valid quantity." },
  notConfigurable: {
    de: "Diese Konfiguration passt nicht zum Produkt.",
    en: "This configuration does not fit the product.",
  },
  noSuchPosition: {
    de: "Dieses Produkt haben Sie inzwischen entfernt.",
    en: "You have removed this product in the meantime.",
  },
  noSuchOption: {
    de: "Diese Lieferart bieten wir für das Produkt nicht an.",
    en: "We don't offer this kind of delivery for the product.",
  },
  unknownStore: { de: "Diese Filiale kennen wir nicht.", en: "We don't know this store." },
  notInStore: {
    de: "In dieser Filiale ist Ihre Auswahl nicht erhältlich.",
    en: "This store does not have what you have chosen.",
  },
  alreadyWished: {
    de: "Dieses Produkt steht schon auf Ihrem Merkzettel.",
    en: "This product is on your wish list already.",
  },
  emptyReservation: {
    de: "Ihre Reservierung enthält keine Produkte.",
    en: "There are no products in your reservation.",
  },
  fieldMissing: { de: "Bitte füllen Sie dieses Feld aus.", en: "Please fill in this field." },
  wrongEmail: { de: "An diese Adresse können wir nicht schreiben.", en: "We can't write to this address." },
  unknownVoucher: { de: "Diesen Gutscheincode kennen wir nicht.", en: "We don't know this voucher code." },
  expiredVoucher: { de: "Dieser Gutschein ist abgelaufen.", en: "This voucher has expired." },
  voucherTwice: {
    de: "Diesen Gutschein haben Sie schon eingegeben.",
    en: "You have entered this voucher already.",
  },
  wrongPin: { de: "Die PIN passt nicht zum Gutschein.", en: "The PIN does not match the voucher." },
  wrongPriceCard: { de: "Diese Kartennummer kennen wir nicht.", en: "We don't know this card number." },
};

/** What the back end writes into carts and orders. */
export const basketTexts = {
  parcel: { de: "Paketversand", en: "Parcel delivery" },
  carrier: { de: "Lieferung per Spedition", en: "Delivery by carrier" },
  byParcel: { de: "per Paket", en: "by parcel" },
  byCarrier: { de: "per Spedition", en: "by carrier" },
  // The trim works on the finished wording, so no space is left at the end when the store's name
  // is missing; "Graz" gives "Abholung Graz" and "Collection Graz". The "never" in the check below
  // this object admits functions that take a string as well as those that take a number, while
  // callers still see each one's own parameters.
  pickup: (store = "") => ({ de: `Abholung ${store}`.trim(), en: `Collection ${store}`.trim() }),
  deliveredIn: (days: number) => ({ de: `in etwa ${days} Werktagen`, en: `in about ${days} working days` }),
  // Zero days has its own wording: 0 gives "ready today", while 3 gives "ready in 3 working days".
  readyIn: (days: number) =>
    days === 0
      ? { de: "heute abholbereit", en: "ready today" }
      : { de: `abholbereit in ${days} Werktagen`, en: `ready in ${days} working days` },
  chargedOnce: { de: "nur einmal pro Bestellung berechnet", en: "charged only once for the order" },
  // The sum arrives as finished text and goes into both languages unchanged, so the caller has to
  // add the currency and format the amount.
  voucherFrom: (sum: string) => ({
    de: `Gilt ab einem Warenwert von ${sum}.`,
    en: `Applies to goods worth ${sum} or more.`,
  }),
  nothingToPay: { de: "Es ist nichts mehr zu bezahlen.", en: "There is nothing left to pay." },
} satisfies Record<string, Text | ((value: never) => Text)>;

/**
 * Orders and reservations differ only in subject and thanks; the labels after them serve both. The
 * German thanks start with a small letter because a German letter runs on after the comma of its
 * greeting, whereas the English ones start a new sentence.
 */
export const orderMailTexts = {
  online: {
    subject: { de: "Ihre Bestellung", en: "Your order" },
    thanks: { de: "vielen Dank für Ihre Bestellung.", en: "Thank you for your order." },
  },
  reservation: {
    subject: { de: "Ihre Reservierung", en: "Your reservation" },
    thanks: {
      de: "wir legen diese Produkte für Sie zurück. Sie bezahlen bei der Abholung.",
      en: "We are putting these products aside for you. You pay when you collect them.",
    },
  },
  greeting: { de: "Guten Tag", en: "Hello" },
  subOrder: { de: "Auftrag", en: "Order" },
  subTotal: { de: "Zwischensumme", en: "Subtotal" },
  deliveryCost: { de: "Lieferkosten", en: "Delivery costs" },
  assemblyCost: { de: "Montagekosten", en: "Assembly costs" },
  paymentCost: { de: "Kosten der Zahlungsart", en: "Payment costs" },
  total: { de: "Gesamtsumme", en: "Total" },
};
