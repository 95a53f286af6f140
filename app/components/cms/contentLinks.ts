import { openInNewWindow } from "@app/utils/urlutils";
import { scrollToPart, scrollToPartOf } from "@core/device/scrollToPart";
import { linkAddress } from "@core/markup/linkAddress";
import { mapUrl } from "@core/markup/mapUrl";
import type { AppContextValue } from "@core/react/AppContext";
import { hasPhoneScheme } from "@core/urls/openWindow";
import type { MouseEvent } from "react";

/**
 * Catches the taps on links that stand in a text as the editors wrote them, with addresses of the desktop shop:
 * these open the shop's own screen, those of other sites a window. For a block around such texts.
 */
export function contentLinks({ config, history }: AppContextValue) {
  return {
    onClick(event: MouseEvent) {
      const link = event.target instanceof Element && event.target.closest("a[href]");
      const isForNewTab = event.metaKey || event.ctrlKey || event.shiftKey;
      if (!link || event.defaultPrevented || isForNewTab) return;

      const url = linkAddress(link.getAttribute("href") ?? "", config.get("baseHybrisImageUrl"));
      const isWebAddress = /^(?:https?|ftp):/.test(url);
      // The phone itself knows what to do with "mailto:" and "tel:".
      if (!isWebAddress && hasPhoneScheme(url)) return;
      event.preventDefault();
      if (isWebAddress) openInNewWindow(url);
      else if (url.startsWith("#")) scrollToPart(url.slice(1), link);
      else {
        history.push(mapUrl(url));
        scrollToPartOf(url, link);
      }
    },
  };
}
