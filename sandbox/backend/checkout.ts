/*
 * Leads a customer or guest through the checkout: addresses first, then the payment mode, then the
 * summary. Each step writes what it accepts to the stored checkout, the address book or the
 * wallet, and the answer is then built afresh from these and the cart. Customers choose from their
 * address book, while guests send forms or use the wallet. Refusals are thrown, so a step that
 * fails gives no content.
 */
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { addressBookOf, type Customer } from "@sandbox/data/customers";
import { checkoutRefusals } from "@sandbox/texts/checkoutAnswers";
import { refusals } from "@sandbox/texts/refusals";
import { lacksPhoneNumber } from "./addresses";
import { basketRecord, subOrderRecord } from "./basketRecord";
import { basketsOf, refuse } from "./baskets";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { leaveWallet, walletContentOf, walletOf } from "./expressWallet";
import { addressErrors, type FieldError, isEmail, refuse as refuseFields } from "./fieldChecks";
import { providerContentOf, takePaymentDetails } from "./paymentProviders";
import {
  addressesOf,
  canPayBy,
  checkoutOf,
  choosePayment,
  completeCheckout,
  pricedCartOf,
  refuseBelowMinimum,
} from "./storedCheckout";

export const checkout: Family = ({ v1 }) => {
  v1.get<CheckoutContent>("/checkout/init", (call) => {
    refuseBelowMinimum(call);
    // The cart may have changed since the choice.
    if (!canPayBy(call, checkoutOf(call).paymentCode)) choosePayment(call, undefined);
    return contentOf(call);
  });

  // Every step other than "payment" is taken as the one with the addresses.
  v1.post<CheckoutContent>("/checkout/data", (call) => {
    if (call.body.step === "payment") takePayment(call);
    else takeAddresses(call);
    return contentOf(call);
  });

  v1.get<CheckoutContent>("/checkout/summary", (call) => {
    const { shipments } = completeCheckout(call).priced;
    // The codes count from 1: the first shipment becomes part-1.
    const subOrders = shipments.map((shipment, index) =>
      subOrderRecord(call.country, `part-${index + 1}`, shipment),
    );
    const content = contentOf(call);
    return { ...content, miniCart: { ...content.miniCart, subOrders } };
  });
};

/**
 * Comment and phone number become null when unset, for undefined would drop out of the JSON.
 * Before there is an address, addressesOf yields nothing, and spreading that adds no fields to the
 * cart.
 */
function contentOf(call: Call): CheckoutContent {
  const { country, customer } = call;
  const { anonymousAddress, comment = null, phoneNumber = null, paymentCode = "" } = checkoutOf(call);
  const cart = basketRecord(country, basketsOf(call).cart);
  return {
    miniCart: { ...cart, ...addressesOf(call), paymentInfo: { paymentCode } },
    vouchers: cart.vouchers,
    ...(customer ? { user: { addressManagement: addressBookOf(customer, country) } } : { anonymousAddress }),
    comment,
    phoneNumber,
    missingPhoneNumber: needsPhoneNumber(call),
    selectedPaymentOptionCode: paymentCode,
    ...providerContentOf(call),
    ...walletContentOf(call),
  };
}

/** Of a guest only when the carrier has to call. */
function needsPhoneNumber(call: Call): boolean {
  if (call.customer) return lacksPhoneNumber(addressBookOf(call.customer, call.country));
  return pricedCartOf(call).shipments.some(({ way }) => way === "carrier");
}

/**
 * Any mode but the wallet's leaves the wallet before new addresses are taken. A customer's address
 * book comes first even when the wallet is chosen. The comment is stored last, so refused
 * addresses leave the earlier one; a blank one is cleared.
 */
function takeAddresses(call: Call) {
  const isByWallet = call.body.selectedPaymentOptionCode === "amazonpay";
  if (!isByWallet) leaveWallet(call);
  if (call.customer) takeCustomerAddresses(call, call.customer);
  else if (isByWallet) takeWalletAddresses(call);
  else takeGuestAddresses(call);
  checkoutOf(call).comment = text(call.body.comment).trim() || undefined;
}

