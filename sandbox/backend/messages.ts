import { type Brand, brands } from "@sandbox/data/brands";
import type { CountryCode } from "@sandbox/data/countries";
import { messageTexts } from "@sandbox/texts/messageTexts";
import { textFor } from "@sandbox/texts/text";
import { editorsOnly } from "./account";
import { type Call, type Family, text } from "./endpoints";
import { shopMemory } from "./memory";
import type { Shop } from "./shop";

/** Texts that editors have changed, by country and code. */
const editedTexts = shopMemory(() => new Map<CountryCode, Record<string, string>>());

export const messages: Family = ({ v1, v2 }) => {
  v1.put("/messages", saveText);
  v2.put("/messages", saveText);
};

/** Every text, with the brand's own name and mail address, under the codes that the phone setting and the desktop setting look for. */
export function messagesOf(shop: Shop, brand: Brand, country: CountryCode): Record<string, string> {
  const texts = Object.entries(messageTexts).flatMap(([code, message]) => {
    const written = textFor(country, message)
      .replaceAll("Dornvale", brands[brand].name)
      .replaceAll("@dornvale.", `@${brand}.`);
    return codesOf(code).map((deliveredCode) => [deliveredCode, written]);
  });
  return { ...Object.fromEntries(texts), ...editedTexts(shop).get(country) };
}

function codesOf(code: string): string[] {
  return /^(mobile\.|shared)/.test(code) ? [code] : [code, `mobile.${code}`];
}

function saveText(call: Call) {
  editorsOnly(call);
  const { shop, country, body } = call;
  const edited = Object.fromEntries(codesOf(text(body.key)).map((code) => [code, text(body.message)]));
  editedTexts(shop).set(country, { ...editedTexts(shop).get(country), ...edited });
}
