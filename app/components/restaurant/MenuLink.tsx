/*
 * Draws one labelled link to a menu, completing a relative address with the configured image host
 * first.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import Message from "@app/components/common/Message";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { isAbsoluteUrl } from "@core/urls/address";
import clsx from "clsx";

interface MenuLinkProps {
  /** Absolute, or relative to the image host. */
  url: string;
  /** Message code of the label. */
  code: string;
  className?: string;
}

export function MenuLink({ url, code, className }: MenuLinkProps) {
  const { config } = useAppContext();
  // The two parts are joined as they are, with no separator, so one of them has to bring the slash
  // between host and path.
  const href = isAbsoluteUrl(url) ? url : `${config.get("baseHybrisImageUrl")}${url}`;
  return (
    <div className={clsx("restaurant__link", className)}>
      <LinkComponent href={href} systemBrowser={environment().isNative}>
        <Message code={code} />
      </LinkComponent>
    </div>
  );
}
