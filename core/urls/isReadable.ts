/** Whether an address is free of malformed percent-encoding. */
export function isReadable(url: string): boolean {
  try {
    decodeURI(url);
    return true;
  } catch {
    return false;
  }
}
