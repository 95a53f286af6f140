import type { Basket } from "@core/basket/Basket";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { type Product, productsIn } from "@sandbox/data/products";
import { samples } from "@sandbox/data/samples";
import { stockOf } from "@sandbox/data/stock";
import { storesOf } from "@sandbox/data/stores";
import { sumBy } from "es-toolkit";
import { describe, expect, it } from "vitest";
import { productOf } from "./baskets";
import { createTestVisitor } from "./testVisitor";

function sample(fits: (product: Product) => unknown): Product {
  const product = productsIn().find(fits);
  if (!product) throw new Error(`The range has no such product: ${fits}`);
  return product;
}

const isPlain = (product: Product) =>
  !product.availabilityStatus && !product.onlineOnly && !product.packageSize;
const bulky = productOf(samples.bulky);
const small = productOf(samples.parcel);
const floor = productOf(samples.pricedByArea);
const configurable = productOf(samples.configurable);
const soldOut = productOf(samples.soldOut);
const onlineOnly = productOf(samples.onlineOnly);

async function openShop(country = "de") {
  const visitor = await createTestVisitor(`${country}.dornvale.localhost`);
  const base = `/m/mobile/${country}/v1`;
  const post = (path: string, body?: object) => visitor.write("POST", base + path, body);
  const get = async (path: string) => (await visitor.get(base + path)).data;
  return {
    visitor,
    base,
    post,
    get,
    cart: (): Promise<Basket> => get("/cart/content"),
    add: ({ code }: Product, fields?: object) => post("/cart/addproduct", { productCode: code, ...fields }),
    set: ({ code }: Product, fields: object) => post("/cart/setproduct", { productCode: code, ...fields }),
    login: (name: string) =>
      post("/account/login", { username: `${name}@example.org`, password: `${name}-sandbox-1` }),
    counts: async () => (await visitor.get("/rest/mobile/v2/initialSessionData")).data,
  };
}

const cents = (amount = 0) => Math.round(amount * 100);
const quantities = ({ entries = [] }: Basket) =>
  entries.map(({ product, quantity }) => [product.code, quantity]);

