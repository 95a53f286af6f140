import type { Text } from "./text";

/** What the back end says when a step or an order can't go on. */
export const checkoutRefusals = {
  emptyCart: { de: "Ihr Warenkorb ist leer.", en: "Your cart is empty." },
  belowMinimum: {
    de: "Der Mindestbestellwert ist nicht erreicht.",
    en: "The minimum order value is not reached.",
  },
  addressMissing: {
    de: "Bitte geben Sie zuerst Ihre Adresse an.",
    en: "Please give us your address first.",
  },
  addressAbroad: {
    de: "Bitte wählen Sie eine Rechnungs- und eine Lieferadresse in diesem Land, oder legen Sie eine an.",
    en: "Please choose a billing and a delivery address in this country, or add one.",
  },
  phoneMissing: {
    de: "Für die Lieferung brauchen wir Ihre Telefonnummer.",
    en: "We need your phone number for the delivery.",
  },
  modeMissing: {
    de: "Bitte wählen Sie eine der angebotenen Zahlungsarten.",
    en: "Please choose one of the payment methods that we offer.",
  },
  storeMissing: {
    de: "Bitte wählen Sie im Warenkorb die Filiale, in der Sie abholen möchten.",
    en: "Please choose in your cart the store where you want to collect.",
  },
  noPayment: {
    de: "Es ist keine Zahlung offen. Wenn Sie bestellt haben, finden Sie die Bestätigung in Ihrem Postfach.",
    en: "No payment is open. If you have ordered, you will find the confirmation in your inbox.",
  },
} satisfies Record<string, Text>;

/** The page on which a provider takes a payment. */
export const paymentPageTexts = {
  order: { de: "Bestellung", en: "Order" },
  note: {
    de: "Hier stünde die Seite des Zahlungsanbieters. Es fließt kein Geld: Sie entscheiden, wie die Zahlung ausgeht.",
    en: "The payment provider's page would be here. No money moves: you decide how the payment ends.",
  },
  paid: { de: "Bezahlen", en: "Pay" },
  refused: { de: "Abgelehnt werden", en: "Be refused" },
  cancelled: { de: "Abbrechen", en: "Cancel" },
} satisfies Record<string, Text>;
