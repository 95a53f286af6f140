/*
 * Sets a new password in one of two ways, chosen by the environment. With a code, the request
 * takes the customer's address from what the forgotten-password step left in the account state.
 * With a link, its token is checked once the page is shown, while the form can already be sent;
 * after the reset, the address from that check serves to log in with the new password. Check and
 * reset run independently and share two refs.
 */
import { loginAction } from "@app/actions/account/login";
import { resetPassword, validatePasswordResetToken } from "@app/actions/account/passwordReset";
import { showError } from "@app/actions/showError";
import { useAppSelector } from "@app/store/hooks";
import { replaceUrl } from "@app/utils/historyutils";
import type { PasswordResetToken } from "@core/account/types";
import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { currentVisit } from "@core/history/currentVisit";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRequest, useSubmit } from "@core/requests/hooks";
import { useLocation } from "@core/router/RouterContext";
import { parseQuery } from "@core/urls/query";
import { type ReactNode, useRef } from "react";
import { AccountPage } from "../AccountPage";
import { PasswordResetForm } from "./PasswordResetForm";
import { PasswordResetWithCodeForm } from "./PasswordResetWithCodeForm";

const TITLE = "account.passwordreset.title";

/** What follows the mail: the phone app asks for its code, a browser comes by its link. */
export function AccountPasswordReset() {
  return environment().isNative ? <ResetByCode /> : <ResetByLink />;
}

function ResetByCode() {
  const { history } = useAppContext();
  const { forgotPasswordSuccess, resetPasswordError } = useAppSelector(({ account }) => account);
  const { submit, isRunning } = useSubmit(resetPassword);

  async function reset({ randomStr }: FieldValues) {
    const { state } = await submit(
      { email: forgotPasswordSuccess?.userid, randomStr: textOf(randomStr) },
      "code",
    );
    if (state === "done") history.push("/account/forgotpasswordsuccess");
  }

  return (
    <ResetPage loading={isRunning}>
      <PasswordResetWithCodeForm
        formName="accountPasswordReset"
        error={resetPasswordError}
        onSubmit={reset}
      />
    </ResetPage>
  );
}

function ResetByLink() {
  const { history, locale } = useAppContext();
  const link = linkOf(useLocation().search);
  const error = useAppSelector(({ account }) => account.resetPasswordError);
  const check = useRequest(validatePasswordResetToken);
  const resetting = useSubmit(resetPassword);
  const login = useSubmit(loginAction);
  /** The form can be sent before the check has told whose link it is. */
  const owner = useRef<Promise<string | undefined>>(undefined);
  // True from the moment a reset is sent, and false again only if it failed. It is a ref because
  // the check's callback, made earlier, has to read the value of the moment.
  const isLinkUsed = useRef(false);

  useWhenShown(() => {
    // In place of this page, which would send whoever comes back to it away again.
    if (!link) return replaceUrl(history, "/account/passwordforgot");
    // The promise itself is kept, so that a reset sent early can wait for the address. It gives
    // undefined when the check brought no answer.
    owner.current = check.run(link).then(({ state, answer, failure }) => {
      // A link is invalid once it is used, and then the reset tells how that went.
      const isRefused = state === "failed" && !isLinkUsed.current;
      // Without an answer nothing is known against the link.
      if (failure?.unanswered) showError(null, failure);
      else if (isRefused) replaceUrl(history, "/account/passwordResetTokenInvalid");
      return answer?.email;
    });
  });

  async function reset(values: FieldValues) {
    // While the login runs the password is already changed and the link used, so another submit is
    // dropped.
    if (!link || login.isRunning) return;
    const password = textOf(values.password);
    // The request calls the repetition repeatPassword, and PasswordResetForm maps errors of that
    // name back to its own field.
    const request = { password, repeatPassword: textOf(values.passwordConfirmation), ...link };
    isLinkUsed.current = true;
    const { state } = await resetting.submit(request, "token");
    // After a failed reset the link counts as unused again, so a refusal that comes later does
    // lead to the page for invalid links.
    isLinkUsed.current = state !== "failed";
    if (state !== "done") return;

    // linkOf prefers this query to the one in the address, so a used link has to be cleared here
    // or it would be read again.
    globalThis.vokCore.resetLinkQuery = undefined;
    // Taken before the waits below and compared after them, so that a customer who has gone on
    // meanwhile is not pulled to the account.
    const visit = currentVisit();
    const username = await owner.current;
    // Without an address no login is tried, and the success message is shown instead. A failed
    // login shows its own error, and both cases still go on to the account.
    const outcome = username ? await login.submit({ username, password }) : undefined;
    const success = locale.getMessage("changepassword.success.message");
    if (!outcome) showError("changepassword.success.title", success);
    if (outcome?.state === "failed") showError("error.title.login", outcome.failure);
    if (visit === currentVisit()) replaceUrl(history, "/account");
  }

  return (
    <ResetPage loading={check.isRunning || resetting.isRunning || login.isRunning}>
      <PasswordResetForm
        formName="accountPasswordReset"
        email={check.outcome.answer?.email}
        error={error}
        onSubmit={reset}
      />
    </ResetPage>
  );
}

/** The values go back as they came, not decoded. */
function linkOf(search: string): PasswordResetToken | undefined {
  // For ?token=a&tokenId=b the result holds a and b. If either is missing or empty it is
  // undefined, and ResetByLink then leads to the page that requests a new mail.
  const { token, tokenId } = parseQuery(globalThis.vokCore.resetLinkQuery ?? search, false);
  return token && tokenId ? { token, tokenId } : undefined;
}

function ResetPage({ loading, children }: { loading: boolean; children: ReactNode }) {
  return (
    <AccountPage
      title={TITLE}
      levels={[TITLE]}
      bodyScope="AccountPasswordReset"
      className="account accountpasswordreset"
      headline={{ borderBottom: false }}
      loading={loading}
    >
      <div className="contentbox">{children}</div>
    </AccountPage>
  );
}
