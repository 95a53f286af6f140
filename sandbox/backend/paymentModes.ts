/*
 * Answers which payment modes a country offers, as a list or one by one, with names, hints and
 * costs put into the country's language and prices.
 */
import type { PaymentMode, PaymentModesAnswer } from "@core/checkout/PaymentMode";
import type { CountryCode } from "@sandbox/data/countries";
import { findPaymentMode, paymentModesOf, type SamplePaymentMode } from "@sandbox/data/paymentModes";
import { localPrice } from "@sandbox/data/prices";
import { textFor } from "@sandbox/texts/text";
import type { Family } from "./endpoints";
import { notFound } from "./failures";

export const paymentModes: Family = ({ v3 }) => {
  // Both addresses give the same answer; what differs by device is decided by the call itself.
  for (const path of ["/paymentModes", "/paymentModes/getForDeviceType"]) {
    v3.get<PaymentModesAnswer>(path, (call) => ({
      paymentModes: paymentModesOf(call.country)
        .filter(({ code }) => code !== "amazonpay" || !call.isApp)
        .map((mode) => modeRecord(call.country, mode)),
    }));
  }

  // Looks up by code and country only, so the app can still read a mode that its list leaves out.
  v3.get<PaymentMode>("/paymentModes/:code", ({ country, params }) => {
    const mode = findPaymentMode(params.code, country);
    if (!mode) throw notFound(`payment mode ${params.code}`);
    return modeRecord(country, mode);
  });
};

function modeRecord(country: CountryCode, mode: SamplePaymentMode): PaymentMode {
  // A mode without a surcharge gets no cost at all rather than a cost of zero.
  const { code, pgProvider, optileNetworkCode, redirectHint, surcharge } = mode;
  return {
    code,
    active: true,
    name: textFor(country, mode.name),
    description: textFor(country, mode.description),
    logo: { hashCode: `payment-${textFor(country, mode.logo)}-180x54`, maxWidth: 180, maxHeight: 54 },
    pgProvider,
    optileNetworkCode,
    redirectHint: redirectHint && textFor(country, redirectHint),
    paymentCost: surcharge ? { value: localPrice(country, surcharge) } : undefined,
  };
}
