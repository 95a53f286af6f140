/*
 * Draws one store as a row that can be tapped. An entry is either a bare store or a store wrapped
 * with its availability, and storeOf brings both to the same form before drawing. Availability
 * adds a coloured mark and tracking data. Taps anywhere in the row end in one handler, which
 * reports the store's code unless a link was hit.
 */
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { streetLine } from "@core/stores/addressTexts";
import type { Subsidiary, SubsidiaryAvailability } from "@core/stores/Subsidiary";
import clsx from "clsx";
import type { MouseEvent } from "react";

export type ShopEntry = Subsidiary | SubsidiaryAvailability;

interface ShopListEntryProps {
  shopListEntry: ShopEntry;
  onEntrySelected: (storeCode: string) => void;
}

/**
 * Both tables need a key for each availability value. For "orange" the row gets the class
 * "partial-available", and the mark is read out with the message
 * "shared.product.availability.low".
 */
const availabilityClasses = { green: "available", orange: "partial-available", red: "no-availability" };
const availabilityLevels = { green: "high", orange: "low", red: "none" };

export function ShopListEntry({ shopListEntry: entry, onEntrySelected }: ShopListEntryProps) {
  const { config, locale } = useAppContext();
  const { code, name, type, address, location, distance } = storeOf(entry);
  // Undefined for a bare store, which then gets neither the mark nor the stock tracking.
  const availability = "availability" in entry ? entry.availability : undefined;

  // Handles clicks for the whole row. The name is a button without a handler of its own: pressing
  // it by keyboard makes a click that bubbles up to here.
  function select(event: MouseEvent) {
    // The phone number dials.
    if (event.target instanceof Element && event.target.closest("a")) return;
    event.preventDefault();
    onEntrySelected(code);
  }

  // A store without a type counts as "STORE", so its message is "subsidiary.type.store". The
  // distance is tested by its type, because 0 is a valid distance and must still be drawn as "0
  // km".
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard presses the store's name
    <li
      className={clsx("shoplist__shop", availability && availabilityClasses[availability])}
      data-tracking-scope={entry.restType ?? "Subsidiary"}
      data-tracking-code={code}
      onClick={select}
    >
      {availability && (
        <span
          className="shop__availability"
          role="img"
          aria-label={locale.getMessage(`shared.product.availability.${availabilityLevels[availability]}`)}
        />
      )}
      <div className="shop__data">
        <h4
          className="shop__name"
          data-tracking-scope={availability && "stockStatus"}
          data-tracking-code={availability}
        >
          <button type="button">{name}</button>
        </h4>
        <p className="shop__type">
          {config.isVok ? (
            <Message code={`subsidiary.type.${(type ?? "STORE").toLowerCase()}`} />
          ) : (
            <>
              <Message code="subsidiary.list.phone" />{" "}
              <a href={`tel:${address?.phone1 ?? ""}`}>{address?.phone1}</a>
            </>
          )}
        </p>
        <div className="shop__address">
          <p>{streetLine(address)}</p>
          <p>
            {address?.postalcode} {address?.town}
          </p>
        </div>
        {location && (
          <div className="shop__exhibited" data-tracking-scope="shown" data-tracking-code={location}>
            <Message code="availability.exhibited" />
            {location}
          </div>
        )}
      </div>
      {typeof distance === "number" && (
        <div className="shop__distance" data-tracking-scope="distance" data-tracking-code={distance}>
          {distance} km
        </div>
      )}
    </li>
  );
}

/**
 * Tells the two forms apart by the presence of the "subsidiary" key, so a bare store must never
 * carry a key of that name. The list also uses it to get the code that serves as the row's React
 * key, which should therefore be unique within a list.
 */
export function storeOf(entry: ShopEntry): Subsidiary {
  return "subsidiary" in entry ? entry.subsidiary : entry;
}
