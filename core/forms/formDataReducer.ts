/*
 * Builds a reducer that keeps submitted values under their form's name, after withoutPasswords has
 * filtered them. The pair of action types passed in decides what it answers to; every other action
 * returns the state untouched.
 */
import type { Reducer } from "@core/store/action";
import type { FieldValues } from "./fieldState";
import { withoutPasswords } from "./withoutPasswords";

/** Form name to the values kept of that form; null once they were dropped. */
export type FormDataState = Record<string, FieldValues | null>;

declare module "@core/store/action" {
  interface ActionData {
    SET_FORMDATA: { formName: string; formData: FieldValues };
    CLEAR_FORMDATA: { formName: string };
    SHARED_SET_FORMDATA: ActionData["SET_FORMDATA"];
    SHARED_CLEAR_FORMDATA: ActionData["CLEAR_FORMDATA"];
  }
}

interface FormDataActions {
  set: "SET_FORMDATA" | "SHARED_SET_FORMDATA";
  clear: "CLEAR_FORMDATA" | "SHARED_CLEAR_FORMDATA";
}

export function formDataReducer(actions: FormDataActions): Reducer<FormDataState> {
  return (state = {}, action) => {
    switch (action.type) {
      case actions.set: {
        const { formName, formData } = action.data;
        // Without a name or values the same state object comes back, so a comparison by identity
        // sees no change.
        return formName && formData ? { ...state, [formName]: withoutPasswords(formData) } : state;
      }
      case actions.clear:
        // A form that is unknown or already null leaves the state object as it is.
        return state[action.data.formName] ? { ...state, [action.data.formName]: null } : state;
      default:
        return state;
    }
  };
}
