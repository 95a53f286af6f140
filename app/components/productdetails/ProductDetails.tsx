/*
 * Draws the page for a product route. The route is turned into a product code, data and a loading
 * state, or into a replacement that is drawn instead; the data then feeds the actions, the view
 * tracking, the title bar and the content. Whether the overlay of related products is open is kept
 * here, because the title bar's buttons and the overlay both change it. The zoom mark is read on
 * the first draw and removed once the page is shown, and this order keeps a return from the zoom
 * from counting as a view.
 */
import { getCmsPageForPeerius } from "@app/actions/keptPages";
import { Footer } from "@app/components/footer/Footer";
import type { TitleBarButtons } from "@app/components/page/TitleBar";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { isAddingSelector } from "@app/selectors/product";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { relatedProductsAvailable } from "@app/utils/productutils";
import { zoomMark } from "@app/utils/zoomMark";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import type { ProductData, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import type { SeoRecord } from "@core/seo/types";
import { getRatings } from "@shared/actions/ratings";
import clsx from "clsx";
import { useDeferredValue, useState } from "react";
import { ProductContent } from "./ProductContent";
import { RelatedProductsOverlay } from "./RelatedProductsOverlay";
import { useProductActions } from "./useProductActions";
import { useProductView } from "./useProductView";
import { fetchRouteProduct, type ProductRoute, useRouteProduct } from "./useRouteProduct";

/** The screen of a product. It stays when the customer goes on to a variant or another product. */
export default function ProductDetails(route: ProductRoute) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const shown = useRouteProduct(route, { isOnePage: true });
  const { code, productData, loading, replacement } = shown;
  const actions = useProductActions(shown.loaded?.product, route.location);
  const isAdding = useAppSelector(isAddingSelector);

  // Read while drawing: the zoom screen may take its mark along before any effect runs.
  const [shouldTrack] = useState(() => environment().isSSR || !zoomMark.isSet());
  useProductView(shown, shouldTrack);
  useRatingsAfterProbe(code);
  // Removing the mark here limits it to one showing, so the next visit counts again.
  useWhenShown(() => {
    zoomMark.remove();
    const pageType = config.get("cms.pageType.productdetailpage") ?? "PRODUCTDETAIL";
    dispatch(getCmsPageForPeerius(config.get("cms.productdetailpage") ?? "", pageType));
  });

  const [showRelatedProductsOverlay, setOverlayShown] = useState(false);
  const onRelatedProductsOverlayClose = () => setOverlayShown(false);
  // The screen stays mounted from one product to the next, so an open overlay has to be closed
  // when the code changes.
  useNewRecord(code, onRelatedProductsOverlayClose);

  // A product that was waited for shows its offer first, and the rest when that is there.
  const isWhole = useDeferredValue(productData !== undefined);

  // Stands below the hooks because React needs them to run in the same order on every draw.
  if (replacement) return replacement;
  const product = productData?.product;
  return (
    <TitleBarContainer
      buttons={getTitleBarButtons(productData, history, showRelatedProductsOverlay, setOverlayShown)}
      overlayContent={
        showRelatedProductsOverlay && (
          <RelatedProductsOverlay productData={productData} onClose={onRelatedProductsOverlayClose} />
        )
      }
      loading={loading || isAdding || actions.isOpeningConfigurator}
      metaData={getMetaInfo(product)}
    >
      <ProductContent code={code} productData={productData} actions={actions} isWhole={isWhole} />
      {isWhole && !loading && <Footer desktopUrl={product?.desktopUrl} />}
    </TitleBarContainer>
  );
}

ProductDetails.fetchData = fetchRouteProduct;

/** The probe of a ratings screen can end after the customer has come back from there. */
function useRatingsAfterProbe(code: string) {
  const dispatch = useAppDispatch();
  const isProbing = useAppSelector(({ sharedRatings }) => sharedRatings.ratingsOptionsLoading);
  const mayRead = useAppSelector(({ sharedRatings }) => sharedRatings.isAllowedGetMethod);
  // The start of a probe changes the value as well, so the callback acts only when the probe is
  // over and reading is allowed.
  useNewRecord(isProbing, () => !isProbing && mayRead && dispatch(getRatings(code)));
}

function getTitleBarButtons(
  productData: ProductData | undefined,
  history: EnhancedHistory,
  isOverlayShown: boolean,
  setOverlayShown: (isShown: boolean) => void,
): TitleBarButtons {
  const { categoryCode, categoryNames } = productData?.product.trackingInfo ?? {};
  const close = { text: "titlebar.button.back", callback: () => setOverlayShown(false) };
  // Takes the last of the category names as its text, which is no message code. A categoryCode of
  // "c12" leads to "/-c12"; without a code there is no button.
  const toCategory = categoryCode
    ? { text: categoryNames?.at(-1), isMessageCode: false, callback: () => history.push(`/-${categoryCode}`) }
    : undefined;
  const related = {
    text: productData?.serienProducts?.length
      ? "titlebar.button.series"
      : "product.crossselling.similarproducts",
    className: clsx("subheader__button--right", isOverlayShown && "subheader__button--disabled"),
    callback: () => setOverlayShown(!isOverlayShown),
  };
  // While the overlay is open, going back only closes it, on an entry page too. Otherwise only an
  // entry page gets its own button, which leads to the category.
  return {
    back: isOverlayShown ? { ...close, entryPage: close } : { entryPage: toCategory },
    right1: relatedProductsAvailable(productData) ? related : undefined,
  };
}

/**
 * The product's SEO values are spread first, so the canonical address, scope and code set here win
 * over entries of the same name.
 */
const getMetaInfo = (product?: ProductRecord): SeoRecord => ({
  ...product?.restSeoDTO,
  canonical: product?.desktopUrl,
  bodyScope: "ProductDetail",
  bodyCode: product?.code,
});
