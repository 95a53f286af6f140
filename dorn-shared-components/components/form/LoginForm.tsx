/*
 * Asks for address and password, sends them as a login, and deals with the outcome. The outer
 * component owns the sending and what follows it; createForm puts the field state and the check of
 * the schema between it and the view, which only draws. Whether a login is running and which
 * errors it brought are read from the shared account state, so form and view see the same thing.
 * After the answer the order matters: a refusal is reported first, and only a finished login
 * clears the form and calls back.
 */
import type { FieldValues } from "@core/forms/fieldState";
import { useIsMounted } from "@core/react/useIsMounted";
import { showErrors } from "@shared/actions/errors";
import { clearFormData } from "@shared/actions/forms";
import { login } from "@shared/actions/login";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import { Button } from "@shared/components/link/Button";
import Message from "@shared/components/text/Message";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import valdra from "@valdra/valdra";
import { useContext } from "react";
import { useDispatch, useSelector } from "react-redux";
import { FormField } from "./FormField";
import { LoginHostContext } from "./LoginHostContext";
import "./LoginForm.css";

/** Logs the customer in by itself and tells what went wrong. */
export function LoginForm({ formName, onLoggedIn }: { formName: string; onLoggedIn?: () => void }) {
  const dispatch = useDispatch<SharedDispatch>();
  // Undefined where no provider stands above; login is then called without a host.
  const host = useContext(LoginHostContext);
  // Disables the form while a login runs, so a second press does not send another one.
  const isLoading = useSelector(({ sharedAccount }: SharedState) => sharedAccount.loginLoading);
  const isMounted = useIsMounted();

  async function onSubmit({ email, password }: FieldValues) {
    // Field values have a wider type than text, while the login takes texts. The schema requires
    // both, so neither is missing here.
    const credentials = { username: String(email), password: String(password) };
    const { state, failure } = await dispatch(login(credentials, host));
    // The customer may have closed the dialog that holds the form.
    if (state === "failed" && !isMounted.current) {
      // The view that would list the errors is gone, so they go to the shared ones. Only the
      // message is kept, since a field name would point into a form that no longer exists: {
      // field: "password", message: "Wrong password" } becomes { message: "Wrong password" }.
      dispatch(showErrors({ errors: failure.errors.map(({ message }) => ({ message })) }));
    }
    // After any other outcome the input stays, so the customer can correct it and try again.
    if (state !== "done") return;
    // Comes before the callback, which may well take the form off the page.
    dispatch(clearFormData(formName));
    onLoggedIn?.();
  }
  return <Form formName={formName} disabled={isLoading} onSubmit={onSubmit} />;
}

const LoginFormView = ClassNamePrefix(function LoginForm({
  fields,
  onSubmit,
}: FormViewProps<"email" | "password">) {
  // Errors that name a field are filtered out of the list below the form; a loginErrors without a
  // value passes through as undefined.
  const { loginErrors, loginLoading } = useSelector(({ sharedAccount }: SharedState) => sharedAccount);
  return (
    <div className="login-frame">
      <LoadingIndicator type="fill" loading={loginLoading} />
      <form className="login-form _m-s3-b" onSubmit={onSubmit}>
        <div>
          <FormField type="text" label="shared.email" required field={fields.email} />
        </div>
        <div>
          <FormField
            type="password"
            label="shared.password"
            required
            field={fields.password}
            className="_m-s3-b"
          />
        </div>
        <div className="_row">
          <div className="_col-10 _ta-right _p-s1-x">
            <Message code="shared.mandatory" className="required-field hint" />
          </div>
        </div>
        <div className="_m-s1-x">
          <Button
            code="shared.login"
            className="button -default -action _col-4-sm-up _col-10-sm-down"
            onClick={onSubmit}
          />
        </div>
      </form>
      <ErrorMessageList errors={loginErrors?.filter(({ field }) => !field)} />
    </div>
  );
});

/**
 * Created once at module level: a form component made during a drawing would be a new type each
 * time, and React would throw away its state.
 */
const Form = createForm({
  fields: ["email", "password"],
  // The keys must match the field names above, since each rule belongs to the field of the same
  // name.
  validationSchema: () => ({
    email: valdra.string().email().required(),
    password: valdra.string().required(),
  }),
})(LoginFormView);
