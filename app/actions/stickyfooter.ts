/*
 * Makes the action that hands the configuration of the sticky footer to the store.
 */
import { actiontypes } from "@app/actiontypes";
import type { StickyFooterConfig } from "@app/reducer/stickyfooter";

export function setStickyFooter(stickyfooterConfig: StickyFooterConfig) {
  return { type: actiontypes.SET_STICKYFOOTER, data: stickyfooterConfig };
}
