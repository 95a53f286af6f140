/*
 * Hands an element of its own to the provider once it is shown. A press on what the provider draws
 * there first clears the stored marks and then starts the login, which returns to the address
 * step.
 */
import { Button } from "@app/components/common/Button";
import { type AmazonPayProps, withAmazonPay } from "@app/hoc/withAmazonPay";
import { deleteAmazonPayMarks } from "@app/utils/amazonPayKeys";
import { amazonLogin } from "@core/checkout/amazonLogin";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import "./amazonPay.css";

const ID = "LoginWithAmazon";

/** The provider draws its own button into this one. */
function LoginButton({ amazonPayConfig: { merchantId, button }, provider, onError }: AmazonPayProps) {
  const { storage } = useAppContext();

  function onAuthorize() {
    deleteAmazonPayMarks(storage);
    amazonLogin()?.authorize({ scope: button?.scope, popup: false }, `${location.origin}/checkout/address`);
  }

  // The handlers come after the spread, so nothing configured under the same names replaces them.
  useWhenShown(() => provider.Button(ID, merchantId, { ...button, authorization: onAuthorize, onError }));
  return <Button id={ID} className="amazonpay-btn" useATag={false} />;
}

export const AmazonPayButton = withAmazonPay<object>(LoginButton);
