import { showError } from "@app/actions/showError";
import { useNewRecord } from "@core/react/useNewRecord";
import type { Failure } from "@core/requests/outcome";

/** Tells each new failure once, for a screen that stays on show without its answer. */
export function useFailureDialog(failure: Failure | null | undefined) {
  useNewRecord(failure, () => failure && showError("error.title.attention", failure));
}
