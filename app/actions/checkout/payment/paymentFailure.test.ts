import { extendLocale } from "@core/locale/extendLocale";
import { expect, it } from "vitest";
import { orderUnknownText } from "./paymentFailure";

it("names the customer service where a text for an unknown order is missing", () => {
  const service = {
    "mobile.cart.info.text1": "Questions?",
    "mobile.cart.info.phoneText": "0800 1",
    "mobile.cart.info.email": "help@shop.test",
  };
  const text = { "mobile.error.message.orderUnknown": "See your inbox" };
  expect(orderUnknownText(extendLocale({ messages: service }))).toBe("Questions? 0800 1 help@shop.test");
  expect(orderUnknownText(extendLocale({ messages: { ...service, ...text } }))).toBe("See your inbox");
});
