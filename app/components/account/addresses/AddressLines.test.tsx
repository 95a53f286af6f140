/*
 * Checks that a missing part of an address leaves neither a gap nor a stray space in its line.
 */
import { showInShop } from "@app/testing/showInShop";
import { sampleAddress } from "@core/testing/sampleAddress";
import { expect, it } from "vitest";
import { AddressLines } from "./AddressLines";

it.each([
  ["house number", { streetNumber: null }, ["Mia Muster", "Ring", "8010 Graz"]],
  ["first name and town", { firstname: undefined, town: null }, ["Muster", "Ring 1", "8010"]],
])("leaves out what an address lacks: %s", (_parts, absent, lines) => {
  // The gender is taken out so that no salutation line precedes the three expected ones.
  // Object.assign also copies null and undefined, which blanks the sample's own values.
  const address = Object.assign(sampleAddress({ gender: undefined }), absent);
  const { page } = showInShop(<AddressLines address={address} />);
  expect([...page.querySelectorAll("div")].map(({ textContent }) => textContent)).toEqual(lines);
});
