import { storage } from "@core/storage/storage";
import { gatewayWindow } from "./tagGateway";

interface DebugOptions {
  /** List every master container and not only the active one. */
  all?: boolean;
}

/** Offers the debugging tools of the tag gateway to the host page and its console. */
export class TrackingHelper {
  debugLayersV4 = (options?: DebugOptions) => debugLayersV4(options);

  registerAjaxDebugEvents() {
    registerAjaxDebugEvents();
  }

  disableTGLog() {
    disableTGLog();
  }

  enableTGLog() {
    enableTGLog();
  }
}

/** Prints what the master containers have been told. */
export function debugLayersV4({ all = false }: DebugOptions = {}): void {
  const page = gatewayWindow();
  const containerIds = page?.edWrapperNameSpace?.tgContainer?.aMasterGtmContainerIds ?? [];

  for (const id of all ? containerIds : containerIds.slice(0, 1)) {
    console.log(`%c${id}`, "font-weight: bold");
    printDataLayer(page?.[`dataLayer_${id.replaceAll("-", "_")}`] ?? []);
  }
}

/** Events of the gateway itself, which are no news. */
const innerEvent = /settimepoint|pageload|final/i;

function printDataLayer(entries: Record<string, unknown>[]): void {
  let collected: unknown[] = [];
  for (const entry of entries) {
    const event = entry.event ? String(entry.event) : "";
    if (event.startsWith("gtm")) continue;

    if (event === "submit") {
      console.log("%cSUBMIT", "color: green");
    } else if (event) {
      if (!innerEvent.test(event)) console.log(`[${event}]`, collected);
      collected = [];
    } else if (Object.keys(entry).length === 1) {
      collected.push(...Object.values(entry));
    }
  }
}

/** The gateway writes a log while this cookie is set. */
const LOG_COOKIE = "tgtest";

export function enableTGLog(): void {
  storage.cookie().set(LOG_COOKIE, 1, { omitPrefix: true });
}

export function disableTGLog(): void {
  storage.cookie().remove(LOG_COOKIE, { omitPrefix: true });
}

interface RequestEventDetail {
  data?: { errors?: { code?: string; message?: string }[] };
}

/** Prints the request events that a test page raises on the document. */
export function registerAjaxDebugEvents(): void {
  document.addEventListener("trackingAjaxInit", (event) => {
    console.log("Rest tracking test mode: Event - trackingAjaxInit", detailOf(event));
  });
  document.addEventListener("trackingAjaxSuccess", (event) => {
    console.log("Rest tracking test mode: Event - trackingAjaxSuccess");
    console.table(detailOf(event));
  });
  document.addEventListener("trackingAjaxError", (event) => {
    console.log("Rest tracking test mode: Event - trackingAjaxError");
    const data = detailOf(event)?.data;
    console.group();
    if (data?.errors) {
      console.log("JSON response has errors:");
      console.table(data.errors, ["code", "message"]);
    } else {
      console.error(data);
    }
    console.groupEnd();
  });
}

function detailOf(event: Event): RequestEventDetail | undefined {
  return event instanceof CustomEvent ? event.detail : undefined;
}
