import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { type BrowserWindow, phoneBridge } from "@core/phoneBridge";
import { storage } from "@core/storage/storage";
import { once } from "es-toolkit";

const RETURN_MARK = "redirectToClose";

export const inAppBrowser = () => (environment().isNative ? phoneBridge()?.browser : undefined);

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

/** Opens the page of any provider: in the place of the shop, or in the phone app above it. */
export function redirectToWirecardPayment(config: Config, url: string) {
  if (!openChildBrowser(config, url)) location.assign(url);
}

function openChildBrowser(config: Config, url: string): BrowserWindow | undefined {
  const childBrowser = inAppBrowser()?.open(url, "_blank", "location=no,toolbar=no");
  if (!childBrowser) return undefined;

  let childBrowserSuccess = false;
  childBrowser.addEventListener("loadstart", function onChildBrowserLoadStart(event) {
    if (event.url !== createCloseUrl(config)) return;
    childBrowserSuccess = true;
    childBrowser.close();
  });
  childBrowser.addEventListener("exit", function onChildBrowserExit() {
    if (childBrowserSuccess) storage.default("session").set(RETURN_MARK, "yes");
    location.reload();
  });
  return childBrowser;
}

/** The phone app's way to a provider that is reached by a form: it is written into an empty page, and sends itself. */
export function openProviderForm(config: Config, fragment: string) {
  const childBrowser = openChildBrowser(config, "about:blank");
  // Older web views end a line, and with it the text, at these two.
  const text = JSON.stringify(fragment).replaceAll("\u2028", "\\u2028").replaceAll("\u2029", "\\u2029");
  // The written page has the same address, and reports its own end of loading.
  const write = once(() => childBrowser?.executeScript(`document.write(${text}); document.close();`));
  childBrowser?.addEventListener("loadstop", function onSofortChildBrowserLoadStop({ url }) {
    if (url === "about:blank") write();
  });
}

/** Whether the app has just started anew because a provider has sent the customer back. */
export const hasReturnMark = () => storage.default("session").get(RETURN_MARK) === "yes";

export const removeReturnMark = () => storage.default("session").remove(RETURN_MARK);
