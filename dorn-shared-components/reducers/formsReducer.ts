/*
 * Binds the core form data reducer to the shared set and clear actions.
 */
import { formDataReducer } from "@core/forms/formDataReducer";
import { actionTypes } from "@shared/actionTypes";

export const formsReducer = formDataReducer({
  set: actionTypes.SHARED_SET_FORMDATA,
  clear: actionTypes.SHARED_CLEAR_FORMDATA,
});
