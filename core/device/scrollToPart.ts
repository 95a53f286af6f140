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

const findPart = (name: string) =>
  document.getElementById(name) ??
  Array.from(document.getElementsByName(name)).find((element) => element.matches("a"));

/** The page scrolls in one of the elements around the link. */
function scrollToHead(link: EventTarget | null) {
  let element = link instanceof Element ? link : null;
  for (; element; element = element.parentElement) element.scrollTop = 0;
}
