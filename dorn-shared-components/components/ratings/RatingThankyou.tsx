import { useNewRecord } from "@core/react/useNewRecord";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { Headline } from "@shared/components/text/Headline";
import type { SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type ReactNode, useRef } from "react";
import { useSelector } from "react-redux";
import { RatingList } from "./RatingList";
import "./RatingThankyou.css";

interface RatingThankyouProps {
  productCode: string;
  showThankyou?: boolean;
  showList?: boolean;
  /** It is not known yet whether the list may be read. */
  isProbing?: boolean;
  /** Stands in the place of a list that was lost. */
  loadFailure?: ReactNode;
  onDeleted?: () => void;
}

/** The thanks for a rating, and under them the ratings of the product. */
export const RatingThankyou = ClassNamePrefix(function RatingThankyou({
  productCode,
  showThankyou = false,
  showList = false,
  isProbing = false,
  loadFailure,
  onDeleted,
}: RatingThankyouProps) {
  const { ratings, ratingsProductCode, getRatingsProductCode, isAllowedGetMethod } = useSelector(
    ({ sharedRatings }: SharedState) => sharedRatings,
  );
  const isLoading = showList && (isProbing || getRatingsProductCode === productCode);
  // Neither the list of another product nor a failed one may pass for this product's.
  const hasList = showList && !isLoading && ratingsProductCode === productCode;
  const isLost = showList && !isLoading && !hasList && isAllowedGetMethod !== false;

  const successAnchor = useRef<HTMLDivElement>(null);
  useNewRecord(showThankyou, () => successAnchor.current?.scrollIntoView());

  return (
    <div className="rating-thankyou">
      <div role="status">
        {showThankyou && (
          <div className="rating-thanks" ref={successAnchor}>
            <span className="icon -success" />
            <Headline code="shared.ratings.thanks" size="headline5" className="_bold" />
          </div>
        )}
      </div>
      <LoadingIndicator type="placeholder" loading={isLoading} />
      {hasList && <RatingList ratingList={ratings} productCode={productCode} onDeleted={onDeleted} />}
      {hasList && !showThankyou && <hr />}
      {isLost && loadFailure}
    </div>
  );
});
