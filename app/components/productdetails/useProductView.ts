import { trackProduct } from "@app/actions/trackProduct";
import { useAppDispatch } from "@app/store/hooks";
import { addRecentlyViewedProduct } from "@app/utils/recentlyViewedProducts";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useEffect, useRef } from "react";
import type { RouteProduct } from "./useRouteProduct";

/**
 * Reports the view of each product that a screen shows, once, and notes the one of its first visit as recently
 * viewed. Without `shouldTrack` the first product counts as reported.
 */
export function useProductView({ code, loaded, isFirstVisit }: RouteProduct, shouldTrack: boolean) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();

  useWhenShown(() => {
    const remembers = config.get("productcellContainer.recentlyViewedProducts.enabled");
    if (isFirstVisit && remembers) addRecentlyViewedProduct(config, code);
  });

  const trackedCode = useRef(shouldTrack ? undefined : code);
  const product = loaded?.product;
  useEffect(() => {
    if (!product || product.code === trackedCode.current) return;
    trackedCode.current = product.code;
    dispatch(trackProduct(product, locale.getMessage("tracking.products")));
  }, [product, dispatch, locale]);
}
