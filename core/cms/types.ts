import type { Media } from "@core/urls/media";

/*
 * Content as the editors put it together and the back end delivers it. Every field of a component may be missing.
 * For that reason a `CmsComponent` can be read as the record of any type: a renderer names the one that it draws.
 * Fields marked "Markup" have been sanitised when they arrived; their links are still those of the desktop shop.
 */

export interface CmsPageData {
  /** The page is kept under it. */
  code: string;
  title?: string;
  /** Decides on the order of the slots. */
  templateCode?: string;
  restSeoDTO?: RestSeoDTO;
  contentSlots?: CmsSlot[];
}

/** What a page tells search engines. */
export interface RestSeoDTO {
  url?: string;
  title?: string;
  description?: string;
  noIndex?: boolean;
  noFollow?: boolean;
  /** The same page in the shops of other countries. */
  baseStoreRelatedItems?: { locale: string; url: string }[];
}

export interface CmsComponentsAnswer {
  components?: CmsComponent[];
}

export interface CmsSlot {
  /** The slot's name within the page's template, such as "headerbanner". */
  position?: string;
  components?: CmsComponent[];
}

/** The first target that is filled says where a link leads. */
export interface CmsLink {
  pageCode?: string;
  categoryCode?: string;
  productCode?: string;
  url?: string;
  /** Markup. */
  linkName?: string;
}

/** What many types of components have in common; a link is a component too. */
export interface CmsComponent extends CmsLink {
  /** Names the renderer: "RESTCms", the type and "DTO", such as "RESTCmsParagraphComponentDTO". */
  className?: string;
  /** The type alone, such as "CmsParagraphComponent". */
  restType?: string;
  code?: string;
  uid?: string;
  name?: string;
  /** Width in columns of the page's grid; missing or 0 means the full width. */
  columns?: number;
  /** Markup. */
  title?: string;
  /** Markup. */
  text?: string;
  /** Markup. */
  content?: string;
  media?: Media;
  image?: Media;
  /** What a container holds. */
  components?: CmsComponent[];
  /** Markup: the areas of an image map. */
  htmlImageMap?: string;
}

/** A link of its own, or an entry of a container. */
export interface CmsLinkComponent extends CmsComponent {
  cssClass?: string;
  /** An anchor of a page, with its "#". */
  anchorLink?: string;
}

// Texts and headings

export interface CmsParagraph extends CmsComponent {
  paragraphStyle?: string;
  /** Markup. This and the fields below belong to the extended form. */
  headline?: string;
  /** Markup. */
  anchorPointHeadline?: string;
  link?: CmsLink;
}

export interface CmsHeadline extends CmsComponent {
  headingTag?: string;
  fontSize?: string;
  fontColor?: string;
  alignment?: string;
  anchorId?: string;
}

export interface CmsHeader extends CmsComponent {
  backgroundImage?: Media;
  fontColor?: string;
}

export interface CmsExtendedHeader extends CmsComponent {
  /** Markup. */
  headline?: string;
  backgroundImage?: Media;
  overlayEffect?: string;
  link?: CmsLink;
}

// Pictures and videos

export interface CmsCustomMedia extends CmsComponent {
  mediaDTO?: Media;
}

export interface CmsYoutube extends CmsCustomMedia {
  videoId?: string;
}

export interface CmsTextImage extends CmsComponent {
  /** "STYLE3" and "STYLE4" show the picture above the texts. */
  styleType?: string;
}

export interface CmsHotspotImage extends CmsComponent {
  hotspotImage?: Media;
  hotspots?: CmsHotspot[];
}

export interface CmsHotspot {
  productCode?: string;
  /** Fractions of the picture's width and height. */
  positionX?: number;
  positionY?: number;
}

// Sliders

export interface CmsSliderContainer extends CmsComponent {
  /** Seconds until the next slide; only a number makes the slider play by itself. */
  interval?: number | string;
  /** Milliseconds. */
  transitionTime?: number;
  components?: CmsSliderChild[];
}

/** What a slider reads of its children, whatever their type. */
export interface CmsSliderChild extends CmsCustomMedia {
  media?: Media & { videoId?: string };
  styleType?: string;
}

export interface CmsSliderItem extends Omit<CmsComponent, "media"> {
  /** A component of its own: a picture, an image map, a custom media and the like. */
  media?: CmsComponent;
  /** Markup. */
  headline?: string;
  link?: CmsLink;
  styleType?: string;
}

// Boxes and containers

export interface CmsIntroBox extends CmsComponent {
  style?: string;
}

export interface CmsAdvisorTip extends CmsComponent {
  headlineIcon?: Media;
  /** Markup. */
  headline?: string;
}

export interface CmsInspirationBox extends CmsExtendedHeader {
  cssClass?: string;
  fontColor?: string;
}

export interface CmsContactBox extends CmsComponent {
  linkComponents?: CmsLinkComponent[];
}

/** Holds links: sub-navigation, anchors, affirmators and pictograms. */
export interface CmsLinkContainer extends CmsComponent {
  components?: CmsLinkComponent[];
}

export interface CmsFaqQuestion {
  question?: string;
  /** Markup: the answer in short. */
  questionPreviewText?: string;
  cmsPageCode?: string;
}

export interface CmsFaq extends CmsComponent {
  questions?: CmsFaqQuestion[];
  /** In the contact center a question unfolds its short answer, and there may be a button to the long one. */
  showQuestionPreview?: boolean;
  showQuestionPreviewButton?: boolean;
  questionPreviewButtonText?: string;
  initialShownQuestions?: number;
  showAllQuestionsButton?: boolean;
  allQuestionsButtonText?: string;
  showThemeLink?: boolean;
  themeCmsPageCode?: string;
  themeLinkText?: string;
  /** Without it the questions lead nowhere. */
  tabTitle?: string;
}

// Products and vouchers

export interface CmsProductCellContainer extends CmsComponent {
  /** "ASYNC", "RECENTLY_VIEWED" or "PEERIUS". */
  productProvider?: string;
  /** Id of the campaign, or the recommendation service's name for the place. */
  campaign?: string;
  maxShown?: number;
  /** "LIST" for rows of tiles, anything else for a carousel. */
  representationType?: string;
  /** "PROGRESS" shows that the products are being loaded. */
  asyncLoadingAnimation?: string;
}

export interface CmsProductOffer extends CmsComponent {
  mainPicture?: Media;
  /** The offer's key among the monthly offers. */
  pk?: string;
}

export interface CmsVoucherItem extends CmsComponent {
  teaserImage?: Media;
  mainImage?: Media;
  validTo?: string;
  notes?: string;
  disclaimer?: string;
}

export interface CmsTimendo extends CmsComponent {
  areaId?: string;
  storeId?: string;
}

// Types of the shared package, which knows them by their `restType`

export interface ScCmsHeader extends CmsComponent {
  inspiringHeader?: boolean;
  /** Markup. */
  subtitle?: string;
  /** Plain texts. */
  bulletpoints?: string[];
  /** Markup. */
  paragraph?: string;
  /** Markup: a second paragraph, for small screens. */
  paragraphMobile?: string;
  button?: { text?: string; url?: string; target?: "_self" | "_blank"; style?: string };
  brandLogo?: Media;
  mediaMobile?: Media;
}

/** A campaign whose products are wanted. */
export interface CampaignSearch {
  campaignId?: string;
  maxShown?: number;
}
