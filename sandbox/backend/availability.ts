/*
 * Tells what a product is called and how many pieces the stores near a postal code have. Both
 * endpoints find their product through `productOf`, which ends the call when there is none. For
 * the stores, the postal code leads to a place, the place to its near stores, and each of these is
 * joined with its stock of the product.
 */
import type { ProductRecord } from "@core/product/types";
import type { StoreAvailability, StoreAvailabilityAnswer } from "@core/stores/StoreAvailability";
import { findPlace } from "@sandbox/data/places";
import { findProduct, type Product } from "@sandbox/data/products";
import { stockOf } from "@sandbox/data/stock";
import { type Text, textFor } from "@sandbox/texts/text";
import type { Call, Family } from "./endpoints";
import { notFound } from "./failures";
import { type NearStore, storesNear } from "./storeRecord";

/** Products as the shared package asks for them: which stores have one, and what it is called. */
export const availability: Family = ({ v3 }) => {
  v3.get<StoreAvailabilityAnswer>("/products/:code/availability/:postalCode", (call) => {
    const product = productOf(call);
    const place = findPlace(call.country, call.params.postalCode ?? "");
    // A postal code without a place is no error: the online status is still given, with an empty
    // list of stores.
    const stores = place ? storesNear(call.country, place) : [];
    return {
      availabilityStatus: product.availabilityStatus ?? "ONLINEAVAILABLE",
      selfServiceDataList: stores.map((store) => storeAvailability(store, product)),
    };
  });

  v3.get<ProductRecord>("/products/:code", (call) => {
    const { code, name } = productOf(call);
    return { code, name: textFor(call.country, name) };
  });
};

function productOf({ params: { code = "" } }: Call): Product {
  const product = findProduct(code);
  if (!product) throw notFound(`product ${code}`);
  return product;
}

function storeAvailability(store: NearStore, product: Product): StoreAvailability {
  const { country, code, name, street, streetNumber, postalCode, town } = store;
  const { pieces, readyInDays, exhibited } = stockOf(store, product);
  // `trim` drops the space left at the end when a store has no street number.
  const formattedAddress = `${postalCode} ${town}, ${street} ${streetNumber}`.trim();
  // The stock index stops at 2, so 2 and 7 pieces look alike, while `inSubsidiaryStockStatus`
  // keeps the number. `readyInDays` is compared with undefined because 0 is a real answer. The
  // distance is divided by 1000 and rounded: 1499 gives 1, 1500 gives 2.
  return {
    code,
    name,
    restType: "SelfServiceData",
    pointOfService: { code, name, restType: "PointOfService", address: { formattedAddress } },
    inSubsidiaryStockStatus: pieces,
    formattedSubsidiaryStockStatusIndex: Math.min(pieces, 2),
    formattedFloor: exhibited ? textFor(country, exhibited) : "",
    inSubsidiaryReorderTimeIndex: readyInDays,
    selfServiceDeliveryTime: readyInDays === undefined ? "" : textFor(country, readyIn(readyInDays)),
    distance: Math.round(store.distance / 1000),
  };
}

/**
 * 0 days counts as false and reads "today"; 3 gives "in 3 days".
 */
const readyIn = (days: number): Text =>
  days ? { de: `in ${days} Tagen`, en: `in ${days} days` } : { de: "heute", en: "today" };
