import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { TarifoPeriod } from "@core/tarifo/types";
import { setShowMonth } from "./setShowMonth";

/** Asks for which time there are offers, and then lets the customer choose a month of it. */
export function getCurrentTarifo(): AppRequest<TarifoPeriod> {
  return async (dispatch) => {
    const outcome = await dispatch(
      read({
        type: actiontypes.REQUEST_CURRENT_TARIFO,
        send: ({ config }) => tarifo(config).getCurrentTarifo(),
      }),
    );
    if (outcome.state !== "outdated") dispatch(setShowMonth(outcome.state === "done"));
    return outcome;
  };
}
