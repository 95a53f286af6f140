/*
 * Finds the stores around a position and lists each with a green or red mark for the product. The
 * search field reports a postal code, which goes to the store, and a position, which starts the
 * request. The stores found and any error come back through the store, while the request hook
 * tells whether this screen has searched and whether a search is running. As that part of the
 * store outlives the screen, it is reset when the screen is shown, and its content is held back
 * until the first search here.
 */
import {
  getProductAvailabilityInfoByPosition,
  resetProductAvailabilityInfo,
} from "@app/actions/product/productAvailability";
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import Message from "@app/components/common/Message";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { ShopList } from "@app/components/shop/ShopList";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRequest } from "@core/requests/hooks";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { ProductSubScreen } from "./ProductSubScreen";
import { type ProductRoute, useRouteProduct } from "./useRouteProduct";

/** Which stores near the customer have the product. */
export default function ProductAvailabilityInfo(route: ProductRoute) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const shown = useRouteProduct(route, { subPath: "/availability", alwaysRequests: true });
  // Can be missing although stores were found by position. The status text needs it as its
  // parameter and is then left out, while the list still appears.
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  const stores = useAppSelector(({ product }) => product.productAvailability);
  const hasFailed = useAppSelector(({ product }) => Boolean(product.productAvailabilityError));
  // Its outcome is idle until run is first called, which happens when the search field delivers a
  // position.
  const search = useRequest(getProductAvailabilityInfoByPosition);
  // Not at the end: the next product's screen may have found its stores before this one has gone.
  useWhenShown(() => dispatch(resetProductAvailabilityInfo()));

  // Until then the store holds those of the screen before.
  const hasSearched = search.outcome.state !== "idle";
  // Empty before the first search, whatever the store holds, so neither the status text nor
  // earlier stores appear. Afterwards a store is green if availableInWarehouse is truthy, and a
  // missing value gives red like false.
  const rows = (hasSearched ? stores : []).map(
    (subsidiary): SubsidiaryAvailability => ({
      subsidiary,
      availability: subsidiary.availableInWarehouse ? "green" : "red",
    }),
  );
  // Shared by the result and the error message, so both have the same rank in the page.
  const tagName = config.isVok ? "p" : "h4";

  return (
    <ProductSubScreen
      shown={shown}
      title="product.detail.availabilityitemtext"
      className="productavailabilityview"
      bodyScope="ProductAvailabilityInfo"
      desktopAnchor="#stores"
      loading={search.isRunning}
      showAddToCart={config.isVok}
    >
      <PostalCodeSearch
        postalCode={postalCode}
        locationSearchButtonMessageCode="product.detail.availabilitybutton"
        dataTrackingScope="deliveryTimeForm"
        onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
        onPositionReceived={(position) => search.run(shown.code, position)}
        onEmptyPostalCodeSet={() => dispatch(resetProductAvailabilityInfo())}
      />
      <div role="status">
        {rows.length > 0 && postalCode && (
          <Message
            tagName={tagName}
            className={config.isVok ? "contentbox info-message" : "contentbox"}
            code="product.detail.availabilitystatustext"
            messageParams={[postalCode]}
          />
        )}
        {hasSearched && hasFailed && (
          <Message
            tagName={tagName}
            className="contentbox info-message"
            code="product.detail.availabilityerrortext"
          />
        )}
      </div>
      <ShopList shops={rows} onEntrySelected={(code) => redirectTo(history, `/subsidiaries/${code}`)} />
    </ProductSubScreen>
  );
}
