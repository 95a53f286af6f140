/*
 * Keeps cached product and delivery answers, the availability in stores and the unit-based
 * calculation. The data reducers handle the reset and clear actions themselves, while the flags
 * and errors built by factories know only their own request. resetBy closes that gap by sending
 * them back to their initial state on the same action.
 */
import { actiontypes } from "@app/actiontypes";
import { cacheFactory, errorFactory, loadingFactory, type StoredError } from "@app/utils/reducerFactories";
import type { CmsComponentsAnswer } from "@core/cms/types";
import type { Calculation, ProductData, StoreWithStock } from "@core/product/types";
import type { ActionType, Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    GET_PRODUCT_SUCCESS: Cached<ProductData>;
    GET_PRODUCT_DELIVERY_SUCCESS: Cached<CmsComponentsAnswer>;
    REQUEST_PRODUCT_AVAILABILITY_SUCCESS: StoreWithStock[];
    CALCULATE_UNIT_BASED_DATA_SUCCESS: Calculation;
  }
}

const productAvailability: Reducer<StoreWithStock[]> = (state = [], action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PRODUCT_AVAILABILITY_SUCCESS:
      return action.data;
    // A failure empties the list just as a reset does, so the stored error has to tell the two
    // apart.
    case actiontypes.REQUEST_PRODUCT_AVAILABILITY_FAILURE:
    case actiontypes.RESET_PRODUCT_AVAILABILITY:
      return [];
    default:
      return state;
  }
};

/** The last result stays in view while the next is worked out. */
const calculatedUnitBasedData: Reducer<Calculation | Partial<Record<keyof Calculation, never>>> = (
  state = {},
  action,
) => {
  switch (action.type) {
    case actiontypes.CALCULATE_UNIT_BASED_DATA_SUCCESS:
      return action.data;
    case actiontypes.CALCULATE_UNIT_BASED_DATA_FAILURE:
    case actiontypes.CLEAR_CALCULATED_UNIT_BASED_DATA:
    // Asking for a product drops the result too, so figures worked out earlier do not stand beside
    // the product that is loaded next.
    case actiontypes.GET_PRODUCT:
      return {};
    default:
      return state;
  }
};

/** The form has one field, so every error is shown there. */
const calculatedUnitBasedDataError: Reducer<StoredError | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.CALCULATE_UNIT_BASED_DATA_FAILURE: {
      // An error whose field is missing or empty gets "neededAmount"; one that names a field keeps
      // it. The errors are copied, so the action's own data stays unchanged.
      const errors = action.data.errors.map((error) => ({ ...error, field: error.field || "neededAmount" }));
      return { ...action.data, errors, type: "server" };
    }
    // The start of a calculation is not among these cases, so the last error stays until there is
    // an outcome or a clearing.
    case actiontypes.CALCULATE_UNIT_BASED_DATA_SUCCESS:
    case actiontypes.CLEAR_CALCULATED_UNIT_BASED_DATA:
      return null;
    default:
      return state;
  }
};

/**
 * Passing undefined makes the wrapped reducer begin from its initial state, as Redux requires of
 * reducers. It still receives the action afterwards, so the result is whatever it makes of that
 * action from a fresh start.
 */
function resetBy<State>(type: ActionType, reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(action.type === type ? undefined : state, action);
}

export const productReducer = combineReducers({
  productStates: cacheFactory("product", actiontypes.GET_PRODUCT),
  cmsDeliveryStates: cacheFactory("cmsDelivery", actiontypes.GET_PRODUCT_DELIVERY),
  productAvailability,
  productAvailabilityError: resetBy(
    "RESET_PRODUCT_AVAILABILITY",
    errorFactory("REQUEST_PRODUCT_AVAILABILITY"),
  ),
  productAvailabilityLoading: resetBy(
    "RESET_PRODUCT_AVAILABILITY",
    loadingFactory("REQUEST_PRODUCT_AVAILABILITY"),
  ),
  calculatedUnitBasedData,
  calculatedUnitBasedDataLoading: resetBy(
    "CLEAR_CALCULATED_UNIT_BASED_DATA",
    loadingFactory("CALCULATE_UNIT_BASED_DATA"),
  ),
  calculatedUnitBasedDataError,
});
