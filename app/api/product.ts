import type { TrackedProduct } from "@app/utils/trackingutils";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export interface ProductData {
  product?: TrackedProduct;
}

export function product(config: Config) {
  const api = createApiForEndpoint("/product", config);
  return { getProduct: (code: string) => api.get<ProductData>(code) };
}
