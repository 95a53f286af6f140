import type { Config } from "@core/configuration/configuration";
import { parseQuery } from "@core/urls/query";
import { formatString } from "./formatutils";

export type ConfiguratorResult =
  { state: "finished"; configuredId?: string } | { state: "cancelled" | "failed" };

const RETURN_PATH = /\/products\/configurationFinished\/[^/]+\/?$/;

/** What the configurator names in place of a configuration that can't be bought. */
const unusableIds = ["CONF_ERROR", "CONF_NO_PRICE"];

/** Where the browser goes. The back end's test configurator lies in the shop for large screens. */
export function configuratorAddress(config: Config, url: string): string {
  if (!url.includes("mockConfigurator")) return url;
  return formatString(config.get("desktopDirectUrlTemplate"), config.get("desktopBaseUrl"), url);
}

/** The query with which the configurator comes back to the shop; nothing for any other address that it loads. */
export function returnQueryOf(config: Config, url: string): string | undefined {
  const address = parseAddress(url);
  if (!address || !RETURN_PATH.test(address.pathname)) return undefined;
  const shops = [config.get("baseUrl"), config.get("desktopBaseUrl")].map(parseAddress);
  return shops.some((shop) => shop && domainOf(shop) === domainOf(address)) ? address.search : undefined;
}

export function readConfiguratorResult(query: string): ConfiguratorResult {
  const { action, configId = "" } = parseQuery(query, false);
  if (action === "cancel") return { state: "cancelled" };
  if (action !== "addToCart" || unusableIds.includes(configId)) return { state: "failed" };
  return { state: "finished", configuredId: configId || undefined };
}

function parseAddress(url = ""): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** The same for a shop's mobile and desktop host. */
const domainOf = ({ hostname }: URL) => hostname.replace(/^(www|m)\./, "");
