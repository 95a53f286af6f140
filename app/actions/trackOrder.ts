/*
 * Turns a completed order into tracking commands: one for each entry, then one for the whole sale,
 * passed to `trackData` in that order. Commands are positional arrays, so a missing value keeps
 * its place as an empty text or undefined. Nothing is reported unless the config supports
 * tracking, the gateway's window has its `edWrapper` and there is an order.
 */
import type { AppThunk } from "@app/reducer/reducers";
import { getCountryNameByIso } from "@app/utils/countryutils";
import { trackData } from "@app/utils/trackingutils";
import type { CartEntry } from "@core/basket/Basket";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { ProductRecord } from "@core/product/types";
import { gatewayWindow, type TrackingCommand } from "@core/utils/tagGateway";
import { withoutCardNumbers } from "@core/utils/withoutSecrets";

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
  // Without tracking info even the product's name at key 10 is left out.
  if (!product?.trackingInfo) return {};
  const { categoryNames, categoryCode } = product.trackingInfo;
  // Categories count from 1, so `["Wohnen", "Sofas"]` becomes `{ 1: "Wohnen", 2: "Sofas" }`. Keys
  // 9 and 10 are fixed and are written after them.
  const names = (categoryNames ?? []).map((name, index) => [index + 1, name]);
  return { ...Object.fromEntries(names), 9: categoryCode, 10: product.name };
}

function saleCommand(order: Partial<CheckoutOrder>, config: Config, locale: Locale): TrackingCommand {
  // Keys 2 and 3 below are parallel lists: the first code belongs to the first amount, and amounts
  // of 20 and 5.5 give "20,5.5". Without vouchers the codes are an empty text and the amount reads
  // "0.0".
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
      2: vouchers.map(({ code }) => withoutCardNumbers(code)).join(","),
      3: vouchers.length ? vouchers.map(({ appliedAmount }) => appliedAmount).join(",") : "0.0",
      4: config.get("currency"),
    },
  ];
}

/**
 * Zero counts as a value: a delivery cost of 0 is reported as "0", and only null and undefined
 * become the empty text.
 */
function asText(value?: number | null): string {
  return value === undefined || value === null ? "" : String(value);
}
