import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { isFeatureEnabled } from "@shared/actions/configuration";
import { type ComponentType, useEffect, useState } from "react";
import type { ScreenProps } from "./RouteConfig";

interface FeatureFlagRouteProps extends ScreenProps {
  component: ComponentType<ScreenProps>;
  /** Shown while the feature is switched off. */
  fallbackComponent: ComponentType<ScreenProps>;
  /** The feature's code, without "feature." in front. */
  featureFlag: string;
}

/** Asks the back end whether a feature is on before it decides between two screens. */
export function FeatureFlagRoute(properties: FeatureFlagRouteProps) {
  const { component, fallbackComponent, featureFlag } = properties;
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({ sharedConfiguration }) => sharedConfiguration.features[featureFlag]);
  const [answeredFlag, setAnsweredFlag] = useState<string>();

  useEffect(() => {
    let isNewest = true;
    dispatch(isFeatureEnabled(featureFlag)).then(() => isNewest && setAnsweredFlag(featureFlag));
    return () => {
      isNewest = false;
    };
  }, [dispatch, featureFlag]);

  if (answeredFlag !== featureFlag) return <LoadingIndicator loading />;
  const Screen = isOn ? component : fallbackComponent;
  return <Screen {...properties} />;
}
