import { replaceQueryParam } from "@app/utils/urlutils";
import { Redirect } from "@core/router/Redirect";
import { createPath } from "history";
import type { Screen, ScreenProps } from "./RouteConfig";

interface Adjustments {
  component: Screen;
  /** Query parameters that carry another name today. */
  replaceQueryParams?: { from: string; to: string }[];
}

/** Brings an address into the form that its screen reads before the screen is shown. */
export function AdjustPathRoute({
  component: Screen,
  replaceQueryParams = [],
  ...properties
}: ScreenProps & Adjustments) {
  const address = createPath(properties.location);
  const adjusted = replaceQueryParams.reduce(
    (url, { from, to }) => replaceQueryParam(url, from, undefined, to),
    address,
  );
  return adjusted === address ? <Screen {...properties} /> : <Redirect to={adjusted} />;
}

export function withFunctionalAdjustPath(adjustments: Adjustments): Screen {
  return Object.assign((properties: ScreenProps) => <AdjustPathRoute {...properties} {...adjustments} />, {
    routes: [{ component: adjustments.component }],
  });
}
