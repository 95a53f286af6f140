import { loadModule } from "@core/loadModule";
import { initZoomParams, type Point, pan, pinch, type ZoomParams } from "./zoomParams";

const DOUBLE_TAP_INTERVAL = 300;
const KEY_STEP = 40;
const KEY_RATIO = 1.25;

/** Lets fingers, mouse and keys zoom and move the picture in a frame, until the returned function is called. */
export function attachZoom(frame: HTMLElement): () => void {
  let zoomParams = initZoomParams;

  function updateImageElement(params: ZoomParams) {
    zoomParams = params;
    const { translateX, translateY, scale } = params;
    const picture = frame.querySelector("img");
    if (picture) picture.style.transform = `translate3d(${translateX}px, ${translateY}px, 0) scale(${scale})`;
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  for (const name of ["touchstart", "touchmove", "touchend", "mousedown", "mousemove", "mouseup"]) {
    frame.addEventListener(name, keepInFrame, { passive: false, signal });
  }
  frame.addEventListener(
    "keydown",
    (event) => {
      const change = keys[event.key];
      if (!change || event.target !== frame) return;
      event.preventDefault();
      updateImageElement(change(zoomParams, [frame.clientWidth / 2, frame.clientHeight / 2]));
    },
    { signal },
  );

  frame.addEventListener(
    "wheel",
    (event) => {
      event.preventDefault();
      // A pinch on a touchpad arrives as a wheel that hardly turns, with this key.
      const speed = event.ctrlKey ? 0.01 : 0.002;
      updateImageElement(
        pinch(zoomParams, pointIn(frame, [event.clientX, event.clientY]), Math.exp(-event.deltaY * speed)),
      );
    },
    { passive: false, signal },
  );

  const gestures = attachGestures(frame, () => zoomParams, updateImageElement);
  return () => {
    listeners.abort();
    gestures.then((attached) => attached?.destroy());
  };
}

async function attachGestures(
  frame: HTMLElement,
  current: () => ZoomParams,
  updateImageElement: (params: ZoomParams) => void,
) {
  const { Gesture } = (await loadModule(() => import("@use-gesture/vanilla"))) ?? {};
  if (!Gesture) return undefined;
  let start = current();
  let centre: Point = [0, 0];
  let lastTap = Number.NEGATIVE_INFINITY;

  return new Gesture(
    frame,
    {
      onPinch({ first, origin, movement: [ratio] }) {
        if (first) {
          start = current();
          centre = pointIn(frame, origin);
        }
        updateImageElement(pinch(start, centre, ratio));
      },
      onDrag({ first, initial, xy: [x, y], pinching, cancel, tap, timeStamp }) {
        if (pinching) return cancel();
        if (tap) {
          if (timeStamp - lastTap < DOUBLE_TAP_INTERVAL) updateImageElement(initZoomParams);
          lastTap = timeStamp;
          return;
        }
        if (first) start = current();
        updateImageElement(pan(start, [x - initial[0], y - initial[1]]));
      },
    },
    // No key makes the wheel a pinch: it has a listener of its own.
    { eventOptions: { passive: false }, drag: { filterTaps: true }, pinch: { modifierKey: [] } },
  );
}

function pointIn(frame: HTMLElement, [x, y]: Point): Point {
  const { left, top } = frame.getBoundingClientRect();
  return [x - left, y - top];
}

/** Fingers on the picture neither scroll nor zoom the page around it. */
function keepInFrame(event: Event) {
  event.stopPropagation();
  // Without its default action a touch on the close control would never become a click.
  const isOnControl = event.target instanceof Element && event.target.closest("[role=button]");
  if (!isOnControl) event.preventDefault();
}

const keys: Record<string, (params: ZoomParams, centre: Point) => ZoomParams> = {
  "+": (params, centre) => pinch(params, centre, KEY_RATIO),
  "-": (params, centre) => pinch(params, centre, 1 / KEY_RATIO),
  "0": () => initZoomParams,
  ArrowLeft: (params) => pan(params, [KEY_STEP, 0]),
  ArrowRight: (params) => pan(params, [-KEY_STEP, 0]),
  ArrowUp: (params) => pan(params, [0, KEY_STEP]),
  ArrowDown: (params) => pan(params, [0, -KEY_STEP]),
};
