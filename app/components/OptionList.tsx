import clsx from "clsx";
import { Fragment, useId, useState } from "react";
import "./OptionList.css";

export interface Option {
  label: string;
  /** Its place in the list. */
  idx: number;
}

interface OptionListProps {
  options?: Option[];
  /** What is being chosen, for screen readers. */
  label?: string;
  /** Counts only when the list is first drawn. */
  preSelectedIdx?: number;
  onOptionSelected?: (option: Option) => void;
  /** After how many options a line follows. */
  spacerInterval?: number;
}

/** Options of which one is highlighted. */
export function OptionList(props: OptionListProps) {
  const { options, label, preSelectedIdx, onOptionSelected, spacerInterval = 0 } = props;
  const [selectedIdx, setSelectedIdx] = useState(preSelectedIdx);
  const name = useId();
  if (!options) return null;

  function select(option: Option) {
    setSelectedIdx(option.idx);
    onOptionSelected?.(option);
  }

  return (
    // biome-ignore lint/a11y/noNoninteractiveElementToInteractiveRole: the list holds nothing but its radio buttons
    <ul className="optionlist" role="radiogroup" aria-label={label}>
      {options.map((option, place) => (
        <Fragment key={option.idx}>
          {place > 0 && spacerInterval > 0 && place % spacerInterval === 0 && <hr />}
          <li
            role="none"
            className={clsx("optionlist__option", place === selectedIdx && "optionlist__option--selected")}
          >
            <label>
              <input
                type="radio"
                name={name}
                checked={place === selectedIdx}
                onChange={() => select(option)}
              />
              {option.label}
            </label>
          </li>
        </Fragment>
      ))}
    </ul>
  );
}
