/*
 * Shows whether push messages are enabled and, on Android, a button to switch them. The button
 * dispatches an action without waiting for it; the result comes back through the `push` state of
 * the store, which redraws the texts and the button.
 */
import { initPushNotificationsAction, unsubscribeAction } from "@app/actions/push/pushNotifications";
import { showError } from "@app/actions/showError";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { phoneBridge } from "@core/phoneBridge";
import { useNewRecord } from "@core/react/useNewRecord";
import { AccountPage } from "./AccountPage";

/** Whether this phone receives push messages. An iPhone has the switch in its own settings. */
export function AccountNotifications() {
  const dispatch = useAppDispatch();
  const { enabled, loading, error } = useAppSelector(({ push }) => push);
  // Without a phone bridge this is false, so the page then shows the iPhone's text and no button.
  const hasSwitch = phoneBridge()?.platformId === "android";
  // Completes the message code: enabled on Android gives
  // `push.notification.account.enabled.android`, while without the switch it is
  // `push.notification.account.ios` whatever `enabled` says.
  const info = hasSwitch ? `${enabled ? "enabled" : "disabled"}.android` : "ios";

  // Switching goes by the phone's own events, so only the store hears how it ended.
  useNewRecord(error, () => {
    // An emptied error opens no dialog, nor does one where the customer has no switch to press.
    if (error && hasSwitch) showError(null, error);
  });

  return (
    <AccountPage
      bodyScope="AccountNotifications"
      loading={loading}
      headline={{ code: "account.notifications.title", type: "h2" }}
    >
      <div className="contentbox">
        <Message tagName="p" code={`push.notification.account.${info}`} />
        <p role="status">
          <Message tagName="b" code={`push.notification.status.enabled.${enabled}`} />
        </p>
        {hasSwitch && (
          <Button
            className="btn btn--high"
            text={enabled ? "push.notification.disable" : "push.notification.enable"}
            useATag={false}
            onClick={() => void dispatch(enabled ? unsubscribeAction() : initPushNotificationsAction())}
          />
        )}
      </div>
    </AccountPage>
  );
}
