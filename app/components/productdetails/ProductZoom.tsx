import { addToCart } from "@app/actions/cart/addToCart";
import { ZoomImage } from "@app/components/common/ZoomImage";
import { SimpleContainer } from "@app/components/page/SimpleContainer";
import { AddToCartButton } from "@app/components/product/AddToCartButton";
import { isAddingSelector } from "@app/selectors/product";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectBack } from "@app/utils/historyutils";
import { productPath, showCartButton, zoomSubPath } from "@app/utils/productutils";
import { zoomMark } from "@app/utils/zoomMark";
import { getViewportHeight } from "@core/device/viewport";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { safeDecode } from "@core/urls/safeDecode";
import { useCallback, useEffect, useState } from "react";
import { type ProductRoute, useRouteProduct } from "./useRouteProduct";
import "./ProductZoom.css";

/** Pixels of the window that the picture does not get. */
const FRAME_HEIGHT = { plain: 50, withCart: 118 };

/** One picture of a product, or its energy label, to be enlarged with two fingers. */
export default function ProductZoom(route: ProductRoute) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const imageId = safeDecode(route.match.params.imageHashCode ?? "");
  const { code, productData, loading, replacement } = useRouteProduct(route, {
    subPath: zoomSubPath(imageId),
  });
  const isAdding = useAppSelector(isAddingSelector);
  const product = productData?.product;
  const urlHasEeLabel = route.location.search.toLowerCase().includes("eelabel=true");
  const hasCart = product && !urlHasEeLabel && showCartButton(config, product);

  useEffect(() => {
    zoomMark.set();
    return zoomMark.remove;
  }, []);

  const width = useViewportWidth();
  const [zoomImageHeight, setZoomImageHeight] = useState(0);
  // The room changes when the cart's button comes, and when the phone is turned.
  const measure = useCallback((container: HTMLDivElement) => {
    const observer = new ResizeObserver(() => setZoomImageHeight(container.offsetHeight));
    observer.observe(container);
    return () => observer.disconnect();
  }, []);

  if (replacement) return replacement;
  return (
    <SimpleContainer
      loading={loading || isAdding}
      metaData={{ ...product?.restSeoDTO, bodyScope: "ProductZoom", bodyCode: product?.code }}
    >
      <div className="productzoom">
        <div ref={measure} className="productzoom-container">
          <ZoomImage
            image={getProductImage(product, imageId, urlHasEeLabel)}
            width={width}
            height={zoomImageHeight}
            imageHeight={getViewportHeight() - (hasCart ? FRAME_HEIGHT.withCart : FRAME_HEIGHT.plain)}
            zoomIconTimeout={2000}
            onClose={() => redirectBack(history, productPath(product ?? { code }))}
          />
        </div>
        {hasCart && (
          <div className="contentbox contentbox--noborder">
            <AddToCartButton onClick={() => dispatch(addToCart({ product }, "addtocart"))} />
          </div>
        )}
      </div>
    </SimpleContainer>
  );
}

function getProductImage(product: ProductRecord | undefined, id: string, isEeLabel: boolean) {
  if (isEeLabel) return product?.eeLabel;
  const { pictures = [], medias = [] } = product ?? {};
  return [...pictures, ...medias].find(({ hashCode, cdnFilename }) => hashCode === id || cdnFilename === id);
}
