/*
 * Renders a waiting sign while loading is set, and nothing otherwise. A wrapper carries the layout
 * as a modifier class and, for a placeholder, an inline size. Inside it stands either the brand
 * outline or three dots, and both are exported for use without the wrapper.
 */
import { brandOutline } from "@core/brandOutline";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { CSSProperties } from "react";

interface LoadingIndicatorProps {
  loading?: boolean;
  /** In the flow, a box of its own size, over the surrounding element, or over the whole page. */
  type?: "default" | "placeholder" | "fill" | "fixed";
  /** Of a placeholder. */
  size?: CSSProperties;
  appearance?: "main" | "dots";
}

/**
 * Type "fill" gives the classes "loading-indicator" and "-fill", while "default" adds no second
 * class. A size that comes with another type than "placeholder" has no effect.
 */
export const LoadingIndicator = ClassNamePrefix(function LoadingIndicator({
  loading,
  type = "default",
  size = { height: "18rem" },
  appearance = "main",
}: LoadingIndicatorProps) {
  if (!loading) return null;
  return (
    <div
      className={clsx("loading-indicator", type !== "default" && `-${type}`)}
      style={type === "placeholder" ? size : undefined}
    >
      {appearance === "dots" ? <LoadingIndicatorDots /> : <LoadingIndicatorMain />}
    </div>
  );
});

export const LoadingIndicatorMain = ClassNamePrefix(function LoadingIndicatorMain() {
  return (
    <svg className="animation-frame -main" viewBox={brandOutline.viewBox} width="120" aria-hidden="true">
      <polygon className="st0" points={brandOutline.points} />
    </svg>
  );
});

export const LoadingIndicatorDots = ClassNamePrefix(function LoadingIndicatorDots() {
  return (
    <div className="animation-frame -dots">
      <div className="dot" />
      <div className="dot" />
      <div className="dot" />
    </div>
  );
});
