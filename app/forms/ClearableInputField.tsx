import { type ClearableInput, useClearableInput, type WrappedInput } from "@core/forms/useClearableInput";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import clsx from "clsx";
import {
  cloneElement,
  type KeyboardEventHandler,
  type MouseEvent,
  type Ref,
  useImperativeHandle,
  useState,
} from "react";

interface ClearableInputFieldProps {
  /** Its own click and key handlers are replaced. */
  input: WrappedInput;
  /** Called before the input is emptied. */
  onClear?: () => void;
  onKeyPress?: KeyboardEventHandler<HTMLInputElement>;
  onKeyUp?: KeyboardEventHandler<HTMLInputElement>;
  className?: string;
  ref?: Ref<ClearableInput>;
}

/** Gives an input a control that empties it, and a password input one that shows the password. */
export function ClearableInputField({
  input,
  onClear,
  onKeyPress,
  onKeyUp,
  className,
  ref,
}: ClearableInputFieldProps) {
  const { locale } = useAppContext();
  const { binding, cleared, operations, showHideClearIcon, empty } = useClearableInput(input);
  const [showPassword, setShowPassword] = useState(true);
  const isPassword = input.props.type === "password";

  useImperativeHandle(ref, () => ({
    ...operations,
    setValue(text) {
      operations.setValue(text);
      showHideClearIcon();
      return text;
    },
  }));

  const handleShowPassword = () => setShowPassword(!showPassword);
  const passwordToggle = {
    ...pressable(handleShowPassword, locale.getMessage("form.label.password")),
    "aria-pressed": !showPassword,
  };

  function onClearClick(event: MouseEvent) {
    event.preventDefault();
    onClear?.();
    empty();
  }

  return (
    <div className={clsx("field-container--clearable", !cleared && "clear", className)}>
      {cloneElement(input, {
        ...binding,
        type: isPassword && !showPassword ? "text" : input.props.type,
        onClick: showHideClearIcon,
        onInput(event) {
          showHideClearIcon();
          input.props.onInput?.(event);
        },
        onKeyPress,
        onKeyUp(event) {
          showHideClearIcon();
          if (event.key === "Enter") closeKeyboard();
          onKeyUp?.(event);
        },
      })}
      <a
        // biome-ignore lint/a11y/useValidAnchor: the style sheet draws a link, which leads nowhere
        href=""
        className="input--clear"
        {...pressable(onClearClick, locale.getMessage("shared.ratings.deleteApproveButton"))}
        // Whoever uses a keyboard empties the input with it.
        tabIndex={-1}
      />
      {isPassword && (
        // biome-ignore lint/a11y/noStaticElementInteractions: it has the role of a button
        <span
          className={showPassword ? "showpass" : "hidepass"}
          // The input keeps the focus, and with it the phone's keyboard.
          onMouseDown={(event) => event.preventDefault()}
          {...passwordToggle}
        />
      )}
    </div>
  );
}

/** The phone's keyboard goes when its input loses the focus. */
function closeKeyboard() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
