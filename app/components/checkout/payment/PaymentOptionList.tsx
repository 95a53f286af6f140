import { showError } from "@app/actions/showError";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { getInvalidAmazonPaymentOptionStorageItem } from "@app/utils/amazonPayStorage";
import { scrollToElement } from "@app/utils/domutils";
import { trackError } from "@app/utils/trackingutils";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { useRef, useState } from "react";
import { PaymentVoucher } from "../vouchers/PaymentVoucher";
import { isSubmitEnabled } from "./isSubmitEnabled";
import { PaymentAccordion } from "./PaymentAccordion";
import { usePaymentOptions } from "./usePaymentOptions";
import { useSendStepData } from "./useSendStepData";
import "./PaymentOptionList.css";

/** The ways to pay, the vouchers, and the button that takes the chosen way to the summary. */
export function PaymentOptionList() {
  const { config, storage } = useAppContext();
  const { checkoutContent, voucherData, checkoutInitLoading, requestCheckoutDataLoading } = useAppSelector(
    ({ checkout }) => checkout,
  );
  const [chosenOption, setChosenOption] = useState<string>();
  const [showPresencePaymentMethodError, setShowPresencePaymentMethodError] = useState(false);
  const list = useRef<HTMLDivElement>(null);
  const openOption = chosenOption ?? (checkoutContent.selectedPaymentOptionCode || undefined);
  const sendStepData = useSendStepData();
  const options = usePaymentOptions();

  function setOpenOption(code: string) {
    setChosenOption(code);
    setShowPresencePaymentMethodError(false);
  }

  function askForMethod() {
    setShowPresencePaymentMethodError(true);
    scrollToElement(list.current);
    trackError(config, {
      message: "mobile.validationPresencePaymentmethod",
      source: "paymentOptionAccordion - paymentOption",
    });
  }

  function submit() {
    if (checkoutInitLoading || requestCheckoutDataLoading) return;
    if (!isSubmitEnabled(openOption, checkoutContent, voucherData)) return askForMethod();
    if (voucherData?.isGrandTotalZero && openOption !== "amazonpay")
      return sendStepData({ paymentMethod: "coupon" });
    if (!openOption) return showError("error.title.checkoutStart");

    const ownSubmit = options.find(({ mode }) => mode.code === openOption)?.submit;
    return ownSubmit ? ownSubmit() : sendStepData({ paymentMethod: openOption });
  }

  return (
    <div ref={list} className="payment-options" data-tracking-scope="PaymentModes">
      <Headline type="h1" code="checkout.payment.title" className="checkout-title" />
      {voucherData?.isGrandTotalZero || voucherData?.hasCouponAmountOverflow ? (
        <div className="contentbox contentbox--noborder">
          <p className="checkout-note" role="status">
            <Message code="checkout.payment.coupon.grandtotalzero.message" />
            {"\u00a0"}
            {voucherData.hasCouponAmountOverflow && (
              <Message code="checkout.payment.coupon.overflow.message" />
            )}
          </p>
        </div>
      ) : (
        <PaymentAccordion
          options={options}
          openOption={openOption}
          isInvalid={showPresencePaymentMethodError}
          onOpen={setOpenOption}
        />
      )}
      {config.supports("coupons") && !getInvalidAmazonPaymentOptionStorageItem(storage) && <PaymentVoucher />}
      <div className={clsx("contentbox", config.isSndr && "contentbox--noborder")}>
        <Button
          id="nextStep"
          className="btn btn--full btn--high btn--action"
          text="checkout.continue"
          useATag={false}
          dataTrackingScope="continue"
          onClick={submit}
        />
      </div>
    </div>
  );
}
