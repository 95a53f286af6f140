/*
 * Builds the client that looks up the status of an order by its code and last name.
 */
import type { Config } from "@core/configuration/configuration";
import type { OrderStatusData } from "@core/order/OrderStatusData";
import { pathSegment } from "@core/urls/pathSegment";
import { safeEncode } from "@core/urls/safeEncode";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function orderstatus(config: Config) {
  const api = createApiForEndpoint("/orderstatus", "v3", config);
  return {
    // Order code and last name together act as the credential, and both stand in the address.
    getOrderStatus: async (orderCode: string, lastname: string) =>
      api.get<OrderStatusData>(`/${pathSegment(orderCode)}?lastname=${safeEncode(lastname)}`, {
        hasSecretAddress: true,
      }),
  };
}
