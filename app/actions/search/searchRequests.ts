/*
 * Fetches suggestions, the carousels for an empty search and the products for a submitted term. A
 * submission first outdates a running request for suggestions, then marks the search as entered,
 * stores the term and asks for the listing. Giving up outdates suggestions and listing alike.
 */
import { getProductListing, SEARCH_LAYER } from "@app/actions/productlisting/getProductListing";
import { type AppRequest, outdate, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { search } from "@app/api/search";
import type { AppThunk } from "@app/reducer/reducers";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { convertSuggestSearchData } from "@app/utils/searchutils";
import type { ReceivedPage } from "@core/listing/types";
import { safeEncode } from "@core/urls/safeEncode";
import { setSearchEnterTriggered, setSearchTerm } from "./searchState";

/**
 * The term has to come encoded already. It is returned beside the suggestions, so that these can
 * be matched to the term they answer.
 */
export function getSuggestSearchData(encodedTerm: string): AppRequest {
  return (dispatch, getState) =>
    dispatch(
      read({
        type: actiontypes.GET_SUGGEST_SEARCH_DATA,
        async send({ config }) {
          const answer = await search(config).getSuggestSearch(encodedTerm);
          // Read after the answer has arrived, so categories that were loaded in the meantime
          // count too.
          const categories = categoriesMappingSelector(getState());
          return {
            suggestSearchData: convertSuggestSearchData(categories, answer, encodedTerm),
            suggestSearchTerm: encodedTerm,
          };
        },
      }),
    );
}

export function getEmptySearchCarousels(): AppRequest {
  return read({
    type: actiontypes.GET_EMPTY_SEARCH_CAROUSELS,
    send: ({ config }) => search(config).getEmptySearchCarousels(),
  });
}

/** Finds out whether a term has products, leads to a page, or finds nothing. */
export function submitSearch(searchTerm: string): AppRequest<ReceivedPage> {
  // Store and query get the encoded term, while the listing request also receives the text as it
  // was entered.
  const encoded = safeEncode(searchTerm);
  return (dispatch) => {
    // Their answer would take the submission back.
    dispatch(outdate(actiontypes.GET_SUGGEST_SEARCH_DATA));
    dispatch(setSearchEnterTriggered(true));
    dispatch(setSearchTerm(encoded));
    return dispatch(getProductListing({ params: `&s=${encoded}`, actionTypeSufix: "_SEARCH", searchTerm }));
  };
}

/** For a text that is gone from the field: no answer to it is to be heard any more. */
export function giveUpSearch(): AppThunk {
  return (dispatch) => {
    dispatch(outdate(actiontypes.GET_SUGGEST_SEARCH_DATA));
    // The submission asks for its listing with the suffix _SEARCH, so it has to be outdated under
    // this type, not under that of other listings.
    dispatch(outdate(actiontypes.REQUEST_PRODUCTLISTING_SEARCH, SEARCH_LAYER));
  };
}
