/*
 * Takes a postal code and lists the stores found for the product in the route. A search runs the
 * availability request, whose outcome drives both the loading indicator and the list, while a
 * failure goes to the shared error list. The geolocation state in the store has a say too: while
 * it is loading or holds an error, no results are drawn.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useRequest } from "@core/requests/hooks";
import type { RouteProperties } from "@core/router/RouterContext";
import { showFilteredErrors } from "@shared/actions/errors";
import { getProductAvailabilityInfo, resetProductAvailabilityInfo } from "@shared/actions/product";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { PostalCodeSearch } from "@shared/components/subsidiaries/PostalCodeSearch";
import { SubsidiaryList } from "@shared/components/subsidiaries/SubsidiaryList";
import { Text } from "@shared/components/text/Text";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { redirectTo } from "@shared/utils/historyutils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { getProductCodeFromParams } from "@shared/utils/productUtils";
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import "./AvailabilityPage.css";

const ONLINE_SHOP_FEATURE = "sharedcomp.productdetail.availability.showOnlineShop";

/** Which of the stores near a postal code have the route's product. */
export const AvailabilityPage = ClassNamePrefix(function AvailabilityPage({
  match,
}: Pick<RouteProperties, "match">) {
  const { history } = useAppContext();
  const { isMobile } = environment();
  const dispatch: SharedDispatch = useDispatch();
  const { loading: geoLocationLoading, error: geoLocationError } = useSelector(
    ({ sharedGeoLocation }: SharedState) => sharedGeoLocation,
  );
  const showsOnlineShop = useSelector(
    (state: SharedState) => state.sharedConfiguration.features[ONLINE_SHOP_FEATURE],
  );
  const { run, outcome, isRunning } = useRequest(getProductAvailabilityInfo);
  const [resultsFor, setResultsFor] = useState("");

  // Does nothing on mount; the returned cleanup resets the stored availability info when the page
  // is removed.
  useEffect(() => () => dispatch(resetProductAvailabilityInfo()), [dispatch]);

  async function search(postalCode: string) {
    // Set before the request goes out, so that the result line already names the new postal code
    // when the answer to it is drawn.
    setResultsFor(postalCode);
    // A failure is read from the resolved outcome, not caught as an exception. A route without a
    // product code is searched with an empty string.
    const { state, failure } = await run(getProductCodeFromParams(match.params) ?? "", postalCode);
    if (state === "failed") dispatch(showFilteredErrors(failure.errors));
  }

  // For a store with the code `123` this leads to `subsidiaries/123` on a phone and to
  // `subsidiaries/show/123` elsewhere.
  const openStore = (code: string) => redirectTo(history, `subsidiaries/${isMobile ? "" : "show/"}${code}`);

  // Becomes false while the location is being determined or after that has failed, which hides the
  // results even if a request has given an answer.
  const answer = !geoLocationLoading && !geoLocationError && outcome.answer;
  return (
    <div className="availability-page">
      <Text tagName="p" className="_hidden-md-down" code="shared.product.availability.top.text" />
      <PostalCodeSearch
        onPostalCodeSearch={search}
        callImmediately={isMobile}
        trackingScope="deliveryTimeForm"
      />
      <LoadingIndicator type="placeholder" loading={(isRunning || geoLocationLoading) && !geoLocationError} />
      {answer && (
        <div className="availability-results">
          <div className="availability-postalcode _hidden-md-up" role="status">
            <Text
              code="shared.product.availability.showing.results.for.postalCode"
              messageParams={[resultsFor]}
            />
          </div>
          <SubsidiaryList
            subsidiaries={answer.selfServiceDataList}
            onlineAvailable={answer.availabilityStatus === "ONLINEAVAILABLE"}
            showOnlineShopEntry={showsOnlineShop}
            onEntrySelected={openStore}
          />
        </div>
      )}
    </div>
  );
});
