/*
 * Shows a message with one or two buttons below it. The way to the cart is always offered, the
 * button that merely closes only if redirect is false. Both call actionCallback when it is given,
 * so the dialog closes whichever is pressed; the way to the cart changes the address first.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { redirectTo } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";

interface CheckCartStateModalProps {
  messageCode: string;
  /** The only way on is the one to the cart. */
  redirect: boolean;
  /** Given by the dialog; closes it. */
  actionCallback?: () => void;
}

/** Tells that the back end has replaced the cart. */
export function CheckCartStateModal({ messageCode, redirect, actionCallback }: CheckCartStateModalProps) {
  const { config, history } = useAppContext();
  // The look of the cart button while it stands beside the other one; alone it is the main action
  // and takes btn--action.
  const secondary = config.isVok ? "btn--outlined-red" : "btn--secondary";

  function redirectToCart() {
    redirectTo(history, "/cart");
    actionCallback?.();
  }

  return (
    <>
      <Message code={messageCode} tagName="div" />
      <div className="modal__buttons">
        {!redirect && (
          <Button
            className={clsx("btn", !config.isVok && "btn--tertiary")}
            text="return.cart.button.text"
            useATag={false}
            onClick={() => actionCallback?.()}
          />
        )}
        <Button
          className={clsx("btn", redirect ? "btn--action" : secondary)}
          text="redirect.cart.button.text"
          useATag={false}
          onClick={redirectToCart}
        />
      </div>
    </>
  );
}
