import { useLocation } from "@core/router/RouterContext";
import { type ReactNode, type UIEvent, useLayoutEffect, useRef } from "react";

/** What scrolls as a whole screen; lists of products keep their place themselves. */
const SCREEN = ".content-children, .scroller";
/** How long a screen that loads its content anew may take to be high enough, in milliseconds. */
const PATIENCE = 1000;

/** How far down the customer left each entry of the history. */
const positions = new Map<string, number>();

/** The screen of a page; when the way back or forward leads to it, it stands where the customer left it. */
export function PageContent({ children }: { children?: ReactNode }) {
  const { key, pathname } = useLocation();
  // Pages that a link from outside opened in the phone app have no key of their own.
  const entry = key + pathname;
  const content = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const position = positions.get(entry);
    if (!position) return;
    const end = performance.now() + PATIENCE;
    let nextTry = 0;
    function scrollTo(top: number) {
      const screen = content.current?.querySelector(SCREEN);
      if (screen) screen.scrollTop = top;
      const isThere = screen && screen.scrollTop > top - 1;
      if (!isThere && performance.now() < end) nextTry = requestAnimationFrame(() => scrollTo(top));
    }
    scrollTo(position);
    return () => cancelAnimationFrame(nextTry);
  }, [entry]);

  function keepPosition({ target }: UIEvent) {
    if (target instanceof Element && target.matches(SCREEN)) positions.set(entry, target.scrollTop);
  }

  return (
    <div ref={content} className="content-container" onScrollCapture={keepPosition}>
      {children}
    </div>
  );
}
