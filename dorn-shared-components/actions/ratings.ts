/*
 * Reads, creates and deletes a product's ratings. Reads are wrapped so that a failure is also
 * dispatched as an error, while writes go through the shared write and, once done, start a fresh
 * read of the list. The product code held in the store decides whether a read may join one for the
 * same product.
 */
import type { NewRating } from "@core/product/ratings";
import { actionTypes } from "@shared/actionTypes";
import { ratings } from "@shared/api/ratings";
import type { SharedThunk } from "@shared/reducers/reducers";
import { showErrors } from "./errors";
import { read, type SharedRequest } from "./requests";
import { write } from "./writes";

/** Asks whether the customer may read the product's ratings, and write one. */
export function getRatingsOptions(productCode: string): SharedRequest {
  return (dispatch, getState) => {
    const probe = read({
      type: actionTypes.SHARED_RATINGS_GET_OPTIONS,
      data: productCode,
      joins: getState().sharedRatings.ratingsOptionsProductCode === productCode,
      // The product code is spread in last, so it wins over a field of that name and is there even
      // when the answer is empty.
      send: async ({ config }) => ({ ...(await ratings(config).getOptions(productCode)), productCode }),
    });
    return dispatch(showingFailure(probe));
  };
}

export function getRatings(productCode: string): SharedRequest {
  // The store is read at dispatch time: a list already noted for this product lets the read join,
  // another product's does not.
  return (dispatch, getState) =>
    dispatch(readList(productCode, getState().sharedRatings.getRatingsProductCode === productCode));
}

/** A dialog tells a failure. "screen": the form does. "caller": nobody who has left it needs to hear of one. */
export function createRating(
  productCode: string,
  rating: NewRating,
  failureShownBy?: "screen" | "caller",
): SharedRequest {
  // The key is the product, whereas a deletion is keyed by the rating's id, so deletions of two
  // ratings have different keys.
  const creation = write({
    type: actionTypes.SHARED_CREATE_RATING,
    key: productCode,
    entry: rating,
    send: ({ config }) => ratings(config).createRating(productCode, rating),
    failureShownBy,
    successNotice: { title: "shared.ratings.submit.headline.rating", text: "shared.ratings.thanks" },
  });
  return thenReloadingList(productCode, creation);
}

export function deleteRating(productCode: string, id: string): SharedRequest {
  const deletion = write({
    type: actionTypes.SHARED_DELETE_RATING,
    key: id,
    send: ({ config }) => ratings(config).deleteRating(productCode, id),
  });
  return thenReloadingList(productCode, deletion);
}

export function clearRatingsAllowedMethod(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLEAR_RATINGS_ALLOWED_METHOD });
  };
}

function readList(productCode: string, joins: boolean): SharedRequest {
  return showingFailure(
    read({
      type: actionTypes.SHARED_GET_RATINGS,
      data: productCode,
      joins,
      send: async ({ config }) => ({ ...(await ratings(config).getRatings(productCode)), productCode }),
    }),
  );
}

function thenReloadingList(productCode: string, change: SharedRequest): SharedRequest {
  return async (dispatch) => {
    // The change has to settle first, as the reload is worth asking for only when its state is
    // "done".
    const outcome = await dispatch(change);
    // A list that is on its way knows nothing of the change.
    if (outcome.state === "done") void dispatch(readList(productCode, false));
    // The caller gets the outcome of the change without waiting for the reload, whose own failure
    // is shown by readList.
    return outcome;
  };
}

/**
 * Passes the outcome through unchanged, so callers can still react to a failure that has been
 * shown. An outdated request shows nothing.
 */
function showingFailure(request: SharedRequest): SharedRequest {
  return async (dispatch) => {
    const outcome = await dispatch(request);
    if (outcome.state === "failed") dispatch(showErrors(outcome.failure));
    return outcome;
  };
}
