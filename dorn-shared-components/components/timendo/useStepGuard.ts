import type { EnhancedHistory } from "@core/history/types";
import { useRouter } from "@core/router/RouterContext";
import { resetArea, resetDate, resetStore, resetTime } from "@shared/actions/timendo/choices";
import type { SharedDispatch, SharedThunk } from "@shared/reducers/reducers";
import type { TimendoState } from "@shared/reducers/timendoReducer";
import { useLayoutEffect, useRef, useState } from "react";
import { useDispatch } from "react-redux";
import { checkStepAvailable, readStepPath, type Step, stepPath } from "./steps";

/** Whoever comes to a step answers its question anew. */
const resets: Partial<Record<Step, () => SharedThunk>> = {
  area: resetArea,
  store: resetStore,
  date: resetDate,
  time: resetTime,
};

/** Runs once, on arrival, and tells whether the path's step may be drawn. */
export function useStepGuard(timendo: TimendoState): boolean {
  const dispatch: SharedDispatch = useDispatch();
  const { history, location } = useRouter();
  const { entryPath, step } = readStepPath(location.pathname);
  // The steps of an earlier visit are closed: the choices are those of this one.
  const isOfThisVisit = entryPath === timendo.entryPoint;
  const [way] = useState(() => step && (isOfThisVisit ? checkStepAvailable(step, timendo) : "back"));
  const hasRun = useRef(false);

  useLayoutEffect(() => {
    if (!step || hasRun.current) return;
    hasRun.current = true;
    const reset = resets[step];
    if (reset) dispatch(reset());

    const end = stepPath(entryPath, step === "contact" ? "confirmation" : "cancelled");
    // Whoever had left the wizard before the answer came finds another page ahead, not the end; who has gone back to
    // the calendar and chosen again finds none.
    const comesFromElsewhere = history.getLastAction() !== "pop" || history.getPreviousPath() !== end;
    if (way === "forward" && comesFromElsewhere) history.replace(end);
    else if (way === "forward") history.forward();
    else if (way && history.hasEarlierPage()) goBackOnce(history);
    else if (way) history.replace(entryPath);
  });

  return way !== "back";
}

let isGoingBack = false;

/** The way back takes a moment. A page that is drawn anew in it, as at the end of a login, must not go back again. */
function goBackOnce(history: EnhancedHistory) {
  if (isGoingBack) return;
  isGoingBack = true;
  const stopListening = history.listen(() => {
    stopListening();
    isGoingBack = false;
  });
  history.back();
}
