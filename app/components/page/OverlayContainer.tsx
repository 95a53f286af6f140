import type { ReactNode } from "react";
import { ScrollingContainer } from "./ScrollingContainer";

interface OverlayContainerProps {
  children?: ReactNode;
  scrollable?: boolean;
  /** Shown by scrollable layers only. */
  loading?: boolean;
}

/** A layer that covers the current screen. */
export function OverlayContainer({ children, scrollable = false, loading = false }: OverlayContainerProps) {
  return (
    <div className="overlay-container">
      {scrollable ? <ScrollingContainer loading={loading}>{children}</ScrollingContainer> : children}
    </div>
  );
}
