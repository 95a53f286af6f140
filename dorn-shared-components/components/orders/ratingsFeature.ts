import type { Config } from "@core/configuration/configuration";
import type { RatingData } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { isFeatureEnabled } from "@shared/actions/configuration";
import type { SharedState } from "@shared/reducers/reducers";
import { useSelector } from "react-redux";

/** Asked anew before the products of an order are shown. */
export const askWhetherRatingsAreOn = (config: Config) => isFeatureEnabled(codeOf(config));

/** Whether the shop takes ratings at all, and for this product. */
export function useCanBeRated(ratingData?: RatingData): boolean {
  const code = codeOf(useAppContext().config);
  const areOn = useSelector(({ sharedConfiguration }: SharedState) => sharedConfiguration.features[code]);
  return areOn === true && ratingData?.ratingEnabled === true;
}

const codeOf = (config: Config) => config.get("featureFlagCodes.ratings") ?? "";
