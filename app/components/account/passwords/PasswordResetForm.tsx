/*
 * Asks for the new password and its repetition, and names the account's address above the fields.
 * The schema wants both filled and alike. Errors from the server are renamed before they reach the
 * fields, because the request has another name for the repetition.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import valdra from "@valdra/valdra";
import { SubmitButton } from "../SubmitButton";
import { NewPasswordFields } from "./NewPasswordFields";

type FieldName = "password" | "passwordConfirmation";

/**
 * With a link, the address is known only after the check has answered. Until then the text and the
 * field for password managers get an empty string.
 */
function PasswordResetFormView({
  fields,
  onSubmit,
  email = "",
}: FormViewProps<FieldName> & { email?: string }) {
  const inputs = [
    { field: fields.password, label: "account.reset.password" },
    { field: fields.passwordConfirmation, label: "account.reset.password.conf" },
  ];
  return (
    // The method keeps the password out of the address while no script runs yet.
    <form method="dialog" noValidate onSubmit={onSubmit}>
      <Message
        tagName="p"
        code="account.reset.password.for"
        messageParams={[email]}
        className="margin--bottom--small"
      />
      <NewPasswordFields email={email} inputs={inputs} />
      <Message tagName="div" code="form.errors.password.policy" />
      <div className="contentbox--noborder contentbox--button margin--top--small">
        <SubmitButton text="form.button.resetPassword" />
      </div>
    </form>
  );
}

export const PasswordResetForm = createForm<FieldName>({
  fields: ["password", "passwordConfirmation"],
  validationSchema: () => ({
    password: valdra.string().required(),
    passwordConfirmation: valdra.string().required().sameAs("password"),
  }),
  formDataTransformations: {
    // No field here is called repeatPassword, so an error for it moves to passwordConfirmation and
    // keeps its other properties. Errors for other fields pass unchanged.
    transformServerErrors: (_config, errors) =>
      errors.map((error) =>
        error.field === "repeatPassword" ? { ...error, field: "passwordConfirmation" } : error,
      ),
  },
})(PasswordResetFormView);
