/*
 * Checks when a wrapped component learns that it is in view, and when watching ends. Layout is
 * faked: every element reports a box 400 wide and 50 high at the shared variable top, in a
 * viewport of 400 by 600. Timers are faked too, so a test moves the box, lets time pass and reads
 * the text, which spells out isVisible.
 */
import { act, type ReactElement } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { withTrackVisibility } from "./withTrackVisibility";

/** The box of every element, by its distance from the viewport's upper edge. */
let top: number;
const unmounts: (() => void)[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  vi.stubGlobal("innerHeight", 600);
  vi.stubGlobal("innerWidth", 400);
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockImplementation(() => new DOMRect(0, top, 400, 50));
});

afterEach(() => {
  // splice empties the list while handing out its entries, so the next test does not unmount these
  // roots again.
  for (const unmount of unmounts.splice(0)) act(unmount);
});

function show(element: ReactElement) {
  const container = document.createElement("div");
  const root = createRoot(container);
  unmounts.push(() => root.unmount());
  act(() => root.render(element));
  return container;
}

const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

/**
 * Each call wraps a fresh Footer, because the mark of having been seen sits on the component
 * itself and would otherwise leak into the next test.
 */
function makeFooter(trackInstances = false) {
  const Footer = ({ isVisible, name }: { isVisible?: boolean; name: string }) => `${name} ${isVisible}`;
  return withTrackVisibility<{ name: string }>(Footer, { id: "footer", className: "footer" }, trackInstances);
}

// The tolerance is 100 pixels on either side: 700 is 600 + 100, and at -150 the lower edge of the
// box lies at -150 + 50 = -100. One pixel further is out of view.
it.each([
  [700, true],
  [701, false],
  [-150, true],
  [-151, false],
])("sees a box %i pixels down: %s", (distance, visible) => {
  top = distance;
  const Footer = makeFooter();
  const page = show(<Footer name="first" />);
  // The first render always says false; the position is checked only when timers run.
  expect(page.textContent).toBe("first false");
  pass(0);
  expect(page.textContent).toBe(`first ${visible}`);
});

it("sees a box that scrolls into view or moves by itself, and stops watching then", () => {
  top = 5000;
  const Footer = makeFooter(true);
  const scrolled = show(<Footer name="scrolled" />);
  pass(10);
  top = 100;
  act(() => window.dispatchEvent(new Event("scroll")));
  expect(scrolled.textContent).toBe("scrolled true");

  top = 5000;
  const moved = show(<Footer name="moved" />);
  pass(10);
  top = 100;
  pass(1000);
  expect(moved.textContent).toBe("moved true");
  // Both instances are still mounted here, so no timer left means that the watch ended with the
  // sighting.
  expect(vi.getTimerCount()).toBe(0);
});

it("watches no later instance of a component that has been seen, and leaves the seen one in place", () => {
  top = 100;
  const Footer = makeFooter();
  const first = show(<Footer name="first" />);
  pass(0);
  const second = show(<Footer name="second" />);
  expect(first.textContent).toBe("first true");
  // An unwatched instance gets no isVisible at all, hence undefined rather than false, but keeps
  // the same div around it.
  expect(second.innerHTML).toBe('<div id="footer" class="footer">second undefined</div>');
});
