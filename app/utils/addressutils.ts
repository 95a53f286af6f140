import type { AddressRecord, DefaultAddressChange, DefaultAddressPair } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";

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

function isActiveCountry(config: Config, countryCode = ""): boolean {
  return countryCode.toLowerCase() === (config.get("countryCode") ?? "").toLowerCase();
}

export function hasActiveCountry(config: Config, address?: Pick<AddressRecord, "country"> | null): boolean {
  return Boolean(address?.country) && isActiveCountry(config, address?.country);
}

/** Whether a form may only show the address: one without a country gets the shop's own when it is saved. */
export function isAbroad(config: Config, countryCode?: string): boolean {
  return Boolean(countryCode) && !isActiveCountry(config, countryCode);
}

/** For what a form sends: an address without a country lies in the shop's own. */
export function withCountry(config: Config, values: Record<string, unknown>): Record<string, unknown> {
  return { ...values, country: values.country || config.get("countryCode")?.toUpperCase() };
}
