/*
 * Shows the login step of the checkout with its ways on: logging in, going on anonymously, or the
 * Amazon Pay button where it can be offered. The account state in the store steers it: once that
 * says logged in and no check is running, an effect replaces this step with the address step. Only
 * the anonymous way navigates from its own handler. Failures of the login and of the session check
 * both pass through showLoginError.
 */
import { dropCustomer } from "@app/actions/account/currentUser";
import { loginAction } from "@app/actions/account/login";
import { logoutAmazonPay } from "@app/actions/checkout/amazonPay";
import { checkSession } from "@app/actions/common/session";
import { convertServerErrorsToMessage, showError } from "@app/actions/showError";
import { LoginForm } from "@app/components/account/LoginForm";
import { AmazonPayButton } from "@app/components/amazonpay/AmazonPayButton";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAmazonPayScript } from "@app/hoc/withAmazonPay";
import type { StepProps } from "@app/routing/CheckoutRoute";
import { isAmazonPayEnabled } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import { oauth } from "@shared/api/oauth";
import clsx from "clsx";
import { useEffect, useState } from "react";

const TITLE = "checkout.login.title";
const NEXT_STEP = "/checkout/address";

/** The way in for whoever is not logged in. */
export function CheckoutLogin({ history, parentLoading }: StepProps) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { customer, loggedIn, loggedInLoading, loading } = useAppSelector(({ account }) => account);
  const hasAmazonPay = useAppSelector(isAmazonPayEnabled);
  // hasAmazonPay is null until the payment modes are known. That counts as no here, so neither the
  // script nor the button is wanted too early.
  const allowsAmazonPay = Boolean(!environment().isNative && !loggedIn && hasAmazonPay);
  const { isUnavailable } = useAmazonPayScript(allowsAmazonPay);
  const offersAmazonPay = allowsAmazonPay && !isUnavailable;
  const [collapsed, setCollapsed] = useState(true);
  const login = useSubmit(loginAction);
  const title = locale.getMessage(TITLE);

  // Ahead of the way on, or the tags would count the view as one of the next step.
  usePageView(true, { title, level0: title });
  // A check or login already under way is not doubled. A rejection ends in showLoginError, which
  // stays silent when the failure carries no text.
  useWhenShown(() => {
    if (!loggedInLoading) dispatch(checkSession()).catch(showLoginError);
  });
  // Asks only while the answer is null; a known true or false hands useLoad false instead of a
  // request.
  useLoad(hasAmazonPay === null && getPaymentModesForDeviceType());

  async function handleLogin(values?: FieldValues) {
    // Without values there is nothing to send: the call only unfolds the form.
    if (!values) return setCollapsed(false);
    dispatch(logoutAmazonPay());
    // Success needs no branch here: isSkipped leads on as soon as the store says logged in.
    const outcome = await login.submit({ username: textOf(values.email), password: textOf(values.password) });
    if (outcome.state === "failed") showLoginError(outcome.failure);
  }

  function handleAnonymous() {
    dispatch(logoutAmazonPay());
    // Whose session has run out might still have come back.
    if (customer ?? oauth(config).oAuthStorageHandler.getTokenOwner()) void dispatch(dropCustomer());
    // Replaces the history entry, so that going back from the address step does not return here.
    history.replace(NEXT_STEP);
  }

  // While a check runs, loggedIn may still be about to change, so the customer is not led on yet.
  const isSkipped = loggedIn && !loggedInLoading;
  useEffect(() => {
    if (isSkipped) history.replace(NEXT_STEP);
  }, [isSkipped, history]);

  // Stands below the hooks, which have to run in every render, and shows nothing until the effect
  // has navigated.
  if (isSkipped) return null;
  return (
    <ScrollingContainer loading={loading || parentLoading} metaData={{ title, bodyScope: "CheckoutLogin" }}>
      <div className="checkout-login checkout-column">
        <Headline type="h1" code={TITLE} className="checkout-title" />
        <LoginForm formName="checkoutLogin" handleLogin={handleLogin} collapsed={collapsed} />
        <div className={clsx("checkout-anonymous contentbox", offersAmazonPay && "not-last-child")}>
          <Headline type="h2" code="checkout.anonymous.label" className="checkout-login__hint-title" />
          <Message tagName="p" code="checkout.anonymous.hintText" className="checkout-login__hint" />
          <Button
            className={clsx(
              "btn btn--full",
              config.isSndr && "btn--tertiary",
              config.isPllr && "btn--secondary",
            )}
            text="checkout.anonymous.start"
            useATag={false}
            dataTrackingScope="continueAnonymous"
            onClick={handleAnonymous}
          />
        </div>
        {offersAmazonPay && (
          <div className="amazonpay-login contentbox">
            <Message code="checkout.login.amazonpay.text" className="amazonpay-login__text" />
            <AmazonPayButton />
          </div>
        )}
        <Footer />
      </div>
    </ScrollingContainer>
  );
}

/** A session check that only finds nobody logged in has no errors to tell. */
function showLoginError(failure: unknown) {
  // The empty fallback gives a failure without a text of its own an empty message, and so no
  // dialog.
  const message = convertServerErrorsToMessage(failure, "");
  if (message) showError("error.title.login", message);
}
