/*
 * Keeps the menu in local state and the search in the store, and hands out one object that steers
 * both. Opening the search closes the menu first, so the two do not lie over the screen together.
 */
import { closeSearch, openSearch } from "@app/actions/search/searchState";
import { useAppDispatch } from "@app/store/hooks";
import { useMemo, useState } from "react";

/** What can lie over the screen: the side menu and the search. */
export interface Overlays {
  /**
   * The search has no such flag here; whoever needs it reads the store.
   */
  isSidebarOpened: boolean;
  toggleMenu: () => void;
  closeMenu: () => void;
  /** Takes the place of the menu. */
  openSearchField: () => void;
  closeSearchField: () => void;
  closeAll: () => void;
}

export function useOverlays(): Overlays {
  const dispatch = useAppDispatch();
  const [isSidebarOpened, setSidebarOpened] = useState(false);

  // The object keeps its identity until the menu opens or closes.
  return useMemo(() => {
    const closeMenu = () => setSidebarOpened(false);
    return {
      isSidebarOpened,
      // Works on the latest state, so two calls before the next render cancel each other out.
      toggleMenu: () => setSidebarOpened((isOpen) => !isOpen),
      closeMenu,
      openSearchField() {
        closeMenu();
        dispatch(openSearch());
      },
      closeSearchField: () => dispatch(closeSearch()),
      closeAll() {
        closeMenu();
        dispatch(closeSearch());
      },
    };
  }, [dispatch, isSidebarOpened]);
}
