/*
 * Drives the page's touch and pageshow listeners with made-up events under a fake clock.
 */
import { expect, it, vi } from "vitest";
import { preventPageCache, preventPinchToZoom } from "./browserutils";

it("prevents the zoom of a double tap, not a swipe after a tap nor a tap elsewhere", () => {
  vi.useFakeTimers();
  preventPinchToZoom();
  const touch = (type: string, later: number, fingers = [0]) => {
    vi.advanceTimersByTime(later);
    const touches = fingers.map((clientY) => ({ clientX: 0, clientY }));
    // A plain Event has no touches, and one that is not cancelable would never report
    // defaultPrevented.
    const event = Object.assign(new Event(type, { cancelable: true }), { touches });
    document.dispatchEvent(event);
    return event.defaultPrevented;
  };

  expect([touch("touchstart", 0), touch("touchstart", 200)]).toEqual([false, true]);
  // Exactly 310 ms is no longer a double tap, as the limit itself is excluded.
  expect(touch("touchstart", 310)).toBe(false);
  touch("touchmove", 10);
  expect(touch("touchstart", 200)).toBe(false);
  // 44 pixels from the last tap is beyond the reach of 30; the next one, at 54, is only 10 away.
  expect(touch("touchstart", 200, [44])).toBe(false);
  expect(touch("touchstart", 200, [54])).toBe(true);
  // The first finger is 146 pixels away, but with two fingers the distance does not count.
  expect(touch("touchstart", 20, [200, 54])).toBe(true);
  expect(touch("gesturestart", 0)).toBe(true);
  vi.useRealTimers();
});

it("loads a page anew that the browser had kept", () => {
  const reload = vi.spyOn(window.location, "reload").mockImplementation(() => {});
  preventPageCache();
  window.dispatchEvent(Object.assign(new Event("pageshow"), { persisted: false }));
  expect(reload).not.toHaveBeenCalled();
  window.dispatchEvent(Object.assign(new Event("pageshow"), { persisted: true }));
  expect(reload).toHaveBeenCalledOnce();
});
