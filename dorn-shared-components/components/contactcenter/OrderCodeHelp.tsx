/*
 * Explains where to find the order number, with the same content in two frames. One link opens it
 * in a modal through the store; the other shows it as a tooltip that follows the mouse. Classes
 * for the screen width decide which link is visible, and a single state value holds both whether
 * the tip is shown and where.
 */
import { pressable } from "@core/react/pressable";
import { openModalOnPage } from "@shared/actions/modal";
import Message from "@shared/components/text/Message";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type KeyboardEvent, type MouseEvent, useId, useState } from "react";
import { useDispatch } from "react-redux";
import { ContractInfo } from "./ContractInfo";
import "./OrderCodeHelp.css";

const QUESTION = "shared.contactcenter.where.is.orderCode";

/** Shows where the order number is printed: on phones in a dialog, on wider screens beside the link. */
export const OrderCodeHelp = ClassNamePrefix(function OrderCodeHelp() {
  const dispatch = useDispatch<SharedDispatch>();
  const tipId = useId();
  /** From the link's left edge; absent while the tip is hidden. */
  const [tipLeft, setTipLeft] = useState<number | "100%">();

  function openContractInfo() {
    const title = <Message code={`${QUESTION}.title`} tagName="div" className="headline -h2 _ta-center" />;
    dispatch(openModalOnPage({ title, content: <HelpContent />, classNames: "-full-screen-md-down" }));
  }

  // Keeps a position that the mouse has set: a click that also focuses the link leaves the tip in
  // place. With the keyboard there is none, so the tip starts at the link's right end.
  const showTip = () => setTipLeft(tipLeft ?? "100%");
  const hideTip = () => setTipLeft(undefined);
  const tipAnchor = {
    ...pressable(showTip),
    "aria-describedby": tipId,
    // With the link's left edge at 200 and the mouse at 260, the tip goes to 60 pixels. A result
    // of 0 still counts as shown, since hiding is tested against undefined.
    onMouseMove: ({ clientX, currentTarget }: MouseEvent) =>
      setTipLeft(clientX - currentTarget.getBoundingClientRect().left),
    onMouseLeave: hideTip,
    onFocus: showTip,
    onBlur: hideTip,
    // Lets keyboard users close the tip without leaving the link.
    onKeyUp: ({ key }: KeyboardEvent) => key === "Escape" && hideTip(),
  };

  return (
    <div className="order-code-help">
      <a className="link _hidden-sm-up" {...pressable(openContractInfo)}>
        <Message code={QUESTION} />
      </a>
      <a className="link _hidden-sm-down" {...tipAnchor}>
        <Message code={QUESTION} />
      </a>
      <div
        id={tipId}
        role="tooltip"
        className="tooltip -light"
        style={{ left: tipLeft }}
        hidden={tipLeft === undefined}
      >
        <HelpContent />
      </div>
    </div>
  );
});

const HelpContent = ClassNamePrefix(function HelpContent() {
  return (
    <div className="modal_content _ta-center">
      <Message code="shared.contactcenter.orderCode.is.on.contract" tagName="p" className="_hidden-sm-up" />
      <ContractInfo />
    </div>
  );
});
