import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppSelector } from "@app/store/hooks";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { isFeatureEnabled } from "@shared/actions/configuration";
import { type ComponentType, useDeferredValue } from "react";

interface FeatureFlagRouteProps extends RouteProperties {
  component: ComponentType<RouteProperties>;
  /** Shown while the feature is switched off. */
  fallbackComponent: ComponentType<RouteProperties>;
  /** The feature's code, without "feature." in front. */
  featureFlag: string;
}

/**
 * Asks the back end whether a feature is on, and decides between two screens. Only what the shop does not know yet
 * is waited for: a screen that starts anew with its query would lose what is typed meanwhile.
 */
export function FeatureFlagRoute(properties: FeatureFlagRouteProps) {
  const { component, fallbackComponent, featureFlag } = properties;
  const isOn = useAppSelector(({ sharedConfiguration }) => sharedConfiguration.features[featureFlag]);
  const { state } = useLoad(isFeatureEnabled(featureFlag), featureFlag);
  const isServerMarkup = useServerMarkup();
  // Deferred, so that the screen is drawn in the background while the page still slides in.
  const isAsking = useDeferredValue(isServerMarkup || (state === "loading" && isOn === undefined));

  if (isAsking) return <LoadingIndicator loading />;
  const Screen = isOn ? component : fallbackComponent;
  return <Screen {...properties} />;
}
