import type { Voucher } from "@core/basket/Voucher";
import type { Text } from "@sandbox/texts/text";

/**
 * A "VOUCHER" lowers the price of the goods, and what it does not use is lost. A "COUPON" is a means of payment
 * for the whole order. Amounts are euros.
 */
export interface SampleVoucher extends Pick<Voucher, "code" | "type"> {
  name?: Text;
  worth: { amount: number } | { percent: number };
  /** The smallest subtotal that it applies to. */
  from?: number;
  pin?: string;
  needsPriceCard?: boolean;
  hasExpired?: boolean;
}

/** They never wear out. The letters "VK" make every country's shop ask for a PIN, "PB" for a price card. */
const vouchers: SampleVoucher[] = [
  {
    code: "WELCOME10",
    type: "VOUCHER",
    name: { de: "Willkommensgutschein", en: "Welcome voucher" },
    worth: { amount: 10 },
  },
  {
    code: "SPRING15",
    type: "VOUCHER",
    name: { de: "15 % Frühlingsrabatt", en: "15% spring discount" },
    worth: { percent: 15 },
  },
  {
    code: "HOME100",
    type: "VOUCHER",
    name: { de: "Einrichtungsbonus", en: "Furnishing bonus" },
    worth: { amount: 100 },
    from: 1000,
  },
  { code: "WINTER20", type: "VOUCHER", worth: { amount: 20 }, hasExpired: true },
  {
    code: "TKPB123456789",
    type: "VOUCHER",
    name: { de: "Gutschein zur Preiskarte", en: "Price card voucher" },
    worth: { amount: 50 },
    needsPriceCard: true,
  },
  { code: "GKVK123456789", type: "COUPON", worth: { amount: 25 }, pin: "1234" },
  {
    code: "GKVK987654321",
    type: "COUPON",
    name: { de: "Geschenkkarte", en: "Gift card" },
    worth: { amount: 500 },
    pin: "1234",
  },
];

export function findVoucher(code: string): SampleVoucher | undefined {
  return vouchers.find((voucher) => voucher.code === code.trim().toUpperCase());
}
