import { attempt } from "@core/attempt";
import { FormField } from "@shared/components/form/FormField";
import { isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useState } from "react";
import { formatTime, unformatTime } from "./hours";

interface HourFieldProps {
  hour: number;
  /** For screen readers. */
  name: string;
  trackingScope: string;
  onChange: (hour: number) => void;
}

/** A full hour. The field is empty while it waits for a new one, and reports it when it is left. */
export const HourField = ClassNamePrefix(function HourField(props: HourFieldProps) {
  const { hour, name, trackingScope, onChange } = props;
  const [editing, setEditing] = useState<{ text: string; hour?: number }>();
  // A screen reader would find nothing to read in the emptied field.
  const field = { value: editing?.text ?? formatTime(hour), "aria-label": `${name} ${formatTime(hour)}` };

  function leave() {
    onChange(editing?.hour ?? hour);
    setEditing(undefined);
  }

  return (
    <div className="hour-field" data-tracking-scope={trackingScope}>
      <FormField
        type="text"
        className="time-input"
        field={field}
        onFocus={() => setEditing({ text: "" })}
        onChange={({ target }) => setEditing({ text: target.value, hour: unformatTime(target.value) })}
        onBlur={leave}
      />
      {isMobile() && (
        // A finger gets the phone's picker; keyboards and screen readers use the field below it.
        <input
          type="time"
          className="time-input-hidden"
          tabIndex={-1}
          aria-hidden="true"
          value={formatTime(hour).padStart(5, "0")}
          onClick={({ currentTarget }) => attempt(() => currentTarget.showPicker())}
          onChange={({ target }) => target.value && onChange(unformatTime(target.value))}
        />
      )}
    </div>
  );
});
