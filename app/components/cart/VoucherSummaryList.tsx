/*
 * Draws one line for each voucher, with its name and its applied amount under a negative sign;
 * without vouchers it draws nothing.
 */
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import type { Voucher } from "@core/basket/Voucher";
import { getVoucherName } from "./getVoucherName";

/** The lines of the costs that vouchers take off. */
export function VoucherSummaryList({ vouchers = [] }: { vouchers?: Voucher[] }) {
  // A voucher without a code takes its position as key, and so does one whose code is empty.
  return vouchers.map((voucher, position) => (
    <div key={voucher.code || position} className="cartcosts__item cartcosts__item--voucher">
      {getVoucherName(voucher)} <FormattedPrice value={voucher.appliedAmount} sign={-1} />
    </div>
  ));
}
