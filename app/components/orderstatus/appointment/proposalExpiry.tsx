/*
 * Gives the delivery proposals of an order a limited life. The store keeps proposals, timer id and
 * choice by order code: an answer with proposals starts a timer unless one is running, and when it
 * fires all three are reset. A customer who is then at the selection or booking step of that order
 * ends on the emptied selection, under a dialog that can ask again.
 */
import { closeModal } from "@app/actions/modal";
import { openModalOnPage } from "@app/actions/openModalOnPage";
import {
  clearDeliveryAppointment,
  clearDeliveryAppointmentTimer,
  setDeliveryAppointmentTimer,
  setSelectedAppointment,
} from "@app/actions/orderstatus/appointmentChoice";
import { getDeliveryAppointment } from "@app/actions/orderstatus/getDeliveryAppointment";
import type { AppRequest } from "@app/actions/requests";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import { redirectTo } from "@app/utils/historyutils";
import { orderStatusPaths, pathContains } from "@app/utils/orderStatusPaths";
import type { EnhancedHistory } from "@core/history/types";
import type { Purchase } from "@core/order/OrderStatusData";
import { flushSync } from "react-dom";

/** How long the back end holds its proposals, from its first answer on. */
const MAX_EXPIRATION_TIME = 120_000;

/** Asks for proposals and starts their clock. That belongs to the order: it runs on when the screen is left. */
export function askForProposals(purchase: Purchase, history: EnhancedHistory): AppRequest {
  const { orderCode } = purchase;
  return async (dispatch, getState) => {
    const outcome = await dispatch(getDeliveryAppointment(purchase));
    // A function, because the timeout has to read the id that is stored when it fires, not the one
    // from now.
    const currentTimerId = () => getState().orderstatus.deliveryAppointmentTimer[orderCode];
    const hasProposals = orderCode in getState().orderstatus.deliveryAppointmentData;

    // A further answer keeps the running clock: proposals fetched after 60 seconds expire with the
    // first ones, 60 seconds later. Without an entry for the order no clock starts.
    if (hasProposals && !currentTimerId()) {
      const timerId = setTimeout(() => {
        // A logout forgets the timer without stopping it.
        if (currentTimerId() === timerId) dispatch(expire(purchase, history));
      }, MAX_EXPIRATION_TIME);
      dispatch(setDeliveryAppointmentTimer(orderCode, timerId));
    }
    return outcome;
  };
}

/** The same in place of those that are there. */
export function renewProposals(purchase: Purchase, history: EnhancedHistory): AppRequest {
  return (dispatch, getState) => {
    const { orderCode } = purchase;
    // The stored timer id has to go first, or askForProposals would find it and leave the new
    // proposals on the old clock.
    if (orderCode in getState().orderstatus.deliveryAppointmentData) dispatch(dropProposals(orderCode));
    return dispatch(askForProposals(purchase, history));
  };
}

/**
 * Leaves proposals and choice in place. Without a running timer, clearTimeout gets undefined and
 * does nothing.
 */
export function stopExpiry(orderCode: string): AppThunk {
  return (dispatch, getState) => {
    clearTimeout(getState().orderstatus.deliveryAppointmentTimer[orderCode]);
    dispatch(clearDeliveryAppointmentTimer(orderCode));
  };
}

/**
 * Forgets the timer id without stopping the timeout. One that is still pending later finds a
 * different id, or none, and does nothing.
 */
function dropProposals(orderCode: string): AppThunk {
  return (dispatch) => {
    dispatch(clearDeliveryAppointment(orderCode));
    dispatch(clearDeliveryAppointmentTimer(orderCode));
    dispatch(setSelectedAppointment(orderCode, 0));
  };
}

/** Only who is still choosing for this order is told. */
function expire(purchase: Purchase, history: EnhancedHistory): AppThunk {
  return (dispatch, getState) => {
    if (isAtStep("booking", purchase, getState(), history)) {
      const { selection } = orderStatusPaths(getState().config, history.location.pathname);
      // Drawn while the proposals are still there; without them it would ask for new ones under the dialog.
      flushSync(() => redirectTo(history, selection));
    }
    dispatch(dropProposals(purchase.orderCode));
    // Checked afresh after the redirect, so a customer who came from the booking step passes too.
    // For others the proposals vanish silently.
    if (!isAtStep("selection", purchase, getState(), history)) return;

    // The timer id is already dropped here, so the new answer starts a full two minutes.
    function restart() {
      dispatch(closeModal());
      void dispatch(askForProposals(purchase, history));
    }
    dispatch(
      openModalOnPage({ content: <Expired onRestart={restart} />, closable: false, maskClosable: false }),
    );
    document
      .querySelector(".transition-group__content:last-child .contentbox")
      ?.scrollIntoView({ block: "nearest" });
  };
}

/**
 * The address does not name the order, so the order code is compared as well: a timer of K1 must
 * not disturb someone choosing for K2.
 */
export function isAtStep(
  step: "selection" | "booking",
  { orderCode }: Purchase,
  { orderstatus }: RootState,
  history: EnhancedHistory,
) {
  const isThisOrder = orderstatus.orderStatusData.orderCode === orderCode;
  return isThisOrder && pathContains(history.location.pathname, `/appointment/${step}`);
}

function Expired({ onRestart }: { onRestart: () => void }) {
  return (
    <>
      <Message tagName="p" code="orderstatus.deliveryAppointment.error.timeout" />
      <Button
        useATag={false}
        className="btn btn--full btn--outlined-red"
        text="orderstatus.deliveryAppointment.restart.process"
        onClick={onRestart}
      />
    </>
  );
}
