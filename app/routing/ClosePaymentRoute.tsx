import { forgetCommentAndDelivery } from "@app/actions/checkout/confirmOrder";
import { leaveCheckout } from "@app/actions/checkout/leaveCheckout";
import { getPaymentStatus } from "@app/actions/checkout/payment/getPaymentStatus";
import { settledOrderCode, storedOrderCode } from "@app/actions/checkout/payment/orderCode";
import { removeReturnMark } from "@app/actions/checkout/payment/providerPage";
import { showError } from "@app/actions/showError";
import { LoadFailure } from "@app/components/common/LoadFailure";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getAmazonPayLoggedInCookie } from "@app/utils/amazonPayStorage";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useEffect, useState } from "react";

/** Where every order comes back to, mostly with an empty store: asks how its payment has ended. */
export function ClosePaymentRoute() {
  const { config, history, locale, storage } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();
  const isAskingForSession = useAppSelector(({ account }) => account.loggedInLoading);
  const [isSettled, setSettled] = useState(false);
  const [isUnanswered, setUnanswered] = useState(false);

  async function close() {
    setUnanswered(false);
    const orderCode = storedOrderCode() ?? settledOrderCode();
    const { state, failure } = await dispatch(getPaymentStatus({ orderCode }));
    if (!isCurrent()) return;
    if (state === "done") return setSettled(true);
    if (failure?.unanswered) {
      setUnanswered(true);
      return showError("error.title.attention", failure);
    }

    const isAmazonPayLoggedIn = getAmazonPayLoggedInCookie(storage);
    if (isAmazonPayLoggedIn) dispatch(leaveCheckout());
    showError("error.title.default", failure);
    history.replace(isAmazonPayLoggedIn ? "/cart" : "/checkout/payment");
  }

  // Up to here the session is taken on trust. On the next page, one that has run out would take the order away.
  const canThank = isSettled && !isAskingForSession;
  useEffect(() => {
    if (canThank && isCurrent()) history.replace("/checkout/thankyou");
  }, [canThank, isCurrent, history]);

  // Whoever goes shopping without an answer may have ordered, and the comment with it.
  useEffect(() => {
    return history.listen(({ location }) => {
      if (!location.pathname.startsWith("/checkout/")) dispatch(forgetCommentAndDelivery());
    });
  }, [history, dispatch]);

  // After an outage the phone app comes here past the summary, where the mark would end the next order.
  useWhenShown(removeReturnMark);
  useWhenShown(() => (config.supports("checkout") ? void close() : history.replace("/")));

  if (!isUnanswered) return <LoadingIndicator loading />;
  return (
    <ScrollingContainer metaData={{ title: locale.getMessage("error.title.attention") }}>
      <LoadFailure className="empty-state" onRetry={close} />
    </ScrollingContainer>
  );
}
