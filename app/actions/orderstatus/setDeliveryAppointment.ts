/*
 * Books a proposed delivery appointment through write and leaves it to the caller to show a
 * failure. Success and failure both carry the order code.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { orderstatus } from "@app/api/orderstatus";
import type { Purchase } from "@core/order/OrderStatusData";
import { readableFailure } from "@core/requests/outcome";

export function setDeliveryAppointment(booking: Purchase & { proposalId: string }): AppRequest {
  const { orderCode, lastname, proposalId, purchaseType } = booking;
  return write({
    type: actiontypes.SET_DELIVERYAPPOINTMENT,
    key: orderCode,
    failureShownBy: "caller",
    send({ config, locale, orderstatus: { deliveryAppointmentData } }) {
      const { proposals } = deliveryAppointmentData[orderCode] ?? {};
      // Looked up before the request goes out. It is undefined when the order or the proposal is
      // not in the store, and the booking is sent all the same.
      const slot = proposals?.find((proposal) => proposal.proposalId === proposalId);
      return orderstatus(config)
        .setDeliveryAppointment(orderCode, lastname, proposalId, purchaseType)
        .then(
          (bookingData) => ({ bookingData, orderCode, slot }),
          (reason) => Promise.reject({ ...readableFailure(reason, locale), orderCode }),
        );
    },
  });
}
