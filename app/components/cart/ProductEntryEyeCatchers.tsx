/*
 * Draws the labels of a product under isVok, and else nothing, not even the element around them.
 */
import { ProductEyeCatchers } from "@app/components/product/ProductEyeCatchers";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";

const LABELS = ["liveshopping", "special_offer", "sale", "new"];

/** Only Dornvale itself labels the products of a basket. */
export function ProductEntryEyeCatchers({ product }: { product: ProductRecord }) {
  const { config } = useAppContext();
  // One listed code is enough; ProductEyeCatchers then gets the whole product, not just the codes
  // that matched.
  if (!config.isVok || !product.eyecatcher?.some((code) => LABELS.includes(code))) return null;
  return (
    <div className="product__labels">
      <ProductEyeCatchers product={product} />
    </div>
  );
}
