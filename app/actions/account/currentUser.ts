import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppThunk } from "@app/reducer/reducers";
import { extractDataFromUser } from "@shared/actions/account";
import { actionTypes } from "@shared/actionTypes";

export function getCurrentUser(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    dispatch({ type: actiontypes.REQUEST_CURRENT_USER });
    try {
      const user = await account(config).getCurrentUser();
      // In the phone app the login to the card programme joins here, with the user's linked card.
      dispatch({ type: actiontypes.REQUEST_CURRENT_USER_SUCCESS, data: user });
      dispatch({
        type: actionTypes.SHARED_GET_CURRENT_USER_SUCCESS,
        data: extractDataFromUser(config, user),
      });
    } catch (failure) {
      dispatch({ type: actiontypes.REQUEST_CURRENT_USER_FAILURE, data: failure });
    }
  };
}
