/*
 * Cancels the click of a link in a text, then scrolls within the page, goes to a screen or opens a
 * window.
 */
import { scrollToPart, scrollToPartOf } from "@core/device/scrollToPart";
import type { UrlHelperHook } from "@core/environment";
import { openInNewWindow } from "@core/urls/openInNewWindow";

/** What the links in texts and content pages call from their onclick attributes. */
export class UrlHelper implements UrlHelperHook {
  constructor() {
    // Callers may detach the methods, as in `const { handleClick } = new UrlHelper()`.
    this.handleClick = this.handleClick.bind(this);
    this.openInNewWindow = this.openInNewWindow.bind(this);
  }

  handleClick(event: Event, path: string) {
    event.preventDefault();
    if (path.startsWith("#")) return void scrollToPart(path.slice(1), event.target);
    globalThis.vokCore.History?.push(path);
    scrollToPartOf(path, event.target);
  }

  openInNewWindow(event: Event, url: string, system?: boolean, showLocation?: boolean) {
    event.preventDefault();
    // The bare name is the imported function, not this method, so nothing calls itself.
    return openInNewWindow(url, system, showLocation);
  }
}
