/*
 * Lets a customer or guest rate the product of the route, and thanks whoever has done so.
 * useRatings probes whether writing is allowed, and modeOf tells which kind of visitor is here;
 * both decide what SharedRatingSubmit draws. Once a rating is sent, the local flag switches to the
 * thanks, and a new probe brings the stored permission up to date.
 */
import { getCurrentUser } from "@app/actions/account/currentUser";
import { ProductSubScreen } from "@app/components/productdetails/ProductSubScreen";
import { type ProductRoute, useRouteProduct } from "@app/components/productdetails/useRouteProduct";
import { SharedRatingSubmit } from "@app/components/shared/SharedRatingSubmit";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectBack, redirectWithBack } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { modeOf } from "@shared/components/ratings/ratingRules";
import { useRatings } from "@shared/components/ratings/useRatings";
import { getRootClassNames } from "@shared/utils/classes";
import { useEffect, useState } from "react";
import { hasNoRatings, productPathOf } from "./ratedProduct";

/** Where a customer writes a rating of a product. */
export default function SubmitProductRating(route: ProductRoute) {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const shown = useRouteProduct(route, { correctsAddress: () => false });
  const mode = useAppSelector(({ sharedAccount }) => modeOf(sharedAccount.currentUserData));
  // On any longer way here somebody may have logged in.
  const comesFromRatings = /\/ratings(\?|$)/.test(history.getPreviousPath() ?? "");
  const { mayWrite, isProbing, probeAgain } = useRatings(shown.code, comesFromRatings);
  const [isSent, setSent] = useState(false);
  const [showRatingForm, setShowRatingForm] = useState(false);

  // Only an explicit false counts as rated. While the answer is open, or after a failed probe, the
  // form must not give way to thanks.
  const submittedLoggedInRating = mode === "LOGIN" && mayWrite === false;
  const isRated = isSent || submittedLoggedInRating;
  const productPath = productPathOf(shown);

  const wayOut = hasNoRatings(shown) && productPath;
  useEffect(() => {
    if (wayOut && isCurrent()) redirectWithBack(history, wayOut);
  }, [wayOut, isCurrent, history]);

  function setRatingState() {
    // Set before the new probe starts: isRated then keeps the thanks on screen, as the loading
    // state below applies only to a product not yet rated.
    setSent(true);
    probeAgain();
    // The alias of this rating is now the customer's.
    if (mode === "LOGIN_NO_ALIAS") void dispatch(getCurrentUser());
  }

  function goBack() {
    // The order matters. After a rating the way leads to the product rather than to the form just
    // sent; a guest in the second step returns to the first on the same screen; otherwise the
    // previous screen is the target, with the product path handed along.
    if (isRated) redirectWithBack(history, productPath);
    else if (mode === "ANONYMOUS" && showRatingForm) setShowRatingForm(false);
    else redirectBack(history, productPath);
  }

  return (
    <ProductSubScreen
      shown={shown}
      title={isRated ? "product.submitProductRating.title" : "shared.ratings.submit.headline.rating"}
      headlineType="h1"
      className="submitproductrating"
      bodyScope="ProductRatingSubmit"
      hasProductHead={false}
      loading={isProbing && !isRated}
      onBack={goBack}
    >
      <div className={getRootClassNames()}>
        <SharedRatingSubmit
          productCode={shown.code}
          mode={mode}
          isRated={isRated}
          isProbing={isProbing}
          showRatingForm={showRatingForm}
          setShowRatingForm={setShowRatingForm}
          setRatingState={setRatingState}
          onLoggedIn={probeAgain}
          onDeleted={() => isCurrent() && redirectWithBack(history, `${productPath}/ratings`)}
        />
      </div>
    </ProductSubScreen>
  );
}
