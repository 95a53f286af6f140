import clsx from "clsx";
import { type ReactNode, useId, useLayoutEffect, useRef, useState } from "react";
import { pressable } from "./pressable";
import "./FoldingPanel.css";

type TrackingAttributes = { "data-tracking-scope"?: string; "data-tracking-code"?: string };

interface FoldingPanelProps extends TrackingAttributes {
  header: ReactNode;
  /** The body. It is drawn while closed too, so that what was typed into it stays. */
  children?: ReactNode;
  /** Without it the panel starts closed and keeps its state itself. */
  open?: boolean;
  /** The header was pressed; gets the state that the customer asks for. */
  onToggle?: (open: boolean) => void;
  /** One of several of which one is chosen, such as a way to pay: the header is a radio button. */
  isChoice?: boolean;
  showArrow?: boolean;
  /** The open body shows only so many pixels. */
  cutAt?: number;
  /** Of the panel, which also has "open" while it is. */
  className?: string;
  headerClass?: string;
  bodyClass?: string;
  headerAttributes?: TrackingAttributes;
}

/** A header that shows and hides the body below it. Without body and `onToggle` the header is no control. */
export function FoldingPanel({
  header,
  children,
  open,
  onToggle,
  isChoice = false,
  showArrow = !isChoice,
  cutAt,
  className,
  headerClass,
  bodyClass,
  headerAttributes,
  ...tracking
}: FoldingPanelProps) {
  const [ownState, setOwnState] = useState(false);
  const isOpen = open ?? ownState;
  const limit = isOpen ? cutAt : 0;
  const body = useUnfolding(limit);
  const bodyId = useId();

  function toggle() {
    const wanted = isChoice || !isOpen;
    setOwnState(wanted);
    onToggle?.(wanted);
  }

  const control = (children || onToggle) && {
    ...pressable(toggle),
    ...(isChoice ? { role: "radio", "aria-checked": isOpen } : { "aria-expanded": isOpen }),
    "aria-controls": children ? bodyId : undefined,
  };
  return (
    <div className={clsx("folding-panel", className, isOpen && "open")} {...tracking}>
      <div
        className={clsx("folding-panel__header", control && showArrow && "folding-panel__arrow", headerClass)}
        {...headerAttributes}
        {...(control || undefined)}
      >
        {header}
      </div>
      {children && (
        <div
          ref={body}
          id={bodyId}
          className={clsx("folding-panel__body", bodyClass)}
          style={limit === undefined ? undefined : { maxHeight: limit, overflow: "hidden" }}
          inert={!isOpen}
        >
          {children}
        </div>
      )}
    </div>
  );
}

const UNFOLDING = { duration: 300, easing: "ease-out" };

/** Measures only for the move: at rest an open body is as high as its content, also when that grows. */
function useUnfolding(limit = Number.POSITIVE_INFINITY) {
  const body = useRef<HTMLDivElement>(null);
  const lastLimit = useRef(limit);

  useLayoutEffect(() => {
    const limits = [lastLimit.current, limit];
    lastLimit.current = limit;
    if (limits[0] === limit || matchMedia("(prefers-reduced-motion: reduce)").matches) return;

    const fullHeight = body.current?.scrollHeight;
    if (!fullHeight) return;
    const maxHeight = limits.map((pixels) => `${Math.min(pixels, fullHeight)}px`);
    const move = body.current?.animate({ maxHeight, overflow: ["hidden", "hidden"] }, UNFOLDING);
    return () => move?.finish();
  }, [limit]);

  return body;
}
