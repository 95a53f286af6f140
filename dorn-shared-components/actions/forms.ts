import type { FieldValues } from "@core/forms/fieldState";
import { actionTypes } from "@shared/actionTypes";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Keeps a form's values, so that the form can be filled again when it is shown anew. */
export const setFormData =
  (formName: string, formData: FieldValues): SharedThunk =>
  (dispatch) => {
    dispatch({ type: actionTypes.SHARED_SET_FORMDATA, data: { formName, formData } });
  };

/** Whose the open forms are. Asks the store itself: a page that leaves sees only the state that it was left in. */
export const formOwner: SharedThunk<number> = (_dispatch, getState) => getState().sharedAccount.formOwner;

export const clearFormData =
  (formName: string): SharedThunk =>
  (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLEAR_FORMDATA, data: { formName } });
  };
