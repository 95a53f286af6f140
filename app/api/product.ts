import type { Config } from "@core/configuration/configuration";
import type { TrackedProduct } from "@core/tracking/types";
import { createApiForEndpoint } from "./createApiForEndpoint";

export interface ProductData {
  product?: TrackedProduct;
}

export function product(config: Config) {
  const api = createApiForEndpoint("/product", config);
  return { getProduct: (code: string) => api.get<ProductData>(code) };
}
