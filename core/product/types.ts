import type { RestSeoDTO } from "@core/cms/types";
import type { Subsidiary } from "@core/stores/Subsidiary";
import type { Media } from "@core/urls/media";

/** What is known of a product wherever it is shown. */
export interface ProductBase {
  code: string;
  /** Markup. */
  name: string;
  /** Absent for what the shop names no price for. */
  price?: PriceInfo;
  articleNumber?: string;
  pricePerSellingUnit?: number;
  sellingUnit?: string;
  /** Codes of its labels: "sale", "new", "special_offer", "liveshopping", "bestprice", "campaign". */
  eyecatcher?: string[];
  onlineOnly?: boolean;
  ratingData?: RatingData;
  /** Attributes, separated by "|". */
  productSummaryPairs?: string;
  /** In the desktop shop; its path is the product's address in this one. */
  desktopUrl?: string;
  eeClass?: string;
  eeClassColor?: string;
  eeLabel?: Media;
  /** Priced by area, sold in packages of `sellingAmount`. */
  productUnitDiffersToPriceUnit?: boolean;
  sellingAmount?: number;
  configurable?: boolean;
  configuredProduct?: boolean;
  configuredProductData?: ConfiguredProductData;
}

/** The product of a tile. */
export interface ListingProduct extends ProductBase {
  /** What a search or campaign says that it is, such as "PRODUCTDATA". */
  type?: string;
  image?: Media;
  seoUrl?: string | null;
  /** Names the recommendation that the product came with. */
  recId?: string | number;
  /** In older listings: the code by which a bargain is offered. */
  articleVariant?: string;
  /** A bargain that is gone. */
  alreadySold?: boolean;
  /** In lower case. */
  availability?: string;
  /** The store that offers it. */
  subsidiary?: string;
  savedAmount?: number | null;
  /** Of a product in the cart: packages, area and price of all of them. */
  packageBasedQuantity?: number;
  priceRowUnitBasedQuantity?: number;
  totalPrice?: number;
}

/** The product of the product screens and of cart, wish list and reservation, which get only a part of it. */
export interface ProductRecord extends ProductBase {
  price?: PriceInfo & PriceTerms;
  /** The path of `desktopUrl`. */
  mobileUrl?: string;
  restSeoDTO?: RestSeoDTO;
  trackingInfo?: TrackingInfo;

  /** Markup, all three; the last is the general information of a bargain, in the back end's spelling. */
  teaserText?: string;
  description?: string;
  jsonAttribtues?: string;
  attributes?: AttributeGroup[];
  color?: string;
  /** The material. */
  type?: string;
  dimensions?: string;
  brands?: ProductBrand[];
  promotionMessages?: PromotionMessage[];
  /** The shop's promises, such as "returnpolicy". */
  affirmators?: { code: string; name: string }[];

  mainPicture?: Media;
  pictures?: Media[];
  /** Pictures and videos. */
  medias?: Media[];

  /** Such as "ONLINEAVAILABLE" or "ONLYINSTORE". */
  availabilityStatus?: string;
  showAvailabilityCheck?: boolean;
  /** Absent counts as set. */
  showValidUntil?: boolean;
  deliveryCostsCharged?: boolean;
  deliveryTime?: string;
  deliveryTimeShown?: boolean;
  delivery?: boolean;
  stockDeliverable?: boolean;
  tv5Article?: boolean;

  /** A bargain: a single piece that a store sells off. */
  schnaeppchen?: boolean;
  sellable?: boolean;
  basketShown?: boolean;
  replaceBasketWithPromotionMessage?: boolean;
  maxOrderableAmount?: number;
  reserveable?: boolean;
  maxReservableAmount?: number;
  defaultUnitBasedCalculationData?: Pick<UnitBasedData, "price">;
  /** The brand's terms are shown before it goes into the cart. */
  brandVideoShown?: boolean;
  /** Advice can be booked, in the area of `timendoMasterId`. */
  consultationShown?: boolean;
  timendoMasterId?: string;
  productConfiguratorData?: { configurationSystemId: string };
}

