import { getSuggestSearchData, giveUpSearch } from "@app/actions/search/searchRequests";
import {
  clearTapaheadTerm,
  resetSearch,
  setSearchTerm,
  setTapaheadTerm,
} from "@app/actions/search/searchState";
import { ClearableInputField } from "@app/forms/ClearableInputField";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { ClearableInput } from "@core/forms/useClearableInput";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { safeEncode } from "@core/urls/safeEncode";
import { debounce } from "es-toolkit";
import { type KeyboardEvent, type SyntheticEvent, useEffect, useEffectEvent, useRef, useState } from "react";

interface SearchInputFieldProps {
  dataTrackingScope: string;
  onSearch: (term: string) => void;
}

/** Milliseconds without a key after which suggestions are asked for. */
const SUGGEST_DELAY = 500;

/** The search bar: asks for suggestions while the customer types, and hands on what is submitted. */
export function SearchInputField({ dataTrackingScope, onSearch }: SearchInputFieldProps) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const tapaheadTerm = useAppSelector(({ search }) => search.tapaheadTerm);
  const isEnterTriggered = useAppSelector(({ search }) => search.isEnterTriggered);
  const field = useRef<ClearableInput>(null);
  /** A key that leaves the text as it is asks for nothing. */
  const handledText = useRef("");
  const hasHadKey = useRef(false);
  const [debouncedSuggestSearch] = useState(() =>
    debounce((encoded: string) => dispatch(getSuggestSearchData(encoded)), SUGGEST_DELAY),
  );

  const giveUp = useLatest(() => {
    debouncedSuggestSearch.cancel();
    dispatch(giveUpSearch());
  });
  useEffect(() => () => giveUp.current(), [giveUp]);

  useEffect(() => {
    if (!tapaheadTerm || tapaheadTerm === field.current?.getValue()) return;
    field.current?.setValue(tapaheadTerm);
    dispatch(clearTapaheadTerm());
  }, [tapaheadTerm, dispatch]);

  const handleEarlyEntry = useEffectEvent(() => {
    if (isEnterTriggered) submit();
    else handleText();
  });
  // The customer may have typed, and pressed Enter, before this field was there.
  useEffect(() => handleEarlyEntry(), []);

  function reset() {
    handledText.current = "";
    giveUp.current();
    dispatch(resetSearch());
  }

  /** After every key, and after pasting and dictating, which need none. */
  function handleText() {
    const text = field.current?.getValue() ?? "";
    if (text === handledText.current) return;
    const encoded = safeEncode(text);
    if (encoded.length >= (config.get("suggestSearchMinChars") ?? 0)) {
      debouncedSuggestSearch(encoded);
      dispatch(setTapaheadTerm(text));
    } else reset();
    dispatch(setSearchTerm(text));
    handledText.current = text;
  }

  function onSearchKeyUp({ key }: KeyboardEvent) {
    if (key !== "Enter") handleText();
  }

  function handleSearchRequest(event: SyntheticEvent) {
    event.preventDefault();
    submit();
  }

  function submit() {
    const text = field.current?.getValue() ?? "";
    if (!text && !config.get("allowEmptySearch")) return;
    handledText.current = text;
    debouncedSuggestSearch.cancel();
    onSearch(text);
  }

  /** The Enter that has opened the search or taken a suggestion is let go in the field, and would leave it again. */
  function ignoreOpeningKey(event: KeyboardEvent) {
    if (event.key === "Enter" && !hasHadKey.current) event.stopPropagation();
  }

  const placeholder = locale.getMessage("search.placeholder");
  return (
    <div className="header header__search header__suggestsearch">
      <div className="toolbar">
        <form
          role="search"
          data-tracking-scope={dataTrackingScope}
          onSubmit={handleSearchRequest}
          onFocus={() => {
            hasHadKey.current = false;
          }}
          onKeyDown={() => {
            hasHadKey.current = true;
          }}
          onKeyUpCapture={ignoreOpeningKey}
        >
          <span className="search__icon" />
          <ClearableInputField
            ref={field}
            onClear={reset}
            onKeyUp={onSearchKeyUp}
            input={
              <input
                id="search"
                type="search"
                placeholder={placeholder}
                aria-label={placeholder}
                autoCapitalize="off"
                autoComplete="off"
                autoCorrect="off"
                enterKeyHint="search"
                data-tracking-scope="input"
                onInput={handleText}
                // biome-ignore lint/a11y/noAutofocus: the customer has just asked for this field
                autoFocus
              />
            }
          />
        </form>
      </div>
    </div>
  );
}
