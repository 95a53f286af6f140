/*
 * Checks how an address is opened in the phone app, on the web and from links in texts. A stubbed
 * phone global sends calls to a recorded `open`, so the tests can compare target and features; the
 * web tests stub `window.open` instead. The last two go through `UrlHelper`, whose handlers cancel
 * the click first and then push a route, open a tab or scroll.
 */
import type { BrowserWindow, PhoneBridge } from "@core/phoneBridge";
import { answerRequests, empty } from "@core/testing/answerRequests";
import { UrlHelper } from "@core/utils/url";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { openInNewWindow } from "./openInNewWindow";

describe("in the phone app", () => {
  const opened: BrowserWindow = {
    addEventListener: () => {},
    removeEventListener: () => {},
    executeScript: async () => undefined,
    close: () => {},
  };
  const open = vi.fn<PhoneBridge["browser"]["open"]>();

  const standOnPhone = (platformId: PhoneBridge["platformId"]) =>
    vi.stubGlobal("dornPhone", { platformId, device: { model: "", version: "" }, browser: { open } });

  beforeEach(() => {
    // `mockReset` drops the return value along with the recorded calls, so the window has to be
    // set again before each test.
    open.mockReset().mockReturnValue(opened);
    standOnPhone("android");
  });

  // The answer's type decides the target: one that includes "pdf" leaves the app by "_system", and
  // any other opens above the shop.
  it.each([
    ["application/pdf; charset=binary", "_system"],
    ["text/html", "_blank"],
  ])("opens %s on Android in %s", async (type, target) => {
    const sent = answerRequests(() => new Response(null, { headers: { "Content-Type": type } }));
    expect(await openInNewWindow("https://x.test/agb")).toBe(opened);
    expect(sent).toMatchObject([{ method: "HEAD", url: "https://x.test/agb" }]);
    expect(open).toHaveBeenCalledWith("https://x.test/agb", target, "location=no,toolbar=yes");
  });

  // A failed HEAD request makes `checkUrlContentType` throw; `isPdf` catches that and says false,
  // so the target stays "_blank".
  it("opens an address that does not tell its type", async () => {
    answerRequests(() => empty(405));
    await openInNewWindow("https://x.test/agb");
    expect(open).toHaveBeenCalledWith("https://x.test/agb", "_blank", "location=no,toolbar=yes");
  });

  // Each call rules the question out for another reason: the skip flag, `system` already set, and
  // a platform other than Android.
  it("asks no type where it does not matter", async () => {
    const sent = answerRequests(() => empty());
    await openInNewWindow("https://pay.test", false, true, true, true);
    await openInNewWindow("geo:0,0?q=Hauptplatz 1, Wien", true);
    standOnPhone("ios");
    await openInNewWindow("https://x.test");
    expect(sent).toEqual([]);
    expect(open.mock.calls).toEqual([
      ["https://pay.test", "_blank", "location=yes,toolbar=no"],
      ["geo:0,0?q=Hauptplatz 1, Wien", "_system", "location=no,toolbar=yes"],
      ["https://x.test", "_blank", "location=no,toolbar=yes"],
    ]);
  });
});

describe("on the web", () => {
  it("opens a tab that cannot reach back to the shop", async () => {
    const tab = { opener: window };
    const open = vi.fn(() => tab);
    vi.stubGlobal("open", open);
    // On the web false also stands for success, since there is no phone window to hand back; null
    // would mean a blocked tab.
    expect(await openInNewWindow("https://x.test")).toBe(false);
    expect(open).toHaveBeenCalledWith("https://x.test", "_blank");
    expect(tab.opener).toBeNull();
  });

  // The URL parser drops the leading blank and the line break, so the second case is read as
  // "javascript:" too. The last one can't be parsed at all, which counts as not openable.
  it.each(["javascript:alert(1)", " java\nscript:alert(1)", "data:text/html,x", "http://["])(
    "does not open %j",
    async (url) => {
      const open = vi.fn();
      vi.stubGlobal("open", open);
      vi.spyOn(console, "warn").mockImplementation(() => {});
      expect(await openInNewWindow(url)).toBe(false);
      expect(open).not.toHaveBeenCalled();
    },
  );
});

it("serves the links in texts, also through detached methods", () => {
  const push = vi.fn();
  const open = vi.fn();
  vi.stubGlobal("open", open);
  Object.assign(globalThis.vokCore, { History: { push } });
  const { handleClick, openInNewWindow: openLink } = new UrlHelper();

  // One event per call, because `defaultPrevented` stays true once set and would hide a handler
  // that doesn't cancel.
  const clicks = [
    new Event("click", { cancelable: true }),
    new Event("click", { cancelable: true }),
  ] as const;
  handleClick(clicks[0], "/c/agb");
  openLink(clicks[1], "https://x.test", false, false);

  expect(clicks.map((click) => click.defaultPrevented)).toEqual([true, true]);
  expect(push).toHaveBeenCalledWith("/c/agb");
  expect(open).toHaveBeenCalledWith("https://x.test", "_blank");
});

it("brings the part of the page into view that a link in a text names", () => {
  const push = vi.fn();
  Object.assign(globalThis.vokCore, { History: { push } });
  document.body.innerHTML = '<h2 id="returns">Returns</h2>';
  const scroll = vi.spyOn(HTMLElement.prototype, "scrollIntoView").mockImplementation(() => {});
  new UrlHelper().handleClick(new Event("click"), "#returns");
  expect([scroll.mock.calls.length, push.mock.calls.length]).toEqual([1, 0]);
});
