import type { AddressRecord } from "@core/account/types";
import type { AddressForms, CheckoutContent } from "@core/checkout/CheckoutContent";
import { addressBookOf } from "@sandbox/data/customers";
import { findPaymentMode, paymentModesOf, type SamplePaymentMode } from "@sandbox/data/paymentModes";
import { charges, localPrice } from "@sandbox/data/prices";
import { walletAddresses } from "@sandbox/data/wallet";
import { openSession, type ProviderSession } from "@sandbox/outside/payment/sessions";
import { checkoutRefusals } from "@sandbox/texts/checkoutAnswers";
import { isEqual } from "es-toolkit";
import { readAddress } from "./addresses";
import { type PricedBasket, priceBasket } from "./basketPrices";
import { basketsOf, refuse, type Shopper, type StoredBasket } from "./baskets";
import { Refusal } from "./failures";
import { memory } from "./memory";

/** What the steps have posted. It belongs to a cart, and ends with it. */
export interface StoredCheckout {
  anonymousAddress?: AddressForms;
  comment?: string;
  phoneNumber?: string;
  /** Of a payment mode, or "coupon". */
  paymentCode?: string;
  bankCode?: string;
  /** "DD.MM.YYYY". */
  dateOfBirth?: string;
  /** Names this checkout at the card and orchestration providers. */
  providerSession: string;
  /** While the shopper is logged in at the express wallet. */
  wallet?: { session: ProviderSession; addresses?: AddressForms };
}

export interface OrderAddresses {
  paymentAddress: AddressRecord;
  deliveryAddress: AddressRecord;
}

const ofCart = memory((_cart: StoredBasket): StoredCheckout => ({ providerSession: openSession() }));

export const checkoutOf = (shopper: Shopper) => ofCart(basketsOf(shopper).cart);

export const pricedCartOf = (shopper: Shopper) => priceBasket(shopper.country, basketsOf(shopper).cart);

export function offeredModes(shopper: Shopper): SamplePaymentMode[] {
  const ways = pricedCartOf(shopper).shipments.map(({ way }) => (way === "pickup" ? "pickup" : "delivery"));
  // Nobody chooses the wallet from the list.
  return paymentModesOf(shopper.country).filter(
    ({ code, onlyFor }) => code !== "amazonpay" && (!onlyFor || ways.every((way) => way === onlyFor)),
  );
}

/** "coupon" is no mode of the list: it holds while vouchers leave nothing to pay. */
export function canPayBy(shopper: Shopper, paymentCode?: string): paymentCode is string {
  if (paymentCode === "coupon") return pricedCartOf(shopper).costs.grandTotalPrice === 0;
  if (paymentCode === "amazonpay") return checkoutOf(shopper).wallet !== undefined;
  if (paymentCode === "invoice" && invoiceStateOf(shopper) === "disabled") return false;
  return offeredModes(shopper).some(({ code }) => code === paymentCode);
}

/** Goods go on invoice only to the address of the bill; a company has no date of birth. */
export function invoiceStateOf(shopper: Shopper): CheckoutContent["invoiceState"] {
  const { paymentAddress, deliveryAddress } = addressesOf(shopper) ?? {};
  if (!isEqual(paymentAddress, deliveryAddress)) return "disabled";
  return paymentAddress?.company ? "empty" : "dateofbirth";
}

export function choosePayment(shopper: Shopper, paymentCode?: string) {
  checkoutOf(shopper).paymentCode = paymentCode;
  basketsOf(shopper).cart.paymentCost = localPrice(
    shopper.country,
    findPaymentMode(paymentCode)?.surcharge ?? 0,
  );
}

/** Nothing until both are known and lie in the shop's country. */
export function addressesOf(shopper: Shopper): OrderAddresses | undefined {
  const [paymentAddress, deliveryAddress] = enteredAddresses(shopper).map((address) =>
    address?.country === shopper.country.toUpperCase() ? address : undefined,
  );
  return paymentAddress && deliveryAddress && { paymentAddress, deliveryAddress };
}

function enteredAddresses(shopper: Shopper): (AddressRecord | undefined)[] {
  const { customer, country } = shopper;
  const { anonymousAddress = {}, phoneNumber, paymentCode, wallet } = checkoutOf(shopper);
  if (customer) {
    const book = addressBookOf(customer, country);
    return [book.defaultPaymentAddress, book.defaultShippingAddress].map((id) => {
      const address = book.addresses.find((stored) => stored.id === id);
      return (
        address && {
          ...address,
          email: address.email || customer.email,
          phone1: address.phone1 || phoneNumber,
        }
      );
    });
  }
  if (paymentCode === "amazonpay" && wallet?.addresses) {
    const { paymentAddressesForm = {}, deliveryAddressesForm, deliveryDifferent } = wallet.addresses;
    const delivery = { ...deliveryAddressesForm, ...walletAddresses(country)[wallet.session.address ?? 0] };
    return [deliveryDifferent ? paymentAddressesForm : delivery, delivery].map((form) =>
      readAddress(country, form),
    );
  }
  const { paymentAddressesForm, deliveryAddressesForm, deliveryDifferent } = anonymousAddress;
  const forms = [paymentAddressesForm, deliveryDifferent ? deliveryAddressesForm : paymentAddressesForm];
  return forms.map((form) => form && readAddress(country, form));
}

/** The value travels in the place of a field's name. */
export function refuseBelowMinimum(shopper: Shopper) {
  const minimum = localPrice(shopper.country, charges.minimumOrder);
  const { lines, costs } = pricedCartOf(shopper);
  if (lines.length === 0 || costs.subTotal >= minimum) return;
  throw new Refusal([
    { code: "minimumValueNotReached", field: String(minimum), message: checkoutRefusals.belowMinimum },
  ]);
}

/** All that an order is made of; refuses while something of it is missing. */
export function completeCheckout(
  shopper: Shopper,
): OrderAddresses & { priced: PricedBasket; paymentCode: string; comment?: string } {
  const priced = pricedCartOf(shopper);
  if (priced.lines.length === 0) refuse(checkoutRefusals.emptyCart);
  const addresses = addressesOf(shopper) ?? refuse(checkoutRefusals.addressMissing);
  const { paymentCode, comment } = checkoutOf(shopper);
  if (!canPayBy(shopper, paymentCode)) refuse(checkoutRefusals.modeMissing);
  return { ...addresses, priced, paymentCode, comment };
}
