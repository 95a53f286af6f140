import { useAppContext } from "@core/react/AppContext";
import { range } from "es-toolkit";
import type { ChangeEventHandler } from "react";

interface AmountSelectFieldProps {
  entry?: { quantity?: number };
  /** The largest quantity offered. */
  maxAmount?: number;
  /** Message code of what follows each number. */
  text?: string;
  classNames?: string;
  /** Without it the quantity is only shown. */
  onChange?: ChangeEventHandler<HTMLSelectElement>;
}

/** A product without a limit has a maximum of billions, and a cart has a list for each of its positions. */
const MOST_OFFERED = 200;

export function AmountSelectField({ entry, maxAmount, text, classNames, onChange }: AmountSelectFieldProps) {
  const { locale } = useAppContext();
  if (!entry || !maxAmount) return null;
  const { quantity = 1 } = entry;
  const offered = Math.min(maxAmount, MOST_OFFERED);
  const label = (amount: number) => (text ? `${amount} ${locale.getMessage(text)}` : amount);
  return (
    <select
      className={classNames}
      data-tracking-scope="quantityOverlay"
      aria-label={locale.getMessage("cart.quantity")}
      value={quantity}
      disabled={!onChange}
      onChange={onChange}
    >
      {range(1, offered + 1).map((amount) => (
        <option key={amount} value={amount}>
          {label(amount)}
        </option>
      ))}
      {/* What lies in the cart stays visible, also when fewer can be had by now. */}
      {quantity > offered && (
        <option value={quantity} disabled={quantity > maxAmount}>
          {label(quantity)}
        </option>
      )}
    </select>
  );
}
