import { useEffect, useRef } from "react";
import { useLatest } from "./useLatest";

/** Handles a record once, when it takes the place of the one before; the first one is not new. */
export function useNewRecord<Value>(record: Value, handle: (record: Value) => void) {
  const handled = useRef(record);
  const latestHandle = useLatest(handle);
  useEffect(() => {
    if (handled.current === record) return;
    handled.current = record;
    latestHandle.current(record);
  }, [record, latestHandle]);
}
