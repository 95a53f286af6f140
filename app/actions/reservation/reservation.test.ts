/*
 * Plays the reservation from the cart through the choice of a store to the order, against a shop
 * whose back end is a table of paths and answers. The actions are dispatched as the screens would
 * do it, and the tests then compare the requests in sent with the reservation and modal slices.
 * The placing tests share prepare(), which fills the state that an order must either keep or
 * clear.
 */
import { actiontypes } from "@app/actiontypes";
import { accepted, dialogShows, lost, openBasketShop, pressInDialog, refused } from "@app/testing/basketShop";
import type { ReservationUserData } from "@core/basket/Reservation";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { describe, expect, it } from "vitest";
import { backupUserDataAction, placeReservationAction } from "./placeReservation";
import { addToReservation, deleteReservationEntry, getReservationCartAction } from "./reservationCart";
import {
  getReservationShopDetailsAction,
  getReservationShopsAction,
  selectReservationShopAction,
} from "./reservationShops";

const sofa = sampleProduct("sofa");
const twoSofas = sampleEntry(sofa, { quantity: 2, totalPrice: 200 });
/**
 * The removed position is there to be dropped: the tests expect only the two sofas, and a count of
 * 2.
 */
const basket = sampleBasket([sampleEntry(sampleProduct("gone"), { removed: true }), twoSofas]);
/**
 * The code carries the metres, so a store can still be told apart once its distance is rounded.
 */
const storeAt = (distance: number) => ({
  code: `S${distance}`,
  name: "North",
  distance,
  address: { street: "Road" },
});

it("adds one piece unless told otherwise, and shows the product with its position's price", async () => {
  const { store, sent } = openBasketShop({ "reservation/addproduct": () => accepted(basket) });
  // No quantity is given, so 1 is sent, although the answer already holds 2 pieces. The dialog's
  // price of 200 is that of the whole position.
  await store.dispatch(addToReservation({ product: sofa }, "addtoreservation"));
  expect(sent).toEqual([["reservation/addproduct", { productCode: "sofa", quantity: 1 }]]);
  expect(store.getState()).toMatchObject({
    reservation: { reservationCart: { reservationItemCount: 2, entries: [twoSofas] } },
    modal: { notificationType: "addtoreservation", content: { code: "sofa", totalPrice: 200 } },
  });
});

it("tells a removal that has failed, and loads the reservation cart again", async () => {
  const { store, sent } = openBasketShop({
    "reservation/setproduct": lost,
    "reservation/content": () => accepted(basket),
  });
  // Only opens the question; the request goes out once the button is pressed.
  store.dispatch(deleteReservationEntry({ entry: twoSofas }));
  await pressInDialog("button.remove");
  await dialogShows("error.message.default");
  // The cart is loaded again without the test holding a promise for it, so the count has to be
  // polled.
  await expect.poll(() => store.getState().reservation.reservationCart.reservationItemCount).toBe(2);
  expect(sent[0]).toEqual(["reservation/setproduct", { productCode: "sofa", quantity: 0 }]);
});

it("lists the stores by their metres, in kilometres, until the reservation cart is loaded again", async () => {
  // Rounded to kilometres, 499 gives 0, 500 gives 1 and 2600 gives 3. S0 and S499 both show 0, yet
  // keep their order because the metres decide it.
  const rows = [2600, 499, 500, 0].map((metres) => ({ subsidiary: storeAt(metres), availability: "green" }));
  const { store } = openBasketShop({
    "reservation/subsidiarylist?latitude=48&longitude=16": () => accepted(rows),
  });
  const listed = () =>
    store
      .getState()
      .reservation.reservationShops.map(({ subsidiary }) => [subsidiary.code, subsidiary.distance]);
  await store.dispatch(getReservationShopsAction({ lat: 48, lng: 16 }));
  expect(listed()).toEqual([
    ["S0", 0],
    ["S499", 0],
    ["S500", 1],
    ["S2600", 3],
  ]);
  await store.dispatch(getReservationCartAction());
  expect(listed()).toEqual([]);
});

it("knows what one store has", async () => {
  const entries = [
    { productCode: "lamp", available: false },
    { productCode: "sofa", available: true },
  ];
  const { store } = openBasketShop({
    "reservation/subsidiarydetail?storeCode=S1": () => accepted({ subsidiary: storeAt(1), entries }),
  });
  // The answer lists each product with a flag, but the state keeps just the codes of those in
  // stock, so the lamp is missing.
  await store.dispatch(getReservationShopDetailsAction("S1"));
  expect(store.getState().reservation.reservationShopDetails).toEqual({
    shopCode: "S1",
    shopName: "North",
    shopAddressStreet: "Road",
    availableProductsInShop: ["sofa"],
  });
});

describe("placing", () => {
  const userData: ReservationUserData = {
    gender: "FEMALE",
    title: "",
    firstname: "Ada",
    lastname: "Sample",
    street: "Road",
    streetNumber: "5",
    postalcode: "1010",
    town: "Wien",
    phone1: "01234",
    email: "ada@example.org",
  };
  // One thunk serves all the tests, as it holds nothing of its own between two dispatches.
  const place = placeReservationAction({ userData, storeCode: "S1" });

  // Loads the cart, picks the store and backs up the form first. Loading sends one request, which
  // is why the test below skips the first entry of sent.
  async function prepare(answer: () => Response | Promise<Response>) {
    const shop = openBasketShop({
      "reservation/content": () => accepted(basket),
      "reservation/create": answer,
    });
    await shop.store.dispatch(getReservationCartAction());
    shop.store.dispatch(selectReservationShopAction("S1"));
    shop.store.dispatch(backupUserDataAction(userData));
    return shop;
  }

  it("happens once however often it is pressed, and is forgotten at the logout", async () => {
    const { store, sent } = await prepare(() => accepted({ code: "R1", entries: [twoSofas] }));
    // Both are dispatched before an answer can arrive. The second ends as outdated and sends
    // nothing, so the goods are reserved once.
    const outcomes = await Promise.all([store.dispatch(place), store.dispatch(place)]);
    expect(outcomes.map(({ state }) => state)).toEqual(["done", "outdated"]);
    expect(sent.slice(1)).toEqual([["reservation/create", { userData, storeCode: "S1" }]]);
    // The order empties the cart without another request, while the typed data stays until the
    // logout.
    expect(store.getState().reservation.reservationCart).toEqual({});
    expect(store.getState().reservation).toMatchObject({ reservationOrder: { code: "R1" }, userData });

    store.dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS });
    // Searches the whole slice as text, so an order code, store code or first name left in any
    // corner of it fails the test.
    expect(JSON.stringify(store.getState().reservation)).not.toMatch(/R1|S1|Ada/);
  });

  // An error that names a field, here email, belongs beside that field, so the dialog stays shut.
  // In all three cases the outcome is failed and the 2 pieces remain in the cart.
  it.each([
    ["leaves the error of a field to the form", () => refused("Wrong", "email"), false],
    ["tells any other refusal", () => refused("Gone"), true],
    ["tells a lost connection", lost, true],
  ])("%s, and keeps the goods", async (_, answer, open) => {
    const { store } = await prepare(answer);
    expect((await store.dispatch(place)).state).toBe("failed");
    expect(store.getState()).toMatchObject({
      modal: { open },
      reservation: {
        error: { type: "server" },
        loading: false,
        reservationCart: { reservationItemCount: 2 },
      },
    });
  });
});
