/*
 * Turns the back end's raw filters into the facets that the filter screens show, and writes the
 * path segments for their selections. Conversion first drops what is not visible on phones, then
 * opens groups into their children, and finally makes each remaining filter a slider or a list.
 * The resulting facets carry their own segment, which getSelectedFacets passes on for building
 * addresses. Segments are in the request's form, with the facet's id at the end.
 */
import type { Facet, FacetSelection, ListFacet, RangeFacet, RawFacet } from "@core/listing/facets";

export const PRICE_FACET = "v_max_price";
export const RATING_FACET = "v_ratingaveragestars";

const rangeIds = [PRICE_FACET, "v_max_depth", "v_max_width", "v_max_height"];
/**
 * Anchored at both ends, so only whole ids are hidden: "v_min_width" is, "v_max_width" is not and
 * becomes a slider.
 */
const hiddenIds = /^((parent)?categories|v_price|v_min_price|v_(ano|min)_(width|depth|height))$/;

/** The filters to show, in the back end's order. */
export function convertFacetsData(rawFacets: RawFacet[] = []): Facet[] {
  // The order matters: a group must pass the visibility check before it is opened, and the empty
  // array stands in for false so that flatMap removes it.
  return rawFacets
    .filter(isShown)
    .flatMap(facetsIn)
    .flatMap((facet) => createFacetObject(facet) || []);
}

/** False for a filter that is not offered. */
export function createFacetObject(raw: RawFacet): Facet | false {
  // Ranges come first because they live on their bounds and need no list of values, which the next
  // line demands.
  if (rangeIds.includes(raw.facetId)) return rangeFacet(raw);
  return Boolean(raw.facetValues?.length) && !hiddenIds.test(raw.facetId) && listFacet(raw);
}

/**
 * Goes by the facet's own flag, not by the flags of its values. A slider has no value ids, so its
 * selection is carried by the query alone.
 */
export function getSelectedFacets(facets: Facet[]): FacetSelection[] {
  return facets
    .filter(({ selected }) => selected)
    .map((facet) => ({
      id: facet.id,
      value: facet.type === "slider" ? undefined : facet.selectedValuesId,
      selectedValuesQuery: facet.selectedValuesQuery,
    }));
}

export const getCurrentFacet = (facets: Facet[], facetId?: string) => facets.find(({ id }) => id === facetId);

/** The request's segment for these values of a list; none without values. */
export const listSegment = (facetId: string, valueIds: string[]) =>
  valueIds.length > 0 ? [...valueIds, facetId].join("-") : "";

export function rangeSegment(
  { id, minValue, maxValue }: Pick<RangeFacet, "id" | "minValue" | "maxValue">,
  { min, max }: RangeFacet["selectedValue"],
): string {
  // Each bound is followed by the selection at that end: bounds 0 and 2000 with 100 to 1500 chosen
  // give "0-100-2000-1500-v_max_price".
  return [minValue, min, maxValue, max, id].join("-");
}

const isShown = ({ visible, mobileVisible }: RawFacet) => visible && mobileVisible;

function facetsIn(raw: RawFacet): RawFacet[] {
  // A standard filter without values is dropped here, even one with a range id; a range inside a
  // group is not subject to this.
  if (raw.type === "standard") return raw.facetValues?.length ? [raw] : [];
  if (raw.type !== "group") return [];
  const facetTitle = raw.group === "group_price" && raw.customAttributes?.facet_title;
  // Children are checked for visibility on their own. The price group's title replaces theirs on a
  // copy, so the raw data stays unchanged. Groups are opened one level deep.
  return (raw.children ?? []).filter(isShown).map((child) => (facetTitle ? { ...child, facetTitle } : child));
}

const commonFields = ({ facetId, facetTitle, title, selected }: RawFacet) => ({
  id: facetId,
  title: facetTitle || title,
  selected,
});

/** In whole numbers, and no narrower than the back end's: the cheapest and the dearest product stay in. */
function rangeFacet(raw: RawFacet): RangeFacet {
  const { facetId: id, unit } = raw;
  const minValue = Math.floor(raw.minValue ?? 0);
  const maxValue = Math.ceil(raw.maxValue ?? 0);
  // The selected bounds may come as text or as numbers, hence the detour through String: "100.5"
  // becomes 100, and 1499.95 becomes 1500.
  const selectedValue = {
    min: Math.floor(Number.parseFloat(String(raw.selectedMinValue))),
    max: Math.ceil(Number.parseFloat(String(raw.selectedMaxValue))),
  };
  return {
    ...commonFields(raw),
    type: "slider",
    redirect: `/selectfacet/${id}`,
    minValue,
    maxValue,
    unit,
    selectedValue,
    selectedValuesQuery: rangeSegment({ id, minValue, maxValue }, selectedValue),
  };
}

function listFacet(raw: RawFacet): ListFacet {
  const { facetId: id, facetValues: values = [] } = raw;
  const isSingle = id === RATING_FACET;
  // Without a chosen value the three selected fields are left out altogether. With red and blue
  // chosen in v_color, the ids read "red-blue" and the query "red-blue-v_color".
  const chosen = values.filter(({ selected }) => selected);
  const chosenIds = chosen.map((value) => value.id);
  return {
    ...commonFields(raw),
    type: isSingle ? "singleselect" : "multiselect",
    redirect: `/${isSingle ? "singlefacet" : "multifacet"}/${id}`,
    values,
    ...(chosen.length > 0 && {
      selectedValues: chosen.map(({ title }) => title).join(", "),
      selectedValuesId: chosenIds.join("-"),
      selectedValuesQuery: listSegment(id, chosenIds),
    }),
  };
}
