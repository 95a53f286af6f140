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
const secretAnswerAddress = /oauth\/token|csrf|v[13]\/(.*\/)?orderstatus\b/i;
/** An order's number and its buyer's last name let anyone look it up: in a request's address, or in a deep link. */
const orderLookup = /(\/deliveryappointment\/|v3\/.*\/orderstatus\/).*|((?:#|%23)order-)[^&]*/i;
/** Answers that name both keep the number. */
const orderAddress = /order|checkout|payment|reservation/i;
const lastNameFields = ["lastname", "lastName"];
/** The price card's own answers name its number just "number". */
const priceCardAddress = /\/tfc\//;

export function urlWithoutSecrets(url: string): string {
  return url.replace(secretParameter, "$1").replace(orderLookup, "$1$2");
}

/** With the holder's name the number is the card's login, so outside eyes get only its last three digits. */
export function maskCardNumber(number: string | number): string {
  return String(number).replace(/.(?=.{3})/g, "*");
}

/** The back end may repeat what was typed. No number of an order or a product is as long as a card's. */
export function messageWithoutSecrets(message: string): string {
  return message.replace(/\d{11,}/g, maskCardNumber);
}

/** A copy for outside eyes: tokens and passwords are empty, card numbers are masked. */
export function answerWithoutSecrets(url: string, answer: unknown): unknown {
  if (secretAnswerAddress.test(url)) return undefined;
  const emptiedFields = orderAddress.test(url) ? [...secretFields, ...lastNameFields] : secretFields;
  const maskedFields = priceCardAddress.test(url) ? [...cardNumberFields, "number"] : cardNumberFields;

  const copy = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(copy);
    if (!isPlainObject(value)) return value;
    // The wallet's login comes back in the cart as a list of names and values.
    if (secretFields.includes(value.name) && "value" in value) return { ...value, value: "" };
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, show(name, field)]));
  };
  const show = (name: string, field: unknown) => {
    if (typeof field !== "string" && typeof field !== "number") return copy(field);
    if (emptiedFields.includes(name)) return "";
    if (name === "message" && typeof field === "string") return messageWithoutSecrets(field);
    return maskedFields.includes(name) ? maskCardNumber(field) : field;
  };
  return copy(answer);
}
