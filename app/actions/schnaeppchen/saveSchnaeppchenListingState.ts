/*
 * Makes the action that saves tab and position of the listing in one step; the position may be
 * null.
 */
import { actiontypes } from "@app/actiontypes";
import type { SchnaeppchenListingState } from "@app/reducer/listings";
import type { Position } from "@core/stores/Position";

export const saveSchnaeppchenListingState = (
  tab: SchnaeppchenListingState["tab"],
  position: Position | null,
) => ({
  type: actiontypes.SAVE_SCHNAEPPCHENLISTINGSTATE,
  data: { tab, position },
});
