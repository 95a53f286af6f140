import { getMenuEntries } from "@app/actions/menu";
import type { Overlays } from "@app/components/app/useOverlays";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import clsx from "clsx";
import { memo, useEffect, useRef } from "react";
import { SidebarContent } from "./SidebarContent";

/** The side menu: a drawer over the screen. */
export const Sidebar = memo(function Sidebar({ overlays }: { overlays: Overlays }) {
  const { locale } = useAppContext();
  const { isMenuOpen, closeMenu, closeAll } = overlays;
  const menuEntries = useMenuEntries(isMenuOpen);
  const wishlistamount = useAppSelector(({ wishlist }) => wishlist.wishlistData.wishlistItemCount ?? 0);
  const panel = useKeyboard(isMenuOpen, closeMenu);

  return (
    <div className={clsx("mainmenu", isMenuOpen && "mainmenu--open")} inert={!isMenuOpen}>
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: keys press the links, whose clicks arrive here too */}
      <nav
        className="mainmenu__sidebar"
        aria-label={locale.getMessage("header.menu", "Menu")}
        ref={panel}
        tabIndex={-1}
        onClick={closeAll}
      >
        <SidebarContent menuEntries={menuEntries} wishlistamount={wishlistamount} isOpened={isMenuOpen} />
      </nav>
      <div
        className="mainmenu__overlay"
        {...pressable(closeMenu, locale.getMessage("product.detail.zoom.close", "×"))}
      />
    </div>
  );
});

/** Loaded with the frame; a menu that could not be loaded is asked for again when somebody wants to see it. */
function useMenuEntries(isWanted: boolean) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const menuEntries = useAppSelector(({ menu }) => menu.menuEntries);
  const isEmpty = menuEntries.length === 0;
  const id = `${config.get("countryCode")}${config.get("cms.navigationroot")}`;

  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the menu is a reason to ask again
  useEffect(() => {
    if (isEmpty) dispatch(getMenuEntries(id));
  }, [dispatch, id, isEmpty, isWanted]);

  return menuEntries;
}

/** The open menu takes the focus and gives it back; Escape closes it. */
function useKeyboard(isOpen: boolean, close: () => void) {
  const panel = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement;
    panel.current?.focus({ preventScroll: true });
    const closeOnEscape = ({ key }: KeyboardEvent) => key === "Escape" && close();
    document.addEventListener("keydown", closeOnEscape);
    return () => {
      document.removeEventListener("keydown", closeOnEscape);
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [isOpen, close]);
  return panel;
}
