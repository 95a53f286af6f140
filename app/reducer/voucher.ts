import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Reducer } from "@core/store/action";
import type { VoucherPage } from "@core/tarifo/types";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_VOUCHERS_SUCCESS: VoucherPage;
  }
}

const voucherData: Reducer<VoucherPage> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_VOUCHERS_SUCCESS:
      return action.data;
    case actiontypes.REQUEST_VOUCHERS_FAILURE:
      return {};
    default:
      return state;
  }
};

/** The vouchers of the price card; those that are entered in the cart belong to the cart. */
export const voucherReducer = combineReducers({
  voucherData,
  error: errorFactory(actiontypes.REQUEST_VOUCHERS),
  loading: loadingFactory(actiontypes.REQUEST_VOUCHERS),
});
