import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { type BrowserWindow, phoneBridge } from "@core/phoneBridge";
import { storage } from "@core/storage/storage";

const RETURN_MARK = "redirectToClose";

const inAppBrowser = () => (environment().isNative ? phoneBridge()?.browser : undefined);

/** Where a provider sends the customer back to. No page can lead into the app, so it watches for the back end's. */
export function createCloseUrl(config: Config): string {
  if (inAppBrowser()) return `${config.get("baseUrl")}/`;
  return location.origin + location.pathname.replace("summary", "close");
}

/** An address from an answer must not be able to run as a script. */
export function isWebAddress(url: string): boolean {
  try {
    return ["http:", "https:"].includes(new URL(url, location.href).protocol);
  } catch {
    return false;
  }
}

/** In the place of the shop, or in the phone app above it; only there it returns a window. */
export function openProviderPage(config: Config, url: string): BrowserWindow | undefined {
  const childBrowser = inAppBrowser()?.open(url, "_blank", "location=no,toolbar=no");
  if (!childBrowser) return void location.assign(url);

  let childBrowserSuccess = false;
  childBrowser.addEventListener("loadstart", (event) => {
    if (event.url !== createCloseUrl(config)) return;
    childBrowserSuccess = true;
    childBrowser.close();
  });
  childBrowser.addEventListener("exit", () => {
    if (childBrowserSuccess) storage.default("session").set(RETURN_MARK, "yes");
    location.reload();
  });
  return childBrowser;
}

/** Whether the app has just started anew because a provider has sent the customer back. */
export const hasReturnMark = () => storage.default("session").get(RETURN_MARK) === "yes";

export const removeReturnMark = () => storage.default("session").remove(RETURN_MARK);
