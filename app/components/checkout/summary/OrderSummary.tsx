/*
 * Lays out one order as a column of titled sections: customer, addresses, payment, vouchers,
 * comment, goods and costs. The order comes in whole through props and nothing here changes it;
 * the app context adds only shop settings and texts. Whether one or two address sections appear is
 * decided by isSameAddress, and goods and vouchers are handed on to lists of their own. Section
 * gives the blocks above the costs their headline and, where it gets a path, the link back to a
 * step.
 */
import { CartCosts } from "@app/components/cart/CartCosts";
import { Headline } from "@app/components/common/Headline";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { getAppliedVouchers } from "@app/utils/voucherutils";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import type { Media } from "@core/urls/media";
import clsx from "clsx";
import type { ReactNode } from "react";
import { Addressee, CartAddress } from "./CartAddress";
import { isSameAddress } from "./isSameOrder";
import { SubOrderList } from "./SubOrderList";
import { VoucherList } from "./VoucherList";
import "./OrderSummary.css";

interface OrderSummaryProps {
  orderDetails: CheckoutSummary;
  /** The sections lead back to the steps that made them. */
  dataEditable?: boolean;
  /**
   * Message code of the headline over the goods; the checkout step passes its own in place of the
   * default.
   */
  cartHeadlineMessageCode?: string;
  /**
   * A finished text, not a message code. Without it the paragraph stays in place, but empty.
   */
  paymentModeName?: string;
  paymentModeImage?: Media;
}

/** One order, only to be read. */
export function OrderSummary({
  orderDetails,
  dataEditable = false,
  cartHeadlineMessageCode = "account.order.details.yourorder.title",
  paymentModeName,
  paymentModeImage,
}: OrderSummaryProps) {
  const { config } = useAppContext();
  const { paymentAddress, deliveryAddress, userComment, subOrders } = orderDetails;
  // The voucher section hangs on this filtered list, so its headline disappears too when no
  // voucher is left after filtering.
  const vouchers = getAppliedVouchers(orderDetails.vouchers);
  // Section draws a link only when it gets a path. With dataEditable false, editAt("/cart") is
  // undefined and the goods keep their headline without a link.
  const editAt = (path: string) => (dataEditable ? path : undefined);
  // Addresses and the customer's comment lead back to the same step.
  const addressStep = editAt("/checkout/address");

  // Addresses are compared by what was entered, not by id, so two records with equal entries share
  // one section. Two missing addresses compare as equal as well.
  return (
    <div className="order-summary">
      <Section title="checkout.summary.customer.title">
        <div className="summary-details">
          <Addressee address={paymentAddress ?? {}} />
          <p>
            <Message code="checkout.summary.customer.email" />: {paymentAddress?.email}
          </p>
        </div>
      </Section>
      {isSameAddress(paymentAddress, deliveryAddress) ? (
        <Section
          title="checkout.summary.paymentAndDeliveryAddress.title"
          titleClass="payment-delivery-address"
          editPath={addressStep}
        >
          <CartAddress address={paymentAddress} />
        </Section>
      ) : (
        <>
          <Section title="checkout.summary.paymentAddress.title" editPath={addressStep}>
            <CartAddress address={paymentAddress} />
          </Section>
          <Section title="checkout.summary.deliveryAddress.title" editPath={addressStep}>
            <CartAddress address={deliveryAddress} />
          </Section>
        </>
      )}
      <Section title="checkout.summary.payment.title" editPath={editAt("/checkout/payment")}>
        <div className="summary-details summary-details--payment">
          <p className="paymentoption-name">{paymentModeName}</p>
          <Image image={paymentModeImage} className="paymentoption-image" height={18} />
        </div>
      </Section>
      {vouchers.length > 0 && (
        <Section title="checkout.summary.voucher.title">
          <div className="summary-details">
            <VoucherList vouchers={vouchers} />
          </div>
        </Section>
      )}
      {userComment && (
        <Section title="checkout.summary.comment.title" editPath={addressStep}>
          <div className="summary-details">
            <p className="summary-comment">{userComment}</p>
          </div>
        </Section>
      )}
      <Section title={cartHeadlineMessageCode} titleClass="summary-title--cart" editPath={editAt("/cart")}>
        <SubOrderList subOrders={subOrders} />
      </Section>
      <div className="summary-title">
        <Headline
          type="h2"
          code="orderSummary.cartcostsTitle"
          className="cartcosts-title"
          borderBottom={config.isPllr}
        />
      </div>
      <CartCosts cart={orderDetails} />
    </div>
  );
}

interface SectionProps {
  /** Message code. */
  title: string;
  titleClass?: string;
  editPath?: string;
  children: ReactNode;
}

/**
 * The title must be a message code: it goes to the headline and, translated, into the link's
 * label. The link holds nothing but an icon, so without that label a screen reader would have no
 * name for it.
 */
function Section({ title, titleClass, editPath, children }: SectionProps) {
  const { config, locale } = useAppContext();
  return (
    <>
      <div className={clsx("summary-title", titleClass)}>
        <Headline type="h2" code={title} />
        {editPath && (
          <Link
            to={editPath}
            aria-label={`${locale.getMessage(title)}: ${locale.getMessage("account.accountAddress.edit")}`}
          >
            <span className="icon icon--edit" />
          </Link>
        )}
      </div>
      {children}
      {config.isSndr && <hr />}
    </>
  );
}
