/*
 * Derives a month's reduced articles from the product range alone, with nothing stored per month.
 * The products that qualify are picked out once, when the module loads, and the month then selects
 * evenly spaced places among them. The routes translate the caller's month, and prices and texts
 * are put into the terms of the caller's country last.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import type { MonthlyOffer, OfferMonth, TarifoPeriod } from "@core/tarifo/types";
import type { CountryCode } from "@sandbox/data/countries";
import { localPrice } from "@sandbox/data/prices";
import { type Product, products } from "@sandbox/data/products";
import { textFor } from "@sandbox/texts/text";
import { uniqBy } from "es-toolkit";
import type { Family } from "./endpoints";
import { pictureRecord } from "./productRecord";

const OFFERS_A_MONTH = 4;
const CARD_HOLDERS_PAY = 0.8;

const candidates = uniqBy(
  products.filter(
    ({ bargain, availabilityStatus, oldPrice }) => !bargain && !availabilityStatus && !oldPrice,
  ),
  ({ model }) => model,
);

/** What holders of a price card get for less, month by month. */
export const monthlyOffers: Family = ({ v1 }) => {
  v1.get<TarifoPeriod>("/tfc/current", () => {
    const { year, month } = thisMonth();
    // The fifteenth at midnight UTC falls in the same month in every time zone.
    const middle = (of: number) => new Date(Date.UTC(of, month, 15)).toISOString();
    return { start: middle(year), end: middle(year + 1) };
  });

  // Callers count months from 1, `offersOf` from 0. Without a month, undefined lets the default of
  // `offersOf` step in.
  v1.get<{ offers?: MonthlyOffer[] }>("/tfc/offers", ({ country, query }) => ({
    offers: offersOf(country, query.month ? Number(query.month) - 1 : undefined),
  }));
};

/** The same every year; `month` counts from 0. An offer's `pk` is the code of its article. */
export function offersOf(country: CountryCode, month = thisMonth().month): MonthlyOffer[] {
  // Far apart in the range, so that they are different kinds of things.
  const step = Math.floor(candidates.length / OFFERS_A_MONTH);
  // With 50 candidates the step is 12, so month 2 takes places 2, 14, 26 and 38. The cut drops a
  // fifth match, such as place 48 in month 0. A month that is not below the step finds nothing.
  return candidates
    .filter((_, place) => place % step === month)
    .slice(0, OFFERS_A_MONTH)
    .map((product) => offerOf(country, product));
}

function offerOf(country: CountryCode, product: Product): MonthlyOffer {
  const name = textFor(country, product.name);
  return {
    pk: product.code,
    title: escapeHtml(name),
    description: textFor(country, product.description),
    originalPrice: localPrice(country, product.price),
    offerPrice: localPrice(country, Math.floor(product.price * CARD_HOLDERS_PAY)),
    numberOfAsterisks: 2,
    mainPicture: { ...pictureRecord(product.picture, name), maxWidth: 640, maxHeight: 480 },
  };
}

function thisMonth(): OfferMonth {
  const today = new Date();
  return { year: today.getFullYear(), month: today.getMonth() };
}
