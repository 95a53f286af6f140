/*
 * Makes the action that says whether a month can be chosen.
 */
import { actiontypes } from "@app/actiontypes";

export function setShowMonth(showMonth: boolean) {
  return { type: actiontypes.REQUEST_SET_SHOWMONTH, data: showMonth };
}
