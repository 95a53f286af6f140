import { environment } from "@core/environment";

const MOBILE_WIDTH = 600;

/** The mobile setting: the environment's flag, or a narrow window where the host page has set none. */
export function isMobileSetting(): boolean {
  const { isMobile, isSSR } = environment();
  if (typeof globalThis.vokCore?.Env?.isMobile === "boolean") return isMobile;
  return !isSSR && window.innerWidth < MOBILE_WIDTH;
}
