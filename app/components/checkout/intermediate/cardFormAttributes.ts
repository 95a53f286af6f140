/*
 * Builds the attributes of the card form's element from the shop's configuration and the query of
 * the payment start's address. Two tables pair attributes with query parameters, and the
 * environment decides whether the second one is used. A new parameter needs just a new entry in
 * one of them.
 */
import { parseUrlQuery } from "@app/utils/linkutils";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { mapValues } from "es-toolkit";

/** Attribute to the query parameter that holds its value. */
const orderData = {
  "data-merchant-spec1": "merchant_spec1",
  "data-order-id": "orderid",
  "data-amount": "amount",
  "data-currency": "currency",
  "data-description": "description",
  "data-customer-firstname": "firstname",
  "data-customer-lastname": "lastname",
  "data-customer-email": "email",
  "data-customer-phone": "phone",
  "data-customer-birthdate": "birthdate",
  "data-customer-addressline": "addressline",
  "data-customer-zipcode": "zipcode",
  "data-customer-city": "city",
  "data-customer-country": "country",
  "data-billing-address": "show_billing_address",
  "data-billing-addressline": "billing_addressline",
  "data-billing-zipcode": "billing_zipcode",
  "data-billing-city": "billing_city",
  "data-billing-country": "billing_country",
  "data-locale": "locale",
};

/** They would lead the phone app away from its own page. */
const waysBack = { "data-failure-url": "failureurl", "data-success-url": "successurl" };

/** What the card provider's script reads from its element. */
export function cardFormAttributes(config: Config, redirectUrl = ""): Record<string, string | undefined> {
  // Without a `redirectUrl` an empty string is parsed, and the configured attributes are still
  // returned.
  const query = parseUrlQuery(redirectUrl, undefined, true);
  const parameters: Record<string, string> = environment().isNative
    ? orderData
    : { ...orderData, ...waysBack };
  // `mapValues` keeps the attribute names and swaps each parameter name for its value: with
  // `orderid=4711`, "data-order-id": "orderid" becomes "data-order-id": "4711". A parameter the
  // query lacks gives undefined, and React then leaves the attribute out.
  return {
    type: "text",
    "data-company": config.get("gpn.company"),
    "data-merchant-id": config.get("gpn.merchantId"),
    "data-logo": `${config.get("gpn.imageUrl")}${config.get("gpn.logoPath")}`,
    "data-skip-customerinfo": "true",
    "data-auto-open": "true",
    "data-page-container": ".payment-form",
    ...mapValues(parameters, (name) => query?.[name]),
  };
}
