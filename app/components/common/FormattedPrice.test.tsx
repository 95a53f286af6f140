/*
 * Checks the text of prices and dates against a config with fixed patterns.
 */
import { showInShop } from "@app/testing/showInShop";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { FormattedDate } from "./FormattedDate";
import { FormattedPrice } from "./FormattedPrice";

const config = testConfig({
  coreDateFormat: "D.M.Y",
  priceFormat: { currency: "€", showCurrency: true, leftPositionedCurrency: true, fractionSeparator: "," },
});

// A sign of 1 or -1 replaces the value's own, so -5 with 1 becomes 5, while 0 counts as no sign. A
// missing value shows as 0, without a minus.
it.each([
  [1234.5, undefined, "€ 1.234,50"],
  [100, -1, "€ -100,-"],
  [-5, 1, "€ 5,-"],
  [-5, 0, "€ -5,-"],
  [undefined, -1, "€ 0,-"],
])("shows %s with the sign %s as %s", (value, sign, text) => {
  expect(showInShop(<FormattedPrice value={value} sign={sign} />, { config }).page.textContent).toBe(text);
});

// In winter Vienna is one hour ahead of UTC, so 23:30 is already 0:30 on the next day.
it("shows a moment as the day that it is in Vienna", () => {
  const { page } = showInShop(<FormattedDate date="2020-02-26T23:30:00Z" />, { config });
  expect(page.textContent).toBe("27.2.2020");
});
