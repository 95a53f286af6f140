import { isPlainObject } from "es-toolkit";

const secretFields = [
  "access_token",
  "refresh_token",
  "csrfToken",
  "token",
  "tokenId",
  "password",
  "passwordConfirmation",
];
const cardNumberFields = ["bonuscardNumber", "tfNr"];

const secretParameter = new RegExp(`([?&](?:${secretFields.join("|")})=)[^&#]*`, "gi");
/** Addresses whose whole answer is a secret. */
const tokenAddress = /oauth\/token|csrf/i;
/** The price card's own answers name its number just "number". */
const priceCardAddress = /\/tfc\//;

export function urlWithoutSecrets(url: string): string {
  return url.replace(secretParameter, "$1");
}

/** With the holder's name the number is the card's login, so outside eyes get only its last three digits. */
export function maskCardNumber(number: string | number): string {
  return String(number).replace(/.(?=.{3})/g, "*");
}

/** A copy for outside eyes: tokens and passwords are empty, card numbers are masked. */
export function answerWithoutSecrets(url: string, answer: unknown): unknown {
  if (tokenAddress.test(url)) return undefined;
  const maskedFields = priceCardAddress.test(url) ? [...cardNumberFields, "number"] : cardNumberFields;

  const copy = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(copy);
    if (!isPlainObject(value)) return value;
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, show(name, field)]));
  };
  const show = (name: string, field: unknown) => {
    if (typeof field !== "string" && typeof field !== "number") return copy(field);
    if (secretFields.includes(name)) return "";
    return maskedFields.includes(name) ? maskCardNumber(field) : field;
  };
  return copy(answer);
}
