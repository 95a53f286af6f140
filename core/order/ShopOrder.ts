import type { RatingData } from "@core/product/types";
import type { Media } from "@core/urls/media";

/** One page of a customer's orders from the online shop. */
export interface ShopOrderList {
  orders?: ShopOrder[];
  /** Pages are counted from 0. */
  pagination?: { currentPage?: number; totalPages?: number };
}

export interface ShopOrder {
  code: string;
  /** Begins with "YYYY-MM-DD". */
  created?: string;
  /** Until then there is only the confirmation. */
  invoicesReady?: boolean;
  subOrders?: ShopSubOrder[];
}

/** The list names its value and pictures; the rest comes when it is asked for by its code. */
export interface ShopSubOrder extends ShopCosts {
  code?: string;
  parentOrderCode?: string;
  /** The number that the customer knows it by, where that is not the code. */
  mhsNumber?: string;
  created?: string;
  invoiceUrl?: string;
  totalPrice?: ShopPrice;
  entries?: ShopEntry[];
}

export interface ShopCosts {
  subTotal?: ShopPrice;
  deliveryCost?: ShopPrice;
  deliveryCostAssembling?: ShopPrice;
  paymentCost?: ShopPrice;
  voucherSum?: ShopPrice;
  totalTax?: ShopPrice;
  totalPriceWithTax?: ShopPrice;
}

export interface ShopPrice {
  value?: number;
  formattedValue?: string;
}

export interface ShopEntry {
  entryNumber?: number;
  quantity?: number;
  unitBasedCalculation?: { deliveryAmount?: number };
  product?: ShopProduct;
}

export interface ShopProduct {
  code?: string;
  /** Markup. */
  name?: string;
  picture?: Media;
  price?: ShopPrice;
  color?: string;
  /** As in "200/90/45". */
  attributes?: { dimensions?: { strRepresentation?: string } };
  visible?: boolean;
  configuredProduct?: boolean;
  ratingData?: RatingData;
  dataSheets?: (Media & { realFilename?: string })[];
}
