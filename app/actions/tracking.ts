import type { AppThunk } from "@app/reducer/reducers";
import { getCountryNameByIso } from "@app/utils/datautils";
import { reduceTrackingData } from "@app/utils/seoutils";
import { formatPrice, trackData, trackEvent, trackingDataChanged } from "@app/utils/trackingutils";
import type { CartEntry } from "@core/basket/Basket";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { ProductRecord } from "@core/product/types";
import type { TrackingData, TrackingError, TrackingEvent } from "@core/tracking/types";
import { gatewayWindow, type TrackingCommand } from "@core/utils/tagGateway";

/** Reports the page view of a screen, with an error or a command that belongs to it. */
export function updateTrackingData(
  trackingData: TrackingData,
  errorData?: TrackingError | null,
  command?: TrackingCommand | null,
  skipSubmit?: boolean,
): AppThunk {
  return (_dispatch, getState) => {
    if (!globalThis.vokCore.isReady) return;
    const { config, locale } = getState();
    trackingDataChanged(config, locale, trackingData, errorData, command, skipSubmit);
  };
}

export function trackEventAction({ data, submit }: TrackingEvent): AppThunk {
  return (_dispatch, getState) => trackEvent(getState().config, data, { submit });
}

/** Reports the view of a product page, whose levels are the product's categories. */
export function trackProduct(product: ProductRecord, level0: string): AppThunk {
  return (dispatch) => {
    const categoryNames = product.trackingInfo?.categoryNames;
    if (!categoryNames?.length) {
      console.warn("Warning: categoryNames not set. Not able to use it for tracking.");
    }
    const trackingData: TrackingData = {
      title: product.name,
      level0,
      productName: product.name,
      allowedPathElements: ["product"],
    };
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
  return sProductOldPrice ? [...command, { 4: formatPrice(sProductOldPrice) }] : command;
}

/** Reports a completed order; the caller closes the batch. */
export function trackOrder(order?: Partial<CheckoutOrder> | null): AppThunk {
  return (_dispatch, getState) => {
    const { config, locale } = getState();
    const gateway = gatewayWindow();
    if (!config.supports("tracking") || !gateway?.edWrapper || !order) return;

    const entryCommands = (order.entries ?? []).map((entry) => saleProductCommand(order, entry));
    for (const command of [...entryCommands, saleCommand(order, config, locale)]) {
      // The gateway reports the title of its own page with each sale.
      if (environment().isNative) gateway.document.title = document.title;
      trackData(command);
    }
  };
}

function saleProductCommand(
  { code }: Partial<CheckoutOrder>,
  { product, quantity, basePrice }: CartEntry,
): TrackingCommand {
  return [
    "trackSaleProduct",
    code,
    product?.code,
    categoryRecord(product),
    product?.name,
    asText(quantity),
    asText(basePrice),
    {},
  ];
}

function categoryRecord(product?: ProductRecord): Record<number, string | undefined> {
  if (!product?.trackingInfo) return {};
  const { categoryNames, categoryCode } = product.trackingInfo;
  const names = (categoryNames ?? []).map((name, index) => [index + 1, name]);
  return { ...Object.fromEntries(names), 9: categoryCode, 10: product.name };
}

function saleCommand(order: Partial<CheckoutOrder>, config: Config, locale: Locale): TrackingCommand {
  const { paymentAddress, paymentInfo, vouchers = [] } = order;
  return [
    "trackSale",
    order.code,
    asText(order.totalPrice),
    asText(order.totalTax),
    asText(order.deliveryCost),
    paymentAddress?.town,
    "",
    getCountryNameByIso(locale, paymentAddress?.country ?? ""),
    {
      1: paymentInfo?.paymentCode,
      2: vouchers.map(({ code }) => code).join(","),
      3: vouchers.length ? vouchers.map(({ appliedAmount }) => appliedAmount).join(",") : "0.0",
      4: config.get("currency"),
    },
  ];
}

function asText(value?: number | null): string {
  return value === undefined || value === null ? "" : String(value);
}
