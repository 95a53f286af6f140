import { SubmitButton } from "@app/components/account/SubmitButton";
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { Link } from "@core/router/Link";
import valdra from "@valdra/valdra";

const formFields = ["email", "password"] as const;

function OnboardingLoginFormView({ fields, onSubmit }: FormViewProps<(typeof formFields)[number]>) {
  return (
    <form className="contentbox" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      {formFields.map((name) => (
        <LocalizableField
          key={name}
          type={name}
          label={`form.label.${name}`}
          placeholder={`form.placeholder.${name}`}
          required
          field={fields[name]}
        />
      ))}
      <SubmitButton text="onboarding.login.loginbutton.text" />
      <Link to="/onboarding/login/passwordforgot" className="onboarding__link">
        <Message code="onboarding.login.forgotPassword" />
      </Link>
    </form>
  );
}

export const OnboardingLoginForm = createForm({
  fields: formFields,
  validationSchema: () => ({
    email: valdra.string().email().required(),
    password: valdra.string().required(),
  }),
})(OnboardingLoginFormView);
