/*
 * Lays out products two to a row, each tile at most half the viewport wide. An empty list draws
 * nothing at all, not even the surrounding box.
 */
import { ProductTile } from "@app/components/product/ProductTile";
import type { ListingProduct } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { chunk } from "es-toolkit";

/** A theme's products in rows of two. */
export function ThemeProductList({ products }: { products: ListingProduct[] }) {
  const { config } = useAppContext();
  const maxWidth = useViewportWidth() / 2;
  if (products.length === 0) return null;
  // Three products give rows of two and one, and the short row gets an empty tile so that it also
  // has two cells. A row's key joins its product codes, so it changes when the products in the row
  // do.
  return (
    <div className="productlist">
      {chunk(products, 2).map((row) => (
        <div key={row.map(({ code }) => code).join("")} className="productlist__row">
          {row.map((product, position) => (
            <ProductTile
              key={product.code || position}
              product={product}
              imageHeight={config.get("dimensions.productTileImageHeight")}
              maxWidth={maxWidth}
              showEnergyLabel
            />
          ))}
          {row.length === 1 && <div className="producttile" />}
        </div>
      ))}
    </div>
  );
}
