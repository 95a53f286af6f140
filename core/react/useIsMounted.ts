import { type RefObject, useEffect, useRef } from "react";

/** Tells, after a wait, whether the component is still there. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
