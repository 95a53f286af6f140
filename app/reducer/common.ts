/*
 * Holds the postal code, which starts from the remembered one and then changes with SET_POSTALCODE
 * alone.
 */
import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import { type PostalCode, rememberedPostalCode } from "@core/stores/rememberedPostalCode";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SET_POSTALCODE: PostalCode | null;
  }
}

/**
 * The default applies to undefined only, so a null from SET_POSTALCODE stays null and does not
 * bring the remembered code back.
 */
const postalCode: Reducer<PostalCode | null> = (state = rememberedPostalCode(), action) =>
  action.type === actiontypes.SET_POSTALCODE ? action.data : state;

export const commonReducer = combineReducers({ postalCode });
