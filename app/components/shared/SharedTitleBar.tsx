import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import type { ReactNode } from "react";
import { SharedContent } from "./SharedContent";

/** The frame of a shared screen with the app's title bar; the screen inside it stands behind the `SharedGate`. */
export function SharedTitleBar({ children }: { children: ReactNode }) {
  return (
    <TitleBarContainer>
      <SharedContent>{children}</SharedContent>
    </TitleBarContainer>
  );
}
