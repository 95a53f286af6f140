import type { Basket } from "@core/basket/Basket";
import type { ReservationShopAnswer, ReservationShopDetails } from "@core/basket/Reservation";
import type { WishlistAnswer } from "@core/basket/Wishlist";
import type { Config } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import { byDistance } from "@core/stores/byDistance";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { convertProduct } from "./convertProductRecord";
import { convertDistance } from "./subsidiaryutils";

/** Either basket without the positions that the back end has taken out. */
export function convertReservationProducts(config: Config, basket: Basket): Basket {
  const entries = basket.entries
    ?.filter(({ removed }) => !removed)
    .map((entry) => ({ ...entry, product: convertProduct(config, entry.product) }));
  return { ...basket, ...(entries && { entries }) };
}

/** The same, and the stores for pick-up with their distance in kilometres. */
export function createCartObject(config: Config, answer: Basket): Basket {
  const cart = convertReservationProducts(config, answer);
  for (const { subsidiaries = [] } of cart.entries ?? []) convertDistance(subsidiaries);
  return cart;
}

export function convertWishlistProducts(config: Config, entries: WishlistAnswer["entries"]): ProductRecord[] {
  return entries.map(({ product }) => convertProduct(config, product));
}

/** The nearest first, with their distance in kilometres. */
export function convertReservationShops(answer: SubsidiaryAvailability[]): SubsidiaryAvailability[] {
  // An envelope without data stands in for its payload.
  const rows = Array.isArray(answer) ? [...answer] : [];
  rows.sort((one, other) => byDistance(one.subsidiary, other.subsidiary));
  convertDistance(rows.map(({ subsidiary }) => subsidiary));
  return rows;
}

export function convertShopDetails({
  subsidiary,
  entries = [],
}: ReservationShopAnswer): ReservationShopDetails {
  return {
    shopCode: subsidiary.code,
    shopName: subsidiary.name,
    shopAddressStreet: subsidiary.address.street,
    availableProductsInShop: entries
      .filter(({ available }) => available)
      .map(({ productCode }) => productCode),
  };
}
