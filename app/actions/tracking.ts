import type { AppThunk } from "@app/reducer/reducers";
import { trackEvent, trackingDataChanged } from "@app/utils/trackingutils";
import type { TrackingData, TrackingError, TrackingEvent } from "@core/tracking/types";
import type { TrackingCommand } from "@core/utils/tagGateway";

/** Reports the page view of a screen, with an error or a command that belongs to it. */
export function updateTrackingData(
  trackingData: TrackingData,
  errorData?: TrackingError | null,
  command?: TrackingCommand | null,
  skipSubmit?: boolean,
): AppThunk {
  return (_dispatch, getState) => {
    if (!globalThis.vokCore.isReady) return;
    const { config, locale } = getState();
    trackingDataChanged(config, locale, trackingData, errorData, command, skipSubmit);
  };
}

export function trackEventAction({ data, submit }: TrackingEvent): AppThunk {
  return (_dispatch, getState) => trackEvent(getState().config, data, { submit });
}
