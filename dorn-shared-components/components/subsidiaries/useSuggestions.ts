/*
 * Asks for postal code suggestions through the Redux store and reads them back from there,
 * limiting how often a request goes out. The timer and the waiting text live in one closure, so
 * the limit holds across renders.
 */
import { clearPostalCodeSuggestions, getPostalCodeSuggestions } from "@shared/actions/postalCode";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { useEffect, useMemo } from "react";
import { useDispatch, useSelector } from "react-redux";

const PAUSE = 1000;

/** The postal codes that fit what is typed: asked for at once, then once a second with the latest text. */
export function useSuggestions() {
  const dispatch: SharedDispatch = useDispatch();
  const suggestions = useSelector((state: SharedState) => state.sharedGeoLocation.postalCodeSuggestions);

  const operations = useMemo(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    let waitingText = "";

    function suggestFor(text: string) {
      // During the pause a text is only kept. Typing "1", "10", "101" within a second asks for "1"
      // at once and for "101" when the timer fires.
      waitingText = pause ? text : "";
      if (pause || !text) return;
      void dispatch(getPostalCodeSuggestions(text));
      pause = setTimeout(() => {
        pause = undefined;
        suggestFor(waitingText);
      }, PAUSE);
    }

    function clearSuggestions() {
      waitingText = "";
      dispatch(clearPostalCodeSuggestions());
    }

    return { suggestFor, clearSuggestions };
  }, [dispatch]);

  // On unmount this also empties the waiting text, so a timer still running asks for nothing more.
  useEffect(() => operations.clearSuggestions, [operations]);
  return { suggestions, ...operations };
}
