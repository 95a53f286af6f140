import { type MouseEvent, type PointerEvent, useRef } from "react";

interface SwipeHandlers {
  /** Called with the pixels from the start: to the right they are positive. */
  onMove: (distance: number) => void;
  onEnd: (distance: number) => void;
}

/** A press that moves less is a tap. */
const LEAST_DISTANCE = 5;

/**
 * Properties of an element that is swiped to the side by finger or mouse. Its style must leave vertical moves to
 * the page: "touch-action: pan-y".
 */
export function useSwipe({ onMove, onEnd }: SwipeHandlers) {
  const start = useRef<number>(undefined);
  const isSwiping = useRef(false);

  function end(distance: number) {
    start.current = undefined;
    if (!isSwiping.current) return;
    onEnd(distance);
    // Its click, if there is one, comes before that.
    setTimeout(() => {
      isSwiping.current = false;
    });
  }

  return {
    onPointerDown(event: PointerEvent) {
      isSwiping.current = false;
      if (event.isPrimary && event.button === 0) start.current = event.clientX;
    },
    onPointerMove(event: PointerEvent) {
      if (start.current === undefined) return;
      const distance = event.clientX - start.current;
      if (!isSwiping.current) {
        if (Math.abs(distance) < LEAST_DISTANCE) return;
        isSwiping.current = true;
        event.currentTarget.setPointerCapture(event.pointerId);
      }
      onMove(distance);
    },
    onPointerUp: ({ clientX }: PointerEvent) => end(clientX - (start.current ?? clientX)),
    /** The page scrolls instead. */
    onPointerCancel: () => end(0),
    /** The end of a swipe presses nothing. */
    onClickCapture(event: MouseEvent) {
      if (!isSwiping.current) return;
      event.preventDefault();
      event.stopPropagation();
    },
    /** The browser would carry links and pictures away. */
    onDragStart: (event: { preventDefault(): void }) => event.preventDefault(),
  };
}
