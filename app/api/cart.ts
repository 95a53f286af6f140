import type { Config } from "@core/configuration/configuration";
import { common } from "./common";
import { createApiForEndpoint } from "./createApiForEndpoint";

export interface AddToCartBody {
  productCode?: string;
  quantity: number;
  configuredId?: string;
}

export function cart(config: Config) {
  const api = createApiForEndpoint("/cart", config);
  return {
    async addToCart(data: AddToCartBody): Promise<object> {
      const token = await common(config).getCSRFToken();
      return api.post("addproduct", { data, token });
    },
  };
}
