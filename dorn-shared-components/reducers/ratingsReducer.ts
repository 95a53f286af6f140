/*
 * Holds the ratings of a product and what the customer may do with them. A list request fills
 * several slices from one answer, and a probe of the allowed methods fills others; each group
 * carries the product code of its answer. The code of a running request is kept apart, so a reader
 * can tell what is loaded from what is on the way. Creating and deleting only have status slices.
 */
import type { RatingListAnswer, RatingOptions } from "@core/product/ratings";
import type { Reducer } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

/** The slice holds the answers for one product at a time, and knows for which. */
type OfProduct<Answer> = Answer & { productCode?: string };

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_RATINGS: string;
    SHARED_GET_RATINGS_SUCCESS: OfProduct<RatingListAnswer>;
    SHARED_RATINGS_GET_OPTIONS: string;
    SHARED_RATINGS_GET_OPTIONS_SUCCESS: OfProduct<RatingOptions>;
  }
}

const LIST = "SHARED_GET_RATINGS";
const PROBE = "SHARED_RATINGS_GET_OPTIONS";
const CREATE = "SHARED_CREATE_RATING";
const DELETE = "SHARED_DELETE_RATING";

/** A failed list counts as an empty answer. */
const ofList =
  <Value>(read: (answer: OfProduct<RatingListAnswer>) => Value): Reducer<Value> =>
  (state = read({}), action) => {
    if (action.type === "SHARED_GET_RATINGS_SUCCESS") return read(action.data);
    // Starting a request changes nothing here, so the previous list stays until the new answer
    // arrives; compare the product code before using it.
    return action.type === `${LIST}_FAILURE` ? read({}) : state;
  };

/** Null says that nothing is known: the probe has failed, its answer was dropped, or the page may not read it. */
const ofProbe = <Value>(read: (answer: OfProduct<RatingOptions>) => Value): Reducer<Value | null> =>
  forgetOnLogout<Value | null>((state = read({ allow: "" }), action) => {
    // For an allow value of "GET", the GET slice becomes true and the POST slice false. An answer
    // without allow gives null in both.
    if (action.type === "SHARED_RATINGS_GET_OPTIONS_SUCCESS") return read(action.data);
    return [`${PROBE}_FAILURE`, "SHARED_CLEAR_RATINGS_ALLOWED_METHOD"].includes(action.type) ? null : state;
  });

const productOfRunning =
  (request: typeof LIST | typeof PROBE): Reducer<string | null> =>
  (state = null, action) => {
    // The exact comparison must come first, since the request type also starts with itself. A
    // start with "P1" stores "P1"; the success or failure type shares the prefix and resets it to
    // null.
    if (action.type === request) return action.data;
    return action.type.startsWith(request) ? null : state;
  };

export const ratingReducer = combineReducers({
  ratings: ofList(({ ratings = [] }) => ratings),
  ratingStatisticData: ofList(({ ratingStatisticData = {} }) => ratingStatisticData),
  ratingsProductCode: ofList(({ productCode = null }) => productCode),
  getRatingErrors: errorFactory(LIST),
  getRatingsLoading: loadingFactory(LIST),
  getRatingsProductCode: productOfRunning(LIST),
  createRatingErrors: errorFactory(CREATE, { type: "server", occ: true }),
  createRatingSuccess: successFactory(CREATE),
  createRatingLoading: loadingFactory(CREATE),
  deleteRatingErrors: errorFactory(DELETE),
  deleteRatingSuccess: successFactory(DELETE),
  deleteRatingLoading: loadingFactory(DELETE),
  ratingsOptionsLoading: forgetOnLogout(loadingFactory(PROBE)),
  ratingsOptionsProductCode: forgetOnLogout(productOfRunning(PROBE)),
  isAllowedGetMethod: ofProbe(({ allow }) => allow?.includes("GET") ?? null),
  isAllowedPostMethod: ofProbe(({ allow }) => allow?.includes("POST") ?? null),
  allowedProductCode: ofProbe(({ productCode = null }) => productCode),
});
