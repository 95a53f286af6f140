/*
 * Draws a select list out of plain elements: a combobox control and a listbox that is in the page
 * only while open. A click on an entry and the keys that choose both end in setValue, which closes
 * the list and hands the value to the parent. The chosen value is not kept here, so the selection
 * moves only once the parent passes a new value. What is kept is whether the list is open, which
 * entry the keys have marked, and whether the customer is still using it, so that the end of the
 * use can be told once.
 */
import { keepInView } from "@core/react/keepInView";
import { usePressOutside } from "@core/react/usePressOutside";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import {
  type AriaAttributes,
  type KeyboardEvent,
  type MouseEvent,
  type ReactNode,
  useId,
  useRef,
  useState,
} from "react";

/** An entry of a select list; a text is both its value and its label. */
export type DropdownOption = string | { value?: string; label?: string };

interface DropdownProps
  extends Pick<
    AriaAttributes,
    "aria-label" | "aria-labelledby" | "aria-describedby" | "aria-invalid" | "aria-required"
  > {
  options?: DropdownOption[];
  value?: string;
  onChange: (event: null, value: string, fieldName?: string) => void;
  /** Called once after a use of the list. */
  onBlur?: () => void;
  placeholder?: ReactNode;
  disabled?: boolean;
  errorIndicator?: boolean;
  /** Handed back with every change. */
  fieldName?: string;
}

interface Entry {
  value: string;
  text: ReactNode;
  /**
   * Tells the placeholder from an option whose value is also empty.
   */
  isPlaceholder?: boolean;
}

/** The select list of wide screens; narrow ones show the phone's own beside it. */
export const Dropdown = ClassNamePrefix(function Dropdown({
  options = [],
  value,
  onChange,
  onBlur,
  placeholder = "...",
  disabled = false,
  errorIndicator = false,
  fieldName,
  ...labels
}: DropdownProps) {
  const id = useId();
  const root = useRef<HTMLDivElement>(null);
  const [isOpen, setOpen] = useState(false);
  // Not the browser's focus: the first toggle sets it and leave clears it, so tabbing past a list
  // that was never opened reports no blur.
  const [hasFocus, setHasFocus] = useState(false);
  // Index into entries, not into options; 0 is the placeholder.
  const [marked, setMarked] = useState(0);

  // The placeholder takes index 0, so the option at index 0 is the entry at index 1.
  const entries: Entry[] = [{ value: "", text: placeholder, isPlaceholder: true }, ...options.map(entryOf)];
  // Skips the placeholder, so an empty value selects an option with value "" if there is one.
  // Without a match this is -1, and the control shows the placeholder.
  const chosen = entries.findIndex((entry) => !entry.isPlaceholder && entry.value === value);

  usePressOutside(root, leave);

  // Ends the use of the list on Tab or a press outside. Without the check, every press elsewhere
  // on the page would report a blur for a list nobody had touched.
  function leave() {
    if (!hasFocus) return;
    setOpen(false);
    setHasFocus(false);
    onBlur?.();
  }

  // The mark starts at the chosen entry each time; with nothing chosen, -1 becomes 0, the
  // placeholder.
  function toggle() {
    setOpen(!isOpen);
    setHasFocus(true);
    setMarked(Math.max(chosen, 0));
  }

  // Leaves hasFocus set: choosing closes the list but does not end its use, so onBlur still
  // follows on Tab or a press outside.
  function setValue(chosenValue: string) {
    setOpen(false);
    onChange(null, chosenValue, fieldName);
  }

  function onControlClick(event: MouseEvent) {
    event.stopPropagation();
    event.preventDefault();
    if (!disabled) toggle();
  }

  function onKeyDown(event: KeyboardEvent) {
    if (disabled) return;
    // Tab keeps its default action, so the focus moves on as usual.
    if (event.key === "Tab") return leave();
    // A closed list reacts only to the keys that open it. For other keys act is false or
    // undefined, and the event is left to the browser and the elements around.
    const act = isOpen ? openKeys[event.key] : closedKeys.includes(event.key) && toggle;
    if (!act) return;
    // Escape closes the list alone, not the dialog around it.
    event.preventDefault();
    event.stopPropagation();
    act();
  }

  const last = entries.length - 1;
  // The fallback covers a mark that points past the end after the options have become fewer.
  const choose = () => setValue(entries[marked]?.value ?? "");
  // Moves stop at both ends and do not wrap: with two options last is 2, and ArrowDown at 2 stays
  // at 2.
  const openKeys: Record<string, (() => void) | undefined> = {
    ArrowDown: () => setMarked(Math.min(marked + 1, last)),
    ArrowUp: () => setMarked(Math.max(marked - 1, 0)),
    Home: () => setMarked(0),
    End: () => setMarked(last),
    Enter: choose,
    " ": choose,
    Escape: () => setOpen(false),
  };

  return (
    <div
      ref={root}
      className={clsx(
        "dropdown -root",
        isOpen && "-is-open",
        chosen < 0 && "-placeholder",
        "_hidden-sm-down",
      )}
    >
      <div
        {...labels}
        className={clsx("control", disabled && "-disabled")}
        role="combobox"
        tabIndex={disabled ? -1 : 0}
        aria-disabled={disabled || undefined}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={id}
        aria-activedescendant={isOpen ? `${id}-${marked}` : undefined}
        onClick={onControlClick}
        onKeyDown={onKeyDown}
      >
        <div className="value">{entries[chosen]?.text || placeholder}</div>
        {errorIndicator && <div className="addon -error" />}
        <span className="arrow" />
      </div>
      {isOpen && (
        <div className="menu" role="listbox" id={id}>
          {options.length === 0 ? (
            <div className="_ta-center _m-s1">
              <LoadingIndicator loading appearance="dots" type="placeholder" size={{ height: "5rem" }} />
            </div>
          ) : (
            entries.map((entry, position) => (
              // biome-ignore lint/a11y/useKeyWithClickEvents: the control hears the keyboard
              <div
                key={entry.isPlaceholder ? "placeholder" : entry.value}
                ref={position === marked ? keepInView : undefined}
                id={`${id}-${position}`}
                className={clsx(
                  "option",
                  entry.isPlaceholder && "-is-placeholder",
                  entry.value === value && "-is-selected",
                  position === marked && "-is-marked",
                )}
                role="option"
                tabIndex={-1}
                aria-selected={entry.value === value}
                onClick={() => setValue(entry.value)}
              >
                {entry.text}
              </div>
            ))
          )}
        </div>
      )}
    </div>
  );
});

/** Keys that open the list. */
const closedKeys = ["ArrowDown", "ArrowUp", "Enter", " "];

/**
 * Fills a missing half from the other: { label: "First" } gets the value "First", and { value: "a"
 * } shows "a". An empty value counts as given, so { value: "", label: "All" } keeps "".
 */
function entryOf(option: DropdownOption): Entry {
  if (typeof option === "string") return { value: option, text: option };
  const { value, label = "" } = option;
  return { value: value ?? label, text: label || value };
}
