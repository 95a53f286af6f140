/*
 * Turns the appointment into calendar texts once and hands the same `info` to three links, one for
 * each calendar type. All of them set the reminder to 24 hours before the start.
 */
import { useAppContext } from "@core/react/AppContext";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";
import { AddToCalendar } from "./AddToCalendar";
import { type Appointment, getAppointmentInformation } from "./calendarEvent";
import "./TimendoConfirmation.css";

/** Three ways to put the booked appointment into a calendar. */
export const TimendoConfirmation = memo(
  ClassNamePrefix(function TimendoConfirmation(appointment: Appointment) {
    const { locale } = useAppContext();
    // The props are the appointment itself, so `memo` compares `store`, `area` and `start` by
    // identity; an equal but new `Date` renders again.
    const info = getAppointmentInformation(locale, appointment);
    return (
      <div className="_flex _flex-center -col">
        <div className="add-to-calendar-wrapper">
          <AddToCalendar type="outlook" info={info} reminder="24H" />
          <AddToCalendar type="ical" info={info} reminder="24H" />
          <AddToCalendar type="google" info={info} reminder="24H" />
        </div>
      </div>
    );
  }),
);
