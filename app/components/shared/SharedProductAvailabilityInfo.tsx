/*
 * Shows a product's header and, in the phone app, the stores that have it. The route is resolved
 * to a product first, and the body waits until loading the maps service has ended in either way.
 * Title bar and footer don't wait for that. A replacement from the route lookup takes the place of
 * the whole page.
 */
import { addToCart } from "@app/actions/cart/addToCart";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { ProductDetailsHeader } from "@app/components/product/ProductDetailsHeader";
import { type ProductRoute, useRouteProduct } from "@app/components/productdetails/useRouteProduct";
import { isAddingSelector } from "@app/selectors/product";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { loadGoogleMaps } from "@app/utils/maputils";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { AvailabilityPage } from "@shared/pages/AvailabilityPage";
import { getRootClassNames } from "@shared/utils/classes";
import { useState } from "react";
import { SharedGate } from "./SharedGate";
import "./SharedProductAvailabilityInfo.css";

/** A product, and under it the shared package's page of the stores that have it. */
export default function SharedProductAvailabilityInfo(route: ProductRoute) {
  const { config } = useAppContext();
  const shown = useRouteProduct(route, { subPath: "/availability", alwaysRequests: true });
  const product = shown.productData?.product;
  const dispatch = useAppDispatch();
  // An addition to the cart that is still running puts the whole page into its loading state, just
  // as the product request does.
  const isAdding = useAppSelector(isAddingSelector);

  // Without the maps service the page still takes a postal code from its suggestions.
  const [hasWaitedForMaps, setHasWaitedForMaps] = useState(false);
  useWhenShown(() => {
    const goOn = () => setHasWaitedForMaps(true);
    // The same handler serves success and failure. With the first alone, a failed load would leave
    // the body undrawn.
    loadGoogleMaps(config).then(goOn, goOn);
  });

  // This return stands after all hooks, because React needs the same hooks in the same order at
  // each rendering.
  if (shown.replacement) return shown.replacement;
  // The footer gets "/p/sofa-1#stores" for a desktop address "/p/sofa-1", and no anchor alone
  // while the product or its address is absent.
  return (
    <TitleBarContainer
      loading={shown.loading || isAdding}
      metaData={{
        ...product?.restSeoDTO,
        bodyScope: "ProductAvailabilityInfo",
        bodyCode: product?.code,
        noIndex: true,
        baseStoreRelatedItems: {},
      }}
    >
      {hasWaitedForMaps && (
        <div
          className={`${getRootClassNames()} --border-bottom productavailability`}
          data-country={config.get("countryCode")}
        >
          {product && (
            <ProductDetailsHeader
              title="product.detail.availabilityitemtext"
              product={product}
              addToCart={(addition, notificationType) => dispatch(addToCart(addition, notificationType))}
              showAddToCart={["dornvale-native", "dornvale"].includes(config.get("appName") ?? "")}
            />
          )}
          <SharedGate>
            <AvailabilityPage match={route.match} />
          </SharedGate>
        </div>
      )}
      <Footer desktopUrl={product?.desktopUrl && `${product.desktopUrl}#stores`} />
    </TitleBarContainer>
  );
}
