import { createError, createReducerError, type ErrorFields } from "./errorUtils";

/** Ends a request with one error of the package's own, in the form in which its slices keep them. */
export function failWith(fields: ErrorFields): never {
  throw { errors: [createReducerError(createError(fields))] };
}
