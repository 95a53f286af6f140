import { Button, type ButtonProps } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import clsx from "clsx";

interface SubmitButtonProps
  extends Pick<ButtonProps, "id" | "text" | "className" | "dataTrackingScope" | "onClick"> {
  /** For a form that ignores its submits. */
  looksDisabled?: boolean;
  /** Message code of why it does. */
  reason?: string;
}

/** The wide button that ends a form or a page. */
export function SubmitButton({ looksDisabled, reason, className, ...button }: SubmitButtonProps) {
  const classes = clsx("btn btn--full", looksDisabled ? "btn--disabled" : "btn--action", className);
  return (
    <>
      {reason && <Message tagName="p" code={reason} />}
      <Button {...button} className={classes} useATag={false} />
    </>
  );
}
