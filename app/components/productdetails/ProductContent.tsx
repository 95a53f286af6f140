/*
 * Builds the body of the product screen: structured data, the offer with its buttons, and below it
 * the sections, editorial content and sharing. The data can be missing or still belong to the
 * variant before, so the offer waits for it while the outer frame is rendered at once. The same
 * actions object reaches the area form and the buttons, and its form ref is what connects the two.
 * A layout effect compares each new code with the one before and decides whether the screen
 * returns to its top.
 */
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { withBrowserOnly } from "@app/hoc/withBrowserOnly";
import { asyncComponentFactory } from "@app/routing/asyncComponentFactory";
import { useAppSelector } from "@app/store/hooks";
import { getSellingAmountText } from "@app/utils/pricecalcutils";
import { isVariantOf } from "@app/utils/productutils";
import {
  injectStructuredDataImages,
  injectStructuredDataProduct,
  injectStructuredDataRating,
} from "@app/utils/structuredData";
import type { ProductData } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { useLayoutEffect, useRef } from "react";
import { LinkListAccordion } from "./LinkListAccordion";
import { ProductButtons } from "./ProductButtons";
import { ProductDetailsAffirmators } from "./ProductDetailsAffirmators";
import { DeliveryTime, ProductDetailsAvailability } from "./ProductDetailsAvailability";
import { ProductDetailsCarousel } from "./ProductDetailsCarousel";
import { ProductDetailsPrice } from "./ProductDetailsPrice";
import { ProductDetailsSharing, supportsSharing } from "./ProductDetailsSharing";
import { ProductDetailsTop } from "./ProductDetailsTop";
import { ProductVariants } from "./ProductVariants";
import { setEntries } from "./setEntries";
import type { ProductActions } from "./useProductActions";
import "./productDetailView.css";
import "./ProductContent.css";

interface ProductContentProps {
  /** The product that the address names; `productData` may still be that of the variant before it. */
  code: string;
  /**
   * Undefined until something has been loaded, and then the offer is left out.
   */
  productData?: ProductData;
  actions: ProductActions;
  /** Off: only the offer at its top. */
  isWhole: boolean;
}

/** Few products are priced by area, and only they need the code of forms. */
const PriceCalculation = withBrowserOnly(
  asyncComponentFactory({
    chunkName: "PriceCalculation",
    // The dynamic import gives the form a chunk of its own. A static import of the same module
    // elsewhere in the main bundle would undo that.
    load: () => import("./PriceCalculation"),
    isMainScreen: true,
  }),
);

/** What the product screen shows inside its frame. */
export function ProductContent({ code, productData, actions, isWhole }: ProductContentProps) {
  const { config } = useAppContext();
  const cmsPage = useAppSelector(({ cms }) => cms.cmsProductDetailsPage);
  const view = useTopForOtherProducts(code, productData);
  // Undefined without data. The accordion then receives undefined and falls back to its empty
  // list, and the CMS page is not rendered.
  const product = productData?.product;

  return (
    <div
      ref={view}
      className="productdetailview"
      itemScope
      itemType="http://schema.org/Product"
      data-tracking-scope="ProductDetail"
    >
      {injectStructuredDataProduct(product)}
      {injectStructuredDataImages(config, product)}
      {injectStructuredDataRating(product)}
      {productData && <Offer productData={productData} actions={actions} />}
      {isWhole && (
        <>
          <LinkListAccordion entries={product && setEntries(config, product)} />
          {product && <CmsPageComponent cmsPage={cmsPage} />}
          <ProductDetailsAffirmators product={product} />
          {supportsSharing(config) && <ProductDetailsSharing productData={productData} />}
        </>
      )}
    </div>
  );
}

/** What it is, what it costs, and how to get it. */
function Offer({ productData, actions }: { productData: ProductData; actions: ProductActions }) {
  const { config, locale } = useAppContext();
  const { product } = productData;
  // Brings the selling amount and the area form. The form also needs a product that can be put in
  // the cart or reserved, since its amount serves those bookings.
  const isByArea = product.productUnitDiffersToPriceUnit;
  // False for other products, which renders nothing below.
  const sellingAmount = isByArea && getSellingAmountText(config, locale, product.sellingAmount);
  // Two media give the price block its offset; one, none or a missing list do not.
  const hasSeveralMedia = (product.medias?.length ?? 0) > 1;

  return (
    <div className="contentbox product">
      <ProductDetailsTop product={product} enableRating={product.ratingData?.ratingEnabled} />
      <ProductDetailsCarousel product={product} isListingData={productData.isListingData} />
      <div className={clsx("productdetail--schnaeppchen--top", hasSeveralMedia && "offset--top")}>
        <ProductDetailsPrice product={product} />
        {sellingAmount && <div className="selling-amount">{sellingAmount}</div>}
      </div>
      {!config.isVok && <ProductDetailsAvailability product={product} />}
      <ProductVariants productData={productData} />
      {isByArea && (product.basketShown || product.reserveable) && (
        <div className="pricecalculation">
          <PriceCalculation productCode={product.code} form={actions.priceCalculationForm} />
        </div>
      )}
      <ProductButtons product={product} actions={actions} />
      {config.isVok && <DeliveryTime product={product} />}
    </div>
  );
}

/** Another product is read from its top; whoever chooses a variant stays at the choice. */
function useTopForOtherProducts(code: string, productData?: ProductData) {
  // Marks the root of this view, from which the effect climbs to the scrolling element around it.
  const view = useRef<HTMLDivElement>(null);
  // What the effect saw at its last run. A ref, because updating it must not cause another render.
  const before = useRef({ code, productData });
  // Runs after the DOM has changed but before the browser paints, so the new product is not seen
  // for a moment at the old scroll position.
  useLayoutEffect(() => {
    const left = before.current;
    // Has to precede the early return. Otherwise a step without scrolling would leave an outdated
    // product for the next comparison.
    before.current = { code, productData };
    // The first run and a mere arrival of data have the same code and end here. From product A to
    // its variant A2 the data of A recognises A2 and the position stays; from A to an unrelated B
    // it goes to the top. If A had no data yet, A2 counts as another product.
    if (left.code === code || (left.productData && isVariantOf(left.productData, code))) return;
    const scroller = view.current?.closest(".content-children");
    if (scroller) scroller.scrollTop = 0;
  }, [code, productData]);
  return view;
}
