/*
 * Draws the rows of the store list: one for a store, which can be pressed, and one for the online
 * shop, which cannot. Both share the availability cell, so a level looks the same in either. The
 * small components and the code lookup stand below their first use, which works because they are
 * read when a row renders and not when the module loads.
 */
import { pressable } from "@core/react/pressable";
import type { StoreAvailability } from "@core/stores/StoreAvailability";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type AvailabilityLevel, getProductAvailability, NO_AVAILABILITY } from "@shared/utils/productUtils";
import clsx from "clsx";
import type { MouseEvent } from "react";

interface SubsidiaryListEntryProps {
  subsidiaryListEntry: StoreAvailability;
  onEntrySelected: (storeCode: string) => void;
}

export const SubsidiaryListEntry = ClassNamePrefix(function SubsidiaryListEntry({
  subsidiaryListEntry: entry,
  onEntrySelected,
}: SubsidiaryListEntryProps) {
  // The distance is compared with undefined further down, so a store at 0 still shows "0 km".
  const { pointOfService: store, formattedFloor: floor, selfServiceDeliveryTime: readyAt, distance } = entry;
  // Just the one status counts as out of stock; a missing status counts as in stock. The
  // collection cell builds on this: in stock it shows the tick and the time, if there is one; out
  // of stock it shows the time, say "Friday", or else the text for not available. Its tracking
  // code carries the time just for the out-of-stock case and is "false" otherwise.
  const isInStock = entry.inSubsidiaryStockStatus !== NO_AVAILABILITY;

  function select(event: MouseEvent) {
    event.preventDefault();
    const code = storeCodeOf(entry);
    // An entry without any code can be pressed, but the host hears nothing.
    if (code) onEntrySelected(code);
  }

  return (
    <div className="subsidiary-row -store" data-tracking-scope={entry.restType} {...pressable(select)}>
      <div className="subsidiary-info" data-tracking-scope={store?.restType} data-tracking-code={store?.code}>
        <div className="_bold">{store?.name}</div>
        <div className="subsidiary-address">{store?.address?.formattedAddress}</div>
      </div>
      <Availability level={getProductAvailability(entry.inSubsidiaryStockStatus)} />
      <div
        className="subsidiary-detail"
        data-tracking-scope="shown"
        data-tracking-code={floor || "not shown"}
      >
        <Label code="shared.subsidiaryList.entry.department.label" />
        {floor || <Message code="shared.subsidiaryList.entry.department.notIssued" />}
      </div>
      <div
        className="subsidiary-detail"
        data-tracking-scope="orderable"
        data-tracking-code={(!isInStock && readyAt) || "false"}
      >
        <Label code="shared.subsidiaryList.entry.collectionReady.label" />
        {isInStock && <span className="icon -check" />}
        {isInStock || readyAt ? (
          readyAt
        ) : (
          <Message code="shared.subsidiaryList.entry.collectionReady.notAvailable" />
        )}
      </div>
      <div className="subsidiary-distance" data-tracking-scope="distance" data-tracking-code={distance}>
        {distance !== undefined && `${distance} km`}
      </div>
    </div>
  );
});

/**
 * Has neither department, collection time nor distance, and the host decides the level, HIGH or
 * NONE.
 */
export const SubsidiaryListOnlineEntry = ClassNamePrefix(function SubsidiaryListOnlineEntry({
  availability,
}: {
  availability: AvailabilityLevel;
}) {
  return (
    <div className="subsidiary-row -online _hidden-md-down" data-tracking-scope="StockContainer">
      <div
        className="subsidiary-info _bold"
        data-tracking-scope="PointOfService"
        data-tracking-code="onlineShop"
      >
        <span className="icon -cart" />
        <Message code="shared.error.product.availability.entry.onlineShop" />
      </div>
      <Availability level={availability} />
    </div>
  );
});

/**
 * The store's own code goes first, the entry's code steps in when that is null or undefined. The
 * list uses the same result as React key, so a row's key and the code it hands over agree.
 */
export const storeCodeOf = ({ pointOfService, code }: StoreAvailability) => pointOfService?.code ?? code;

/**
 * Needs a mark for every level that `getProductAvailability` can return. LOW, for example, gets
 * "-warning" and the message `shared.product.availability.low`.
 */
const levelMarks = { NONE: "-danger", LOW: "-warning", HIGH: "-success" };

const Availability = ClassNamePrefix(function Availability({ level }: { level: AvailabilityLevel }) {
  return (
    <div
      className={clsx("subsidiary-availability", levelMarks[level])}
      data-tracking-scope="availability"
      data-tracking-code={level}
    >
      <Message code={`shared.product.availability.${level.toLowerCase()}`} />
    </div>
  );
});

/**
 * The space after the colon is a non-breaking one, which keeps label and value together, as in
 * "Ready: Friday". Tests that compare the cell's text have to expect that character.
 */
const Label = ClassNamePrefix(function Label({ code }: { code: string }) {
  return (
    <span className="subsidiary-label">
      <Message code={code} />
      {":\u00a0"}
    </span>
  );
});