function takeCustomerAddresses(call: Call, customer: Customer) {
  const book = addressBookOf(customer, call.country);
  const posted = record(record(call.body.user).addressManagement);
  for (const role of ["defaultPaymentAddress", "defaultShippingAddress"] as const) {
    // Only an id from the customer's own book is taken; an unknown or missing one keeps the
    // address that had this role.
    book[role] = book.addresses.find(({ id }) => id === posted[role])?.id ?? book[role];
  }
  if (!addressesOf(call)) {
    refuseFields([{ field: "addressForm.paymentAddress", message: checkoutRefusals.addressAbroad }]);
  }

  const phoneNumber = text(call.body.phoneNumber) || undefined;
  // Asked only after the roles are set, since the answer depends on the address book. A number
  // that is not needed may be left out, and that clears the one stored before.
  if (needsPhoneNumber(call) && !phoneNumber) refuse(checkoutRefusals.phoneMissing);
  checkoutOf(call).phoneNumber = phoneNumber;
}

function takeGuestAddresses(call: Call) {
  const posted = record(call.body.anonymousAddress);
  const paymentAddressesForm = record(posted.paymentAddressesForm);
  const deliveryAddressesForm = record(posted.deliveryAddressesForm);
  const deliveryDifferent = posted.deliveryDifferent === true;
  // Errors of both forms are gathered, so that the guest sees them in one answer. The delivery
  // form counts only when deliveryDifferent is exactly true, though it is stored either way.
  // Nothing is stored until the check has passed.
  refuseFields([
    ...formErrors("anonymousAddressesForm.anonymousPaymentAddressesForm", paymentAddressesForm),
    ...(deliveryDifferent
      ? formErrors("anonymousAddressesForm.anonymousDeliveryAddressesForm", deliveryAddressesForm)
      : []),
  ]);
  checkoutOf(call).anonymousAddress = { paymentAddressesForm, deliveryAddressesForm, deliveryDifferent };
}

/** The address itself is the one that is chosen in the wallet; the form only adds to it. */
function takeWalletAddresses(call: Call) {
  const wallet = walletOf(call);
  const posted = record(call.body.amazonAddress);
  const paymentAddressesForm = record(posted.paymentAddressesForm);
  const deliveryDifferent = posted.deliveryDifferent === true;
  if (deliveryDifferent)
    refuseFields(formErrors("amazonPayAddressForm.amazonPayPaymentAddressesForm", paymentAddressesForm));
  wallet.addresses = {
    paymentAddressesForm,
    deliveryAddressesForm: record(posted.deliveryAddressesForm),
    deliveryDifferent,
  };
  // The wallet is the payment mode too, so it is chosen here and not left to the payment step.
  choosePayment(call, "amazonpay");
}

/**
 * The payment and delivery forms share their field names, so each error gets its form's path in
 * front: "email" becomes "anonymousAddressesForm.anonymousPaymentAddressesForm.email" for a
 * guest's payment address. The email is trimmed for this check only; the address itself stays as
 * posted.
 */
function formErrors(form: string, address: Record<string, unknown>): FieldError[] {
  const emailErrors = isEmail(text(address.email).trim())
    ? []
    : [{ field: "email", message: refusals.emailInvalid }];
  return [...addressErrors(address), ...emailErrors].map(({ field, message }) => ({
    field: `${form}.${field}`,
    message,
  }));
}

/**
 * The mode is stored last: when the address is missing, the mode cannot be used or its details are
 * refused, the earlier choice remains.
 */
function takePayment(call: Call) {
  const paymentCode = text(call.body.selectedPaymentOptionCode);
  if (!addressesOf(call)) refuse(checkoutRefusals.addressMissing);
  if (!canPayBy(call, paymentCode)) refuse(checkoutRefusals.modeMissing);
  takePaymentDetails(call, paymentCode);
  choosePayment(call, paymentCode);
}
