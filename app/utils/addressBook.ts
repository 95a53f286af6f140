import type { AccountAddressBook, AddressRecord, StoredAddress } from "@core/account/types";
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
