import { type BrowserWindow, phoneBridge } from "@core/phoneBridge";

export interface OpenOptions {
  /** Leave the app for the phone's browser or for the app that handles the address. */
  system?: boolean;
  /** How the window looks, in the phone's words: "location=yes,toolbar=no". */
  features: string;
}

/** Web, mail, phone, map, store and messenger addresses: what the shop's own links lead to. */
const openedSchemes = [
  "http:",
  "https:",
  "ftp:",
  "mailto:",
  "tel:",
  "sms:",
  "geo:",
  "maps:",
  "market:",
  "itms:",
  "itms-apps:",
  "itms-appss:",
  "whatsapp:",
];

/** Has no meaning of its own: an address that keeps it is a path of the shop. */
const PATH_SCHEME = "path:";

/** Whether an address from outside may be opened; one that would run as a script may not. */
export function isOpenable(url: string): boolean {
  try {
    // Read as the browser will read it: blanks and control characters can hide a scheme from a pattern.
    const { protocol } = new URL(url, `${PATH_SCHEME}/`);
    return protocol === PATH_SCHEME || openedSchemes.includes(protocol);
  } catch {
    return false;
  }
}

/** Whether another app of the phone handles an address: "tel:", "sms:" and the like. */
export const hasPhoneScheme = (url: string) => /^[a-z][a-z\d+.-]*:/i.test(url) && isOpenable(url);

/**
 * Opens a window of the phone and returns it. On the web opens a tab and returns false, or null where the browser
 * allows none, as it does without a tap right before.
 */
export function openWindow(url: string, { system, features }: OpenOptions): BrowserWindow | false | null {
  if (!isOpenable(url)) {
    console.warn("An address with a scheme that the shop does not use was not opened.");
    return false;
  }

  const phone = phoneBridge();
  if (phone) return phone.browser.open(url, system ? "_system" : "_blank", features);

  const tab = window.open(url, "_blank");
  // The opened page must not be able to replace the shop behind it.
  if (tab) tab.opener = null;
  return tab === null ? null : false;
}