describe("the cart", () => {
  it.each(["at", "ch", "cz", "de", "hr", "hu", "se", "si", "sk"])(
    "adds up to the cent in %s",
    async (country) => {
      const shop = await openShop(country);
      await shop.add(bulky, { quantity: 2 });
      await shop.add(small, { quantity: 3 });
      await shop.add(floor, { quantity: 17 });
      await shop.set(bulky, { deliveryOption: "deliveryAndAssembly" });
      await shop.post("/cart/vouchers", { code: "GKVK123456789", pin: "1234" });
      await shop.post("/cart/vouchers", { code: "spring15" });

      const { entries = [], vouchers = [], subTotal, grandTotalPrice, ...costs } = await shop.cart();
      const delivery = entries[0]?.deliveryOptions?.find(({ code }) => code === "delivery");
      expect(costs).toMatchObject({
        deliveryCost: delivery?.deliveryCost,
        assemblyCost: delivery?.assemblyCost,
      });
      expect(cents(subTotal)).toBe(sumBy(entries, ({ totalPrice }) => cents(totalPrice)));
      expect(vouchers.map(({ voucherApplied }) => voucherApplied)).toEqual([true, true]);
      const deducted = sumBy(vouchers, ({ appliedAmount }) => cents(appliedAmount));
      expect(grandTotalPrice).toBe(
        (cents(subTotal) + cents(costs.deliveryCost) + cents(costs.assemblyCost) - deducted) / 100,
      );
      expect(
        JSON.stringify([entries.map(({ totalPrice }) => totalPrice), vouchers, costs.totalTax]),
        // Forints have no cents.
      ).not.toMatch(country === "hu" ? /\.\d/ : /\.\d{3}/);
    },
  );

  it("charges for a parcel only below the sum from which it is free, and nothing for a pick-up", async () => {
    const shop = await openShop();
    expect((await shop.add(small)).data.deliveryCost).toBe(4.95);
    expect((await shop.set(small, { quantity: "5" })).data.deliveryCost).toBe(0);
    expect((await shop.add(bulky)).data.deliveryCost).toBe(49);

    const [, near] = (await shop.set(bulky, { zip: "01067" })).data.entries;
    const [store] = near.subsidiaries;
    const choice = { deliveryOption: "selfservice", selectedStoreCode: store.code, configuredId: "" };
    expect((await shop.set(bulky, choice)).data).toMatchObject({
      deliveryCost: 0,
      entries: [{}, { selectedDeliveryOption: "selfservice", selectedStore: { name: store.name } }],
    });
  });

  it("holds two configurations of one product as two positions", async () => {
    const shop = await openShop();
    for (const configuredId of ["a", "b", "b"]) await shop.add(configurable, { configuredId });
    expect(quantities(await shop.cart()).map(([, quantity]) => quantity)).toEqual([1, 2]);
    await shop.set(configurable, { configuredId: "a", quantity: 0 });
    expect((await shop.cart()).entries).toMatchObject([
      { quantity: 2, product: { configuredProductData: { configuredId: "b" } } },
    ]);
  });

  it("sells an area in whole packages, and counts those", async () => {
    const shop = await openShop();
    await shop.add(floor, { quantity: 2.5 * (floor.packageSize ?? 0) });
    expect((await shop.cart()).entries).toMatchObject([{ packageBasedQuantity: 3 }]);
    expect(await shop.counts()).toMatchObject({ cartItemCount: 3 });
  });

  it("lets a gift card pay for everything, and keeps a voucher that does not apply yet", async () => {
    const shop = await openShop();
    await shop.add(small);
    await shop.post("/cart/vouchers", { code: "HOME100" });
    const { data } = await shop.post("/cart/vouchers", { code: "GKVK987654321", pin: "1234" });
    expect(data).toMatchObject({
      grandTotalPrice: 0,
      vouchers: [
        { voucherApplied: false, voucherMessage: expect.stringContaining("1.000") },
        { voucherApplied: true, overflowAmount: expect.closeTo(500 - small.price - 4.95) },
      ],
    });
    const removed = await shop.visitor.write("DELETE", `${shop.base}/cart/vouchers`, {
      code: "GKVK987654321",
    });
    expect(removed.data.grandTotalPrice).toBeCloseTo(small.price + 4.95);
  });

  it.each([
    ["addproduct", { productCode: "nothing" }, "führen wir nicht"],
    ["addproduct", { productCode: soldOut.code }, "nicht online bestellen"],
    ["addproduct", { productCode: onlineOnly.code, quantity: 10 }, "höchstens 10"],
    ["addproduct", { productCode: small.code, quantity: 1.5 }, "gültige Menge"],
    ["addproduct", { productCode: small.code, configuredId: "a" }, "Konfiguration"],
    ["setproduct", { productCode: small.code, quantity: "2" }, "inzwischen entfernt"],
    ["setproduct", { productCode: onlineOnly.code, quantity: -1 }, "gültige Menge"],
    ["setproduct", { productCode: onlineOnly.code, deliveryOption: "selfservice" }, "Lieferart"],
    ["vouchers", { code: "GUESS" }, "kennen wir nicht"],
    ["vouchers", { code: "WINTER20" }, "abgelaufen"],
    ["vouchers", { code: "GKVK123456789", pin: "0000" }, "PIN"],
    ["vouchers", { code: "TKPB123456789", bonuscardNumber: "1" }, "Kartennummer"],
  ])("refuses %s with %j and stays as it was", async (path, body, words) => {
    const shop = await openShop();
    const { data: before } = await shop.add(onlineOnly);
    expect((await shop.post(`/cart/${path}`, body)).errorDetails.errors[0].message).toContain(words);
    expect(await shop.cart()).toEqual(before);
  });

  it("is emptied without an answer's body", async () => {
    const shop = await openShop();
    await shop.add(small);
    expect(await shop.visitor.send("GET", `${shop.base}/cart/cleanup`)).toEqual({ status: 200 });
    expect(await shop.cart()).toMatchObject({ entries: [], grandTotalPrice: 0 });
  });
});

