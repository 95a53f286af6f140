/*
 * Builds a form with a single text field and a save button. The view only draws the field and
 * passes on the submit handler it is given; fields, validation and submission come from
 * createForm, which wraps it.
 */
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { useAppContext } from "@core/react/AppContext";
import valdra from "@valdra/valdra";
import { Button } from "./Button";

function InlineEditFormView({ fields, onSubmit }: FormViewProps<"messageValue">) {
  const { locale } = useAppContext();
  return (
    <form className="message-area" onSubmit={onSubmit}>
      <LocalizableField type="textarea" className="message-area" field={fields.messageValue} />
      <Button
        className="btn btn--full btn--action"
        text={locale.getMessage("inlineedit.form.save.button")}
        isRawText
        useATag={false}
        onClick={onSubmit}
      />
    </form>
  );
}

/** One text area and a save button; an empty text is a text too. */
export const InlineEditForm = createForm({
  fields: ["messageValue"],
  // The string carries no further rule, so an editor can save "" to blank a text.
  validationSchema: () => ({ messageValue: valdra.string() }),
})(InlineEditFormView);
