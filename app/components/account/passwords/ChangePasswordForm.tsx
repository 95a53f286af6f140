/*
 * Asks for a new password twice, with the customer's e-mail address passed along for password
 * managers. The view draws the two fields, and the schema wants both filled and alike.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import valdra from "@valdra/valdra";
import { SubmitButton } from "../SubmitButton";
import { NewPasswordFields } from "./NewPasswordFields";

type FieldName = "password" | "passwordrepeat";

function ChangePasswordFormView({ fields, onSubmit, email }: FormViewProps<FieldName> & { email?: string }) {
  const inputs = [
    { field: fields.password, label: "form.label.newPassword" },
    { field: fields.passwordrepeat, label: "form.label.newPasswordConfirmation" },
  ];
  return (
    <form noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <NewPasswordFields email={email} inputs={inputs} />
      <SubmitButton text="account.emailandpassword.passwordchangebutton.text" />
    </form>
  );
}

export const ChangePasswordForm = createForm<FieldName>({
  fields: ["password", "passwordrepeat"],
  // The comparison names the other key of this schema, so renaming the field means changing it
  // here too. The browser's own checks are off through noValidate, which leaves the rules to this
  // schema.
  validationSchema: () => ({
    password: valdra.string().required(),
    passwordrepeat: valdra.string().required().sameAs("password"),
  }),
})(ChangePasswordFormView);
