/*
 * Tracks the request that starts the product configurator: its answer, error and loading flag are
 * built from one action name, so the three slices follow the same request.
 */
import type { ConfiguratorStart } from "@core/product/configurator";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_CONFIGURATOR_INIT_SUCCESS: ConfiguratorStart;
  }
}

export const configuratorReducer = combineReducers({
  configuratorInitData: successFactory("SHARED_CONFIGURATOR_INIT", { data: true }),
  configuratorInitError: errorFactory("SHARED_CONFIGURATOR_INIT"),
  configuratorInitLoading: loadingFactory("SHARED_CONFIGURATOR_INIT"),
});
