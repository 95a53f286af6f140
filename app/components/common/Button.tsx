import { Link } from "@core/router/Link";
import { getRelativePath } from "@core/urls/address";
import clsx from "clsx";
import { type MouseEvent, type MouseEventHandler, type ReactNode, type TouchEvent, useState } from "react";
import Message from "./Message";

interface Badge {
  text: string | number;
  className?: string;
}

export interface ButtonProps {
  /** Path that the button opens; without it the shop stays where it is. */
  target?: string;
  /** Whether the button stands in a link to its target. */
  useATag?: boolean;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  onTouchStart?: (event: TouchEvent) => void;
  /** Message code of the label, or with `isRawText` the label itself. */
  text?: string;
  isRawText?: boolean;
  showMessage?: boolean;
  labelClassName?: string;
  className?: string;
  id?: string;
  /** Stands in front of the label. */
  icon?: ReactNode;
  badge?: Badge;
  disabled?: boolean;
  dataTrackingScope?: string;
  dataTrackingCode?: string;
  value?: string;
  /** For screen readers, where the button shows no label. */
  ariaLabel?: string;
  /** Whether what the button opens is open. */
  ariaExpanded?: boolean;
  /** Whether a button that can stay pressed is. */
  ariaPressed?: boolean;
}

export function Button({
  target,
  useATag = true,
  onClick,
  onTouchStart,
  text,
  isRawText = false,
  showMessage = true,
  labelClassName,
  className,
  id,
  icon,
  badge,
  disabled = false,
  dataTrackingScope,
  dataTrackingCode,
  value,
  ariaLabel,
  ariaExpanded,
  ariaPressed,
}: ButtonProps) {
  const [pressed, setPressed] = useState(false);

  const touchHandlers = {
    onTouchStart(event: TouchEvent) {
      setPressed(true);
      if (!onTouchStart) return;
      onTouchStart(event);
      closeKeyboard();
    },
    onTouchEnd: () => setPressed(false),
  };

  const label =
    text &&
    (isRawText ? (
      <span className={labelClassName}>{text}</span>
    ) : (
      <Message code={text} className={labelClassName} />
    ));

  const button = (
    <button
      type="submit"
      id={id}
      className={clsx(className, pressed && "button-pressing") || undefined}
      disabled={disabled}
      data-tracking-scope={dataTrackingScope}
      data-tracking-code={dataTrackingCode}
      value={value}
      aria-label={ariaLabel}
      aria-expanded={ariaExpanded}
      aria-pressed={ariaPressed}
      onClick={(event) => {
        closeKeyboard();
        onClick?.(event);
      }}
      {...(!useATag && touchHandlers)}
    >
      {icon}
      {showMessage && label}
      {badge && <span className={badge.className || "badge"}>{badge.text}</span>}
    </button>
  );
  if (!useATag) return button;

  const staysHere = !target || disabled;
  return (
    <Link
      to={target ? getRelativePath(target) : ""}
      // The keyboard stops at the button inside.
      tabIndex={-1}
      data-tracking-scope={dataTrackingScope}
      onClick={staysHere ? (event: MouseEvent) => event.preventDefault() : undefined}
      {...touchHandlers}
    >
      {button}
    </Link>
  );
}

/** The phone's keyboard goes when its input loses the focus. */
function closeKeyboard() {
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
}
