/*
 * Changes query parameters in the text of an address and leaves the rest as written.
 */
import { escapeRegExp } from "es-toolkit";

type QueryValue = string | number | null;

/** Sets a parameter, or gives it a new name and keeps its value unless there is a new one. */
export function replaceQueryParam(url: string, name: string, value?: QueryValue, newName?: string): string {
  // Null, 0 and an empty text all count as no value, so without a new name they change nothing.
  if (!name || (!value && !newName)) return url;

  const parameter = new RegExp(`([?&])${escapeRegExp(name)}=([^&#]*)`, "i");
  if (parameter.test(url)) {
    // A function, because "$&" or "$1" in a replacement text would be expanded. For "?a=1", new
    // name "b" and no value give "?b=1".
    return url.replace(
      parameter,
      (_, separator: string, oldValue: string) => `${separator}${newName || name}=${value || oldValue}`,
    );
  }
  return newName || !value ? url : appendParamToUrl(url, name, value);
}

export function replaceQueryParams(url: string, values: Record<string, QueryValue | undefined>): string {
  return Object.entries(values).reduce(
    (result, [name, value]) => replaceQueryParam(result, name, value),
    url,
  );
}

export function appendParamToUrl(url: string, name: string, value: string | number): string {
  return `${url}${url.includes("?") ? "&" : "?"}${name}=${value}`;
}
