import type { FacetSelection } from "@core/listing/facets";
import { safeDecode } from "@core/urls/safeDecode";
import { safeEncode } from "@core/urls/safeEncode";

/** One segment of a request, for the browser. */
export function getBrowserUrlFacet(segment: string): string {
  return segment.replace(/^(.*)-(v_[^-]*)$/i, "$2-$1");
}

/** The path of all selections; that of the facet `facetId` gives way to `ownSegment`. */
export function generateFacetUrl(selections: FacetSelection[], ownSegment = "", facetId = ""): string {
  const others = selections
    .filter(({ id }) => id !== facetId)
    .map(({ selectedValuesQuery = "" }) => getBrowserUrlFacet(selectedValuesQuery));
  // An id may hold what would end the segment or the path, or be encoded already.
  return [...others, ownSegment].filter(Boolean).map(safeDecode).map(safeEncode).join("/");
}

/** Cuts a path in front of its first filter, whose values may look like the code of a category. */
export function splitAtFilters(path: string): [before: string, filters: string] {
  const start = path.search(/(^|\/)(v_|[^/]*-v_(?!(parent)?categories)[^/-]*(\/|$))/i);
  return start < 0 ? [path, ""] : [path.slice(0, start), path.slice(start)];
}
