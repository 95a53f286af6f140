import { useCallback, useEffect, useRef, useState } from "react";
import { newestRequest } from "./newestRequest";

export type RequestOutcome<Result> =
  | { state: "idle" | "loading"; result?: undefined; error?: undefined }
  | { state: "done"; result: Result; error?: undefined }
  | { state: "failed"; result?: undefined; error: unknown };

/**
 * Follows the one request that a screen has asked for: loading, then done or failed, never an indicator
 * that turns for ever. A newer run replaces an older one; a second press while one runs is `isRunning`.
 */
export function useRequestOutcome<Result>() {
  const [outcome, setOutcome] = useState<RequestOutcome<Result>>({ state: "idle" });
  const requests = useRef(newestRequest()).current;

  useEffect(() => () => requests.cancel(), [requests]);

  const run = useCallback(
    async (request: Promise<Result>) => {
      const isNewest = requests.start();
      setOutcome({ state: "loading" });
      try {
        const result = await request;
        if (isNewest()) setOutcome({ state: "done", result });
      } catch (error) {
        if (isNewest()) setOutcome({ state: "failed", error });
      }
    },
    [requests],
  );

  return { outcome, run, isRunning: outcome.state === "loading" };
}
