import { useAppContext } from "@core/react/AppContext";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useState } from "react";

interface CheckboxProps {
  /** Message code of the label. */
  code: string;
  /** Shown while the code has no text. */
  label?: string;
  /** Holds again with every render of the owner. */
  checked?: boolean;
  /** Told the state before the click. */
  onChange?: (wasChecked: boolean) => void;
  name?: string;
  value?: string;
  trackingScope?: string;
  trackingCode?: string;
}

export const Checkbox = ClassNamePrefix(function Checkbox(props: CheckboxProps) {
  const { code, label, checked, onChange, name, value, trackingScope, trackingCode } = props;
  const { locale } = useAppContext();
  const [isChecked, setChecked] = useState(checked ?? true);
  const [received, setReceived] = useState(props);
  if (received !== props) {
    setReceived(props);
    setChecked(checked ?? false);
  }

  function toggle() {
    setChecked(!isChecked);
    onChange?.(isChecked);
  }

  return (
    <label className="checkbox _flex -items-center -inline">
      <input
        type="checkbox"
        name={name}
        value={value}
        checked={isChecked}
        onChange={toggle}
        data-tracking-scope={trackingScope}
        data-tracking-code={trackingCode}
      />
      <div className="custom-checkbox" />
      <span>{locale.getMessage(code, label)}</span>
    </label>
  );
});
