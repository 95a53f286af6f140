/*
 * Renders the current price, with the old price before it and the price of one selling unit after
 * it where they apply. The container of the old price is rendered even when it stays empty.
 */
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import type { ProductBase } from "@core/product/types";

interface ProductPriceProps {
  product: Pick<ProductBase, "price" | "pricePerSellingUnit" | "sellingUnit">;
  /** Of the price while it is the only one. */
  className?: string;
  /** Stands directly in front of the old price. */
  text?: string;
  strikeThroughOldPrice?: boolean;
}

export function ProductPrice({
  product: { price, pricePerSellingUnit = 0, sellingUnit = "" },
  className = "",
  text,
  strikeThroughOldPrice,
}: ProductPriceProps) {
  // A current price of 0 counts as no price, and the price per unit then goes with it.
  if (!price?.showPrice || !price.current) return null;
  const { current, old = 0, asterisks } = price;
  // With a current price of 100, an old one of 150 is shown, while 100 or 0 is not. Once it is
  // shown, the current price takes its own class instead of className.
  const showsOldPrice = price.showOldPrice && old > 0 && old !== current;
  return (
    <div className="product__price">
      <div className="product__price__old-container">
        {showsOldPrice && (
          <>
            <FormattedPrice
              className="product__price__old"
              value={old}
              prependText={text}
              strikeThrough={strikeThroughOldPrice}
            />
            <span className="product__price__old product__price__asterisks">{asterisks}</span>
          </>
        )}
      </div>
      <FormattedPrice className={showsOldPrice ? "product__price__new" : className} value={current} />
      {pricePerSellingUnit > 0 && (
        <FormattedPrice
          className="product__price__per__unit"
          value={pricePerSellingUnit}
          appendText={`/${sellingUnit}`}
        />
      )}
    </div>
  );
}
