import { type BrowserWindow, phoneBridge } from "@core/phoneBridge";
import { send } from "@core/transport/send";
import { openWindow } from "./openWindow";

/**
 * Opens an address in the phone's browser (`system`) or above the shop, and on the web in a new tab.
 * Android shows no PDF above the shop, so there the type of the address is asked first.
 */
export async function openInNewWindow(
  url: string,
  system = false,
  showLocation = false,
  hideToolbar = false,
  skipTypeCheck = false,
): Promise<BrowserWindow | false | null> {
  const features = `location=${showLocation ? "yes" : "no"},toolbar=${hideToolbar ? "no" : "yes"}`;
  const asksType = phoneBridge()?.platformId === "android" && !system && !skipTypeCheck;
  return openWindow(url, { system: system || (asksType && (await isPdf(url))), features });
}

/** An address that does not tell its type is opened all the same: the customer then sees what it says. */
async function isPdf(url: string): Promise<boolean> {
  try {
    return (await checkUrlContentType(url)).includes("pdf");
  } catch {
    return false;
  }
}

export async function checkUrlContentType(url: string): Promise<string> {
  const { answer, failure } = await send({ method: "HEAD", url, publicFile: true });
  if (failure) throw failure;
  return answer.type;
}
