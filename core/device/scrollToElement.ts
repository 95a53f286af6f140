import { getViewportHeight } from "./viewport";

/** Room that the fixed bars take at the top, and that may hang over at the bottom. */
const SCROLL_TOLERANCE = 50;

export function scrollToElement(element?: Element | null) {
  if (!element) return;
  const { top, bottom } = element.getBoundingClientRect();
  const isVisible = top >= SCROLL_TOLERANCE && bottom <= getViewportHeight() + SCROLL_TOLERANCE;
  if (!isVisible) element.scrollIntoView();
}
