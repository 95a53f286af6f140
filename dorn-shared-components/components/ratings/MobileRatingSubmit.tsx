import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { clearRatingsAllowedMethod } from "@shared/actions/ratings";
import { Headline } from "@shared/components/text/Headline";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { pick } from "es-toolkit";
import { useEffect } from "react";
import { useDispatch } from "react-redux";
import { RatingForm } from "./RatingForm";
import { RatingThankyou } from "./RatingThankyou";
import { authorFields, type Mode } from "./ratingRules";
import { concernsAuthor, useRatingSubmit } from "./useRatingSubmit";

interface MobileRatingSubmitProps {
  productCode: string;
  mode: Mode;
  /** In this visit or before. */
  isRated: boolean;
  /** The customer may turn out to have rated the product already. */
  isProbing: boolean;
  /** A guest has passed the step that asks for alias and address. */
  showRatingForm: boolean;
  setShowRatingForm: (isShown: boolean) => void;
  /** The back end has accepted the rating. */
  setRatingState: () => void;
  onLoggedIn: () => void;
  onDeleted: () => void;
}

/** The body of the screen on which a product is rated: the form, and after it the thanks with the list. */
export const MobileRatingSubmit = ClassNamePrefix(function MobileRatingSubmit(
  props: MobileRatingSubmitProps,
) {
  const { productCode, mode, isRated, isProbing, showRatingForm, setShowRatingForm } = props;
  const { isMobile } = environment();
  const dispatch = useDispatch<SharedDispatch>();
  const { form, sendRating, sendAuthor } = useRatingSubmit(productCode);

  useEffect(() => () => dispatch(clearRatingsAllowedMethod()), [dispatch]);

  async function onSubmit(values: FieldValues) {
    const sent = pick(values, ["ratingValue", "headline", "message", ...authorFields[mode], "captcha"]);
    const { state, failure } = await sendRating(sent);
    if (state === "done") props.setRatingState();
    // The fields that show these errors stand in the first step.
    else if (failure && concernsAuthor(failure)) setShowRatingForm(false);
  }

  async function onLoginSubmit(values: FieldValues) {
    if (await sendAuthor(values)) setShowRatingForm(true);
  }

  return (
    <div className="rating-submit">
      {isRated && !isMobile && (
        <Headline code="ratings.submit.headline.rated" tagName="h1" size="headline1" />
      )}
      <RatingThankyou
        productCode={productCode}
        showThankyou={isRated}
        showList={isRated}
        onDeleted={props.onDeleted}
      />
      {!isRated && (
        <div hidden={isProbing}>
          {mode === "ANONYMOUS" && !showRatingForm && (
            <>
              <hr className="_hidden-sm-up" />
              <Headline
                code="ratings.submit.headline.login"
                tagName={isMobile ? "h2" : "h1"}
                size={isMobile ? "headline2" : "headline1"}
              />
            </>
          )}
          <RatingForm
            {...form}
            showRatingForm={showRatingForm}
            onSubmit={onSubmit}
            onLoginSubmit={onLoginSubmit}
            onLoggedIn={props.onLoggedIn}
          />
        </div>
      )}
    </div>
  );
});
