/*
 * Draws the reset control of the filter screens; `onReset` is called without arguments, so
 * handlers never receive the press event, and the text can be swapped through its message code.
 */
import Message from "@app/components/common/Message";
import { pressable } from "@core/react/pressable";

export function FacetReset({
  onReset,
  messageCode = "facet.reset",
}: {
  onReset: () => void;
  messageCode?: string;
}) {
  return (
    <div className="contentbox actionfield actionfield--reset">
      <div className="actionfield__inner actionfield--reset__inner" {...pressable(() => onReset())}>
        <Message
          tagName="a"
          code={messageCode}
          className="actionfield--reset__text"
          dataTrackingScope="reset"
        />
      </div>
    </div>
  );
}
