/*
 * Draws the maintenance text and dispatches a polling action at a configured interval for as long
 * as it is shown. One effect prepares the surroundings and takes back only the toolbar on leaving;
 * the other owns the timer.
 */
import { closeModal } from "@app/actions/modal";
import { PollingAction } from "@app/actions/polling";
import { resetToolbar, setToolbarAction } from "@app/actions/toolbar";
import { updateTrackingData } from "@app/actions/tracking";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useEffect } from "react";
import { Maintenance } from "./Maintenance";

/** Shown while the back end is away; it asks again and again and starts the shop anew once it answers. */
export function Error500() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  // Text that is no number gives NaN and an empty one gives 0; both are falsy, so the effect below
  // then starts no timer.
  const pollingInterval = Number(config.get("error.500.pollingInterval"));

  useEffect(() => {
    dispatch(closeModal());
    dispatch(setToolbarAction({ type: "error" }));
    dispatch(trackError500());
    return () => dispatch(resetToolbar("error"));
  }, [dispatch]);

  useEffect(() => {
    if (!pollingInterval) return;
    const pollServerState = () => dispatch(PollingAction());
    // The first poll comes after one full interval, not at once. A changed interval clears the old
    // timer before a new one starts.
    const periodicTask = setInterval(pollServerState, pollingInterval);
    return () => clearInterval(periodicTask);
  }, [dispatch, pollingInterval]);

  return <Maintenance />;
}

function trackError500() {
  const error = { message: "mobile.error.500.headLine1", source: "Error500" };
  return updateTrackingData({ title: "Error500", level0: "Error500" }, error);
}
