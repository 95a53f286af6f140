import type { AddressRecord } from "@core/account/types";
import type { Subsidiary } from "@core/stores/Subsidiary";

/** Which products of the reservation cart one store has; it lacks those that are not named. */
export interface ReservationShopAnswer {
  subsidiary: Subsidiary;
  entries?: { productCode: string; available: boolean }[];
}

export interface ReservationShopDetails {
  shopCode: string;
  shopName: string;
  /** Without its number. */
  shopAddressStreet: string;
  /** Product codes. */
  availableProductsInShop: string[];
}

type PersonalField = "gender" | "title" | "firstname" | "lastname" | "phone1" | "email";
type PostalField = "street" | "streetNumber" | "postalcode" | "town";

/** For whom the store holds the goods; a field that was left empty is the empty text. */
export type ReservationUserData = Record<keyof Pick<AddressRecord, PersonalField | PostalField>, string>;

export interface ReservationRequest {
  userData: ReservationUserData;
  storeCode: string;
}
