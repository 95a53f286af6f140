/*
 * Picks the applied vouchers of a basket and tells from configured patterns whether a code also
 * needs a PIN or a bonus card.
 */
import type { Voucher } from "@core/basket/Voucher";
import type { Config } from "@core/configuration/configuration";

/**
 * A missing list counts as empty.
 */
export function getAppliedVouchers(vouchers?: Voucher[]): Voucher[] {
  return (vouchers ?? []).filter(({ voucherApplied }) => voucherApplied);
}

/**
 * The pattern may match anywhere in the code unless it brings its own anchors.
 */
export const isPinRequired = (config: Config, code: string) => matches(config.get("pinCouponPattern"), code);

export const isBonusCardRequired = (config: Config, code: string) =>
  matches(config.get("bcCouponPattern"), code);

/** Without a pattern no code asks for more. */
const matches = (pattern: string | undefined, code: string) =>
  pattern ? new RegExp(pattern).test(code) : false;
