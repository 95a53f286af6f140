/*
 * Keeps three listings of the same shape: the products of a category or search, the bargains, and
 * the copy for the filter screens. `listingFields` builds the reducers of each from its request,
 * its clear action and the actions that copy a listing into it. A sync action carries a whole
 * listing and reaches both the filter copy and the listing it belongs to, so afterwards the two
 * hold the same. CLEAR_LISTINGSTATE_PRODUCTS likewise empties the data of the products and of the
 * filter copy together.
 */
import { actiontypes } from "@app/actiontypes";
import { generateListingObject } from "@app/utils/listingPages";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { ListingSlice, ReceivedPage } from "@core/listing/types";
import type { Action, Reducer } from "@core/store/action";
import type { Position } from "@core/stores/Position";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_PRODUCTLISTING_SUCCESS: ReceivedPage;
    REQUEST_PRODUCTLISTING_SEARCH_SUCCESS: ReceivedPage;
    REQUEST_PRODUCTLISTING_FACETS_SUCCESS: ReceivedPage;
    REQUEST_PRODUCTLISTING_SCHNAEPPCHEN_SUCCESS: ReceivedPage;
    REDIRECTION_FROM_SEARCH: string;
    SYNC_PRODUCT_AND_FACET_LISTING: ListingSlice;
    SYNC_SCHNAEPPCHEN_AND_FACET_LISTING: ListingSlice;
    SAVE_SCHNAEPPCHENLISTINGSTATE: SchnaeppchenListingState;
  }
}

export interface SchnaeppchenListingState {
  /** All bargains, or those nearby. */
  tab: 0 | 1;
  position: Position | null;
}

interface ListingActions {
  /**
   * The bare name, without an ending: `listingFields` adds `_SUCCESS` to it, and the factories
   * take it as it is.
   */
  request: `REQUEST_PRODUCTLISTING${"" | "_FACETS" | "_SCHNAEPPCHEN"}`;
  clear: `CLEAR_LISTINGSTATE_${"PRODUCTS" | "SCHNAEPPCHEN"}`;
  /** They put a copy of another listing in this one's place. */
  copies: `SYNC_${"PRODUCT" | "SCHNAEPPCHEN"}_AND_FACET_LISTING`[];
  /** Whether a page follows those before it, or takes their place. */
  appends: boolean;
}

/** The listing of a category or a search. */
export const productListingReducer = combineReducers(
  listingFields({
    request: actiontypes.REQUEST_PRODUCTLISTING,
    clear: actiontypes.CLEAR_LISTINGSTATE_PRODUCTS,
    copies: [actiontypes.SYNC_PRODUCT_AND_FACET_LISTING],
    appends: true,
  }),
);

/** The copy of a listing that the filter screens work on until the customer applies it. */
export const facetsReducer = combineReducers(
  listingFields({
    request: actiontypes.REQUEST_PRODUCTLISTING_FACETS,
    clear: actiontypes.CLEAR_LISTINGSTATE_PRODUCTS,
    copies: [actiontypes.SYNC_PRODUCT_AND_FACET_LISTING, actiontypes.SYNC_SCHNAEPPCHEN_AND_FACET_LISTING],
    appends: false,
  }),
);

/**
 * Changes with the save action alone, so the tab and the position outlast a clearing of the
 * listing.
 */
const savedSchnaeppchenListingState: Reducer<SchnaeppchenListingState> = (
  state = { tab: 0, position: null },
  action,
) => (action.type === actiontypes.SAVE_SCHNAEPPCHENLISTINGSTATE ? action.data : state);

export const schnaeppchenReducer = combineReducers({
  savedSchnaeppchenListingState,
  ...listingFields({
    request: actiontypes.REQUEST_PRODUCTLISTING_SCHNAEPPCHEN,
    clear: actiontypes.CLEAR_LISTINGSTATE_SCHNAEPPCHEN,
    copies: [actiontypes.SYNC_SCHNAEPPCHEN_AND_FACET_LISTING],
    appends: true,
  }),
});

/**
 * Builds the four reducers of one listing. It must stay a function declaration: the reducers above
 * call it while the module loads, which works because declarations are hoisted, whereas a `const`
 * would not be ready yet.
 */
function listingFields({ request, clear, copies, appends }: ListingActions) {
  // The type is put together at run time, so a plain comparison would not narrow the action; the
  // guard tells the compiler that its data is a received page.
  const isPage = (action: Action): action is Action<`${typeof request}_SUCCESS`> =>
    action.type === `${request}_SUCCESS`;
  const isCopy = (action: Action): action is Action<(typeof copies)[number]> =>
    copies.some((type) => type === action.type);

  // Wraps a reducer so that a copy action goes first and fills the field from the copied listing.
  // All four fields are wrapped, so a copy replaces the data, the error and the loading flag
  // together, and nothing of the old listing is left among them.
  function field<Name extends keyof ListingSlice>(
    name: Name,
    reducer: Reducer<ListingSlice[Name]>,
  ): Reducer<ListingSlice[Name]> {
    return (state, action) => (isCopy(action) ? action.data[name] : reducer(state, action));
  }

  return {
    rawData: field("rawData", (state = {}, action) => {
      // Holds the latest page alone, even where `appends` is set; pages are joined in
      // `listingData` only.
      if (isPage(action)) return action.data;
      return action.type === clear ? {} : state;
    }),
    listingData: field("listingData", (state = {}, action) => {
      // Without `appends` the page is built on an empty listing, so nothing of the earlier pages
      // carries over.
      if (isPage(action)) return generateListingObject(appends ? state : {}, action.data);
      return action.type === clear ? {} : state;
    }),
    error: field("error", errorFactory(request)),
    loading: field("loading", loadingFactory(request)),
  };
}
