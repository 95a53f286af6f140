import { type ShopEntry, ShopListEntry, storeOf } from "./ShopListEntry";
import "./ShopList.css";

interface ShopListProps {
  shops?: ShopEntry[];
  onEntrySelected: (storeCode: string) => void;
}

/** Stores in the given order, each with what it has in stock where that is known. */
export function ShopList({ shops = [], onEntrySelected }: ShopListProps) {
  const tellsAvailability = shops.some((entry) => "availability" in entry && entry.availability);
  return (
    <ul className="shoplist" data-tracking-scope={tellsAvailability ? "availabilityInfo" : undefined}>
      {shops.map((entry) => (
        <ShopListEntry key={storeOf(entry).code} shopListEntry={entry} onEntrySelected={onEntrySelected} />
      ))}
    </ul>
  );
}
