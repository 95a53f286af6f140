/*
 * Starts a product configurator by posting the device type and product code to the init path; the
 * answer is typed as its start data.
 */
import type { Config } from "@core/configuration/configuration";
import type { ConfiguratorStart } from "@core/product/configurator";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function configurator(config: Config) {
  const api = createApiForEndpoint("/products/configuration", "v3", config);
  return {
    initConfigurator: (deviceType: string, productCode: string) =>
      api.post<ConfiguratorStart>("/init", { data: { deviceType, productCode } }),
  };
}
