import type { Text } from "./text";

/** What the back end itself writes into orders and their papers. */
export const orderTexts = {
  documents: {
    confirmation: { de: "Auftragsbestätigung", en: "Order confirmation" },
    invoice: { de: "Rechnung", en: "Invoice" },
    receipt: { de: "Kassenbon", en: "Receipt" },
  },
  voucher: { de: "Gutschein", en: "Voucher" },
  taxIncluded: { de: "Darin enthaltene MwSt.", en: "VAT included" },
  notPaidYet: { de: "Noch nicht bezahlt", en: "Not paid yet" },
} satisfies Record<string, Text | Record<string, Text>>;

/** Ways to pay in a store, which the checkout does not offer. */
export const tillPayments: Record<string, Text | undefined> = {
  cash: { de: "Barzahlung", en: "Cash" },
  tillcard: { de: "Kartenzahlung", en: "Card" },
};
