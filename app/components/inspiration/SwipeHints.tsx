import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { useSwipe } from "@core/react/useSwipe";
import { useState } from "react";

const HIDE_OVERLAY = "inspiration_hideOverlay";

/** Tells how to swipe, until the customer has once tapped or swiped it away in this session. */
export function SwipeOverlay() {
  const { storage } = useAppContext();
  const [isHidden, setHidden] = useState(() => Boolean(storage.default("session").get(HIDE_OVERLAY)));
  const swipe = useSwipe({ inAnyDirection: true, onEnd: hide });

  function hide() {
    storage.default("session").set(HIDE_OVERLAY, true);
    setHidden(true);
  }

  if (isHidden) return null;
  return (
    <div className="swipe--overlay" {...swipe} {...pressable(hide)}>
      <span className="icon icon--swipe" />
      <Message code="cms.inspiration.swipetext" />
    </div>
  );
}

/** Tells where the products go; it is back with every visit. */
export function InfoTip() {
  const { locale } = useAppContext();
  const [showInfoTip, setShowInfoTip] = useState(true);
  if (!showInfoTip) return null;
  return (
    <div className="tip">
      <Message code="cms.inspiration.tip" />
      <span
        className="icon icon--close"
        {...pressable(() => setShowInfoTip(false), locale.getMessage("product.detail.zoom.close"))}
      />
    </div>
  );
}
