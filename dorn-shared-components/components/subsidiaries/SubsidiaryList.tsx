/*
 * Shows a product's stores as a table with sortable headers, an optional row for the online shop
 * and a toggle for long lists. The sorting and the expanded state are kept here; on each render
 * the stores are sorted first and then cut, and the rows report a press through the host's
 * callback.
 */
import { useAppContext } from "@core/react/AppContext";
import type { StoreAvailability } from "@core/stores/StoreAvailability";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useState } from "react";
import { SubsidiaryListEntry, SubsidiaryListOnlineEntry, storeCodeOf } from "./SubsidiaryListEntry";
import { nextSorting, type Sorting, type SortKey, sortAvailability } from "./sortAvailability";
import "./SubsidiaryList.css";

interface SubsidiaryListProps {
  /** In the back end's order, which holds until the customer sorts. */
  subsidiaries?: StoreAvailability[];
  showOnlineShopEntry?: boolean;
  /**
   * Left out, it counts as not available, and the online row shows NONE.
   */
  onlineAvailable?: boolean;
  onEntrySelected: (storeCode: string) => void;
}

/**
 * The name is part of the header's message key, the sort key is what `nextSorting` and
 * `sortAvailability` work with. The order has to match the cells of `SubsidiaryListEntry`.
 */
const columns: [name: string, key: SortKey][] = [
  ["subsidiaryInfo", "SUBSIDIARY"],
  ["availability", "AVAILABILITY"],
  ["department", "DEPARTMENT"],
  ["collectionReady", "COLLECTION"],
  ["distance", "DISTANCE"],
];

/**
 * Counts stores alone; the header and the online shop come on top.
 */
const SHOWN_AT_FIRST = 5;

/** How one product stands in the stores near the customer. */
export const SubsidiaryList = ClassNamePrefix(function SubsidiaryList({
  subsidiaries = [],
  showOnlineShopEntry = true,
  onlineAvailable,
  onEntrySelected,
}: SubsidiaryListProps) {
  const { config } = useAppContext();
  const [expanded, setExpanded] = useState(false);
  const [sorting, setSorting] = useState<Sorting>();
  // Stands after the hooks, as React needs the same hooks on every render, also when the stores
  // arrive later. The online shop's row is dropped here too.
  if (subsidiaries.length === 0) return null;

  // The new sorting depends on the one before, which is undefined until the first press.
  const sortByKey = (key: SortKey) => setSorting(nextSorting(sorting, key));
  const sortedSubsidiaries = sortAvailability(subsidiaries, sorting);
  // Cut after sorting, so the five shown are the first of the whole list in the chosen order. An
  // `undefined` end lets `slice` return all of them.
  const entries = sortedSubsidiaries.slice(0, expanded ? undefined : SHOWN_AT_FIRST);
  // Without a sorting this says ascending, but the icon takes it just in the column that is
  // sorted.
  const direction = sorting?.descending ? "-descending" : "-ascending";
  // Decides on which side of the toggle's text the icon stands.
  const arrowComesFirst = config.get("rail") === "dornvale";
  return (
    <div className="subsidiary-list" data-tracking-scope="DeliveryInformation">
      <div className="subsidiary-row -header _hidden-md-down">
        {columns.map(([name, key]) => (
          <button
            key={key}
            type="button"
            className="subsidiary-sort"
            aria-pressed={sorting?.key === key}
            onClick={() => sortByKey(key)}
          >
            <Message code={`shared.subsidiaryList.header.${name}.label`} />
            <span className={clsx("icon -sort", sorting?.key === key && direction)} />
          </button>
        ))}
      </div>
      {showOnlineShopEntry && <SubsidiaryListOnlineEntry availability={onlineAvailable ? "HIGH" : "NONE"} />}
      {entries.map((entry) => (
        <SubsidiaryListEntry
          key={storeCodeOf(entry)}
          subsidiaryListEntry={entry}
          onEntrySelected={onEntrySelected}
        />
      ))}
      {subsidiaries.length > SHOWN_AT_FIRST && (
        <button
          type="button"
          className={clsx("subsidiary-toggle", expanded ? "-minus" : "-plus")}
          data-tracking-scope={expanded ? "showLess" : "showMore"}
          aria-expanded={expanded}
          onClick={() => setExpanded(!expanded)}
        >
          {arrowComesFirst && <span className="icon" />}
          <Message code={expanded ? "shared.subsidiaryList.show.less" : "shared.subsidiaryList.show.more"} />
          {!arrowComesFirst && <span className="icon" />}
        </button>
      )}
    </div>
  );
});
