import { getPhoneCountryCode } from "@app/utils/countryutils";
import { stripHtmlTags } from "@app/utils/datautils";
import type { Config } from "@core/configuration/configuration";
import { autocompleteOf } from "@core/forms/autocomplete";
import { type FieldState, shownError } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import type { Choice, Locale } from "@core/locale/locale";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import type { ChangeEvent, ComponentProps, KeyboardEventHandler } from "react";
import { ClearableInputField } from "./ClearableInputField";
import { DateField } from "./DateField";
import { LabelText, type LabelTextProps } from "./LabelText";

export type FieldType =
  "text" | "email" | "password" | "tel" | "textarea" | "select" | "radio" | "checkbox" | "date";

export interface FieldInputProps extends Partial<LabelTextProps> {
  /** What it holds beside the state becomes an attribute of the input. */
  field: FieldState & { maxLength?: number };
  type: FieldType;
  /** Where the label stands: above the input, or beside a check box. */
  labelPosition?: "default" | "inline" | "none";
  /** Message code; one of the dialling codes shows that of the shop's country. */
  placeholder?: string;
  /** Choices in place of those that the label names, or whether a date asks for its day. */
  options?: Choice[] | { displayDay?: boolean };
  /** Of plain inputs only. */
  disabled?: boolean;
  /** A plain input takes nothing else. */
  allowedPattern?: RegExp;
  /** What browsers may fill in, where the field's name does not tell it. */
  autoComplete?: string;
  onKeyPress?: KeyboardEventHandler;
  onKeyUp?: KeyboardEventHandler;
  /** Called after the clear control has emptied the field. */
  onClear?: () => void;
  /** Called with a check box beside its label on every click of it. */
  onClick?: (checkbox: HTMLInputElement) => void;
  /** Id of the input. */
  id?: string;
  /** Id of the label above; without it the input names itself. */
  labelId?: string;
  /** Id of the line that shows the error. */
  errorId?: string;
}

/** The input part of a field. */
export function FieldInput(props: FieldInputProps) {
  const { field, type, label, labelPosition, labelId, id, options } = props;
  const { locale } = useAppContext();
  const { error: _error, touched: _touched, clear: _clear, value, ...bound } = field;
  const isInvalid = shownError(field) !== null;

  const isLabelShown = labelId !== undefined || labelPosition === "inline";
  const description = {
    "aria-label": label && !isLabelShown ? stripHtmlTags(locale.getMessage(label)) : undefined,
    "aria-describedby": isInvalid ? props.errorId : undefined,
  };
  const state = { "aria-invalid": isInvalid || undefined, "aria-required": props.required || undefined };
  const attributes = {
    autoComplete: props.autoComplete ?? autocompleteOf(field.name),
    ...bound,
    ...description,
    ...state,
    id,
    value: textOf(value),
  };

  const classesWith = (kind: string) => clsx(field.name, kind, isInvalid && "invalid");
  switch (type) {
    case "select":
      return (
        <div className={classesWith("choices-container select")}>
          <select {...attributes} className={value ? undefined : "default--selected"}>
            {choicesOf(locale, props).map(([choice, text]) => (
              <option key={choice} value={choice ?? ""}>
                {text}
              </option>
            ))}
          </select>
        </div>
      );
    case "radio":
      return (
        <div
          className={classesWith("choices-container radio inline")}
          role="radiogroup"
          aria-labelledby={labelId}
          {...description}
          {...state}
        >
          <ul>
            {choicesOf(locale, props).map(([choice, text]) => (
              <li key={choice}>
                <label>
                  <input {...bound} type="radio" value={choice ?? ""} checked={value === choice} /> {text}
                </label>
              </li>
            ))}
          </ul>
        </div>
      );
    case "checkbox": {
      const isInline = labelPosition === "inline";
      const checkbox = (
        <input
          {...attributes}
          type="checkbox"
          checked={Boolean(value)}
          onClick={({ currentTarget }) => isInline && props.onClick?.(currentTarget)}
        />
      );
      return (
        <div className={classesWith("choices-container field-boolean")}>
          {isInline && label ? (
            <label htmlFor={id}>
              {checkbox}
              <LabelText label={label} required={props.required} onLabelClick={props.onLabelClick} />
            </label>
          ) : (
            checkbox
          )}
        </div>
      );
    }
    case "date": {
      const displayDay = !options || Array.isArray(options) || options.displayDay !== false;
      return (
        <div
          className={classesWith("field-container")}
          role="group"
          aria-labelledby={labelId}
          {...description}
        >
          <DateField field={field} displayDay={displayDay} isInvalid={isInvalid} />
        </div>
      );
    }
    default:
      return (
        <div className={classesWith("field-container")}>
          <TextInput {...props} attributes={attributes} />
        </div>
      );
  }
}

interface TextInputProps extends FieldInputProps {
  attributes: ComponentProps<"input"> & ComponentProps<"textarea">;
}

function TextInput({ attributes, ...props }: TextInputProps) {
  const { field, type, placeholder, disabled, allowedPattern, onKeyPress, onKeyUp, onClear } = props;
  const { locale, config } = useAppContext();
  const textAttributes = { ...attributes, placeholder: getPlaceholderMessage(locale, config, placeholder) };

  function clear() {
    field.clear();
    if (onClear) setTimeout(onClear);
  }

  function onInputFieldChange(event: ChangeEvent<HTMLInputElement>) {
    const input = event.target;
    const isRefused = input.validity.badInput || (input.value && !allowedPattern?.test(input.value));
    if (allowedPattern && isRefused) input.value = textOf(field.value);
    field.onChange(event);
  }

  if (type === "textarea") {
    return <ClearableInputField input={<textarea {...textAttributes} />} onClear={clear} />;
  }
  const input = <input {...textAttributes} type={type} disabled={disabled} onChange={onInputFieldChange} />;
  if (disabled) return input;
  return <ClearableInputField input={input} onClear={clear} onKeyPress={onKeyPress} onKeyUp={onKeyUp} />;
}

/** The texts hold a list for each kind of choice, such as titles and countries. */
function choicesOf(locale: Locale, { options, label = "" }: FieldInputProps): Choice[] {
  if (Array.isArray(options)) return options;
  const kind = label.replace("form.label.", "");
  const choices = locale.getMessage(`formdata.general.${kind}.choices`, null);
  return Array.isArray(choices) ? choices : [];
}

function getPlaceholderMessage(locale: Locale, config: Config, code?: string): string | undefined {
  if (!code) return undefined;
  return code.includes("phoneCountryCodes")
    ? getPhoneCountryCode(locale, config, code)
    : locale.getMessage(code);
}
