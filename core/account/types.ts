/** One address of a customer, with the names of the forms. */
export interface AddressRecord {
  id?: string;
  /** The back end's key; what an edit sends as `id`. */
  addressModelPk?: string;
  gender?: string;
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
  missingPhoneNumber?: boolean;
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
