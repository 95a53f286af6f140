/*
 * Lists the vouchers of the cart with amount, name and code, and a message where there is
 * something to tell. Removing is left to the parent, which gets the code through onVoucherRemove.
 * VoucherMessage takes the whole voucher and picks the voucher's own message, a text on the amount
 * left over, or nothing.
 */
import { getVoucherName } from "@app/components/cart/getVoucherName";
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import { Icon } from "@app/components/common/Icon";
import Message from "@app/components/common/Message";
import { formatPrice } from "@app/utils/formatutils";
import type { Voucher } from "@core/basket/Voucher";
import { escapeHtml } from "@core/markup/escapeHtml";
import { useAppContext } from "@core/react/AppContext";

interface PaymentVoucherListProps {
  /**
   * Their codes have to differ, as they serve as the keys of the list.
   */
  vouchers: Voucher[];
  onVoucherRemove: (code: string) => void;
}

export function PaymentVoucherList({ vouchers, onVoucherRemove }: PaymentVoucherListProps) {
  const { locale } = useAppContext();
  if (vouchers.length === 0) return null;
  // Boolean keeps React from printing a bare 0 for an applied voucher without an amount. Only the
  // type VOUCHER gets an icon to remove it.
  return (
    <ul className="vouchers">
      {vouchers.map((voucher) => {
        const { code, type, voucherApplied, appliedAmount } = voucher;
        // Names the code, so that the icons of several vouchers can be told apart.
        const remove = `${locale.getMessage("notification.product.button.remove")}: ${code}`;
        return (
          <li key={code} className="voucher">
            <div>
              {voucherApplied && Boolean(appliedAmount) && (
                <FormattedPrice className="voucher__amount applied" value={appliedAmount} />
              )}
              {getVoucherName(voucher)} ({code})
              <VoucherMessage {...voucher} />
            </div>
            {type === "VOUCHER" && (
              <Icon type="delete" label={remove} onClick={() => onVoucherRemove(code)} />
            )}
          </li>
        );
      })}
    </ul>
  );
}

const overflowMessages = {
  VOUCHER: "checkout.payment.voucher.lostamount.message",
  COUPON: "checkout.payment.coupon.overflowamount.message",
};

function VoucherMessage({ type, voucherMessage, overflowAmount }: Voucher) {
  const { config } = useAppContext();
  if (voucherMessage) return <div className="voucher__message">{voucherMessage}</div>;
  // An overflow of 0 or a type without a text of its own shows nothing.
  if (!overflowAmount || !overflowMessages[type]) return null;
  // The amount enters the message as markup, so the price is escaped before the span is put around
  // it.
  const markup = `<span class="voucher__message__amount">${escapeHtml(formatPrice(config, overflowAmount))}</span>`;
  return (
    <Message
      tagName="div"
      className="voucher__message"
      code={overflowMessages[type]}
      messageParams={[{ markup }]}
    />
  );
}
