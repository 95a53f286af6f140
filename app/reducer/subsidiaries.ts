import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { ProductAnswer } from "@core/product/received";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    GET_SUBSIDIARY_SUCCESS: Subsidiary;
    GET_SUBSIDIARIES_SUCCESS: Subsidiary[];
    GET_NEARSUBSIDIARIES_SUCCESS: Subsidiary[];
    SET_NEAR_POSTALCODE: string | null;
    GET_APPOINTMENT_PRODUCT_DATA_SUCCESS: ProductAnswer;
  }
}

/** The last store that was loaded, also after another has failed to. */
const subsidiary: Reducer<Subsidiary | { code?: undefined }> = (state = {}, action) =>
  action.type === actiontypes.GET_SUBSIDIARY_SUCCESS ? action.data : state;

const subsidiaries: Reducer<Subsidiary[]> = (state = [], action) => {
  if (action.type === actiontypes.GET_SUBSIDIARIES_SUCCESS) return action.data;
  return action.type === actiontypes.GET_SUBSIDIARIES_FAILURE ? [] : state;
};

/** Null while no search has a result, empty when it has found no store. */
const nearSubsidiaries: Reducer<Subsidiary[] | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.GET_NEARSUBSIDIARIES_SUCCESS:
      return action.data;
    // When all stores are asked for and not when they come, which may be after a later search has ended.
    case actiontypes.GET_SUBSIDIARIES:
    case actiontypes.GET_NEARSUBSIDIARIES_FAILURE:
      return null;
    default:
      return state;
  }
};

/** The one for which the near stores were found; the remembered one can have changed on another screen. */
const nearPostalCode: Reducer<string | null> = (state = null, action) =>
  action.type === actiontypes.SET_NEAR_POSTALCODE ? action.data : state;

const appointmentProductData: Reducer<Partial<ProductAnswer>> = (state = {}, action) => {
  if (action.type === actiontypes.GET_APPOINTMENT_PRODUCT_DATA_SUCCESS) return action.data;
  return action.type === actiontypes.GET_APPOINTMENT_PRODUCT_DATA_FAILURE ? {} : state;
};

const error: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.GET_SUBSIDIARY_FAILURE:
    case actiontypes.GET_SUBSIDIARIES_FAILURE:
      return action.data;
    case actiontypes.GET_SUBSIDIARY:
    case actiontypes.GET_SUBSIDIARY_SUCCESS:
    case actiontypes.GET_SUBSIDIARIES:
    case actiontypes.GET_SUBSIDIARIES_SUCCESS:
    case actiontypes.GET_NEARSUBSIDIARIES:
    case actiontypes.GET_NEARSUBSIDIARIES_SUCCESS:
    case actiontypes.GET_APPOINTMENT_PRODUCT_DATA:
    case actiontypes.GET_APPOINTMENT_PRODUCT_DATA_SUCCESS:
      return null;
    default:
      return state;
  }
};

const storesLoading = loadingFactory("GET_SUBSIDIARY", "GET_SUBSIDIARIES", "GET_NEARSUBSIDIARIES");

const loading: Reducer<boolean> = (state, action) =>
  action.type !== actiontypes.GET_APPOINTMENT_PRODUCT_DATA_FAILURE && storesLoading(state, action);

export const subsidiariesReducer = combineReducers({
  subsidiary,
  subsidiaries,
  nearSubsidiaries,
  nearPostalCode,
  appointmentProductData,
  error,
  loading,
  subsidiariesLoading: loadingFactory("GET_SUBSIDIARIES"),
  subsidiariesError: errorFactory("GET_SUBSIDIARIES", { type: "server" }),
});
