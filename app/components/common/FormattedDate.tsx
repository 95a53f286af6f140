/*
 * Shows a date through formatDate in the shop's locale; an empty format counts as none and gives
 * way to coreDateFormat.
 */
import { formatDate } from "@app/utils/dateutils";
import { useAppContext } from "@core/react/AppContext";

interface FormattedDateProps {
  date: Date | number | string;
  /** The country's own pattern when not given. */
  format?: string;
}

export function FormattedDate({ date, format }: FormattedDateProps) {
  const { config, locale } = useAppContext();
  return <span>{formatDate(locale, date, format || config.get("coreDateFormat"))}</span>;
}
