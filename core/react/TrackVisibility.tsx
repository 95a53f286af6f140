import {
  Children,
  type CSSProperties,
  cloneElement,
  isValidElement,
  memo,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from "react";

export interface VisibilitySettings {
  /** Stop watching after the first sighting. */
  once?: boolean;
  /** Least time in milliseconds between two checks while scrolling or resizing. */
  throttleInterval?: number;
  /** Pixels by which the viewport counts as larger on every side. */
  offset?: number;
  /** A partly visible box counts as visible. */
  partialVisibility?: boolean;
  /** Period in milliseconds of an extra check; 0 for none. */
  checkInterval?: number;
  /** Measured in place of the wrapper. */
  nodeRef?: Element | null;
}

type ChildProperties = Record<string, unknown> & { isVisible: boolean };

interface TrackVisibilityProps extends VisibilitySettings {
  className?: string;
  style?: CSSProperties;
  children?: ReactNode | ((properties: ChildProperties) => ReactNode);
  /** Handed on to the content. */
  [childProperty: string]: unknown;
}

/** Tells its content when its box has come into view. */
export const TrackVisibility = memo(function TrackVisibility({
  once = true,
  throttleInterval = 150,
  offset = 100,
  partialVisibility = true,
  checkInterval = 1000,
  nodeRef,
  className,
  style,
  children,
  ...childProperties
}: TrackVisibilityProps) {
  const wrapper = useRef<HTMLDivElement>(null);
  const [isVisible, setVisible] = useState(false);
  const isWatching = !(once && isVisible);

  const check = useRef(() => {});
  useEffect(() => {
    check.current = () => {
      const element = nodeRef ?? wrapper.current;
      if (element && isInView(element.getBoundingClientRect(), offset, partialVisibility)) setVisible(true);
    };
    // New content may have moved the box.
    if (!isWatching) return;
    const nextTurn = setTimeout(() => check.current());
    return () => clearTimeout(nextTurn);
  });

  useEffect(() => {
    if (!isWatching) return;
    let nextCheck: ReturnType<typeof setTimeout> | undefined;
    function throttledCheck() {
      if (nextCheck) return;
      check.current();
      nextCheck = setTimeout(() => {
        nextCheck = undefined;
        check.current();
      }, throttleInterval);
    }
    // In the capture phase the scrolling of inner containers is heard too.
    window.addEventListener("scroll", throttledCheck, true);
    window.addEventListener("resize", throttledCheck, true);
    const timer = checkInterval ? setInterval(() => check.current(), checkInterval) : undefined;
    return () => {
      window.removeEventListener("scroll", throttledCheck, true);
      window.removeEventListener("resize", throttledCheck, true);
      clearTimeout(nextCheck);
      clearInterval(timer);
    };
  }, [isWatching, throttleInterval, checkInterval]);

  useEffect(() => {
    if (Number.isInteger(throttleInterval) && throttleInterval >= 0) return;
    console.warn("`throttleInterval` of `TrackVisibility` is not a valid integer >= 0.");
  }, [throttleInterval]);

  const properties = { ...childProperties, isVisible };
  return (
    <div ref={wrapper} className={className} style={style}>
      {typeof children === "function"
        ? children(properties)
        : Children.map(children, (child) =>
            isValidElement(child) ? cloneElement(child, properties) : child,
          )}
    </div>
  );
});

function isInView(box: DOMRect, offset: number, partialVisibility: boolean): boolean {
  const { top, right, bottom, left } = box;
  // Not laid out.
  if (top + right + bottom + left === 0) return false;

  const { clientWidth, clientHeight } = document.documentElement;
  const width = partialVisibility ? box.width : 0;
  const height = partialVisibility ? box.height : 0;
  return (
    top + height >= -offset &&
    left + width >= -offset &&
    bottom - height <= (window.innerHeight || clientHeight) + offset &&
    right - width <= (window.innerWidth || clientWidth) + offset
  );
}
