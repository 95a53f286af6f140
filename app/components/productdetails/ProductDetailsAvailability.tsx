/*
 * Draws one line from a product's availability status, its delivery time and the note on delivery
 * costs, each part deciding for itself whether it appears.
 */
import Message from "@app/components/common/Message";
import type { ProductRecord } from "@core/product/types";
import { DeliveryCostsNote } from "./ProductDetailsValidUntil";

/** Whether the product can be had online, how soon, and that delivery costs more. */
export function ProductDetailsAvailability({ product }: { product: ProductRecord }) {
  // A product with schnaeppchen set gets no status label. The status goes into the message code in
  // lower case, so "SOLDOUT" would end it with "soldout".
  const { availabilityStatus, schnaeppchen } = product;
  return (
    <div className="productdetail__availability">
      {availabilityStatus && !schnaeppchen && (
        <Message
          className="availability__label"
          code={`product.detail.availability.${availabilityStatus.toLowerCase()}`}
        />
      )}
      {showsDeliveryTime(product) && " | "}
      <DeliveryTime product={product} />
      <DeliveryCostsNote product={product} />
    </div>
  );
}

export function DeliveryTime({ product }: { product: ProductRecord }) {
  if (!showsDeliveryTime(product)) return null;
  return (
    <span className="productdetail__deliverytime">
      <Message className="deliverytime__label" code="product.common.deliveryTimeText" />{" "}
      <span className="deliverytime__value">{product.deliveryTime}</span>
    </span>
  );
}

/**
 * Shared by the separator and DeliveryTime, so the bar never stands there without a time behind
 * it.
 */
const showsDeliveryTime = ({ deliveryTime, deliveryTimeShown }: ProductRecord) =>
  Boolean(deliveryTime && deliveryTimeShown);
