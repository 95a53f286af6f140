import { closeSearch, openSearch } from "@app/actions/search/searchState";
import { useAppDispatch } from "@app/store/hooks";
import { useMemo, useState } from "react";

/** What can lie over the screen: the side menu and the search. */
export interface Overlays {
  isMenuOpen: boolean;
  toggleMenu: () => void;
  closeMenu: () => void;
  /** Takes the place of the menu. */
  openSearch: () => void;
  closeSearch: () => void;
  closeAll: () => void;
}

export function useOverlays(): Overlays {
  const dispatch = useAppDispatch();
  const [isMenuOpen, setMenuOpen] = useState(false);

  return useMemo(() => {
    const closeMenu = () => setMenuOpen(false);
    return {
      isMenuOpen,
      toggleMenu: () => setMenuOpen((isOpen) => !isOpen),
      closeMenu,
      openSearch() {
        closeMenu();
        dispatch(openSearch());
      },
      closeSearch: () => dispatch(closeSearch()),
      closeAll() {
        closeMenu();
        dispatch(closeSearch());
      },
    };
  }, [dispatch, isMenuOpen]);
}
