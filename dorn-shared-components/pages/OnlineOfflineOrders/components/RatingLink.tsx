/*
 * Draws one of four links to a product's ratings, chosen by layout and by whether the customer has
 * already rated it, all built on one path from the trimmed and encoded product number.
 */
import { environment } from "@core/environment";
import type { Position } from "@core/order/OnlineOfflineOrder";
import { safeEncode } from "@core/urls/safeEncode";
import { Link } from "@shared/components/link/Link";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

const MY_RATINGS = "shared.onlineofflineorders.ratings.myratings";
const RATE_NOW = "shared.onlineofflineorders.ratings.ratenow";

/** Leads to the form that rates a product, or to the rating that the customer has given. */
export const RatingLink = ClassNamePrefix(function RatingLink({ productNumber = "", ratingData }: Position) {
  // The back end fills some numbers up with blanks.
  const product = `/p/${safeEncode(productNumber.trim())}`;
  // Undefined when there is no rating data, which counts as not yet rated.
  const isRated = ratingData?.isRated;

  // Mobile has separate addresses for reading and for submitting a rating.
  if (environment().isMobile) {
    return isRated ? (
      <Link href={`${product}/ratings`} code={MY_RATINGS} className="action-row icon -success" />
    ) : (
      <Link href={`${product}/ratings/submit`} code={RATE_NOW} className="action-row" />
    );
  }
  // On desktop both cases lead to the same anchor on the product page; only text, thanks and
  // tracking differ.
  const link = { href: `${product}#ratings` };
  return (
    <div className="product-rating">
      {isRated && <Message code="shared.onlineofflineorders.ratings.thanks" className="icon -success" />}{" "}
      {isRated ? (
        <Link {...link} code={MY_RATINGS} className="link" />
      ) : (
        <Link {...link} code={RATE_NOW} className="link" trackingScope="rate" trackingCode="productrating" />
      )}
    </div>
  );
});
