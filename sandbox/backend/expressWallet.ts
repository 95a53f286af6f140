/*
 * Keeps the express wallet's session in the caller's checkout and decides what the payment pages
 * may do with it. Logging in stores the session, later calls read the chosen instrument through
 * it, and leaving clears it. Whatever needs the wallet goes through walletOf, so a call without a
 * login is refused there.
 */
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { walletInstruments } from "@sandbox/data/wallet";
import { findSession } from "@sandbox/outside/payment/sessions";
import { walletScriptAddress } from "@sandbox/outside/payment/wallet";
import { providerRefusals } from "@sandbox/texts/paymentProviders";
import { refuse } from "./baskets";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { headersAnswer } from "./rawAnswers";
import { checkoutOf, choosePayment } from "./storedCheckout";

const SESSION = "/paymentsession/OPTILE_EXPRESS";

/** The back end's side of a login at the express wallet. */
export const expressWallet: Family = ({ v2, plain }) => {
  v2.post(SESSION, (call) => {
    const parameters = Array.isArray(call.body.parameters) ? call.body.parameters.map(record) : [];
    const reference = parameters.find(({ name }) => name === "amazonOrderReferenceId")?.value;
    checkoutOf(call).wallet = {
      session: findSession(text(reference)) ?? refuse(providerRefusals.noWalletSession),
    };
  });

  // The instrument itself is thrown away: the call only succeeds or is refused, depending on
  // whether one has been chosen.
  v2.get(SESSION, (call) => void instrumentOf(call));

  plain.post("/payment/express/clearSessionData", (call) => {
    leaveWallet(call);
    return headersAnswer({});
  });
};

/** Only who can use the wallet gets its script. Its login leads from page to page, which the app can't follow. */
export function walletContentOf(call: Call): CheckoutContent {
  if (call.customer || call.isApp) return {};
  return {
    amazonAddress: checkoutOf(call).wallet?.addresses,
    amazonPayData: {
      scriptSource: walletScriptAddress(call.country),
      clientId: "sandbox-client",
      merchantId: "SANDBOX",
      button: { type: "PwA", scope: "profile payments:widget payments:shipping_address" },
    },
  };
}

/**
 * For callers that can't go on without a wallet. walletContentOf reads the field itself, since
 * before the login a missing wallet is normal.
 */
export const walletOf = (call: Call) => checkoutOf(call).wallet ?? refuse(providerRefusals.noWalletSession);

export function leaveWallet(call: Call) {
  const checkout = checkoutOf(call);
  checkout.wallet = undefined;
  // Another payment method stays chosen; "amazonpay" can't, because it would point to a wallet
  // that is gone.
  if (checkout.paymentCode === "amazonpay") choosePayment(call, undefined);
}

/** As the provider would, when the payment starts. */
export function refuseInstrument(call: Call) {
  // This already refuses when no instrument is chosen. An instrument with a refusal of its own
  // passes those codes on, and they become the data of an answer in the envelope.
  const { refusal } = instrumentOf(call);
  if (refusal) throw new Refusal([{ message: providerRefusals.instrumentRefused }], refusal);
}

function instrumentOf(call: Call) {
  // An unset choice becomes -1, where a list has no entry, so it ends in the refusal below.
  // Instrument 0 is a valid choice, which ?? keeps.
  const instrument = walletInstruments[walletOf(call).session.instrument ?? -1];
  if (instrument) return instrument;
  throw new Refusal([
    { code: "optile.read.error.optileconstraintpaymentplannotset", message: providerRefusals.noInstrument },
  ]);
}
