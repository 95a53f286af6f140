import type { Basket, CartEntry } from "@core/basket/Basket";
import type { DeliveryOption } from "@core/basket/DeliveryOption";
import type { CheckoutSubOrder } from "@core/order/CheckoutOrder";
import type { CountryCode } from "@sandbox/data/countries";
import { findPlace } from "@sandbox/data/places";
import { charges, localPrice } from "@sandbox/data/prices";
import { pricesOf } from "@sandbox/data/products";
import { findStore } from "@sandbox/data/stores";
import { basketTexts } from "@sandbox/texts/baskets";
import { textFor } from "@sandbox/texts/text";
import {
  daysUntilReady,
  deliveryCostOf,
  type Line,
  priceBasket,
  type Shipment,
  toCents,
} from "./basketPrices";
import type { StoredBasket } from "./baskets";
import { configuredProductData, productRecord } from "./productRecord";
import { storeRecord, storesNear } from "./storeRecord";

/** The answer to every request of cart and reservation cart. */
export function basketRecord(country: CountryCode, basket: StoredBasket): Basket {
  const { lines, costs } = priceBasket(country, basket);
  const record = { code: basket.code, ...costs };
  if (basket.kind === "reservation") {
    return { ...record, entries: lines.map((line) => entryRecord(country, line)) };
  }

  const place = basket.zip ? findPlace(country, basket.zip) : undefined;
  const stores = place ? storesNear(country, place) : [];
  return {
    ...record,
    minimumOrderValue: localPrice(country, charges.minimumOrder),
    selectedStore: chosenStore(country, basket.storeCode),
    entries: lines.map((line) => ({
      ...entryRecord(country, line),
      deliveryOptions: deliveryOptionsOf(country, line, costs.subTotal),
      subsidiaries: stores.filter((store) => daysUntilReady(store, line) !== undefined).map(storeRecord),
    })),
  };
}

export function entryRecord(country: CountryCode, line: Line): CartEntry {
  const { product, configuredId, quantity } = line;
  return {
    product: {
      ...productRecord(country, product),
      ...(configuredId && {
        configuredProduct: true,
        configuredProductData: configuredProductData(country, product, configuredId),
      }),
    },
    quantity,
    packageBasedQuantity: line.pieces,
    priceRowUnitBasedQuantity: quantity,
    basePrice: line.basePrice,
    totalPrice: line.totalPrice,
    selectedDeliveryOption: line.deliveryOption,
    selectedStore: chosenStore(country, line.storeCode),
  };
}

/** A shipment as the summary of the checkout and the order show it. */
export function subOrderRecord(country: CountryCode, code: string, shipment: Shipment): CheckoutSubOrder {
  const { way, store, days, lines } = shipment;
  const isPickup = way === "pickup";
  return {
    code,
    entries: lines.map((line) => entryRecord(country, line)),
    deliveryInfo: {
      deliveryTime: days,
      deliveryTitle: textFor(country, isPickup ? basketTexts.pickup(store?.name) : basketTexts[way]),
      deliveryTimeText: textFor(country, (isPickup ? basketTexts.readyIn : basketTexts.deliveredIn)(days)),
    },
  };
}

function chosenStore(country: CountryCode, code = "") {
  const store = findStore(country, code);
  return store && storeRecord(store);
}

function deliveryOptionsOf(country: CountryCode, line: Line, subTotal: number): DeliveryOption[] {
  const delivery = deliveryOption(country, line, subTotal);
  return line.product.onlineOnly ? [delivery] : [pickupOption(country, line), delivery];
}

function pickupOption(country: CountryCode, line: Line): DeliveryOption {
  const store = findStore(country, line.storeCode ?? "");
  const days = store && daysUntilReady(store, line);
  return {
    code: "selfservice",
    deliveryCost: 0,
    deliveryCostText: "",
    deliveryTimeText: days === undefined ? "" : textFor(country, basketTexts.readyIn(days)),
    assemblyCost: 0,
    assemblyCostSingle: 0,
  };
}

function deliveryOption(country: CountryCode, { product, pieces }: Line, subTotal: number): DeliveryOption {
  const deliveryCost = deliveryCostOf(country, product.shipping, subTotal);
  const assemblyCost = toCents(pieces * (pricesOf(country, product).assemblyCost ?? 0));
  const time = textFor(country, basketTexts.deliveredIn(product.deliveryDays));
  return {
    code: "delivery",
    deliveryCost,
    deliveryCostText: textFor(
      country,
      product.shipping === "parcel" ? basketTexts.byParcel : basketTexts.byCarrier,
    ),
    deliveryTimeText: deliveryCost > 0 ? `${time}, ${textFor(country, basketTexts.chargedOnce)}` : time,
    assemblyAvailable: product.assemblyCost ? "deliveryAndAssembly" : undefined,
    assemblyCost,
    assemblyCostSingle: assemblyCost,
  };
}
