import { Link } from "@shared/components/link/Link";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { Fragment, useId, useState } from "react";

interface RatingStarsProps {
  rate?: number;
  /** Called with the number of the chosen star, counted from 1. */
  onRate?: (stars: number) => void;
  readonly?: boolean;
  /** Number of ratings, shown in brackets. */
  quantity?: number;
  /** Where the customer can rate. */
  linkTarget?: string;
  /** Of one star, in pixels. */
  size?: number;
  className?: string;
}

/** A row of stars that shows a rating, or takes one. */
export const RatingStars = ClassNamePrefix(function RatingStars({
  rate,
  onRate,
  readonly = false,
  quantity,
  linkTarget,
  size = 14,
  className,
}: RatingStarsProps) {
  const stars = roundToHalfStars(rate);
  return (
    <div className={clsx("ratingstars-container", className)} data-tracking-scope="ratingStars">
      {readonly ? (
        <span className="ratingstars" role="img" aria-label={nameOf(stars)}>
          <Stars size={size} fillings={positions.map((position) => stars - position + 1)} />
        </span>
      ) : (
        <StarChoice stars={stars} size={size} onRate={onRate} />
      )}
      <div className="rating-attributes">
        {typeof quantity === "number" && <span className="quantity">({quantity})</span>}
        {linkTarget && <Link className="link" href={linkTarget} code="shared.ratings.rate" />}
      </div>
    </div>
  );
});

interface StarChoiceProps extends Pick<RatingStarsProps, "onRate"> {
  stars: number;
  size: number;
}

/** A radio button under each star. A mouse shows the rating that its click would give. */
const StarChoice = ClassNamePrefix(function StarChoice({ stars, size, onRate }: StarChoiceProps) {
  const group = useId();
  const [previewed, setPreviewed] = useState<number>();
  return (
    <span className="ratingstars" onPointerLeave={() => setPreviewed(undefined)}>
      {positions.map((position) => (
        <label
          key={position}
          onPointerEnter={({ pointerType }) => pointerType === "mouse" && setPreviewed(position)}
        >
          <input
            type="radio"
            name={group}
            value={position}
            checked={stars === position}
            aria-label={nameOf(position)}
            onChange={() => onRate?.(position)}
          />
          <Stars size={size} fillings={[(previewed ?? stars) - position + 1]} />
        </label>
      ))}
    </span>
  );
});

const positions = [1, 2, 3, 4, 5];
const nameOf = (stars: number) => `${stars} / ${positions.length}`;

interface StarsProps {
  size: number;
  /** The part of each star that is full: all from 1 up, none from 0 down. */
  fillings: number[];
}

/** A row of stars as one picture: long lists of products would not scroll smoothly with one for each star. */
const Stars = ClassNamePrefix(function Stars({ size, fillings }: StarsProps) {
  return (
    <svg className="stars" width={size * fillings.length} height={size} aria-hidden="true">
      {fillings.map((filled, position) => {
        const x = size * position;
        return (
          <Fragment key={x}>
            <StarSymbol x={x} size={size} kind={filled < 1 ? "-empty" : "-full"} />
            {filled > 0 && filled < 1 && (
              <svg className="star-fill" x={x} width={size * filled} height={size} aria-hidden="true">
                <StarSymbol size={size} kind="-full" />
              </svg>
            )}
          </Fragment>
        );
      })}
    </svg>
  );
});

interface StarSymbolProps {
  size: number;
  kind: "-empty" | "-full";
  x?: number;
}

const StarSymbol = ClassNamePrefix(function StarSymbol({ size, kind, x }: StarSymbolProps) {
  return (
    <svg
      x={x}
      width={size}
      height={size}
      viewBox={`0 0 ${size} ${size}`}
      version="1.1"
      data-tracking-scope="star"
      aria-hidden="true"
    >
      <g className={`ratingstar ${kind}`} fillRule="nonzero" transform={`scale(${size / 14})`}>
        <polygon points={starCorners} />
      </g>
    </svg>
  );
});

/** In a square of 14 by 14. */
const starCorners =
  "9.66221142,8.65389527 11.3122722,13.9821201 6.99149453,10.6922095 2.67071689,14 4.32077764,8.65389527 " +
  "0,5.34610473 5.34143378,5.34610473 6.99149453,0 8.64155529,5.34610473 14,5.34610473";

/** Takes a rating to one decimal; from 2 to 6 tenths it gives a half star, above them the next whole one. */
export function roundToHalfStars(rate?: number): number {
  const [whole = 0, tenths = 0] = (rate || 0).toFixed(1).split(".").map(Number);
  if (tenths < 2) return whole;
  return tenths < 7 ? whole + 0.5 : whole + 1;
}
