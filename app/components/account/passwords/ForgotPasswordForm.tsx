import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { emailFormDescription } from "../emailFormDescription";
import { SubmitButton } from "../SubmitButton";

function ForgotPasswordFormView({ fields, onSubmit }: FormViewProps<"email">) {
  return (
    <form noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField
        type="email"
        label="account.passwordforgot.email.label"
        required
        field={fields.email}
      />
      <Message tagName="div" code="account.passwordforgot.info.text" className="margin--bottom--small" />
      <div className="contentbox--noborder contentbox--button">
        <SubmitButton text="account.passwordforgot.resetbutton.text" />
      </div>
    </form>
  );
}

export const ForgotPasswordForm = createForm(emailFormDescription)(ForgotPasswordFormView);
