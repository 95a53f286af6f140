import type { TouchEvent } from "react";

const stop = (event: TouchEvent) => event.stopPropagation();

/** Keeps the touches on an element from moving anything around it. */
export const ownTouches = { onTouchStart: stop, onTouchMove: stop, onTouchEnd: stop };
