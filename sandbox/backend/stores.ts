/*
 * Answers where a country's stores are and which postal codes match a typed text. The store routes
 * look up stores by country, then pass each through recordFor, which fixes isApp first and so fits
 * straight into map. The postal code route takes its data from the places instead and needs no
 * store.
 */
import type { SuggestionsAnswer } from "@core/stores/PostalCodeSuggestion";
import type { SubsidiariesAnswer, Subsidiary } from "@core/stores/Subsidiary";
import { suggestPlaces } from "@sandbox/data/places";
import { findStore, type Store, storesOf } from "@sandbox/data/stores";
import type { Family } from "./endpoints";
import { notFound } from "./failures";
import { storeRecord, storesNear } from "./storeRecord";

/** The stores, and the postal codes from which customers look for them. */
export const stores: Family = ({ v1, v2, v3 }) => {
  for (const { get } of [v1, v2]) {
    get<SubsidiariesAnswer>("/subsidiaries", ({ country, isApp }) => ({
      subsidiaries: storesOf(country).map(recordFor(isApp)),
    }));
  }

  // The address says lon where the lookup wants lng, and Number turns the text of both into
  // coordinates.
  v1.get<SubsidiariesAnswer>("/subsidiaries/near", ({ country, query, isApp }) => ({
    subsidiaries: storesNear(country, { lat: Number(query.lat), lng: Number(query.lon) }).map(
      recordFor(isApp),
    ),
  }));

  v1.get<Subsidiary>("/subsidiary/:code", ({ country, isApp, params: { code = "" } }) => {
    const store = findStore(country, code);
    // Throwing ends the request here, so recordFor gets a store that exists.
    if (!store) throw notFound(`store ${code}`);
    return recordFor(isApp)(store);
  });

  // A place with the code 01067 in Dresden gets the label "01067 Dresden", while id and value are
  // both "01067".
  v3.get<SuggestionsAnswer>("/postalcodes/search/:text", ({ country, params: { text = "" } }) => ({
    postalcodes: suggestPlaces(country, text).map(({ postalCode, town }) => ({
      id: postalCode,
      label: `${postalCode} ${town}`,
      value: postalCode,
    })),
  }));
};

/** Only the app can book advice. */
const recordFor = (isApp: boolean) => (store: Store) =>
  storeRecord(isApp ? store : { ...store, appointmentGroup: undefined });
