/*
 * Renders a row of filters and passes what is chosen up to the owner. Filter keeps no state: the
 * chosen values come in through options, and onChange reports the field's name with the new value.
 * Choice renders its list twice, as a Dropdown and as a native select, and both report through the
 * same callback, so the owner can't tell which one was used.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { Dropdown } from "@shared/components/form/Dropdown";
import { Button } from "@shared/components/link/Button";
import type { FilterOption } from "@shared/utils/format";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import "./Filter.css";

export interface FilterList {
  /**
   * Also the React key of the list, so it has to differ from one list to the next.
   */
  fieldName: string;
  /**
   * Their values are the keys of the option elements and must not repeat within a list. The empty
   * value is taken by the placeholder.
   */
  choices: FilterOption[];
  /**
   * Missing or empty while nothing is chosen; the select then carries the placeholder class.
   */
  value?: string;
  placeholderCode: string;
}

interface FilterProps {
  options: FilterList[];
  /** The placeholder has the empty text as its value. */
  onChange: (fieldName: string, value: string) => void;
  onResetFilter: () => void;
  /**
   * When not set, the reset button is hidden by a class but stays in the tree.
   */
  showResetFilter?: boolean;
}

/** Lists to choose from, and the button that resets them all. */
export const Filter = ClassNamePrefix(function Filter({
  options,
  onChange,
  onResetFilter,
  showResetFilter,
}: FilterProps) {
  return (
    <div className="order-filter">
      <div
        className={clsx(
          "filter-lists _flex",
          environment().isMobile ? "justify-content-between" : "justify-content-end",
        )}
      >
        {options.map((list) => (
          <Choice key={list.fieldName} {...list} isLast={list === options.at(-1)} onChange={onChange} />
        ))}
      </div>
      <Button
        code="shared.onlineofflineorder.resestallfilters.headline"
        className={clsx("reset-filter text-button icon -delete", !showResetFilter && "hide")}
        onClick={onResetFilter}
      />
    </div>
  );
});

/** Wide screens show our own list, narrow ones the phone's. */
const Choice = ClassNamePrefix(function Choice({
  fieldName,
  choices,
  value,
  placeholderCode,
  isLast,
  onChange,
}: FilterList & Pick<FilterProps, "onChange"> & { isLast: boolean }) {
  // Looked up as text, not rendered by a message component, because it goes into aria-label
  // attributes as well as into the first option.
  const placeholder = useAppContext().locale.getMessage(placeholderCode);
  return (
    <>
      <Dropdown
        {...{ fieldName, value, placeholder }}
        options={choices}
        className={clsx("dropdown", isLast && "-last")}
        aria-label={placeholder}
        onChange={(_event, chosen) => onChange(fieldName, chosen)}
      />
      <select
        name={fieldName}
        defaultValue={value}
        className={clsx("_hidden-sm-up", !value && "-placeholder")}
        aria-label={placeholder}
        onChange={({ target }) => onChange(fieldName, target.value)}
      >
        <option value="" className="-is-placeholder">
          {placeholder}
        </option>
        {choices.map((choice) => (
          <option key={choice.value} value={choice.value}>
            {choice.label}
          </option>
        ))}
      </select>
    </>
  );
});
