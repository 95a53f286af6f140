/*
 * Runs the search as one state: the field, its suggestions, the submitted search with a possible
 * redirect, and the carousels for an empty search. The constants above the reducer group fields
 * that are reset together, and a case spreads them over the state before setting its own values.
 * Suggestions and submitted searches share fetchedSearchTerm, so whichever answers last determines
 * it.
 */
import { actiontypes } from "@app/actiontypes";
import type { FlatPriceItem } from "@core/product/received";
import type { Failure } from "@core/requests/outcome";
import type { EmptySearchCarousels, SuggestSearchData } from "@core/search/types";
import type { Reducer } from "@core/store/action";

declare module "@core/store/action" {
  interface ActionData {
    SET_SEARCHTERM: string;
    SET_TAPAHEAD_TERM: string;
    SET_SEARCH_ENTER_TRIGGERED: boolean;
    GET_SUGGEST_SEARCH_DATA_SUCCESS: {
      suggestSearchData: SuggestSearchData | null;
      suggestSearchTerm: string;
    };
    GET_EMPTY_SEARCH_CAROUSELS_SUCCESS: EmptySearchCarousels;
  }
}

interface SearchState {
  isSearchOpen: boolean;
  /** As it was typed, or percent-encoded once it has been submitted. */
  searchTerm: string | null;
  /** What the field is to show. */
  tapaheadTerm: string | null;
  /** What the stored answer belongs to: percent-encoded for suggestions, as typed for a submitted search. */
  fetchedSearchTerm: string | null;
  suggestSearchData: SuggestSearchData | null;
  /** A search was submitted, and no suggestions have come since. */
  isEnterTriggered: boolean;
  loading: boolean;
  error: Failure | null;
  /**
   * Zero is a real count of a search without hits; null means that no count is held.
   */
  productListingCount?: number | null;
  topsellerData: { products?: FlatPriceItem[] };
  redirectionUrl: string | null;
  emptySearchTopsellerProducts?: EmptySearchCarousels["topsellerProducts"] | null;
  emptySearchRecommendedProducts?: EmptySearchCarousels["recommendedProducts"] | null;
}

/**
 * Both this group and noSuggestions clear fetchedSearchTerm, since the term must not outlive the
 * answer it belongs to.
 */
const noListing = { productListingCount: null, topsellerData: {}, fetchedSearchTerm: null, loading: false };
const noSuggestions = { suggestSearchData: null, fetchedSearchTerm: null, isEnterTriggered: false };
/**
 * Leaves out searchTerm, isSearchOpen and the carousels, so opening and resetting keep those
 * unless they set them themselves.
 */
const noSearch = { ...noListing, ...noSuggestions, tapaheadTerm: null, redirectionUrl: null, error: null };
const noCarousels = { emptySearchTopsellerProducts: null, emptySearchRecommendedProducts: null };
/**
 * Serves as the initial state as well. The annotation makes the compiler report a required field
 * that none of the groups sets.
 */
const closed: SearchState = { ...noSearch, ...noCarousels, searchTerm: null, isSearchOpen: false };

/** Most actions change several fields at once, so this slice is written action by action. */
export const searchReducer: Reducer<SearchState> = (state = closed, { type, data }) => {
  switch (type) {
    case actiontypes.OPEN_SEARCH:
      // The search term and the carousels survive the opening; suggestions, listing, redirect and
      // error do not.
      return { ...state, ...noSearch, isSearchOpen: true };
    case actiontypes.CLOSE_SEARCH:
      // Returns the shared object itself, so closing a search that is already closed leaves the
      // reference unchanged.
      return closed;
    case actiontypes.RESET_SEARCH:
      // Clears the term too, but leaves the search open or closed as it was.
      return { ...state, ...noSearch, searchTerm: null };
    case actiontypes.SET_SEARCHTERM:
      return { ...state, searchTerm: data };
    case actiontypes.SET_TAPAHEAD_TERM:
      return { ...state, tapaheadTerm: data };
    case actiontypes.CLEAR_TAPAHEAD_TERM:
      return { ...state, tapaheadTerm: null };
    case actiontypes.SET_SEARCH_ENTER_TRIGGERED:
      return { ...state, isEnterTriggered: data };
    case actiontypes.GET_SUGGEST_SEARCH_DATA_SUCCESS:
      return {
        ...state,
        suggestSearchData: data.suggestSearchData,
        fetchedSearchTerm: data.suggestSearchTerm,
        isEnterTriggered: false,
      };
    case actiontypes.GET_SUGGEST_SEARCH_DATA_FAILURE:
      return { ...state, ...noSuggestions };
    case actiontypes.REQUEST_PRODUCTLISTING_SEARCH:
      // The count and topsellers of the previous search stay until the new one has an outcome.
      return { ...state, loading: true, error: null };
    case actiontypes.REDIRECTION_FROM_SEARCH:
      // Loading ends here, without waiting for a success or failure of the listing.
      return { ...state, redirectionUrl: data, loading: false };
    case actiontypes.REQUEST_PRODUCTLISTING_SEARCH_SUCCESS:
      // An answer without a search term keeps the stored one: with "lamp" held and none sent, it
      // remains "lamp". Missing topsellers become an empty record, so those of the previous search
      // do not linger.
      return {
        ...state,
        productListingCount: data.productList.productCount,
        topsellerData: data.productList.productCampaigns?.topsellerProducts ?? {},
        fetchedSearchTerm: data.searchTerm || state.fetchedSearchTerm,
        loading: false,
        error: null,
      };
    case actiontypes.REQUEST_PRODUCTLISTING_SEARCH_FAILURE:
      // The group also sets loading to false; the suggestions and the submitted term are left
      // alone.
      return { ...state, ...noListing, error: data };
    case actiontypes.GET_EMPTY_SEARCH_CAROUSELS_SUCCESS:
      return {
        ...state,
        emptySearchTopsellerProducts: data.topsellerProducts,
        emptySearchRecommendedProducts: data.recommendedProducts,
      };
    case actiontypes.GET_EMPTY_SEARCH_CAROUSELS_FAILURE:
      return { ...state, ...noCarousels };
    default:
      return state;
  }
};
