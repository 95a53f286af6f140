/** Reads percent-encoded text from outside. Not everybody encodes, so what can't be read stays as it is written. */
export function safeDecode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
