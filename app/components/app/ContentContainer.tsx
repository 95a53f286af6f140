import type { EnhancedHistory } from "@core/history/types";
import type { Location } from "history";
import { memo, type ReactNode, useCallback, useState } from "react";
import { Page, type Visit } from "./Page";

export interface ContentContainerProps {
  children?: ReactNode;
  history: EnhancedHistory;
  location: Location;
  /** Takes the place of the path, where several paths are one page. */
  page?: string;
  /** A layer lies over it, so the keyboard passes it by. */
  isCovered?: boolean;
}

interface Visits {
  shown: Visit;
  /** Pages that the customer has just left; they stay until the new one covers them. */
  leaving: Visit[];
  /** "push", "pop" or "replace": how the customer came to the shown page. */
  direction: string;
}

/** The area of the screens. A new path slides its page over the old one; a new query changes the page in place. */
export const ContentContainer = memo(function ContentContainer({
  children,
  history,
  location,
  page: path = location.pathname,
  isCovered,
}: ContentContainerProps) {
  const [{ shown, leaving, direction }, setVisits] = useState<Visits>({
    shown: { number: 1, path },
    leaving: [],
    direction: "push",
  });

  if (path !== shown.path) {
    setVisits({
      shown: { number: shown.number + 1, path },
      // Who turns back at once finds the page anew, never twice.
      leaving: [...leaving, shown].filter((visit) => visit.path !== path),
      direction: history.getLastAction() || "push",
    });
  }

  const remove = useCallback((left: Visit) => {
    setVisits((visits) => ({ ...visits, leaving: visits.leaving.filter((visit) => visit !== left) }));
  }, []);

  return (
    <main className="transition-group" inert={isCovered}>
      {[...leaving, shown].map((visit) => (
        <Page
          key={visit.number}
          visit={visit}
          direction={direction}
          isLeaving={visit !== shown}
          onLeft={remove}
        >
          {children}
        </Page>
      ))}
    </main>
  );
});
