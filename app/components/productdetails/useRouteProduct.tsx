import { getProduct } from "@app/actions/product/getProduct";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { makeProductStateByProductCodeSelector } from "@app/selectors/product";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import { replaceUrl } from "@app/utils/historyutils";
import { isNewUrl } from "@app/utils/linkutils";
import { isVariantOf } from "@app/utils/productutils";
import { getSeoUrl } from "@app/utils/urlutils";
import { environment, isDrawnByServer } from "@core/environment";
import { readablePath } from "@core/history/createHistory";
import { getProductCodeFromUrlParam } from "@core/product/productCode";
import type { ProductData, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useLoad } from "@core/requests/useLoad";
import type { RouteMatch } from "@core/router/matchPath";
import { Redirect } from "@core/router/Redirect";
import type { RouteProperties } from "@core/router/RouterContext";
import { type ReactNode, useEffect, useRef, useState } from "react";

export type ProductRoute = Pick<RouteProperties, "match" | "location">;

export interface RouteProduct {
  /** As the address has it. */
  code: string;
  /** What to draw. While the product loads, that is its tile of the listing or the variant shown before. */
  productData?: ProductData;
  /** The product of the address, once it is there. */
  loaded?: ProductData;
  loading: boolean;
  /** The screen has asked for it, and not found it in the store. */
  isRequested: boolean;
  /** The customer has not come back to a product that the store had kept: it was asked for here, or by the server. */
  isFirstVisit: boolean;
  /** Takes the place of the screen: an error page, or the server's redirect to the product's own address. */
  replacement?: ReactNode;
}

interface Options {
  /** What follows the product in the screen's address, as in "/service". */
  subPath?: string;
  /** Also when the store has the product. */
  alwaysRequests?: boolean;
  /** The screen stays when its address changes, so it is drawn for the corrected one, too. */
  isOnePage?: boolean;
  /** For every product, unless given. */
  correctsAddress?: (product: ProductRecord) => boolean;
}

/** The product that the address names: loads it, and brings the address to the product's own. */
export function useRouteProduct(
  { match, location }: ProductRoute,
  { subPath = "", alwaysRequests = false, isOnePage = false, correctsAddress = () => true }: Options = {},
): RouteProduct {
  const { history } = useAppContext();
  const code = codeOf(match);
  const [selectState] = useState(makeProductStateByProductCodeSelector);
  const state = useAppSelector((root) => selectState(root, { match }));
  const preview = state?.productData?.isListingData ? state.productData : undefined;
  const stored = (!preview && state?.productData) || undefined;
  // A new request empties the store's entry, and a scanned code is only another spelling of the product's own.
  const last = useLastValue(stored);
  const own = stored ?? (last?.product.code === code ? last : undefined);

  const isFirstProduct = useRef(true);
  useEffect(() => {
    isFirstProduct.current = false;
  }, []);
  const isKnown = isFirstProduct.current ? stored && !alwaysRequests : own && !stored;
  const outcome = useLoad(!isKnown && getProduct(code), code);
  const isRequested = outcome.state !== "idle";
  const loading = outcome.state === "loading";
  const loaded = loading ? stored : own;

  // The server's error page stays until the browser has more luck. Any other stored error is an old one.
  const [served] = useState(() => (isDrawnByServer() ? { code, failure: state?.productError } : undefined));
  const failure = outcome.failure ?? (loading && served?.code === code && served.failure);

  const ownPath = loaded && correctsAddress(loaded.product) && getSeoUrl(loaded.product.desktopUrl);
  const isElsewhere = ownPath && !isNewUrl(location.pathname, readablePath(ownPath));
  const target = isElsewhere && !failure ? ownPath + subPath : undefined;
  useEffect(() => {
    // The answer may reach a page that the customer has just left.
    if (!target || history.location.pathname !== location.pathname) return;
    replaceUrl(history, target + history.location.search, !isOnePage);
  }, [target, location, history, isOnePage]);

  return {
    code,
    productData: own ?? (last && isVariantOf(last, code) ? last : preview),
    loaded,
    loading,
    isRequested,
    isFirstVisit: isRequested || served !== undefined,
    replacement:
      target && environment().isSSR ? (
        <Redirect to={target + location.search} />
      ) : (
        handlePossibleError(failure || undefined)
      ),
  };
}

/** The `fetchData` of a screen that the server draws with its product. */
export const fetchRouteProduct = (store: ShopStore, match: RouteMatch) =>
  store.dispatch(getProduct(codeOf(match)));

const codeOf = ({ params }: RouteMatch) => getProductCodeFromUrlParam(params.productUrlParam) ?? "";
