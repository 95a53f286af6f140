/*
 * Shows each part of an order with its delivery title and time above its entries. DeliveryInfo
 * chooses between the time text of the order and a general notice, depending on whether the time
 * is known and on shop and country.
 */
import { CartList } from "@app/components/cart/CartList";
import Message from "@app/components/common/Message";
import { isCountry } from "@app/utils/commonutils";
import type { Config } from "@core/configuration/configuration";
import type { CheckoutSubOrder } from "@core/order/CheckoutOrder";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";

/** The goods of an order, grouped as they reach the customer. */
export const SubOrderList = memo(function SubOrderList({
  subOrders = [],
}: {
  subOrders?: CheckoutSubOrder[];
}) {
  const { config } = useAppContext();
  return (
    <div className="sub-order-list">
      {subOrders.map((subOrder) => (
        <div key={subOrder.code} className="sub-order-list__item">
          <DeliveryInfo {...subOrder} />
          {config.isSndr && <hr className="hr--grey" />}
          <CartList entries={subOrder.entries} />
        </div>
      ))}
    </div>
  );
});

/**
 * Base of the class names; the title and info variants are built by adding a suffix.
 */
const NOT_AVAILABLE = "sub-order-list__delivery-timenotavailable";

function DeliveryInfo({
  code,
  deliveryInfo: { deliveryTime, deliveryTitle, deliveryTimeText } = {},
}: CheckoutSubOrder) {
  const { config } = useAppContext();
  // 0 counts as known, while -1 or a missing time does not. The comparison in isSameOrder draws
  // the same line, so the two must change together, or a visible difference could pass as the same
  // order.
  const isKnown = typeof deliveryTime === "number" && deliveryTime >= 0;
  return (
    <div className="sub-order-list__delivery-info">
      <span className="sub-order-list__delivery-title">{deliveryTitle}</span>
      {isKnown || !saysWhenTimeIsOpen(config) ? (
        ` (${deliveryTimeText ?? ""})`
      ) : (
        <div
          className={NOT_AVAILABLE}
          data-tracking-scope="delivery-time-not-available"
          data-tracking-code={code}
        >
          <p className={`${NOT_AVAILABLE}--title`}>
            (<Message code="order.deliveryInfo.deliveryTitle" />)
          </p>
          <Message className={`${NOT_AVAILABLE}--info`} code="order.deliveryInfo.deliveryTimeText" />
        </div>
      )}
    </div>
  );
}

/**
 * Shop and country must both match. With isSndr, "sk" gets the notice for an unknown time; where
 * nothing matches, the time text in brackets is shown instead.
 */
const saysWhenTimeIsOpen = (config: Config) =>
  (config.isVok && isCountry(config, ["at", "hr"])) ||
  (config.isPllr && isCountry(config, ["at", "de"])) ||
  (config.isSndr && isCountry(config, ["at", "cz", "sk"]));
