/*
 * Draws one month: controls for its neighbours, the hour filter and a grid of days from Monday to
 * Saturday. It keeps no state; month, slots and hours come in as props, `monthGrid` derives from
 * them which days can be chosen, and choices go out through callbacks. The grid changes once the
 * owner passes new props.
 */
import { getFirstDayOfMonth } from "@core/dates/calendarSteps";
import { useAppContext } from "@core/react/AppContext";
import type { TimeSlot } from "@core/timendo/types";
import { Text } from "@shared/components/text/Text";
import { isMobile } from "@shared/utils/common";
import { NR_DAYS_IN_WEEK, SUNDAY_INDEX } from "@shared/utils/dateTimeUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { range } from "es-toolkit";
import { memo, useCallback } from "react";
import { useDateFormat } from "../useDateFormat";
import { CalendarItem } from "./CalendarItem";
import { monthGrid } from "./monthGrid";
import { TimeRange, type TimeRangeProps } from "./TimeRange";
import "./Calendar.css";

interface CalendarProps extends TimeRangeProps {
  /** A day of the month to show. */
  currentDate: Date;
  availableSlots: TimeSlot[];
  onDateChange: (day: Date, daily: boolean) => void;
  onMonthDecrement?: () => void;
  onMonthIncrement?: () => void;
}

/** A month without its Sundays, in which the days with a free slot can be chosen. */
export const Calendar = memo(
  ClassNamePrefix(function Calendar({
    currentDate,
    availableSlots,
    onDateChange,
    onMonthDecrement,
    onMonthIncrement,
    ...timeRange
  }: CalendarProps) {
    const { locale } = useAppContext();
    const format = useDateFormat();
    const month = format(currentDate, "MMMM YYYY");
    const dayNames = isMobile() ? locale.getDayNamesShort() : locale.getDayNames();
    // A day is available when a slot on it starts within the chosen hours. June 2030 begins on a
    // Saturday: five blanks push the 1st into the last of six columns, and there are 25 days,
    // since five Sundays are left out.
    const { blanks, days } = monthGrid(currentDate, availableSlots, [timeRange.timeFrom, timeRange.timeTo]);
    // A click on a day reports `daily` as true; the items themselves know only their date.
    const onDateClicked = useCallback((day: Date) => onDateChange(day, true), [onDateChange]);

    // `offset` counts months from the one shown. The button's name is short on mobile devices and
    // lacks the year, so the title gives month and year in full.
    function monthControl(offset: number, arrow: string, onClick?: () => void) {
      const first = getFirstDayOfMonth(currentDate, offset);
      const name = format(first, isMobile() ? "MMM" : "MMMM");
      return (
        <button
          type="button"
          className={arrow}
          title={format(first, "MMMM YYYY")}
          data-tracking-scope="changeMonth"
          data-tracking-code={name}
          onClick={onClick}
        >
          {name}
        </button>
      );
    }

    // The weekday names are cut to start after Sunday, so that the header matches the columns of
    // the grid below.
    return (
      <div className="calendar">
        <div className="timendo-controls">
          {monthControl(-1, "timendo-arrow-left", onMonthDecrement)}
          <h3 aria-live="polite">{month}</h3>
          {monthControl(1, "timendo-arrow-right", onMonthIncrement)}
        </div>
        <TimeRange {...timeRange} />
        <hr />
        {/* Each day says its own weekday. */}
        <div className="calendar-grid" aria-hidden="true">
          {dayNames.slice(SUNDAY_INDEX + 1, NR_DAYS_IN_WEEK).map((name) => (
            <Text key={name} className="day-header">
              {name}
            </Text>
          ))}
        </div>
        <div className="calendar-grid" role="group" aria-label={month}>
          {range(blanks).map((place) => (
            <span key={place} />
          ))}
          {days.map(({ day, available }) => (
            <CalendarItem
              key={day.getTime()}
              currentDate={day}
              available={available}
              handleClick={onDateClicked}
            />
          ))}
        </div>
      </div>
    );
  }),
);
