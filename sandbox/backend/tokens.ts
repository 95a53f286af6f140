/*
 * Hands out bearer tokens for three kinds of grant and remembers them in the shop's two maps. The
 * client is checked first, then the grant; a customer gets an access token together with a refresh
 * token, a mere client only the former.
 */
import { randomUUID } from "node:crypto";
import type { Customer } from "@sandbox/data/customers";
import type { TokenRecord } from "@shared/utils/OAuthStorageHandler";
import { type Family, text } from "./endpoints";
import { FailedAnswer } from "./failures";
import { findCustomer, type Shop } from "./shop";

const ACCESS_SECONDS = 60 * 60;
const REFRESH_SECONDS = 30 * 24 * 60 * 60;

export const tokens: Family = ({ plain }) => {
  plain.post<TokenRecord>("/authorizationserver/oauth/token", ({ shop, body }) => {
    // Comes before the switch, so missing client data answers 401 whatever the grant type; the
    // other refusals are 400.
    if (!text(body.client_id) || !text(body.client_secret)) throw failed("invalid_client", 401);

    switch (body.grant_type) {
      case "client_credentials":
        return accessToken(shop);
      case "password": {
        const customer = findCustomer(shop, text(body.username));
        // An unknown customer and a wrong password get the same answer.
        if (!customer || customer.password !== text(body.password)) throw failed("invalid_grant");
        return userTokens(shop, customer);
      }
      case "refresh_token": {
        const token = text(body.refresh_token);
        const grant = shop.refreshTokens.get(token);
        if (!grant?.customer || grant.expiresAt < Date.now()) throw failed("invalid_grant");
        // A refresh token works once: it is deleted before the new pair is made, so using it again
        // ends in invalid_grant.
        shop.refreshTokens.delete(token);
        return userTokens(shop, grant.customer);
      }
      default:
        throw failed("unsupported_grant_type");
    }
  });
};

function accessToken(shop: Shop, customer?: Customer) {
  const token = randomUUID();
  // Dates count in milliseconds, but expires_in tells seconds: 3600 there is 3,600,000 here.
  shop.accessTokens.set(token, { customer, expiresAt: Date.now() + ACCESS_SECONDS * 1000 });
  return { access_token: token, token_type: "bearer", expires_in: ACCESS_SECONDS, scope: "shop" };
}

function userTokens(shop: Shop, customer: Customer) {
  const token = randomUUID();
  shop.refreshTokens.set(token, { customer, expiresAt: Date.now() + REFRESH_SECONDS * 1000 });
  return { ...accessToken(shop, customer), refresh_token: token };
}

function failed(error: string, status = 400) {
  return new FailedAnswer(status, { error });
}
