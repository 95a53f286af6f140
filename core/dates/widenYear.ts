/** The configured patterns write the four-digit year with a single letter. */
export function widenYear(pattern: string): string {
  return pattern.replace(/y+/gi, (letters) => (letters.length === 1 ? "YYYY" : letters));
}
