import { scrollToPartOf } from "@core/device/scrollToPart";
import { useAppContext } from "@core/react/AppContext";
import { createPath, parsePath, type To } from "history";
import type { ComponentProps, MouseEvent } from "react";

interface LinkProps extends Omit<ComponentProps<"a">, "href"> {
  to: To;
}

/** Opens a path of the shop without loading a page; a click handler may cancel that. */
export function Link({ to, onClick, ...anchor }: LinkProps) {
  // Not the router's: every new address would draw all links again, even those of the page that is left.
  const { history } = useAppContext();

  function open(event: MouseEvent<HTMLAnchorElement>) {
    if (isOnInnerLink(event)) return;
    onClick?.(event);
    if (event.defaultPrevented || !isPlainClick(event) || (anchor.target && anchor.target !== "_self"))
      return;
    event.preventDefault();
    // As with any link, the page that is already open gets no second entry.
    const path = completePath(to);
    if (path === createPath(history.location)) history.replace(to);
    else history.push(to);
    scrollToPartOf(path, event.currentTarget);
  }

  return <a {...anchor} href={history.createHref(to)} onClick={open} />;
}

const completePath = (to: To) => createPath(typeof to === "string" ? parsePath(to) : to);

/** A text in a link may hold a link of its own, such as a telephone number: that one counts. */
export function isOnInnerLink({ target, currentTarget }: MouseEvent): boolean {
  const link = target instanceof Element && target.closest("a[href]");
  return Boolean(link) && link !== currentTarget;
}

/** The other clicks ask the browser for a tab, a window or a download. */
export const isPlainClick = ({ button, metaKey, altKey, ctrlKey, shiftKey }: MouseEvent) =>
  button === 0 && !metaKey && !altKey && !ctrlKey && !shiftKey;
