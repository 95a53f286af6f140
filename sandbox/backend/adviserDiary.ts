import type { AppointmentCustomer } from "@core/timendo/types";
import type { AdviceArea } from "@sandbox/data/adviceAreas";
import { chance } from "@sandbox/data/range/chance";
import type { Store } from "@sandbox/data/stores";
import { range } from "es-toolkit";
import { shopMemory } from "./memory";
import type { Shop } from "./shop";

/** Each store has one adviser for each area. */
export interface Adviser {
  store: Store;
  area: AdviceArea;
}

/** A time on the store's clock, counted in milliseconds as if that showed UTC. */
export type ClockTime = number;

export interface Booking extends Adviser {
  id: string;
  start: ClockTime;
  customer: AppointmentCustomer;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const DAYS_AHEAD = 90;
/** No made-up customer takes it, so that every working day has a free afternoon. */
const FREE_HOUR = 15;
const HOLIDAYS = /-(01-01|05-01|12-25|12-26)T/;

/** By their ids. */
export const bookingsOf = shopMemory(() => new Map<string, Booking>());

/** NaN for a text that names no time. */
export const readClock = (text: string): ClockTime => Date.parse(`${text.slice(0, 19).replace(" ", "T")}Z`);

export const writeClock = (time: ClockTime) => `${new Date(time).toISOString().slice(0, 19)}+0000`;

/** When an appointment with the adviser can begin, from tomorrow on. */
export function freeStarts(shop: Shop, adviser: Adviser): ClockTime[] {
  const { store, area } = adviser;
  const now = new Date();
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
  const booked = [...bookingsOf(shop).values()].filter(
    (booking) =>
      booking.area === area && booking.store.code === store.code && booking.store.country === store.country,
  );
  return range(1, DAYS_AHEAD + 1)
    .flatMap((days) => offeredStarts(adviser, today + days * DAY))
    .filter((start) => booked.every((booking) => Math.abs(booking.start - start) >= area.minutes * MINUTE));
}

/** Every half hour while the store is open, but for days off and the hours that other customers have taken. */
function offeredStarts({ store, area }: Adviser, day: ClockTime): ClockTime[] {
  const luck = (time: ClockTime) => chance(time / HOUR, store.code, area.id);
  const weekday = new Date(day).getUTCDay();
  if (weekday === 0 || HOLIDAYS.test(writeClock(day)) || luck(day) < 0.15) return [];

  const [opens, closes] = weekday === 6 ? store.openHours.saturday : store.openHours.weekdays;
  return range(day + opens * HOUR, day + closes * HOUR - area.minutes * MINUTE + 1, HOUR / 2).filter(
    (start) => new Date(start).getUTCHours() === FREE_HOUR || luck(start - (start % HOUR)) > 0.25,
  );
}
