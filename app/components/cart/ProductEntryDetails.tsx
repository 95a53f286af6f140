/*
 * Draws the describing part of a position, from labels and header down to the price. Whether the
 * product is sold in another unit than it is priced in decides on the selling amount, and together
 * with isCartEntry and isVok on the price.
 */
import Message from "@app/components/common/Message";
import { ProductConfiguredFragment } from "@app/components/product/ProductConfiguredFragment";
import { ProductHeaderFragment } from "@app/components/product/ProductHeaderFragment";
import { ProductPrice } from "@app/components/product/ProductPrice";
import { getSellingAmountText } from "@app/utils/pricecalcutils";
import { Markup } from "@core/markup/Markup";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { ProductEntryEyeCatchers } from "./ProductEntryEyeCatchers";

interface ProductEntryDetailsProps {
  product: ProductRecord;
  isCartEntry?: boolean;
}

export function ProductEntryDetails({ product, isCartEntry = true }: ProductEntryDetailsProps) {
  const { config, locale } = useAppContext();
  const isPricedByArea = product.productUnitDiffersToPriceUnit;
  // Stays false for a product sold in the unit of its price, and then no amount is drawn.
  const sellingAmount = isPricedByArea && getSellingAmountText(config, locale, product.sellingAmount);
  // The price is left out in a single case: a position of a reservation, sold in the unit of its
  // price, without isVok. There ProductEntryFooter shows the product's price where it would
  // otherwise show the total.
  return (
    <div className="product__info">
      <ProductEntryEyeCatchers product={product} />
      <ProductHeaderFragment product={product} />
      <ProductConfiguredFragment product={product} />
      {sellingAmount && <Markup className="product__sellingamount" html={sellingAmount} />}
      <Variants {...product} />
      {(isPricedByArea || isCartEntry || config.isVok) && <ProductPrice product={product} />}
    </div>
  );
}

function Variants({ color, type, dimensions }: ProductRecord) {
  // Missing parts are dropped before joining, so no stray comma appears: "red" and "oak" give
  // "red, oak", "red" alone gives "red".
  return (
    <div className="product__variants">
      {[color, type].filter(Boolean).join(", ")}
      {dimensions && (
        <div>
          <Message code="cart.dimensions" /> {dimensions}
        </div>
      )}
    </div>
  );
}
