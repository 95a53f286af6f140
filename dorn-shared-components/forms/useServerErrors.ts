import type { Failure } from "@core/requests/outcome";
import type { ServerErrors } from "@shared/utils/reducerFactories";
import { useMemo } from "react";

/** Why a form's own request has failed, as the `error` of the form. Closing a dialog does not take it away. */
export function useServerErrors(failure: Failure | undefined): ServerErrors | undefined {
  return useMemo(() => failure && { errors: failure.errors, type: "server" }, [failure]);
}
