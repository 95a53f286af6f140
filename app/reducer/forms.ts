/*
 * Binds the generic form data reducer to this app's set and clear actions.
 */
import { actiontypes } from "@app/actiontypes";
import { formDataReducer } from "@core/forms/formDataReducer";

export const forms = formDataReducer({ set: actiontypes.SET_FORMDATA, clear: actiontypes.CLEAR_FORMDATA });
