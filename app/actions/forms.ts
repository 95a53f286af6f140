import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import type { FieldValues } from "@core/forms/fieldState";

/** Keeps a form's values, so that the form can be filled again when it is shown anew. */
export const setFormData =
  (formName: string, formData: FieldValues): AppThunk =>
  (dispatch) => {
    dispatch({ type: actiontypes.SET_FORMDATA, data: { formName, formData } });
  };

export const clearFormData =
  (formName: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: actiontypes.CLEAR_FORMDATA, data: { formName } });
  };
