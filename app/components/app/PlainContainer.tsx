/*
 * Puts the content into a plain frame with the country code as a class, and draws it again when
 * the children, the history or the app context change. A new location alone is passed over until
 * new children bring it along.
 */
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";
import { ContentContainer, type ContentContainerProps } from "./ContentContainer";

/** The frame of screens without header and menu. */
export const PlainContainer = memo(
  function PlainContainer({ children, history, location }: ContentContainerProps) {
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
