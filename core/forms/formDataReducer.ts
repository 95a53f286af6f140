import { payloadOf, type Reducer } from "@core/store/action";
import type { FieldValues } from "./fieldState";
import { withoutPasswords } from "./withoutPasswords";

/** Form name to the values kept of that form; null once they were dropped. */
export type FormDataState = Record<string, FieldValues | null>;

interface FormDataActions {
  set: string;
  clear: string;
}

export function formDataReducer(actions: FormDataActions): Reducer<FormDataState> {
  return (state = {}, action) => {
    if (action.type !== actions.set && action.type !== actions.clear) return state;
    const { formName, formData } = payloadOf<{ formName?: string; formData?: FieldValues }>(action);
    if (!formName) return state;
    if (action.type === actions.set)
      return formData ? { ...state, [formName]: withoutPasswords(formData) } : state;
    return state[formName] ? { ...state, [formName]: null } : state;
  };
}
