/*
 * Draws the amount and the price of one position. A product sold in another unit than it is priced
 * in gets its amount as text; others get a select whose changes go out through updateEntry. From
 * the choice to its answer the select shows local state, and after that the entry again.
 */
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import Message from "@app/components/common/Message";
import { AmountSelectField } from "@app/components/product/AmountSelectField";
import { ProductPrice } from "@app/components/product/ProductPrice";
import { getSqrMeterPackagesText } from "@app/utils/pricecalcutils";
import type { CartEntry, QuantityChange } from "@core/basket/Basket";
import { referenceOf } from "@core/basket/entries";
import { osUtils } from "@core/device/osUtils";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { useState } from "react";

interface ProductEntryFooterProps {
  entryData: CartEntry;
  updateEntry?: (change: QuantityChange) => Promise<unknown>;
  isCartEntry?: boolean;
}

/** How much of the product, and for what price. */
export function ProductEntryFooter({
  entryData: entry,
  updateEntry,
  isCartEntry = true,
}: ProductEntryFooterProps) {
  const { config } = useAppContext();
  const { product } = entry;
  // The limit differs between ordering and reserving, and only the select makes use of it.
  const maxAmount = isCartEntry ? product.maxOrderableAmount : product.maxReservableAmount;
  return (
    <div className="cart-entry__footer">
      {product.productUnitDiffersToPriceUnit ? (
        <Packages {...entry} />
      ) : (
        <Quantity entryData={entry} maxAmount={maxAmount} updateEntry={updateEntry} />
      )}
      {isCartEntry || config.isVok ? (
        <div className="product__price">
          <FormattedPrice value={entry.totalPrice} />
        </div>
      ) : (
        <ProductPrice product={product} />
      )}
    </div>
  );
}

function Packages({ packageBasedQuantity, priceRowUnitBasedQuantity }: CartEntry) {
  const { config, locale } = useAppContext();
  const text = getSqrMeterPackagesText(config, locale, packageBasedQuantity, priceRowUnitBasedQuantity);
  return text && <Markup className="cart-entry__amount" html={text} />;
}

function Quantity({
  entryData: entry,
  maxAmount,
  updateEntry,
}: ProductEntryFooterProps & { maxAmount?: number }) {
  /** What the customer has chosen is shown until the back end has said what it makes of it. */
  const [unanswered, setUnanswered] = useState<{ quantity: number }>();

  async function choose(quantity: string) {
    // A new object for each choice, because its identity and not its number tells below whether it
    // is still the newest. Choosing 2, 3 and 2 makes three objects, so the answer to the first 2
    // does not pass for that to the last.
    const choice = { quantity: Number(quantity) };
    setUnanswered(choice);
    // The select's string goes out unconverted; the number is only for the display. The reference
    // is added so that the change meets the right configuration.
    await updateEntry?.({ quantity, ...referenceOf(entry) });
    // A choice made in the meantime stays. Otherwise the entry shows again: if a change from 1 to
    // 4 is refused, the select falls back to 1. This needs updateEntry to resolve after a refusal
    // too, since a rejection would skip this line and leave the 4 standing.
    setUnanswered((newest) => (newest === choice ? undefined : newest));
  }

  return (
    <div className="cart-entry__amount">
      <AmountSelectField
        entry={unanswered ?? entry}
        maxAmount={maxAmount}
        classNames={clsx("amount-select", !osUtils.is("ios") && "amount-select--center")}
        onChange={updateEntry && (({ target }) => choose(target.value))}
      />
      <Message code="cart.quantity" />
    </div>
  );
}
