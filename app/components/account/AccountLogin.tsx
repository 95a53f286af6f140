/*
 * Draws the login page, where one form with one pair of fields serves two submissions. `LoginForm`
 * calls either `handleLogin` or `handleRegister` with its values, and each handler waits for its
 * outcome and opens a dialog where one is due. The error and loading state of the account come
 * from the store, so they also reflect what other actions have put there. Below the form stand the
 * reasons to register.
 */
import { loginAction } from "@app/actions/account/login";
import { registerAction } from "@app/actions/account/register";
import { showError } from "@app/actions/showError";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useSubmit } from "@core/requests/hooks";
import { AccountFooter, AccountPage } from "./AccountPage";
import { LoginForm } from "./LoginForm";
import { useIsSessionKnown } from "./useIsSessionKnown";

const TITLE = "account.registerlogin.title";

/** One form for logging in and for registering. */
export function AccountLogin() {
  const { locale } = useAppContext();
  const { error, loading } = useAppSelector(({ account }) => account);
  const login = useSubmit(loginAction);
  const registration = useSubmit(registerAction);
  // Any one of the three is enough to show the page as loading.
  const isBusy = useServerMarkup() || loading || login.isRunning;
  // What the server has drawn may yet give way to the menu.
  const isSessionKnown = useIsSessionKnown();

  // Called without values, it still submits: both fields then go through `textOf` as undefined.
  async function handleLogin({ email, password }: FieldValues = {}) {
    const outcome = await login.submit({ username: textOf(email), password: textOf(password) });
    // The first error's message is used. With an empty list the dialog gets its title and no
    // message.
    if (outcome.state === "failed") showError("error.title.login", outcome.failure.errors[0]?.message);
  }

  async function handleRegister({ email, password }: FieldValues = {}) {
    // The same email field is sent as `userid` here, but as `username` for a login.
    const outcome = await registration.submit({ userid: textOf(email), password: textOf(password) });
    // Only success is announced here, again through `showError`; a failed outcome opens no dialog
    // in this handler.
    if (outcome.state === "done")
      showError("registration.success.title", locale.getMessage("registration.success.message"));
  }

  return (
    <AccountPage
      title={TITLE}
      levels={isSessionKnown ? [TITLE, TITLE] : undefined}
      bodyScope="AccountLogin"
      loading={isBusy}
      headline={{ type: "h1", borderBottom: false }}
      footer={<AccountFooter />}
    >
      <LoginForm
        formName="accountLogin"
        registration
        handleLogin={handleLogin}
        handleRegister={handleRegister}
        error={error}
      />
      <Benefits />
    </AccountPage>
  );
}

/**
 * With `isVok` five texts are listed, from `item1` to `item5`, so the numbers must match the
 * message codes. Otherwise a single message takes their place.
 */
function Benefits() {
  const { config } = useAppContext();
  return (
    <div className="contentbox login__noreg">
      {config.isVok ? (
        <>
          <Headline type="h3" code="account.registerlogin.notregistered.listTitle" />
          <ul>
            {[1, 2, 3, 4, 5].map((item) => (
              <li key={item}>
                <Message code={`account.registerlogin.notregistered.item${item}`} />
              </li>
            ))}
          </ul>
        </>
      ) : (
        <Message code="account.registerlogin.notregistered.message" />
      )}
    </div>
  );
}
