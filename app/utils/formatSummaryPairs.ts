/**
 * Trims the parts between bars, drops empty ones and rejoins them.
 */
export function formatSummaryPairs(text = ""): string {
  return text
    .split("|")
    .map((pair) => pair.trim())
    .filter(Boolean)
    .join(" | ");
}
