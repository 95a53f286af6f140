import { currentVisit } from "@core/history/currentVisit";
import { useLatest } from "@core/react/useLatest";
import { useCallback, useRef, useState } from "react";
import type { RequestThunk } from "./createRequests";
import type { Outcome } from "./outcome";
import { idle, loading, outdated, type Progress, useFollow } from "./useLoad";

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
 * page is told of the end by the request itself, so for the screen it is outdated. `keepsLast` is for what is set anew,
 * such as a password, by an action that names its `entry`: another one, which the keyboard can send from under the
 * indicator, follows the first, and the screen goes on with its end.
 */
export function useSubmit<Values extends unknown[], State, Answer>(
  action: (...values: Values) => RequestThunk<State, Answer>,
  { keepsLast = false } = {},
) {
  const { run, outcome, isRunning } = useRequest(action);
  const sending = useRef<{ entry: string }>(undefined);

  const submit = useCallback(
    async (...values: Values): Promise<Outcome<Answer>> => {
      const own = { entry: keepsLast ? JSON.stringify(values) : "any" };
      if (sending.current?.entry === own.entry) return outdated;
      sending.current = own;
      const visit = currentVisit();
      const ended = await run(...values);
      if (sending.current === own) sending.current = undefined;
      return visit === currentVisit() ? ended : outdated;
    },
    [run, keepsLast],
  );

  return { submit, outcome, isRunning };
}
