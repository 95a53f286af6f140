/*
 * Asks for a calculation and clears it again. The answer is kept with its product code and amount,
 * so that a reader can tell which question it belongs to.
 */
import { type AppRequest, outdate, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import type { AppThunk } from "@app/reducer/reducers";
import type { Calculation } from "@core/product/types";

/** Asks which packages cover an area, given as the customer has typed it. */
export function calculateUnitBasedData(productCode: string, neededAmount: string): AppRequest<Calculation> {
  return read({
    type: actiontypes.CALCULATE_UNIT_BASED_DATA,
    send: async ({ config }) => ({
      ...(await product(config).getCalculatedUnitBasedData(productCode, neededAmount)),
      productCode,
      neededAmount,
    }),
  });
}

export function clearCalculatedUnitBasedData(): AppThunk {
  return (dispatch) => {
    // Comes with the reset because a request may still be under way, and its late answer would
    // fill the cleared state again.
    dispatch(outdate(actiontypes.CALCULATE_UNIT_BASED_DATA));
    dispatch({ type: actiontypes.CLEAR_CALCULATED_UNIT_BASED_DATA });
  };
}
