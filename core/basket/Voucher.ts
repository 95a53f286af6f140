/** A voucher or coupon that was entered for a cart, whether it lowers the total or not. */
export interface Voucher {
  /** As the customer has entered it. */
  code: string;
  type: "VOUCHER" | "COUPON";
  name?: string;
  voucherApplied: boolean;
  appliedAmount: number;
  /** The part of its value that the order does not use. */
  overflowAmount?: number;
  /** What the back end has to say about it, as plain text. */
  voucherMessage?: string;
}

/** What the checkout keeps of a cart's vouchers. */
export interface VoucherData {
  vouchers?: Voucher[];
  grandTotalPrice?: number;
  /** Vouchers pay for everything. An empty cart costs nothing either, but there is nothing to pay. */
  isGrandTotalZero: boolean;
  hasCouponAmountOverflow: boolean;
}

interface WithEntries {
  entries?: readonly unknown[];
}

/** A cart, an order, or the checkout's record, whose total lies in its `miniCart`. */
interface WithVouchers extends Pick<VoucherData, "vouchers" | "grandTotalPrice">, WithEntries {
  miniCart?: Pick<VoucherData, "grandTotalPrice"> & WithEntries;
}

export function convertVoucherData(record: WithVouchers): VoucherData {
  const vouchers = record.vouchers ?? [];
  const isEmptied = (record.entries ?? record.miniCart?.entries)?.length === 0;
  const grandTotalPrice = record.grandTotalPrice ?? record.miniCart?.grandTotalPrice;
  return {
    vouchers: record.vouchers,
    grandTotalPrice,
    isGrandTotalZero: grandTotalPrice === 0 && vouchers.length > 0 && !isEmptied,
    hasCouponAmountOverflow: vouchers.some(({ type, overflowAmount }) => type === "COUPON" && overflowAmount),
  };
}
