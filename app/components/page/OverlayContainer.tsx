import type { ReactNode } from "react";

/** A layer that covers the current screen. */
export function OverlayContainer({ children }: { children?: ReactNode }) {
  return <div className="overlay-container">{children}</div>;
}
