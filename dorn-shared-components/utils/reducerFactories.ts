import type { Failure } from "@core/requests/outcome";
import type { Reducer, RequestType } from "@core/store/action";
import { requestReducers } from "@core/store/reducerFactories";
import type { ServerError } from "@core/transport/types";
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

type Name = RequestType<keyof typeof actionTypes>;

const { errorReducer, lastAnswerFactory, loadingFactory, successFactory } = requestReducers(
  actionTypes,
  false,
);

export { lastAnswerFactory, loadingFactory, successFactory };

export function errorFactory(name: Name, options?: ErrorOptions): Reducer<ServerError[] | null>;
export function errorFactory(
  name: Name,
  options: ErrorOptions & { type: "server" },
): Reducer<ServerErrors | null>;
export function errorFactory(
  name: Name,
  { type, occ }: ErrorOptions & { type?: "server" } = {},
): Reducer<ServerError[] | null> | Reducer<ServerErrors | null> {
  const listOf = ({ errors }: Failure) => (occ ? errors.map(subjectToField) : errors);
  const clearedBy = actionTypes.SHARED_CLEAR_ERRORS;
  return type
    ? errorReducer<ServerErrors>(name, (failure) => ({ errors: listOf(failure), type }), clearedBy)
    : errorReducer(name, listOf, clearedBy);
}

/** Changed in place: the failure's other readers see the field as well. */
function subjectToField(error: ServerError): ServerError {
  if (error.subject && error.type === "ValidationError") error.field = error.subject;
  return error;
}
