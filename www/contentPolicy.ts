import type { HostSettings } from "./hostSettings";

/** Tags, maps, captcha and trust seal. */
const scriptServices = [
  "www.googletagmanager.com",
  "www.google-analytics.com",
  "www.googleadservices.com",
  "maps.googleapis.com",
  "www.google.com",
  "www.gstatic.com",
  "apis.google.com",
  "collect.analytics.example",
  "widgets.trustedshops.com",
].map((host) => `https://${host}`);

/** Content pages bring handlers and scripts of their own; they, the named services and the host's are all that may run. */
export function contentPolicy({ settings = {}, contentSources = [] }: HostSettings): string {
  const own = ["'self'", "file:", ...contentSources].join(" ");
  // A back end for tests may have no https.
  const backEnds = [
    settings.baseUrl,
    settings.desktopBaseUrl,
    settings.baseHybrisImageUrl,
    settings.baseImageUrl,
  ].flatMap((address) => address?.match(/^http:\/\/[^/]+/) ?? []);
  return [
    `default-src ${own} https: data: blob: gap://ready ${[...new Set(backEnds)].join(" ")}`,
    `script-src ${own} 'unsafe-inline' 'unsafe-eval' ${scriptServices.join(" ")}`,
    `style-src ${own} https: 'unsafe-inline'`,
    "object-src 'none'",
    "base-uri 'self'",
  ].join("; ");
}
