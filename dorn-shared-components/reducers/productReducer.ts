/*
 * Holds the store availability and the details of a product, each with the loading flag and error
 * of its request. The details come straight from the success factory, whereas availability has a
 * reducer of its own because it must also empty itself at other moments.
 */
import type { ProductRecord } from "@core/product/types";
import type { Reducer } from "@core/store/action";
import type { StoreAvailabilityAnswer } from "@core/stores/StoreAvailability";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_PRODUCT_AVAILABILITY_SUCCESS: StoreAvailabilityAnswer;
    SHARED_GET_PRODUCT_DETAILS_SUCCESS: ProductRecord;
  }
}

const productAvailability: Reducer<Partial<StoreAvailabilityAnswer>> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_PRODUCT_AVAILABILITY_SUCCESS:
      return action.data;
    // A new request empties the answer at once, so the availability asked for earlier is not shown
    // while the next one loads. Failure and an explicit reset end in the same empty object.
    case actionTypes.SHARED_GET_PRODUCT_AVAILABILITY:
    case actionTypes.SHARED_GET_PRODUCT_AVAILABILITY_FAILURE:
    case actionTypes.SHARED_RESET_PRODUCT_AVAILABILITY:
      return {};
    default:
      return state;
  }
};

export const productReducer = combineReducers({
  productAvailability,
  productAvailabilityLoading: loadingFactory("SHARED_GET_PRODUCT_AVAILABILITY"),
  productAvailabilityError: errorFactory("SHARED_GET_PRODUCT_AVAILABILITY", { type: "server" }),
  productDetails: successFactory("SHARED_GET_PRODUCT_DETAILS", { data: true }),
  productDetailsLoading: loadingFactory("SHARED_GET_PRODUCT_DETAILS"),
  productDetailsError: errorFactory("SHARED_GET_PRODUCT_DETAILS", { type: "server" }),
});
