/*
 * Finds the React component that draws a CMS component in a given shop. cmsComponents looks up the
 * class name in the table and calls the entry with the configuration; the entry answers with a
 * renderer, or with a falsy value where that brand draws nothing. All renderers take the same
 * props, so a caller can draw what it gets without knowing the type.
 */
import type { CmsComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { EnhancedHistory } from "@core/history/types";
import type { FunctionComponent } from "react";
import { CmsContentSlotComponent } from "./CmsContentSlotComponent";
import { CmsAffirmatorContainer } from "./container/CmsAffirmatorContainer";
import { CmsAnchorContainer } from "./container/CmsAnchorContainer";
import { CmsPictogramContainer } from "./container/CmsPictogramContainer";
import { CmsSubNavigationContainer } from "./container/CmsSubNavigationContainer";
import { CmsTeaserGridContainer } from "./container/CmsTeaserGridContainer";
import { CmsFaqComponent } from "./faq/CmsFaqComponent";
import { CmsFaqTabContainer } from "./faq/CmsFaqTabContainer";
import { CmsCustomMediaComponent } from "./media/CmsCustomMediaComponent";
import { CmsImageComponent } from "./media/CmsImageComponent";
import { CmsImageMapComponent } from "./media/CmsImageMapComponent";
import { CmsTextImageComponent } from "./media/CmsTextImageComponent";
import { CmsYoutubeComponent } from "./media/CmsYoutubeComponent";
import { CmsFredhopperCampaignComponent } from "./productcell/CmsFredhopperCampaignComponent";
import { CmsHotspotImageComponent } from "./productcell/CmsHotspotImageComponent";
import { CmsProductCellContainerComponent } from "./productcell/CmsProductCellContainerComponent";
import { CmsProductOfferComponent } from "./productcell/CmsProductOfferComponent";
import { CmsSliderContainerComponent } from "./slider/CmsSliderContainerComponent";
import { CmsSliderItemComponent } from "./slider/CmsSliderItemComponent";
import { CmsAdvisorTipComponent } from "./teaser/CmsAdvisorTipComponent";
import { CmsContactBoxComponent } from "./teaser/CmsContactBoxComponent";
import { CmsInspirationBoxComponent } from "./teaser/CmsInspirationBoxComponent";
import { CmsIntroBoxComponent } from "./teaser/CmsIntroBoxComponent";
import { CmsContentElementComponent } from "./text/CmsContentElementComponent";
import { CmsExtendedHeaderComponent } from "./text/CmsExtendedHeaderComponent";
import { CmsHeaderComponent } from "./text/CmsHeaderComponent";
import { CmsHeadlineComponent } from "./text/CmsHeadlineComponent";
import { CmsParagraphComponent } from "./text/CmsParagraphComponent";
import { CmsSectionSeparatorComponent } from "./text/CmsSectionSeparatorComponent";
import { CmsWysiwygComponent } from "./text/CmsWysiwygComponent";
import { CmsTimendoOnDemand } from "./timendo/CmsTimendoOnDemand";
import { CmsVoucherItemComponent } from "./voucher/CmsVoucherItemComponent";
import { CmsVoucherOverviewComponent } from "./voucher/CmsVoucherOverviewComponent";

/** What every renderer gets; it takes all else from the context and the store. */
export interface CmsRendererProps {
  /**
   * Typed as the general record; the class name under which a renderer is entered in the table
   * tells which kind it really gets.
   */
  component: CmsComponent;
  history: EnhancedHistory;
}

/** Draws the components of one type; as `component` it names the record of that type, such as `CmsParagraph`. */
export type CmsRenderer = FunctionComponent<CmsRendererProps>;

/**
 * The renderer of each type, by brand where the brands differ. The entries are functions, as containers draw
 * their children through this same table.
 */
const componentTypes: Record<string, (config: Config) => CmsRenderer | false> = {
  // Each import is read only when its entry is called. A plain reference would be read while the
  // modules still load, and with imports that run in a circle it might not be set by then.
  RESTCmsContentSlotDTO: () => CmsContentSlotComponent,
  RESTCmsTeaserGridContainerDTO: () => CmsTeaserGridContainer,

  RESTCmsHeaderComponentDTO: () => CmsHeaderComponent,
  RESTCmsExtendedHeaderComponentDTO: () => CmsExtendedHeaderComponent,
  RESTCmsHeadingComponentDTO: () => CmsHeadlineComponent,
  // With isVok this gives false, which cmsComponents turns into undefined. The entry above leads
  // to the same renderer without a condition, so headings of that class are drawn for all brands.
  RESTCmsHeadlineComponentDTO: ({ isVok }) => !isVok && CmsHeadlineComponent,
  RESTCmsParagraphComponentDTO: () => CmsParagraphComponent,
  // Shares the renderer of the plain paragraph, so a change to that component shows in both types.
  RESTCmsExtendedParagraphComponentDTO: () => CmsParagraphComponent,
  RESTCmsContentElementComponentDTO: () => CmsContentElementComponent,
  RESTCmsWysiwygComponentDTO: () => CmsWysiwygComponent,
  RESTCmsSectionSeparatorComponentDTO: ({ isVok }) => !isVok && CmsSectionSeparatorComponent,

  RESTCmsImageComponentDTO: () => CmsImageComponent,
  RESTCmsCustomMediaComponentDTO: () => CmsCustomMediaComponent,
  RESTCmsYoutubeComponentDTO: () => CmsYoutubeComponent,
  RESTCmsTextImageComponentDTO: () => CmsTextImageComponent,
  RESTCmsImageMapComponentDTO: () => CmsImageMapComponent,
  // Both kinds of image map end in one renderer, as do both slider containers below.
  RESTCmsProductsImageMapComponentDTO: () => CmsImageMapComponent,

  RESTCmsSliderContainerDTO: () => CmsSliderContainerComponent,
  RESTCmsSuperBillboardSliderContainerDTO: () => CmsSliderContainerComponent,
  RESTCmsSliderItemComponentDTO: () => CmsSliderItemComponent,

  RESTCmsIntroBoxComponentDTO: () => CmsIntroBoxComponent,
  RESTCmsContactBoxComponentDTO: () => CmsContactBoxComponent,
  // This and the next entry test in opposite ways: the tip is left out with isVok, the box is
  // drawn only with isPllr. A shop with neither flag thus has the tip but not the box.
  RESTCmsAdvisorTipComponentDTO: ({ isVok }) => !isVok && CmsAdvisorTipComponent,
  RESTCmsInspirationBoxComponentDTO: ({ isPllr }) => isPllr && CmsInspirationBoxComponent,

  // The one type here with a different renderer by brand. isVok is asked first and would win if
  // both flags were set; with neither, the result is false and nothing is drawn.
  RESTCmsAffirmatorContainerDTO({ isVok, isPllr }) {
    if (isVok) return CmsAffirmatorContainer;
    return isPllr && CmsPictogramContainer;
  },
  RESTCmsSubNavigationContainerDTO: () => CmsSubNavigationContainer,
  RESTCmsAnchorContainerDTO: () => CmsAnchorContainer,
  RESTCmsFaqComponentDTO: () => CmsFaqComponent,
  RESTCmsFaqTabContainerDTO: () => CmsFaqTabContainer,

  RESTCmsProductCellContainerDTO: () => CmsProductCellContainerComponent,
  RESTCmsFredhopperCampaignComponentDTO: () => CmsFredhopperCampaignComponent,
  RESTCmsHotspotImageComponentDTO: () => CmsHotspotImageComponent,
  RESTCmsProductOfferDTO: () => CmsProductOfferComponent,

  RESTCmsVoucherItemContainerDTO: () => CmsVoucherOverviewComponent,
  // Plain and restaurant vouchers share one renderer, while their container above has its own.
  RESTCmsVoucherItemDTO: () => CmsVoucherItemComponent,
  RESTCmsRestaurantVoucherItemDTO: () => CmsVoucherItemComponent,

  RESTCmsTimendoComponentDTO: () => CmsTimendoOnDemand,
};

/**
 * Gives undefined for a missing name, an unknown one and a type that the brand leaves out, so
 * callers have a single case to handle. hasOwn keeps a name such as "constructor" from finding
 * what each object inherits. For example, "RESTCmsHeadlineComponentDTO" has an entry, but with
 * isVok it returns false, and the last operand makes that undefined.
 */
export function cmsComponents(config: Config, className = ""): CmsRenderer | undefined {
  return (Object.hasOwn(componentTypes, className) && componentTypes[className]?.(config)) || undefined;
}
