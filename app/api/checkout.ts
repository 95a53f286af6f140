/*
 * Joins the requests of the checkout, which go to three endpoints of the shop and to the payment
 * service. The record from init is handed back through data. The express calls use the desktop v2
 * address, while doOptileRequest takes whole addresses and passes them to the external client.
 */
import type { CheckoutContent, ProviderRequest } from "@core/checkout/CheckoutContent";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";
import { externalApiUtils } from "./externalApiUtils";

const desktop = { apiVersion: "v2", deviceType: "desktop" } as const;

export function checkout(config: Config) {
  const api = createApiForEndpoint("/checkout", config);
  const session = createApiForEndpoint("/paymentsession", config);
  const express = createApiForEndpoint("/payment/express", config);
  const service = externalApiUtils(config);
  return {
    // Nulls are kept because the record goes back to the back end with data.
    init: () => api.get<CheckoutContent>("init", { keepNulls: true }),
    data: (data: CheckoutContent) => api.post<CheckoutContent>("data", { data }),
    getCheckoutSummary: () => api.get<CheckoutContent>("summary"),
    getOptileExpress: () => session.get("OPTILE_EXPRESS", desktop),
    postOptileExpress: (data: ProviderRequest) => session.post("OPTILE_EXPRESS", { ...desktop, data }),
    // Null for both versions gives the plain address "/payment/express/clearSessionData" and a
    // POST with neither token nor body.
    clearSessionData: () =>
      express.post("clearSessionData", { apiVersion: null, tokenVersion: null, allowNoResponseBody: true }),
    /** The service expects the view in this form, also behind a query. */
    doOptileRequest: <Answer>(url: string, method: "get" | "post", data: object = {}) =>
      method === "get" ? service.get<Answer>(`${url}?view=jsonForms`) : service.post<Answer>(url, { data }),
  };
}
