/*
 * Lets a customer collect products in a reservation basket, shows which stores have them in stock,
 * and turns the basket into an order for one store. The routes share the reservation kept among
 * the caller's baskets; adding and changing a product answer with its new content. Stock has one
 * meaning throughout: a position is there if the store needs zero days to have it ready. Creating
 * the order checks the person, the store and the stock before it places the order, empties the
 * basket and sends the confirmation.
 */
import type { AddressRecord } from "@core/account/types";
import type { Basket } from "@core/basket/Basket";
import type { ReservationShopAnswer, ReservationUserData } from "@core/basket/Reservation";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { findStore, type Store } from "@sandbox/data/stores";
import { basketRefusals } from "@sandbox/texts/baskets";
import { readAddress } from "./addresses";
import { daysUntilReady, priceBasket } from "./basketPrices";
import { basketRecord } from "./basketRecord";
import { addProduct, basketsOf, emptyBasket, type Position, refuse, setQuantity } from "./baskets";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { orderRecord, placeOrder } from "./orderBook";
import { sendConfirmation } from "./orderMail";
import { storeRecord, storesNear } from "./storeRecord";

export const reservation: Family = ({ v1 }) => {
  v1.get<Basket>("/reservation/content", content);

  v1.post<Basket>("/reservation/addproduct", (call) => {
    addProduct(call, basketsOf(call).reservation);
    return content(call);
  });

  v1.post<Basket>("/reservation/setproduct", (call) => {
    setQuantity(call, basketsOf(call).reservation);
    return content(call);
  });

  v1.get<SubsidiaryAvailability[]>("/reservation/subsidiarylist", (call) => {
    const { latitude, longitude } = call.query;
    // Warehouses are dropped from the list, since it offers stores for collecting.
    return storesNear(call.country, { lat: Number(latitude), lng: Number(longitude) })
      .filter(({ isWarehouse }) => !isWarehouse)
      .map((store) => ({ subsidiary: storeRecord(store), availability: availabilityIn(store, call) }));
  });

  v1.get<ReservationShopAnswer>("/reservation/subsidiarydetail", (call) => {
    const store = storeOf(call, call.query.storeCode);
    // Each position is reported on its own, so that it can be seen which products this store
    // lacks.
    const entries = positionsOf(call).map((position) => ({
      productCode: position.product.code,
      available: hasInStock(store, position),
    }));
    return { subsidiary: storeRecord(store), entries };
  });

  v1.post<CheckoutOrder>("/reservation/create", placeReservation);
};

/** What the store does not have is left out, as the shop has said before. */
function placeReservation(call: Call): CheckoutOrder {
  // The checks run in a fixed order: personal data, store, empty basket, stock. The first one that
  // fails refuses the request, and the basket stays as it was.
  const paymentAddress = { ...personalData(call), country: call.country.toUpperCase() };
  const store = storeOf(call, call.body.storeCode);
  if (positionsOf(call).length === 0) refuse(basketRefusals.emptyReservation);
  // Each remaining position is copied with the code of the store, so the basket's own positions
  // are not changed.
  const positions = positionsOf(call)
    .filter((position) => hasInStock(store, position))
    .map((position) => ({ ...position, storeCode: store.code }));
  // Reached with a filled basket of which the store has nothing. Without this an order with no
  // positions would be placed.
  if (positions.length === 0) refuse(basketRefusals.notInStore);

  // Priced again from the remaining positions alone, so what was left out does not count towards
  // the total.
  const order = placeOrder(call, priceBasket(call.country, { positions }), {
    kind: "reservation",
    paymentAddress,
    paymentCode: "oncollection",
  });
  // The whole basket is replaced, including positions the store did not have. It happens only
  // after the order is placed, so a failure before that loses nothing.
  basketsOf(call).reservation = emptyBasket("reservation");
  sendConfirmation(call.shop, order);
  return orderRecord(order);
}

const content = (call: Call) => basketRecord(call.country, basketsOf(call).reservation);

const positionsOf = (call: Call) => basketsOf(call).reservation.positions;

const hasInStock = (store: Store, position: Position) => daysUntilReady(store, position) === 0;

function storeOf({ country }: Call, code: unknown): Store {
  return findStore(country, text(code)) ?? refuse(basketRefusals.unknownStore);
}

/**
 * Red if the store has none of the positions, green if it has all, orange if some. With two
 * positions of which one is in stock it is orange; an empty basket is red everywhere.
 */
function availabilityIn(store: Store, call: Call): SubsidiaryAvailability["availability"] {
  const inStock = positionsOf(call).map((position) => hasInStock(store, position));
  if (!inStock.includes(true)) return "red";
  return inStock.includes(false) ? "orange" : "green";
}

const requiredFields: (keyof ReservationUserData)[] = [
  "gender",
  "firstname",
  "lastname",
  "street",
  "streetNumber",
  "postalcode",
  "town",
  "phone1",
  "email",
];

/** Stricter than the form about the e-mail address, which must have a domain with a dot. */
function personalData({ body, country }: Call): AddressRecord {
  const sent = record(body.userData);
  // The title is read along with the others but is not among the required fields, so it may be
  // empty.
  const data = Object.fromEntries(
    ["title", ...requiredFields].map((name) => [name, text(sent[name]).trim()]),
  );
  // Every empty field gets its own error, so the form can mark them all at once.
  const errors = requiredFields
    .filter((field) => !data[field])
    .map((field) => ({ field, message: basketRefusals.fieldMissing }));
  // Only an address that was filled in is checked for its form. An empty one already has its error
  // from above and would otherwise get two.
  if (data.email && !/^\S+@\S+\.\S+$/.test(data.email)) {
    errors.push({ field: "email", message: basketRefusals.wrongEmail });
  }
  if (errors.length > 0) throw new Refusal(errors);
  // Reached only when all required fields are filled and the e-mail address has passed.
  return readAddress(country, data);
}
