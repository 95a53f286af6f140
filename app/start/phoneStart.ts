import { loadRatingStars } from "@app/components/shared/SharedRatingStars";
import { opensPasswordReset } from "@core/account/opensPasswordReset";
import { attempt } from "@core/attempt";
import type { Config } from "@core/configuration/configuration";
import { osUtils } from "@core/device/osUtils";
import { phoneBridge, type UniversalLink } from "@core/phoneBridge";
import { initCodePush } from "./codepush";

/** What the phone has to know before the shop asks its back end for anything. */
export function preparePhone(config: Config): void {
  loadRatingStars().catch(console.error);
  if (osUtils.is("iOS")) {
    const addresses = [...(config.get("cookieSyncDomains") ?? []), config.get("baseUrl")];
    for (const address of addresses) attempt(() => phoneBridge()?.cookies?.inject(`${address}/`));
  }
  attempt(initCodePush);
  attempt(() =>
    phoneBridge()?.universalLinks?.subscribe("launchedAppFromLink", (link) => {
      window.location.hash = universalLinkPath(link);
    }),
  );
}

/** The waiting shows from here on in the page, not in front of it. */
export function showPage(): void {
  attempt(() => phoneBridge()?.splashScreen?.hide());
  if (!osUtils.is("iOS")) return;
  attempt(() => {
    const keyboard = phoneBridge()?.keyboard;
    keyboard?.scrollToTopOnHide(true);
    keyboard?.shrinkView(true);
  });
}

/** The app's path of a link that led into the shop's web address. It resets passwords by a code, not by the link. */
export function universalLinkPath({ path, params, hash }: UniversalLink): string {
  const query = Object.entries(opensPasswordReset(path) ? {} : (params ?? {}))
    .map(([name, value]) => `${name}=${value}`)
    .join("&");
  const fragment = !hash || hash === "#" ? (hash ?? "") : `#${hash}`;
  return path + (query && `?${query}`) + fragment;
}
