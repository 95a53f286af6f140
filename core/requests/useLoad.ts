import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import type { Dispatch } from "@core/store/action";
import { useCallback, useEffect, useMemo, useState } from "react";
import { useDispatch } from "react-redux";
import type { RequestThunk } from "./createRequests";
import { newestRequest } from "./newestRequest";
import { type Outcome, readableFailure } from "./outcome";

/** What a screen knows of its own request. */
export type Progress<Answer = unknown> =
  Outcome<Answer> | { state: "idle" | "loading"; answer?: undefined; failure?: undefined };

export const idle: Progress<never> = { state: "idle" };
export const loading: Progress<never> = { state: "loading" };
export const outdated: Outcome<never> = { state: "outdated" };

/**
 * Loads when the screen is shown, and again when the key changes. Without a request at that moment, because the
 * store has what the screen needs, it stays idle: `useLoad(!product && getProduct(code), code)`.
 */
export function useLoad<State, Answer>(
  request: RequestThunk<State, Answer> | false | undefined,
  key?: unknown,
): Progress<Answer> {
  const follow = useFollow<State>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: every drawing makes a new thunk; the key tells them apart
  const wanted = useMemo(() => request, [key]);
  const [ended, setEnded] = useState<{ request: unknown; outcome: Outcome<Answer> }>();

  useEffect(() => {
    if (wanted) void follow(wanted, (outcome) => setEnded({ request: wanted, outcome }));
  }, [wanted, follow]);

  if (!wanted) return idle;
  return ended?.request === wanted ? ended.outcome : loading;
}

/** Dispatches requests, and reports the end of the newest while the screen is there. */
export function useFollow<State>() {
  const dispatch: Dispatch<State> = useDispatch();
  const locale = useLatest(useAppContext().locale);
  const [requests] = useState(newestRequest);
  useEffect(() => requests.cancel, [requests]);

  return useCallback(
    async <Answer>(request: RequestThunk<State, Answer>, report: (outcome: Outcome<Answer>) => void) => {
      const isNewest = requests.start();
      let outcome: Outcome<Answer>;
      try {
        outcome = await dispatch(request);
      } catch (fault) {
        // A fault of the shop itself must not leave an indicator turning.
        console.error(fault);
        outcome = { state: "failed", failure: readableFailure(fault, locale.current) };
      }
      if (!isNewest()) return outdated;
      report(outcome);
      return outcome;
    },
    [dispatch, locale, requests],
  );
}
