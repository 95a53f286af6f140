/*
 * Shows the editors' delivery texts for the product of the route. The texts are read from the
 * store by product code and requested if they are missing or the route hook asks for it. A request
 * that got no answer offers a retry.
 */
import { getProductDelivery } from "@app/actions/product/getProductDelivery";
import { renderCMSComponents } from "@app/components/cms/renderCMSComponents";
import { LoadFailure } from "@app/components/common/LoadFailure";
import { cmsDeliveryStateSelector } from "@app/selectors/product";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { useState } from "react";
import { ProductSubScreen } from "./ProductSubScreen";
import { type ProductRoute, useRouteProduct } from "./useRouteProduct";

/** What the editors have written about the delivery of a product. */
export default function ProductDeliveryInfo(route: ProductRoute) {
  const { config } = useAppContext();
  const shown = useRouteProduct(route, { subPath: "/delivery" });
  const { loaded, isRequested } = shown;
  // Falsy until the product is loaded, since its code is needed for the lookup.
  const delivery = useAppSelector(
    (state) => loaded && cmsDeliveryStateSelector(state, loaded.product.code)?.cmsDeliveryData,
  );
  // Part of the request's key below: a retry turns "123 0" into "123 1", which makes it a new
  // request for the same product.
  const [attempts, setAttempts] = useState(0);
  // A falsy first argument means there is nothing to request, as before the product is loaded.
  const { state, failure } = useLoad(
    loaded && (isRequested || !delivery) && getProductDelivery(loaded),
    `${loaded?.product.code} ${attempts}`,
  );

  return (
    <ProductSubScreen
      shown={shown}
      title="product.detail.deliveryitemtext"
      className="productdeliveryinfo"
      bodyScope="ProductDeliveryInfo"
      desktopAnchor="#service-and-delivery"
      loading={state === "loading"}
    >
      <div className="contentbox contentbox--noborder productdetails productdetails--delivery">
        {renderCMSComponents(config, delivery?.components, "")}
        {failure?.unanswered && <LoadFailure onRetry={() => setAttempts(attempts + 1)} />}
      </div>
    </ProductSubScreen>
  );
}
