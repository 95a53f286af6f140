/*
 * Pins converted prices, round and just below round, and the way amounts are written, to worked
 * examples.
 */
import { expect, it } from "vitest";
import { localPrice, writtenPrice } from "./prices";

it.each([
  ["de", 14.9, 14.9],
  ["ch", 14.9, 15.9],
  ["ch", 899, 989],
  ["cz", 899, 22_490],
  ["cz", 4.95, 119],
  ["cz", 10, 250],
  ["cz", 0, 0],
  ["hu", 899, 350_990],
  ["se", 49, 539],
  ["hr", 100, 750],
] as const)("asks in %s for %s euros %s", (country, euros, price) => {
  expect(localPrice(country, euros)).toBe(price);
});

it("writes prices as the country does", () => {
  // formatAmount joins with a no-break space, so all blanks are made plain before comparing.
  expect([writtenPrice("de", 4.95), writtenPrice("cz", 49)].join("; ").replace(/\s/g, " ")).toBe(
    "€ 4,95; 1 190 Kč",
  );
});
