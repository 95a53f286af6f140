import { startTransition, useDeferredValue, useEffect, useState } from "react";

/**
 * The beginning of a list, which grows by a few entries a frame. They are drawn in the background, as is a list that
 * takes its place: however long it is, it never blocks the page.
 */
export function useGradually<Entry>(entries: Entry[], step: number): Entry[] {
  const drawn = useDeferredValue(entries);
  const [count, setCount] = useState(0);
  const isComplete = count >= drawn.length;

  useEffect(() => {
    if (isComplete) return;
    const frame = requestAnimationFrame(() => startTransition(() => setCount(count + step)));
    return () => cancelAnimationFrame(frame);
  }, [count, step, isComplete]);

  return isComplete ? drawn : drawn.slice(0, count);
}
