import type { EnhancedHistory } from "@core/history/types";
import type { TrackingHelper } from "@core/utils/tracking";

/** The setting the shop runs in; set by the host page before the start. */
export interface Env {
  isNative: boolean;
  isSSR: boolean;
  isSSRClient: boolean;
  isMobile: boolean;
  isWeb: boolean;
  /** True until the application has mounted on a page that the server rendered. */
  initialSSRClientRender?: boolean;
  networkEffectiveType?: string;
}

export interface VersionRecord {
  major?: number;
  minor?: number;
  patch?: number;
  rev?: string;
  datetime?: string;
  packageVersion?: { version: string };
}

/** Called from onclick attributes in texts and content pages. */
export interface UrlHelperHook {
  handleClick(event: Event, path: string): void;
  openInNewWindow(event: Event, url: string, system?: boolean, showLocation?: boolean): void;
}

/** Collects the paths whose cached answers an editor's change must refresh. */
export interface SiteCacheHook {
  addSiteCacheUrl(path: string): void;
  addSiteVarnishUrl(path: string): void;
  getSiteCacheUrls(): string[];
  getSiteVarnishUrls(): string[];
  clearSiteCacheUrls(): void;
  clearSiteVarnishUrls(): void;
}

export interface SessionTimeoutHook {
  reset(): void;
  expired(): void;
  reload(): void;
}

/** The page's global hooks for the host page, content scripts and outside scripts. */
export interface VokCore {
  Env: Env;
  Utils?: { UrlHelper: UrlHelperHook; TrackingHelper?: TrackingHelper };
  Cache?: SiteCacheHook;
  History?: EnhancedHistory;
  SessionTimeout?: SessionTimeoutHook;
  isReady?: boolean;
  /** The query of the password reset link that opened the page; the address no longer shows it. */
  resetLinkQuery?: string;
}

declare global {
  var vokCore: VokCore;
  var VERSION: VersionRecord | undefined;
}

const browserDefaults: Env = {
  isNative: false,
  isSSR: false,
  isSSRClient: false,
  isMobile: false,
  isWeb: true,
};

/** The environment flags; those of a plain browser while the host page has set none. */
export function environment(): Env {
  return globalThis.vokCore?.Env ?? browserDefaults;
}

/** True on the server, and in the browser until the shop has mounted over the server's markup. */
export function isDrawnByServer(): boolean {
  const { isSSR, initialSSRClientRender } = environment();
  return isSSR || Boolean(initialSSRClientRender);
}
