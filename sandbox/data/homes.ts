/*
 * Makes up a private and a business address for each country from one row of facts. `officeIn`
 * starts from `homeIn` and replaces what differs, so both share town, postal code, floor and
 * telephone. Each call returns a new object without a person's name, which the caller has to add.
 */
import type { CountryCode } from "./countries";

/**
 * Postal codes are text because a number would lose the leading zero of "01067" and could not hold
 * the space in "111 20".
 */
type Row = [street: string, officeStreet: string, postalcode: string, town: string, phone: string];

/** The postal codes are among the places that the maps know. */
const rows: Record<CountryCode, Row> = {
  at: ["Gartengasse", "Werkstattweg", "1050", "Wien", "+4315550112"],
  ch: ["Seestrasse", "Ateliergasse", "8002", "Zürich", "+41445550108"],
  cz: ["Zahradní", "Dílenská", "11000", "Praha", "+420255501120"],
  de: ["Elbweg", "Werkstraße", "01067", "Dresden", "+493515550105"],
  hr: ["Vrtna ulica", "Obrtnička ulica", "10000", "Zagreb", "+38515550112"],
  hu: ["Kert utca", "Műhely utca", "1051", "Budapest", "+3615550112"],
  se: ["Trädgårdsgatan", "Verkstadsvägen", "111 20", "Stockholm", "+4685550112"],
  si: ["Vrtna ulica", "Obrtna cesta", "1000", "Ljubljana", "+38615550112"],
  sk: ["Záhradná", "Dielenská", "81101", "Bratislava", "+421255501120"],
};

/**
 * Countries that are missing here get "UID" in `officeIn`, as "at" does.
 */
const taxNumberTypes: Partial<Record<CountryCode, string>> = { cz: "IC", sk: "ICO", hr: "OIB", hu: "OIB" };

export function homeIn(country: CountryCode) {
  // The gap skips the street of the office; the order must match that of `Row`.
  const [street, , postalcode, town, phone1] = rows[country];
  return {
    street,
    streetNumber: "5",
    floor: "2",
    lift: false,
    postalcode,
    town,
    country: country.toUpperCase(),
    phone1,
  };
}

export function officeIn(country: CountryCode) {
  // The spread has to come first, because later properties win: for "at", "Gartengasse" 5 becomes
  // "Werkstattweg" 18.
  return {
    ...homeIn(country),
    street: rows[country][1],
    streetNumber: "18",
    lift: true,
    company: "Atelier Muster",
    salesTaxNumbers: [{ type: taxNumberTypes[country] ?? "UID", number: "123456789" }],
  };
}
