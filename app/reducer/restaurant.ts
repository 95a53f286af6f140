/*
 * Stores the last restaurants answer as a whole, with an error and a loading flag for the same
 * request. A failure empties the data, while the start of a new request leaves it in place until
 * there is an outcome.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Reducer } from "@core/store/action";
import type { Restaurants } from "@core/stores/Restaurants";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    GET_RESTAURANTS_SUCCESS: Restaurants;
  }
}

const restaurants: Reducer<Restaurants> = (state = {}, action) => {
  if (action.type === actiontypes.GET_RESTAURANTS_SUCCESS) return action.data;
  return action.type === actiontypes.GET_RESTAURANTS_FAILURE ? {} : state;
};

export const restaurantReducer = combineReducers({
  restaurants,
  error: errorFactory("GET_RESTAURANTS"),
  loading: loadingFactory("GET_RESTAURANTS"),
});
