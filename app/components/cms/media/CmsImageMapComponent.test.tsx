/*
 * Tests the image map in a window whose width the tests set themselves. A small wrapper holds the
 * component in state, so that a button can swap the map while the picture element stays mounted.
 * showMap draws it and returns helpers that fire the load event, press links and read the boxes.
 * No area exists before the load event, so each test calls load before it looks at links or boxes.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsComponent } from "@core/cms/types";
import { update } from "@core/testing/show";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { CmsImageMapComponent } from "./CmsImageMapComponent";

let windowWidth = 375;

beforeEach(() => {
  // The getters read windowWidth at each access, so a test only has to assign it and send a resize
  // event.
  vi.spyOn(window, "innerWidth", "get").mockImplementation(() => windowWidth);
  vi.spyOn(document.documentElement, "clientWidth", "get").mockImplementation(() => windowWidth);
  vi.spyOn(HTMLElement.prototype, "offsetWidth", "get").mockImplementation(() => windowWidth);
  // A test that stops halfway may leave another width behind.
  windowWidth = 375;
});

const kitchen: CmsComponent = {
  name: "kitchen",
  media: { hashCode: "kitchen", maxWidth: 1000, maxHeight: 500 },
  htmlImageMap: `<area shape="rect" coords="100,50,300,250" href="/cms/page/kitchens" alt="Kitchens">
    <area shape="circle" coords="700,250,80" href="https://out.test/a?b=1">
    <area shape="rect" coords="0,0,10,10" href="tel:+431234">`,
};
const office: CmsComponent = {
  ...kitchen,
  htmlImageMap: `<area shape="rect" coords="0,0,1000,500" href="/c/office">`,
};

/** Begins with the kitchen; the button shows the office in its place. */
function TwoMaps({ onImageLoaded }: { onImageLoaded?: () => void }) {
  const [component, setComponent] = useState(kitchen);
  return (
    <>
      <button type="button" onClick={() => setComponent(office)} />
      <CmsImageMapComponent component={component} onImageLoaded={onImageLoaded} />
    </>
  );
}

function showMap(onImageLoaded?: () => void) {
  const { page, history } = showInShop(<TwoMaps onImageLoaded={onImageLoaded} />);
  // Looked up once: load must reach this very element, since a load event doesn't bubble.
  const picture = page.querySelector("img")!;
  return {
    history,
    showOffice: () => update(() => page.querySelector("button")?.click()),
    load: () => update(() => picture.dispatchEvent(new Event("load"))),
    links: () => Array.from(page.querySelectorAll("a"), (link) => link.getAttribute("href")),
    press: (number: number) => update(() => page.querySelectorAll("a")[number]?.click()),
    boxes: () =>
      Array.from(page.querySelectorAll<HTMLElement>(".areaDiv"), ({ style }) =>
        [style.left, style.top, style.width, style.height].map(Number.parseFloat),
      ),
  };
}

it("lays the areas over the loaded picture, and again when the phone is turned", () => {
  const onImageLoaded = vi.fn();
  const { load, boxes } = showMap(onImageLoaded);
  expect(boxes()).toEqual([]);

  // The second load event must not report the picture again.
  load();
  load();
  expect(onImageLoaded).toHaveBeenCalledOnce();
  // The scale is 375 / 1000 = 0.375. The rectangle's corners 100,50 and 300,250 round to 38,19 and
  // 113,94, hence 75 by 75. The circle's centre becomes 263,94 with radius 30, so its box starts
  // at 233,64.
  const upright = [
    [38, 19, 75, 75],
    [233, 64, 60, 60],
    [0, 0, 4, 4],
  ];
  expect(boxes()).toEqual(upright);

  windowWidth = 800;
  update(() => window.dispatchEvent(new Event("resize")));
  expect(boxes()[0]).toEqual([80, 40, 160, 160]);

  windowWidth = 375;
  update(() => window.dispatchEvent(new Event("resize")));
  expect(boxes()).toEqual(upright);
});

it("leads to screens, other sites and the telephone, and to the targets of the newest picture", () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const { load, links, press, history, showOffice } = showMap();
  load();
  expect(links()).toEqual(["/c/kitchens", "https://out.test/a?b=1", "tel:+431234"]);

  press(0);
  expect(history.location.pathname).toBe("/c/kitchens");
  press(1);
  expect(open).toHaveBeenCalledWith("https://out.test/a?b=1", "_blank");

  // No second load event is sent: the measured width is kept, and the new areas follow from the
  // new htmlImageMap alone.
  showOffice();
  press(0);
  expect(history.location.pathname).toBe("/c/office");
});
