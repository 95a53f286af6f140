/*
 * Puts entries into a list and leaves the content of each item to the function passed as children.
 * Without entries an empty list is drawn.
 */
import type { CartEntry } from "@core/basket/Basket";
import { keyOfEntry } from "@core/basket/entries";
import type { ReactNode } from "react";

interface EntryListProps {
  entries?: CartEntry[];
  children: (entry: CartEntry) => ReactNode;
}

export function EntryList({ entries = [], children: draw }: EntryListProps) {
  return (
    <ul className="entrylist">
      {entries.map((entry) => (
        <li key={keyOfEntry(entry)}>{draw(entry)}</li>
      ))}
    </ul>
  );
}
