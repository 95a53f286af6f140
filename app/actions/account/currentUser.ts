import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import type { CurrentUser } from "@core/account/types";
import { environment } from "@core/environment";
import { actionTypes } from "@shared/actionTypes";
import { extractDataFromUser } from "@shared/utils/extractDataFromUser";

export function getCurrentUser(): AppRequest<CurrentUser> {
  return async (dispatch, getState) => {
    let cardLogin: AppThunk<unknown> | undefined;
    async function send({ config }: RootState) {
      const user = await accountSession(config).getCurrentUser();
      cardLogin = await loginOfLinkedCard(user);
      return user;
    }

    const beforeSuccess = () => cardLogin && dispatch(cardLogin);
    const outcome = await dispatch(read({ type: actiontypes.REQUEST_CURRENT_USER, send, beforeSuccess }));
    if (outcome.state === "done") {
      const data = extractDataFromUser(getState().config, outcome.answer);
      dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER_SUCCESS, data });
    }
    return outcome;
  };
}

/** In the phone app the account's price card is logged in along with it. */
async function loginOfLinkedCard({ bonusCardLoginData }: CurrentUser) {
  const { bonuscardNumber: tfNr, bonuscardLastname: lastname } = bonusCardLoginData ?? {};
  if (!environment().isNative || !tfNr || !lastname) return undefined;
  const { loginTarifo } = await import("@app/actions/tarifo/loginTarifo");
  return loginTarifo({ tfNr, lastname });
}
