/*
 * Lets the customer choose a way to pay and decides what "continue" does with it. The open option
 * comes from the wallet, else from the panel last opened, else from the checkout content, and
 * usePaymentOptions builds the list with it. A press runs through checks whose order matters, and
 * ends in the wallet's choice, a coupon payment, the option's own submit, a complaint or a new
 * attempt. The choice, the complaint and the wallet's readiness live here, so a remount forgets
 * them.
 */
import { showError } from "@app/actions/showError";
import { AmazonPayWallet } from "@app/components/amazonpay/AmazonPayWallet";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import type { RootState } from "@app/reducer/reducers";
import { getAvailablePaymentModes } from "@app/selectors/payment";
import { useAppSelector } from "@app/store/hooks";
import { getInvalidAmazonPaymentOptionStorageItem, isAmazonPay } from "@app/utils/amazonPayStorage";
import { scrollToElement } from "@app/utils/domutils";
import { trackError } from "@app/utils/trackingutils";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import clsx from "clsx";
import { useRef, useState } from "react";
import { PaymentVoucher } from "../vouchers/PaymentVoucher";
import { isSubmitEnabled } from "./isSubmitEnabled";
import { PaymentAccordion } from "./PaymentAccordion";
import { usePaymentOptions } from "./usePaymentOptions";
import { useSendStepData } from "./useSendStepData";
import { useSendWalletChoice } from "./useSendWalletChoice";
import "./PaymentOptionList.css";

/** Whether some ways to pay are missing because the back end or a provider could not be asked. */
const lacksOptions = ({ checkout }: RootState) =>
  Boolean(
    checkout.checkoutInitError ??
      checkout.optilePaymentOptionsError ??
      checkout.qmoreInitializeError ??
      checkout.getOptileFormError,
  );

/** The ways to pay, the vouchers, and the button that takes the chosen way to the summary. */
export function PaymentOptionList({ onRetry }: { onRetry: () => void }) {
  const { config, storage } = useAppContext();
  const { checkoutContent, checkoutInitError, voucherData, checkoutInitLoading, requestCheckoutDataLoading } =
    useAppSelector(({ checkout }) => checkout);
  // Stays undefined until a panel is opened, so that the choice from the checkout content shows
  // through.
  const [chosenOption, setChosenOption] = useState<string>();
  const [showPresencePaymentMethodError, setShowPresencePaymentMethodError] = useState(false);
  const list = useRef<HTMLDivElement>(null);
  const [isAmazonPayValid, setAmazonPayValid] = useState(false);
  // After a failed start the wallet gives way to the notice with the retry button, which the last
  // branch of the markup shows.
  const showsWallet = isAmazonPay(storage, checkoutContent) && !checkoutInitError;
  const waitsForWallet = showsWallet && !isAmazonPayValid;
  // With "debit" in the checkout content, opening the invoice's panel gives "invoice"; without a
  // click it stays "debit". An empty code becomes undefined, which counts as no choice.
  const openOption = showsWallet
    ? "amazonpay"
    : (chosenOption ?? (checkoutContent.selectedPaymentOptionCode || undefined));
  const hasModes = useAppSelector((state) => getAvailablePaymentModes(state).length > 0);
  // Modes that the store already has are not asked for again.
  const modes = useLoad(!hasModes && getPaymentModesForDeviceType());
  // The store knows of failures at the start and at the providers; a failed request for the modes
  // is known only to this component.
  const hasFailed = useAppSelector(lacksOptions) || modes.state === "failed";
  const sendStepData = useSendStepData();
  const options = usePaymentOptions(openOption);
  const sendWalletChoice = useSendWalletChoice();

  const handleAmazonPaymentSelect = () => setAmazonPayValid(true);

  function setOpenOption(code: string) {
    setChosenOption(code);
    // Opening a panel answers the complaint, so it goes at once.
    setShowPresencePaymentMethodError(false);
  }

  function askForMethod() {
    // With nothing listed because of a failure there is nothing to choose, so the press tries to
    // load again.
    if (hasFailed && options.length === 0) return onRetry();
    setShowPresencePaymentMethodError(true);
    scrollToElement(list.current);
    trackError(config, {
      message: "mobile.validationPresencePaymentmethod",
      source: "paymentOptionAccordion - paymentOption",
    });
  }

  // Each check relies on those before it: the wallet and the coupon are sent only once the start
  // has succeeded and isSubmitEnabled has agreed.
  function submit() {
    // A press while the checkout is loading or its data are under way is dropped, or the same
    // choice could be sent twice.
    if (checkoutInitLoading || requestCheckoutDataLoading) return;
    if (checkoutInitError) return onRetry();
    if (!isSubmitEnabled(openOption, checkoutContent, voucherData)) return askForMethod();
    if (showsWallet) return sendWalletChoice();
    // Vouchers that cover the whole total win over whichever panel is open.
    if (voucherData?.isGrandTotalZero) return sendStepData({ paymentMethod: "coupon" });

    const option = options.find(({ mode }) => mode.code === openOption);
    // On an overflow the coupon note takes the place of the panels, so fields inside them can't be
    // filled. An overflow also makes isSubmitEnabled agree without any option, which is why a
    // missing openOption is caught here too.
    const hasHiddenFields = voucherData?.hasCouponAmountOverflow && option?.hasFields;
    if (!openOption || hasHiddenFields) return showError("error.title.checkoutStart");
    // What was chosen on an earlier visit may no longer be offered.
    return option ? option.submit() : askForMethod();
  }

  // The wallet, the coupon note and the panels exclude each other. The failure notice can stand
  // below panels that did load, and replaces them when there are none.
  return (
    <div ref={list} className="payment-options" data-tracking-scope="PaymentModes">
      <Headline type="h1" code="checkout.payment.title" className="checkout-title" />
      {showsWallet ? (
        <AmazonPayWallet onPaymentSelect={handleAmazonPaymentSelect} />
      ) : !checkoutInitError && (voucherData?.isGrandTotalZero || voucherData?.hasCouponAmountOverflow) ? (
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
        <>
          {(options.length > 0 || !hasFailed) && (
            <PaymentAccordion
              options={options}
              openOption={openOption}
              isInvalid={showPresencePaymentMethodError}
              onOpen={setOpenOption}
            />
          )}
          {hasFailed && (
            <div className="contentbox contentbox--noborder">
              <LoadFailure className="checkout-note" onRetry={onRetry} />
            </div>
          )}
        </>
      )}
      {config.supports("coupons") && !getInvalidAmazonPaymentOptionStorageItem(storage) && <PaymentVoucher />}
      <div className={clsx("contentbox", config.isSndr && "contentbox--noborder")}>
        <Button
          id="nextStep"
          className={clsx("btn btn--full btn--high btn--action", waitsForWallet && "btn--disabled")}
          disabled={waitsForWallet}
          text="checkout.continue"
          useATag={false}
          dataTrackingScope="continue"
          onClick={submit}
        />
      </div>
    </div>
  );
}
