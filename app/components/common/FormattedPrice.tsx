import { formatPrice, getSignedValue } from "@app/utils/formatutils";
import { useAppContext } from "@core/react/AppContext";

interface FormattedPriceProps {
  value?: number | null;
  /** Takes the place of the value's own sign: deductions are shown with -1. */
  sign?: number;
  prependText?: string;
  appendText?: string;
  /** For a price that no longer holds. */
  strikeThrough?: boolean;
  className?: string;
}

export function FormattedPrice({
  value,
  sign,
  prependText = "",
  appendText = "",
  strikeThrough = false,
  className,
}: FormattedPriceProps) {
  const { config } = useAppContext();
  return (
    <span className={className}>
      {prependText}
      <span className={strikeThrough ? "strikethrough" : ""}>
        {formatPrice(config, sign ? getSignedValue(value, sign) : value)}
      </span>
      {appendText}
    </span>
  );
}
