import { viennaClock } from "@core/dates/viennaClock";
import type { DeliveryProposal, DeliveryProposalsAnswer } from "@core/order/OrderStatusData";
import { range } from "es-toolkit";
import { memory } from "./memory";
import type { StoredOrder } from "./orderBook";

interface Delivery {
  /** Those of the last answer: only they can be booked. */
  offered: DeliveryProposal[];
  /** How often proposals were made since the first of them, and when that was. */
  rounds: number;
  since: number;
  booked?: DeliveryProposal;
}

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const HOLD_TIME = 120_000;
const FIRST_DAY = 7;
const DAYS_A_ROUND = 2;
const ROUNDS = 3;
const TOUR_STARTS = [8, 12, 16];
const TOUR_HOURS = 4;

/** What has been arranged with the customer about an order's carrier goods. */
export const deliveryOf = memory((_order: StoredOrder): Delivery => ({ offered: [], rounds: 0, since: 0 }));

/** Every call offers later days. After the last round, or when the proposals have run out, it begins anew. */
export function proposeTours(order: StoredOrder): DeliveryProposalsAnswer {
  const delivery = deliveryOf(order);
  if (delivery.rounds === ROUNDS || Date.now() - delivery.since >= HOLD_TIME) {
    Object.assign(delivery, { rounds: 0, since: Date.now() });
  }
  const first = DAYS_A_ROUND * delivery.rounds++;
  delivery.offered = workingDays()
    .slice(first, first + DAYS_A_ROUND)
    .flatMap((day) => TOUR_STARTS.map((hour) => tour(day, hour)));
  return {
    deliveryAppointmentProposalEntries: delivery.offered,
    noMoreAppointments: delivery.rounds === ROUNDS,
  };
}

/** Noon of each by the world's clock, when it is the same day and the same summer or winter time in Vienna. */
function workingDays(): Date[] {
  const noon = new Date().setUTCHours(12, 0, 0, 0);
  return range(FIRST_DAY, FIRST_DAY + 14)
    .map((days) => new Date(noon + days * DAY))
    .filter((day) => day.getUTCDay() % 6 !== 0);
}

function tour(day: Date, hour: number): DeliveryProposal {
  const start = day.getTime() + (hour - viennaClock(day).hours) * HOUR;
  return {
    proposalId: `tour-${start / HOUR}`,
    startDate: new Date(start).toISOString(),
    endDate: new Date(start + TOUR_HOURS * HOUR).toISOString(),
  };
}
