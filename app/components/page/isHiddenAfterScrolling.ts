interface ScrollMove {
  from: number;
  to: number;
  /** Pixels of content below the window; the scrolling element ends above the window's edge, so it can be less than none. */
  remainder: number;
}

/** Near its end the content needs the room of the title bar, whichever way it moves. */
const END_BAND = -10;

/** The title bar goes while the customer reads on, and comes back on the way up and at the top. */
export function isHiddenAfterScrolling(wasHidden: boolean, { from, to, remainder }: ScrollMove): boolean {
  const isNearEnd = remainder <= END_BAND;
  if (from <= 0 || to <= 0 || (to < from && !isNearEnd)) return false;
  return isNearEnd || to > from || wasHidden;
}
