import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export interface AddToCartBody {
  productCode?: string;
  quantity: number;
  configuredId?: string;
}

export function cart(config: Config) {
  const api = createApiForEndpoint("/cart", config);
  return {
    addToCart: (data: AddToCartBody) => api.post<object>("addproduct", { data }),
  };
}
