import { CustomSlider } from "@app/components/common/CustomSlider";
import { Headline } from "@app/components/common/Headline";
import { ProductTile } from "@app/components/product/ProductTile";
import { getViewportHeight } from "@core/device/viewport";
import type { ListingProduct, ProductData } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { type MouseEvent, type ReactNode, useEffect, useEffectEvent } from "react";
import "./RelatedProductsOverlay.css";

interface RelatedProductsOverlayProps {
  productData?: ProductData;
  onClose: () => void;
}

/** Below it two carousels need the whole layer. */
const LOW_VIEWPORT = 500;

/** A layer with the product's series, or else with what is related and recommended. */
export function RelatedProductsOverlay({ productData, onClose }: RelatedProductsOverlayProps) {
  const { serienProducts = [], relatedProducts = [], recommendedProducts = [] } = productData ?? {};
  const isFull =
    relatedProducts.length > 0 && recommendedProducts.length > 0 && getViewportHeight() < LOW_VIEWPORT;
  return (
    <Overlay onClose={onClose}>
      <div className="relatedproducts-overlay">
        {serienProducts.length > 0 ? (
          <Carousel title="product.crossselling.series" products={serienProducts} />
        ) : (
          <div className={clsx(isFull && "relatedproducts-overlay--full")}>
            <Carousel title="product.crossselling.related" products={relatedProducts} />
            <Carousel title="product.crossselling.recommended" products={recommendedProducts} />
          </div>
        )}
      </div>
    </Overlay>
  );
}

function Carousel({ title, products }: { title: string; products: ListingProduct[] }) {
  const { config } = useAppContext();
  if (products.length === 0) return null;
  return (
    <section>
      <Headline type="h2" code={title} />
      <CustomSlider slidesToShow={2} slidesToScroll={2}>
        {products.map((product) => (
          <div key={product.code} className="relatedproducts-overlay__slide">
            <ProductTile
              product={product}
              productUrl="/p/"
              imageHeight={config.get("dimensions.productTileImageHeight")}
            />
          </div>
        ))}
      </CustomSlider>
    </section>
  );
}

/** Closes by a click beside its content, or by the Escape key. */
function Overlay({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const closeByKey = useEffectEvent(({ key }: KeyboardEvent) => key === "Escape" && onClose());
  useEffect(() => {
    const listener = (event: KeyboardEvent) => closeByKey(event);
    document.addEventListener("keydown", listener);
    return () => document.removeEventListener("keydown", listener);
  }, []);

  function closeByBackdrop(event: MouseEvent) {
    if (event.target !== event.currentTarget) return;
    event.preventDefault();
    onClose();
  }

  return (
    // biome-ignore lint/a11y: the keys are heard wherever the focus is
    <div className="overlay" onClick={closeByBackdrop}>
      {children}
    </div>
  );
}
