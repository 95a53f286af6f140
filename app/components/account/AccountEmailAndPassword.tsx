/*
 * Lets a logged-in customer change the email address or the password, each with its own form and
 * its own submission. A form's values are turned into plain text, submitted, and the outcome goes
 * to `confirm`, which both changes share. While either submission runs, the page as a whole shows
 * as loading.
 */
import { changeEmail, changePassword } from "@app/actions/account/credentials";
import { showError } from "@app/actions/showError";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import type { Outcome } from "@core/requests/outcome";
import { AccountPage } from "./AccountPage";
import { ChangeEmailForm } from "./ChangeEmailForm";
import { ChangePasswordForm } from "./passwords/ChangePasswordForm";

const TITLE = "account.emailandpassword.title";

export function AccountEmailAndPassword() {
  const { locale, history } = useAppContext();
  // Stays undefined while the store has no current user; the line for the current address is then
  // empty and the password form gets no email.
  const currentEmail = useAppSelector(({ account }) => account.currentUser?.uid);
  const emailChange = useSubmit(changeEmail, { keepsLast: true });
  const passwordChange = useSubmit(changePassword, { keepsLast: true });

  // The argument is also the prefix of the message codes: `changeemail` leads to
  // `changeemail.success.title` and `changeemail.success.message`.
  function confirm(change: "changeemail" | "changepassword", { state }: Outcome) {
    // After any other outcome the customer stays on this page, with no message from here.
    if (state !== "done") return;
    // Despite its name, `showError` announces the success here. It takes the title as a code, but
    // the message as text already looked up.
    showError(`${change}.success.title`, locale.getMessage(`${change}.success.message`));
    history.push("/account");
  }

  async function submitEmail({ email }: FieldValues) {
    confirm("changeemail", await emailChange.submit(textOf(email)));
  }

  async function submitPassword({ password, passwordrepeat }: FieldValues) {
    // The form's `passwordrepeat` becomes `passwordConfirmation` in the request.
    const request = { password: textOf(password), passwordConfirmation: textOf(passwordrepeat) };
    confirm("changepassword", await passwordChange.submit(request));
  }

  return (
    <AccountPage
      title={TITLE}
      levels={[TITLE, TITLE]}
      bodyScope="AccountEmailAndPassword"
      className="account"
      loading={emailChange.isRunning || passwordChange.isRunning}
    >
      <div className="contentbox">
        <Message tagName="p" code="account.emailandpassword.info.title" className="headline-3" />
        <p>
          <Message tagName="b" code="account.emailandpassword.info.currentemail.text" />
          <br />
          {currentEmail}
        </p>
        <ChangeEmailForm formName="email" onSubmit={submitEmail} />
        <Message tagName="div" code="account.emailandpassword.emailchangeinfo.text" className="smallprint" />
      </div>
      <div className="contentbox">
        <ChangePasswordForm formName="password" email={currentEmail} onSubmit={submitPassword} />
        <Message
          tagName="div"
          code="account.emailandpassword.passwordchangeinfo.text"
          className="smallprint"
        />
      </div>
    </AccountPage>
  );
}
