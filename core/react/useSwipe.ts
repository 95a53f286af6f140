import { type MouseEvent, type PointerEvent, useRef } from "react";

interface SwipeHandlers {
  /** Called with the pixels from the start: to the right and downwards they are positive. */
  onMove?: (sideways: number, down: number) => void;
  onEnd: (sideways: number, down: number) => void;
  /** A finger or the mouse has taken hold, or has let go. */
  onHold?: (isHeld: boolean) => void;
  /** A vertical move is a swipe too; the style then says "touch-action: none". */
  inAnyDirection?: boolean;
}

/** A press that moves no further is a tap, as it is for the browsers of phones. */
const TAP_SLIP = 15;

/** The browser would let a quick swipe run on unseen, and spend the next tap on stopping it. */
const preventFling = (event: Event) => event.cancelable && event.preventDefault();

/**
 * Properties of an element that is swiped to the side by finger or mouse. Its style must leave vertical moves to
 * the page: "touch-action: pan-y".
 */
export function useSwipe({ onMove, onEnd, onHold, inAnyDirection = false }: SwipeHandlers) {
  const start = useRef<{ x: number; y: number }>(undefined);
  const isSwiping = useRef(false);

  function end(sideways = 0, down = 0) {
    start.current = undefined;
    onHold?.(false);
    if (!isSwiping.current) return;
    onEnd(sideways, down);
    // Its click, if there is one, comes before that.
    setTimeout(() => {
      isSwiping.current = false;
    });
  }

  return {
    onPointerDown(event: PointerEvent) {
      isSwiping.current = false;
      event.currentTarget.removeEventListener("touchmove", preventFling);
      if (!event.isPrimary || event.button !== 0) return;
      start.current = { x: event.clientX, y: event.clientY };
      onHold?.(true);
    },
    onPointerMove(event: PointerEvent) {
      if (start.current === undefined) return;
      const sideways = event.clientX - start.current.x;
      const down = event.clientY - start.current.y;
      if (!isSwiping.current) {
        if (Math.hypot(sideways, inAnyDirection ? down : 0) <= TAP_SLIP) return;
        isSwiping.current = true;
        event.currentTarget.setPointerCapture(event.pointerId);
        event.currentTarget.addEventListener("touchmove", preventFling, { passive: false });
      }
      onMove?.(sideways, down);
    },
    onPointerUp({ clientX, clientY }: PointerEvent) {
      const { x = clientX, y = clientY } = start.current ?? {};
      end(clientX - x, clientY - y);
    },
    /** The page scrolls instead. */
    onPointerCancel: () => end(),
    /** Until the swipe has begun, nothing tells of a mouse that is released elsewhere. */
    onPointerLeave() {
      if (!isSwiping.current) end();
    },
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
