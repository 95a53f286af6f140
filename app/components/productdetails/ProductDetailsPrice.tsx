/*
 * Draws the price block of a product, with structured data for the offer, the energy label and the
 * note on how long the price holds, and leads a tap on the label to its zoom page.
 */
import { ProductEnergyEfficiencyLabel } from "@app/components/product/ProductEnergyEfficiencyLabel";
import { ProductPrice } from "@app/components/product/ProductPrice";
import { redirectTo } from "@app/utils/historyutils";
import { zoomSubPath } from "@app/utils/productutils";
import { injectStructuredDataOffer } from "@app/utils/structuredData";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";
import { ProductDetailsValidUntil } from "./ProductDetailsValidUntil";
import "./ProductDetailsPrice.css";

/** The price with the energy class, and what else is to be said about it. */
export const ProductDetailsPrice = memo(function ProductDetailsPrice({
  product,
}: {
  product?: ProductRecord;
}) {
  const { config, history } = useAppContext();
  // A missing product, a missing price and a price that is not to be shown all leave the block
  // out, structured data included.
  if (!product?.price?.showPrice) return null;
  // Only an undefined showValidUntil counts as true.
  const { code, mobileUrl, eeLabel, showValidUntil = true } = product;

  function onEeLabelTap() {
    // The tap does nothing unless the product's address contains its code and the label has a
    // picture to zoom.
    if (!mobileUrl?.includes(code) || !eeLabel?.hashCode) return;
    redirectTo(history, `${mobileUrl}${zoomSubPath(eeLabel.hashCode)}?eelabel=true`);
  }

  return (
    <div className="productdetail--schnaeppchen--price">
      {injectStructuredDataOffer(config, product)}
      <ProductPrice product={product} />
      <ProductEnergyEfficiencyLabel product={product} onLabelTap={onEeLabelTap} />
      {showValidUntil && <ProductDetailsValidUntil product={product} />}
    </div>
  );
});
