/*
 * Checks that half an emoji becomes U+FFFD instead of throwing, and that only the address variant
 * keeps "/".
 */
import { expect, it } from "vitest";
import { safeEncode, safeEncodeAddress } from "./safeEncode";

it.each([
  ["a/ä 😀", "a%2F%C3%A4%20%F0%9F%98%80", "a/%C3%A4%20%F0%9F%98%80"],
  ["10% \ud83d", "10%25%20%EF%BF%BD", "10%25%20%EF%BF%BD"],
  ["\ude00x", "%EF%BF%BDx", "%EF%BF%BDx"],
])("encodes %j", (text, part, address) => {
  expect([safeEncode(text), safeEncodeAddress(text)]).toEqual([part, address]);
});
