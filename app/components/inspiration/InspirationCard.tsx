/*
 * Draws one product card that follows a drag and reports it to its parent, which decides what the
 * drag means. The card keeps the current offset itself, while the flight after a decision comes
 * from outside as a prop.
 */
import { ProductTile } from "@app/components/product/ProductTile";
import { useSwipe } from "@core/react/useSwipe";
import clsx from "clsx";
import { useMemo, useState } from "react";
import type { Offset } from "./swipeRules";
import type { Card } from "./useStack";

interface InspirationCardProps extends Card {
  isOnTop: boolean;
  imageWidth: number;
  imageHeight: number;
  onDrag: (offset: Offset) => void;
  onDrop: (offset: Offset) => void;
}

/** A product that follows the finger, and opens at a tap. */
export function InspirationCard({ product, flight, isOnTop, onDrag, onDrop, ...size }: InspirationCardProps) {
  const [drag, setDrag] = useState<Offset>();
  const swipe = useSwipe({
    inAnyDirection: true,
    // The offset goes two ways: into local state to move this card, and to the parent to scale the
    // buttons.
    onMove(x, y) {
      setDrag({ x, y });
      onDrag({ x, y });
    },
    onEnd(x, y) {
      // Clearing the drag turns the transition back on, so the card glides to its flight or back
      // to rest instead of jumping.
      setDrag(undefined);
      onDrop({ x, y });
    },
  });
  // Memoized so that the many renders of a drag hand the tile the same object.
  const openedByCode = useMemo(() => ({ ...product, seoUrl: null }), [product]);

  // A flight outranks a drag, so a card that has been decided on can no longer be moved by the
  // finger.
  const { x, y } = flight ?? drag ?? { x: 0, y: 0 };
  return (
    <div
      className={clsx("inspiration__card", isOnTop && "inspiration__card--top")}
      inert={!isOnTop}
      {...swipe}
    >
      <div style={{ transform: `translate(${x}px, ${y}px)`, transition: drag && "none" }}>
        <ProductTile product={openedByCode} className="product" showArticleNumber {...size} />
      </div>
    </div>
  );
}
