import type { AppRequest } from "@app/actions/requests";
import { isDrawnByServer } from "@core/environment";
import { useLastValue } from "@core/react/useLastValue";
import type { Failure } from "@core/requests/outcome";
import { useLoad } from "@core/requests/useLoad";
import { useState } from "react";

/**
 * What a screen shows: the answer that its slice has kept, or else that of its own request. Neither another
 * screen's late answer nor its failure takes it away.
 */
export function useKeptAnswer<Answer>(
  kept: Answer | null | undefined,
  sliceError: Failure | null,
  request: AppRequest<Answer>,
) {
  const lastKept = useLastValue(kept ?? undefined);
  const outcome = useLoad(!lastKept && request);
  const [isServed] = useState(isDrawnByServer);
  // The server's error page stays until the browser has more luck. Any other error is an old one.
  const [serverFailure] = useState(isServed && sliceError);

  const answer = lastKept ?? outcome.answer;
  const failure = !answer && (outcome.failure ?? serverFailure);
  return {
    answer,
    failure,
    loading: !answer && !failure,
    /** Not kept from an earlier visit. */
    isNew: outcome.state === "done" || (isServed && answer !== undefined),
  };
}
