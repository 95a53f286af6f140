/*
 * Lets the customer search by text, by device position or with a remembered postal code. All three
 * ways start a lookup and pass its promise to follow, which drops answers that a newer search has
 * overtaken. A place in the country goes to the callbacks and into the field, while a place abroad
 * or a failure ends in a message. Clearing, typing and locating share the text and the active
 * mark.
 */
import { showError } from "@app/actions/showError";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { ClearableInputField } from "@app/forms/ClearableInputField";
import type { ClearableInput } from "@core/forms/useClearableInput";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { useLatest } from "@core/react/useLatest";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { newestRequest } from "@core/requests/newestRequest";
import type { Place, Position } from "@core/stores/Position";
import type { PostalCode } from "@core/stores/rememberedPostalCode";
import clsx from "clsx";
import { type HTMLInputTypeAttribute, useEffect, useEffectEvent, useRef, useState } from "react";
import { findDevicePlace, findTypedPlace } from "./findPlace";
import "@core/stores/postalCodeFields.css";

interface PostalCodeSearchProps {
  /** What the field starts with; it does not follow later changes. */
  postalCode?: PostalCode | null;
  /** Gets the postal code of the position that was found, never the typed text; null where there is none. */
  onPostalCodeSet: (postalCode: string | null) => void;
  /**
   * Called right after onPostalCodeSet for the same place, so a host can rely on having the code
   * first.
   */
  onPositionReceived: (position: Position, postalCode: string | null) => void;
  /**
   * Called when a search is started with an empty field, after the message has been shown.
   */
  onEmptyPostalCodeSet?: () => void;
  locationInputPlaceholderMessageCode?: string;
  locationSearchButtonMessageCode?: string;
  /** Adds the cart's texts on delivery. */
  cartMessage?: boolean;
  /** Searches at once for the postal code that it starts with. */
  callImmediately?: boolean;
  inputType?: HTMLInputTypeAttribute;
  dataTrackingScope?: string;
}

/** Turns a typed postal code or place, or where the device is, into a position in the shop's country. */
export function PostalCodeSearch(props: PostalCodeSearchProps) {
  const {
    locationInputPlaceholderMessageCode = "form.placeholder.postalCodeOrPlace",
    locationSearchButtonMessageCode = "form.button.searchLocation",
    cartMessage = false,
    callImmediately = true,
    inputType = "text",
  } = props;
  const { config, locale } = useAppContext();
  const [text, setText] = useState(String(props.postalCode ?? ""));
  const [active, setActive] = useState(false);
  // Kept in state so that all renderings share one record of which search is the newest.
  const [searches] = useState(newestRequest);
  const field = useRef<ClearableInput>(null);
  // A search outlives renderings, so its answer reads the callbacks from here instead of from the
  // properties it began with.
  const screen = useLatest(props);

  const isServerMarkup = useServerMarkup();
  // As an effect event it reads the current text and properties without making the effect run
  // again at each key press.
  const searchAtStart = useEffectEvent(() => {
    // Remembered codes may be numbers: 8010 becomes "8010" and can then be compared with the text.
    // With "Lin" already typed, the remembered code is given up.
    const remembered = String(props.postalCode ?? "");
    // A server's page gets it after the first drawing, when the customer may have typed already.
    if (!remembered || (text && text !== remembered)) return;
    setText(remembered);
    if (callImmediately) void follow(findTypedPlace(config, remembered), remembered);
  });
  // Runs at the start and once more when the server's markup has been taken over. The cleanup
  // cancels a running search, so no answer reaches a screen that has gone.
  useEffect(() => {
    if (!isServerMarkup) searchAtStart();
    return searches.cancel;
  }, [searches, isServerMarkup]);

  // The button is disabled while the field is empty, so the empty case comes from the Enter key.
  // It cancels first, or an earlier search could still report a place after the message.
  function searchByText() {
    if (text) return void follow(findTypedPlace(config, text), text);
    searches.cancel();
    showError(null, locale.getMessage("error.message.missingPostalCode"));
    props.onEmptyPostalCodeSet?.();
  }

  // The mark stays on after the answer, even a failed one, until the field is cleared.
  function searchByPosition() {
    setActive(true);
    void follow(findDevicePlace(config), text);
  }

  // Each call becomes the newest search at once, before it waits. Both the answer and the error
  // are checked against that, so if "Linz" is searched while "8010" is pending, the late result
  // for "8010" brings neither place nor message.
  async function follow(search: Promise<Place | "abroad">, textAtStart: string) {
    const isNewest = searches.start();
    try {
      const place = await search;
      if (!isNewest()) return;
      if (place === "abroad") showError(null, locale.getMessage("error.message.wrongPostalCode"));
      else handOver(place, textAtStart);
    } catch {
      if (isNewest())
        showError("error.title.attention", locale.getMessage("error.message.positionUnavailable"));
    }
  }

  // The host hears of the place even if the field keeps its text. If the search began with "Graz"
  // and the field still says so, it changes to "8010"; if it now says "Linz", it stays. A place
  // without a postal code empties the field.
  function handOver({ position, postalCode }: Place, textAtStart: string) {
    screen.current.onPostalCodeSet(postalCode);
    // What the customer has typed in the meantime stays.
    if (field.current?.getValue() === textAtStart) setText(field.current.setValue(postalCode ?? ""));
    screen.current.onPositionReceived(position, postalCode);
  }

  function clear() {
    setText("");
    setActive(false);
  }

  const placeholder = locale.getMessage(locationInputPlaceholderMessageCode);
  return (
    <div className="location-search" data-tracking-scope={props.dataTrackingScope}>
      {cartMessage && (
        <Message tagName="p" className="cart__deliverycheck" code="cart.deliveryDetermine.title" />
      )}
      <div className="location-search__container">
        <div className="location-search__container--flex">
          <div className="field-container location-search__input">
            <ClearableInputField
              ref={field}
              onClear={clear}
              onKeyUp={({ key }) => key === "Enter" && searchByText()}
              input={
                <input
                  type={inputType}
                  placeholder={placeholder}
                  aria-label={placeholder}
                  autoComplete="postal-code"
                  enterKeyHint="search"
                  value={text}
                  onChange={({ target }) => setText(target.value)}
                  data-tracking-scope="inputPostalCode"
                />
              }
            />
          </div>
          <a
            className={clsx("location-search__field", active && "active")}
            data-tracking-scope="geoLookup"
            {...pressable(searchByPosition, locale.getMessage("schnaeppchen.closetobutton"))}
          />
        </div>
        <Button
          useATag={false}
          text={locationSearchButtonMessageCode}
          className={clsx(
            "btn location-search__btn",
            !text && "btn--disabled",
            !config.isVok && "btn--tertiary",
          )}
          disabled={!text}
          dataTrackingScope="triggerPostalCodeSearch"
          onClick={searchByText}
        />
      </div>
      {cartMessage && <Message tagName="div" className="cart__deliverymessage" code="cart.location" />}
    </div>
  );
}
