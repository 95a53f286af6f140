/*
 * Answers requests about a single product: its full description, the unsold bargains, stores with
 * their stock, the price of an area and the data sheets as PDF. Routes with a code in their path
 * first go through productOf, which ends the request with a not-found failure if the code is
 * unknown. After that each handler leaves the main work to a shared function and adds only what
 * depends on the call, such as the app, the brand or the position.
 */
import type { DeliveryInfo, OfferIds, ProductAnswer } from "@core/product/received";
import type { StoreWithStock, UnitBasedData } from "@core/product/types";
import type { CountryCode } from "@sandbox/data/countries";
import { type DataSheet, dataSheetsOf } from "@sandbox/data/dataSheets";
import { factsOf } from "@sandbox/data/productFacts";
import { bargains, findProduct, type Product } from "@sandbox/data/products";
import { stockOf } from "@sandbox/data/stock";
import { type Store, storesOf } from "@sandbox/data/stores";
import { writePdf } from "@sandbox/media/pdf";
import { type Text, textFor } from "@sandbox/texts/text";
import type { Call, Family } from "./endpoints";
import { notFound, Refusal } from "./failures";
import { productAnswer } from "./productAnswer";
import { packagesFor } from "./productRecord";
import { asRated } from "./ratingBook";
import { fileAnswer } from "./rawAnswers";
import { storeRecord, storesNear } from "./storeRecord";

/** In square metres. */
const LARGEST_AREA = 500;

/** One product: what it is, where it can be had, what an area of it costs, and its papers. */
export const products: Family = ({ v1, plain }) => {
  v1.get<ProductAnswer>("/product/:code", (call) => {
    const answer = productAnswer(call.country, asRated(call.shop, productOf(call)));
    // This is the same object as in the answer, so what is set on it below is sent. It was built
    // for this call, and the range stays untouched.
    const { product } = answer;
    // Only the app can book advice.
    if (product && !call.isApp) product.consultationShown = false;
    // Search engines look for it in the brand's own shop.
    if (product) product.desktopUrl = product.desktopUrl?.replace("dornvale", call.brand);
    return answer;
  });

  // Sold bargains stay in the range but are no longer offered.
  v1.get<OfferIds>("/product/offerids", () => ({
    offerIds: bargains.filter(({ bargain }) => !bargain?.isSold).map(({ code }) => code),
  }));

  v1.get<DeliveryInfo>("/product/:code/deliveryinfo", (call) => {
    const product = productOf(call);
    const position = { lat: Number(call.query.latitude), lng: Number(call.query.longitude) };
    // A missing or unreadable coordinate becomes NaN, and NaN in either one makes the sum NaN.
    // Then all stores of the country are listed, without a distance from storesNear.
    const isAnywhere = Number.isNaN(position.lat + position.lng);
    const stores = isAnywhere ? storesOf(call.country) : storesNear(call.country, position);
    return { availabilityInfo: stores.map((store) => storeWithStock(store, product)) };
  });

  v1.get<UnitBasedData>("/product/calculateunitbaseddata/:code/:amount", (call) => {
    const product = productOf(call);
    const area = Number(call.params.amount);
    if (!product.packageSize) throw new Refusal([{ message: refusals.soldByThePiece }]);
    // Written as a negation so that NaN is refused too: "many" fails both comparisons, whereas
    // asking for less than 0 or more than the limit would let it pass.
    if (!(area >= 0 && area <= LARGEST_AREA)) throw new Refusal([{ message: refusals.area }]);
    return packagesFor(call.country, product, area);
  });

  plain.get("/medias/datasheets/:code/:file", (call) => {
    const product = productOf(call);
    // The file name is compared with the product's own sheets and never used as a path.
    const sheet = dataSheetsOf(product).find(({ code }) => call.params.file === `${code}.pdf`);
    if (!sheet) throw notFound(`data sheet ${call.params.file}`);
    return fileAnswer("application/pdf", dataSheetFile(call.country, product, sheet));
  });
};

/** The labels in the stores fill a code up with zeros. */
export function productOf({ params: { code = "" } }: Call): Product {
  // "0021010101" finds 21010101. The failure below names the code as it was sent, with its zeros.
  const product = findProduct(code.replace(/^0+/, ""));
  if (!product) throw notFound(`product ${code}`);
  return product;
}

function storeWithStock(store: Store & { distance?: number }, product: Product): StoreWithStock {
  const { pieces, exhibited } = stockOf(store, product);
  // Distances come in metres and go out in whole kilometres: 1499 becomes 1. A store without a
  // distance keeps none.
  return {
    ...storeRecord(store),
    distance: store.distance && Math.round(store.distance / 1000),
    location: exhibited && textFor(store.country, exhibited),
    availableInWarehouse: pieces > 0,
  };
}

function dataSheetFile(country: CountryCode, product: Product, { name, paragraphs }: DataSheet) {
  const text = (text: Text) => textFor(country, text);
  // The sheet starts with name and code, then come its own paragraphs, and after them each group
  // of facts as a heading with a table of two columns.
  return writePdf(text(name), [
    { heading: `${text(product.name)} (${product.code})` },
    ...paragraphs.map((paragraph) => ({ text: text(paragraph) })),
    ...factsOf(product).flatMap((group) => [
      { heading: text(group.name) },
      { rows: group.facts.map((fact): [string, string] => [text(fact.name), text(fact.value)]) },
    ]),
  ]);
}

/**
 * The handlers use these texts only when a request comes in, so they may stand below them. The
 * limit is written into the text from LARGEST_AREA, which keeps message and check in step.
 */
const refusals = {
  soldByThePiece: {
    de: "Dieser Artikel wird nicht nach Fläche verkauft.",
    en: "This article is not sold by area.",
  },
  area: {
    de: `Online können Sie bis zu ${LARGEST_AREA} m² bestellen.`,
    en: `You can order up to ${LARGEST_AREA} m² online.`,
  },
};
