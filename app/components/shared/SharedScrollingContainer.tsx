import type { ReactNode } from "react";
import { SharedContent } from "./SharedContent";

/** The frame of a shared screen without title bar; the screen writes the page head itself. */
export function SharedScrollingContainer({ children }: { children: ReactNode }) {
  return (
    <div className="scrollable-container">
      <div className="scroller">
        <SharedContent>{children}</SharedContent>
      </div>
    </div>
  );
}
