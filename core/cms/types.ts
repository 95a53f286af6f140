import type { Media } from "@core/urls/media";

/** A page of the content management: slots of components in the order in which they are shown. */
export interface CmsPageData {
  code: string;
  title?: string;
  contentSlots?: CmsSlot[];
}

export interface CmsSlot {
  position?: string;
  components?: CmsComponent[];
}

export interface CmsComponent {
  /** The type's name, such as "CmsParagraphComponent". */
  restType?: string;
  uid?: string;
  /** Markup. */
  title?: string;
  content?: string;
  /** What a container holds. */
  components?: CmsLinkComponent[];
}

export interface CmsLinkComponent {
  uid?: string;
  linkName?: string;
  url?: string;
  cssClass?: string;
  image?: Media;
}
