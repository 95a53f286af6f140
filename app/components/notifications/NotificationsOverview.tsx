/*
 * Shows the push inbox of a logged-in customer, or a hint to log in. The outer component settles
 * who is there and draws the frame; the inner one is mounted only for a logged-in customer and
 * loads the messages into the store, from which it lists them. Pressing a message dispatches an
 * action that gets its content and is given the history.
 */
import { getNotificationCms, getNotificationsAction } from "@app/actions/push/notifications";
import { AccountPage } from "@app/components/account/AccountPage";
import { useIsSessionKnown } from "@app/components/account/useIsSessionKnown";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { phoneBridge } from "@core/phoneBridge";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { safeEncode } from "@core/urls/safeEncode";
import { NotificationList } from "./NotificationList";

/** The push messages that the customer has been sent. */
export default function NotificationsOverview() {
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  const isSessionKnown = useIsSessionKnown();
  const loading = useAppSelector(({ notifications }) => notifications.loading);
  const headline = loggedIn
    ? undefined
    : ({ code: "push.notification.not.loggedin.title", type: "h2" } as const);

  // Being logged out counts only once the session is known. Without this wait, a customer whose
  // session is still being checked would first be told to log in.
  if (!loggedIn && !isSessionKnown) return <LoadingIndicator loading />;
  return (
    <AccountPage
      bodyScope="NotificationsOverview"
      className="pushinbox"
      headline={headline}
      loading={loading}
    >
      {loggedIn ? (
        <Inbox />
      ) : (
        <Hint code={`push.notification.not.loggedin.${phoneBridge()?.platformId ?? "ios"}`} />
      )}
    </AccountPage>
  );
}

/**
 * Stands as a component of its own because its load starts with mounting. Inside the page above,
 * the request would go out for visitors who aren't logged in as well.
 */
function Inbox() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(({ notifications }) => notifications.notifications);
  const { state } = useLoad(getNotificationsAction());
  const open = (id: string) => dispatch(getNotificationCms(safeEncode(id), history));

  // Entries come first, so messages already in the store stay visible while a new load runs or
  // after it has failed. With none, the order matters too: nothing is said during loading, and a
  // failure is kept apart from an inbox that is really empty.
  if (entries?.length) return <NotificationList entries={entries} getNotificationDetails={open} />;
  if (state === "loading") return null;
  return state === "failed" ? <UnreachableNotice /> : <Hint code="push.notification.empty" />;
}

/**
 * The code may be put together at run time: where no phone bridge names a platform, the login hint
 * is "push.notification.not.loggedin.ios".
 */
function Hint({ code }: { code: string }) {
  return (
    <div className="contentbox">
      <Message tagName="p" className="empty-state" code={code} />
    </div>
  );
}
