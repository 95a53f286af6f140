import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { ownTouches } from "@core/react/ownTouches";

/** A title, which is markup, with the number of products behind it. */
export const withProductCount = (title: string, count = 0) =>
  `${title} <span class="product-count">(${Number(count)})</span>`;

/** The title of a listing that has no list to stand above. */
export function PlainTitle({ title }: { title: string }) {
  return <Headline type="h2" className="productlist__title" text={title} bold {...ownTouches} />;
}

export function NothingFound() {
  return <Message tagName="p" className="productlist__notice empty-state" code="search.noresult.title" />;
}

export function ListingFailure({ onRetry }: { onRetry: () => void }) {
  return <LoadFailure className="productlist__notice empty-state" onRetry={onRetry} />;
}
