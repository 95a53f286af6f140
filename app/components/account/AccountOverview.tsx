/*
 * Builds the account menu from the configuration and the environment. `entriesOf` decides which
 * entries exist and in what order, `linkOf` turns each name into a link with its text, style and
 * tracking scope, and `addressOf` finds its target. Logging out is added separately because it
 * runs an action, and it can be reached from both the list and the page's header.
 */
import { getCurrentUser } from "@app/actions/account/currentUser";
import { logoutAction } from "@app/actions/account/logout";
import { LinkList, type LinkListEntry } from "@app/components/common/LinkList";
import Message from "@app/components/common/Message";
import { drawsSharedScreens } from "@app/components/shared/SharedGate";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Link } from "@core/router/Link";
import { compact } from "es-toolkit";
import type { MouseEvent } from "react";
import { ACCOUNT_TITLE, AccountFooter, AccountPage } from "./AccountPage";
import "./AccountOverview.css";

/** The menu of a customer who is logged in. */
export function AccountOverview() {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { loading, currentUser } = useAppSelector(({ account }) => account);
  useLoad(getCurrentUser());

  // The event is optional because the header's button uses this function too, as a plain
  // `callback`.
  function logout(event?: MouseEvent) {
    // The link's target is this page; opening it anew would check the session while it ends.
    event?.preventDefault();
    void dispatch(logoutAction());
  }

  const stores = {
    text: "account.accountOverview.subsidiary",
    callback: () => history.push("/subsidiaries"),
  };
  // The left button and its `entryPage` share the text and callback of `stores`; only the button
  // gets the class.
  const buttons = {
    left: { ...stores, className: "subheader__button--left", entryPage: stores },
    right1: {
      text: "account.accountOverview.logout",
      className: "subheader__button--right",
      callback: logout,
    },
  };
  // `href` has to follow the spread, as it replaces the `/account/logout` that `linkOf` would
  // give.
  const links = [
    ...entriesOf(config).map(linkOf),
    { ...linkOf("logout"), href: "/account", onClick: logout },
  ];
  // A missing customer counts like a missing card number, so in the app the link also shows while
  // `currentUser` is empty.
  const offersCardLink = environment().isNative && !currentUser?.bonusCardLoginData?.bonuscardNumber;

  return (
    <AccountPage
      title={ACCOUNT_TITLE}
      levels={[ACCOUNT_TITLE, ACCOUNT_TITLE]}
      bodyScope="AccountOverview"
      className="account accountoverview"
      loading={loading}
      buttons={buttons}
      footer={<AccountFooter />}
    >
      <LinkList links={links} dataTrackingScope="AccountOverviewNavigation" />
      {offersCardLink && (
        <div className="contentbox contentbox--noborder">
          <Link to="/tarifomerge">
            <Message code="account.accountOverview.tarifoMerge" className="accountlist__tarifo--merge" />
          </Link>
        </div>
      )}
    </AccountPage>
  );
}

/**
 * The order here is the order of the menu, and `compact` drops the entries whose condition is
 * false. Orders need `checkout` and, besides, either the shared screens or `orderstatusNew`; in
 * the latter case alone the entry leads to `/orderstatus`.
 */
function entriesOf(config: Config): string[] {
  const { isNative } = environment();
  return compact([
    "personaldata",
    "addresses",
    "emailandpassword",
    "newsletter",
    "wishlist",
    config.supports("checkout") && (drawsSharedScreens() || config.supports("orderstatusNew")) && "orders",
    isNative && config.supports("pushNotifications") && "notifications",
    isNative && "tarifo",
  ]);
}

/**
 * The name is used in the address, message code, class and tracking scope, so renaming an entry
 * changes all four. For example, `addresses` gives `/account/addresses` and
 * `account.accountOverview.addresses`.
 */
function linkOf(entry: string): LinkListEntry {
  return {
    href: addressOf(entry),
    code: `account.accountOverview.${entry}`,
    cls: `accountlist__item accountlist__item--${entry}`,
    trackingScope: entry,
  };
}

function addressOf(entry: string): string {
  // Where the history would be an empty page, an order can still be looked up.
  if (entry === "orders" && !drawsSharedScreens()) return "/orderstatus";
  // These two have pages outside the account: `wishlist` becomes `/wishlist`, but `newsletter`
  // becomes `/account/newsletter`.
  return ["wishlist", "tarifo"].includes(entry) ? `/${entry}` : `/account/${entry}`;
}
