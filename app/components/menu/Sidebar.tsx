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
  const { isSidebarOpened, closeMenu, closeAll } = overlays;
  const menuEntries = useMenuEntries(isSidebarOpened);
  const wishlistamount = useAppSelector(({ wishlist }) => wishlist.wishlistData.wishlistItemCount ?? 0);
  const panel = useKeyboard(isSidebarOpened, closeMenu);
  const title = locale.getMessage("header.menu", "Menu");

  return (
    <div
      className={clsx("mainmenu", isSidebarOpened && "mainmenu--open")}
      inert={!isSidebarOpened}
      {...(isSidebarOpened && { role: "dialog", "aria-modal": true, "aria-label": title })}
    >
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: keys press the links, whose clicks arrive here too */}
      <nav className="mainmenu__sidebar" aria-label={title} ref={panel} tabIndex={-1} onClick={closeAll}>
        <SidebarContent
          menuEntries={menuEntries}
          wishlistamount={wishlistamount}
          isOpened={isSidebarOpened}
        />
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

/** The open menu takes the focus, holds it and gives it back; Escape closes it. */
function useKeyboard(isOpen: boolean, close: () => void) {
  const panel = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement;
    panel.current?.focus({ preventScroll: true });
    function onKeyDown(event: KeyboardEvent) {
      if (event.key === "Escape") close();
      if (event.key === "Tab") tabAround(panel.current?.parentElement, event);
    }
    document.addEventListener("keydown", onKeyDown);
    return () => {
      document.removeEventListener("keydown", onKeyDown);
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [isOpen, close]);
  return panel;
}

/** Behind the menu's last control comes its first again. A dialog above the menu holds the focus itself. */
function tabAround(menu: HTMLElement | null | undefined, event: KeyboardEvent) {
  if (document.activeElement?.closest("dialog")) return;
  const controls = Array.from(menu?.querySelectorAll<HTMLElement>('a[href], button, [tabindex="0"]') ?? []);
  if (event.shiftKey) controls.reverse();
  const hasNext = controls.slice(0, -1).some((control) => control === document.activeElement);
  if (hasNext) return;
  event.preventDefault();
  controls[0]?.focus();
}
