import { type Action, payloadOf, type Reducer } from "@core/store/action";
import { errorReducer, requestReducers } from "@core/store/reducerFactories";
import type { ErrorDetails, ServerError } from "@core/transport/types";
import { actionTypes } from "@shared/actionTypes";

/** Errors that forms map onto their fields. */
export interface ServerErrors {
  errors: ServerError[] | null;
  type: "server";
}

interface ErrorOptions {
  /** The answer comes from the third API generation, which names fields as subjects. */
  occ?: boolean;
}

const { familyOf, loadingFactory, successFactory } = requestReducers(actionTypes, false);

export { loadingFactory, successFactory };

export function errorFactory(name: string, options?: ErrorOptions): Reducer<ServerError[] | null>;
export function errorFactory(
  name: string,
  options: ErrorOptions & { type: "server" },
): Reducer<ServerErrors | null>;
export function errorFactory(
  name: string,
  { type, occ }: ErrorOptions & { type?: "server" } = {},
): Reducer<ServerError[] | null> | Reducer<ServerErrors | null> {
  const readErrors = (action: Action) => {
    const received = payloadOf<ErrorDetails | undefined>(action)?.errors ?? null;
    return occ ? (received ?? []).map(subjectToField) : received;
  };
  const clearedBy = actionTypes.SHARED_CLEAR_ERRORS;
  return type
    ? errorReducer<ServerErrors>(
        familyOf(name),
        (action) => ({ errors: readErrors(action), type }),
        clearedBy,
      )
    : errorReducer<ServerError[]>(familyOf(name), readErrors, clearedBy);
}

/** Changed in place: the failure's other readers see the field as well. */
function subjectToField(error: ServerError): ServerError {
  if (error.subject && error.type === "ValidationError") error.field = error.subject;
  return error;
}
