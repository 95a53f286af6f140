/*
 * Draws a shop order as a card with its number, an optional download button and its suborders. It
 * holds no state: the download function comes from the page and is called with the order's code.
 * Because of `memo`, a card is redrawn only when its order, that function or the app context
 * changes.
 */
import type { ShopOrder } from "@core/order/ShopOrder";
import { useAppContext } from "@core/react/AppContext";
import { Button } from "@shared/components/link/Button";
import { Fact } from "@shared/components/orders/Label";
import { OrderCard } from "@shared/components/orders/OrderCard";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";
import { Suborder } from "./Suborder";

interface OrderProps {
  order: ShopOrder;
  getOrderPdf: (code: string) => void;
}

/** One order of the online shop. Its confirmation can be had until there are invoices. */
export const Order = memo(
  ClassNamePrefix(function Order({ order, getOrderPdf }: OrderProps) {
    const { config } = useAppContext();
    // The strict comparison means that a missing `invoicesReady` still shows the button. Suborders
    // without a code use their place as key.
    return (
      <OrderCard
        code={order.code}
        icon={config.isPllr ? "order-dot-cart.svg" : undefined}
        created={order.created}
        titleCode="shared.orders.orderTitle"
        facts={
          <>
            <Fact label="shared.orders.orderNumberTitle">{order.code}</Fact>
            {order.invoicesReady !== true && (
              <Button
                code="shared.orderconfirmation.download"
                className="text-button icon -download"
                trackingScope="order-confirmation"
                onClick={() => getOrderPdf(order.code)}
              />
            )}
          </>
        }
      >
        {order.subOrders?.map((subOrder, place) => (
          <Suborder key={subOrder.code ?? place} subOrder={subOrder} />
        ))}
      </OrderCard>
    );
  }),
);
