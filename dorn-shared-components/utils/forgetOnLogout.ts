import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

/** For state that belongs to the customer: it starts anew when they log out, so the next one never sees it. */
export function forgetOnLogout<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) =>
    reducer(action.type === actionTypes.SHARED_LOGOUT_SUCCESS ? undefined : state, action);
}
