/*
 * Shows the formatted cost of a mode, when it has one, above the mode's own hint.
 */
import Message from "@app/components/common/Message";
import { formatPrice } from "@app/utils/formatutils";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import { useAppContext } from "@core/react/AppContext";

/** What paying on delivery costs, and how it works. */
export function Surcharge({ mode: { paymentCost, redirectHint } }: { mode: PaymentMode }) {
  // The check below is for the type, so a cost of 0 is still shown, while a missing paymentCost or
  // value leaves the line out.
  const { config } = useAppContext();
  return (
    <>
      {typeof paymentCost?.value === "number" && (
        <Message
          tagName="div"
          className="payment-costs"
          code="checkout.payment.ondelivery.paymentCosts"
          messageParams={[formatPrice(config, paymentCost.value)]}
        />
      )}
      {redirectHint}
    </>
  );
}
