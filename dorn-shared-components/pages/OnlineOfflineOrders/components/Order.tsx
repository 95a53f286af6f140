/*
 * Draws an order as a card with its facts and one `Suborder` for each suborder. The addresses are
 * worked out once for the order and handed down, along with the flag that says whether suborders
 * show their own. `memo` spares a card whose `order` is the same object when the list around it is
 * drawn again.
 */
import type { OnlineOfflineOrder } from "@core/order/OnlineOfflineOrder";
import { useAppContext } from "@core/react/AppContext";
import { AddressFact } from "@shared/components/orders/Address";
import { Fact } from "@shared/components/orders/Label";
import { OrderCard } from "@shared/components/orders/OrderCard";
import { getAddresses } from "@shared/utils/addressUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";
import { isCashSale } from "../subOrders";
import { Suborder } from "./Suborder";

/** One purchase, online or in a store. */
export const Order = memo(
  ClassNamePrefix(function Order({ order }: { order: OnlineOfflineOrder }) {
    const { locale } = useAppContext();
    // The empty default lets an order without suborders still become a card, with no creation date
    // and no content. Whether `hybrisNumber` is set decides the icon and whether a number is
    // shown.
    const { hybrisNumber, subOrders = [] } = order;
    const { addresses, showSubOrderAddress } = getAddresses(order);
    // One cash sale among the suborders is enough to keep the addresses out of the card's facts.
    // The suborders are still given them.
    const isOrderACashSale = subOrders.some(isCashSale);

    return (
      <OrderCard
        className="onlineofflineorder"
        code={order.code}
        icon={hybrisNumber ? "order-dot-cart.svg" : "order-dot-filiale.svg"}
        created={subOrders[0]?.createdAt}
        titleCode="shared.online.offline.orders.orderTitle"
        titleParams={[order.store || locale.getMessage("shared.online.offline.orders.orderTitle.onlineShop")]}
        facts={
          <>
            {hybrisNumber && <Fact label="shared.orders.orderNumberTitle">{hybrisNumber}</Fact>}
            {!isOrderACashSale &&
              addresses.map((entry) => (
                <AddressFact key={entry.type} entry={entry} className="_hidden-sm-down" />
              ))}
          </>
        }
      >
        {subOrders.map((subOrder, place) => (
          <Suborder
            // biome-ignore lint/suspicious/noArrayIndexKey: a suborder need not have a number
            key={`${place} ${subOrder.number}`}
            subOrder={subOrder}
            parentOrderCode={hybrisNumber}
            orderAddresses={addresses}
            showDeliveryAddress={showSubOrderAddress}
          />
        ))}
      </OrderCard>
    );
  }),
);
