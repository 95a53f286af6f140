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
  const { href } = window.location;
  const name = safeDecode(fragment);
  // The page that is being left may have a part of the same name, and stays a moment longer.
  const former = findPart(name);
  if (scrollToPart(fragment, link) && !former) return;
  const observer = new MutationObserver(() => {
    const hasGoneOn = former && window.location.href !== href;
    if (hasGoneOn || (findPart(name) !== former && scrollToPart(fragment, link))) observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
  setTimeout(() => observer.disconnect(), PATIENCE);
}

const findPart = (name: string) =>
  document.getElementById(name) ??
  Array.from(document.getElementsByName(name)).find((element) => element.matches("a"));

/** The page scrolls in one of the elements around the link. */
function scrollToHead(link: EventTarget | null) {
  let element = link instanceof Element ? link : null;
  for (; element; element = element.parentElement) element.scrollTop = 0;
}
