import type { StoredAddress } from "@core/account/types";

/** A valid Austrian address. */
export const sampleAddress = (own: Partial<StoredAddress> = {}): StoredAddress => ({
  id: "home",
  gender: "FEMALE",
  firstname: "Mia",
  lastname: "Muster",
  street: "Ring",
  streetNumber: "1",
  postalcode: "8010",
  town: "Graz",
  country: "AT",
  ...own,
});
