/*
 * Lets a rating take part in a form as a text value. It translates in both directions between that
 * text and the number the stars work with, and keeps no rating of its own, so the parent has to
 * pass the new value back.
 */
import { RatingStars } from "@shared/components/ratings/RatingStars";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import type { AriaAttributes } from "react";

interface RatingStarsFieldProps
  extends Pick<
    AriaAttributes,
    "aria-label" | "aria-labelledby" | "aria-describedby" | "aria-invalid" | "aria-required"
  > {
  /** Number of stars as a text. */
  value?: string;
  onChange: (event: null, value: string) => void;
  /** Of a star, in pixels. */
  size?: number;
  readonly?: boolean;
  errorIndicator?: boolean;
}

/**
 * Parsing cuts off fractions and does not round: "3.7" lights three stars, and pressing the fourth
 * reports "4". The remaining props name and describe the group as a whole, not a single star.
 */
export const RatingStarsField = ClassNamePrefix(function RatingStarsField({
  value = "0",
  onChange,
  size = 30,
  readonly = false,
  errorIndicator = false,
  ...labels
}: RatingStarsFieldProps) {
  return (
    <div className="ratingstars-field" role="radiogroup" {...labels}>
      <RatingStars
        rate={Number.parseInt(value, 10)}
        size={size}
        readonly={readonly}
        onRate={(stars) => onChange(null, String(stars))}
      />
      {errorIndicator && <div className="addon -error" />}
    </div>
  );
});
