/*
 * Checks the measuring, scrolling, full-screen and frame helpers against a simulated window.
 * Sizes, positions and browser features are put in by hand, as stubs, spies or own properties, so
 * that a test decides what the helpers see. Properties set on the document are deleted again by
 * the test that sets them.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
  devicePixelRatioForImages,
  getEntryParent,
  getViewportHeight,
  getViewportWidth,
  isFullscreen,
  requestFullscreen,
  scrollToElement,
  sendHeightMessageToParent,
} from "./domutils";

it("measures the window, and takes fixed sizes while the server's markup holds", () => {
  vi.stubGlobal("innerWidth", 400);
  // Narrower than the window's 400, as with a scroll bar of 15 pixels; the helper must return this
  // width and not the outer one.
  vi.spyOn(document.documentElement, "clientWidth", "get").mockReturnValue(385);
  expect(getViewportWidth()).toBe(385);
  setEnvironment({ initialSSRClientRender: true });
  expect([getViewportWidth(), getViewportHeight()]).toEqual([750, 1334]);
  expect(getViewportWidth({ ignoreSSRdefaults: true })).toBe(385);
});

it("asks for at most double the pixels", () => {
  const ratios = [1.5, 2, 3].map((ratio) => {
    vi.stubGlobal("devicePixelRatio", ratio);
    return devicePixelRatioForImages();
  });
  // 1.5 is not raised to 2 but falls back to 1, and 3 is capped at 2.
  expect(ratios).toEqual([1, 2, 2]);
  expect(devicePixelRatioForImages(true)).toBe(1);
});

describe("scrolling", () => {
  const elementAt = (top: number, bottom: number) => {
    const element = document.createElement("p");
    element.getBoundingClientRect = () => new DOMRect(0, top, 10, bottom - top);
    // The spy lies on the element itself, so its calls can be counted per element.
    return Object.assign(element, { scrollIntoView: vi.fn() });
  };

  beforeEach(() => {
    vi.stubGlobal("innerHeight", 600);
  });

  // With a window of 600, a bottom edge at 650 still counts as in view and 651 does not. A top
  // edge at 40 is too high, one at 60 is not.
  it.each([
    ["under the header", 40, 100, 1],
    ["in view", 60, 650, 0],
    ["below the window", 60, 651, 1],
  ])("moves an element that is %s", (_, top, bottom, times) => {
    const element = elementAt(top, bottom);
    scrollToElement(element);
    expect(element.scrollIntoView).toHaveBeenCalledTimes(times);
  });

  it("finds the entry around an element by its whole class", () => {
    const entry = elementAt(0, 10);
    entry.className = "entry";
    // The inner block carries a second class, so its attribute is not equal to "entry" and the
    // search goes on to the outer element. That one starts at 0, which is high enough to be
    // scrolled.
    entry.innerHTML = '<div class="entry entry--open"><i></i></div>';
    getEntryParent(entry.querySelector("i")!, "entry");
    expect(entry.scrollIntoView).toHaveBeenCalledOnce();
  });
});

describe("full screen", () => {
  // Must be configurable, or the property could not be deleted at the end of the test.
  const show = (property: string, element: Element | null) =>
    Object.defineProperty(document, property, { value: element, configurable: true });

  it("is read from the standard, the phone's own way, or the video itself", () => {
    const video = document.createElement("video");
    const playing = Object.assign(document.createElement("video"), { webkitDisplayingFullscreen: true });
    // Neither document property is defined yet, so the video's own flag decides.
    expect([isFullscreen(video), isFullscreen(playing)]).toEqual([false, true]);

    show("fullscreenElement", document.createElement("video"));
    // Elements are compared by node name: a different video in full screen also counts for this
    // one, the body does not.
    expect([isFullscreen(video), isFullscreen(document.body)]).toEqual([true, false]);

    // Null means that the prefixed property exists and nothing is shown; it takes precedence over
    // the standard one, which still holds a video.
    show("webkitFullscreenElement", null);
    expect(isFullscreen(video)).toBe(false);
    Reflect.deleteProperty(document, "fullscreenElement");
    Reflect.deleteProperty(document, "webkitFullscreenElement");
  });

  it("is asked for in the first way that the element offers", () => {
    const webkitEnterFullscreen = vi.fn();
    // Async, because the helper attaches a catch to the promise it gets back.
    const requestStandard = vi.fn(async () => {});
    requestFullscreen({ webkitEnterFullscreen });
    requestFullscreen({ webkitEnterFullscreen, requestFullscreen: requestStandard });
    // The video's own way is used only in the first call, where nothing else is offered.
    expect([webkitEnterFullscreen.mock.calls.length, requestStandard.mock.calls.length]).toEqual([1, 1]);
  });
});

it("tells the page around a frame how high its content is", () => {
  const postMessage = vi.spyOn(window.parent, "postMessage").mockImplementation(() => {});
  document.body.innerHTML = '<div id="content"></div>';
  vi.spyOn(document.body.children[0] as HTMLElement, "offsetHeight", "get").mockReturnValue(300);
  sendHeightMessageToParent("orderStatusHeight", "content", 20);
  sendHeightMessageToParent("orderStatusHeight", "missing");
  // 300 of content and 20 of offset make 320; the id that is not found sends no message.
  expect(postMessage.mock.calls).toEqual([["orderStatusHeight=320", "*"]]);
});
