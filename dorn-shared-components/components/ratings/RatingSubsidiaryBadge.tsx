/*
 * Draws a badge from a small picture and a text that Message finds by its code, with fallBack
 * handed on to it. The star's path is drawn twice: SVG paints in document order, so the halo has
 * to come before the star that lies on it.
 */
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";

interface RatingSubsidiaryBadgeProps {
  /** Message code of its text. */
  code: string;
  fallBack?: string;
}

const STORE_FRONT = "M1 3.5 3 .5h13l2 3zM2.5 3.5v6h14v-6M5.5 9.5v-4h3v4";
const STAR = "m19.5 1 1.3 2.8 3 .4-2.2 2.1.6 3-2.7-1.5-2.7 1.5.6-3-2.2-2.1 3-.4z";

/** Marks a rating that a store has written. */
export const RatingSubsidiaryBadge = memo(
  ClassNamePrefix(function RatingSubsidiaryBadge({ code, fallBack }: RatingSubsidiaryBadgeProps) {
    return (
      <span className="badge">
        <svg className="symbol -small" viewBox="0 0 25 10" aria-hidden="true">
          <path d={STORE_FRONT} />
          <path d={STAR} className="halo" />
          <path d={STAR} />
        </svg>
        <Message code={code} fallBack={fallBack} className="text" />
      </span>
    );
  }),
);
