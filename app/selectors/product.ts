import type { RootState } from "@app/reducer/reducers";
import { getProductDetailsFromListingProduct } from "@app/utils/convertProductRecord";
import { isCampaign } from "@app/utils/convertProducts";
import { getProductCodeFromUrlParam } from "@core/product/productCode";
import type { ListingItem, ListingProduct, ProductData, UnitBasedData } from "@core/product/types";
import type { Failure } from "@core/requests/outcome";
import type { RouteMatch } from "@core/router/matchPath";
import { createSelector } from "reselect";

/** Of a screen whose route has the parameter `productUrlParam`. */
interface ProductRoute {
  match: Pick<RouteMatch, "params">;
}

export interface ProductState {
  productData: ProductData | null;
  productLoading: boolean;
  productError?: Failure | null;
}

interface StateWithListing {
  productlisting: { listingData?: { productPages?: { products: ListingItem[] }[][] } };
}

const codeOf = ({ match }: ProductRoute) => getProductCodeFromUrlParam(match.params.productUrlParam);

export function productStateSelector({ product }: RootState, route: ProductRoute) {
  const code = codeOf(route);
  return code ? product.productStates[code] : undefined;
}

export function productFromListingSelector({ productlisting }: StateWithListing, route: ProductRoute) {
  const code = codeOf(route);
  const rows = productlisting.listingData?.productPages?.flat() ?? [];
  return rows
    .flatMap(({ products }) => products)
    .find((item): item is ListingProduct => !isCampaign(item) && item.code === code);
}

/**
 * The route's product; until it is there, what its tile in the listing knows. The tile also hides a failure, so
 * a screen reads that from `productStateSelector` or from the outcome of its request.
 */
export function makeProductStateByProductCodeSelector() {
  return createSelector(
    productStateSelector,
    productFromListingSelector,
    (entry, tile): ProductState | undefined =>
      tile && !entry?.productData
        ? { productData: getProductDetailsFromListingProduct(tile), productLoading: true }
        : entry,
  );
}

/** By the product's own code, which an address may write in another way. */
export function cmsDeliveryStateSelector({ product }: RootState, productCode: string) {
  return product.cmsDeliveryStates[productCode];
}

/** What may be booked: the last calculation only while it is that of this product and this area. */
export function calculationSelector(
  { product }: RootState,
  productCode: string,
  neededAmount: string,
): UnitBasedData | undefined {
  const calculation = product.calculatedUnitBasedData;
  const isAsked = calculation.productCode === productCode && calculation.neededAmount === neededAmount;
  return isAsked && !product.calculatedUnitBasedDataLoading ? calculation : undefined;
}

/** A product is on its way into cart, wish list or reservation, also from a dialog in front of the screen. */
export const isAddingSelector = ({ cart, wishlist, reservation }: RootState) =>
  cart.addToCartLoading || wishlist.addToWishlistLoading || reservation.addToReservationLoading;
