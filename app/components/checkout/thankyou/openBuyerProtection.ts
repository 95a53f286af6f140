/*
 * Opens the seal provider's page with the details of an order. A browser posts them to a new
 * window through a hidden form, while the native app puts them into the query of the address. Both
 * ways share the same values.
 */
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { openInNewWindow } from "@core/urls/openInNewWindow";
import { safeEncode } from "@core/urls/safeEncode";

/** The seal provider's own names; it knows the others by our codes. */
const paymentTypes: Record<string, string> = {
  CREDITCARD: "CREDIT_CARD",
  CREDITCARDS: "CREDIT_CARDS",
  SOFORT: "DIRECT_E_BANKING",
};

export function openBuyerProtection(config: Config, order: Partial<CheckoutOrder>) {
  const address = `${config.get("trustedShopUrl")}/shop/protection.php?timestamp=${Date.now()}`;
  // The table's keys are in upper case: "sofort" becomes "SOFORT" and then "DIRECT_E_BANKING",
  // while "invoice" has no entry and goes out as "INVOICE".
  const paymentCode = order.paymentInfo?.paymentCode?.toUpperCase() ?? "";
  const email = order.paymentAddress?.email;
  const buyer = { shop_id: config.get("trustedShopId"), email };
  const payment = {
    amount: order.totalPrice,
    curr: config.get("currency"),
    paymentType: paymentTypes[paymentCode] ?? paymentCode,
  };

  if (!environment().isNative) {
    return postInNewWindow(address, {
      _charset_: "",
      ...buyer,
      ...payment,
      kdnr: email,
      ordernr: order.code,
    });
  }
  // Empty values add no pair, and neither does an amount of 0.
  const query = Object.entries({ ...buyer, kdnr: email, ...payment, ordernr: order.code }).flatMap(
    ([name, value]) => (value ? `${name}=${safeEncode(value)}` : []),
  );
  // The address already has its question mark, before the timestamp, so each pair follows an
  // ampersand.
  void openInNewWindow([address, ...query].join("&"));
}

function postInNewWindow(action: string, fields: Record<string, string | number | undefined>) {
  const form = Object.assign(document.createElement("form"), { method: "post", target: "_blank", action });
  // Without the default, a missing value would be sent as the text "undefined".
  for (const [name, value = ""] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement("input"), { type: "hidden", name, value }));
  }
  // A form is submitted only while it is part of the document.
  document.body.append(form);
  form.submit();
}
