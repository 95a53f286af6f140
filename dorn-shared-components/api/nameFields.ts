import type { ServerError } from "@core/transport/types";
import { valueAt } from "@core/values/valueAt";

/** For `.catch`: the newest interface calls the field of an error its `subject`, but forms look for `field`. */
export function nameFields(failure: unknown): never {
  const errors = valueAt(failure, "errors");
  if (typeof failure !== "object" || !Array.isArray(errors)) throw failure;
  throw {
    ...failure,
    errors: errors.map((error: ServerError) => (error.subject ? { ...error, field: error.subject } : error)),
  };
}
