import type { CategoriesMapping } from "@core/category/types";
import type { Locale } from "@core/locale/locale";
import type { ProductRecord } from "@core/product/types";
import type { TrackingData, TrackingEvent } from "@core/tracking/types";
import { reduceTrackingData } from "./seoutils";

/** The page levels of a listing: the categories above it, then its own. */
export function getCategoriesTrackingData(
  locale: Locale,
  title: string,
  categoryName: string,
  pathCodes: string[] = [],
  isCategory = false,
  categoriesMapping: CategoriesMapping | null = null,
): TrackingData {
  const trackingData: TrackingData = { title, level0: locale.getMessage("tracking.products") };
  if (!isCategory) return trackingData;
  return reduceTrackingData(
    [...pathCodes.map((code) => categoriesMapping?.[code]?.name), categoryName],
    trackingData,
  );
}

/** A price as the tag gateway reads it. */
export function formatPrice(value: number | string | null): string | null;
export function formatPrice(value?: number | string | null): string | null | undefined;
export function formatPrice(value?: number | string | null): string | null | undefined {
  if (value === undefined || value === null) return value;
  return (typeof value === "string" ? Number.parseFloat(value) : value).toFixed(2);
}

/** The event of a product that enters or leaves the cart; none for a product without a price. */
export function getTrackingCartEventsPayload(
  product: ProductRecord,
  quantity: number,
  eventName: "trackAddToCart" | "trackDeleteFromCart",
  overrides: { packageAmount?: number; price?: number | string } = {},
): TrackingEvent | null {
  if (!product.price) return null;
  return {
    data: [
      eventName,
      product.code,
      product.trackingInfo?.categoryNames?.[0],
      product.name,
      overrides.packageAmount ?? quantity,
      overrides.price ?? formatPrice(product.price.current),
    ],
    submit: false,
  };
}
