/*
 * Shows one delivery proposal as a paragraph, with its date put into words for the current locale.
 */
import { formatOrderStatusProposalDate } from "@app/utils/orderStatusTexts";
import { Markup } from "@core/markup/Markup";
import type { DeliveryProposal } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import "./appointment.css";

export function ChosenSlot({ slot }: { slot: DeliveryProposal }) {
  // The text is handed to `Markup` as HTML, so tags in the localized message take effect instead
  // of being shown as characters.
  const html = formatOrderStatusProposalDate(useAppContext().locale, slot);
  return <Markup tagName="p" className="orderstatus-appointment__slot" html={html} />;
}
