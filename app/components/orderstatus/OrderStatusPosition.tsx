/*
 * Draws one ordered article with its number, name, description and amount. Details without a value
 * leave out their label too, and a long description starts collapsed behind a button.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import type { StatusPosition } from "@core/order/OrderStatusData";
import clsx from "clsx";
import { memo, useState } from "react";

/**
 * Counted in characters of the string: 90 are still drawn plainly, 91 bring the button.
 */
const LONGEST_PLAIN_DESCRIPTION = 90;

export const OrderStatusPosition = memo(function OrderStatusPosition({
  position,
}: {
  position: StatusPosition;
}) {
  const { positionNumber, productName, articleNumber, productDescription, unitBasedCalculation } = position;
  // Goods that are calculated by a unit show the delivered amount, even when `quantity` is set
  // too; the others show `quantity`.
  const amount = unitBasedCalculation ? unitBasedCalculation.deliveryAmount : position.quantity;
  return (
    <div className="inquiry-overview-position">
      <Line label="orderstatus.overview.positionNumber" value={positionNumber} />
      <b>{productName}</b>
      <Line label="orderstatus.overview.articleNumber" value={articleNumber} />
      {productDescription && <Description text={productDescription} />}
      <Line label="orderstatus.overview.quantity" value={amount} />
    </div>
  );
});

function Line({ label, value }: { label: string; value?: string | number }) {
  // Not just a missing value but also an empty string and 0 drop the line together with its label.
  if (!value) return null;
  return (
    <div>
      <Message code={label} /> {value}
    </div>
  );
}

function Description({ text }: { text: string }) {
  // Each description keeps its own state, so opening one leaves the others closed. The hook has to
  // stay above the early return below, because React needs the same hooks in each render.
  const [descriptionExpanded, setExpanded] = useState(false);
  const onToggleDescription = () => setExpanded(!descriptionExpanded);
  if (text.length <= LONGEST_PLAIN_DESCRIPTION) return <div>{text}</div>;
  // The whole text is in the page in both states; collapsing is done by the class alone, so the
  // stylesheet decides how much stays visible.
  return (
    <div>
      <div className={clsx(!descriptionExpanded && "inquiry-overview-position__collapsed")}>{text}</div>
      <Button
        useATag={false}
        className="inquiry-overview-position__toggle"
        text={descriptionExpanded ? "tfc.less" : "tfc.more"}
        ariaExpanded={descriptionExpanded}
        onClick={onToggleDescription}
      />
    </div>
  );
}
