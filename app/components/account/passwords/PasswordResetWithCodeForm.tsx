/*
 * Asks for the code from the mail in a single text field. The form checks only that something was
 * entered; whether the code is right is for the server to tell.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import valdra from "@valdra/valdra";
import { SubmitButton } from "../SubmitButton";

/**
 * The name randomStr links the view, the field list, the schema and the caller, which reads the
 * submitted code under it, so it can only be renamed in all of them together.
 */
function PasswordResetWithCodeFormView({
  fields,
  onSubmit,
  label = "account.passwordreset.code.label",
}: { label?: string } & FormViewProps<"randomStr">) {
  return (
    <form noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField type="text" label={label} required field={fields.randomStr} />
      <div className="contentbox--noborder contentbox--button margin--top--small">
        <SubmitButton text="form.button.resetPassword" />
      </div>
    </form>
  );
}

export const PasswordResetWithCodeForm = createForm<"randomStr">({
  fields: ["randomStr"],
  validationSchema: () => ({ randomStr: valdra.string().required() }),
})(PasswordResetWithCodeFormView);
