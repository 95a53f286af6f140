/*
 * Draws the positions of a basket as a list: EntryList walks the entries, and the function given
 * to it builds a ProductEntry for each, handing the two operations on unchanged. An operation that
 * is left out arrives there as undefined, which is what takes the delete link away. Under isSndr a
 * rule follows each position, the last one included.
 */
import type { CartEntry } from "@core/basket/Basket";
import { useAppContext } from "@core/react/AppContext";
import { EntryList } from "./EntryList";
import { ProductEntry, type ProductEntryProps } from "./ProductEntry";

interface CartListProps extends Pick<ProductEntryProps, "showDeliveryOptions"> {
  entries?: CartEntry[];
  updateCartEntry?: ProductEntryProps["updateEntry"];
  deleteCartEntry?: ProductEntryProps["deleteEntry"];
}

/** The positions of a cart or an order; without the two operations they are only shown. */
export function CartList({ entries, updateCartEntry, deleteCartEntry, showDeliveryOptions }: CartListProps) {
  const { config } = useAppContext();
  return (
    <EntryList entries={entries}>
      {(entry) => (
        <>
          <ProductEntry
            entryData={entry}
            updateEntry={updateCartEntry}
            deleteEntry={deleteCartEntry}
            showDeliveryOptions={showDeliveryOptions}
            dataTrackingScope="OrderEntry"
            dataTrackingCode={entry.product.code}
          />
          {config.isSndr && <hr />}
        </>
      )}
    </EntryList>
  );
}
