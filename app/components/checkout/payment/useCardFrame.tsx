import { LoadFailure } from "@app/components/common/LoadFailure";
import { keepInView } from "@core/react/keepInView";
import { useState } from "react";

/**
 * A provider's frame that has not loaded can't say so: it only never answers. The customer decides whether to load
 * it anew, for that takes away what they have typed.
 */
export function useCardFrame() {
  const [frameKey, setFrameKey] = useState(0);
  const [isSilent, setSilent] = useState(false);

  function loadAgain() {
    setFrameKey(frameKey + 1);
    setSilent(false);
  }

  const notice = isSilent && (
    <div ref={keepInView}>
      <LoadFailure className="checkout-note" onRetry={loadAgain} />
    </div>
  );
  return { frameKey, setSilent, notice };
}
