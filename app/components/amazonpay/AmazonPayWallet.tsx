/*
 * Binds the provider's wallet to an element and sets the logout beside it. The logout stands
 * outside the wrapped widget, so it is there even while the wrapper has no provider to pass on.
 */
import { widgetOptionsOf, withAmazonPay } from "@app/hoc/withAmazonPay";
import { useWhenShown } from "@core/react/useWhenShown";
import { AmazonPayLogout } from "./AmazonPayLogout";

const ID = "WalletWidget";

interface AmazonPayWalletProps {
  onPaymentSelect: () => void;
}

const Widget = withAmazonPay<AmazonPayWalletProps>(function Widget(props) {
  const { provider, onPaymentSelect } = props;
  // The caller's handler comes last and wins over the spread options.
  useWhenShown(() => new provider.Widgets.Wallet({ ...widgetOptionsOf(props), onPaymentSelect }).bind(ID));
  return <div id={ID} className="amazonpay-wallet" />;
});

/** Where the customer chooses among the cards of their account at the provider. */
export function AmazonPayWallet(props: AmazonPayWalletProps) {
  return (
    <div className="amazonpay-walletwidget">
      <Widget {...props} />
      <AmazonPayLogout />
    </div>
  );
}
