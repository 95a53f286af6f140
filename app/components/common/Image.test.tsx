/*
 * Checks which file and size a picture asks the image service for, with element sizes that the
 * tests set themselves. show draws the picture and change then gives it new properties, so show
 * has to come first; asked reads file, width and height from the address in the page. The window's
 * width is set before each test and put back afterwards, because it limits the width asked for.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { DEFAULT_PLACEHOLDER, Image, type ImageProps } from "./Image";
import { ImageWithLoadingIndicator } from "./ImageWithLoadingIndicator";

const config = testConfig({ baseImageUrl: "//media/" });

/**
 * Does nothing until ChangingImage is drawn, which puts its own setter here.
 */
let change = (_properties: ImageProps) => {};

/** Draws a picture whose properties the test can change. */
function ChangingImage(properties: ImageProps) {
  const [shown, setShown] = useState(properties);
  change = (next) => update(() => setShown(next));
  return <Image {...shown} />;
}

const show = (properties: ImageProps) => showInShop(<ChangingImage {...properties} />, { config }).page;

/** File and size that the page asks for. */
function asked(page: HTMLElement) {
  const source = page.querySelector("img")?.src;
  // Nothing drawn gives undefined, and the placeholder is returned as it is, since it carries no
  // size to read.
  if (!source || source === DEFAULT_PLACEHOLDER) return source;
  const { pathname, searchParams } = new URL(source, "https://shop.example");
  // A side that is not asked for is null, which join writes as nothing. That is why some expected
  // texts end in a space or have two in the middle.
  return [pathname.replace("/", ""), searchParams.get("w"), searchParams.get("h")].join(" ");
}

/** Gives the picture and the box around it their sizes. */
function layOut(picture: number[] = [0, 0], box: number[] = [0, 0]) {
  // An element counts as the box when the picture is its first child; elements further out have no
  // size.
  const sizeOf = (element: HTMLElement) => {
    if (element.tagName === "IMG") return picture;
    return element.firstElementChild?.tagName === "IMG" ? box : [0, 0];
  };
  for (const [index, side] of (["offsetWidth", "offsetHeight"] as const).entries()) {
    // A function and not an arrow, because `this` has to be the element whose size is read.
    vi.spyOn(HTMLElement.prototype, side, "get").mockImplementation(function (this: HTMLElement) {
      return sizeOf(this)[index] ?? 0;
    });
  }
}

beforeEach(() => resizeWindow(360));
afterEach(() => resizeWindow(1024));

function resizeWindow(width: number) {
  window.innerWidth = width;
  // Sent after the new width is set, so that a listener reads that one and not the old.
  window.dispatchEvent(new Event("resize"));
}

// In the second row 800 is cut to the window's 360, and imageHeight 150 goes before the height of
// 200. A width of 0 is left out of the address.
it.each<[string, ImageProps, string | undefined]>([
  ["both sides", { width: 300, height: 200 }, "sofa 300 200"],
  ["no more than the window's width", { width: 800, height: 200, imageHeight: 150 }, "sofa 360 150"],
  ["a height alone", { width: 0, height: 18 }, "sofa  18"],
  ["the window's width", { usePlaceholder: false }, "sofa 360 "],
  ["nothing out of view", { width: 300, lazyLoad: true, isVisible: false }, undefined],
  ["nothing without a file", { image: { altText: "Sofa" }, width: 300 }, undefined],
])("asks for %s", (_size, properties, expected) => {
  expect(asked(show({ image: { hashCode: "sofa" }, ...properties }))).toBe(expected);
});

// One by one is the bare placeholder, so there the box decides. A box of 100 by 200 is upright,
// and sizeFor makes it 200 by 200, as 200 is still within the window's 360.
it.each([
  ["the box around it", [1, 1], [320, 200], "sofa 320 200"],
  ["a square in an upright box", [1, 1], [100, 200], "sofa 200 200"],
  ["its own stretched box", [320, 320], undefined, "sofa 320 320"],
  ["the window where nothing around it has a size", undefined, undefined, "sofa 360 "],
])("measures %s, also for the next picture", (_room, picture, box, expected) => {
  layOut(picture, box);
  const page = show({ image: { hashCode: "sofa" } });
  expect(asked(page)).toBe(expected);
  // The room is measured once, when the picture is mounted, and stays in its state, so the next
  // file is asked for in the same size.
  change({ image: { hashCode: "bett" } });
  expect(asked(page)).toBe(expected.replace("sofa", "bett"));
});

it("does not take the line of text that the placeholder stands in for room", () => {
  vi.spyOn(HTMLElement.prototype, "offsetWidth", "get").mockImplementation(function (this: HTMLElement) {
    return this.tagName === "IMG" ? 1 : 320;
  });
  // The surroundings are 24 high only while the picture is displayed: that height comes from the
  // placeholder's own line, so no height may be asked for.
  vi.spyOn(HTMLElement.prototype, "offsetHeight", "get").mockImplementation(function (this: HTMLElement) {
    if (this.tagName === "IMG") return 1;
    return this.querySelector("img")?.style.display === "none" ? 0 : 24;
  });
  expect(asked(show({ image: { hashCode: "sofa" } }))).toBe("sofa 320 ");
});

it("measures a picture that comes into view later", () => {
  layOut([1, 1], [320, 200]);
  // Nothing is drawn yet and so nothing measured; the measuring effect runs once isVisible brings
  // the picture into the page.
  const page = show({ image: { hashCode: "sofa" }, lazyLoad: true });
  change({ image: { hashCode: "sofa" }, lazyLoad: true, isVisible: true });
  expect(asked(page)).toBe("sofa 320 200");
});

it("keeps the size that the server's page has asked for until another picture comes", () => {
  // Has to be set before the picture is drawn, because useKeptSources reads it only for its first
  // state.
  setEnvironment({ initialSSRClientRender: true });
  const page = show({ image: { hashCode: "sofa" }, width: 750 });
  setEnvironment({ initialSSRClientRender: false });

  // A new object with the same data counts as the same picture, so the kept 750 wins over 360. The
  // other hash code below ends that.
  change({ image: { hashCode: "sofa" }, width: 360 });
  expect(asked(page)).toBe("sofa 750 ");
  change({ image: { hashCode: "bett" }, width: 360 });
  expect(asked(page)).toBe("bett 360 ");
});

it.each(["load", "error"])("hides the indicator after the picture's %s event", async (outcome) => {
  vi.useFakeTimers();
  const { page } = showInShop(<ImageWithLoadingIndicator image={{ hashCode: "sofa" }} height={153} />, {
    config,
  });
  update(() => vi.advanceTimersByTime(300));
  // Makes sure that the indicator was there at all, or its absence after the event would prove
  // nothing.
  expect(page.querySelector(".app-image-loading-indicator")).not.toBeNull();
  // Neither event bubbles, so it has to be sent to the picture itself.
  update(() => page.querySelector("img")?.dispatchEvent(new Event(outcome)));
  expect(page.querySelector(".app-image-loading-indicator")).toBeNull();
});
