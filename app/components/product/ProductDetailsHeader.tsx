/*
 * Composes picture, labels, number, name, attributes, price and cart button of one product into a
 * header. The pieces are built once as elements and then placed in one of two layouts, chosen by
 * config.isVok, so a change to a piece reaches both. The click on the cart button goes back to the
 * caller through addToCart.
 */
import { Headline } from "@app/components/common/Headline";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { showCartButton } from "@app/utils/productutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import type { ComponentProps } from "react";
import { AddToCartButton } from "./AddToCartButton";
import { ProductEyeCatchers } from "./ProductEyeCatchers";
import { ProductPrice } from "./ProductPrice";
import { ProductSummaryPairs } from "./ProductSummaryPairs";
import "./ProductDetailsHeader.css";

interface ProductDetailsHeaderProps {
  /** Message code of the screen's headline. */
  title?: string;
  product?: ProductRecord;
  addToCart?: (addition: { product: ProductRecord }, notificationType: string) => void;
  showAddToCart?: boolean;
  /** Of the headline on Dornvale's own screens. */
  headlineType?: ComponentProps<typeof Headline>["type"];
}

/** What stands over the screens about one product: ratings, stores, delivery and service. */
export function ProductDetailsHeader({
  title = "",
  product: record,
  addToCart,
  showAddToCart = true,
  headlineType = "h3",
}: ProductDetailsHeaderProps) {
  const { config } = useAppContext();
  // The pieces below read their fields from an empty object when no product was passed; record
  // itself stays undefined, so the click handler can still tell the difference.
  const product: Partial<ProductRecord> = record ?? {};

  const image = product.mainPicture && (
    <div className="product__image">
      <Image image={product.mainPicture} width={60} />
    </div>
  );
  const labels = (
    <div className="product__labels">
      <ProductEyeCatchers product={product} />
    </div>
  );
  const data = (
    <>
      <div className="product__artnr">
        <Message code="productDetailsHeader.articleNumber" /> {product.articleNumber}
      </div>
      <Headline type="h3" className="product__title" text={product.name} />
      <ProductSummaryPairs productSummaryPairs={product.productSummaryPairs} />
      <ProductPrice product={product} />
    </>
  );
  // The box is rendered even when the button is not: the button needs both the caller's
  // showAddToCart and the check of showCartButton. A click without a record does nothing.
  const cartBox = (
    <div className="contentbox addToCart">
      <AddToCartButton
        basketShown={showAddToCart && showCartButton(config, product)}
        iconOnly={config.isVok}
        onClick={() => record && addToCart?.({ product: record }, "addtocart")}
      />
    </div>
  );

  // Here the title follows the product and the labels sit inside the data column. In the other
  // layout the title comes first as a fixed h2, so headlineType has no effect there.
  if (config.isVok) {
    return (
      <div className="productdetails__header">
        <div className="product">
          {image}
          <div className="product__data">
            {labels}
            {data}
          </div>
          {cartBox}
        </div>
        <Headline type={headlineType} className="title" code={title} />
      </div>
    );
  }
  return (
    <div className="productdetails__header">
      <Headline type="h2" borderBottom code={title} />
      <div className="product">
        {image}
        {labels}
        <div className="product__data">{data}</div>
      </div>
      {cartBox}
    </div>
  );
}
