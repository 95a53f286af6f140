import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { CurrentUser } from "@core/account/types";
import { extractDataFromUser } from "@shared/actions/account";
import { actionTypes } from "@shared/actionTypes";

export function getCurrentUser(): AppRequest<CurrentUser> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(
      read({
        type: actiontypes.REQUEST_CURRENT_USER,
        send: ({ config }) => account(config).getCurrentUser(),
      }),
    );
    if (outcome.state === "done") {
      const data = extractDataFromUser(getState().config, outcome.answer);
      dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER_SUCCESS, data });
    }
    return outcome;
  };
}
