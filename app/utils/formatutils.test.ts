/*
 * Checks how prices, numbers, dates and numbered texts are written. Prices use the real formats
 * from the country tables, so a change there shows up here. The date tests switch the device's
 * time zone and expect Vienna time regardless, with moments chosen close to a change of day or of
 * clock.
 */
import { extendLocale } from "@core/locale/extendLocale";
import type { Locale } from "@core/locale/locale";
import { setTimeZone } from "@core/testing/setTimeZone";
import { testConfig } from "@core/testing/testConfig";
import { countries } from "@www/tables/countries";
import { describe, expect, it } from "vitest";
import { formatDate } from "./dateutils";
import { formatNumber, formatPrice, formatString, getSignedValue } from "./formatutils";
import { formatOrderStatusProposalDate } from "./orderStatusTexts";

const configOf = (country: "at" | "ch" | "se" | "hr" | "cz" | "si" | "hu") =>
  testConfig({ priceFormat: countries[country].priceFormat });
const at = configOf("at");

const locale: Locale = extendLocale({
  messages: { "mobile.orderstatus.deliveryAppointment.time.slot": "{0} bis {1}" },
});

describe("a price", () => {
  // A whole amount gets the country's sign for no fraction, or zeros in Croatia. 12.999 rounds to
  // 13 but was not whole, so it keeps "00" in place of the dash. Text that is no number, null and
  // undefined are written as 0.
  it.each([
    ["at", 1299, "€ 1.299,-"],
    ["at", 1299.5, "€ 1.299,50"],
    ["at", -100, "€ -100,-"],
    ["at", 12.999, "€ 13,00"],
    ["at", "49.9", "€ 49,90"],
    ["at", "gratis", "€ 0,-"],
    ["at", undefined, "€ 0,-"],
    ["ch", 1299, "CHF 1’299.-"],
    ["ch", 1234567.891, "CHF 1’234’567.89"],
    ["se", 1299, "1.299:-"],
    ["hr", 1299, "1.299,00 kn"],
    ["hr", null, "0,00 kn"],
    ["cz", 0.99, "0,99 Kč"],
    ["si", 1234567.891, "1.234.567,89 €"],
    ["hu", 1299, "1.299,- Ft"],
  ] as const)("in %s of %s is %s", (country, value, text) => {
    expect(formatPrice(configOf(country), value)).toBe(text);
  });

  it("comes raw or without a fraction on request", () => {
    // Raw keeps the number's own decimal point and adds only the currency.
    expect(formatPrice(at, 12.5, true)).toBe("€ 12.5");
    expect(formatPrice(at, undefined, true)).toBe("€ 0");
    expect(formatPrice(at, 1299, false, true)).toBe("€ 1.299");
    expect(formatPrice(configOf("ch"), 1299, false, true)).toBe("CHF 1’299");
  });
});

// A comma in a text is read as the decimal sign. Dropping the zero fraction returns the whole
// number before grouping, hence "1234" without a separator. An empty text is no number, and not 0.
it.each([
  [1234.5, undefined, undefined, "1.234,50"],
  [1234.5, 1, undefined, "1.234,5"],
  ["3,75", undefined, undefined, "3,75"],
  [1234, 2, true, "1234"],
  ["viel", undefined, undefined, null],
  ["", undefined, undefined, null],
])("writes the number %s with %s digits as it is read", (value, digits, dropZeroFraction, text) => {
  expect(formatNumber(at, value, digits, dropZeroFraction)).toBe(text);
});

it("gives an amount a sign of its own", () => {
  // The amount's own sign is discarded first, so -15 with the default sign becomes 15.
  expect([getSignedValue(15, -1), getSignedValue(-15), getSignedValue("x")]).toEqual([-15, 15, null]);
});

describe("a moment", () => {
  it.each(["America/New_York", "Europe/Vienna", "Asia/Tokyo"])(
    "shows in Vienna time on a device in %s",
    (device) => {
      setTimeZone(device);
      // In winter Vienna is one hour ahead of UTC, so 23:30 is already 00:30 on the next day.
      expect(formatDate(locale, "2020-02-26T23:30:00Z")).toBe("27.02.2020");
      // In summer it is two hours ahead: 22:30 on the first of July becomes 00:30 on the second.
      expect(formatDate(locale, new Date("2020-07-01T22:30:00Z"), "ddd, D. MMMM Y HH:mm:ss")).toBe(
        "Do, 2. Juli 2020 00:30:00",
      );
      // At this very moment the clocks go forward, from 02:00 to 03:00.
      expect(formatDate(locale, Date.UTC(2020, 2, 29, 1), "dddd, D.M.YY HH:mm, MMM")).toBe(
        "Sonntag, 29.3.20 03:00, März",
      );
    },
  );

  it("names a delivery slot", () => {
    const slot = { startDate: "2024-03-12T07:00:00Z", endDate: "2024-03-12T11:00:00Z" };
    // The times go into the two places of the message set up above; 07:00 and 11:00 UTC are 08:00
    // and 12:00 in March before the change of clocks.
    expect(formatOrderStatusProposalDate(locale, slot)).toBe("Di., 12.03.2024 08:00 bis 12:00");
  });

  it("that is none shows nothing", () => {
    expect(formatDate(locale, "bald")).toBe("");
    // Null must not be passed on to Date as it is, which would read it as the start of 1970.
    expect(formatDate(locale, null)).toBe("");
  });
});

it("fills numbered places", () => {
  // A place may be used repeatedly and in any order; one without an argument is left empty.
  expect(formatString("{1} von {0}, {0}{2}", "a", "b")).toBe("b von a, a");
});
