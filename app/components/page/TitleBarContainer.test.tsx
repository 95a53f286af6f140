/*
 * Covers the hiding of the title bar in two steps: first the pure decision for single moves, then
 * the whole container with simulated scroll events. The container remembers the last scroll
 * position between events, so the order of the scrolls in a test decides the result.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { isHiddenAfterScrolling } from "./isHiddenAfterScrolling";
import { TitleBarContainer } from "./TitleBarContainer";

// A remainder of -10 still counts as near the end, -9 does not. Reaching the top wins over
// nearness to the end, as the row with -40 shows.
it.each([
  ["down", { from: 200, to: 201, remainder: 500 }, true],
  ["down from the top", { from: 0, to: 80, remainder: 500 }, false],
  ["up", { from: 200, to: 199, remainder: 500 }, false],
  ["back to the top", { from: 200, to: 0, remainder: -40 }, false],
  ["up, near the end", { from: 200, to: 199, remainder: -10 }, true],
  ["up, just above the end", { from: 200, to: 199, remainder: -9 }, false],
])("hides or shows the title bar while scrolling %s", (_, move, hidden) => {
  // The earlier state matters only for a move that changes nothing, so both states must give the
  // same result here.
  expect(isHiddenAfterScrolling(false, move)).toBe(hidden);
  expect(isHiddenAfterScrolling(true, move)).toBe(hidden);
});

function openScreen(fixed = false) {
  // Enters the remainder: at position 150 it is 3000 - 150 - 640 = 2210, far from the end.
  vi.stubGlobal("innerHeight", 640);
  const { page } = showInShop(
    <TitleBarContainer
      fixed={fixed}
      tabNavigationContent="tabs"
      overlayContent={<div className="layer" />}
      stickyBottomContent="buy"
    >
      <div className="carousel" />
    </TitleBarContainer>,
    { config: testConfig({ dimensions: { subHeaderHeight: 40 } }) },
  );
  const element = (className: string) => page.querySelector<HTMLElement>(`.${className}`);
  function scroll(className: string, scrollTop: number) {
    const target = element(className);
    if (!target) throw new Error(`There is no ${className}.`);
    // The properties must be configurable, or the second scroll of the same element would throw
    // when it redefines the position.
    Object.defineProperties(target, {
      scrollTop: { value: scrollTop, configurable: true },
      scrollHeight: { value: 3000, configurable: true },
    });
    // This event does not bubble; the container hears it because it listens in the capture phase.
    update(() => void target.dispatchEvent(new Event("scroll")));
  }
  return { element, scroll };
}

it("gives the content the title bar's room while the customer reads on", () => {
  const { element, scroll } = openScreen();
  // The first move starts from 0 and therefore leaves the bar visible; only the second, from 100
  // to 150, hides it.
  scroll("content-children", 100);
  scroll("content-children", 150);
  expect(element("subheader")?.style.transform).toBe("translate3d(0, -100%, 0)");
  // These move up by the configured 40 pixels, whereas the bar moves by its own full height.
  for (const moved of ["tabnavigation", "titlebar-content-stretched-container"]) {
    expect(element(moved)?.style.transform).toBe("translate3d(0, -40px, 0)");
  }
  for (const still of ["layer", "sticky__bottom"]) expect(element(still)?.style.transform).toBe("");

  // A carousel that was swiped reports the top, so the next move shows the bar.
  scroll("carousel", 0);
  // The carousel is not the content, so the bar stays hidden, but its 0 is stored as the last
  // position.
  expect(element("subheader")?.style.transform).toBe("translate3d(0, -100%, 0)");
  scroll("content-children", 160);
  expect(element("subheader")?.style.transform).toBe("translate3d(0, 0, 0)");
});

it("keeps a fixed title bar", () => {
  const { element, scroll } = openScreen(true);
  // The same two moves hide a bar that is not fixed.
  scroll("content-children", 100);
  scroll("content-children", 150);
  expect(element("subheader")?.style.transform).toBe("translate3d(0, 0, 0)");
});
