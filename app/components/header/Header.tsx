/*
 * Draws the bar at the top of the shop from the store's state and the overlays passed in. An open
 * search takes precedence over the toolbar type that the screen has set, and the resulting type
 * decides between a bare logo, the trust marks of a checkout, and the usual reservation, cart and
 * search buttons. Features of the configuration and the rights of the current user then remove or
 * add single buttons. Opening and closing is left to the overlays object, so the header keeps no
 * state of its own.
 */
import type { Overlays } from "@app/components/app/useOverlays";
import { Button, type ButtonProps } from "@app/components/common/Button";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { loadModule } from "@core/loadModule";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { memo } from "react";
import { ToolbarLogo } from "./ToolbarLogo";

/** The bar at the top of the shop. Screens choose what stands in it by the type of the toolbar. */
export const Header = memo(function Header({ overlays }: { overlays: Overlays }) {
  const isSearchOpen = useAppSelector(({ search }) => search.isSearchOpen);
  const screenType = useAppSelector(({ toolbar }) => toolbar.toolbarConfig?.type);
  // Closing the search brings the screen's own type back, because that type stays untouched in the
  // store meanwhile.
  const type = isSearchOpen ? "search" : screenType;
  return (
    <header id="header" className={clsx("header", isSearchOpen && "search")}>
      <div className={clsx("header reservation cart", isSearchOpen && "search")}>
        <div className="toolbar">
          {type === "error" ? <ToolbarLogo disableLink /> : <Toolbar type={type} overlays={overlays} />}
        </div>
      </div>
    </header>
  );
});

function Toolbar({ type, overlays }: { type?: string; overlays: Overlays }) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ account }) => account.loggedIn);
  // This right alone is not enough for the button, which also asks for a login, but it already
  // makes the logo smaller.
  const mayClearCache = useAppSelector(({ account }) => Boolean(account.currentUser?.cacheInitEnabled));

  // The overlays are closed explicitly, so the menu and the search also go away when the customer
  // is on the start page already.
  function onToolbarLogoClick() {
    overlays.closeAll();
    redirectTo(history, "/");
  }
  async function clearSiteCache() {
    // Without the cache object the list is empty, and the action is still dispatched with it.
    const paths = globalThis.vokCore.Cache?.getSiteCacheUrls() ?? [];
    // The action is loaded on the first click, which keeps it out of the header's own bundle. If
    // the module does not arrive, nothing is dispatched.
    const caches = await loadModule(() => import("@app/actions/caches"));
    if (caches) await dispatch(caches.initCache(paths));
  }

  return (
    <>
      <HeaderButton
        name="menu"
        id="button-header-menu"
        label="header.menu"
        className={overlays.isSidebarOpened && "button--header--selected"}
        ariaExpanded={overlays.isSidebarOpened}
        onClick={overlays.toggleMenu}
        dataTrackingScope="toggleMenu"
      />
      <ToolbarLogo cacheInitEnabled={mayClearCache} onClick={onToolbarLogoClick} />
      <div className="header__spacer" />
      {isLoggedIn && mayClearCache && (
        <HeaderButton name="deletecache" label="header.deletecache" onClick={clearSiteCache} />
      )}
      {type === "checkout" ? (
        <TrustMarks />
      ) : (
        <>
          {config.supports("reservation") && <ReservationButton onClick={overlays.closeAll} />}
          {config.supports("checkout") && <CartButton onClick={overlays.closeAll} />}
          {type === "search" ? (
            <HeaderButton
              name="search"
              label="product.detail.zoom.close"
              className="button--header__search-close"
              onClick={overlays.closeSearchField}
              dataTrackingScope="closeSearch"
            />
          ) : (
            <HeaderButton
              name="search"
              id="button-header-search"
              label="header.search"
              onClick={overlays.openSearchField}
              dataTrackingScope="openSearch"
            />
          )}
        </>
      )}
    </>
  );
}

interface HeaderButtonProps extends Omit<ButtonProps, "className" | "ariaLabel"> {
  /** Chooses the icon. */
  name: string;
  /** Message code; the button itself shows an icon only. */
  label: string;
  /**
   * Allows false so that callers can write a condition followed by && and a class name; clsx drops
   * the false.
   */
  className?: string | false;
}

function HeaderButton({ name, label, className, useATag = false, badge, ...button }: HeaderButtonProps) {
  const { locale } = useAppContext();
  // The title becomes the spoken label, since the button shows just an icon. With a badge the
  // count is appended, so a title "Cart" with 3 items is read as "Cart: 3".
  const title = locale.getMessage(label, name);
  return (
    <Button
      {...button}
      useATag={useATag}
      badge={badge}
      className={clsx(`button button--header button--header__${name}`, className)}
      ariaLabel={badge ? `${title}: ${badge.text}` : title}
    />
  );
}

/**
 * The click handler comes on top of the link: the button leads to its page, and the handler closes
 * the overlays that would otherwise still lie over it.
 */
interface ItemsButtonProps {
  onClick: () => void;
}

function ReservationButton({ onClick }: ItemsButtonProps) {
  // Each count is read in the small component that shows it, so a change of the cart does not
  // render the whole toolbar again.
  const count = useAppSelector(({ reservation }) => reservation.reservationCart.reservationItemCount);
  return (
    <HeaderButton
      {...linkWithCount("reservation", count)}
      label="reservation.reservationOverview.title"
      onClick={onClick}
    />
  );
}

function CartButton({ onClick }: ItemsButtonProps) {
  const count = useAppSelector(({ cart }) => cart.cartContent.cartItemCount);
  return <HeaderButton {...linkWithCount("cart", count)} label="cart.carttitle" onClick={onClick} />;
}

/**
 * Builds the props shared by the reservation and cart links; name is at once the link target, the
 * tracking scope and part of the id. An undefined count is taken as 0, and then neither badge nor
 * badge class is added. A count of 9 gives the class "badge", while 10 gives "badge badge--big".
 */
function linkWithCount(name: string, count = 0) {
  return {
    name,
    useATag: true,
    target: name,
    id: `button-header-${name}`,
    dataTrackingScope: name,
    ...(count > 0 && {
      className: `button--header__${name}-badge`,
      badge: { text: count, className: clsx("badge", count > 9 && "badge--big") },
    }),
  };
}

/** Who vouches for the shop, told where customers pay. */
function TrustMarks() {
  // The two marks are independent: one depends on a configured id, the other on a feature, so a
  // checkout may show both, one or none.
  const { config } = useAppContext();
  return (
    <>
      {config.get("trustedShopId") && <div className="header__checkout--trustedshop" />}
      {config.supports("trustmarkHandelsverband") && <div className="header__checkout--handelsverband" />}
    </>
  );
}
