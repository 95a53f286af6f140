/*
 * Renders the positions of a reservation as product rows and passes the two optional operations on
 * to each row. The overview hands in both of them, while the store and thanks steps hand in
 * neither.
 */
import { EntryList } from "@app/components/cart/EntryList";
import { ProductEntry } from "@app/components/cart/ProductEntry";
import type { CartEntry, QuantityChange } from "@core/basket/Basket";

interface ReservationListProps {
  entries?: CartEntry[];
  /**
   * The result type is `unknown`, so the outcome of a dispatch can be returned as it is.
   */
  updateReservationEntry?: (change: QuantityChange) => Promise<unknown>;
  deleteReservationEntry?: (deletion: { entry: CartEntry }) => void;
}

/** Without the two operations the positions are only shown. */
export function ReservationList({
  entries,
  updateReservationEntry,
  deleteReservationEntry,
}: ReservationListProps) {
  return (
    <EntryList entries={entries}>
      {(entry) => (
        <ProductEntry
          entryData={entry}
          isCartEntry={false}
          updateEntry={updateReservationEntry}
          deleteEntry={deleteReservationEntry}
          dataTrackingScope="OrderEntry"
        />
      )}
    </EntryList>
  );
}
