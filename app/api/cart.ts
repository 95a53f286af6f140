/*
 * Reads and changes the basket below "/cart"; a change goes out as a writing request, which first
 * fetches a CSRF token, and is typed to resolve with the Basket.
 */
import type { Basket, CartChange, QuantityChange } from "@core/basket/Basket";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** Some codes are valid only with their PIN or with the number of a price card. */
export interface EnteredVoucher {
  code: string;
  pin?: string;
  bonuscardNumber?: string;
}

export function cart(config: Config) {
  const api = createApiForEndpoint("/cart", config);
  return {
    getCart: () => api.get<Basket>("content"),
    // Goes out as a GET, so no token is fetched. Without the option, an answer that has no body
    // would reject.
    clearCart: () => api.get("cleanup", { allowNoResponseBody: true }),
    addToCart: (data: QuantityChange) => api.post<Basket>("addproduct", { data }),
    updateCartEntry: (data: CartChange) => api.post<Basket>("setproduct", { data }),
    addVoucher: (data: EnteredVoucher) => api.post<Basket>("vouchers", { data }),
    removeVoucher: (data: Pick<EnteredVoucher, "code">) => api.del<Basket>("vouchers", { data }),
  };
}
