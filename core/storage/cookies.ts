import { environment } from "@core/environment";
import { safeDecode } from "@core/urls/safeDecode";
import { safeEncode } from "@core/urls/safeEncode";

/** Without an expiry date the cookie lives as long as the browser. */
export function setCookie(name: string, value: string, expiration?: Date, secure = false) {
  const expires = expiration ? `;expires=${expiration.toUTCString()}` : "";
  const guards = secure && globalThis.location?.protocol === "https:" ? ";Secure;SameSite=Lax" : "";
  writeCookieText(`${name}=${safeEncode(value)}${expires};path=/${guards}`);
}

export function getCookie(name: string): string | null {
  const start = `${name}=`;
  const cookie = readCookieText()
    .split(";")
    .map((piece) => piece.trimStart())
    .find((piece) => piece.startsWith(start));
  return cookie === undefined ? null : safeDecode(cookie.slice(start.length));
}

export function removeCookie(name: string) {
  writeCookieText(`${name}=;expires=${getExpirationDate(-1)};path=/`);
}

export function getExpirationDate(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

/** All cookies of the page as one text; empty on the server and where the browser blocks them. */
export function readCookieText(): string {
  if (environment().isSSR) return "";
  try {
    return document.cookie;
  } catch {
    return "";
  }
}

function writeCookieText(text: string) {
  if (environment().isSSR) return;
  try {
    // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in the phone's web views.
    document.cookie = text;
  } catch (error) {
    console.warn("Cookies are blocked.", error);
  }
}
