/*
 * Compares the feature list in the store before and after a reload, and counts the reloads that
 * ended without errors and brought other data. The first counted change starts a timer that
 * dispatches further reloads, and their results run through the same comparison.
 */
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { Config } from "@core/configuration/configuration";
import { isSameData } from "@core/values/isSameData";
import { getAllFeatures } from "@shared/actions/configuration";
import { useEffect, useRef, useState } from "react";

/** Counts the reloads that changed the back end's feature list; the first one starts its regular reload. */
export function useFeatureListChanges(config: Config): number {
  const dispatch = useAppDispatch();
  const features = useAppSelector(({ sharedConfiguration }) => sharedConfiguration.features);
  const allFeaturesLoading = useAppSelector(
    ({ sharedConfiguration }) => sharedConfiguration.getAllFeaturesLoading,
  );
  const allFeaturesErrors = useAppSelector(
    ({ sharedConfiguration }) => sharedConfiguration.getAllFeaturesErrors,
  );
  // Starts with the current values, so the first run of the effect finds no finished reload.
  const previous = useRef({ features, allFeaturesLoading });
  const [changes, setChanges] = useState(0);

  useEffect(() => {
    const before = previous.current;
    previous.current = { features, allFeaturesLoading };
    // True only in the run where loading goes from true to false without errors.
    const hasLoaded = before.allFeaturesLoading && !allFeaturesLoading && !allFeaturesErrors;
    if (hasLoaded && globalThis.vokCore.isReady && !isSameData(features, before.features)) {
      setChanges((count) => count + 1);
    }
  }, [features, allFeaturesLoading, allFeaturesErrors]);

  // Stays true after the first change, so a count going from 1 to 2 does not restart the timer.
  const hasChanged = changes > 0;
  const interval = config.get("featureFlagRefreshInterval");
  useEffect(() => {
    if (!hasChanged || !interval) return;
    const reload = setInterval(() => dispatch(getAllFeatures()), interval);
    return () => clearInterval(reload);
  }, [dispatch, hasChanged, interval]);

  return changes;
}
