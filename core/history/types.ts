import type { History } from "history";

/** The router history with the shop's own stack of visited paths. */
export interface EnhancedHistory extends History {
  /** "push", "pop" or "replace". */
  getLastAction(): string;
  /** Answers whether the frame may draw, and forgets a skip that was asked for: ask once per update. */
  shouldRender(): boolean;
  setSkipNextRender(skip: boolean): void;
  redirectOnBack(path: string): void;
  /** A step back from the current page ends on this path; forgotten when the customer goes on instead. */
  redirectOnBrowserBack(path: string): void;
  getCurrentPath(): string;
  getPreviousPath(): string | null;
  getHistoryStack(): string[];
  /** Rises with every page that the customer opens or returns to; a corrected address is the same page. */
  countVisits(): number;
  /** Whether a step back stays inside the shop. */
  hasEarlierPage(): boolean;
}
