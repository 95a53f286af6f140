import { checkSession } from "@app/actions/common/session";
import { clearNotificationId, getNotificationCms } from "@app/actions/push/notifications";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useEffect, useState } from "react";
import { AccountLogin } from "./AccountLogin";
import { AccountOverview } from "./AccountOverview";
import { useIsSessionKnown } from "./useIsSessionKnown";

/** The account's menu, or the login that leads to it. */
export default function Account() {
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  const isSessionKnown = useIsSessionKnown();
  const [isServed] = useState(isDrawnByServer);

  useEffect(() => {
    // A refused session is no failure here: the login is shown.
    dispatch(checkSession()).catch(() => undefined);
  }, [dispatch]);
  useWaitingPushMessage(loggedIn);

  if (loggedIn) return <AccountOverview />;
  // What the server has drawn stays meanwhile, with what was typed into it.
  return isSessionKnown || isServed ? <AccountLogin /> : <LoadingIndicator loading />;
}

/** Opens the target of a push message that has led here because it needs a login. */
function useWaitingPushMessage(loggedIn: boolean) {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const notificationId = useAppSelector(({ push }) => push.notificationId);

  useEffect(() => {
    if (!loggedIn || !notificationId) return;
    dispatch(clearNotificationId());
    void dispatch(getNotificationCms(notificationId, history));
  }, [loggedIn, notificationId, dispatch, history]);

  useEffect(
    () => () => {
      // A message that arrives on this screen opens it anew, and must outlive that.
      if (history.location.pathname !== "/account") dispatch(clearNotificationId());
    },
    [dispatch, history],
  );
}
