/*
 * Wraps useSubmit for forms, so that a caller gives only the request and what follows it. The
 * outcome leads to onDone or onFailed.
 */
import type { AppRequest } from "@app/actions/requests";
import { useSubmit } from "@core/requests/hooks";
import type { Failure } from "@core/requests/outcome";
import { useIsCurrent } from "@core/router/useIsCurrent";

interface Sending<Values> {
  request: (values: Values) => AppRequest;
  onDone: () => void;
  onFailed?: (failure: Failure) => void;
  keepsLast?: boolean;
}

/** Sends a form once and goes on from there, unless the customer has gone elsewhere meanwhile. */
export function useSending<Values>({ request, onDone, onFailed, keepsLast }: Sending<Values>) {
  const isCurrent = useIsCurrent();
  const { submit, isRunning } = useSubmit(request, { keepsLast });

  async function send(values: Values) {
    const outcome = await submit(values);
    // Asked after the await, since the customer can move on while the request runs; otherwise a
    // late answer would still trigger the callbacks of a screen they have left.
    if (!isCurrent()) return;
    if (outcome.state === "done") onDone();
    // Without onFailed a failure ends here unseen by the caller.
    if (outcome.state === "failed") onFailed?.(outcome.failure);
  }

  return { send, isRunning };
}
