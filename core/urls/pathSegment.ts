import { safeEncode } from "./safeEncode";

/**
 * A text from outside as one segment of a request's path. No encoding keeps the browser from reading "." and ".."
 * as steps through the path, so these throw.
 */
export function pathSegment(text: string): string {
  if (text === "." || text === "..") throw new Error(`"${text}" names nothing`);
  return safeEncode(text);
}
