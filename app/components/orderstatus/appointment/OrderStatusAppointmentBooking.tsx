/*
 * Lets the customer confirm the chosen delivery date and books it. The screen checks what it needs
 * from the store and sends whoever lacks it to the step where it is obtained. The booking itself
 * runs in `useBooking` and may end after the customer has moved on, so its outcome is handled by
 * where they are then: a redirect to the thanks, a message, or new proposals.
 */
import { showErrorMessage } from "@app/actions/errorActions";
import { setDeliveryAppointment } from "@app/actions/orderstatus/setDeliveryAppointment";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { selectedAppointmentDataSelector } from "@app/selectors/orderstatus";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { formatOrderStatusProposalDate } from "@app/utils/orderStatusTexts";
import type { DeliveryProposal, Purchase } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { Redirect } from "@core/router/Redirect";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { usePaths, usePurchase, useWasBooked } from "../hooks";
import { PurchasePage } from "../PurchasePage";
import { showNotAvailable } from "../showNotAvailable";
import { ChosenSlot } from "./ChosenSlot";
import { isAtStep, renewProposals, stopExpiry } from "./proposalExpiry";

export function OrderStatusAppointmentBooking() {
  const paths = usePaths();
  const purchase = usePurchase();
  const selectedAppointmentData = useAppSelector(selectedAppointmentDataSelector);
  const isBooking = useAppSelector(({ orderstatus }) => orderstatus.setAppointmentLoading);
  const onBookDeliveryAppointment = useBooking();
  const wasBooked = useWasBooked();
  // The three checks go from the general to the particular. Without a purchase nothing else can be
  // judged; a booked one goes to the overview before the choice is looked at, so it isn't sent to
  // select again; a missing choice leads to the selection.
  if (!purchase) return <Redirect to={paths.inquiry} />;
  if (wasBooked) return <Redirect to={paths.overview} />;
  if (!selectedAppointmentData) return <Redirect to={paths.selection} />;

  return (
    <PurchasePage
      titleCode="orderstatus.deliveryAppointmentBooking.page.title"
      bodyScope="OrderStatusAppointmentBooking"
      loading={isBooking}
    >
      <div className="contentbox orderstatus-appointment">
        <Message
          tagName="p"
          className="orderstatus-appointment__headline"
          code="orderstatus.orderStatusAppointmentBooking.chosenAppointment"
        />
        <ChosenSlot slot={selectedAppointmentData} />
        <Button
          useATag={false}
          className="btn btn--full btn--action"
          text="orderstatus.deliveryAppointment.book.appointment"
          onClick={() => onBookDeliveryAppointment(purchase, selectedAppointmentData)}
        />
      </div>
    </PurchasePage>
  );
}

/**
 * Returns the function that books a slot. It gets purchase and slot as arguments, so the whole
 * run, including a late message, speaks of the date that was on the screen at the click.
 */
function useBooking() {
  const { locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { thankYou } = usePaths();
  const isCurrent = useIsCurrent();

  return async (purchase: Purchase, slot: DeliveryProposal) => {
    // The button keeps the keyboard's focus while the thanks slide over it.
    if (!isCurrent()) return;
    // Has to come before the request, so that the proposals can't expire while the booking is
    // under way. The clock isn't started again here after a failure; the new proposals see to that
    // state.
    dispatch(stopExpiry(purchase.orderCode));
    // The purchase is spread in full and just the id of the slot is added to it. The result has
    // more outcomes than "failed" and "done"; any other ends the run below without a message or a
    // redirect.
    const { state } = await dispatch(setDeliveryAppointment({ ...purchase, proposalId: slot.proposalId }));
    // Also who has moved on meanwhile must learn that nothing is booked.
    if (state === "failed") dispatch(showNotAvailable(locale));

    // The store that this screen sees stands still when the screen is left.
    const isAt = (step: "selection" | "booking") =>
      dispatch((_, getState) => isAtStep(step, purchase, getState(), history));
    // Someone already back at the selection would go on looking at the old proposals, so new ones
    // are asked for at once. Someone still at the booking needs no request here: the selection
    // asks for itself when it is opened after a failed booking.
    if (state === "failed" && isAt("selection")) void dispatch(renewProposals(purchase, history));
    // Whoever has gone back could otherwise book a second date.
    if (state !== "done") return;
    // At either of the two steps the customer is taken to the thanks. Anywhere else they are left
    // where they are, and the booked date is told in a message instead.
    if (isAt("selection") || isAt("booking")) return redirectTo(history, thankYou);
    const booked = locale.getMessage("orderstatus.deliveryAppointment.final.appointment");
    const title = locale.getMessage("orderstatus.deliveryAppointmentThankYou.page.title");
    dispatch(showErrorMessage(title, `${booked}<br/>${formatOrderStatusProposalDate(locale, slot)}`));
  };
}
