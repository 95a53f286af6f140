/*
 * Decides whether the cookie notice appears and remembers that it was closed. The cookie sets the
 * starting state; closing writes it, plays the leaving transition and then removes the notice.
 * Phone apps, checkout pages and the error 500 page get no bar at all.
 */
import { withBrowserOnly } from "@app/hoc/withBrowserOnly";
import { isCheckoutPage, isError500Page } from "@app/utils/urlutils";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { getExpirationDate } from "@core/storage/cookies";
import { useState } from "react";
import { CookieBar } from "./CookieBar";

const cookieNoticeCookieName = "discard-cookie-bar";
const DAYS_WITHOUT_NOTICE = 365;
/**
 * Milliseconds between closing and removal, in which the leaving classes are on the notice.
 */
const LEAVE_TIME = 300;

/** What the shop has to say above its header: that it uses cookies. The phone apps don't say it. */
export const TopBar = withBrowserOnly(() => {
  const { config, storage } = useAppContext();
  // Passed as a function so that the cookie is read only for the first render; later changes go
  // through the state.
  const [cookieNoticeDiscarded, setCookieNoticeDiscarded] = useState(
    () => storage.cookie().get(cookieNoticeCookieName) === true,
  );
  const [isLeaving, setLeaving] = useState(false);
  // Some addresses have no room for a notice.
  useLocation();
  // Matches the whole name: "pellaro-native" is a phone app, "pellaro" is not.
  const isPhoneApp = /^(dornvale|pellaro|sandrik)-native$/.test(config.get("appName") ?? "");
  if (isPhoneApp || isCheckoutPage() || isError500Page()) return null;

  function closeCookieBar() {
    const expiration = getExpirationDate(DAYS_WITHOUT_NOTICE);
    // Written before the transition starts, so the choice is kept even if the customer leaves the
    // page within those 300 milliseconds.
    storage.cookie().set(cookieNoticeCookieName, true, { expiration });
    setLeaving(true);
    setTimeout(() => setCookieNoticeDiscarded(true), LEAVE_TIME);
  }

  return (
    <aside className="topbar">
      {config.supports("cookieNotice") && !cookieNoticeDiscarded && (
        <div className={isLeaving ? "topbar-leave topbar-leave-active" : undefined}>
          <CookieBar onCloseCookieBar={closeCookieBar} />
        </div>
      )}
    </aside>
  );
});
