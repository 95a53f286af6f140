/*
 * Reads the delivery appointments proposed for an order and reshapes the answer for the reducer,
 * with the order code in both the request's data and its result.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { orderstatus } from "@app/api/orderstatus";
import type { Purchase } from "@core/order/OrderStatusData";

/** Every answer brings other proposals, which take the place of those before. */
export function getDeliveryAppointment({ orderCode, lastname, purchaseType }: Purchase): AppRequest {
  return read({
    type: actiontypes.REQUEST_DELIVERYAPPOINTMENT,
    data: { orderCode },
    async send({ config }) {
      const answer = await orderstatus(config).getDeliveryAppointment(orderCode, lastname, purchaseType);
      // An answer that leaves the entries out gives an empty list.
      const { deliveryAppointmentProposalEntries: proposalEntries = [], noMoreAppointments } = answer;
      return { orderCode, proposalEntries, noMoreAppointments };
    },
  });
}
