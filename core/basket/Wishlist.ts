import type { ProductRecord } from "@core/product/types";

export interface WishlistAnswer {
  entries: { product: ProductRecord }[];
}

/** The wish list in the store. Until it is loaded only its count is known, after a failure not even that. */
export interface WishlistData {
  entries?: ProductRecord[];
  wishlistItemCount?: number;
}
