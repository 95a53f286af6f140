import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { redirectBack } from "@app/utils/historyutils";
import { getScopeFromMessageCode } from "@app/utils/trackingutils";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { isSameData } from "@core/values/isSameData";
import clsx from "clsx";
import { memo } from "react";

export interface TitleBarTitle {
  /** Message code; comes before `text`. */
  code?: string;
  text?: string;
  /** Takes the place of the class that centres the title. */
  className?: string;
}

interface ButtonLabel {
  /** A message code, or the label itself where `isMessageCode` is false. */
  text?: string;
  isMessageCode?: boolean;
  callback?: () => void;
}

export interface TitleBarButton extends ButtonLabel {
  className?: string;
  labelClassName?: string;
  dataTrackingCode?: string;
  /** What the left button is on the first page of a visit, where there is nothing to go back to. */
  entryPage?: ButtonLabel;
}

/** The buttons that a title bar shows; an empty record is a button with all defaults. */
export interface TitleBarButtons {
  back?: TitleBarButton;
  /** Takes the place of `back`. */
  left?: TitleBarButton;
  right1?: TitleBarButton;
  right2?: TitleBarButton;
}

export interface TitleBarConfig {
  title?: string | TitleBarTitle;
  buttons?: TitleBarButtons;
  /** Slid away above the screen. */
  hidden?: boolean;
}

const BACK_BUTTON_ONLY: TitleBarButtons = { back: {} };

export const SLIDE = {
  transition: "transform 300ms 0s ease-in",
  WebkitTransition: "-webkit-transform 300ms 0s ease-in",
};

export const TitleBar = memo(function TitleBar({ titlebarConfig = {} }: { titlebarConfig?: TitleBarConfig }) {
  const { title, buttons = BACK_BUTTON_ONLY, hidden } = titlebarConfig;
  const { history } = useAppContext();
  const left = leftButton(buttons, history);

  return (
    <div
      className="subheader"
      style={{ ...SLIDE, transform: `translate3d(0, ${hidden ? "-100%" : "0"}, 0)` }}
    >
      <div className="titlebar" data-tracking-scope="Titlebar">
        <Title title={title} />
        {left && (
          <BarButton button={left} defaultClassName="subheader__button--back" dataTrackingScope="back" />
        )}
        <div className="spacer" />
        <RightButton button={buttons.right1} />
        <RightButton button={buttons.right2} />
      </div>
    </div>
  );
}, isSameData);

function Title({ title }: Pick<TitleBarConfig, "title">) {
  if (!title) return null;
  const { code, text, className }: TitleBarTitle = typeof title === "string" ? { text: title } : title;
  const classes = clsx("title", className || "center");
  if (code) return <Message tagName="h1" code={code} className={classes} />;
  return text && <h1 className={classes}>{text}</h1>;
}

/** On the first page of a visit the way back leads to the start page; carts and checkouts keep their own. */
function leftButton({ back, left = back }: TitleBarButtons, history: EnhancedHistory) {
  if (!left) return undefined;
  const isFirstPage = environment().isSSR || history.getHistoryStack().length === 1;
  const keepsButton = /^\/(cart|checkout)/.test(history.location.pathname);

  if (isFirstPage && !keepsButton) return getEntryPageLeftButtonConfig(left, history);
  return {
    ...withText(left, "titlebar.button.back"),
    callback: left.callback ?? (() => redirectBack(history, "/")),
  };
}

function getEntryPageLeftButtonConfig(left: TitleBarButton, history: EnhancedHistory) {
  const home = withText(left.entryPage, "titlebar.button.homepage");
  const goToStartPage = () => history.push("/");
  return { ...left, ...home, callback: home.callback ?? goToStartPage };
}

function withText<Label extends ButtonLabel>(label: Label | undefined, code: string) {
  return label?.text ? { isMessageCode: true, ...label } : { ...label, text: code, isMessageCode: true };
}

function RightButton({ button }: { button?: TitleBarButton }) {
  if (!button) return null;
  return (
    <BarButton
      button={button}
      defaultClassName="subheader__button--right"
      dataTrackingScope={getScopeFromMessageCode(button.text ?? "")}
    />
  );
}

interface BarButtonProps {
  button: TitleBarButton;
  defaultClassName: string;
  dataTrackingScope: string;
}

function BarButton({ button, defaultClassName, dataTrackingScope }: BarButtonProps) {
  const { text, isMessageCode = true, callback, labelClassName = "button-label", dataTrackingCode } = button;
  return (
    <Button
      useATag={false}
      text={text}
      isRawText={!isMessageCode}
      onClick={callback && (() => callback())}
      className={clsx("subheader__button", button.className || defaultClassName)}
      labelClassName={labelClassName}
      dataTrackingScope={dataTrackingScope}
      dataTrackingCode={dataTrackingCode}
    />
  );
}
