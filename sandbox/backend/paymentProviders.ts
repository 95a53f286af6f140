/*
 * Connects the checkout with the payment providers. It tells the client what each mode asks for,
 * stores the bank and birthday that come back, and says whether a provider's session holds what
 * the chosen mode needs. For an order it prepares the details of the payment page and the address
 * of the card form. The stored checkout is the shared state: its session number links the provider
 * addresses handed out with the later check.
 */
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { parseDate } from "@core/dates/parseDate";
import { brands } from "@sandbox/data/brands";
import { countryConfiguration, localeOf } from "@sandbox/data/countries";
import { banks, findPaymentMode, isOfAge } from "@sandbox/data/paymentModes";
import { formatAmount } from "@sandbox/data/prices";
import { providerAddress } from "@sandbox/host/addresses";
import { gpnEndAddress, gpnScriptAddress, qmoreScriptAddress } from "@sandbox/outside/payment/cardScripts";
import { optileListAddress } from "@sandbox/outside/payment/optile";
import type { PaymentDetails } from "@sandbox/outside/payment/paymentPage";
import { findSession } from "@sandbox/outside/payment/sessions";
import { providerRefusals } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import { refuse } from "./baskets";
import { type Call, text } from "./endpoints";
import type { StoredOrder } from "./orderBook";
import type { Payment } from "./paymentBook";
import { checkoutOf, invoiceStateOf, offeredModes } from "./storedCheckout";

/** The offered modes with what they ask for, and the addresses of their providers. */
export function providerContentOf(call: Call): CheckoutContent {
  const { providerSession, bankCode = null, dateOfBirth = null } = checkoutOf(call);
  // Banks are listed only where no provider handles the mode, since a provider asks for the bank
  // itself.
  return {
    paymentOptions: offeredModes(call).map(({ code, pgProvider }) =>
      code === "trustpay" && !pgProvider ? { code, trustPayInstitutes: banks } : { code },
    ),
    selectedTrustPayInstituteCode: bankCode,
    invoiceState: invoiceStateOf(call),
    dateOfBirth,
    sessionDataMap: {
      WIRECARD: { javaScriptUrl: qmoreScriptAddress(providerSession, call.country) },
      OPTILE: { optileUrl: btoa(optileListAddress(providerSession, call.country)) },
    },
    gpnScriptSource: gpnScriptAddress(),
  };
}

export function takePaymentDetails(call: Call, paymentCode: string) {
  const bankCode = text(call.body.selectedTrustPayInstituteCode) || undefined;
  const dateOfBirth = text(call.body.dateOfBirth) || undefined;
  if (paymentCode === "trustpay" && !banks.some(({ code }) => code === bankCode))
    refuse(providerRefusals.bankMissing);

  // Where the orchestration service serves the invoice, it is the one that refuses.
  const isOwnInvoice = paymentCode === "invoice" && !findPaymentMode(paymentCode, call.country)?.pgProvider;
  // The birthday is demanded only while the invoice state asks for it; a date that cannot be read
  // is refused like one that is too recent.
  if (isOwnInvoice && invoiceStateOf(call) === "dateofbirth") {
    const birthday = parseDate(dateOfBirth ?? "");
    if (!birthday || !isOfAge(birthday)) refuse(providerRefusals.tooYoung);
  }
  // Both values are written even when undefined, so a bank chosen earlier does not linger after a
  // change of mode. A refusal above leaves the checkout as it was.
  Object.assign(checkoutOf(call), { bankCode, dateOfBirth });
}

/** Whether the mode's provider has been given the card or account that it needs. */
export function isPrepared(call: Call, paymentCode: string): boolean {
  // The fallback network applies to modes that name none of their own.
  const { pgProvider, optileNetworkCode = "CREDIT_CARD" } = findPaymentMode(paymentCode, call.country) ?? {};
  if (!pgProvider || (paymentCode === "invoice" && invoiceStateOf(call) === "empty")) return true;
  // No session, or one filled in for another network, counts as not prepared: card data does not
  // serve a mode that expects a different account.
  return findSession(checkoutOf(call).providerSession)?.network === optileNetworkCode;
}

export function detailsOf({ code, country, brand, paymentCode, costs }: StoredOrder): PaymentDetails {
  // Searched without a country, so the name is found independently of where the order was placed;
  // an unknown mode shows its code.
  const name = findPaymentMode(paymentCode)?.name;
  return {
    order: code,
    country,
    merchant: brands[brand].name,
    method: name ? textFor(country, name) : paymentCode,
    amount: formatAmount(country, costs.grandTotalPrice),
  };
}

/** Returns the address that holds the data of the card form. Its frame ends at the provider, which tells the shop. */
export function openCardForm(payment: Payment): string {
  // The return address must be read before it is overwritten below. The provider gets the original
  // for success and failure alike, while the payment keeps the addresses that end the frame. A
  // second call for the same payment would pass on the replaced address, so call it once.
  const { order, returnUrl } = payment;
  const {
    firstname,
    lastname,
    email,
    street,
    streetNumber = "",
    postalcode,
    town,
    country,
  } = order.paymentAddress;
  Object.assign(payment, { returnUrl: gpnEndAddress(true), failureUrl: gpnEndAddress(false) });
  // The amount has two decimals and a point in every country, as in 1299.00. Currency and locale
  // follow the order's country, while the country field is that of the payment address.
  const query = Object.entries({
    orderid: order.code,
    amount: order.costs.grandTotalPrice.toFixed(2),
    currency: countryConfiguration(order.country).currency,
    description: detailsOf(order).method,
    firstname,
    lastname,
    email,
    addressline: `${street} ${streetNumber}`,
    zipcode: postalcode,
    city: town,
    country,
    locale: localeOf(order.country),
    failureurl: returnUrl,
    successurl: returnUrl,
  }).map(([name, value = ""]) => `${name}=${encodeURIComponent(value)}`);
  return providerAddress(`/gpn/payment?${query.join("&")}`);
}
