/*
 * Turns a typed place, a chosen suggestion, the device's position or an event of the page into one
 * postal code for the host. Searches by text and by position run through `follow`, which waits for
 * the answer and then either hands over a code or shows an error; a chosen suggestion goes to
 * `handOver` directly. The text lives twice, in the autocomplete field and in this component's
 * state, and `handOver` sets both. As a lookup takes time, the code after it reads props and text
 * through `latest` and not from the render that started it.
 */
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { useLatest } from "@core/react/useLatest";
import { useRequest } from "@core/requests/hooks";
import type { Place, Position } from "@core/stores/Position";
import { clearErrors, showErrors, showFilteredErrors } from "@shared/actions/errors";
import { getByCurrentLocation, getLocationByValue } from "@shared/actions/geolocation";
import { setPostalCode } from "@shared/actions/postalCode";
import type { SharedRequest } from "@shared/actions/requests";
import { type AutoComplete, AutoCompleteField } from "@shared/components/form/AutoCompleteField";
import { Button } from "@shared/components/link/Button";
import type { ListedError } from "@shared/reducers/errors";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { useSuggestions } from "./useSuggestions";
import "@core/stores/postalCodeFields.css";

interface PostalCodeSearchProps {
  /** Without it the field neither remembers nor hands over a postal code. */
  onPostalCodeSearch?: (postalCode: string) => void;
  /**
   * Called just before the postal code is handed over, and not for a chosen suggestion, which
   * brings no position.
   */
  onPositionReceived?: (position: Position) => void;
  /** Searches for a remembered postal code as soon as it holds; the host has loaded the maps service by then. */
  callImmediately?: boolean;
  trackingScope?: string;
}

/** Scripts of the page start a search with this event on the body. */
const SEARCH_EVENT = "sharedAvailabilitySearch";

