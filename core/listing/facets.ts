/** A filter as the back end sends it, or a group of filters. */
export interface RawFacet {
  facetId: string;
  /** "standard", or "group" with the filters in `children`. */
  type?: string;
  facetTitle?: string;
  title?: string;
  selected?: boolean;
  visible?: boolean;
  mobileVisible?: boolean;
  facetValues?: FacetValue[];
  children?: RawFacet[];
  group?: string;
  customAttributes?: { facet_title?: string };
  minValue?: number;
  maxValue?: number;
  unit?: string;
  selectedMinValue?: number | string;
  selectedMaxValue?: number | string;
}

export interface FacetValue {
  /** Its code in addresses. */
  id: string;
  title: string;
  selected?: boolean;
  count?: number;
  /** Only colours have it; it may be empty. */
  webColor?: string;
  multiColor?: boolean;
}

/** A filter as the screens show it. */
export type Facet = ListFacet | RangeFacet;

interface FacetBase {
  id: string;
  title?: string;
  selected?: boolean;
  /** The path of its screen, below that of the filter overview. */
  redirect: string;
  /** Its segment of a request's path. */
  selectedValuesQuery?: string;
}

export interface ListFacet extends FacetBase {
  type: "singleselect" | "multiselect";
  values: FacetValue[];
  /** Titles, and ids, of the selected values; absent while there are none. */
  selectedValues?: string;
  selectedValuesId?: string;
}

export interface RangeFacet extends FacetBase {
  type: "slider";
  minValue: number;
  maxValue: number;
  unit?: string;
  selectedValue: Bounds;
}

export interface Bounds<Value = number> {
  min: Value;
  max: Value;
}

export interface FacetSelection extends Pick<Facet, "id" | "selectedValuesQuery"> {
  /** The selected ids of a list, joined by "-". */
  value?: string;
}
