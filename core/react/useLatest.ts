import { type RefObject, useRef } from "react";

/** The values of the newest render, for handlers that live longer than one render. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
