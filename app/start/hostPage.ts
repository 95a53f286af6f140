import { isCountry } from "@app/utils/commonutils";
import type { Config } from "@core/configuration/configuration";
import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";

/** Attributes of the page's root element that style sheets, screen readers and tracking read. */
export function rootAttributes(config: Config): Record<string, string> {
  return {
    lang: config.get("lang") ?? "",
    "data-tracking-scope": "shop-mob",
    "data-tracking-code": trackingCode(),
  };
}

function trackingCode(): string {
  if (osUtils.getDeviceType() === "DESKTOP") return "desk";
  return environment().isNative ? "app" : "mob";
}

/** What the page says of itself when it is shared, by property. */
export function sharingTags(config: Config): Record<string, string> {
  const title = config.get("title") ?? "";
  const address =
    config.get("baseUrl") || (config.get("desktopBaseUrl") ?? "").replace("https://", "https://m.");
  return {
    "og:url": address,
    "og:title": title,
    "og:description": title,
    "og:image": `${address}/resources/images/touch-icon-144.png`,
  };
}

export function describePage(config: Config): void {
  const title = config.get("title") ?? "";
  if (environment().isSSRClient) titleWhenMissing(title);
  else document.title = title;
  for (const [name, value] of Object.entries(rootAttributes(config))) {
    document.documentElement.setAttribute(name, value);
  }
}

/** A server's page has its screen's title, and that one goes with the screen. */
function titleWhenMissing(title: string) {
  new MutationObserver((_changes, observer) => {
    if (document.querySelector("title")) return;
    document.title = title;
    observer.disconnect();
  }).observe(document.head, { childList: true });
}

export function fillSharingTags(config: Config): void {
  for (const [property, content] of Object.entries(sharingTags(config))) {
    document.querySelector(`meta[property="${property}"]`)?.setAttribute("content", content);
  }
}

type Tag = [element: string, attributes: Record<string, string>];

/** By which a shop offers its app. Sandrik has none, and neither have some countries of the others. */
export function appTags(config: Config): Tag[] {
  if (config.isSndr) return [];
  const appId = config.get("appStore.ios.id");
  const href = `/resources/manifests/manifest-${config.get("countryCode")}.json`;
  const manifest: Tag = ["link", { rel: "manifest", href }];
  return appId ? [["meta", { name: "apple-itunes-app", content: `app-id=${appId}` }], manifest] : [manifest];
}

/** Ends the addresses of Sandrik's own icons, so that browsers fetch those that they know from an older shop. */
export function iconVersion(config: Config): string {
  const { packageVersion, patch } = globalThis.VERSION ?? {};
  return config.isSndr && isCountry(config, ["at", "hu"]) ? `?v=${packageVersion?.version}.${patch}` : "";
}

export function addBrandMarks(config: Config): void {
  for (const [element, attributes] of appTags(config)) {
    const tag = document.createElement(element);
    for (const [name, value] of Object.entries(attributes)) tag.setAttribute(name, value);
    document.head.append(tag);
  }
  const version = iconVersion(config);
  if (!version) return;
  for (const icon of document.querySelectorAll<HTMLLinkElement>(
    '[rel="shortcut icon"], [rel="apple-touch-icon"]',
  )) {
    icon.href = new URL(icon.href).pathname + version;
  }
}
