/*
 * Draws a box with a message and a button that opens the buyer protection page for the given
 * order. The shop id in the configuration decides whether it appears at all.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { useAppContext } from "@core/react/AppContext";
import { openBuyerProtection } from "./openBuyerProtection";

/** In the countries whose shop bears the trust seal. */
export function BuyerProtection({ order }: { order: Partial<CheckoutOrder> }) {
  const { config } = useAppContext();
  // Without an id nothing is drawn, so openBuyerProtection has one to send whenever the button is
  // pressed.
  if (!config.get("trustedShopId")) return null;
  return (
    <div className="contentbox contentbox--noborder trusted-shops">
      <Message tagName="p" code="checkout.thankyou.trusted.message" />
      <Button
        className="btn btn--full"
        text="checkout.thankyou.trusted.button"
        useATag={false}
        onClick={() => openBuyerProtection(config, order)}
      />
    </div>
  );
}
