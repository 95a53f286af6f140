import type { ClearableInput } from "@core/forms/useClearableInput";
import { useAppContext } from "@core/react/AppContext";
import { keepInView } from "@core/react/keepInView";
import { usePressOutside } from "@core/react/usePressOutside";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import {
  type ChangeEvent,
  type FocusEvent,
  type KeyboardEvent,
  memo,
  type Ref,
  type SyntheticEvent,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ClearableInputField, type ClearableInputFieldProps } from "./ClearableInputField";

export const ARROW_DOWN_KEY_NR = 40;
export const ARROW_UP_KEY_NR = 38;
export const ENTER_KEY_NR = 13;

export interface Suggestion {
  /** Of its entry, where values repeat. */
  id?: string | number;
  /** The text shown. */
  label: string;
  /** What choosing by keyboard writes into the input. */
  value: string;
}

/** What owners can do with the field through a reference. */
export interface AutoComplete {
  updateValue(text: string): void;
  hideSuggestions(): void;
}

interface AutoCompleteFieldProps
  extends Omit<ClearableInputFieldProps, "input" | "onClick" | "className" | "onBlur" | "ref"> {
  suggestions?: Suggestion[] | null;
  /** Called without an event once the text has been emptied. */
  onChange: (event: ChangeEvent<HTMLInputElement> | null, text: string) => void;
  onSelect?: (event: SyntheticEvent, suggestion: Suggestion) => void;
  /** Asks for the typed text itself. */
  onSearch?: (text: string) => void;
  onBlur?: (event?: FocusEvent<HTMLInputElement>) => void;
  defaultValue?: string;
  inputRef?: Ref<ClearableInput>;
  /** Names the input in place of its placeholder. */
  "aria-labelledby"?: string;
  ref?: Ref<AutoComplete>;
}

/** A text input with a list of suggestions, which its owner finds for the typed text. */
export const AutoCompleteField = memo(
  ClassNamePrefix(function AutoCompleteField({
    suggestions,
    onChange,
    onSelect,
    onSearch,
    onKeyUp,
    onClear,
    onBlur,
    defaultValue = "",
    inputRef,
    "aria-labelledby": labelId,
    ref,
    ...input
  }: AutoCompleteFieldProps) {
    const { locale } = useAppContext();
    const id = useId();
    const root = useRef<HTMLDivElement>(null);
    const [hasFocus, setHasFocus] = useState(false);
    const [selectedOption, setSelectedOption] = useState(-1);
    const [value, setValue] = useState(defaultValue);
    const entries = suggestions ?? [];
    const isOpen = hasFocus && entries.length > 0;
    const placeholder = locale.getMessage("shared.geolocation.search.placeholder");

    useImperativeHandle(ref, () => ({ updateValue: setValue, hideSuggestions }));

    usePressOutside(root, () => {
      if (!hasFocus) return;
      hideSuggestions();
      onBlur?.();
    });

    function hideSuggestions() {
      setSelectedOption(-1);
      setHasFocus(false);
    }

    function handleChange(event: ChangeEvent<HTMLInputElement>) {
      const text = event.target.value;
      setHasFocus(true);
      setSelectedOption(-1);
      setValue(text);
      onChange(event, text);
    }

    function handleClear() {
      onChange(null, "");
      setValue("");
      onClear?.();
    }

    function handleKeyDown(event: KeyboardEvent) {
      if (event.key === "Tab") hideSuggestions();
      if (event.key !== "Escape" || !isOpen) return;
      // Closes the list alone, not the dialog around it.
      event.preventDefault();
      event.stopPropagation();
      hideSuggestions();
    }

    function handleKeyUp(event: KeyboardEvent<HTMLInputElement>) {
      if (hasFocus) navigate(event);
      else if (event.keyCode === ARROW_DOWN_KEY_NR || event.keyCode === ARROW_UP_KEY_NR) setHasFocus(true);
      onKeyUp?.(event);
    }

    function navigate(event: KeyboardEvent) {
      const step = steps[event.keyCode];
      if (step === undefined) return;
      const candidate = selectedOption + step;
      const isChoice = candidate > -1;
      const position = Math.max(Math.min(candidate, entries.length - 1), 0);
      const entry = isChoice ? entries[position] : undefined;
      if (entry) {
        setValue(entry.value);
        setSelectedOption(position);
      }
      if (event.keyCode !== ENTER_KEY_NR) return;
      if (entry) onSelect?.(event, entry);
      if (isChoice) hideSuggestions();
      else onSearch?.(value);
    }

    return (
      <div ref={root} className="form-field search-field">
        <ClearableInputField
          {...input}
          ref={inputRef}
          className="field"
          onBlur={onBlur}
          onClear={handleClear}
          onClick={() => setHasFocus(true)}
          onKeyUp={handleKeyUp}
          input={
            <input
              type="text"
              placeholder={placeholder}
              value={value}
              onChange={handleChange}
              onKeyDown={handleKeyDown}
              autoComplete="off"
              role="combobox"
              aria-label={placeholder}
              aria-labelledby={labelId}
              aria-autocomplete="list"
              aria-expanded={isOpen}
              aria-controls={id}
              aria-activedescendant={isOpen && selectedOption > -1 ? `${id}-${selectedOption}` : undefined}
            />
          }
        />
        {isOpen && (
          <div className="suggestions" role="listbox" id={id} aria-label={placeholder}>
            {entries.map((suggestion, position) => (
              // biome-ignore lint/a11y/useKeyWithClickEvents: the input hears the keyboard
              <div
                key={suggestion.id ?? suggestion.value}
                ref={position === selectedOption ? keepInView : undefined}
                id={`${id}-${position}`}
                className={clsx("option", position === selectedOption && "-selected")}
                role="option"
                tabIndex={-1}
                aria-selected={position === selectedOption}
                onClick={(event) => {
                  hideSuggestions();
                  onSelect?.(event, suggestion);
                }}
              >
                {suggestion.label}
              </div>
            ))}
          </div>
        )}
      </div>
    );
  }),
);

/** How far a key moves the highlight. */
const steps: Partial<Record<number, number>> = {
  [ARROW_DOWN_KEY_NR]: 1,
  [ARROW_UP_KEY_NR]: -1,
  [ENTER_KEY_NR]: 0,
};
