import type { TrackingCommand } from "@core/utils/tagGateway";

/** What a screen says about itself when it reports its page view. */
export interface TrackingData {
  title?: string;
  /** The shop area; neither it nor the title reaches the gateway. */
  level0?: string;
  [level: `level${number}`]: string | undefined;
  /** Product pages end their levels with it; the page view sends it as an empty level. */
  productName?: string;
  /** Query parameters that the phone app's virtual address keeps as path elements. */
  allowedPathElements?: string[];
}

export interface TrackingError {
  message?: string | Error;
  source?: string;
}

export interface TrackingEvent {
  data: TrackingCommand;
  /** Closes the batch at once. */
  submit?: boolean;
}
