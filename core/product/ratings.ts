import type { RatingData } from "./types";

/** What one customer or store has said about a product. */
export interface Rating {
  id: string;
  ratingValue?: number;
  /** May hold markup. */
  headline?: string;
  /** May hold markup; a newline divides its lines. */
  message?: string;
  /** The author's public name. */
  alias?: string;
  /** Begins with the day, as "YYYY-MM-DD". */
  createdTS?: string;
  /** "SUBSIDIARY" where a store has written it. */
  userType?: string;
}

export interface RatingListAnswer extends Pick<RatingData, "ratingStatisticData"> {
  /** In the order in which they are shown. */
  ratings?: Rating[];
}

/** What a form sends; all of it is text. */
export type NewRating = Partial<
  Record<"ratingValue" | "headline" | "message" | "alias" | "email" | "captcha", unknown>
>;

/** The headers that answer the question what the customer may do with a product's ratings. */
export interface RatingOptions {
  /** Names "GET" where they may be read, and "POST" where the customer may write one. */
  allow?: string;
}
