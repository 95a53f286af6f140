import { noticeEndedSession } from "@app/actions/account/forCustomer";
import { getCartAction } from "@app/actions/cart/getCartAction";
import {
  handleCheckoutError,
  handleEmptyCartError,
  handleEndedSession,
} from "@app/actions/checkout/checkoutErrors";
import { checkoutInit } from "@app/actions/checkout/checkoutInit";
import { leaveCheckout } from "@app/actions/checkout/leaveCheckout";
import { ContentRetry } from "@app/components/checkout/ContentRetry";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { isAmazonPay } from "@app/utils/amazonPayStorage";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { outcomeOf } from "@core/requests/outcome";
import { Redirect } from "@core/router/Redirect";
import { type RouteProperties, useRouter } from "@core/router/RouterContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { isEmpty } from "@core/values/isEmpty";
import { oauth } from "@shared/api/oauth";
import { type ComponentType, useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";

export interface StepProps extends RouteProperties {
  /** The step has no checkout content yet, and the first is on its way. */
  parentLoading: boolean;
  /** For a customer who stays on a step whose content could not be loaded. */
  loadAgain: () => void;
}

interface CheckoutRouteProps {
  path: string;
  exact?: boolean;
  component: ComponentType<StepProps>;
  /** The step loads the checkout content anew. */
  initNecessary?: boolean;
  skipGetCart?: boolean;
}

/** Decides whether a customer may stay on a step of the checkout, and clears up when they leave it. */
export function CheckoutRoute(props: CheckoutRouteProps) {
  const { history } = useAppContext();
  const store = useStore<RootState>();
  const [detour] = useState(() => handleRedirection(props.path, store.getState(), history));
  return detour ? <Redirect to={detour} /> : <GuardedStep {...props} />;
}

/** Where a customer is sent in the place of this step, if anywhere. */
function handleRedirection(path: string, { config, checkout }: RootState, history: EnhancedHistory) {
  if (!config.supports("checkout")) return "/";
  if (path !== "/checkout/intermediate") return undefined;

  // That page shows what the summary has just been given, and has nothing to show after a reload.
  if (!history.getPreviousPath()?.includes("checkout/summary")) return "/checkout/summary";
  const hasFragment = checkout.enabledIntermediate && checkout.htmlFragmentBody !== null;
  const isGPNPayment = checkout.checkoutContent.selectedPaymentOptionCode === "creditcards";
  return hasFragment || isGPNPayment ? undefined : "/checkout/close";
}

function GuardedStep({
  path,
  component: Step,
  initNecessary = false,
  skipGetCart = false,
}: CheckoutRouteProps) {
  const { match, location, history } = useRouter();
  const { storage } = useAppContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  const stepError = useAppSelector(({ checkout }) => checkout.requestCheckoutDataError);
  const hasContent = useAppSelector(({ checkout }) => !isEmpty(checkout.checkoutContent));
  const isUnanswered = useAppSelector(({ checkout }) => Boolean(checkout.checkoutInitError?.unanswered));
  const [checkoutInitDone, setCheckoutInitDone] = useState(false);
  const [isSessionUnknown, setSessionUnknown] = useState(false);
  const errorHandled = useRef(false);
  const isCurrent = useIsCurrent();
  useLeaveCheckout();

  function handle(error: AppThunk<string>) {
    if (errorHandled.current || !isCurrent()) return;
    errorHandled.current = true;
    history.replace(dispatch(error));
  }

  /** A customer's cart goes with their session, and comes back with the login. */
  async function handleEmptyCart() {
    // Whoever comes back from a provider has ordered it, and is on their way to the confirmation.
    if (!isCurrent()) return;
    const { account, config, locale } = store.getState();
    // After a reload only the device knows whose session has ended.
    const isCustomer =
      account.loggedIn || account.customer || oauth(config).oAuthStorageHandler.getTokenOwner();
    const { answer: hasEnded, failure } = await outcomeOf(
      async () => isCustomer && dispatch(noticeEndedSession()),
      locale,
    );
    if (failure?.unanswered) setSessionUnknown(true);
    else if (!hasEnded) handle(handleEmptyCartError());
    else if (path !== "/checkout/login") leadToLogin();
  }

  function leadToLogin() {
    if (isCurrent()) history.replace(dispatch(handleEndedSession()));
  }

  async function loadContent() {
    const { selectedPaymentOptionCode } = store.getState().checkout.checkoutContent;
    const { failure, answer } = await dispatch(checkoutInit({ joins: true }));
    setCheckoutInitDone(true);
    if (failure?.unanswered) return;
    if (failure) handle(handleCheckoutError(failure, selectedPaymentOptionCode));
    else if (!isEmpty(answer?.miniCart) && isEmpty(answer?.miniCart?.entries)) void handleEmptyCart();
  }

  async function loadCart() {
    const { state, answer, failure } = await dispatch(getCartAction());
    if (state === "outdated" || failure?.unanswered) return;
    if (isEmpty(answer?.entries)) void handleEmptyCart();
  }

  function loadAgain() {
    errorHandled.current = false;
    setSessionUnknown(false);
    void loadContent();
  }

  useWhenShown(() => {
    const { checkout, cart } = store.getState();
    const content = checkout.checkoutContent;
    if (initNecessary) void loadContent();
    if (!skipGetCart && !cart.cartLoading && !isEmpty(content) && !isAmazonPay(storage, content))
      void loadCart();
  });

  // The login may come from another tab, and the checkout of a customer is another one.
  useNewRecord(loggedIn, () => (loggedIn ? void loadContent() : leadToLogin()));
  // A step may be refused because the cart is gone: another tab has ordered or emptied it.
  useNewRecord(stepError, () => stepError && !stepError.unanswered && void loadCart());

  const parentLoading = initNecessary && !hasContent && !checkoutInitDone;
  return (
    <ContentRetry value={(checkoutInitDone && isUnanswered) || isSessionUnknown ? loadAgain : undefined}>
      <Step {...{ match, location, history, parentLoading, loadAgain }} />
    </ContentRetry>
  );
}

/** Not on unmount: that comes when the page has slid away, and would take from the cart what it has loaded since. */
function useLeaveCheckout() {
  const { history, location } = useRouter();
  const { pathname: ownPath } = location;
  const dispatch = useAppDispatch();

  useEffect(() => {
    const stopListening = history.listen(() => {
      const { pathname } = history.location;
      if (pathname === ownPath) return;
      stopListening();
      // Once the page has become a picture of itself.
      if (pathname.split("/")[1] !== "checkout") queueMicrotask(() => dispatch(leaveCheckout()));
    });
    return stopListening;
  }, [history, ownPath, dispatch]);
}
