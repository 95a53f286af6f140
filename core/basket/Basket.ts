import type { ProductRecord } from "@core/product/types";
import type { Subsidiary } from "@core/stores/Subsidiary";
import type { DeliveryOption } from "./DeliveryOption";
import type { Voucher } from "./Voucher";

/** The cart or the reservation cart. */
export interface Basket extends Costs {
  /** Another one means that the back end has replaced the basket. */
  code: string;
  entries?: CartEntry[];
  /** The smallest `subTotal` that can be ordered. */
  minimumOrderValue?: number;
  /** For the basket as a whole. */
  selectedStore?: ChosenStore;
}

/** What a basket or an order costs, in the shop's currency. A cost that does not arise is 0 or absent. */
export interface Costs {
  subTotal: number;
  deliveryCost?: number;
  assemblyCost?: number;
  paymentCost?: number;
  vouchers?: Voucher[];
  /** The amount to pay. */
  grandTotalPrice: number;
  /** Contained in the total. */
  totalTax: number;
}

/** One position of a basket or an order. Two configurations of one product are two positions. */
export interface CartEntry {
  product: ProductRecord;
  /** As it was booked: pieces, or the square metres of what is priced by area. */
  quantity: number;
  /** The number of packages, and the square metres that they cover. */
  packageBasedQuantity?: number;
  priceRowUnitBasedQuantity?: number;
  /** Of one piece or square metre; orders name it. */
  basePrice?: number;
  totalPrice: number;
  /** The back end has taken it out. */
  removed?: boolean;
  deliveryOptions?: DeliveryOption[];
  /** The code of one of them. */
  selectedDeliveryOption?: string;
  /** The stores in which it can be picked up, near the postal code that was sent last. */
  subsidiaries?: Subsidiary[];
  selectedStore?: ChosenStore;
}

/** Without a code while none is chosen. */
export type ChosenStore = Partial<Subsidiary>;

/** The cart in the store. Until it is loaded only its count is known, after a failure not even that. */
export type CartContent = Partial<Basket> & { cartItemCount?: number };

/** The same of the reservation cart. */
export type ReservationCart = Partial<Basket> & { reservationItemCount?: number };

/** How a request names a position. */
export interface EntryReference {
  productCode: string;
  configuredId?: string;
}

/** A select delivers the quantity as text; 0 removes the position. */
export type QuantityChange = EntryReference & { quantity: number | string };

/** What a customer changes in the cart; a postal code holds for one position or for all. */
export type CartChange =
  | QuantityChange
  | (EntryReference & { deliveryOption: string; selectedStoreCode?: string })
  | { zip: string | number; productCode?: string };
