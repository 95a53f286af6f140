/*
 * Shows the app's and the shared package's login forms until the store holds a customer with an
 * email, and then a logout button in their place. The app's form gets its handler, error and
 * loading state from here, whereas the shared one is given only its name.
 */
import { loginAction } from "@app/actions/account/login";
import { logoutAction } from "@app/actions/account/logout";
import { LoginForm as AppLoginForm } from "@app/components/account/LoginForm";
import { Button } from "@app/components/common/Button";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { LoginForm as SharedLoginForm } from "@shared/components/form/LoginForm";

/** Both login forms; who is logged in sees that instead. */
export function Logins() {
  const dispatch = useAppDispatch();
  const { error, loginLoading } = useAppSelector(({ account }) => account);
  const customer = useAppSelector(({ sharedAccount }) => sharedAccount.currentUserData);

  // The hooks stand above this return, since React needs the same hooks in the same order at each
  // render, logged in or not.
  if (customer?.email) {
    return (
      <>
        <p role="status">Logged in as {customer.email}</p>
        <Button
          className="btn btn--secondary"
          text="account.accountOverview.logout"
          useATag={false}
          onClick={() => void dispatch(logoutAction())}
        />
      </>
    );
  }

  // The promise is dropped on purpose: the form learns of progress and failure through
  // `loginLoading` and `error` from the store.
  function handleLogin({ email, password }: FieldValues = {}) {
    void dispatch(loginAction({ username: String(email), password: String(password) }));
  }
  return (
    <div className="showcase__states">
      <section aria-label="The app's login">
        <h3>the app's</h3>
        <AppLoginForm
          formName="accountLogin"
          registration
          error={error}
          showNonFormErrors
          disabled={loginLoading}
          handleLogin={handleLogin}
          handleRegister={() => undefined}
        />
      </section>
      <section aria-label="The shared package's login">
        <h3>the shared package's</h3>
        <SharedLoginForm formName="loginForm" />
      </section>
    </div>
  );
}
