import { Button } from "@app/components/common/Button";
import clsx from "clsx";
import type { MouseEventHandler } from "react";

interface AddToCartButtonProps {
  basketShown?: boolean;
  /** Path that the button opens. */
  target?: string;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  /** Of the wide form. */
  className?: string;
  /** Message code of the label. */
  text?: string;
  /** A narrow button that shows no label. */
  iconOnly?: boolean;
  disabled?: boolean;
}

export function AddToCartButton({
  basketShown = true,
  target = "",
  onClick,
  className,
  text,
  iconOnly = false,
  disabled = false,
}: AddToCartButtonProps) {
  if (!basketShown) return null;
  const form = iconOnly
    ? "btn btn--notext btn--cart btn--high btn--action"
    : clsx(className, "btn btn--cart btn--high btn--full btn--action");
  return (
    <Button
      className={clsx(form, disabled && "btn--disabled")}
      text={text || "product.detail.addToCart"}
      useATag={Boolean(target)}
      target={target}
      onClick={onClick}
      disabled={disabled}
      dataTrackingScope="addToCart"
    />
  );
}
