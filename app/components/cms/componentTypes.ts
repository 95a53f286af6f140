import type { CmsComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { EnhancedHistory } from "@core/history/types";
import type { FunctionComponent } from "react";
import { CmsContentSlotComponent } from "./CmsContentSlotComponent";
import { CmsAffirmatorContainer } from "./container/CmsAffirmatorContainer";
import { CmsFaqComponent } from "./faq/CmsFaqComponent";
import { CmsImageComponent } from "./media/CmsImageComponent";
import { CmsTextImageComponent } from "./media/CmsTextImageComponent";
import { onDemand } from "./onDemand";
import { CmsFredhopperCampaignComponent } from "./productcell/CmsFredhopperCampaignComponent";
import { CmsHotspotImageComponent } from "./productcell/CmsHotspotImageComponent";
import { CmsProductCellContainerComponent } from "./productcell/CmsProductCellContainerComponent";
import { CmsSliderContainerComponent } from "./slider/CmsSliderContainerComponent";
import { CmsSliderItemComponent } from "./slider/CmsSliderItemComponent";
import { CmsExtendedHeaderComponent } from "./text/CmsExtendedHeaderComponent";
import { CmsHeadlineComponent } from "./text/CmsHeadlineComponent";
import { CmsParagraphComponent } from "./text/CmsParagraphComponent";

/** What every renderer gets; it takes all else from the context and the store. */
export interface CmsRendererProps {
  component: CmsComponent;
  history: EnhancedHistory;
}

/** Draws the components of one type; as `component` it names the record of that type, such as `CmsParagraph`. */
export type CmsRenderer = FunctionComponent<CmsRendererProps> & {
  /** Fetches the module of an on-demand renderer. */
  loadRenderer?: () => Promise<unknown>;
};

// Types that share a renderer, or that some brands don't have.
const imageMap = onDemand(async () => (await import("./media/CmsImageMapComponent")).CmsImageMapComponent);
const advisorTip = onDemand(
  async () => (await import("./teaser/CmsAdvisorTipComponent")).CmsAdvisorTipComponent,
);
const inspirationBox = onDemand(
  async () => (await import("./teaser/CmsInspirationBoxComponent")).CmsInspirationBoxComponent,
);
const pictogramContainer = onDemand(
  async () => (await import("./container/CmsPictogramContainer")).CmsPictogramContainer,
);
const sectionSeparator = onDemand(
  async () => (await import("./text/CmsSectionSeparatorComponent")).CmsSectionSeparatorComponent,
);
const voucherItem = onDemand(
  async () => (await import("./voucher/CmsVoucherItemComponent")).CmsVoucherItemComponent,
);

/**
 * The renderer of each type, by brand where the brands differ. The entries are functions, as containers draw
 * their children through this same table. What the start page does not show is fetched on demand:
 * `RESTCmsFaqTabContainerDTO: onDemand(async () => (await import("./faq/CmsFaqTabContainer")).CmsFaqTabContainer)`.
 */
const componentTypes: Record<string, (config: Config) => CmsRenderer | undefined> = {
  RESTCmsContentSlotDTO: () => CmsContentSlotComponent,
  RESTCmsImageComponentDTO: () => CmsImageComponent,
  RESTCmsCustomMediaComponentDTO: onDemand(
    async () => (await import("./media/CmsCustomMediaComponent")).CmsCustomMediaComponent,
  ),
  RESTCmsYoutubeComponentDTO: onDemand(
    async () => (await import("./media/CmsYoutubeComponent")).CmsYoutubeComponent,
  ),
  RESTCmsTextImageComponentDTO: () => CmsTextImageComponent,
  RESTCmsImageMapComponentDTO: imageMap,
  RESTCmsProductsImageMapComponentDTO: imageMap,

  RESTCmsSliderContainerDTO: () => CmsSliderContainerComponent,
  RESTCmsSuperBillboardSliderContainerDTO: () => CmsSliderContainerComponent,
  RESTCmsSliderItemComponentDTO: () => CmsSliderItemComponent,

  RESTCmsIntroBoxComponentDTO: onDemand(
    async () => (await import("./teaser/CmsIntroBoxComponent")).CmsIntroBoxComponent,
  ),
  RESTCmsContactBoxComponentDTO: onDemand(
    async () => (await import("./teaser/CmsContactBoxComponent")).CmsContactBoxComponent,
  ),
  RESTCmsAdvisorTipComponentDTO: ({ isVok }) => (isVok ? undefined : advisorTip()),
  RESTCmsInspirationBoxComponentDTO: ({ isPllr }) => (isPllr ? inspirationBox() : undefined),

  RESTCmsAffirmatorContainerDTO({ isVok, isPllr }) {
    if (isVok) return CmsAffirmatorContainer;
    return isPllr ? pictogramContainer() : undefined;
  },
  RESTCmsSubNavigationContainerDTO: onDemand(
    async () => (await import("./container/CmsSubNavigationContainer")).CmsSubNavigationContainer,
  ),
  RESTCmsAnchorContainerDTO: onDemand(
    async () => (await import("./container/CmsAnchorContainer")).CmsAnchorContainer,
  ),
  RESTCmsTeaserGridContainerDTO: onDemand(
    async () => (await import("./container/CmsTeaserGridContainer")).CmsTeaserGridContainer,
  ),

  RESTCmsParagraphComponentDTO: () => CmsParagraphComponent,
  RESTCmsExtendedParagraphComponentDTO: () => CmsParagraphComponent,
  RESTCmsContentElementComponentDTO: onDemand(
    async () => (await import("./text/CmsContentElementComponent")).CmsContentElementComponent,
  ),
  RESTCmsWysiwygComponentDTO: onDemand(
    async () => (await import("./text/CmsWysiwygComponent")).CmsWysiwygComponent,
  ),
  RESTCmsHeadingComponentDTO: () => CmsHeadlineComponent,
  RESTCmsHeadlineComponentDTO: ({ isVok }) => (isVok ? undefined : CmsHeadlineComponent),
  RESTCmsHeaderComponentDTO: onDemand(
    async () => (await import("./text/CmsHeaderComponent")).CmsHeaderComponent,
  ),
  RESTCmsExtendedHeaderComponentDTO: () => CmsExtendedHeaderComponent,
  RESTCmsSectionSeparatorComponentDTO: ({ isVok }) => (isVok ? undefined : sectionSeparator()),

  RESTCmsFaqComponentDTO: () => CmsFaqComponent,
  RESTCmsFaqTabContainerDTO: onDemand(
    async () => (await import("./faq/CmsFaqTabContainer")).CmsFaqTabContainer,
  ),

  RESTCmsProductCellContainerDTO: () => CmsProductCellContainerComponent,
  RESTCmsFredhopperCampaignComponentDTO: () => CmsFredhopperCampaignComponent,
  RESTCmsHotspotImageComponentDTO: () => CmsHotspotImageComponent,
  RESTCmsProductOfferDTO: onDemand(
    async () => (await import("./productcell/CmsProductOfferComponent")).CmsProductOfferComponent,
  ),

  RESTCmsVoucherItemContainerDTO: onDemand(
    async () => (await import("./voucher/CmsVoucherOverviewComponent")).CmsVoucherOverviewComponent,
  ),
  RESTCmsVoucherItemDTO: voucherItem,
  RESTCmsRestaurantVoucherItemDTO: voucherItem,
};

export function cmsComponents(config: Config, className = ""): CmsRenderer | undefined {
  return Object.hasOwn(componentTypes, className) ? componentTypes[className]?.(config) : undefined;
}
