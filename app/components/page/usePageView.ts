import { updateTrackingData } from "@app/actions/tracking";
import { useAppDispatch } from "@app/store/hooks";
import { useLatest } from "@core/react/useLatest";
import type { TrackingData } from "@core/tracking/types";
import { useEffect } from "react";

/** Reports the view of a screen once, as soon as it is ready. */
export function usePageView(isReady: boolean, trackingData: TrackingData) {
  const dispatch = useAppDispatch();
  const report = useLatest(() => dispatch(updateTrackingData(trackingData)));
  useEffect(() => {
    if (isReady) report.current();
  }, [isReady, report]);
}
