/*
 * Lays out one field of a form: label, input with help icon, suffix text and error line. One
 * generated id is the root of the others, so label, input and error line can point to each other.
 * The state lives in the form and comes in as `field`; FieldInput draws the input itself, and in
 * compact style nothing else is drawn.
 */
import Message from "@app/components/common/Message";
import { InfoIcon } from "@app/components/modal/InfoIcon";
import { getErrorText, NO_ERROR } from "@core/forms/fieldTexts";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { memo, useId } from "react";
import { FieldInput, type FieldInputProps } from "./FieldInput";
import { LabelText } from "./LabelText";

export interface LocalizableFieldProps extends FieldInputProps {
  hideLabel?: boolean;
  /** Message code of the text behind the input. */
  suffixLabel?: string;
  /** Message code of a help text. */
  infoIcon?: string;
  /**
   * Puts the help icon into the label above instead of beside the input; without such a label it
   * is not drawn.
   */
  showInfoInLabel?: boolean;
  className?: string;
  /** "compact" draws the input alone: its group shows the rest. */
  style?: "compact";
}

/** One field of a form: label, input and error. It draws again only when its own state changes. */
export const LocalizableField = memo(function LocalizableField({
  hideLabel = false,
  suffixLabel,
  infoIcon,
  showInfoInLabel = false,
  className,
  style,
  ...input
}: LocalizableFieldProps) {
  const { field, type, label, labelPosition = "default", required, disabled, onLabelClick } = input;
  const { locale } = useAppContext();
  const id = useId();
  // The hooks have to run before this return. The id stands before the spread, so the group's
  // value wins even when it is undefined.
  if (style === "compact") return <FieldInput id={id} {...input} />;

  const error = getErrorText(locale, field);
  // Undefined where no label stands above, which makes FieldInput name the input by itself unless
  // the label is inline.
  const labelId = label && labelPosition === "default" && !hideLabel ? `${id}-label` : undefined;
  const errorId = `${id}-error`;
  const helpIcon = infoIcon && <InfoIcon message={infoIcon} />;
  return (
    <div
      className={clsx(
        "localizable-field",
        `localizable-field--${type}`,
        `localizable-field__labelpos-${labelPosition}`,
        error !== null && "invalid",
        className,
      )}
    >
      {label && labelId && (
        <label id={labelId} htmlFor={id} className={disabled ? "disabled-field" : undefined}>
          <LabelText label={label} required={required} onLabelClick={onLabelClick} />
          {showInfoInLabel && helpIcon}
        </label>
      )}
      <div className="fields">
        <FieldInput {...input} id={id} labelId={labelId} errorId={errorId} />
        {!showInfoInLabel && helpIcon}
      </div>
      {suffixLabel && <Message code={suffixLabel} className="suffix-label" />}
      <Markup
        tagName="span"
        id={errorId}
        className="form-errors"
        aria-live="polite"
        html={error ?? NO_ERROR}
      />
    </div>
  );
});
