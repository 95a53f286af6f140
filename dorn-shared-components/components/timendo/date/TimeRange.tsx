import { useAppContext } from "@core/react/AppContext";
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

/** The hours that suit the customer: typed at either end, or moved between them. */
export const TimeRange = ClassNamePrefix(function TimeRange(props: TimeRangeProps) {
  const { openingHour, closingHour, timeFrom, timeTo } = props;
  const { locale } = useAppContext();
  const labelId = useId();
  const from = locale.getMessage("shared.timendo.slider.from", "From");
  const to = locale.getMessage("shared.timendo.slider.to", "Until");

  return (
    <div role="group" aria-labelledby={labelId}>
      <div className="time-range" data-tracking-scope="filterStartTimes">
        <HourField
          hour={timeFrom}
          name={from}
          trackingScope="setMinimumTime"
          onChange={props.onTimeFromChange}
        />
        <RangeSlider
          min={openingHour}
          max={closingHour}
          value={[timeFrom || 0, timeTo || 24]}
          pushable={1}
          labels={[from, to]}
          valueText={formatTime}
          onChange={props.onTimeFilterChange}
        />
        <HourField hour={timeTo} name={to} trackingScope="setMaximumTime" onChange={props.onTimeToChange} />
      </div>
      <div id={labelId} className="text -label _ta-center">
        <Message code="shared.timendo.slider.label" />
      </div>
    </div>
  );
});
