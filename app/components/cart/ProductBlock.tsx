import { ProductImage } from "@app/components/product/ProductImage";
import type { ProductRecord } from "@core/product/types";
import { Link } from "@core/router/Link";
import { safeEncode } from "@core/urls/safeEncode";
import type { ReactNode } from "react";
import "./ProductEntry.css";

/** The picture beside the details. It leads to the product's screen, which could not show a configuration. */
export function ProductBlock({ product, children }: { product: ProductRecord; children: ReactNode }) {
  const block = {
    className: "cart-entry__product",
    children: (
      <>
        <ProductImage picture={product.mainPicture} width={96} height={72} />
        {children}
      </>
    ),
  };
  return product.configuredProduct ? (
    <div {...block} />
  ) : (
    <Link {...block} to={`/p/${safeEncode(product.code)}`} />
  );
}
