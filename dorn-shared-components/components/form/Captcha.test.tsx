import { showInShop } from "@app/testing/showInShop";
import { testConfig } from "@core/testing/testConfig";
import type { CaptchaInstance, CaptchaService, CaptchaSettings } from "@shared/utils/captchaService";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { Captcha } from "./Captcha";

const captcha = { scriptUrl: "/captcha.js", sitekey: "site", testSitekey: "test", magicToken: "magic" };

/** The settings of the widget that the service has drawn last. */
let widget: CaptchaSettings;
const service = {
  ready: (start: () => void) => start(),
  render: (_place: HTMLElement, settings: CaptchaSettings) => {
    widget = settings;
    return 7;
  },
  execute: vi.fn(),
  reset: vi.fn(),
} satisfies CaptchaService;

let isOnline: boolean;
beforeEach(() => {
  isOnline = true;
  localStorage.clear();
  service.execute.mockReset();
  window.grecaptcha = service;
  vi.spyOn(document.head, "append").mockImplementation((script) => {
    if (script instanceof HTMLScriptElement) script.dispatchEvent(new Event(isOnline ? "load" : "error"));
  });
});

function showCaptcha(settings = captcha) {
  const handlers = { onChange: vi.fn(), onExpired: vi.fn() };
  const instance = createRef<CaptchaInstance>();
  const config = testConfig({ captcha: settings });
  const { store } = showInShop(<Captcha ref={instance} {...handlers} />, { config });
  return { ...handlers, store, execute: () => instance.current?.execute() };
}

it("tells the customer that the service can't be reached, and tries again with the next check", async () => {
  isOnline = false;
  const { store, execute } = showCaptcha();
  execute();
  await vi.waitFor(() => expect(store.getState().sharedErrors.errors).toHaveLength(1));
  isOnline = true;
  execute();
  await vi.waitFor(() => expect(service.execute).toHaveBeenCalledExactlyOnceWith(7));
});

it.each([
  ["the answer token", "", captcha, "site", "token"],
  ["the bypass token to whoever keeps it", "magic", captcha, "test", "magic"],
  ["the answer token where there is no bypass", "", { ...captcha, magicToken: "" }, "site", "token"],
])("hands on %s", async (_, kept, settings, sitekey, expected) => {
  localStorage.setItem("CaptchaFrontendBypass", kept);
  const { onChange, onExpired, execute } = showCaptcha(settings);
  execute();
  await vi.waitFor(() => expect(service.execute).toHaveBeenCalled());
  expect(widget).toMatchObject({
    sitekey,
    size: "invisible",
    badge: "inline",
    type: "image",
    theme: "light",
  });
  widget.callback("token");
  expect(onChange).toHaveBeenCalledExactlyOnceWith(expected);
  widget["expired-callback"]();
  expect(onExpired).toHaveBeenCalledOnce();
  expect(onChange).toHaveBeenCalledOnce();
});
