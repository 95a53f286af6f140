/*
 * Lets the customer narrow the hours with two typed fields and a slider between them. All three
 * show `timeFrom` and `timeTo` from the props, and nothing is stored here. A typed hour goes out
 * singly, for the owner to fit to the other end, while the slider reports both ends together.
 */
import { RangeSlider } from "@core/react/RangeSlider";
import type { HourRange } from "@core/timendo/types";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useId } from "react";
import { HourField } from "./HourField";
import { formatTime, type Hours } from "./hours";

export interface TimeRangeProps extends Hours {
  onTimeFromChange: (hour: number) => void;
  onTimeToChange: (hour: number) => void;
  onTimeFilterChange: (hours: HourRange) => void;
}

/** For screen readers, which have read the label of both before. */
const ENDS: [string, string] = ["min.", "max."];

/** The hours that suit the customer: typed at either end, or moved between them. */
export const TimeRange = ClassNamePrefix(function TimeRange(props: TimeRangeProps) {
  const { openingHour, closingHour, timeFrom, timeTo } = props;
  // The id ties the group to the label beneath the slider; `useId` keeps it distinct when several
  // ranges are on the page.
  const labelId = useId();

  // If `timeFrom` or `timeTo` is 0, the slider takes the end of the day in its place: 0 or 24.
  return (
    <div role="group" aria-labelledby={labelId}>
      <div className="time-range" data-tracking-scope="filterStartTimes">
        <HourField
          hour={timeFrom}
          name={ENDS[0]}
          trackingScope="setMinimumTime"
          onChange={props.onTimeFromChange}
        />
        <RangeSlider
          min={openingHour}
          max={closingHour}
          value={[timeFrom || 0, timeTo || 24]}
          pushable={1}
          labels={ENDS}
          valueText={formatTime}
          onChange={props.onTimeFilterChange}
        />
        <HourField
          hour={timeTo}
          name={ENDS[1]}
          trackingScope="setMaximumTime"
          onChange={props.onTimeToChange}
        />
      </div>
      <div id={labelId} className="text -label _ta-center">
        <Message code="shared.timendo.slider.label" />
      </div>
    </div>
  );
});
