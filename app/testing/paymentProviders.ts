import { update } from "@core/testing/show";
import { vi } from "vitest";

/** Takes the place of the network for scripts; `run` stands for one that has come. Returns their addresses. */
export function answerScripts(run: (() => void) | "lost"): string[] {
  const asked: string[] = [];
  vi.spyOn(document.head, "append").mockImplementation((script) => {
    if (!(script instanceof HTMLScriptElement)) return;
    asked.push(script.src);
    setTimeout(() => {
      if (run !== "lost") run();
      script.dispatchEvent(new Event(run === "lost" ? "error" : "load"));
    });
  });
  return asked;
}

/** Gives a frame a window that notes what it is sent. */
export function windowOf(frame: HTMLIFrameElement | null) {
  const frameWindow = { postMessage: vi.fn() };
  Object.defineProperty(frame, "contentWindow", { value: frameWindow });
  return frameWindow;
}

export function sendMessage(source: object, origin: string, data: unknown) {
  const message = Object.assign(new Event("message"), { source, origin, data });
  update(() => void window.dispatchEvent(message));
}

/** Notes where the page is sent, and keeps it here. */
export function watchLocation() {
  const assign = vi.fn();
  const origin = "https://shop.test";
  vi.stubGlobal("location", {
    origin,
    href: `${origin}/checkout/summary`,
    pathname: "/checkout/summary",
    assign,
  });
  return assign;
}
