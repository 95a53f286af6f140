/*
 * Shows several fields as one. Their labels are joined into a single line, and the first field
 * with an error lends its text to the shared error line. The children are cloned in compact style,
 * which leaves them just their input, and the clones get the ids that tie them to label and error.
 */
import { getErrorText, NO_ERROR } from "@core/forms/fieldTexts";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { cloneElement, type ReactElement, useId } from "react";
import { getLabelText } from "./LabelText";
import type { LocalizableFieldProps } from "./LocalizableField";

interface FieldGroupProps {
  /** Fields that belong together, such as street and house number. */
  children: ReactElement<LocalizableFieldProps>[];
}

/** Puts fields side by side under one label and one error line. */
export function FieldGroup({ children }: FieldGroupProps) {
  const { locale } = useAppContext();
  const id = useId();
  const labelId = `${id}-label`;
  const errorId = `${id}-error`;

  const labelTexts = children.map(({ props }) => getLabelText(locale, props.label ?? "", props.required));
  // The first failing child in drawing order wins. It alone gets the error's id below, so no input
  // is described by the message of its neighbour.
  const invalid = children.find(({ props }) => getErrorText(locale, props.field) !== null);
  return (
    <div className="localizable-field" role="group" aria-labelledby={labelId}>
      <Markup tagName="label" id={labelId} htmlFor={id} className="" html={labelTexts.join(" / ")} />
      <div className="fields fieldgroup">
        {children.map((field, position) =>
          cloneElement(field, {
            key: field.props.field.name,
            style: "compact",
            id: position === 0 ? id : undefined,
            errorId: field === invalid ? errorId : undefined,
          }),
        )}
      </div>
      <span id={errorId} className="form-errors" aria-live="polite">
        {(invalid && getErrorText(locale, invalid.props.field)) ?? NO_ERROR}
      </span>
    </div>
  );
}
