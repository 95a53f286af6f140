/*
 * Shows the ratings that the parent passes in, the first ten at once and the others as
 * useGradually releases them. A click on an entry's delete link brings its id to askToDelete,
 * which opens a confirmation dialog. Only approval dispatches deleteRating, and only the state
 * "done" calls onDeleted. The list isn't changed here: the parent has to supply a new one.
 */
import type { Rating } from "@core/product/ratings";
import { useGradually } from "@core/react/useGradually";
import { useLatest } from "@core/react/useLatest";
import { openConfirmationModal } from "@shared/actions/confirmationModal";
import { deleteRating } from "@shared/actions/ratings";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useCallback, useMemo } from "react";
import { useDispatch, useSelector } from "react-redux";
import { RatingEntry } from "./RatingEntry";
import "./RatingList.css";

interface RatingListProps {
  ratingList?: Rating[];
  showHeadline?: boolean;
  productCode: string;
  /** The customer has deleted a rating of theirs. */
  onDeleted?: () => void;
}

/** These are drawn at once; hundreds more may follow in the background. */
const FIRST_VIEW = 10;

/** All ratings of a product. Customers can delete their own. */
export const RatingList = ClassNamePrefix(function RatingList({
  ratingList = [],
  showHeadline = true,
  productCode,
  onDeleted,
}: RatingListProps) {
  const dispatch = useDispatch<SharedDispatch>();
  const userAlias = useSelector(({ sharedAccount }: SharedState) => sharedAccount.currentUserData.alias);
  const isDeleting = useSelector(({ sharedRatings }: SharedState) => sharedRatings.deleteRatingLoading);
  // The memo keeps the same array between renders as long as ratingList is the same, so the hook
  // isn't handed a new list each time. Of 25 ratings, 10 are drawn directly and 15 go through the
  // hook.
  const others = useGradually(
    useMemo(() => ratingList.slice(FIRST_VIEW), [ratingList]),
    FIRST_VIEW,
  );
  // Read only after the deletion, so the callback of the latest render is called and not the one
  // from when the dialog opened. It also keeps onDeleted out of the dependencies of askToDelete.
  const latestOnDeleted = useLatest(onDeleted);

  // Keeps its identity between renders, without which the memo of RatingEntry would have no effect
  // and a long list would be redrawn in full.
  const askToDelete = useCallback(
    (id: string) =>
      dispatch(
        openConfirmationModal({
          content: <DeletionQuestion />,
          approvalButtonMessageCode: "shared.ratings.deleteApproveButton",
          cancelButtonMessageCode: "shared.common.cancelButton",
          async approvalCallback() {
            // By then this list has made way for the one that is loaded anew.
            const { state } = await dispatch(deleteRating(productCode, id));
            if (state === "done") latestOnDeleted.current?.();
          },
        }),
      ),
    [dispatch, productCode, latestOnDeleted],
  );

  // The last place is counted in the full list: of 25 ratings only place 24 lacks the line below
  // it, so the tenth keeps its line while others are still to come.
  return (
    <div className="rating-list">
      <LoadingIndicator type="fill" loading={isDeleting} />
      {showHeadline && (
        <div className="rating-list-headline _hidden-sm-down">
          <hr />
          <Message code="shared.ratings.userratings" tagName="div" className="_bold" />
          <hr />
        </div>
      )}
      {ratingList.length === 0 && <Message code="shared.ratings.noratings" tagName="p" />}
      {[...ratingList.slice(0, FIRST_VIEW), ...others].map((rating, place) => (
        <RatingEntry
          key={rating.id}
          rating={rating}
          isLast={place === ratingList.length - 1}
          userAlias={userAlias}
          deleteRatingCallback={askToDelete}
        />
      ))}
    </div>
  );
});

const DeletionQuestion = ClassNamePrefix(function DeletionQuestion() {
  return (
    <div className="_ta-center">
      <Headline code="shared.ratings.deleteTitle" size="headline2" tagName="h2" />
      <Message code="shared.ratings.deleteMessage" tagName="p" />
    </div>
  );
});
