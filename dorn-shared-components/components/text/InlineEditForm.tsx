/*
 * Builds the form for editing a single message text. The view draws the field and the button, and
 * `createForm` supplies it with the field and the submit handler, which serves both the form and
 * the button.
 */
import { useAppContext } from "@core/react/AppContext";
import { FormField } from "@shared/components/form/FormField";
import { Button } from "@shared/components/link/Button";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import valdra from "@valdra/valdra";

const InlineEditFormView = ClassNamePrefix(function InlineEditForm({
  fields,
  onSubmit,
}: FormViewProps<"messageValue">) {
  const { locale } = useAppContext();
  return (
    <form className="message-area" onSubmit={onSubmit}>
      <FormField type="textarea" className="message-area" field={fields.messageValue} />
      <Button
        className="button -full -action"
        title={locale.getMessage("mobile.inlineedit.form.save.button")}
        onClick={onSubmit}
      />
    </form>
  );
});

/** One text area and a save button; an empty text is a text too. */
export const InlineEditForm = createForm({
  fields: ["messageValue"],
  // The name `messageValue` ties the view, this schema and the save handler of `MessageEditModal`
  // together, so it has to change in all of them at once.
  validationSchema: () => ({ messageValue: valdra.string() }),
})(InlineEditFormView);
