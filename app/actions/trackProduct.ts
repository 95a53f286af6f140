/*
 * Builds the data of a page view and a product command from one product, and reports both with a
 * single `updateTrackingData`. The command takes two steps: `generateTrackEventData` picks named
 * values from the product, then `extractEventData` puts them into the positions the command needs
 * and formats the prices.
 */
import type { AppThunk } from "@app/reducer/reducers";
import { formatPrice } from "@app/utils/productTracking";
import { reduceTrackingData } from "@app/utils/seoutils";
import type { ProductRecord } from "@core/product/types";
import type { TrackingData } from "@core/tracking/types";
import type { TrackingCommand } from "@core/utils/tagGateway";
import { updateTrackingData } from "./tracking";

/** Reports the view of a product page, whose levels are the product's categories. */
export function trackProduct(product: ProductRecord, level0: string): AppThunk {
  return (dispatch) => {
    const categoryNames = product.trackingInfo?.categoryNames;
    // This only warns. A product without categories is still reported, just without its levels.
    if (!categoryNames?.length) {
      console.warn("Warning: categoryNames not set. Not able to use it for tracking.");
    }
    const trackingData: TrackingData = {
      title: product.name,
      level0,
      productName: product.name,
      allowedPathElements: ["product"],
    };
    // The levels are written into `trackingData` itself, so this has to come before the dispatch.
    // The product's name follows the categories as the last level.
    if (categoryNames) reduceTrackingData([...categoryNames, product.name], trackingData);

    dispatch(updateTrackingData(trackingData, null, extractEventData(generateTrackEventData(product))));
  };
}

interface ProductEventData {
  sProductId?: string;
  sProductGroup?: string;
  sProductName?: string;
  sProductPrice?: number;
  sProductOldPrice?: number | null;
}

export function generateTrackEventData({ code, name, price, trackingInfo }: ProductRecord): ProductEventData {
  return {
    sProductId: code,
    sProductGroup: trackingInfo?.categoryNames?.[0],
    sProductName: name,
    sProductPrice: price?.current,
    sProductOldPrice: price?.showOldPrice ? price.old : null,
  };
}

export function extractEventData(product: ProductEventData): TrackingCommand {
  const { sProductId, sProductGroup, sProductName, sProductPrice, sProductOldPrice } = product;
  const command: TrackingCommand = [
    "trackProductView",
    sProductId,
    sProductGroup,
    sProductName,
    formatPrice(sProductPrice),
  ];
  // The old price is an optional sixth part. A hidden one arrives as null and leaves the command
  // at five parts; with 99 now and 120 before, it ends in "99.00", { 4: "120.00" }.
  return sProductOldPrice ? [...command, { 4: formatPrice(sProductOldPrice) }] : command;
}
