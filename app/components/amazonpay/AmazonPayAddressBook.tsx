/*
 * Shows the provider's address widget and, once it is ready, opens the express session at the back
 * end with the order reference it supplies. Before the widget is built, the access token goes from
 * the page's hash into a cookie. The caller receives a function with which it can try the opening
 * again.
 */
import { openExpressSession } from "@app/actions/checkout/expressSession";
import Message from "@app/components/common/Message";
import { type AmazonPayProps, widgetOptionsOf, withAmazonPay } from "@app/hoc/withAmazonPay";
import { useAppDispatch } from "@app/store/hooks";
import { createAccessTokenCookie } from "@app/utils/amazonPayToken";
import type { OrderReference } from "@core/checkout/amazonWidgets";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import type { Failure } from "@core/requests/outcome";
import { useIsCurrent } from "@core/router/useIsCurrent";
import clsx from "clsx";
import { AmazonPayLogout } from "./AmazonPayLogout";

const ID = "AddressBookWidget";

interface AmazonPayAddressBookProps {
  readOnly: boolean;
  /** With what opens the back end's session, in case that has failed; once it is open, this does nothing. */
  onReady: (openSession: () => Promise<Failure | undefined>) => void;
}

function AddressBookWidget(props: AmazonPayAddressBookProps & AmazonPayProps) {
  const { provider, readOnly } = props;
  const { history, storage } = useAppContext();
  const dispatch = useAppDispatch();
  const isCurrent = useIsCurrent();

  function onReady(reference: OrderReference) {
    // The widget may report only after the customer has left this page, and then no session is
    // opened and the caller hears nothing.
    if (!isCurrent()) return;
    // The hash is read now and kept, so a later attempt still has it if the address has changed by
    // then.
    const { hash } = history.location;
    const openSession = () => dispatch(openExpressSession(hash, reference.getAmazonOrderReferenceId()));
    // The first attempt is started but not awaited. The caller gets the same function at once and
    // learns of a failure by calling it.
    void openSession();
    props.onReady(openSession);
  }

  useWhenShown(() => {
    // A cookie that could not be made is only logged, and the widget is still built.
    if (!createAccessTokenCookie(storage, history.location.hash)) {
      console.error("Amazon Payment Error", "Error using access token");
    }
    const options = { ...widgetOptionsOf(props), onReady };
    // The widget is bound by the id of the div below, which must be in the page by then, so this
    // waits until the component is shown.
    new provider.Widgets.AddressBook(readOnly ? { ...options, displayMode: "Read" } : options).bind(ID);
  });

  return <div id={ID} className={clsx("amazonpay-addresswidget__addressbook", readOnly && "readonly")} />;
}

/**
 * Wrapped once, outside any component: wrapping during a render would make a new component type
 * each time, and React would mount the widget anew.
 */
const Widget = withAmazonPay<AmazonPayAddressBookProps>(AddressBookWidget);

/** The customer's addresses at the provider. Here their login becomes the shop's cookie and the back end's session. */
export function AmazonPayAddressBook(props: AmazonPayAddressBookProps) {
  return (
    <div className="amazonpay-addresswidget">
      <Message
        tagName="p"
        code="checkout.address.amazonpay.selectAddressInfo"
        className="amazonpay-addresswidget__addressinfo"
      />
      <Widget {...props} />
      <AmazonPayLogout />
    </div>
  );
}
