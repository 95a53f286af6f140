/*
 * Draws a form field of any type with its label and error, and connects the three by ids built
 * from one useId. The outer component works out the error text and which parts are shown; the
 * inner one turns the field's state into attributes and picks the control by type. Changes go
 * straight to the handlers in the field, and no value is kept here. The memo outside helps only as
 * long as the parent passes the same field object and handlers while nothing has changed.
 */
import { autocompleteOf, inputModeOf } from "@core/forms/autocomplete";
import type { FieldState } from "@core/forms/fieldState";
import { getErrorText, NO_ERROR, textOf } from "@core/forms/fieldTexts";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import {
  type ChangeEventHandler,
  type FocusEventHandler,
  type HTMLInputTypeAttribute,
  type MouseEventHandler,
  memo,
  useId,
} from "react";
import { AutoCompleteField, type Suggestion } from "./AutoCompleteField";
import ClearableInputField from "./ClearableInputField";
import { Dropdown } from "./Dropdown";
import type { InfoIconType } from "./InfoIcon";
import { RatingStarsField } from "./RatingStarsField";

export interface FormFieldProps {
  type: "select" | "autocomplete" | "stars" | "textarea" | HTMLInputTypeAttribute;
  /** A form's field, or any record with a value; what else it holds becomes an attribute of the control. */
  field: Pick<FieldState, "value"> & Partial<FieldState> & { maxLength?: number; "aria-label"?: string };
  /** Message code. */
  label?: string;
  /**
   * Any value but "default" hides the label and still ends up in a class name, so style sheets can
   * tell the positions apart.
   */
  labelPosition?: "default" | (string & {});
  /** Marks the label; the form's schema says what is asked for. */
  required?: boolean;
  /** Of plain inputs only. */
  disabled?: boolean;
  /** Entries of a select list, or suggestions. */
  options?: Suggestion[];
  /** Message code. */
  placeholder?: string;
  /** Width of an input in letters, or of a star in pixels. */
  size?: number;
  onLabelClick?: MouseEventHandler;
  /** For plain inputs whose field has no such handler. */
  onChange?: ChangeEventHandler<HTMLInputElement>;
  onFocus?: FocusEventHandler<HTMLInputElement>;
  onBlur?: FocusEventHandler<HTMLInputElement>;
  /** Message code of a help text beside the input. */
  infoIcon?: string;
  infoIconUiType?: InfoIconType;
  trackingScope?: string;
  trackingCode?: string;
  /** "compact" draws the control alone. */
  style?: "compact";
  className?: string;
}

/** One field of a form: label, control and error. It draws again only when its own state changes. */
export const FormField = memo(
  ClassNamePrefix(function FormField(props: FormFieldProps) {
    const { field, type, label, labelPosition = "default", required, disabled, style, className } = props;
    const { locale } = useAppContext();
    const id = useId();
    // Null means there is nothing to show; the invalid classes, the error icon and the aria
    // attributes all follow from this one value.
    const error = getErrorText(locale, field);
    const isInvalid = error !== null;
    // A hidden label is not lost: the control then carries its text as aria-label.
    const isLabelShown = label && labelPosition === "default" && type !== "hidden";

    // Built before the frame because the compact style returns it alone. The ids of label and
    // error are passed on only where those elements are drawn, as a reference to a missing id
    // would leave the control without a name or description.
    const control = (
      <div className={clsx(field.name, isInvalid && "-invalid")}>
        <FieldControl
          {...props}
          id={id}
          isInvalid={isInvalid}
          labelId={isLabelShown && style !== "compact" ? `${id}-label` : undefined}
          errorId={style === "compact" ? undefined : `${id}-error`}
        />
      </div>
    );
    // Ends here without label and error text; the error still shows in the class and the icon of
    // the control.
    if (style === "compact") return control;

    return (
      <div
        className={clsx(
          "form-field",
          `-${type}`,
          `-labelpos-${labelPosition}`,
          className,
          isInvalid && "-invalid",
        )}
      >
        {isLabelShown && (
          <label id={`${id}-label`} htmlFor={id} className={disabled ? "disabled-field" : undefined}>
            <Markup
              tagName="span"
              onClick={props.onLabelClick}
              html={locale.getMessage(label) + (required ? REQUIRED_MARK : "")}
            />
          </label>
        )}
        {control}
        <Markup
          tagName="span"
          id={`${id}-error`}
          className={clsx("errors", type === "select" && "-skip-left")}
          aria-live="polite"
          html={error ?? NO_ERROR}
        />
      </div>
    );
  }),
);

/**
 * Written with its prefix because it is part of a markup string, not a className that the wrapper
 * around the component could see.
 */
const REQUIRED_MARK = '<span class="sc__required"> *</span>';

