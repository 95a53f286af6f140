import { currentVisit } from "@core/history/currentVisit";
import { useLatest } from "@core/react/useLatest";
import { useCallback, useRef, useState } from "react";
import type { RequestThunk } from "./createRequests";
import type { Outcome } from "./outcome";
import { idle, loading, outdated, type Progress, useFollow } from "./useLoad";

// All that the first page needs of these.
export { type Progress, useLoad } from "./useLoad";

/**
 * A read that the customer starts, such as a search; the newest counts. `run` takes the action's arguments and
 * resolves with the outcome, which is outdated when the screen has gone meanwhile.
 */
export function useRequest<Values extends unknown[], State, Answer>(
  action: (...values: Values) => RequestThunk<State, Answer>,
) {
  const follow = useFollow<State>();
  const latestAction = useLatest(action);
  const [outcome, setOutcome] = useState<Progress<Answer>>(idle);

  const run = useCallback(
    (...values: Values) => {
      setOutcome(loading);
      return follow(latestAction.current(...values), setOutcome);
    },
    [follow, latestAction],
  );

  return { run, outcome, isRunning: outcome.state === "loading" };
}

/**
 * The same for what the customer sends: a second press while the first runs does nothing. Who has gone to another
 * page is told of the end by the request itself, so for the screen it is outdated.
 */
export function useSubmit<Values extends unknown[], State, Answer>(
  action: (...values: Values) => RequestThunk<State, Answer>,
) {
  const { run, outcome, isRunning } = useRequest(action);
  const isSending = useRef(false);

  const submit = useCallback(
    async (...values: Values): Promise<Outcome<Answer>> => {
      if (isSending.current) return outdated;
      isSending.current = true;
      const visit = currentVisit();
      const ended = await run(...values);
      isSending.current = false;
      return visit === currentVisit() ? ended : outdated;
    },
    [run],
  );

  return { submit, outcome, isRunning };
}
