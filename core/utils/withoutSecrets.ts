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
const cardNumberFields = ["bonuscardNumber", "tfNr", "tarifcardNr"];

/**
 * What the tags are never told. They know an order's number, and with it the buyer's last name, which a small company
 * often bears, or e-mail address lets anyone look the order up. The addresses open papers and payments by themselves.
 */
const privateField =
  /lastname$|company$|email$|^userid$|^invoiceUrl$|^downloadInformation$|^redirectUrl$|^htmlFragmentBody$|^optileUrl$|javaScriptUrl$/i;

const secretParameter = new RegExp(`([?&](?:${secretFields.join("|")})=)[^&#]*`, "gi");
/** Addresses whose whole answer is a secret. */
const secretAnswerAddress =
  /oauth\/token|csrf|v[13]\/(.*\/)?orderstatus\b|\/appointments(\/[^/?]+\/[^/?]+)?\/?$/i;
/** In a request's address or a page's: an order's number with its buyer's last name, or an appointment's two ids. */
const lookup =
  /(\/deliveryappointment\/|v3\/.*\/orderstatus\/|\/appointments\/(?=[^/?]+\/)|\/timendo\/cancel\/).*|((?:#|%23)order-)[^&]*/i;
/** The price card's own answers name its number just "number". */
const priceCardAddress = /\/tfc\//;

export function urlWithoutSecrets(url: string): string {
  return url.replace(secretParameter, "$1").replace(lookup, "$1$2");
}

/** With the holder's name the number is the card's login, so outside eyes get only its last three digits. */
export function maskCardNumber(number: string | number): string {
  return String(number).replace(/.(?=.{3})/g, "*");
}

/** The number of a price card or a gift card, which an error message may repeat. No product's is as long. */
export function withoutCardNumbers<Value>(text: Value): Value | string {
  return typeof text === "string" ? text.replace(/\d{9,}/g, maskCardNumber) : text;
}

/** What the tags get of an answer. */
export function answerWithoutSecrets(url: string, answer: unknown): unknown {
  if (secretAnswerAddress.test(url)) return undefined;
  const isPriceCard = priceCardAddress.test(url);
  return copyOf(answer, (name, value, record) => {
    // A customer's "uid" is the address they log in with; contents and tasks have one too.
    if (privateField.test(name) || (name === "uid" && String(value).includes("@"))) return "";
    if (isPriceCard && name === "number") return maskCardNumber(value);
    const mayNameCard = /message$/i.test(name) || (name === "code" && "voucherApplied" in record);
    return mayNameCard ? withoutCardNumbers(value) : withoutSecret(name, value);
  });
}

/** What a page from the server holds of the store. Its texts are the shop's own, and may name orders. */
export function stateWithoutSecrets(state: unknown): unknown {
  return copyOf(state, withoutSecret);
}

type Show = (name: string, value: string | number, record: Record<string, unknown>) => unknown;

function copyOf(value: unknown, show: Show): unknown {
  if (Array.isArray(value)) return value.map((entry) => copyOf(entry, show));
  if (!isPlainObject(value)) return value;
  // The wallet's login comes back in the cart as a list of names and values.
  if (secretFields.includes(value.name) && "value" in value) return { ...value, value: "" };
  const copyField = (name: string, field: unknown) =>
    typeof field === "string" || typeof field === "number" ? show(name, field, value) : copyOf(field, show);
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, copyField(name, field)]));
}

function withoutSecret(name: string, value: string | number): unknown {
  if (secretFields.includes(name)) return "";
  if (cardNumberFields.includes(name)) return maskCardNumber(value);
  return name === "message" && typeof value === "string" ? value.replace(/\d{11,}/g, maskCardNumber) : value;
}
