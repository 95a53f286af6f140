/*
 * Looks up an order by its code and last name, and reads or sets its delivery appointment. The
 * lookup and the setting send these in the body.
 */
import type { Config } from "@core/configuration/configuration";
import type {
  DeliveryProposalsAnswer,
  OrderStatusData,
  OrderStatusLookup,
} from "@core/order/OrderStatusData";
import { pathSegment } from "@core/urls/pathSegment";
import { randomInt } from "es-toolkit";
import { createApiForEndpoint } from "./createApiForEndpoint";

const DEFAULT_PURCHASE_TYPE = "STATIONARY";

export function orderstatus(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    // With orderStatusMock configured, the typed code is replaced where the test back end would
    // not know it.
    getOrderStatus: ({ orderCode, lastname }: OrderStatusLookup) =>
      api.post<OrderStatusData>("orderstatus", {
        data: { orderCode: config.get("orderStatusMock") ? mockCode(orderCode) : orderCode, lastname },
      }),

    // Order code and last name are part of this address, so it is kept out of the site cache's
    // list.
    getDeliveryAppointment: (orderCode: string, lastname: string, purchaseType = DEFAULT_PURCHASE_TYPE) =>
      api.get<DeliveryProposalsAnswer>(
        `deliveryappointment/${[orderCode, lastname, purchaseType].map(pathSegment).join("/")}`,
        { hasSecretAddress: true },
      ),

    setDeliveryAppointment: (
      orderCode: string,
      lastname: string,
      proposalId: string,
      purchaseType = DEFAULT_PURCHASE_TYPE,
    ) =>
      api.post<unknown>("deliveryappointment", { data: { orderCode, lastname, proposalId, purchaseType } }),
  };
}

/** A back end for tests knows the orders 1 to 7. */
function mockCode(typed: string): string | number {
  // The upper bound of randomInt is exclusive, so it yields 1 to 7. A typed "3" stays "3"; "8", ""
  // and "abc" each become a random order.
  return Number(typed) > 0 && Number(typed) < 8 ? typed : randomInt(1, 8);
}
