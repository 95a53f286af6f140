/*
 * Asks for an order by its number and last name and leads to the overview once something is found.
 * A lookup starts in one of two ways, from the submitted form or from a deep link in the address's
 * hash, and both pass through the same `lookUp`. The form instance is kept in a ref, so that the
 * deep link and the barcode scanner can fill a field from outside the form. An embedded screen
 * gives back its bare content with its own loading indicator; otherwise a title bar with the
 * page's metadata goes around it.
 */
import { getCMSComponentsAction } from "@app/actions/cms";
import { getOrderStatus } from "@app/actions/orderstatus/getOrderStatus";
import { CmsAffirmatorContainer } from "@app/components/cms/container/CmsAffirmatorContainer";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAppDispatch } from "@app/store/hooks";
import { redirectTo, replaceUrl } from "@app/utils/historyutils";
import { environment } from "@core/environment";
import type { FormInstance } from "@core/forms/formInstance";
import type { OrderStatusData, OrderStatusLookup } from "@core/order/OrderStatusData";
import { phoneBridge } from "@core/phoneBridge";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRequest } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useCallback, useRef } from "react";
import { CONTENT_ID, useHeightMessage, usePaths } from "./hooks";
import { OrderNumberHelp } from "./OrderNumberHelp";
import { OrderStatusInquiryForm } from "./OrderStatusInquiryForm";
import { readDeepLink } from "./readDeepLink";
import { showNotAvailable } from "./showNotAvailable";
import "./orderstatus.css";
import "./OrderStatusInquiry.css";

/** Anyone may ask for an order here, by its number and the buyer's last name. */
export function OrderStatusInquiry({ location }: RouteProperties) {
  const { config, locale } = useAppContext();
  const { isEmbedded, desktopUrl } = usePaths();
  const { lookUp, isRunning } = useLookup();
  const title = locale.getMessage("orderstatus.inquiry.title");

  const form = useRef<FormInstance | null>(null);
  // Keeps the same identity across renders. React calls a ref callback that has changed with null
  // and then with the instance again, so a new function on each render would keep emptying and
  // refilling the ref.
  const formRef = useCallback((instance: FormInstance | null) => {
    form.current = instance;
  }, []);

  // With both values the lookup starts at once and the form stays as it is. With one of them that
  // value is filled in and the customer adds the other: a link with just an order code sets
  // `orderCode` and asks for nothing yet. With neither, nothing happens.
  useWhenShown(() => {
    const { orderCode, lastname } = readDeepLink(location.hash);
    if (orderCode && lastname) void lookUp({ orderCode, lastname });
    else if (orderCode) form.current?.setFieldValue("orderCode", orderCode);
    else if (lastname) form.current?.setFieldValue("orderLastname", lastname);
  });
  // The country code and the configured name are joined without a separator: "de" and "box" would
  // give "debox". The same joined code is what the CMS is asked for, so both settings have to fit
  // together.
  const boxCode = `${config.get("countryCode")}${config.get("cms.orderstatus")}`;
  // The store may still hold what another screen has asked for.
  const cmsBox = useLoad(getCMSComponentsAction([boxCode])).answer?.components?.[0];
  usePageView(true, { title, level0: title });
  useHeightMessage("updated");

  const content = (
    <div id={CONTENT_ID} className="orderstatus-inquiry">
      <Headline type="h1" code="orderstatus.inquiry.title" borderBottom={!config.isSndr} />
      <OrderStatusInquiryForm
        formName="inquiryForm"
        formRef={formRef}
        onSubmit={({ orderCode, orderLastname }) =>
          lookUp({ orderCode: String(orderCode), lastname: String(orderLastname) })
        }
      />
      {environment().isNative && (
        <Scanner onScan={(text) => form.current?.setFieldValue("orderCode", text)} />
      )}
      <OrderNumberHelp />
      {cmsBox && <CmsAffirmatorContainer component={cmsBox} />}
      {isEmbedded ? <LoadingIndicator loading={isRunning} /> : <Footer desktopUrl={desktopUrl} />}
    </div>
  );
  // Without the title bar nothing else would show that a lookup is running, which is why the
  // embedded content carries a loading indicator where the full page has its footer.
  if (isEmbedded) return content;

  return (
    <TitleBarContainer
      loading={isRunning}
      metaData={{
        noIndex: false,
        noFollow: true,
        canonical: desktopUrl,
        title,
        bodyScope: "OrderStatusInquiry",
      }}
    >
      {content}
    </TitleBarContainer>
  );
}

/**
 * Gives the lookup and its running state to the screen. What follows an answer, from tidying the
 * address to the message or the redirect, is decided here and not by the callers.
 */
function useLookup() {
  const { history, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { overview } = usePaths();
  const isCurrent = useIsCurrent();
  const { run, isRunning } = useRequest(getOrderStatus);

  async function lookUp(lookup: OrderStatusLookup) {
    const { state, answer, failure } = await run(lookup);
    // An answer that a newer request has overtaken, or that arrives after the customer has left,
    // must neither change the address nor open a message nor redirect.
    if (state === "outdated" || !isCurrent()) return;

    // An answered deep link that stayed in the history would ask again whenever the customer comes back.
    const { pathname, search, hash } = history.location;
    // A request that got no answer keeps the hash, so opening the address again repeats the
    // lookup. The path and the query stay as they are; just the hash goes.
    if (hash && !failure?.unanswered) replaceUrl(history, pathname + search, true);
    // Covers a failed request as well as an answer without a usable purchase, because `isFound`
    // takes a missing answer for not found.
    if (!isFound(answer)) return dispatch(showNotAvailable(locale));
    redirectTo(history, overview);
  }

  return { lookUp, isRunning };
}

/**
 * Needs a customer name and at least one order. A name with an empty `orders` list gives a length
 * of 0 and so counts as not found.
 */
const isFound = (data?: OrderStatusData) => Boolean(data?.customerName && data.orders?.length);

/**
 * Drawn in the native app alone. It hands over the scanned text and leaves it to the caller which
 * field takes it; the last name still has to be typed.
 */
function Scanner({ onScan }: { onScan: (text: string) => void }) {
  // Where the bridge or its scanner is missing, the optional chain ends early and a click does
  // nothing. A cancelled or empty scan leaves the field as it was, and a rejected one is logged.
  const scan = () =>
    phoneBridge()
      ?.scanner?.scan()
      .then(({ text, cancelled }) => !cancelled && text && onScan(text), console.error);

  return (
    <div className="contentbox contentbox--noborder orderstatus-inquiry-barcode-scanner">
      <Message
        tagName="div"
        className="orderstatus-inquiry-buttons--info"
        code="orderstatus.inquiry.or.simply"
      />
      <Button
        useATag={false}
        className="btn btn--full"
        text="orderstatus.inquiry.label.button.scan"
        onClick={scan}
      />
    </div>
  );
}
