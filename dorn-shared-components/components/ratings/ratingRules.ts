import type { ShortUser } from "@core/account/types";
import { environment } from "@core/environment";
import type { ValidationSchema } from "@core/forms/FormModel";
import valdra from "@valdra/valdra";

/** Who rates: a guest, a customer, or a customer who has yet to choose the name that ratings appear under. */
export type Mode = "ANONYMOUS" | "LOGIN" | "LOGIN_NO_ALIAS";

export const formFields = ["ratingValue", "headline", "message", "alias", "email", "captcha"] as const;
export type FieldName = (typeof formFields)[number];

/** What the form asks about the author; the back end knows the rest. */
export const authorFields: Record<Mode, FieldName[]> = {
  ANONYMOUS: ["alias", "email"],
  LOGIN_NO_ALIAS: ["alias"],
  LOGIN: [],
};

export function modeOf({ anonymous, alias }: ShortUser): Mode {
  if (anonymous) return "ANONYMOUS";
  return alias ? "LOGIN" : "LOGIN_NO_ALIAS";
}

/** On a phone, the rating itself is asked for only once the whole form is shown. */
export function validationSchema(mode: Mode = "LOGIN", showRatingForm = false): ValidationSchema {
  const isAsked = showRatingForm || !environment().isMobile;
  const ofRating = (chain: ReturnType<typeof valdra.string>) => (isAsked ? chain.required() : chain);
  return {
    ratingValue: ofRating(valdra.string()),
    headline: ofRating(valdra.string().ratingHeadlineLength()),
    message: ofRating(valdra.string().ratingMessageLength()),
    ...(mode !== "LOGIN" && { alias: valdra.string().alias().required() }),
    ...(mode === "ANONYMOUS" && { email: valdra.string().email().required() }),
  };
}
