import { scrollToElement } from "@core/device/scrollToElement";
import { environment } from "@core/environment";

export { getViewportHeight, getViewportWidth } from "@core/device/viewport";
export { scrollToElement };

/** How many pixels an image needs for each pixel of the layout; more than two nobody sees. */
export function devicePixelRatioForImages(disable = false): number {
  if (environment().isSSR || disable) return 1;
  return window.devicePixelRatio >= 2 ? 2 : 1;
}

/** A document of its own in which no script runs and nothing loads. */
export function getDOMElementFromHTMLString(html: string): Document | undefined {
  if (environment().isSSR) return undefined;
  return new DOMParser().parseFromString(html, "text/html");
}

/** Full screen as the web views of phones offer it beside the standard. */
interface PhoneFullscreen {
  webkitRequestFullscreen?(): void;
  /** Videos on iOS. */
  webkitEnterFullscreen?(): void;
  webkitDisplayingFullscreen?: boolean;
}

interface FullscreenPage {
  fullscreenElement?: Element | null;
  webkitFullscreenElement?: Element | null;
}

export function isFullscreen(element?: Element & PhoneFullscreen): boolean {
  const page: FullscreenPage = document;
  const { webkitFullscreenElement, fullscreenElement } = page;
  const current = webkitFullscreenElement === undefined ? fullscreenElement : webkitFullscreenElement;
  if (current === undefined) return element?.webkitDisplayingFullscreen ?? false;
  return current !== null && current.nodeName === element?.nodeName.toUpperCase();
}

export function requestFullscreen(element: Partial<Pick<Element, "requestFullscreen">> & PhoneFullscreen) {
  if (element.webkitRequestFullscreen) element.webkitRequestFullscreen();
  else if (element.requestFullscreen) element.requestFullscreen().catch(() => {});
  else element.webkitEnterFullscreen?.();
}

/** Scrolls to the nearest ancestor that has exactly this class attribute. */
export function getEntryParent(element: Element | null | undefined, className: string) {
  let ancestor = element?.parentElement;
  while (ancestor && ancestor.getAttribute("class") !== className) ancestor = ancestor.parentElement;
  scrollToElement(ancestor);
}

/** Lets a page that embeds the shop in a frame give the frame the height of its content. */
export function sendHeightMessageToParent(name: string, elementId: string, offset = 0) {
  // The page that is being left comes first, and may have the same id.
  const element = [...document.querySelectorAll<HTMLElement>(`[id="${elementId}"]`)].at(-1);
  if (element) window.parent.postMessage(`${name}=${element.offsetHeight + offset}`, "*");
}
