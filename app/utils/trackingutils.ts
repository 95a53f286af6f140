import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import type { TrackingData, TrackingError } from "@core/tracking/types";
import {
  type GatewayRecord,
  gatewayWindow,
  type TrackingCommand,
  trackingFrameWindow,
} from "@core/utils/tagGateway";
import { answerWithoutSecrets, urlWithoutSecrets, withoutCardNumbers } from "@core/utils/withoutSecrets";
import { getTrackingDeviceType } from "./datautils";
import { buildVirtualPath } from "./trackingUrls";

/** The time that other records of the same user action have to join the batch. */
const SUBMIT_DELAY = 10;

/** Reports a page view, and with it an error or a command. */
export function trackingDataChanged(
  config: Config,
  _locale: Locale,
  trackingData?: TrackingData | null,
  errorData?: TrackingError | null,
  command?: TrackingCommand | null,
  skipSubmit?: boolean,
): void {
  if (!config.supports("tracking") || !trackingData || !gatewayWindow()?.edWrapper) return;

  const subsidiary = config.get("initialState")?.subsidiary;
  if (command) trackData(command);
  trackGAPageView(config, trackingData);
  if (errorData) trackError(config, errorData);
  if (subsidiary) trackData(["trackSessionVar", "filiale", subsidiary]);
  if (skipSubmit) return;

  setTimeout(() => {
    if (command || subsidiary) trackData(["submit"]);
    else trackData("submit", "_trackgate");
  }, SUBMIT_DELAY);
}

export function trackGAPageView(config: Config, trackingData?: TrackingData | null): void {
  if (!config.supports("tracking") || !trackingData || !gatewayWindow()?._trackgate) return;

  const { productName, allowedPathElements } = trackingData;
  const level = (depth: number) => {
    const name = trackingData[`level${depth}`];
    return name === productName ? "" : name;
  };
  const pathElements = allowedPathElements ?? config.get("virtualTrackingUrlPathElements") ?? [];

  trackData(
    {
      track: "pageview",
      pagegroup: {
        1: level(1),
        2: level(2),
        3: level(3),
        4: level(4),
        7: getTrackingDeviceType(),
        9: config.get("tracking.brand"),
        10: config.get("tracking.country"),
      },
      ...(environment().isNative ? { vurl: buildVirtualPath(config, pathElements) } : {}),
    },
    "_trackgate",
  );
}

export function trackEvent(
  config: Config,
  data: TrackingCommand,
  { submit = false }: { submit?: boolean } = {},
): void {
  if (!config.supports("tracking")) return;
  trackData(data);
  if (submit) trackData(["submit"]);
}

export function trackError(config: Config, { message = "", source = "" }: TrackingError): void {
  if (!config.supports("tracking") || !globalThis.vokCore.isReady) return;
  trackData({ track: "error", message: withoutCardNumbers(message), source }, "_trackgate");
}

/** Writes into a queue of the tag gateway; a record without a queue is dropped. */
export function trackData(data: GatewayRecord, queueName: "edWrapper" | "_trackgate" = "edWrapper"): void {
  gatewayWindow()?.[queueName]?.push(data);
}

export interface RequestReport {
  event?: "trackingAjaxSuccess" | "trackingAjaxError";
  requestUrl?: string;
  requestStatus?: number;
  data?: unknown;
}

/** Tells the tag gateway how a request ended. */
export function updateAjaxCache({ event, requestUrl = "", requestStatus, data }: RequestReport = {}): void {
  const service = outsideService(requestUrl);
  requestCache()?.push({
    eventtype: event,
    resturl: service ?? urlWithoutSecrets(requestUrl),
    responsecode: requestStatus,
    response: service ? undefined : answerWithoutSecrets(requestUrl, data),
  });
}

/** The origin of a payment provider or the like: its addresses hold keys, and its answers the customer's data. */
function outsideService(url: string): string | undefined {
  const origin = url.match(/^(?:\w+:)?\/\/[^/?#]+/)?.[0];
  const own = [window.location.origin, globalThis.reduxStore?.getState().config.get("baseUrl")];
  return own.some((address) => `${address}/`.startsWith(`${origin}/`)) ? undefined : origin;
}

function requestCache() {
  try {
    const page = (environment().isNative && trackingFrameWindow()) || window.top;
    return page?.dxNamespace?._ajax_cache;
  } catch {
    // The shop stands in a frame of another site, whose page can't be read.
    return undefined;
  }
}

/** The tracking scope of a control: the last word of its label's message code. */
export function getScopeFromMessageCode(code: string): string {
  return code.slice(code.lastIndexOf(".") + 1);
}
