import type { Config } from "@core/configuration/configuration";
import type { Media } from "@core/urls/media";

/** The price of a product, in the shop's currency. */
export interface PriceInfo {
  current?: number;
  old?: number;
  recommended?: number;
  /** In percent. */
  savedPercent?: number;
  showPrice?: boolean;
  showOldPrice?: boolean;
  /** One "*" for each note that belongs to the price. */
  asterisks?: string;
}

export interface RatingData {
  ratingEnabled?: boolean;
  ratingStars?: number;
  /** Whether the current customer has rated the product. */
  isRated?: boolean;
  ratingStatisticData?: { ratingAverageRounded?: number; ratingCount?: number };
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

/** What is known of a product wherever it is shown; no record holds all of it. */
interface ProductBase {
  code?: string;
  name?: string;
  articleNumber?: string;
  price?: PriceInfo | null;
  pricePerSellingUnit?: number;
  sellingUnit?: string;
  /** Codes of its labels: "sale", "new", "special_offer", "liveshopping", "bestprice". */
  eyecatcher?: string[];
  onlineOnly?: boolean;
  ratingData?: RatingData | null;
  /** Attributes, separated by "|". */
  productSummaryPairs?: string;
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
  /** In the desktop shop. */
  desktopUrl?: string;
  seoUrl?: string | null;
  /** Names the recommendation that the product came with. */
  recId?: string | number;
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

/** The product of the product screens and of cart, wish list and reservation. */
export interface ProductRecord extends ProductBase {
  mainPicture?: Media;
  basketShown?: boolean;
  replaceBasketWithPromotionMessage?: boolean;
  maxOrderableAmount?: number;
  maxReservableAmount?: number;
}

/** Whether the product can go into the cart from here; by area it is sold only where the amount is worked out. */
export function showCartButton(config: Config, product: ProductRecord, allowUnitBased = false): boolean {
  const { basketShown, replaceBasketWithPromotionMessage, productUnitDiffersToPriceUnit } = product;
  return (
    Boolean(basketShown) &&
    !replaceBasketWithPromotionMessage &&
    config.supports("checkout") &&
    (allowUnitBased || !productUnitDiffersToPriceUnit)
  );
}

export function formatSummaryPairs(text = ""): string {
  return text
    .split("|")
    .map((pair) => pair.trim())
    .filter(Boolean)
    .join(" | ");
}
