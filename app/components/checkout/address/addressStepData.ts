/*
 * Turns form values into the checkout content that the address step posts, for guests, customers
 * and the express wallet. Each function returns a new content and leaves the given one unchanged.
 * Fields of a second address are told apart by their name's prefix alone, so flags that share the
 * prefix have to be taken out before the fields are sorted.
 */
import type { AccountAddressBook } from "@core/account/types";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { mapKeys, omitBy, pick, pickBy } from "es-toolkit";

const DELIVERY = "delivery";

/** A form's second address under the plain names. */
function deliveryFieldsOf(values: FieldValues): FieldValues {
  // A field `deliverycity` becomes `city`. The case is left alone, so `deliveryCity` would become
  // `City`.
  return mapKeys(pickBy(values, isDeliveryField), (_value, name) => name.slice(DELIVERY.length));
}

export function withGuestAddresses(content: CheckoutContent, values: FieldValues): CheckoutContent {
  // `deliveryAddress` is the flag for a second address, not a part of it; left among the fields,
  // it would turn up there as `Address`.
  const { comment, deliveryAddress, ...addresses } = values;
  const deliveryDifferent = Boolean(deliveryAddress);
  return {
    ...asAddressStep(content),
    comment: textOf(comment),
    anonymousAddress: {
      ...content.anonymousAddress,
      deliveryDifferent,
      paymentAddressesForm: omitBy(addresses, isDeliveryField),
      ...(deliveryDifferent && { deliveryAddressesForm: deliveryFieldsOf(addresses) }),
    },
  };
}

export function withCustomerAddresses(
  content: CheckoutContent,
  { defaultPaymentAddress, defaultShippingAddress }: AccountAddressBook,
  { comment, phoneNumber }: FieldValues,
): CheckoutContent {
  const { user } = content;
  // Only the two defaults are replaced and the rest of the address management is kept. The result
  // is used only if the content has a user, so none is made up for a content without one.
  const addressManagement = { ...user?.addressManagement, defaultPaymentAddress, defaultShippingAddress };
  return {
    ...asAddressStep(content),
    comment: textOf(comment) || null,
    phoneNumber: textOf(phoneNumber) || null,
    ...(user && { user: { ...user, addressManagement } }),
  };
}

/** For the express wallet. Without values the addresses stay as they were posted before. */
export function setupFormFields(
  { anonymousAddress: _, ...content }: CheckoutContent,
  values?: FieldValues,
): CheckoutContent {
  if (!values) return { ...content, step: "address" };
  const { deliveryDifferent, ...addresses } = values;
  // The roles are the reverse of the guest form's: here the plain fields are the delivery address,
  // and the prefixed ones are a payment address that differs from it.
  const deliveryAddressesForm = omitBy(addresses, isDeliveryField);
  // `salesTaxNumbers` has no prefix, so it is added by name to get into the payment address as
  // well.
  const differentAddress = { ...deliveryFieldsOf(addresses), ...pick(addresses, ["salesTaxNumbers"]) };
  return {
    ...content,
    step: "address",
    selectedPaymentOptionCode: "amazonpay",
    amazonAddress: {
      deliveryDifferent: deliveryDifferent === "" ? "" : Boolean(deliveryDifferent),
      deliveryAddressesForm,
      paymentAddressesForm: deliveryDifferent ? differentAddress : deliveryAddressesForm,
    },
  };
}

const isDeliveryField = (_value: unknown, name: string) => name.startsWith(DELIVERY);

/** Who gives their own address has left the wallet's way. */
function asAddressStep(content: CheckoutContent): CheckoutContent {
  // Only "amazonpay" is reset to an empty selection; an option such as "bank" stays chosen.
  const wasAmazonPay = content.selectedPaymentOptionCode === "amazonpay";
  return { ...content, step: "address", ...(wasAmazonPay && { selectedPaymentOptionCode: "" }) };
}
