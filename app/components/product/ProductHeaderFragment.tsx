/*
 * Shows the title of a product and, where wanted, its number behind a translated label. Name and
 * number fall back separately from the configured data to the product, so a configuration that has
 * only a name still shows the product's own number.
 */
import { Headline } from "@app/components/common/Headline";
import { addSpaceIfNeeded } from "@app/utils/commonutils";
import type { ProductBase } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";

interface ProductHeaderFragmentProps {
  product?: Partial<ProductBase>;
  showArticleNumber?: boolean;
}

/** Name and number of a product; a configured one has its own. */
export const ProductHeaderFragment = memo(function ProductHeaderFragment({
  product = {},
  showArticleNumber = true,
}: ProductHeaderFragmentProps) {
  const { config, locale } = useAppContext();
  // Configured data is ignored unless the flag is set, even when it is there.
  const configured = product.configuredProduct ? product.configuredProductData : undefined;
  const title = configured?.name || product.name || "";
  // Empty strings fall through as well, because of the || operators.
  const number = configured?.productNumber || product.articleNumber || product.code;
  const numberLabel = locale.getMessage("notification.product.detail.productcode");
  return (
    <>
      {config.isVok ? (
        <p className="product__title">{title}</p>
      ) : (
        <Headline type="h3" className="product__title" text={title} />
      )}
      {showArticleNumber && number && (
        <div className="product__artnr">
          {numberLabel}
          {addSpaceIfNeeded(numberLabel)}
          {number}
        </div>
      )}
    </>
  );
});
