/** One address of a customer or an order, with the names of the forms. An old one may lack any of its parts. */
export interface AddressRecord {
  /** Those of an address book have one. */
  id?: string;
  /** The back end's key; what an edit sends as `id`. */
  addressModelPk?: string;
  /** "MALE" or "FEMALE". */
  gender?: string;
  /** A code of the list of titles. */
  title?: string;
  firstname?: string;
  lastname?: string;
  company?: string;
  salesTaxNumbers?: { type: string; number: string }[];
  street?: string;
  streetNumber?: string;
  additional?: string;
  postalcode?: string;
  town?: string;
  /** Two letters, in either case. */
  country?: string;
  phone1?: string;
  phone2?: string;
  email?: string;
  floor?: string;
  lift?: boolean;
  tarifcardNr?: string;
  defaultPaymentAddress?: boolean;
  defaultShippingAddress?: boolean;
  /** In the answer to an edit: the checkout still has to ask for a phone number. */
  missingPhoneNumber?: boolean;
}

export type StoredAddress = AddressRecord & { id: string };

export interface AccountAddressBook {
  addresses?: StoredAddress[];
  /** Ids of the two default addresses. */
  defaultPaymentAddress?: string;
  defaultShippingAddress?: string;
  /** Known after a change of the default addresses. */
  missingPhoneNumber?: boolean;
}

/** Ids of the addresses that are to be the defaults; a book may lack one of them. */
export interface DefaultAddressPair {
  paymentAddress?: string;
  shippingAddress?: string;
}

export interface DefaultAddressChange {
  id: string;
  defaultPaymentAddress: boolean;
  defaultShippingAddress: boolean;
}

/** The default address with the date of birth as text; a new customer has neither. */
export type PersonalDataAnswer = Partial<AddressRecord> & { dateOfBirth?: string };

/** The same with the birthday as a day of the device's calendar. */
export type PersonalData = Partial<AddressRecord> & { dateOfBirth?: Date };

export interface RegistrationData {
  /** The e-mail address. */
  userid: string;
  password: string;
}

/** What the link of a reset mail carries. */
export interface PasswordResetToken {
  token: string;
  tokenId: string;
}

/** The visitor as the back end knows them, logged in or not. */
export interface CurrentUser {
  anonymous: boolean;
  /** The login e-mail address. */
  uid?: string;
  /** The public name on product ratings. */
  alias?: string;
  /** May edit the shop's texts in place. */
  inlineEditEnabled?: boolean;
  /** May clear the site cache. */
  cacheInitEnabled?: boolean;
  /** The price card that is linked to the account. */
  bonusCardLoginData?: { bonuscardNumber?: string; bonuscardLastname?: string };
  addressManagement?: { addresses?: AddressRecord[] };
}

/** What the shared package's screens read of the current user. */
export interface ShortUser {
  anonymous: boolean;
  alias?: string;
  firstname?: string;
  lastname?: string;
  postalcode?: string;
  town?: string;
  phone1?: string;
  email?: string;
  inlineEditEnabled?: boolean;
}

export interface SessionAnswer {
  loggedIn: boolean;
}

/** The customer's session as the back end knows it when the shop starts. */
export interface InitialSessionData {
  loggedIn: boolean;
  cartItemCount: number;
  wishlistItemCount: number;
  reservationItemCount: number;
}
