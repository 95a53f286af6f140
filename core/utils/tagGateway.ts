import { environment } from "@core/environment";

/** A command's name and its arguments. */
export type TrackingCommand = [name: string, ...parameters: unknown[]];

export type TrackgateEvent =
  | { track: "pageview"; pagegroup: Record<number, string | undefined>; vurl?: string }
  | { track: "error"; message: unknown; source: string };

/** The report of one answer of the back end. */
export interface AjaxCacheEntry {
  eventtype?: string;
  resturl?: string;
  responsecode?: number;
  response?: unknown;
}

/** The gateway may put an object of its own in the place of a list that it has taken over. */
export interface Queue<Entry> {
  push(entry: Entry): unknown;
}

export interface GatewayNamespace {
  siteid: string;
  mastergtm?: string;
  sEdWrapperObjectName?: string;
  sTrackGateObjectName?: string;
  sVer?: string;
  /** Tells the tracking page where the tag manager lies, when not at its public address. */
  gtmHost?: string;
  /** Set by the gateway: its master containers, the active one first. */
  tgContainer?: { aMasterGtmContainerIds?: string[] };
}

export type GatewayRecord = TrackingCommand | TrackgateEvent | "submit";

declare global {
  /** What the shop and the tag gateway share: on the page itself, in the phone app in the tracking frame. */
  interface Window {
    tgNamespace?: GatewayNamespace;
    edWrapperNameSpace?: GatewayNamespace;
    edWrapper?: Queue<GatewayRecord>;
    _trackgate?: Queue<GatewayRecord>;
    _trackgatebehind?: Queue<unknown>;
    dxNamespace?: { _ajax_cache?: Queue<AjaxCacheEntry> };
    [dataLayer: `dataLayer_${string}`]: Record<string, unknown>[] | undefined;
    /** Offered by the tracking page. */
    init?: (namespace: GatewayNamespace) => void;
  }
}

export const TRACKING_FRAME_ID = "trackingframe";

/** The window that holds the gateway's queues; absent on a server and while the phone app has no readable frame. */
export function gatewayWindow(): Window | undefined {
  if (typeof window === "undefined") return undefined;
  return environment().isNative ? trackingFrameWindow() : window;
}

/** Absent also for a page of another origin. */
export function trackingFrameWindow(): (Window & typeof globalThis) | undefined {
  const frame = document.getElementById(TRACKING_FRAME_ID);
  return frame instanceof HTMLIFrameElement ? (frame.contentDocument?.defaultView ?? undefined) : undefined;
}
