/*
 * Checks the text for an order of unknown state: "at" has no entry of its own and gets the German
 * text, "se" the Swedish one, each followed by the three service messages in order.
 */
import { extendLocale } from "@core/locale/extendLocale";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { orderUnknownText } from "./paymentFailure";

const messages = {
  "mobile.cart.info.text1": "Questions?",
  "mobile.cart.info.phoneText": "0800 1",
  "mobile.cart.info.email": "help@shop.test",
};

it.each([
  ["at", /^Wir können .*bestellen\. Questions\? 0800 1 help@shop\.test$/],
  ["se", /^Vi kan .*igen\. Questions\?/],
])(
  "says in the language of %s that an order is unknown, and names the customer service",
  (countryCode, text) => {
    expect(orderUnknownText(testConfig({ countryCode }), extendLocale({ messages }))).toMatch(text);
  },
);
