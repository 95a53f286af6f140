import type { RatingData } from "@core/product/types";

/** One page of what a customer has bought, online and in the stores. */
export interface OnlineOfflineOrderList {
  orders: OnlineOfflineOrder[];
  totalPages: number;
}

export interface OnlineOfflineOrder {
  code?: string;
  /** The number of an online order; a purchase in a store has none. */
  hybrisNumber?: string;
  /** The store's name. */
  store?: string;
  storeId?: string;
  customerAddresses?: OrderAddress[];
  subOrders?: SubOrder[];
}

export interface OrderAddress {
  type: "billing" | "delivery";
  firstName?: string;
  lastName?: string;
  street?: string;
  zip?: string;
  city?: string;
  country?: string;
  restType?: string;
}

export interface SubOrder {
  number?: string;
  /** A moment in UTC, as in "2024-03-01T09:15Z". */
  createdAt?: string;
  /** "bv" is a cash sale. */
  subOrderType?: "kv" | "bv";
  seller?: string;
  paymentType?: string;
  status?: "open" | "completed" | "closed";
  customerAddresses?: OrderAddress[];
  /** The total has the type "complete". */
  balances?: OrderPrice[];
  documents?: OrderDocument[];
  positionGroups?: PositionGroup[];
}

export interface OrderPrice {
  type?: string;
  currency?: string;
  value?: number;
}

export interface OrderDocument {
  type?: string;
  name?: string;
  /** Only the text "true" lets it be opened. */
  downloadAble?: string | boolean;
  mimeType?: string;
  /** Its address. */
  downloadInformation?: string;
}

/** The positions of a suborder to which the same has happened. */
export interface PositionGroup {
  type: "order" | "return" | "complaint" | "reversal";
  status?: "open" | "closed";
  /** The text "true" when the customer collects the goods. */
  isSelfservice?: string;
  storeName?: string;
  storeOpeningHours?: string;
  storeAddress?: string;
  paymentInformation?: string;
  positions?: Position[];
}

export interface Position {
  id?: string;
  productNumber?: string;
  productLink?: string;
  /** Markup. */
  name?: string;
  /** An article unless given. */
  type?: "article" | "partarticle" | "configuredarticle" | "catalogarticle" | "service";
  /** Of a part: the product number of the position that it belongs to. */
  referenceId?: string;
  /** 0 for what is listed through its parts; below 0 for what goes back. */
  amount?: number;
  value?: OrderPrice;
  /** The hash code of its image. */
  picture?: string;
  /** Markup. */
  description?: string;
  deliveryFlag?: string;
  positionDetailStatus?: "open" | "closed";
  /** The product may be linked. */
  visible?: boolean;
  ratingData?: RatingData;
  documents?: OrderDocument[];
  date?: string;
  /** Added by the selectors: its accessories, or the position in whose place it stands. */
  supplies?: Position[];
  isPartOf?: Position;
}
