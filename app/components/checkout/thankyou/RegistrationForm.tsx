/*
 * Builds the form that asks for a password, its repetition and consent to the terms. createForm
 * joins the field names, the rules and the view; the view gets one field object per name and the
 * submit handler. The e-mail address is no field and is only passed through to the password
 * inputs.
 */
import { NewPasswordFields } from "@app/components/account/passwords/NewPasswordFields";
import { SubmitButton } from "@app/components/account/SubmitButton";
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { TermsField } from "@app/forms/TermsField";
import valdra from "@valdra/valdra";

const formFields = ["password", "passwordConfirmation", "acceptTerms"] as const;

/**
 * The union of the three literal names, so that a misspelt field in the view does not compile.
 */
type FieldName = (typeof formFields)[number];

function RegistrationFormView({ email, fields, onSubmit }: { email: string } & FormViewProps<FieldName>) {
  return (
    <form noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <NewPasswordFields
        email={email}
        inputs={[
          { field: fields.password, label: "form.label.password" },
          { field: fields.passwordConfirmation, label: "form.label.passwordConfirmation" },
        ]}
      />
      <TermsField label="form.label.acceptTerms" field={fields.acceptTerms} />
      <SubmitButton text="form.button.register" onClick={onSubmit} />
    </form>
  );
}

export const RegistrationForm = createForm<FieldName>({
  fields: formFields,
  // sameAs refers to the first field by its name, so renaming "password" needs a change here too.
  validationSchema: () => ({
    password: valdra.string().required(),
    passwordConfirmation: valdra.string().sameAs("password").required(),
    acceptTerms: valdra.custom().required(),
  }),
})(RegistrationFormView);
