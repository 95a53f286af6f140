import { logoutAmazonPay } from "@app/actions/checkout/amazonPay";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import "./amazonPay.css";

/** The way to every other payment method. It waits for no script: without one it is needed most. */
export function AmazonPayLogout() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();

  function logout() {
    dispatch(logoutAmazonPay());
    history.push("/cart");
  }

  return (
    <div className="amazonpay-logout">
      <Message code="amazonpay.button.logout.label" />
      <Button
        className="amazonpay-btn--logout btn--link"
        text="amazonpay.button.logout.text"
        useATag={false}
        dataTrackingScope="AmazonPay"
        dataTrackingCode="logout"
        onClick={logout}
      />
    </div>
  );
}
