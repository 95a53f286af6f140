import { isCountry } from "@app/utils/commonutils";
import { attempt } from "@core/attempt";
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

/** Sandrik shows its own icons where it has a shop of its own; the others offer their app. */
export function addBrandMarks(config: Config): void {
  if (!config.isSndr) {
    attempt(() => addAppBanner(config));
    attempt(() => addManifest(config));
  } else if (isCountry(config, ["at", "hu"])) {
    renewIcons();
  }
}

function addAppBanner(config: Config) {
  const banner = document.createElement("meta");
  banner.name = "apple-itunes-app";
  banner.content = `app-id=${config.get("appStore.ios.id") ?? ""}`;
  document.head.append(banner);
}

function addManifest(config: Config) {
  const manifest = document.createElement("link");
  manifest.rel = "manifest";
  manifest.href = `/resources/manifests/manifest-${config.get("countryCode")}.json`;
  document.head.append(manifest);
}

/** The version in the address makes browsers fetch icons that they know from an older shop. */
function renewIcons() {
  const { packageVersion, patch } = globalThis.VERSION ?? {};
  const tag = `?v=${packageVersion?.version}.${patch}`;
  for (const icon of document.querySelectorAll<HTMLLinkElement>(
    '[rel="shortcut icon"], [rel="apple-touch-icon"]',
  )) {
    icon.href = new URL(icon.href).pathname + tag;
  }
}
