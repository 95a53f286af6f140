/*
 * Shows the search field with its clear control and its button. The text belongs to the caller:
 * value comes in, onChange reports typing, and a search is started through onKeyUp or
 * onSearchButtonClick. The component itself looks at neither the key nor the text.
 */
import { useAppContext } from "@core/react/AppContext";
import ClearableInputField from "@shared/components/form/ClearableInputField";
import { Button } from "@shared/components/link/Button";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import type { ChangeEventHandler, KeyboardEventHandler } from "react";
import "./Search.css";

interface SearchProps {
  /**
   * Left out, it becomes the empty text, which keeps the input controlled by React from the first
   * render on.
   */
  value?: string;
  autoFocus?: boolean;
  onChange?: ChangeEventHandler<HTMLInputElement>;
  /**
   * Passed on without a filter, so the caller has to pick out the Enter key.
   */
  onKeyUp?: KeyboardEventHandler<HTMLInputElement>;
  onClear?: () => void;
  onSearchButtonClick?: () => void;
}

/** The field that searches a customer's orders. On small screens the Enter key takes the place of its button. */
export const Search = ClassNamePrefix(function Search({
  value = "",
  autoFocus,
  onChange,
  onSearchButtonClick,
  onKeyUp,
  onClear,
}: SearchProps) {
  const { locale } = useAppContext();
  const hint = locale.getMessage("shared.onlineofflineorder.detailsearch.headline");
  // The hint is also the field's accessible name, since it has no visible label. The limit of 50
  // holds for what is typed or pasted, not for a longer value set from outside.
  const input = { value, autoFocus, onChange, placeholder: hint, "aria-label": hint, maxLength: 50 };
  return (
    <div className="order-search _flex justify-content-between">
      <div className="input-area">
        <span className="icon -magnifier" />
        <ClearableInputField
          className="field _flex justify-content-between"
          input={<input type="search" {...input} />}
          onKeyUp={onKeyUp}
          onClear={onClear}
        />
      </div>
      <Button
        code="shared.onlineofflineorder.search.headline"
        className="button -outlined _hidden-sm-down"
        onClick={onSearchButtonClick}
      />
    </div>
  );
});
