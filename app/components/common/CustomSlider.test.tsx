/*
 * Moves the slider by pointer events, by its dots, through its ref and by letting time pass, and
 * reads the result from the active slides. The slides are numbered links, so their text tells the
 * position. Timers are faked, so time passes only where a test advances it.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { type ComponentProps, createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { CustomSlider, type Slider } from "./CustomSlider";

beforeEach(() => {
  vi.useFakeTimers();
  // With a width of 300 and the default touchThreshold of 10, a swipe counts from 300 / 10 = 30
  // pixels on.
  vi.spyOn(HTMLElement.prototype, "clientWidth", "get").mockReturnValue(300);
});

function show(slides: number, properties: ComponentProps<typeof CustomSlider> = {}) {
  const slider = createRef<Slider>();
  const { page } = showInShop(
    <CustomSlider {...properties} sliderRef={slider}>
      {Array.from({ length: slides }, (_, index) => (
        <a key={String(index)} href="#slide">
          {index}
        </a>
      ))}
    </CustomSlider>,
  );
  const list = page.querySelector<HTMLElement>(".slick-list")!;
  // By the standard, capturing a pointer that is not active throws, and no active pointer stands
  // behind these made-up events.
  list.setPointerCapture = () => {};
  const send = (type: string, clientX: number) =>
    update(() => list.dispatchEvent(new PointerEvent(type, { clientX, isPrimary: true, bubbles: true })));
  return {
    page,
    slider: slider.current!,
    // Looks for the link inside the slide, so a slide whose content is still held back adds
    // nothing.
    inView: () =>
      Array.from(page.querySelectorAll(".slick-active a"), (slide) => slide.textContent).join(" "),
    send,
    // A negative distance is a finger moving left, which leads to the next page.
    swipe(distance: number) {
      send("pointerdown", 150);
      send("pointermove", 150 + distance);
      send("pointerup", 150 + distance);
    },
  };
}

// At -30 the limit is just reached and the page becomes 0 + 1; -29 falls short of it. Swipes
// beyond either end stay on the first or last page.
it.each([
  ["a tenth of the width", [-30], "1"],
  ["less than that", [-29], "0"],
  ["before the first slide", [100], "0"],
  ["behind the last slide", [-100, -100, -100, -100], "2"],
])("follows a swipe over %s", (_distance, swipes, shown) => {
  const { swipe, inView } = show(3);
  for (const distance of swipes) swipe(distance);
  expect(inView()).toBe(shown);
});

it("moves on by pages, fills the last one, and reports each move once", () => {
  const events = { beforeChange: vi.fn(), afterChange: vi.fn() };
  // Seven slides by threes give pages that start at 0, 3 and 4: a start at 6 would leave two
  // places empty, so the last page moves back.
  const { page, slider, inView } = show(7, { slidesToShow: 3, slidesToScroll: 3, ...events });
  expect(page.querySelectorAll(".dot")).toHaveLength(3);
  // Lazy loading has drawn only the links of the first page so far.
  expect(page.querySelectorAll("a")).toHaveLength(3);

  update(() => slider.next());
  update(() => vi.advanceTimersByTime(300));
  expect(inView()).toBe("3 4 5");
  update(() => page.querySelectorAll<HTMLElement>(".slick-dots button")[2]?.click());
  update(() => vi.advanceTimersByTime(300));
  expect(inView()).toBe("4 5 6");
  expect(events.beforeChange.mock.calls).toEqual([
    [0, 3],
    [3, 4],
  ]);
  expect(events.afterChange.mock.calls).toEqual([[3], [4]]);

  update(() => slider.goTo(99));
  // Here -1 / 3 rounds down to -1, a page before the first, and the row is expected to end at its
  // start. The second argument sets the duration to 0.
  update(() => slider.goTo(-1, true));
  expect(inView()).toBe("0 1 2");
});

it("goes round by itself without an end", () => {
  const afterChange = vi.fn();
  const { swipe } = show(2, { infinite: true, autoplay: true, autoplaySpeed: 1000, afterChange });
  for (let second = 0; second < 3; second++) update(() => vi.advanceTimersByTime(1000));
  swipe(100);
  update(() => vi.advanceTimersByTime(300));
  // Three moves by timer lead to 1, 0 and 1, and the swipe back leads to 0. The third move is not
  // reported, because the swipe follows before any time has passed for it to finish.
  expect(afterChange.mock.calls.flat()).toEqual([1, 0, 0]);
});

// Holding stops the timer and letting go starts it anew, so the 1500 milliseconds under the finger
// don't count: 900 are too few, and 100 more make the full 1000.
it("does not move by itself under a finger", () => {
  const { send, inView } = show(3, { autoplay: true, autoplaySpeed: 1000 });
  send("pointerdown", 150);
  update(() => vi.advanceTimersByTime(1500));
  send("pointerup", 150);
  update(() => vi.advanceTimersByTime(900));
  expect(inView()).toBe("0");
  update(() => vi.advanceTimersByTime(100));
  expect(inView()).toBe("1");
});

// Two slides with room for three make a single page, and with one page the list gets no swipe
// handlers.
it("has no dots and stays where it is when all slides are in view", () => {
  const { page, swipe, inView } = show(2, { slidesToShow: 3 });
  swipe(-100);
  expect(inView()).toBe("0 1");
  expect(page.querySelector(".slick-dots")).toBeNull();
});
