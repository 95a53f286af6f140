/*
 * Shows an Amazon Pay widget only once it can work. The checkout settings in the store come first:
 * they make useAmazonPayScript dispatch the loading of the script, and success is reported back
 * through the store. Until then the wrapper draws a loading indicator, or a message if the script
 * cannot be had. The widget then gets the settings, the provider and an error handler, which
 * widgetOptionsOf turns into the options of the provider's widgets.
 */
import { initializeAmazonPay, logoutAmazonPay } from "@app/actions/checkout/amazonPay";
import { showError } from "@app/actions/showError";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { AmazonWidgets, WidgetError, WidgetOptions } from "@core/checkout/amazonWidgets";
import type { AmazonPayData } from "@core/checkout/CheckoutContent";
import { useAppContext } from "@core/react/AppContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { type ComponentType, useEffect } from "react";

/**
 * Spread after the widget's own properties, so these three win over any of the same name.
 */
export interface AmazonPayProps {
  amazonPayConfig: AmazonPayData;
  provider: AmazonWidgets;
  onError: (error: WidgetError) => void;
}

/** Holds a widget of the wallet back until its settings and the provider's script are there. */
export function withAmazonPay<OwnProps extends object>(Widget: ComponentType<OwnProps & AmazonPayProps>) {
  return function EnhancedAmazonComponent(props: OwnProps) {
    const { history } = useAppContext();
    const dispatch = useAppDispatch();
    const isCurrent = useIsCurrent();
    const amazonPayConfig = useAppSelector(({ checkout }) => checkout.checkoutContent.amazonPayData);
    const initialized = useAppSelector(({ checkout }) => checkout.initializeAmazonPaySuccess);
    const { isUnavailable } = useAmazonPayScript();
    // The global is read only after the store reports success. If it is absent even then,
    // isLoading is false as well and the message appears instead of an endless indicator.
    const provider = initialized ? globalThis.OffAmazonPayments : undefined;
    const isLoading = !initialized && !isUnavailable;

    function onError(error: WidgetError) {
      // Errors that arrive after the customer has left the screen are dropped, so that no dialog
      // or jump to the cart disturbs the next one.
      const code = error.getErrorCode();
      // "ITP" only reports that the browser keeps the provider from following the customer.
      if (code === "ITP" || !isCurrent()) return;
      showError(code, error.getErrorMessage());
      // Other errors leave the customer where they are; an expired session also logs out of the
      // wallet and returns to the cart.
      if (code !== "BuyerSessionExpired") return;
      dispatch(logoutAmazonPay());
      history.push("/cart");
    }

    // Without settings nothing is drawn, not even the message.
    if (!amazonPayConfig) return null;
    if (provider) return <Widget {...props} {...{ amazonPayConfig, provider, onError }} />;
    return (
      <div className="amazonpay-placeholder">
        <LoadingIndicator loading={isLoading} delayUntilVisible={0} />
        {!isLoading && <Message tagName="p" code="error.message.default" className="checkout-note" />}
      </div>
    );
  };
}

/** Loads the provider's script for a screen that shows something of it, as soon as its address is known. */
export function useAmazonPayScript(isNeeded = true) {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ checkout }) => checkout.checkoutContent.amazonPayData);
  const hasFailed = useAppSelector(({ checkout }) => Boolean(checkout.initializeAmazonPayError));
  const isOn = useAppContext().config.supports("amazonPay");

  useEffect(() => {
    // Runs again whenever the settings object is replaced, and once for each mounted caller.
    if (isNeeded && settings) void dispatch(initializeAmazonPay(settings));
  }, [isNeeded, settings, dispatch]);

  return { isUnavailable: hasFailed || !isOn };
}

/** What the address book and the wallet are both told. */
export function widgetOptionsOf({ amazonPayConfig, onError }: AmazonPayProps): WidgetOptions {
  const { merchantId, button } = amazonPayConfig;
  return { sellerId: merchantId, scope: button?.scope, design: { designMode: "responsive" }, onError };
}
