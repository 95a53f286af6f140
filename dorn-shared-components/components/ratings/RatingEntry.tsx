/*
 * Draws one rating as an article with stars, headline, text, author and date, and a badge when the
 * user type is SUBSIDIARY. Headline and text pass through sanitizeRating before they are shown.
 * The component keeps no state and deletes nothing itself: the delete link only hands the rating's
 * id to deleteRatingCallback. Because of memo, an entry is drawn again for its parent only when a
 * prop has changed, so that callback should keep its identity.
 */
import { environment } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { sanitizeRating } from "@core/markup/sanitizeRating";
import type { Rating } from "@core/product/ratings";
import { useAppContext } from "@core/react/AppContext";
import { ClickElement } from "@shared/components/link/ClickElement";
import { Headline } from "@shared/components/text/Headline";
import { formatTimestamp } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";
import { RatingStars } from "./RatingStars";
import { RatingSubsidiaryBadge } from "./RatingSubsidiaryBadge";

interface RatingEntryProps {
  rating: Rating;
  isLast?: boolean;
  /** Of the current customer, whose own ratings bear it. */
  userAlias?: string;
  deleteRatingCallback: (id: string) => void;
}

/** One rating. The style sheet arranges its parts for narrow and wide screens. */
export const RatingEntry = memo(
  ClassNamePrefix(function RatingEntry({
    rating,
    isLast,
    userAlias,
    deleteRatingCallback,
  }: RatingEntryProps) {
    const context = useAppContext();
    const { locale } = context;
    // The default gives sanitizeRating a string when a rating has no headline.
    const { id, ratingValue, headline = "", message, alias, createdTS, userType } = rating;
    const pattern = locale.getMessage("shared.ratings.date.format", "DD.MM.YYYY");
    const date = formatTimestamp(context, createdTS, pattern);

    // Line breaks become tags only after the sanitizing, which therefore sees the text as it was
    // written. The delete link first asks for a userAlias that isn't empty, or a guest without one
    // would match a rating without an alias.
    return (
      <article className="ratingentry">
        <RatingStars rate={ratingValue} readonly />
        <Headline text={sanitizeRating(headline)} size="headline5" tagName="div" className="_bold" />
        {userType === "SUBSIDIARY" && (
          <RatingSubsidiaryBadge code="shared.ratings.subsidiaryBadge" fallBack="<b>FILIALBEWERTUNG</b>" />
        )}
        {message && (
          <Markup className="rating-message" html={sanitizeRating(message).replaceAll("\n", "<br>")} />
        )}
        <div className="rating-author">
          <span className={environment().isMobile ? undefined : "_bold"}>{alias}</span>
          {date && ` ${locale.getMessage("shared.ratings.date.prefix")} ${date}`}
        </div>
        {userAlias && userAlias === alias && (
          <ClickElement
            tagName="span"
            code="shared.ratings.deleteLink"
            className="rating-delete-text link"
            trackingScope="ratingDelete"
            onClick={() => deleteRatingCallback(id)}
          />
        )}
        {!isLast && <hr />}
      </article>
    );
  }),
);
