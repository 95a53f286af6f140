import type { SuggestionsAnswer } from "@core/stores/PostalCodeSuggestion";
import type { SubsidiariesAnswer, Subsidiary } from "@core/stores/Subsidiary";
import { suggestPlaces } from "@sandbox/data/places";
import { findStore, storesOf } from "@sandbox/data/stores";
import type { Family } from "./endpoints";
import { notFound } from "./failures";
import { storeRecord, storesNear } from "./storeRecord";

/** The stores, and the postal codes from which customers look for them. */
export const stores: Family = ({ v1, v2, v3 }) => {
  for (const { get } of [v1, v2]) {
    get<SubsidiariesAnswer>("/subsidiaries", ({ country }) => ({
      subsidiaries: storesOf(country).map(storeRecord),
    }));
  }

  v1.get<SubsidiariesAnswer>("/subsidiaries/near", ({ country, query }) => ({
    subsidiaries: storesNear(country, { lat: Number(query.lat), lng: Number(query.lon) }).map(storeRecord),
  }));

  v1.get<Subsidiary>("/subsidiary/:code", ({ country, params: { code = "" } }) => {
    const store = findStore(country, code);
    if (!store) throw notFound(`store ${code}`);
    return storeRecord(store);
  });

  v3.get<SuggestionsAnswer>("/postalcodes/search/:text", ({ country, params: { text = "" } }) => ({
    postalcodes: suggestPlaces(country, text).map(({ postalCode, town }) => ({
      id: postalCode,
      label: `${postalCode} ${town}`,
      value: postalCode,
    })),
  }));
};
