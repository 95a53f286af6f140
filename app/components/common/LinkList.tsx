/*
 * Draws a list of links whose labels are message codes. Each entry's address and handler go to
 * LinkComponent, which decides how the address opens.
 */
import clsx from "clsx";
import type { MouseEventHandler } from "react";
import { LinkComponent } from "./LinkComponent";
import Message from "./Message";

/**
 * The code is also the React key, so it should occur once per list; entries with an empty code are
 * keyed by position.
 */
export interface LinkListEntry {
  /** Message code of the label. */
  code: string;
  href?: string;
  /**
   * Replaces LinkComponent's own click handling, both for outside addresses and for parts of this
   * page.
   */
  onClick?: MouseEventHandler<HTMLAnchorElement>;
  /**
   * Marks this one link, while the list's dataTrackingScope marks the whole list.
   */
  trackingScope?: string;
  /** Class of the label. */
  cls?: string;
}

interface LinkListProps {
  links?: LinkListEntry[];
  dark?: boolean;
  dataTrackingScope?: string;
}

export function LinkList({ links = [], dark = false, dataTrackingScope }: LinkListProps) {
  return (
    <ul className={clsx("linklist", dark && "linklist--dark")} data-tracking-scope={dataTrackingScope}>
      {links.map(({ code, href, onClick, trackingScope, cls = "" }, position) => (
        <li key={code || position} className="linklist__item">
          <LinkComponent href={href} onClick={onClick} dataTrackingScope={trackingScope}>
            <Message code={code} className={cls} />
          </LinkComponent>
        </li>
      ))}
    </ul>
  );
}
