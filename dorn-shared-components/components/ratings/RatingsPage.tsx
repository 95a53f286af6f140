import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { loadModule } from "@core/loadModule";
import type { RouteMatch } from "@core/router/matchPath";
import { safeEncodeAddress } from "@core/urls/safeEncode";
import { getCurrentUser } from "@shared/actions/account";
import { clearRatingsAllowedMethod } from "@shared/actions/ratings";
import { Button } from "@shared/components/link/Button";
import { Link } from "@shared/components/link/Link";
import { Text } from "@shared/components/text/Text";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { getProductCodeFromParams } from "@shared/utils/productUtils";
import { type ComponentType, useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { RatingThankyou } from "./RatingThankyou";
import { useRatingSubmit } from "./useRatingSubmit";
import { useRatings } from "./useRatings";
import "./RatingsPage.css";

interface RatingsPageProps {
  /** Names the product whose ratings are loaded. */
  match?: RouteMatch;
  /** The product to rate, where the address names none. */
  productCode?: string;
  isRated?: boolean;
  showList?: boolean;
  renderHelpRatingMessage?: boolean;
  /** An order knows by itself whether its product may be rated. */
  activePage?: "order";
  /** Says that the list was lost, and lets the customer ask again. */
  LoadFailure?: ComponentType<{ onRetry: () => void }>;
}

/** Everything about the ratings of one product: the offer to write one, the form, the thanks and the list. */
export const RatingsPage = ClassNamePrefix(function RatingsPage(props: RatingsPageProps) {
  const { match, showList = true, renderHelpRatingMessage = true, activePage, LoadFailure } = props;
  const dispatch = useDispatch<SharedDispatch>();
  const routeCode = getProductCodeFromParams(match?.params);
  const productCode = props.productCode ?? routeCode ?? "";
  const { mayWrite, isProbing, probeAgain } = useRatings(routeCode);
  const { form, sendRating } = useRatingSubmit(productCode);
  const { RatingForm, expand, collapse } = useInlineForm();
  const [isSent, setSent] = useState(false);
  const hasListFailed = useSelector(
    ({ sharedRatings }: SharedState) => showList && !isProbing && sharedRatings.getRatingErrors !== null,
  );
  const isRated = Boolean(props.isRated) || isSent || mayWrite === false;
  const isOffered = !RatingForm && !isRated && (activePage === "order" || mayWrite);

  useEffect(
    () => (environment().isMobile ? undefined : () => dispatch(clearRatingsAllowedMethod())),
    [dispatch],
  );

  async function onSubmit(values: FieldValues) {
    const { state } = await sendRating(values);
    if (state === "outdated") return;
    setSent(state === "done");
    // A first rating gives the customer an alias, and a refusal may mean that their session is over.
    void dispatch(getCurrentUser());
  }

  function onDeleted() {
    setSent(false);
    collapse();
    probeAgain();
  }

  return (
    <div className="ratings _max-width-lg _m-auto">
      {!hasListFailed && (
        <>
          {isOffered && (
            <RateNow
              product={props.productCode ?? match?.params.productUrlParam ?? ""}
              hasHelp={renderHelpRatingMessage}
              onExpand={expand}
            />
          )}
          {RatingForm && !isRated && <RatingForm {...form} onSubmit={onSubmit} onLoggedIn={probeAgain} />}
          <RatingThankyou
            productCode={productCode}
            showThankyou={isRated}
            showList={showList}
            isProbing={isProbing}
            loadFailure={LoadFailure && <LoadFailure onRetry={probeAgain} />}
            onDeleted={onDeleted}
          />
        </>
      )}
    </div>
  );
});

interface RateNowProps {
  /** As its address names it. */
  product: string;
  hasHelp: boolean;
  onExpand: () => void;
}

/** A wide screen opens the form in place, a narrow one on a screen of its own. */
const RateNow = ClassNamePrefix(function RateNow({ product, hasHelp, onExpand }: RateNowProps) {
  const control = { code: "shared.ratings.ratenow", trackingScope: "rateNow" };
  return (
    <div className="rate-now">
      <Button
        {...control}
        id="rateNowButton"
        className="button -outlined _hidden-sm-down"
        onClick={onExpand}
      />
      <Link
        {...control}
        href={`/p/${safeEncodeAddress(product)}/ratings/submit`}
        className="rate-now-link _hidden-sm-up"
      />
      {hasHelp && (
        <Text code="shared.ratings.help.rate" tagName="div" variant="label" className="_hidden-sm-down" />
      )}
    </div>
  );
});

/** Most visitors only read: the form, its rules and the captcha come when it is opened. */
function useInlineForm() {
  const [module, setModule] = useState<typeof import("./RatingForm")>();
  return {
    RatingForm: module?.RatingForm,
    expand: () => void loadModule(() => import("./RatingForm")).then(setModule),
    collapse: () => setModule(undefined),
  };
}
