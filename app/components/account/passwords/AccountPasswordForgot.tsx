/*
 * Asks for an e-mail address and requests the mail that starts a password reset. Once the request
 * is done, the native app moves on to the page for the code, while a browser stays here and
 * confirms the mail in a modal. After a failure neither happens, and the form gets the error from
 * the account state.
 */
import { forgotPassword } from "@app/actions/account/passwordReset";
import { checkSession } from "@app/actions/common/session";
import { openModal } from "@app/actions/modal";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useSubmit } from "@core/requests/hooks";
import { AccountPage } from "../AccountPage";
import { ForgotPasswordForm } from "./ForgotPasswordForm";

const TITLE = "account.passwordforgot.title";

const confirmation = (
  <>
    <Message tagName="p" code="account.forgotpassword.confirmation.text1" className="margin--bottom--small" />
    <Message tagName="p" code="account.forgotpassword.confirmation.text2" />
  </>
);

/** Has a mail sent: with a code for the phone app, with a link everywhere else. */
export function AccountPasswordForgot() {
  const { locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { forgotPasswordError, checkSessionLoading } = useAppSelector(({ account }) => account);
  const { submit, isRunning } = useSubmit(forgotPassword, { keepsLast: true });
  // The session check is a side matter here. Its failure is swallowed, so that it leaves no
  // unhandled rejection, and the customer can still ask for the mail.
  useWhenShown(() => dispatch(checkSession()).catch(() => undefined));

  async function askForMail({ email }: FieldValues) {
    const { isNative } = environment();
    const { state } = await submit({ email: textOf(email) }, isNative ? "code" : "token");
    // Anything but a finished request ends here, so that neither the code page nor the
    // confirmation speaks of a mail that may not have been sent.
    if (state !== "done") return;
    if (isNative) history.push("/account/passwordreset");
    else
      dispatch(
        openModal({
          title: locale.getMessage("account.forgotpassword.confirmation.title"),
          content: confirmation,
        }),
      );
  }

  return (
    <AccountPage
      title={TITLE}
      levels={[TITLE]}
      bodyScope="AccountPasswordForgot"
      className="account accountpasswordforgot"
      loading={isRunning || checkSessionLoading}
    >
      <div className="contentbox">
        <ForgotPasswordForm
          formName="accountPasswordForgot"
          error={forgotPasswordError}
          onSubmit={askForMail}
        />
      </div>
    </AccountPage>
  );
}
