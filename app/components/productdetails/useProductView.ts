import { trackProduct } from "@app/actions/trackProduct";
import { useAppDispatch } from "@app/store/hooks";
import { addRecentlyViewedProduct } from "@app/utils/recentlyViewedProducts";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useEffect, useRef } from "react";
import type { RouteProduct } from "./useRouteProduct";

/**
 * Reports the view of each product that a screen shows, once, and notes the one that it had to load at its start
 * as recently viewed.
 */
export function useProductView({ code, loaded, isRequested }: RouteProduct, isFirstReported: boolean) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();

  useWhenShown(() => {
    const remembers = config.get("productcellContainer.recentlyViewedProducts.enabled");
    if (isRequested && remembers) addRecentlyViewedProduct(config, code);
  });

  const reported = useRef(isFirstReported ? code : undefined);
  const product = loaded?.product;
  useEffect(() => {
    if (!product || product.code === reported.current) return;
    reported.current = product.code;
    dispatch(trackProduct(product, locale.getMessage("tracking.products")));
  }, [product, dispatch, locale]);
}
