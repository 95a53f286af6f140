import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { Text } from "@sandbox/texts/text";

export interface SamplePaymentMode extends Pick<PaymentMode, "code" | "pgProvider" | "optileNetworkCode"> {
  name: Text;
  /** The one word on its logo. */
  logo: Text;
  description: Text;
  redirectHint?: Text;
  /** In euros. */
  surcharge?: number;
  /** Offered only when all goods reach the customer this way. */
  onlyFor?: "delivery" | "pickup";
}

/** In the order in which the shop lists them. */
export const paymentModes: SamplePaymentMode[] = [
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
];

export const findPaymentMode = (code?: string) => paymentModes.find((mode) => mode.code === code);
