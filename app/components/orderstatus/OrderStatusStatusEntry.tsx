/*
 * Draws one group of an order's goods with its current status, its way of delivery and its
 * positions. The step marked as current gives the heading, and the group derived from its status
 * gives the colour class and decides whether positions are listed at all. Cancelled goods show a
 * notice in their place.
 */
import Message from "@app/components/common/Message";
import { formatString } from "@app/utils/formatutils";
import type { StatusEntry, StatusPosition } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { keyOf } from "@core/react/keyOf";
import { useGradually } from "@core/react/useGradually";
import clsx from "clsx";
import { memo } from "react";
import { usePaths } from "./hooks";
import { OrderStatusPosition } from "./OrderStatusPosition";
import { statusGroupOf } from "./statusGroups";

interface StatusEntryProps {
  orderCode: string;
  statusEntry: StatusEntry;
}

/**
 * Used twice: as the step by which the list grows and as the least number of positions in the
 * first drawing.
 */
const POSITIONS_A_FRAME = 4;

/** The goods of an order that come the same way and have come equally far. */
export const OrderStatusStatusEntry = memo(function OrderStatusStatusEntry({
  orderCode,
  statusEntry: { deliveryType, progressBarStatusList, positions },
}: StatusEntryProps) {
  const { locale } = useAppContext();
  // Without a marked step this is undefined; the heading is then left out, while the order number
  // and the positions are still drawn.
  const step = getCurrentStatus(progressBarStatusList);
  // The group is used in the class name and compared with "cancelled" below, so renaming one in
  // `statusGroupOf` touches the stylesheet and this component.
  const group = statusGroupOf(step?.status);

  // The status serves as the message key of the heading, and the step's date is filled into that
  // message. The delivery type becomes part of a key in lower case, so "PARCEL" would look up
  // "orderstatus.deliverytype.parcel".
  return (
    <div
      className={clsx(
        "contentbox inquiry-overview-order-statusentry",
        group && `order-statusentry--${group}`,
      )}
    >
      {step?.status && (
        <h2 className="order-statusentry__status">
          {formatString(locale.getMessage(step.status), step.date)}
        </h2>
      )}
      {deliveryType && (
        <div>
          <Message code="orderstatus.overview.deliverytype" />{" "}
          <Message code={`orderstatus.deliverytype.${deliveryType.toLowerCase()}`} />
        </div>
      )}
      <div>
        <Message tagName="b" code="orderstatus.overview.ordernumber" /> {orderCode}
      </div>
      {group === "cancelled" ? (
        <Message
          tagName="div"
          className="inquiry-overview__cancelled-info"
          code="orderstatus.overview.cancelled.info"
        />
      ) : (
        positions && <Positions positions={positions} />
      )}
    </div>
  );
});

/** Of several that are marked, the first counts. */
const getCurrentStatus = (steps: StatusEntry["progressBarStatusList"]) =>
  steps?.find(({ current }) => current);

/** A long list grows after the first drawing, unless an embedding page takes its height from that. */
function Positions({ positions }: { positions: StatusPosition[] }) {
  const { isEmbedded } = usePaths();
  // Just the length of the growing list is used; the positions themselves are cut from the
  // original array.
  const { length } = useGradually(positions, POSITIONS_A_FRAME);
  // `Math.max` guards the first drawing. With ten positions and a length of 0, four are drawn at
  // once instead of none; with a length of 8 it is eight. A list of three is drawn whole, since
  // `slice` stops at its end.
  const drawn = isEmbedded ? positions : positions.slice(0, Math.max(length, POSITIONS_A_FRAME));
  return drawn.map((position) => <OrderStatusPosition key={keyOf(position)} position={position} />);
}
