/*
 * Dispatches the product and order thunks to a real store and compares the commands and page
 * events they leave behind. Two plain arrays take the place of the gateway's global queues, so the
 * tests can read back what was pushed. Both are new for each test, which keeps one test's reports
 * out of the next.
 */
import { configureStore } from "@app/store/configureStore";
import type { Locale } from "@core/locale/locale";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { sampleAddress } from "@core/testing/sampleAddress";
import { testConfig } from "@core/testing/testConfig";
import type { GatewayRecord } from "@core/utils/tagGateway";
import { beforeEach, expect, it, vi } from "vitest";
import { trackOrder } from "./trackOrder";
import { trackProduct } from "./trackProduct";

/**
 * The code is in capitals here while the order below says "at", so the country's name is found
 * only if the lookup ignores case.
 */
const locale: Pick<Locale, "formData"> = { formData: { countries: [{ isoCode: "AT", name: "Österreich" }] } };

let commands: GatewayRecord[];
let events: GatewayRecord[];

beforeEach(() => {
  commands = [];
  events = [];
  vi.stubGlobal("edWrapper", commands);
  vi.stubGlobal("_trackgate", events);
  // Until this is set, `updateTrackingData` returns before it reports anything, and the product
  // tests would find empty arrays.
  globalThis.vokCore.isReady = true;
});

/**
 * The features decide whether the config supports tracking. The currency comes back at key 4 of
 * the sale.
 */
function store(features = ["tracking"]) {
  return configureStore({ config: testConfig({ currency: "EUR" }, features), locale: locale as Locale });
}

it("reports a product with its categories and, when shown, its old price", () => {
  const product = {
    code: "1",
    name: "Linea",
    price: { current: 99, showPrice: true, old: 120, showOldPrice: true },
    trackingInfo: { categoryNames: ["Wohnen", "Sofas"] },
  };
  store().dispatch(trackProduct(product, "Produkte"));

  expect(commands).toEqual([["trackProductView", "1", "Wohnen", "Linea", "99.00", { 4: "120.00" }]]);
  // Only the page groups are compared; the event may hold other fields.
  expect(events).toMatchObject([{ pagegroup: { 1: "Wohnen", 2: "Sofas", 3: "" } }]);
});

it("reports a product without categories and says so on the console", () => {
  // Keeps the expected warning off the test's output and counts it.
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  store().dispatch(
    trackProduct({ code: "1", name: "Linea", price: { current: 99, showPrice: true } }, "Produkte"),
  );

  expect(commands).toEqual([["trackProductView", "1", undefined, "Linea", "99.00"]]);
  expect(events).toMatchObject([{ pagegroup: { 1: undefined } }]);
  expect(warn).toHaveBeenCalledOnce();
});

/**
 * The two entries differ on purpose: the first has tracking info and a base price, the second has
 * neither and must yield an empty record and an empty text. The delivery cost of 0 has to arrive
 * as "0".
 */
const order: Partial<CheckoutOrder> = {
  code: "o1",
  totalPrice: 254.8,
  totalTax: 42.46,
  deliveryCost: 0,
  paymentAddress: sampleAddress({ town: "Graz", country: "at" }),
  paymentInfo: { paymentCode: "INVOICE" },
  entries: [
    {
      quantity: 2,
      basePrice: 99.5,
      totalPrice: 199,
      product: { code: "1", name: "Linea", trackingInfo: { categoryNames: ["Sofas"], categoryCode: "C1" } },
    },
    { product: { code: "2", name: "Tisch" }, quantity: 1, totalPrice: 55.8 },
  ],
};

const applied = { type: "VOUCHER", voucherApplied: true } as const;

// The first row leaves the vouchers out to get the defaults. In the second, the long code is
// masked down to its last three digits, while the short "V1" stays as it is.
it.each([
  [undefined, "", "0.0"],
  [
    [
      { ...applied, code: "V1", appliedAmount: 20 },
      { ...applied, code: "GKVK987654321", appliedAmount: 5.5 },
    ],
    "V1,GKVK******321",
    "20,5.5",
  ],
])("reports each entry of an order, then the sale with the vouchers %o", (vouchers, codes, amounts) => {
  store().dispatch(trackOrder({ ...order, vouchers }));
  expect(commands).toEqual([
    ["trackSaleProduct", "o1", "1", { 1: "Sofas", 9: "C1", 10: "Linea" }, "Linea", "2", "99.5", {}],
    ["trackSaleProduct", "o1", "2", {}, "Tisch", "1", "", {}],
    [
      "trackSale",
      "o1",
      "254.8",
      "42.46",
      "0",
      "Graz",
      "",
      "Österreich",
      { 1: "INVOICE", 2: codes, 3: amounts, 4: "EUR" },
    ],
  ]);
});

it("reports no order while tracking is off", () => {
  // The gateway's array is in place here too, so only the missing feature can have stopped the
  // report.
  store([]).dispatch(trackOrder(order));
  expect(commands).toEqual([]);
});
