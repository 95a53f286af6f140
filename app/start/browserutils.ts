/** Two taps within this time zoom the page. */
const DOUBLE_TAP_MILLISECONDS = 310;
/** In pixels: how far apart the two may land. */
const DOUBLE_TAP_REACH = 30;

/** The shop is laid out for the phone's width: neither two fingers nor a double tap may zoom it. */
export function preventPinchToZoom() {
  if (typeof document === "undefined") return;
  let lastTouch = 0;
  let lastPlace: Touch | undefined;
  let moved = false;
  const active = { passive: false };

  document.addEventListener("gesturestart", (event) => event.preventDefault(), active);
  document.addEventListener(
    "touchstart",
    (event) => {
      const now = Date.now();
      const isQuick = !moved && now - lastTouch < DOUBLE_TAP_MILLISECONDS;
      if (isQuick && !isElsewhere(event, lastPlace)) event.preventDefault();
      lastTouch = now;
      lastPlace = event.touches[0];
      moved = false;
    },
    active,
  );
  document.addEventListener("touchmove", () => {
    moved = true;
  });
}

/** One finger that goes on to another place means what is there; a cancelled touch would press nothing. */
function isElsewhere({ touches }: TouchEvent, before?: Touch): boolean {
  const place = touches[0];
  if (!place || !before || touches.length > 1) return false;
  return Math.hypot(place.clientX - before.clientX, place.clientY - before.clientY) > DOUBLE_TAP_REACH;
}

/** A page that the browser kept while the customer was elsewhere shows an old cart and session. */
export function preventPageCache() {
  if (typeof window === "undefined") return;
  window.addEventListener("pageshow", ({ persisted }) => {
    if (persisted) window.location.reload();
  });
}
