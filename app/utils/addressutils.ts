import type {
  AccountAddressBook,
  AddressRecord,
  DefaultAddressChange,
  DefaultAddressPair,
  StoredAddress,
} from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { uniq } from "es-toolkit";

type DefaultIds = Pick<AccountAddressBook, "defaultPaymentAddress" | "defaultShippingAddress">;

/** The default payment address, the default shipping address, then all others from the newest on. */
export function convertUserAddressData(
  addresses: readonly StoredAddress[] | undefined,
  { defaultPaymentAddress, defaultShippingAddress }: DefaultIds,
): AccountAddressBook {
  const newestFirst = [...(addresses ?? [])].reverse();
  const defaults = [defaultPaymentAddress, defaultShippingAddress].flatMap(
    (defaultId) => newestFirst.find(({ id }) => id === defaultId) ?? [],
  );
  return { addresses: uniq([...defaults, ...newestFirst]), defaultPaymentAddress, defaultShippingAddress };
}

/** Takes over what the back end has answered to a change of the default addresses. */
export function updateDefaultAddress(
  book: AccountAddressBook | null,
  answers: readonly AddressRecord[],
): AccountAddressBook {
  const next: AccountAddressBook = { ...book };
  for (const { id, defaultPaymentAddress, defaultShippingAddress, missingPhoneNumber } of answers) {
    if (defaultPaymentAddress) next.defaultPaymentAddress = id;
    if (defaultShippingAddress) next.defaultShippingAddress = id;
    next.missingPhoneNumber = missingPhoneNumber;
  }
  return next;
}

/** The requests that make the pair the defaults: one for a single address, else payment first. */
export function generateDefaultAddressSendData({
  paymentAddress,
  shippingAddress,
}: DefaultAddressPair): DefaultAddressChange | DefaultAddressChange[] {
  const changeOf = (id: string) => ({
    defaultPaymentAddress: id === paymentAddress,
    defaultShippingAddress: id === shippingAddress,
    id,
  });
  if (paymentAddress && paymentAddress === shippingAddress) return changeOf(paymentAddress);
  return [paymentAddress, shippingAddress].flatMap((id) => (id ? changeOf(id) : []));
}

export function isActiveCountry(config: Config, countryCode = ""): boolean {
  return countryCode.toLowerCase() === (config.get("countryCode") ?? "").toLowerCase();
}

export function hasActiveCountry(config: Config, address?: Pick<AddressRecord, "country"> | null): boolean {
  return Boolean(address?.country) && isActiveCountry(config, address?.country);
}

/** For what a form sends: an address without a country lies in the shop's own. */
export function withCountry(config: Config, values: Record<string, unknown>): Record<string, unknown> {
  return { ...values, country: values.country || config.get("countryCode")?.toUpperCase() };
}
