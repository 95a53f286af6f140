import { type FocusEvent, useEffect, useRef } from "react";

/**
 * A block that is hidden for a while loses the keyboard's focus. With these attributes it gets it back where it
 * was; with `takesFocus` it also gets it when it is first shown.
 */
export function useKeptFocus(isHidden: boolean, { takesFocus }: { takesFocus: boolean }) {
  const block = useRef<HTMLDivElement>(null);
  const focused = useRef<HTMLElement>(null);

  useEffect(() => {
    const target = focused.current ?? (takesFocus ? block.current : null);
    const isLost = !focused.current || document.activeElement === document.body;
    if (!isHidden && isLost) target?.focus({ preventScroll: true });
  }, [isHidden, takesFocus]);

  function onFocus({ target }: FocusEvent<HTMLElement>) {
    focused.current = target;
  }

  return { ref: block, tabIndex: -1, onFocus };
}
