/*
 * Draws the groups of the menu as headings with links, and fills the links only once the menu has
 * been opened. Until then each link exists with its address but without text, icon or count. The
 * flag for this lives in a ref that is set during rendering and never reset, so closing the menu
 * does not empty the links again.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { MenuEntry } from "@core/cms/MenuEntry";
import { keyOf } from "@core/react/keyOf";
import clsx from "clsx";
import { memo, useRef } from "react";
import { menuIcon } from "./menuIcon";

interface SidebarContentProps {
  menuEntries: MenuEntry[];
  wishlistamount: number;
  isOpened: boolean;
}

/** The groups of the side menu with their links. */
export const SidebarContent = memo(function SidebarContent({
  menuEntries,
  wishlistamount,
  isOpened,
}: SidebarContentProps) {
  // The icons of a menu that nobody has opened would be loaded in vain.
  const showIcons = useRef(false);
  // Set before the links below are drawn, so the very render that opens the menu already fills
  // them. A ref is enough, since the change of isOpened has caused this render anyway.
  if (isOpened) showIcons.current = true;

  return (
    <div id="sidebar-content" className="sidebarContent" data-tracking-scope="SidebarContent">
      {menuEntries.map((group) => (
        <div
          key={keyOf(group)}
          className="content"
          data-tracking-scope="CmsNavigationNode"
          data-tracking-code={group.title}
        >
          {group.title && group.children?.length ? <h2 className="mainmenu__header">{group.title}</h2> : null}
          {group.children?.map((entry) => (
            <LinkComponent
              key={keyOf(entry)}
              href={entry.url || "/"}
              className="sidebarLink"
              systemBrowser
              dataTrackingScope="CmsNavigationNode"
              dataTrackingCode={entry.title}
            >
              {showIcons.current && <MenuItem entry={entry} wishlistamount={wishlistamount} />}
            </LinkComponent>
          ))}
        </div>
      ))}
    </div>
  );
});

/**
 * The count depends on the url exactly as the entry carries it: "wishlist" gets one, "/wishlist"
 * would not. A count of 0 is still written, as "(0)", with a class of its own.
 */
function MenuItem({ entry, wishlistamount }: { entry: MenuEntry; wishlistamount: number }) {
  const { title, url, icon } = entry;
  const tracking = { "data-tracking-scope": "CmsNavigationNode", "data-tracking-code": title };
  return (
    <div
      className={clsx("mainmenu__item", icon ? "mainmenu__item--custom" : "mainmenu__item--brochures")}
      style={icon ? { backgroundImage: menuIcon(icon) } : undefined}
    >
      <span {...tracking}>{title}</span>{" "}
      {url === "wishlist" && (
        <span
          className={clsx("mainmenu__count", wishlistamount === 0 && "mainmenu__count--noitems")}
          {...tracking}
        >
          ({wishlistamount})
        </span>
      )}
    </div>
  );
}