/** All that the screens about one product show. */
export interface ProductData<Tile = ListingProduct> {
  product: ProductRecord;
  recommendedProducts?: Tile[];
  relatedProducts?: Tile[];
  serienProducts?: Tile[];
  variantBeanGroupContainer?: { variantBeanGroupMap: Record<string, VariantGroup> };
  /** Codes of the content components that tell how it is delivered. */
  cmsContent?: { shippingInfoTab?: string[] };
  dataSheets?: Datasheet[];
  /** The store that offers a bargain. */
  subsidiary?: Subsidiary;

  /** Made of a listing's tile while the product loads; only such a record has the next two. */
  isListingData?: boolean;
  desktopUrl?: string;
  onlineOnly?: boolean;
}

/** In the shop's currency. */
export interface PriceInfo {
  current: number;
  showPrice: boolean;
  old?: number;
  showOldPrice?: boolean;
  recommended?: number;
  savedPercent?: number;
  /** One "*" for each note that belongs to the price. */
  asterisks?: string;
}

/** How long a price holds and what comes on top of it. */
export interface PriceTerms {
  numberOfAsterisks?: number;
  endTime?: string | number;
  shippingCost?: number;
  postCost?: number;
  deliveryCost?: number;
}

export interface RatingData {
  ratingEnabled?: boolean;
  ratingStars?: number;
  /** Whether the current customer has rated the product. */
  isRated?: boolean;
  ratingStatisticData?: { ratingAverageRounded: number; ratingCount: number };
  restType?: string;
}

export interface TrackingInfo {
  categoryCode?: string;
  /** From the widest category to the narrowest. */
  categoryNames?: string[];
}

export interface ProductBrand {
  name: string;
  /** Its value in the brand filter. */
  urlCode?: string;
  picture?: Media;
  disabled?: boolean;
}

export interface AttributeGroup {
  code: string;
  name: string;
  items: { code: string; name?: string; value?: string }[];
}

export interface PromotionMessage {
  /** Markup. */
  message: string;
  severity?: "info" | "notice";
}

/** One way in which the products of a model differ; the group named "color" is the colour. */
export interface VariantGroup {
  title: string;
  groupName: string;
  valueToVariantValueMap: Record<string, VariantValue> | VariantValue[];
}

export interface VariantValue {
  /** As the customer reads it. */
  value: string;
  /** The product that has this value. */
  productCode: string;
  enabled: boolean;
  selected: boolean;
  groupName: string;
  colorMapping?: { backgroundColor?: string };
}

/** What it takes to cover an area. */
export interface UnitBasedData {
  packageAmount: number;
  /** The square metres that these packages cover. */
  deliveryAmount: number;
  /** Of all packages. */
  price: number;
  /** The quantity to book. */
  productUnitBasedAmount: number;
}

/** The same with what it was worked out for. */
export interface Calculation extends UnitBasedData {
  productCode: string;
  neededAmount: string;
}

/** A store near the customer, and whether it has the product; its `distance` is in kilometres. */
export interface StoreWithStock extends Subsidiary {
  availableInWarehouse: boolean;
}

export interface Datasheet {
  dataSheetUrl?: string;
  dataSheetName?: string;
  dataSheetCode?: string;
}

/** What a customer has put together in the product configurator. */
export interface ConfiguredProductData {
  configuredId?: string;
  name?: string;
  description?: string;
  /** Markup. */
  summary?: string;
  productNumber?: string;
  datasheets?: Datasheet[];
}

/** An advertisement that takes the place of a tile. */
export interface CampaignRecord {
  /** "CAMPAIGNDATA", in any case. */
  type: string;
  id: string;
  imageUrl: string;
  altText?: string;
  link: string;
  /** In columns. */
  resultGridWidth?: number;
}

export type ListingItem = ListingProduct | CampaignRecord;
