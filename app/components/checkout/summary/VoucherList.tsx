/*
 * Shows one line per voucher with its amount, name and code, leaving it to the caller to pass only
 * applied ones.
 */
import { getVoucherName } from "@app/components/cart/getVoucherName";
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import type { Voucher } from "@core/basket/Voucher";

export function VoucherList({ vouchers }: { vouchers: Voucher[] }) {
  // Codes serve as keys, so they must be unique within the list.
  return (
    <div className="voucher-list">
      {vouchers.map((voucher) => (
        <p key={voucher.code} className="voucher-list__item">
          <FormattedPrice className="voucher-list__item__applied-amount" value={voucher.appliedAmount} />
          {getVoucherName(voucher)}
          <span className="voucher-list__item__code"> ({voucher.code})</span>
        </p>
      ))}
    </div>
  );
}
