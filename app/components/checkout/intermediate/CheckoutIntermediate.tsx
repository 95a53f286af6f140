/*
 * Shows either the card provider's form or a message with the bank's form, depending on the
 * payment code of the cart. Both draw on the checkout state that the payment start has filled. The
 * card form clears its part of that state when it goes away, which is why that branch checks for
 * an order code first.
 */
import { enableIntermediate } from "@app/actions/checkout/payment/paymentStart";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { PageHead } from "@app/components/page/PageHead";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { Redirect } from "@core/router/Redirect";
import { GPNPaymentDataForm } from "./GPNPaymentDataForm";
import { PaymentFragment } from "./PaymentFragment";
import "./CheckoutIntermediate.css";

/** Between the order button and a provider that needs a page of the shop: its card form, or its form for the bank. */
export function CheckoutIntermediate() {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { checkoutContent, paymentStartData, htmlFragmentBody } = useAppSelector(({ checkout }) => checkout);
  const title = locale.getMessage("checkout.intermediate.pagetitle");
  const metaData = { title, bodyScope: "CheckoutIntermediate" };

  // The hooks stand above the branches because React needs the same hooks in the same order on
  // every render. On showing, this dispatches `enableIntermediate(false)` for either kind of form.
  useWhenShown(() => dispatch(enableIntermediate(false)));
  usePageView(true, { title, level0: title });

  // Case doesn't matter: "CreditCards" counts as "creditcards". A cart without payment info gives
  // undefined and so falls through to the bank's page.
  if (checkoutContent.miniCart?.paymentInfo?.paymentCode?.toLowerCase() === "creditcards") {
    // Who has gone back and comes forward again has no payment any more.
    if (!paymentStartData.orderCode) return <Redirect to="/checkout/summary" />;
    return (
      <div className="scrollable-container">
        <PageHead metaData={metaData} />
        <GPNPaymentDataForm
          redirectUrl={paymentStartData.redirectUrl}
          scriptSource={checkoutContent.gpnScriptSource}
        />
      </div>
    );
  }

  // No order code is asked for here. Until `htmlFragmentBody` is a string, the page shows just its
  // headline and message.
  return (
    <ScrollingContainer metaData={metaData}>
      <div className="checkout-intermediate checkout-column">
        <Headline type="h2" code="checkout.intermediate.sofort.title" className="checkout-title" />
        <Message tagName="p" code="checkout.intermediate.message" className="contentbox" />
        {typeof htmlFragmentBody === "string" && <PaymentFragment html={htmlFragmentBody} />}
        <Footer />
      </div>
    </ScrollingContainer>
  );
}
