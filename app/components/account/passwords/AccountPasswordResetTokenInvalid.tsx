/*
 * Tells the customer that the link for the reset is not valid and offers the page where a new mail
 * can be requested. It reads no state and does not look at the link, so whoever leads here must
 * have found it invalid beforehand.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { AccountPage } from "../AccountPage";

const TITLE = "account.passwordreset.invalidtoken.title";

export function AccountPasswordResetTokenInvalid() {
  return (
    <AccountPage
      title={TITLE}
      levels={[TITLE]}
      bodyScope="AccountPasswordResetTokenInvalid"
      className="account accountpasswordresettokeninvalid"
      headline={{
        code: "account.forgotpassword.error.title",
        type: "h2",
        className: "contentbox--title",
        borderBottom: false,
      }}
      footer={null}
    >
      <div className="contentbox">
        <Message tagName="div" code="account.forgotpassword.error.text" className="margin--bottom--medium" />
        <Button
          className="btn btn--full btn--action"
          text="account.forgotpassword.error.resend.token"
          target="/account/passwordforgot"
        />
      </div>
    </AccountPage>
  );
}
