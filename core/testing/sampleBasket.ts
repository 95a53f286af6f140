/*
 * Builds products, entries and baskets with fixed amounts for tests; `fields` is spread last, so
 * it replaces any default.
 */
import type { Basket, CartEntry } from "@core/basket/Basket";
import type { ProductRecord } from "@core/product/types";

/** A product that can be bought for 100. */
export function sampleProduct(code: string, fields?: Partial<ProductRecord>): ProductRecord {
  return {
    code,
    name: `Product ${code}`,
    price: { current: 100, showPrice: true },
    basketShown: true,
    ...fields,
  };
}

export function sampleEntry(product: ProductRecord, fields?: Partial<CartEntry>): CartEntry {
  return { product, quantity: 1, totalPrice: 100, ...fields };
}

/**
 * Nothing is added up: two entries of 100 still give a `subTotal` of 100 unless `fields` says
 * otherwise.
 */
export function sampleBasket(entries: CartEntry[], fields?: Partial<Basket>): Basket {
  return { code: "cart-1", entries, subTotal: 100, grandTotalPrice: 100, totalTax: 20, ...fields };
}
