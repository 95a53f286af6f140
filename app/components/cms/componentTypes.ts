import type { CmsComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { EnhancedHistory } from "@core/history/types";
import type { FunctionComponent } from "react";
import { CmsContentSlotComponent } from "./CmsContentSlotComponent";
import { CmsImageComponent } from "./media/CmsImageComponent";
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

/**
 * The renderer of each type, by brand where the brands differ. The entries are functions, as containers draw
 * their children through this same table. What the start page does not show is fetched on demand:
 * `RESTCmsFaqComponentDTO: onDemand(async () => (await import("./faq/CmsFaqComponent")).CmsFaqComponent)`.
 */
const componentTypes: Record<string, (config: Config) => CmsRenderer | undefined> = {
  RESTCmsContentSlotDTO: () => CmsContentSlotComponent,
  RESTCmsImageComponentDTO: () => CmsImageComponent,
  RESTCmsParagraphComponentDTO: () => CmsParagraphComponent,
  RESTCmsExtendedParagraphComponentDTO: () => CmsParagraphComponent,
};

export function cmsComponents(config: Config, className = ""): CmsRenderer | undefined {
  return Object.hasOwn(componentTypes, className) ? componentTypes[className]?.(config) : undefined;
}