/** Ends with one postal code: a suggested one, that of a typed place, or that of the device's position. */
export const PostalCodeSearch = ClassNamePrefix(function PostalCodeSearch(props: PostalCodeSearchProps) {
  const { callImmediately = true, trackingScope } = props;
  const { locale } = useAppContext();
  const dispatch: SharedDispatch = useDispatch();
  // Becomes a string, with "" for nothing remembered, so that it can be compared with the typed
  // text.
  const remembered = useSelector(({ sharedPostalCode }: SharedState) => String(sharedPostalCode ?? ""));
  const { suggestions, suggestFor, clearSuggestions } = useSuggestions();
  const geoLocationLoading = useSelector(({ sharedGeoLocation }: SharedState) => sharedGeoLocation.loading);
  // Both kinds of lookup share this one request, whose outcome can come back as outdated.
  const { run } = useRequest((lookup: SharedRequest<Place>) => lookup);
  const [text, setText] = useState(remembered);
  // Marks the position link as active. It outlasts the lookup and ends with the next text search
  // or choice.
  const [usingLocation, setUsingLocation] = useState(false);
  const field = useRef<AutoComplete>(null);
  const latest = useLatest({ ...props, text });

  // An effect event sees the current text without being a dependency, so typing does not set off
  // the search. If 8010 is remembered but the customer has already typed "Li" when
  // `callImmediately` turns true, nothing is searched.
  const searchRemembered = useEffectEvent(() => {
    if (text && text === remembered) void follow(getLocationByValue(text), text, { isAskedFor: false });
  });
  useEffect(() => {
    if (callImmediately) searchRemembered();
  }, [callImmediately]);

  const onPageEvent = useEffectEvent((event: Event) => {
    // Other kinds of events give false and a missing detail gives undefined; neither is a string,
    // so both end here.
    const zip: unknown = event instanceof CustomEvent && event.detail?.zip;
    if (typeof zip !== "string") return;
    setText(zip);
    // Takes `zip` itself, because `text` still has its old value until the next render.
    searchByText(zip);
  });
  // Registered once per mount; the effect event still sees the loading state of the latest render.
  useEffect(() => {
    const listener = (event: Event) => onPageEvent(event);
    document.body.addEventListener(SEARCH_EVENT, listener);
    return () => document.body.removeEventListener(SEARCH_EVENT, listener);
  }, []);

  function searchByText(searched: string) {
    // The disabled button covers the same two cases, but the field's own search and the page's
    // event come here without it.
    if (!searched || geoLocationLoading) return;
    setUsingLocation(false);
    void follow(getLocationByValue(searched), searched);
  }

  function searchByPosition() {
    setUsingLocation(true);
    // The text is not searched for here; it serves `follow` as the mark of what stood in the field
    // at the start.
    void follow(getByCurrentLocation(), text);
  }

  function choose(postalCode: string) {
    setUsingLocation(false);
    dispatch(clearErrors());
    handOver(postalCode);
  }

  // Clears old errors, waits, then takes one of three ways: a postal code is handed over, a
  // failure without a displayable error gets the general message, and the rest goes to the
  // filtered errors. A search that nobody asked for skips the general message.
  async function follow(lookup: SharedRequest<Place>, textAtStart: string, { isAskedFor = true } = {}) {
    dispatch(clearErrors());
    const outcome = await run(lookup);
    // An overtaken lookup must neither replace the newer code nor show its error.
    if (outcome.state === "outdated") return;

    const { answer, failure } = outcome;
    const errors: ListedError[] = failure?.errors ?? [];
    if (answer?.postalCode) {
      latest.current.onPositionReceived?.(answer.position);
      // If "Graz" was searched and still stands there, 8010 replaces it. If the customer has typed
      // "Li" meanwhile, "Li" stays and the host still gets 8010.
      handOver(answer.postalCode, { keepsText: latest.current.text !== textAtStart });
    } else if (isAskedFor && !errors.some(({ display }) => display)) {
      dispatch(showErrors({ errors: [{ messageKey: "error.message.positionUnavailable" }] }));
    } else dispatch(showFilteredErrors(errors));
  }

  /** `keepsText` leaves what the customer has typed while the lookup ran. */
  function handOver(postalCode: string, { keepsText = false } = {}) {
    const { onPostalCodeSearch } = latest.current;
    if (!postalCode || !onPostalCodeSearch) return;
    if (!keepsText) {
      clearSuggestions();
      // The field takes its default value at the start, so a later code has to be pushed into it;
      // `setText` keeps the copy here in step.
      field.current?.updateValue(postalCode);
      setText(postalCode);
    }
    // Dispatched before the host is told. The remembered code changes with it, but the starting
    // effect depends on `callImmediately` alone and does not search again.
    dispatch(setPostalCode(postalCode));
    onPostalCodeSearch(postalCode);
  }

  const isDisabled = !text || geoLocationLoading;
  return (
    <div className="postalcode-search" data-tracking-scope={trackingScope}>
      <div className="postalcode-search-wrapper">
        <div className="geo-input-wrapper">
          <AutoCompleteField
            ref={field}
            className="field"
            defaultValue={remembered}
            suggestions={suggestions}
            trackingScope="inputPostalCode"
            onChange={(_event, typed) => {
              setText(typed);
              suggestFor(typed);
            }}
            onClear={clearSuggestions}
            onSelect={(_event, { value }) => choose(value)}
            onSearch={() => searchByText(text)}
          />
          <a
            className={clsx("geo-lookup m-5", usingLocation && "-active")}
            {...pressable(searchByPosition, locale.getMessage("schnaeppchen.closetobutton"))}
          />
        </div>
        <div className="_p-s0_5-md-down">
          <Button
            type="button"
            code="shared.geolocation.search.button"
            className={clsx("geo-search-button button", isDisabled ? "-disabled" : "-outlined", "col")}
            disabled={isDisabled}
            trackingScope="submit"
            onClick={() => searchByText(text)}
          />
        </div>
      </div>
    </div>
  );
});
