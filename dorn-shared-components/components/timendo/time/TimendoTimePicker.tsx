/*
 * Shows the appointment times of one day as buttons, with controls for the days before and after
 * it. The day's data is passed on whole to `dayGrid`, which works out the entries for each part of
 * the day, and Slot draws them. A press on a slot hands its start to `selectTime`; a press on a
 * neighbouring day hands that day to `selectDate`, and the new times arrive as props. The only
 * state kept here is which part of the day is open.
 */
import { useAppContext } from "@core/react/AppContext";
import type { HourRange } from "@core/timendo/types";
import Message from "@shared/components/text/Message";
import { isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useEffect, useState } from "react";
import { requestFrameResize } from "../frameMessages";
import { StepBox } from "../StepBox";
import { useDateFormat } from "../useDateFormat";
import { type Day, dayGrid, type GridEntry, getNextDate, getPreviousDate } from "./dayGrid";
import "./TimendoTimePicker.css";

interface TimendoTimePickerProps extends Day {
  selectDate: (day: Date, daily: boolean) => void;
  selectTime: (start: Date) => void;
}

type PartOfDay = "MORNING" | "NOON" | "AFTERNOON";

const NOON_START_HOUR = 12;
const NOON_END_HOUR = 14;
const DAY_CONTROL_FORMAT = "ddd, DD. MMMM";

/** One day's start times in three parts; a phone shows one part at a time. */
export const TimendoTimePicker = ClassNamePrefix(function TimendoTimePicker({
  selectDate,
  selectTime,
  ...day
}: TimendoTimePickerProps) {
  const { date, openingHour, closingHour } = day;
  const { locale } = useAppContext();
  const format = useDateFormat();
  // The screen is asked for the starting value on mount only. "ALL" is never set later, since the
  // tabs that change the state name a single part.
  const [openPartOfDay, setOpenPartOfDay] = useState<PartOfDay | "ALL">(isMobile() ? "NOON" : "ALL");
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parts differ in their height
  useEffect(requestFrameResize, [openPartOfDay]);
  const isOpenPartOfDay = (part: PartOfDay) => openPartOfDay === "ALL" || openPartOfDay === part;
  // With opening hours from 9 to 19 the ranges are [9, 12], [12, 14] and [14, 19]. A slot belongs
  // to the part in which it starts, so 12:00 stands under noon only, and an hour from 11:30 stays
  // in the morning. If the shop closes at 13, the last range is [14, 13]; its negative length
  // gives an empty list.
  const parts: { part: PartOfDay; code: string; hours: HourRange }[] = [
    { part: "MORNING", code: "shared.timendo.timepicker.morning", hours: [openingHour, NOON_START_HOUR] },
    { part: "NOON", code: "shared.timendo.timepicker.noon", hours: [NOON_START_HOUR, NOON_END_HOUR] },
    { part: "AFTERNOON", code: "shared.timendo.timepicker.afternoon", hours: [NOON_END_HOUR, closingHour] },
  ];

  // `aria-disabled` only announces the state: the button keeps its focus and still calls
  // `selectDate`. The `selectDate` of useMoves returns at once for a day before the present
  // moment, so the check there has to stay.
  const dayControl = (other: Date, arrow: string) => (
    <button
      type="button"
      className={arrow}
      aria-disabled={other < new Date()}
      onClick={() => selectDate(other, true)}
    >
      {format(other, DAY_CONTROL_FORMAT)}
    </button>
  );

  // The three parts are drawn at all times, and a closed one is merely hidden by its class.
  return (
    <StepBox trackingCode="timePicker" headline="shared.timendo.timepicker.headline">
      <div className="timendo-controls -days">
        {dayControl(getPreviousDate(date), "timendo-arrow-left")}
        <h3 aria-live="polite">{format(date, "dddd, DD.MM.YYYY")}</h3>
        {dayControl(getNextDate(date), "timendo-arrow-right")}
      </div>
      {isMobile() && (
        <div className="timendo-tabs">
          {parts.map(({ part, code }) => (
            <button
              key={part}
              type="button"
              className={clsx("timendo-tab", isOpenPartOfDay(part) && "-active")}
              aria-pressed={isOpenPartOfDay(part)}
              onClick={() => setOpenPartOfDay(part)}
            >
              <Message code={code} />
            </button>
          ))}
        </div>
      )}
      <div className="timendo-parts">
        {parts.map(({ part, code, hours }) => (
          <div
            key={part}
            className={clsx("timendo-part", !isOpenPartOfDay(part) && "_hidden")}
            role="group"
            aria-label={locale.getMessage(code)}
          >
            {!isMobile() && <Message tagName="h4" className="_ta-center" code={code} />}
            <div className="timendo-slots" data-tracking-scope="Timeslots">
              {dayGrid(day, hours).map((entry) => (
                <Slot key={entry.start.getTime()} {...entry} selectTime={selectTime} />
              ))}
            </div>
          </div>
        ))}
      </div>
    </StepBox>
  );
});

/**
 * A time that is taken stays visible as a disabled button, so the grid keeps its shape. The end
 * shown is the start plus the appointment's duration, so with 60 minutes neighbouring half-hour
 * slots overlap.
 */
const Slot = ClassNamePrefix(function Slot(props: GridEntry & Pick<TimendoTimePickerProps, "selectTime">) {
  const { start, end, available, highlighted, selectTime } = props;
  const format = useDateFormat();
  return (
    <button
      type="button"
      className={clsx("timeslot", { available, "timendo-arrow-right": available, highlighted })}
      disabled={!available}
      data-tracking-scope="Timeslot"
      data-tracking-code={format(start, "HH:mm")}
      onClick={() => selectTime(start)}
    >
      {format(start, "HH:mm")} – {format(end, "HH:mm")}
    </button>
  );
});
