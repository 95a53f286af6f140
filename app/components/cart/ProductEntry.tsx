/*
 * Draws one position of a cart or a reservation: picture and details, then quantity and price,
 * then delivery options and a delete link where they are wanted. The entry flows down to the
 * parts, and their changes go up through updateEntry; nothing is kept here.
 */
import type { CartChange, CartEntry } from "@core/basket/Basket";
import { isEqual } from "es-toolkit";
import { memo } from "react";
import { CartDeliveryOptionsSelection } from "./CartDeliveryOptionsSelection";
import { DeleteLink } from "./DeleteLink";
import { ProductBlock } from "./ProductBlock";
import { ProductEntryDetails } from "./ProductEntryDetails";
import { ProductEntryFooter } from "./ProductEntryFooter";
import "./ProductEntry.css";

export interface ProductEntryProps {
  entryData: CartEntry;
  /** Resolves when the back end has answered. */
  updateEntry?(change: CartChange): Promise<unknown>;
  /**
   * Without it the position has no delete link.
   */
  deleteEntry?: (deletion: { entry: CartEntry }) => void;
  showDeliveryOptions?: boolean;
  /** Else it is a position of a reservation. */
  isCartEntry?: boolean;
  dataTrackingScope?: string;
  dataTrackingCode?: string;
}

/** One position. Every answer brings all of them anew, so it draws again only when its content differs. */
export const ProductEntry = memo(function ProductEntry({
  entryData: entry,
  updateEntry,
  deleteEntry,
  showDeliveryOptions = false,
  isCartEntry = true,
  dataTrackingScope,
  dataTrackingCode,
}: ProductEntryProps) {
  // isEqual goes through the whole entry: of thirty positions that arrive as new objects, only the
  // one whose quantity went from 1 to 2 gets here. Entries must therefore be replaced and not
  // altered in place, since an object is equal to itself and its row would keep the old content.
  const { product } = entry;
  return (
    <div
      className="cart-entry"
      role="group"
      aria-label={product.name}
      data-productcode={product.code}
      data-tracking-scope={dataTrackingScope}
      data-tracking-code={dataTrackingCode}
    >
      <ProductBlock product={product}>
        <ProductEntryDetails product={product} isCartEntry={isCartEntry} />
      </ProductBlock>
      <ProductEntryFooter entryData={entry} updateEntry={updateEntry} isCartEntry={isCartEntry} />
      {showDeliveryOptions && (
        <CartDeliveryOptionsSelection cartEntry={entry} updateCartEntry={updateEntry} />
      )}
      {deleteEntry && (
        <DeleteLink code="productentry.productEntry.deleteProduct" onClick={() => deleteEntry({ entry })} />
      )}
    </div>
  );
}, isEqual);
