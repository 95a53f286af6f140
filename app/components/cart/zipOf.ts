import type { PostalCode } from "@core/stores/rememberedPostalCode";

/** The back end wants "123 45" without its blank. */
export function zipOf(postalCode: PostalCode): PostalCode {
  return typeof postalCode === "string" ? postalCode.replace(" ", "") : postalCode;
}
