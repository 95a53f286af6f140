import { Button, type ButtonProps } from "@app/components/common/Button";
import clsx from "clsx";

interface SubmitButtonProps
  extends Pick<ButtonProps, "id" | "text" | "className" | "dataTrackingScope" | "onClick"> {
  /** For a form that ignores its submits. */
  looksDisabled?: boolean;
}

/** The wide button that ends a form or a page. */
export function SubmitButton({ looksDisabled, className, ...button }: SubmitButtonProps) {
  const classes = clsx("btn btn--full", looksDisabled ? "btn--disabled" : "btn--action", className);
  return <Button {...button} className={classes} useATag={false} />;
}
