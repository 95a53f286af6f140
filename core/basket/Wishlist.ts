import type { ProductRecord } from "@core/product/types";

export interface WishlistAnswer {
  entries: { product: ProductRecord }[];
}

export interface Wishlist {
  entries: ProductRecord[];
}

/** The wish list in the store. Until it is loaded only its count is known, after a failure not even that. */
export type WishlistData = Partial<Wishlist> & { wishlistItemCount?: number };
