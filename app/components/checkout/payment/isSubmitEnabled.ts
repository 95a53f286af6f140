import type { VoucherData } from "@core/basket/Voucher";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";

/** Whether the customer has chosen a way to pay that holds, or needs none. */
export function isSubmitEnabled(
  openOption: string | undefined,
  { invoiceState }: CheckoutContent,
  vouchers: VoucherData | null,
): boolean {
  if (vouchers?.isGrandTotalZero) return true;
  if (openOption === "coupon") return false;
  const isBlockedInvoice =
    openOption === "invoice" && invoiceState !== "dateofbirth" && invoiceState !== "empty";
  return Boolean(vouchers?.hasCouponAmountOverflow || (openOption && !isBlockedInvoice));
}
