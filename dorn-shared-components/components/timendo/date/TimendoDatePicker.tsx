/*
 * Runs the date step: it remembers which month is shown, while slots and hours belong to the
 * owner. Typed hours are corrected before they go to `updateTimeFilter` as a pair; hours from the
 * slider and chosen days pass straight through.
 */
import { getFirstDayOfMonth } from "@core/dates/calendarSteps";
import type { HourRange, TimeSlot } from "@core/timendo/types";
import { useState } from "react";
import { StepBox } from "../StepBox";
import { Calendar } from "./Calendar";
import { correctTimeFrom, correctTimeTo, type Hours } from "./hours";

interface TimendoDatePickerProps extends Hours {
  /** A day of the month that the slots belong to. */
  initialDate: Date;
  availableTimeSlots: TimeSlot[];
  getMonthlyTimeSlots: (start: Date, end: Date) => Promise<unknown>;
  updateTimeFilter: (hours: HourRange) => void;
  selectDate: (day: Date, daily: boolean) => void;
}

export function TimendoDatePicker({
  initialDate,
  availableTimeSlots,
  getMonthlyTimeSlots,
  updateTimeFilter,
  selectDate,
  ...hours
}: TimendoDatePickerProps) {
  // `initialDate` counts only on the first render; after that the month moves through
  // `changeMonth` alone.
  const [currentDate, setCurrentDate] = useState(initialDate);
  // With 10 to 17 chosen and closing at 19, typing 20 at the start gives 16 to 17, which keeps an
  // hour between the ends.
  const handleTimeFromChange = (hour: number) => updateTimeFilter(correctTimeFrom(hour, hours));
  const handleTimeToChange = (hour: number) => updateTimeFilter(correctTimeTo(hour, hours));

  async function changeMonth(offset: number) {
    const first = getFirstDayOfMonth(currentDate, offset);
    // The range ends on the first day of the following month: for June it runs from 1 June to 1
    // July.
    await getMonthlyTimeSlots(first, getFirstDayOfMonth(first, 1));
    // This waits for the request, so the old month stays on view until it has finished, and also
    // when it fails.
    setCurrentDate(first);
  }

  return (
    <StepBox trackingCode="datePicker" headline="shared.timendo.datepicker.headline">
      <Calendar
        {...hours}
        currentDate={currentDate}
        availableSlots={availableTimeSlots}
        onDateChange={selectDate}
        onMonthDecrement={() => changeMonth(-1)}
        onMonthIncrement={() => changeMonth(1)}
        onTimeFromChange={handleTimeFromChange}
        onTimeToChange={handleTimeToChange}
        onTimeFilterChange={updateTimeFilter}
      />
    </StepBox>
  );
}
