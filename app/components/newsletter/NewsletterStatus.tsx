/*
 * Tells that the newsletter subscription is confirmed and offers the way on. The title bar's back
 * button and the button below the text share one handler, whose target depends on whether the
 * customer is logged in, as does the label of the lower button.
 */
import { ACCOUNT_TITLE, AccountPage } from "@app/components/account/AccountPage";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";

const TITLE = "account.accountNewsletterStatus.title";

/** Where the link of the confirmation mail leads. */
export default function NewsletterStatus() {
  const { history } = useAppContext();
  const { loggedIn, loading } = useAppSelector(({ account }) => account);
  // Read at render time from the account state: a logged-in customer goes to "/account", anyone
  // else to the start page. Keep this choice in step with the button's text below, which depends
  // on the same flag.
  const moveOn = () => history.push(loggedIn ? "/account" : "/");

  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="NewsletterStatus"
      className="statusview"
      headline={{ code: "status.newsletter.subscribed.title", borderBottom: false }}
      buttons={{ back: { callback: moveOn } }}
      loading={loading}
    >
      <div className="contentbox contentbox--noborder">
        <Headline type="h3" code="status.newsletter.subscribed.subtitle" />
        <Message tagName="p" code="status.newsletter.subscribed.text" />
        <Button
          className="btn btn--full"
          text={loggedIn ? "status.newsletter.subscribed.button.text" : "status.newsletter.home.button.text"}
          useATag={false}
          onClick={moveOn}
        />
      </div>
    </AccountPage>
  );
}
