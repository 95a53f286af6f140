/*
 * Confirms that the password was reset and leads on to the account. The button in the header and
 * the one below the text share a callback, so both replace this page in the history. The loading
 * state is that of the account in the store.
 */
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { AccountPage } from "../AccountPage";
import { SubmitButton } from "../SubmitButton";

const TITLE = "status.forgotpassword.success.title";

export function AccountPasswordResetSuccess() {
  const { history } = useAppContext();
  const loading = useAppSelector(({ account }) => account.loading);
  // In place of this page, to which "back" would lead from there.
  const openAccount = () => history.replace("/account");
  // The button reads as a way back, but its callback goes to the account and not one step back in
  // the history.
  const back = { text: "titlebar.button.back", className: "subheader__button--left", callback: openAccount };

  return (
    <AccountPage
      title={TITLE}
      levels={[TITLE, TITLE]}
      bodyScope="AccountPasswordResetSuccess"
      className="account accountpasswordresetsuccess"
      headline={{ borderBottom: false }}
      buttons={{ back }}
      loading={loading}
    >
      <div className="contentbox">
        <Message tagName="div" code="status.forgotpassword.success.text" className="margin--bottom--small" />
        <SubmitButton text="status.forgotpassword.success.button.text" onClick={openAccount} />
      </div>
    </AccountPage>
  );
}
