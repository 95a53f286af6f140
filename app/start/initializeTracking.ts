import { buildIframeRootUrl } from "@app/utils/trackingUrls";
import { adjustProtocol } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { runScript } from "@core/scripts/loadScript";
import { type GatewayNamespace, TRACKING_FRAME_ID, trackingFrameWindow } from "@core/utils/tagGateway";
import { watchRequests } from "./requestWatch";

const PUBLIC_TAG_MANAGER = "//www.googletagmanager.com/gtm.js";

/** Prepares the queues that the tag gateway reads, and starts the tag manager. */
export function initializeTracking(config: Config): void {
  if (config.supports("tracking") && !config.supports("appSettings")) _initTrackGateV4(config);
}

/** Lets the tag gateway see how every request of the page ends. */
export function initAjaxEventTracking(): void {
  watchRequests(window);
  const frameWindow = environment().isNative && trackingFrameWindow();
  if (frameWindow) watchRequests(frameWindow);
}

export function _initTrackGateV4(config: Config): void {
  const namespace: GatewayNamespace = {
    siteid: config.get("tracking.siteId") ?? "",
    mastergtm: config.get("gtm.masterGTM"),
  };
  window.tgNamespace = namespace;
  window.edWrapperNameSpace = namespace;
  window.edWrapper = [];
  window._trackgate ??= [];
  window.dxNamespace ??= {};
  window.dxNamespace._ajax_cache ??= [];

  if (environment().isNative) {
    const trackingScheme = config.get("nativeTrackingScheme") ?? "http:";
    const rootUrl = adjustProtocol(config.get("desktopBaseUrl") ?? "", window.location.protocol);
    _buildIframe(config, "edWrapper", namespace, rootUrl.replace("file://", `${trackingScheme}//`));
  } else {
    startTagManager(config, namespace);
  }
}

function startTagManager(config: Config, namespace: GatewayNamespace): void {
  namespace.sTrackGateObjectName = "_trackgatebehind";
  namespace.sVer = "4";
  window._trackgatebehind ??= [];
  window.dataLayer_master = [
    { tgsiteid: namespace.siteid, tgvers: "4" },
    { "gtm.start": Date.now(), event: "gtm.js" },
  ];

  const ownHost = config.get("gtm.host");
  // Nobody may slip a script into a shop page: the public host is asked by a secured page only.
  if (!ownHost && window.location.protocol !== "https:") return;

  const address = `${ownHost ?? PUBLIC_TAG_MANAGER}?id=${namespace.mastergtm}&l=dataLayer_master`;
  // Many visitors block it, and the shop does not need it.
  runScript(address, putAheadOfScripts).catch(() => undefined);
}

function putAheadOfScripts(script: HTMLScriptElement) {
  const firstScript = document.querySelector("script");
  if (firstScript) firstScript.before(script);
  else document.head.append(script);
}

/** The phone app's page is a file, which no tag accepts: there the gateway lives in a hidden page of the web shop. */
export function _buildIframe(
  config: Config,
  queueName: string,
  namespace: GatewayNamespace,
  rootUrl: string,
): void {
  namespace.sEdWrapperObjectName = queueName;
  const gtmHost = config.get("gtm.host");
  if (gtmHost) namespace.gtmHost = gtmHost;

  const frame = document.createElement("iframe");
  frame.id = TRACKING_FRAME_ID;
  frame.style.display = "none";
  frame.src = `${buildIframeRootUrl(rootUrl)}/tracking_v4.html`;
  frame.addEventListener("load", () => {
    const trackingPage = trackingFrameWindow();
    if (trackingPage?.init) trackingPage.init(namespace);
    else console.warn("TRACKING NOT AVAILABLE!");
  });
  document.querySelector("div")?.before(frame);
}
