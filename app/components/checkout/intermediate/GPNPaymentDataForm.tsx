/*
 * Offers the card provider's script an element to build its form in, and leads the customer on
 * when the script fails or the phone app's form closes. The element's attributes carry the payment
 * data from `redirectUrl`, and the script is requested once the form is shown. Unmounting clears
 * the card data from the store.
 */
import { initializeGPN } from "@app/actions/checkout/cardScripts";
import { clearCreditCardData } from "@app/actions/checkout/payment/paymentStart";
import { displayMessageAndRedirect } from "@app/actions/checkout/payment/startPayment";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { valueAt } from "@core/values/valueAt";
import { useEffect } from "react";
import { originOf, useWindowMessages } from "../windowMessages";
import { cardFormAttributes } from "./cardFormAttributes";

interface GPNPaymentDataFormProps {
  /** Of the payment start; its query holds the data of the form. */
  redirectUrl?: string;
  scriptSource?: string;
}

/** The element of which the provider's script makes its card form. */
export function GPNPaymentDataForm({ redirectUrl, scriptSource = "" }: GPNPaymentDataFormProps) {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const isLoading = useAppSelector(({ checkout }) => checkout.gpnInitializeLoading);

  useWhenShown(async () => {
    const { state } = await dispatch(initializeGPN(scriptSource));
    // The customer may have left while the script was loading, so the route is checked after the
    // wait; otherwise a late failure would pull them away from another page.
    if (state !== "failed" || !isCurrent()) return;
    const message = locale.getMessage("error.message.paymentFailedRetry");
    dispatch(displayMessageAndRedirect(message, (path) => history.replace(path)));
  });
  useEffect(() => () => void dispatch(clearCreditCardData()), [dispatch]);

  // No page of the provider can lead into the phone app, so its frame says when it is done.
  useWindowMessages(({ data, origin, source }) => {
    if (!environment().isNative || valueAt(data, "e") !== "gpn.iframe.close" || !isCurrent()) return;
    const provider = [scriptSource, redirectUrl, ...(config.get("gpn.frameOrigins") ?? [])].map(originOf);
    // The origin alone is not enough, as the source must also be a frame in this page. Replacing
    // the history entry keeps the finished form out of the way back.
    if (provider.includes(origin) && isFrameOfPage(source)) history.replace("/checkout/close");
  });

  return (
    <>
      <LoadingIndicator loading={isLoading} />
      <span className="gpn-payform scroller" {...cardFormAttributes(config, redirectUrl)} />
    </>
  );
}

/**
 * Null is ruled out first, so that it can't equal the `contentWindow` of a frame that has none.
 */
const isFrameOfPage = (source: MessageEventSource | null) =>
  source !== null &&
  [...document.querySelectorAll("iframe")].some(({ contentWindow }) => contentWindow === source);
