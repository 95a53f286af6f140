import type { ImageSize } from "@app/utils/urlutils";
import { getViewportWidth } from "@core/device/viewport";

/** Smaller boxes are not what a picture is meant to fill. */
const LEAST_SIDE = 5;
/** The picture itself and the two elements around it. */
const MEASURED_LEVELS = 3;

/** The room for a picture: the first box around it that has a size, else the window's width. */
export function getDimensionsFromParentNode(element: HTMLElement | null, level = 0): ImageSize {
  if (!element || level === MEASURED_LEVELS) {
    return { width: getViewportWidth({ ignoreSSRdefaults: true }), height: 0 };
  }
  const { offsetWidth: width, offsetHeight: height } = element;
  if (width < LEAST_SIDE && height < LEAST_SIDE) {
    // The line of text that the placeholder stands in is no room that the style sheet has made.
    const { display } = element.style;
    element.style.display = "none";
    const room = getDimensionsFromParentNode(element.parentElement, level + 1);
    element.style.display = display;
    return room;
  }
  return { width, height: height === frameHeight(element) ? 0 : height };
}

/** What padding and border take; a box of just this height has no content yet. */
function frameHeight(element: HTMLElement): number {
  const { paddingTop, paddingBottom, borderTopWidth, borderBottomWidth } = getComputedStyle(element);
  return [paddingTop, paddingBottom, borderTopWidth, borderBottomWidth].reduce(
    (sum, side) => sum + (Number.parseFloat(side) || 0),
    0,
  );
}
