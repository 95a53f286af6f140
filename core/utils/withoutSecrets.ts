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

const secretParameters = new RegExp(`([?&](?:${secretFields.join("|")})=)[^&#]*`, "gi");

/** A copy for outside eyes: tokens and passwords are emptied, of card numbers the last three digits are left. */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, publicField(name, field)]));
}

export function urlWithoutSecrets(url: string): string {
  return url.replace(secretParameters, "$1");
}

function publicField(name: string, field: unknown): unknown {
  if (typeof field !== "string" && typeof field !== "number") return withoutSecrets(field);
  if (secretFields.includes(name)) return "";
  return cardNumberFields.includes(name) ? maskCardNumber(String(field)) : field;
}

function maskCardNumber(cardNumber: string): string {
  return cardNumber.replace(/.(?=.{3})/g, "*");
}
