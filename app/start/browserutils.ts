/** Two taps within this time zoom the page. */
const DOUBLE_TAP_MILLISECONDS = 310;

/** The shop is laid out for the phone's width: neither two fingers nor a double tap may zoom it. */
export function preventPinchToZoom() {
  if (typeof document === "undefined") return;
  let lastTouch = 0;
  let moved = false;
  const active = { passive: false };

  document.addEventListener("gesturestart", (event) => event.preventDefault(), active);
  document.addEventListener(
    "touchstart",
    (event) => {
      const now = Date.now();
      if (!moved && now - lastTouch < DOUBLE_TAP_MILLISECONDS) event.preventDefault();
      lastTouch = now;
      moved = false;
    },
    active,
  );
  document.addEventListener("touchmove", () => {
    moved = true;
  });
}

/** A page that the browser kept while the customer was elsewhere shows an old cart and session. */
export function preventPageCache() {
  if (typeof window === "undefined") return;
  window.addEventListener("pageshow", ({ persisted }) => {
    if (persisted) window.location.reload();
  });
}
