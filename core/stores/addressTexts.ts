import type { StoreAddress } from "./Subsidiary";

export function streetLine({ street = "", streetNumber }: Partial<StoreAddress> = {}): string {
  return streetNumber ? `${street} ${streetNumber}` : street;
}

/** An address as maps applications are asked for it; none for one that they could not find. */
export function addressText(address?: Partial<StoreAddress>): string | undefined {
  if (!address?.postalcode || !address.town || !address.street) return undefined;
  return `${address.postalcode} ${address.town}, ${streetLine(address)}`;
}
