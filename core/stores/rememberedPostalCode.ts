import { storage } from "@core/storage/storage";

/** The storage gives a code of digits back as a number, unless it begins with a zero. */
export type PostalCode = string | number;

export const POSTAL_CODE_KEY = "postalCode";

export function rememberPostalCode(postalCode: PostalCode | null) {
  storage.default().set(POSTAL_CODE_KEY, postalCode);
}

export function rememberedPostalCode(): PostalCode | null {
  const stored = storage.default().get(POSTAL_CODE_KEY);
  return typeof stored === "string" || typeof stored === "number" ? stored : null;
}
