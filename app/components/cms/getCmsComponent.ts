import type { CmsComponent, CmsProductCellContainer } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { type CmsRenderer, cmsComponents } from "./componentTypes";

/** What a page says about its components; containers know nothing of it. */
export interface BlacklistOptions {
  containsProductCellContainer?: boolean;
  /** The page of the brand's videos. */
  isDudezIvozu?: boolean;
}

/** The renderer of a component, unless it has none or must not be shown. */
export function getCmsComponent(
  config: Config,
  component: CmsComponent,
  options?: BlacklistOptions,
): CmsRenderer | undefined {
  return isBlacklistedCmsComponent(config, component, options)
    ? undefined
    : cmsComponents(config, component.className);
}

export function isBlacklistedCmsComponent(
  config: Config,
  component: CmsComponent = {},
  { containsProductCellContainer = false, isDudezIvozu = false }: BlacklistOptions = {},
): boolean {
  switch (component.className) {
    case "RESTCmsProductCellContainerDTO":
      return !isKnownProvider(config, component);
    case "RESTCmsFredhopperCampaignComponentDTO":
      return containsProductCellContainer;
    case "RESTCmsSliderItemComponentDTO":
      return component.media?.className === "RESTCmsYoutubeComponentDTO";
    case "RESTCmsYoutubeComponentDTO":
      return config.isVok && !isDudezIvozu;
    default:
      return false;
  }
}

function isKnownProvider(config: Config, { productProvider }: CmsProductCellContainer): boolean {
  if (productProvider === "RECENTLY_VIEWED") {
    return config.get("productcellContainer.recentlyViewedProducts.enabled") === true;
  }
  return productProvider === "ASYNC" || productProvider === "PEERIUS";
}
