/*
 * Fills localized message templates for the order status, giving an empty text when there is no
 * value to show.
 */
import type { Locale } from "@core/locale/locale";
import type { DeliveryProposal } from "@core/order/OrderStatusData";
import { formatDate } from "./dateutils";
import { formatString } from "./formatutils";

type DeliverySlot = Pick<DeliveryProposal, "startDate" | "endDate">;

/**
 * The day is written only for the start; a slot from 08:00 to 12:00 ends in just "12:00".
 */
export function formatOrderStatusProposalDate(locale: Locale, slot?: DeliverySlot | null): string {
  if (!slot) return "";
  return formatString(
    locale.getMessage("orderstatus.deliveryAppointment.time.slot"),
    formatDate(locale, slot.startDate, "ddd., DD.MM.YYYY HH:mm"),
    formatDate(locale, slot.endDate, "HH:mm"),
  );
}

export function formatOrderStatusWarning(locale: Locale, value?: string | number | null): string {
  // Zero counts as missing too, so a numeric 0 gives no warning, while the string "0" does.
  if (!value) return "";
  return formatString(
    locale.getMessage("orderstatus.deliveryAppointment.error.service.not.available"),
    value,
  );
}
