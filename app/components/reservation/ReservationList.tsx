import { ProductEntry } from "@app/components/cart/ProductEntry";
import type { CartEntry, QuantityChange } from "@core/basket/Basket";
import { keyOfEntry } from "@core/basket/entries";

interface ReservationListProps {
  entries?: CartEntry[];
  updateReservationEntry?: (change: QuantityChange) => Promise<unknown>;
  deleteReservationEntry?: (deletion: { entry: CartEntry }) => void;
}

/** Without the two operations the positions are only shown. */
export function ReservationList({
  entries = [],
  updateReservationEntry,
  deleteReservationEntry,
}: ReservationListProps) {
  return (
    <ul className="entrylist">
      {entries.map((entry) => (
        <li key={keyOfEntry(entry)}>
          <ProductEntry
            entryData={entry}
            isCartEntry={false}
            updateEntry={updateReservationEntry}
            deleteEntry={deleteReservationEntry}
            dataTrackingScope="OrderEntry"
          />
        </li>
      ))}
    </ul>
  );
}
