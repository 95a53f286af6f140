/*
 * Reads and changes the wishlist. Both changes are POSTs that name the product in the path and
 * send no data.
 */
import type { WishlistAnswer } from "@core/basket/Wishlist";
import type { Config } from "@core/configuration/configuration";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function wishlist(config: Config) {
  const api = createApiForEndpoint("/wishlist", config);
  return {
    getWishlist: () => api.get<WishlistAnswer>("get"),
    addToWishlist: (productCode: string) => api.post<WishlistAnswer>(`add/${pathSegment(productCode)}`),
    // Declares no `WishlistAnswer`, unlike adding, so callers can't rely on its type for the
    // remaining list.
    removeWishlistEntry: (productCode: string) => api.post(`remove/${pathSegment(productCode)}`),
  };
}
