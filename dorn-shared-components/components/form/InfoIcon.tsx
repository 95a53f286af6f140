/*
 * Draws a question mark that explains a field, either in the shared dialog or in a tip beside the
 * icon. The dialog way sends title and text to the store and keeps nothing here; the tip way holds
 * one flag, which pointer, focus and keyboard all switch.
 */
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { openModalOnPage } from "@shared/actions/modal";
import Message from "@shared/components/text/Message";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type KeyboardEvent, useState } from "react";
import { useDispatch } from "react-redux";

export type InfoIconType = "modal" | "tooltip";

interface InfoIconProps {
  /** Message code of the help text. */
  message: string;
  /** Where the help text shows: in the shared dialog, or beside the icon. */
  uiType?: InfoIconType;
}

export const InfoIcon = ClassNamePrefix(function InfoIcon({ message, uiType = "modal" }: InfoIconProps) {
  const { locale } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  // Stands above the branch although only the tip needs it, because hooks must run in the same
  // order on every drawing.
  const [isTipShown, setTipShown] = useState(false);
  const name = locale.getMessage("checkout.help");

  if (uiType === "modal") {
    // The texts are built on the press, as elements that the dialog draws later in its own place.
    const openHelp = () => {
      const title = <Message code="checkout.help" tagName="div" className="headline -h2 _ta-center" />;
      const content = <Message code={message} tagName="div" className="_ta-center" />;
      dispatch(openModalOnPage({ title, content }));
    };
    return <a className="addon icon -question" {...pressable(openHelp, name)} />;
  }

  const showTip = () => setTipShown(true);
  const hideTip = () => setTipShown(false);
  // The handlers after the spread replace any of the same name from pressable. Hover and focus
  // both show the tip, so it can be reached without a pointer. The message code doubles as the id
  // that ties the icon to its tip.
  const trigger = {
    ...pressable(showTip, name),
    "aria-describedby": message,
    "data-tip": true,
    "data-for": message,
    onMouseEnter: showTip,
    onMouseLeave: hideTip,
    onFocus: showTip,
    onBlur: hideTip,
    // Lets the keyboard dismiss the tip while the focus stays on the icon.
    onKeyUp: ({ key }: KeyboardEvent) => key === "Escape" && hideTip(),
  };
  // The tip stays in the page while hidden, so aria-describedby finds its text at any time.
  return (
    <a className="addon icon -question" {...trigger}>
      <span id={message} role="tooltip" className="tooltip -light -border _ta-center" hidden={!isTipShown}>
        <Message code={message} />
      </span>
    </a>
  );
});
