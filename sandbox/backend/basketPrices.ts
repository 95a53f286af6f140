import type { Costs } from "@core/basket/Basket";
import type { Voucher } from "@core/basket/Voucher";
import type { CountryCode } from "@sandbox/data/countries";
import { charges, localPrice, roundAmount, taxRates, writtenPrice } from "@sandbox/data/prices";
import { pricesOf } from "@sandbox/data/products";
import { stockOf } from "@sandbox/data/stock";
import { findStore, type Store } from "@sandbox/data/stores";
import { findVoucher, type SampleVoucher } from "@sandbox/data/vouchers";
import { basketTexts } from "@sandbox/texts/baskets";
import { textFor } from "@sandbox/texts/text";
import { compact, groupBy, round, sortBy, sumBy } from "es-toolkit";
import type { Position, StoredBasket } from "./baskets";
import { packagesFor } from "./productRecord";

/** Every amount in here is in the country's currency and exact to the cent. */
export interface PricedBasket {
  /** In the order of the basket. */
  lines: Line[];
  /** The same lines, as they reach the customer. */
  shipments: Shipment[];
  costs: Required<Costs>;
}

export interface Line extends Position {
  /** The pieces, or the square metres that the packages cover. */
  quantity: number;
  /** Of one piece or square metre. */
  basePrice: number;
  totalPrice: number;
  /** Of all pieces; 0 unless assembly was chosen. */
  assemblyCost: number;
}

/** What comes by parcel, what comes by carrier, or what is collected in one store. */
export interface Shipment {
  way: "parcel" | "carrier" | "pickup";
  /** Of a pick-up, once it is chosen. */
  store?: Store;
  /** Working days until all of it is there. */
  days: number;
  lines: Line[];
  subTotal: number;
  deliveryCost: number;
  assemblyCost: number;
}

type Contents = Pick<StoredBasket, "positions"> & Partial<Pick<StoredBasket, "voucherCodes" | "paymentCost">>;

export function priceBasket(country: CountryCode, contents: Contents): PricedBasket {
  const { positions, voucherCodes = [], paymentCost = 0 } = contents;
  const lines = positions.map((position) => priceLine(country, position));
  const subTotal = sumOf(lines, "totalPrice");
  const shipments = shipmentsOf(country, lines, subTotal);
  const deliveryCost = sumOf(shipments, "deliveryCost");
  const assemblyCost = sumOf(shipments, "assemblyCost");

  const gross = toCents(subTotal + deliveryCost + assemblyCost + paymentCost);
  const vouchers = redeem(country, voucherCodes, subTotal, gross);
  const grandTotalPrice = toCents(gross - sumOf(vouchers, "appliedAmount"));
  const totalTax = taxIn(country, grandTotalPrice);
  return {
    lines,
    shipments,
    costs: { subTotal, deliveryCost, assemblyCost, paymentCost, vouchers, grandTotalPrice, totalTax },
  };
}

/** Charged once, however much comes that way. */
export function deliveryCostOf(country: CountryCode, way: Shipment["way"], subTotal: number): number {
  if (way === "pickup") return 0;
  if (way === "parcel" && subTotal >= localPrice(country, charges.freeParcelFrom)) return 0;
  return localPrice(country, charges[way]);
}

/** Working days until a store has all pieces of a position; nothing when it can't get them. */
export function daysUntilReady(
  store: Store,
  { product, pieces, configuredId }: Position,
): number | undefined {
  const stock = stockOf(store, product);
  if (stock.readyInDays === undefined) return undefined;
  if (configuredId) return product.deliveryDays;
  // What is priced by area lies there by the pallet.
  const isInStock = stock.pieces >= (product.packageSize ? 1 : pieces);
  return isInStock ? 0 : stock.readyInDays || product.deliveryDays;
}

export function taxIn(country: CountryCode, gross: number): number {
  return roundAmount(country, (gross * taxRates[country]) / (100 + taxRates[country]));
}

export const toCents = (amount: number) => round(amount, 2);

function sumOf<Field extends string>(records: Record<Field, number>[], field: Field): number {
  return toCents(sumBy(records, (record) => record[field]));
}

function priceLine(country: CountryCode, position: Position): Line {
  const { product, pieces, deliveryOption } = position;
  const { price, assemblyCost = 0 } = pricesOf(country, product);
  const area = product.packageSize ? packagesFor(country, product, pieces * product.packageSize) : undefined;
  return {
    ...position,
    quantity: area?.deliveryAmount ?? pieces,
    basePrice: price,
    totalPrice: area?.price ?? toCents(pieces * price),
    assemblyCost: deliveryOption === "deliveryAndAssembly" ? toCents(pieces * assemblyCost) : 0,
  };
}

function shipmentsOf(country: CountryCode, all: Line[], orderValue: number): Shipment[] {
  const groups = groupBy(all, (line) => (wayOf(line) === "pickup" ? `at ${line.storeCode}` : wayOf(line)));
  return Object.values(groups).flatMap((lines) => {
    const [first] = lines;
    if (!first) return [];
    const way = wayOf(first);
    const store = way === "pickup" ? findStore(country, first.storeCode ?? "") : undefined;
    const days = lines.map((line) => (store && daysUntilReady(store, line)) ?? line.product.deliveryDays);
    return {
      way,
      store,
      days: Math.max(...days),
      lines,
      subTotal: sumOf(lines, "totalPrice"),
      deliveryCost: deliveryCostOf(country, way, orderValue),
      assemblyCost: sumOf(lines, "assemblyCost"),
    };
  });
}

const wayOf = ({ deliveryOption, product }: Position): Shipment["way"] =>
  deliveryOption === "selfservice" ? "pickup" : product.shipping;

/** Vouchers lower the price of the goods; coupons then pay for what is left of the whole. */
function redeem(country: CountryCode, codes: string[], subTotal: number, gross: number): Voucher[] {
  const entered = sortBy(compact(codes.map(findVoucher)), [({ type }) => Number(type === "COUPON")]);
  let deducted = 0;
  return entered.map((sample) => {
    const { code, type, name, from = 0 } = sample;
    const voucher = { code, type, name: name && textFor(country, name) };
    const open = toCents((type === "VOUCHER" ? subTotal : gross) - deducted);
    const isTooLittle = subTotal < localPrice(country, from);
    if (isTooLittle || open === 0) {
      const why = isTooLittle
        ? basketTexts.voucherFrom(writtenPrice(country, from))
        : basketTexts.nothingToPay;
      return { ...voucher, voucherApplied: false, appliedAmount: 0, voucherMessage: textFor(country, why) };
    }
    const worth = worthOf(country, sample, subTotal);
    const appliedAmount = Math.min(worth, open);
    deducted += appliedAmount;
    return {
      ...voucher,
      voucherApplied: true,
      appliedAmount,
      overflowAmount: toCents(worth - appliedAmount),
    };
  });
}

function worthOf(country: CountryCode, { worth }: SampleVoucher, subTotal: number): number {
  return "amount" in worth
    ? localPrice(country, worth.amount)
    : roundAmount(country, (subTotal * worth.percent) / 100);
}
