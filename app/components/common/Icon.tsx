import { Markup } from "@core/markup/Markup";
import { pressable } from "@core/react/pressable";
import type { MouseEventHandler } from "react";

interface IconProps {
  /** Without it nothing is drawn. */
  type?: string;
  /** Markup. */
  content?: string;
  onClick?: MouseEventHandler<HTMLSpanElement>;
  /** What pressing the icon does, for screen readers. */
  label?: string;
}

export function Icon({ type, content = "", onClick, label }: IconProps) {
  if (!type) return null;
  return (
    <Markup
      tagName="span"
      className={`icon icon--${type}`}
      {...(onClick && pressable(onClick, label))}
      html={content}
    />
  );
}
