/*
 * Draws the facts of a suborder in one of three forms. A cash sale on a phone shows its documents
 * alone, or nothing if it has none. Other suborders on a phone start folded behind a button, and
 * on other devices the facts are open from the start.
 */
import { environment } from "@core/environment";
import type { SubOrder } from "@core/order/OnlineOfflineOrder";
import { AddressFact } from "@shared/components/orders/Address";
import { Datasheets } from "@shared/components/orders/Datasheets";
import { Fact } from "@shared/components/orders/Label";
import type { AddressEntry } from "@shared/utils/addressUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useState } from "react";
import { isCashSale } from "../subOrders";
import { ShowMoreButton } from "./ShowMoreButton";

/** Papers, payment, seller and addresses of a suborder. Phones fold them away at first. */
export const DetailsHeader = ClassNamePrefix(function DetailsHeader({
  subOrder,
  addresses = [],
}: {
  subOrder: SubOrder;
  addresses?: AddressEntry[];
}) {
  const { isMobile } = environment();
  // True means folded, which is why the button is given the negated value as `isOpen`.
  const [showMoreLink, setShowMoreLink] = useState(true);
  const onShowMoreClick = () => setShowMoreLink(!showMoreLink);
  const { documents = [], paymentType, seller } = subOrder;

  // Is false when there are no documents. React draws that as nothing, so both places below can
  // use it without a check.
  const papers = documents.length > 0 && (
    <Fact label="shared.orders.documents" className="-documents">
      <Datasheets dataSheets={documents} withIconBefore />
    </Fact>
  );
  // This early return has to stay below `useState`, since React needs the same hooks in the same
  // order on every render.
  if (isMobile && isCashSale(subOrder)) return papers && <div className="details-header">{papers}</div>;

  return (
    <div className="details-header">
      {!(isMobile && showMoreLink) && (
        <div className="order-facts _row">
          {papers}
          {paymentType && <Fact label="shared.orders.payment.type">{paymentType}</Fact>}
          {seller && <Fact label="shared.orders.seller">{seller}</Fact>}
          {!isCashSale(subOrder) &&
            addresses.map((entry) => (
              <AddressFact
                key={entry.type}
                entry={entry}
                className={clsx(entry.type === "billing" && "_hidden-sm-up")}
              />
            ))}
        </div>
      )}
      {isMobile && <ShowMoreButton isOpen={!showMoreLink} onClick={onShowMoreClick} />}
    </div>
  );
});
