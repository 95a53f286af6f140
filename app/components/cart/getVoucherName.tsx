/*
 * Renders a voucher's name, or a general text for a coupon without one.
 */
import Message from "@app/components/common/Message";
import type { Voucher } from "@core/basket/Voucher";

export function getVoucherName({ name, type }: Voucher) {
  return !name && type === "COUPON" ? <Message code="coupon.fallbacktext" /> : <span>{name}</span>;
}