/**
 * What the frame has worked out for the control, on top of the props it was given itself.
 */
interface FieldControlProps extends FormFieldProps {
  id: string;
  isInvalid: boolean;
  /** Of the shown label; without it the control names itself. */
  labelId?: string;
  errorId?: string;
}

const FieldControl = ClassNamePrefix(function FieldControl(props: FieldControlProps) {
  const { field, type, size, label, options = [], disabled, id, isInvalid, labelId, errorId } = props;
  const { locale } = useAppContext();
  // Takes out what is no attribute of an element. The rest, such as name, maxLength, onChange and
  // onBlur, goes to the control as it stands, so a new entry in the field's state would reach the
  // page too unless it is taken out here.
  const { error: _error, touched: _touched, clear, value, ...bound } = field;

  // Shared by the native controls, the own list and the stars. The message is used as aria-label
  // only while no label is shown; otherwise the element named by labelId does that job.
  const description = {
    "aria-label": label && !labelId ? locale.getMessage(label) : field["aria-label"],
    "aria-describedby": isInvalid ? errorId : undefined,
    "aria-invalid": isInvalid || undefined,
    "aria-required": props.required || undefined,
  };
  // Later entries win: a field may replace autoComplete and inputMode, but not the id, the size,
  // the value or the placeholder, which are set after it.
  const control = {
    autoComplete: field.name && autocompleteOf(field.name),
    inputMode: field.name ? inputModeOf(field.name) : undefined,
    ...bound,
    ...description,
    id,
    size,
    value: textOf(value),
    placeholder: props.placeholder && locale.getMessage(props.placeholder),
  };
  // Gives own controls the call shape (null, value), and drops the field name that the list would
  // add as a third argument.
  const choose = (_event: null, chosen: string) => field.onChange?.(null, chosen);
  // For the frame of inputs that can be emptied; it is used by the textarea and the plain inputs.
  const wrapper = {
    onClear: clear,
    errorIndicator: isInvalid,
    onBlur: props.onBlur,
    infoIcon: props.infoIcon,
    infoIconUiType: props.infoIconUiType,
    trackingScope: props.trackingScope,
    trackingCode: props.trackingCode,
  };

  switch (type) {
    // Draws two lists with the same options and lets the style sheet show one by the width of the
    // window. The id belongs to the native select, which the label's htmlFor reaches; the own list
    // is no form element and is named through aria-labelledby instead.
    case "select": {
      // Serves as the placeholder of the own list and as the first, empty option of the native
      // one.
      const emptyChoice = locale.getMessage("shared.please.choose");
      return (
        <>
          <Dropdown
            {...description}
            aria-labelledby={labelId}
            value={control.value}
            options={options}
            onChange={choose}
            onBlur={field.onBlur}
            placeholder={emptyChoice}
            errorIndicator={isInvalid}
          />
          <div className="_hidden-sm-up dropdown">
            <div className="control">
              <select {...control} className="value">
                <option value="">{emptyChoice}</option>
                {options.map((option) => (
                  <option key={option.value} value={option.value}>
                    {option.label}
                  </option>
                ))}
              </select>
              {isInvalid && <div className="addon -error" />}
              <span className="arrow" />
            </div>
          </div>
        </>
      );
    }
    // Here onChange passes the event on together with the text, unlike the list and the stars,
    // which have no event to give.
    case "autocomplete":
      return (
        <AutoCompleteField
          aria-labelledby={labelId}
          suggestions={options}
          onChange={(event, text) => field.onChange?.(event, text)}
          onBlur={field.onBlur}
          errorIndicator={isInvalid}
          trackingScope={props.trackingScope}
        />
      );
    // No form element takes the id here, so the group of stars gets its name from aria-labelledby
    // or aria-label.
    case "stars":
      return (
        <RatingStarsField
          {...description}
          aria-labelledby={labelId}
          value={control.value}
          onChange={choose}
          size={size}
          errorIndicator={isInvalid}
        />
      );
    case "textarea":
      // React's types know no type attribute on a textarea; spreading it in from an object passes
      // the type check.
      return <ClearableInputField {...wrapper} input={<textarea {...control} {...{ type }} />} />;
    // Has no frame, since there is nothing to see or to empty.
    case "hidden":
      return <input {...control} type="hidden" />;
    default: {
      const { onChange, onFocus, onBlur } = props;
      // The handlers from the props come first, so those of the field replace them wherever the
      // field has its own. For a field from a form, an onChange given as a prop is therefore not
      // called by the input.
      const input = <input {...{ onChange, onFocus, onBlur }} {...control} type={type} disabled={disabled} />;
      // A disabled input goes without the frame and so without the means to empty it.
      return disabled ? input : <ClearableInputField {...wrapper} input={input} />;
    }
  }
});
