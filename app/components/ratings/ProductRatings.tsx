/*
 * Shows the ratings of the product that the route names, inside the product's sub-screen. The
 * product comes through useRouteProduct, and the list itself is drawn by SharedRatingsPage. When
 * loading has ended without a product that can be rated, an effect puts the product's own path in
 * place of this address.
 */
import { LoadFailure } from "@app/components/common/LoadFailure";
import { ProductSubScreen } from "@app/components/productdetails/ProductSubScreen";
import { type ProductRoute, useRouteProduct } from "@app/components/productdetails/useRouteProduct";
import { SharedRatingsPage } from "@app/components/shared/SharedRatingsPage";
import { replaceUrl } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { getRootClassNames } from "@shared/utils/classes";
import { useEffect } from "react";
import { canBeRated, hasNoRatings, productPathOf } from "./ratedProduct";

/** What customers say about a product. */
export default function ProductRatings(route: ProductRoute) {
  const { history } = useAppContext();
  const isCurrent = useIsCurrent();
  const shown = useRouteProduct(route, {
    subPath: "/ratings",
    alwaysRequests: true,
    correctsAddress: canBeRated,
  });

  // False or a path, such as "/p/4" for a product that didn't come; as a plain value it lets the
  // effect run only when the target changes.
  const wayOut = hasNoRatings(shown) && productPathOf(shown);
  useEffect(() => {
    if (wayOut && isCurrent()) replaceUrl(history, wayOut);
  }, [wayOut, isCurrent, history]);

  return (
    <ProductSubScreen
      shown={shown}
      title="product.productRatings.title"
      headlineType="h1"
      className="productratings"
      bodyScope="ProductRatings"
      desktopAnchor="#ratings"
    >
      <div className={getRootClassNames()}>
        <SharedRatingsPage match={route.match} LoadFailure={LoadFailure} />
      </div>
    </ProductSubScreen>
  );
}