it("gives a guest's baskets to the customer at the login, and leaves none behind at the logout", async () => {
  const shop = await openShop();
  async function collect(product: Product) {
    await shop.post(`/wishlist/add/${product.code}`);
    await shop.post("/reservation/addproduct", { productCode: product.code });
    await shop.add(small);
    return (await shop.add(product)).data.code;
  }

  const firstCode = await collect(small);
  await shop.login("mia");
  expect((await shop.cart()).code).toBe(firstCode);
  await shop.post("/account/logout");
  expect(await shop.counts()).toMatchObject({
    cartItemCount: 0,
    wishlistItemCount: 0,
    reservationItemCount: 0,
  });

  const secondCode = await collect(bulky);
  await shop.login("mia");
  expect((await shop.cart()).code).not.toBe(secondCode);
  expect(quantities(await shop.cart())).toEqual([
    [small.code, 3],
    [bulky.code, 1],
  ]);
  expect(await shop.counts()).toMatchObject({
    cartItemCount: 4,
    wishlistItemCount: 2,
    reservationItemCount: 2,
  });
});

it("keeps a product on the wish list once, until it is removed", async () => {
  const shop = await openShop();
  expect((await shop.post(`/wishlist/add/${soldOut.code}`)).data.entries).toHaveLength(1);
  expect((await shop.post(`/wishlist/add/${soldOut.code}`)).success).toBe(false);
  await shop.post(`/wishlist/remove/${soldOut.code}`);
  expect(await shop.get("/wishlist/get")).toEqual({ entries: [] });
});

describe("a reservation", () => {
  const userData = {
    gender: "FEMALE",
    title: "",
    firstname: "Ada",
    lastname: "Sample",
    street: "Elbweg",
    streetNumber: "5",
    postalcode: "01067",
    town: "Dresden",
    phone1: "0123456",
    email: "ada@example.org",
  };
  const [, store] = storesOf("de");
  if (!store) throw new Error("There is no second store");
  const inStock = sample((product) => isPlain(product) && stockOf(store, product).pieces > 0);
  const missing = sample((product) => isPlain(product) && stockOf(store, product).pieces === 0);

  async function reserve(...products: Product[]) {
    const shop = await openShop();
    for (const { code } of products) await shop.post("/reservation/addproduct", { productCode: code });
    return shop;
  }

  it.each([
    ["green", [inStock]],
    ["orange", [inStock, missing]],
    ["red", [missing]],
  ])("finds a store %s", async (availability, products) => {
    const shop = await reserve(...products);
    const rows: SubsidiaryAvailability[] = await shop.get(
      `/reservation/subsidiarylist?latitude=${store.lat}&longitude=${store.lng}`,
    );
    expect(rows.find(({ subsidiary }) => subsidiary.code === store.code)).toMatchObject({ availability });
    expect((await shop.get(`/reservation/subsidiarydetail?storeCode=${store.code}`)).entries).toEqual(
      products.map(({ code }) => ({ productCode: code, available: code === inStock.code })),
    );
  });

  it("is placed once, for what the store has, and confirmed by mail", async () => {
    const shop = await reserve(inStock, missing);
    const place = () => shop.post("/reservation/create", { userData, storeCode: store.code });
    const order: CheckoutOrder = (await place()).data;
    expect(order).toMatchObject({
      entries: [{ product: { code: inStock.code } }],
      grandTotalPrice: inStock.price,
      selectedStore: { name: store.name },
      paymentAddress: userData,
      subOrders: [{ code: `${order.code}-1` }],
    });
    expect((await place()).success).toBe(false);
    expect(await shop.visitor.get("/sandbox/mail/records")).toMatchObject([
      {
        to: userData.email,
        subject: `Ihre Reservierung ${order.code}`,
        text: expect.stringContaining(store.name),
      },
    ]);
  });

  it.each([
    [inStock, { town: " ", email: "ada@example" }, ["town", "email"]],
    [missing, {}, [undefined]],
  ])("is refused without losing its goods (%#)", async (product, typed, fields) => {
    const shop = await reserve(product);
    const body = { userData: { ...userData, ...typed }, storeCode: store.code };
    const { errors } = (await shop.post("/reservation/create", body)).errorDetails;
    expect(errors.map(({ field }: { field?: string }) => field)).toEqual(fields);
    expect(await shop.counts()).toMatchObject({ reservationItemCount: 1 });
  });
});
