import { Button } from "@app/components/common/Button";
import { keepInView } from "@core/react/keepInView";
import { useEffect, useRef, useState } from "react";

/** Milliseconds after which the customer may load a card frame anew that has not answered. */
export const FRAME_PATIENCE = 10_000;

/**
 * A provider's frame that has not loaded can't say so: it only never answers. One that keeps a card over a slow line
 * is as silent. So the customer decides whether to load it anew, for that takes away what they have typed; until
 * then its answer counts, however late.
 */
export function useCardFrame() {
  const [frameKey, setFrameKey] = useState(0);
  const [isSilent, setSilent] = useState(false);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  const giveUp = useRef<() => void>(undefined);
  useEffect(() => () => giveUp.current?.(), []);

  function startWaiting(onGivenUp?: () => void) {
    giveUp.current = onGivenUp;
    patience.current ??= setTimeout(() => setSilent(true), FRAME_PATIENCE);
  }

  function stopWaiting() {
    clearTimeout(patience.current);
    patience.current = undefined;
    giveUp.current = undefined;
    setSilent(false);
  }

  function loadAgain() {
    giveUp.current?.();
    stopWaiting();
    setFrameKey(frameKey + 1);
  }

  const notice = isSilent && (
    <div ref={keepInView} className="payment-options__reload" role="status">
      <Button
        useATag={false}
        className="btn btn--secondary"
        text="shared.onlineofflineorder.reload.button.text"
        onClick={loadAgain}
      />
    </div>
  );
  return { frameKey, notice, startWaiting, stopWaiting };
}
