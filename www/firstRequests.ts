import type { Config } from "@core/configuration/configuration";
import { setDeviceTypeHeaders } from "@core/device/osUtils";
import { sendAhead } from "@core/transport/send";
import type { RequestDescription, RequestResult } from "@core/transport/types";
import { oauth } from "@shared/api/oauth";
import { describeRequest } from "@shared/api/restRequest";
import { askForListing, preloadTiles } from "./firstListing";
import { askForProduct } from "./firstProduct";
import { preloadFirstPicture } from "./preloadFirstPicture";

export interface FirstAnswers {
  /** The content of the start page, when that is what the customer opens. */
  startPage?: Promise<RequestResult>;
  /** All that the screen's `fetchData` asks for, when the customer opens a category. */
  screen?: Promise<RequestResult[]>;
}

/**
 * Asks for what the first drawing needs while the shop's own script is still on its way. Resolves when all is
 * asked for, so that the shop asks for nothing twice.
 */
export async function sendFirstRequests(config: Config): Promise<FirstAnswers> {
  // Without an access token the feature switches would be refused first.
  const token = ensureToken(config);

  const texts = { endpoint: "", version: "v2", config } as const;
  sendAhead(describeRequest(texts, "GET", "/initialData", { deviceType: "mobile" }));
  const frontPage = `/m/mobile/${config.get("countryCode")}/v1/cms/page/${config.get("cms.frontpage")}`;
  const startPage = window.location.pathname === "/" ? askAhead(config, frontPage) : undefined;
  startPage?.then(({ answer }) => preloadFirstPicture(config, answer?.body));
  const listing = askForListing(config, (path) => askAhead(config, path));
  askForProduct(config, (path) => askAhead(config, path));

  await token;
  const features = { endpoint: "/configuration", version: "v3", config } as const;
  sendAhead(describeRequest(features, "GET", "/features-config", {}));
  // Only now, or the pictures would take the connection that the features need.
  listing?.firstPage.then((result) => preloadTiles(config, result));
  // With a query the listing is a search, which its screen has to report.
  const isCategory = listing && !window.location.search;
  return { startPage, screen: isCategory ? Promise.all([listing.firstPage, listing.tree]) : undefined };
}

/** Where this fails, the first request that is refused tries again. */
export async function ensureToken(config: Config): Promise<void> {
  const { oAuthStorageHandler, storeAnonymousOauthToken } = oauth(config);
  if (!oAuthStorageHandler.getAccessToken()) await storeAnonymousOauthToken().catch(() => undefined);
}

/** Sends what the app's client will ask for under this path. */
function askAhead(config: Config, path: string): Promise<RequestResult> {
  const request: RequestDescription = { method: "GET", url: `${config.get("baseUrl") ?? ""}${path}` };
  setDeviceTypeHeaders(request);
  return sendAhead(request);
}
