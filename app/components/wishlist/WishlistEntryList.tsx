/*
 * Draws a WishlistEntry for each product, keyed by its code, which must therefore be unique in the
 * list; with isSndr a line closes a list that isn't empty.
 */
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { WishlistEntry } from "./WishlistEntry";

export function WishlistEntryList({ entries = [] }: { entries?: ProductRecord[] }) {
  const { config } = useAppContext();
  return (
    <div className="entrylist">
      {entries.map((product) => (
        <WishlistEntry key={product.code} wishlistEntry={product} />
      ))}
      {config.isSndr && entries.length > 0 && <hr />}
    </div>
  );
}
