/*
 * Draws one day of the month as a button that hands its date back when clicked. A day without
 * `available` is disabled and cannot be chosen.
 */
import { isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { memo } from "react";
import { useDateFormat } from "../useDateFormat";

interface CalendarItemProps {
  currentDate: Date;
  available?: boolean;
  handleClick: (day: Date) => void;
}

export const CalendarItem = memo(
  ClassNamePrefix(function CalendarItem({ currentDate, available, handleClick }: CalendarItemProps) {
    // On mobile devices 7 May shows as 07 and elsewhere as 07.05; the spoken label adds weekday
    // and year in both cases.
    const format = useDateFormat();
    return (
      <button
        type="button"
        className={clsx("day", available && "available")}
        disabled={!available}
        aria-label={format(currentDate, isMobile() ? "dddd, DD. MMMM YYYY" : "dddd, DD.MM.YYYY")}
        data-tracking-scope="DateDay"
        data-tracking-code={format(currentDate, "DD.MM")}
        onClick={() => handleClick(currentDate)}
      >
        {format(currentDate, isMobile() ? "DD" : "DD.MM")}
      </button>
    );
  }),
);
