import { loadScript } from "@core/scripts/loadScript";

/** The captcha service as its script offers it to the page. */
export interface CaptchaService {
  ready(start: () => void): void;
  /** Puts a widget into an empty element and returns its number. */
  render(place: HTMLElement, settings: CaptchaSettings): number;
  execute(widget: number): void;
  reset(widget: number): void;
}

export interface CaptchaSettings {
  sitekey?: string;
  size?: "invisible" | "normal" | "compact";
  badge?: "inline" | "bottomright" | "bottomleft";
  type?: "image" | "audio";
  theme?: "light" | "dark";
  /** Receives the token of a passed check. */
  callback: (token: string) => void;
  "expired-callback": () => void;
  /** The service could not be reached. */
  "error-callback": () => void;
}

declare global {
  interface Window {
    grecaptcha?: CaptchaService;
  }
}

/** What forms do with their captcha. */
export interface CaptchaInstance {
  /** Starts the check. One that is asked for before the service is there runs then. */
  execute(): void;
  reset(): void;
}

export function createCaptcha(
  container: HTMLElement,
  scriptUrl: string,
  settings: CaptchaSettings,
): CaptchaInstance {
  let widget: number | undefined;

  async function withWidget(act?: (service: CaptchaService, widget: number) => void) {
    const service = await loadService(scriptUrl);
    widget ??= service.render(container.appendChild(document.createElement("div")), settings);
    act?.(service, widget);
  }

  // A check that is asked for tries again, and tells when it can't run.
  withWidget().catch(() => undefined);
  return {
    execute: () =>
      void withWidget((service, widget) => service.execute(widget)).catch(settings["error-callback"]),
    reset: () => void withWidget((service, widget) => service.reset(widget)).catch(() => undefined),
  };
}

/** The first captcha brings the service's script. */
async function loadService(scriptUrl: string): Promise<CaptchaService> {
  await loadScript(`${scriptUrl}?render=explicit`);
  const service = window.grecaptcha;
  if (!service) throw new Error("The captcha's script has brought no service.");
  await new Promise<void>((resolve) => service.ready(resolve));
  return service;
}
