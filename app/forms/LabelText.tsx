import type { Locale } from "@core/locale/locale";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import type { MouseEventHandler } from "react";

export interface LabelTextProps {
  /** Message code. */
  label: string;
  /** Puts a star after the label; the form's schema says what is asked for. */
  required?: boolean;
  /** For screens that open the links in the text themselves. */
  onLabelClick?: MouseEventHandler;
}

export function LabelText({ label, required, onLabelClick }: LabelTextProps) {
  const { locale } = useAppContext();
  return <Markup tagName="span" onClick={onLabelClick} html={getLabelText(locale, label, required)} />;
}

/** The markup of a label, with a star where an entry is asked for. */
export function getLabelText(locale: Locale, label: string, required = false): string {
  return `${locale.getMessage(label)}${required ? "*" : ""}`;
}
