import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import type { Location } from "history";
import { memo, type ReactNode } from "react";
import { ContentContainer } from "./ContentContainer";

interface PlainContainerProps {
  children?: ReactNode;
  history: EnhancedHistory;
  location: Location;
}

/** The frame of screens without header and menu. */
export const PlainContainer = memo(
  function PlainContainer({ children, history, location }: PlainContainerProps) {
    const { config } = useAppContext();
    return (
      <div className={`react-container ${(config.get("countryCode") ?? "").toLowerCase()}`}>
        <div className="main">
          <ContentContainer history={history} location={location}>
            {children}
          </ContentContainer>
        </div>
      </div>
    );
  },
  (before, after) => before.children === after.children && before.history === after.history,
);
