/*
 * Draws the login form and passes the entries to handlers from the host. Both buttons and the
 * form's own submit run through one wrapper, which either asks for validation first or, while the
 * form is collapsed, calls the handler at once without values. The field list and the schema at
 * the end are what createForm works from. The brand decides on the rule, the host on the
 * registration part.
 */
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import type { FieldEvent, FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import valdra from "@valdra/valdra";
import "./LoginForm.css";

interface LoginFormProps {
  /** Without values while the form is collapsed: the host then opens it. */
  handleLogin: (values?: FieldValues) => void;
  /**
   * Used by the registration button alone, so it matters only together with registration.
   */
  handleRegister?: (values?: FieldValues) => void;
  /** Whether the form offers to register too. */
  registration?: boolean;
  /** Shows the buttons alone. */
  collapsed?: boolean;
}

/**
 * All four names turn up as keys in the values that a handler receives, though only the first two
 * are validated.
 */
type LoginField = "email" | "password" | "showpassword" | "stayloggedin";

function LoginFormView({
  fields,
  onSubmit,
  handleLogin,
  handleRegister,
  registration = false,
  collapsed = false,
}: LoginFormProps & FormViewProps<LoginField>) {
  const { config } = useAppContext();
  // Hides by style instead of leaving the elements out, so the inputs stay mounted when the form
  // collapses.
  const hiddenWhileCollapsed = collapsed ? { display: "none" } : undefined;

  // Takes a handler and returns an event listener. Expanded, the listener gives event and handler
  // to onSubmit, which calls the handler with the values once they are valid. Collapsed, it skips
  // validation, as the visitor can't see the fields that would be marked.
  const submitTo = (handle?: (values?: FieldValues) => void) => (event: FieldEvent) => {
    if (!collapsed) return onSubmit(event, handle);
    // Without this, a click on a submit button would go on to fire the form's submit event, and
    // the host would be called a second time. The optional call allows for events that bring no
    // such method.
    event.preventDefault?.();
    handle?.();
  };
  // Serves both the button's click and the form's submit, so the Enter key takes the same way as
  // the button.
  const login = submitTo(handleLogin);

  return (
    // The method keeps the password out of the address while no script runs yet.
    <form
      method="dialog"
      className="contentbox login__login"
      data-tracking-scope="LoginForm"
      onSubmit={login}
    >
      <div style={hiddenWhileCollapsed}>
        <Message code="form.requiredField" className="required-field" />
        <LocalizableField type="email" label="form.label.email" required field={fields.email} />
        <LocalizableField type="password" label="form.label.password" required field={fields.password} />
        <LocalizableField
          type="checkbox"
          label="form.label.stayLoggedIn"
          labelPosition="inline"
          field={fields.stayloggedin}
        />
      </div>
      <div className="buttons">
        <Button
          className="btn btn--action"
          text="account.registerlogin.loginbutton.text"
          useATag={false}
          dataTrackingScope="login"
          onClick={login}
        />
      </div>
      <Link to="/account/passwordforgot" style={hiddenWhileCollapsed}>
        <Message
          code="account.registerlogin.forgotpassword.text"
          className="actionfield actionfield--pwforg"
        />
      </Link>
      {!config.isVok && <hr />}
      {registration && (
        <div className="register-btn-container">
          <Headline type="h2" code="account.registerlogin.notregistered.title" />
          <Button
            className="btn btn--secondary btn--full"
            text="form.button.registerNow"
            useATag={false}
            onClick={submitTo(handleRegister)}
          />
        </div>
      )}
    </form>
  );
}

/** Asks for e-mail address and password; what happens with them is up to the host. */
export const LoginForm = createForm<LoginField>({
  fields: ["email", "password", "showpassword", "stayloggedin"],
  // Registering is checked by these rules as well, since its button goes through the same
  // onSubmit. An entry such as "anna" fails as an address and an empty one fails as required; the
  // two checkbox fields have no rule.
  validationSchema: () => ({
    email: valdra.string().email().required(),
    password: valdra.string().required(),
  }),
})(LoginFormView);
