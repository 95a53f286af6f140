import { Image } from "@app/components/common/Image";
import { Markup } from "@core/markup/Markup";
import { Link } from "@core/router/Link";
import { getRelativePath } from "@core/urls/address";
import type { Media } from "@core/urls/media";
import clsx from "clsx";

/** A category or a theme. */
export interface NavigationItem {
  code?: string;
  /** Markup. */
  name?: string;
  link?: string;
  image?: Media;
  /** Name of an icon of the style sheet; takes the place of the image. */
  icon?: string;
  /** Whether more entries follow behind it; true when absent. */
  arrow?: boolean;
}

interface NavigationListProps {
  navigationItems?: NavigationItem[];
  imageWidth?: number;
  imageHeight?: number;
}

export function NavigationList({
  navigationItems = [],
  imageWidth = 61,
  imageHeight = 88,
}: NavigationListProps) {
  if (!navigationItems.length) return null;
  return (
    <ul className="navigationlist">
      {navigationItems.map(({ code, name, link = "", image, icon, arrow = true }, position) => (
        <li key={code || position} className="navigationlist__item">
          <Link to={getRelativePath(link)} className={arrow ? "navigationlist__item-arrow" : undefined}>
            <div className={clsx(icon && `button--icon button--icon--${icon}`) || undefined}>
              {!icon && <Image image={image} width={imageWidth} height={imageHeight} />}
            </div>
            <Markup tagName="span" html={name} />
          </Link>
        </li>
      ))}
    </ul>
  );
}
