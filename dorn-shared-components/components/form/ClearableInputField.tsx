import { type ClearableInput, useClearableInput, type WrappedInput } from "@core/forms/useClearableInput";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { clearErrors } from "@shared/actions/errors";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import {
  cloneElement,
  type FocusEventHandler,
  type KeyboardEventHandler,
  type MouseEvent,
  type MouseEventHandler,
  type Ref,
  useImperativeHandle,
} from "react";
import { useDispatch } from "react-redux";
import { InfoIcon, type InfoIconType } from "./InfoIcon";

export interface ClearableInputFieldProps {
  /** Its own click, key-up and blur handlers are replaced. */
  input: WrappedInput;
  errorIndicator?: boolean;
  /** Called before the input is emptied. */
  clearErrors?: () => void;
  /** Called once the input is empty. */
  onClear?: () => void;
  onKeyUp?: KeyboardEventHandler<HTMLInputElement>;
  onClick?: MouseEventHandler<HTMLInputElement>;
  onBlur?: FocusEventHandler<HTMLInputElement>;
  /** Message code of a help text. */
  infoIcon?: string;
  infoIconUiType?: InfoIconType;
  trackingScope?: string;
  trackingCode?: string;
  className?: string;
  ref?: Ref<ClearableInput>;
}

/** Gives an input a control that empties it, a help icon and a mark for its error. */
export const ClearableInputField = ClassNamePrefix(function ClearableInputField({
  input,
  errorIndicator = false,
  clearErrors,
  onClear,
  onKeyUp,
  onClick,
  onBlur,
  infoIcon,
  infoIconUiType,
  trackingScope,
  trackingCode,
  className,
  ref,
}: ClearableInputFieldProps) {
  const { locale } = useAppContext();
  const { binding, cleared, operations, showHideClearIcon, empty } = useClearableInput(input);
  useImperativeHandle(ref, () => operations);

  function onClearClick(event: MouseEvent) {
    event.preventDefault();
    clearErrors?.();
    empty();
    onClear?.();
  }

  const tracking = { "data-tracking-scope": trackingScope, "data-tracking-code": trackingCode };
  return (
    <div className={clsx("clearable", !cleared && "-has-content", className)}>
      {cloneElement(input, {
        ...binding,
        onClick(event) {
          showHideClearIcon();
          onClick?.(event);
        },
        onKeyUp(event) {
          showHideClearIcon();
          onKeyUp?.(event);
        },
        onBlur,
        ...tracking,
      })}
      <a
        // biome-ignore lint/a11y/useValidAnchor: the style sheet draws a link, which leads nowhere
        href=""
        className="addon -clear"
        {...pressable(onClearClick, locale.getMessage("shared.ratings.deleteApproveButton"))}
        // Whoever uses a keyboard empties the input with it.
        tabIndex={-1}
      />
      {infoIcon && <InfoIcon uiType={infoIconUiType} message={infoIcon} />}
      {errorIndicator && <div className="addon -error" />}
    </div>
  );
});

/** The same, which also drops the errors that the shared package lists when the input is emptied. */
export default function ErrorClearingInputField(properties: Omit<ClearableInputFieldProps, "clearErrors">) {
  const dispatch = useDispatch<SharedDispatch>();
  return <ClearableInputField {...properties} clearErrors={() => dispatch(clearErrors())} />;
}
