/*
 * Builds the page of the last checkout step around the order held in the store. The payment code
 * of that order picks the matching mode, whose name and picture go to OrderSummary. SendOrderForm
 * reports a press through onSend, and what happens then is up to the component that renders this
 * page.
 */
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import { Footer } from "@app/components/footer/Footer";
import { getAvailablePaymentModesImages } from "@app/selectors/payment";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import type { ReactNode } from "react";
import { OrderSummary } from "./OrderSummary";
import { SendOrderForm } from "./SendOrderForm";

interface SummaryPageProps {
  className?: string;
  trackingScope: string;
  /** Stands below the headline. */
  children?: ReactNode;
  /** The order button was pressed, with every consent given. */
  onSend: () => void;
}

/** The whole order once more, and the button that places it. */
export function SummaryPage({ className, trackingScope, children, onSend }: SummaryPageProps) {
  const { config, locale } = useAppContext();
  // May be missing. The details are then left out, while the form with its button stays, so onSend
  // has to cope with there being no order.
  const order = useAppSelector(({ checkout }) => checkout.checkoutSummaryData);
  const paymentCode = order?.paymentInfo.paymentCode;
  // Undefined when no available mode has this code. The "coupon" code takes its name from the
  // messages instead and so does not depend on a match.
  const mode = useAppSelector(getAvailablePaymentModesImages).find(({ code }) => code === paymentCode);

  return (
    <div
      className={clsx("checkout checkout-summary checkout-column", className)}
      data-tracking-scope={trackingScope}
    >
      <Headline type="h1" code="checkout.summary.header" className="checkout-title" />
      {children}
      {order && (
        <OrderSummary
          orderDetails={order}
          dataEditable
          cartHeadlineMessageCode="checkout.summary.cart.title"
          paymentModeName={
            paymentCode === "coupon" ? locale.getMessage("checkout.payment.coupon.title") : mode?.name
          }
          paymentModeImage={mode}
        />
      )}
      <SendOrderForm onSend={onSend} />
      {config.isSndr && <hr />}
      <CartContact />
      <Footer />
    </div>
  );
}
