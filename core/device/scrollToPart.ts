import { currentVisit } from "@core/history/currentVisit";
import { safeDecode } from "@core/urls/safeDecode";

/**
 * Brings the part of the page into view that a link names behind its "#": by an id, or by the name of an anchor, as in
 * older texts. "#" and "#top" mean the head of any page. False where the page has no such part.
 */
export function scrollToPart(fragment: string, link: EventTarget | null): boolean {
  const part = fragment ? findPart(safeDecode(fragment)) : undefined;
  if (part) part.scrollIntoView();
  else if (/^(?:top)?$/i.test(fragment)) scrollToHead(link);
  else return false;
  return true;
}

/** The same for an address that names nothing but a part of this page, such as "#sizes". False for all others. */
export function scrollToPartHere(address: string, link: EventTarget | null): boolean {
  const [, fragment] = address.match(/^\/?#([^/!]*)$/) ?? [];
  return fragment !== undefined && scrollToPart(fragment, link);
}

/** How long the part may take to appear, in milliseconds. */
const PATIENCE = 10_000;

/** The same for the part of a page that has just been opened, as soon as it is there. */
export function scrollToPartOf(path: string, link: EventTarget | null) {
  const [, fragment] = path.split("#");
  // The page draws after the click.
  if (fragment) setTimeout(scrollWhenPresent, 0, fragment, link);
}

function scrollWhenPresent(fragment: string, link: EventTarget | null) {
  if (scrollToPart(fragment, link)) return;
  const visit = currentVisit();
  const observer = new MutationObserver(() => {
    if (visit !== currentVisit() || scrollToPart(fragment, link)) observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
  setTimeout(() => observer.disconnect(), PATIENCE);
}

function findPart(name: string): Element | undefined {
  const written = CSS.escape(name);
  return Array.from(document.querySelectorAll(`#${written}, a[name="${written}"]`)).find(isOnShownPage);
}

/** The page that is being left stays a moment longer. It keeps its place, for who comes back. */
const isOnShownPage = (element: Element) => !element.closest(".transition-group__content:not(:last-child)");

/** The page scrolls in one of the elements around the link. */
function scrollToHead(link: EventTarget | null) {
  let element = link instanceof Element && isOnShownPage(link) ? link : null;
  for (; element; element = element.parentElement) element.scrollTop = 0;
}
