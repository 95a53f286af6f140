/*
 * Checks that the store ends up with what the back end holds, even when answers about the cart,
 * the reservation, the wishlist or vouchers come late or not at all. A small back end changes its
 * entries as soon as it is asked, and can hold back the first answer to one path until `arrive` is
 * called. The tests dispatch changes around that held answer and then compare counts or the paths
 * sent. Where a change hangs, a fake clock is moved past the limits set in `turns.ts`.
 */
import { addToCart } from "@app/actions/cart/addToCart";
import { getCartAction } from "@app/actions/cart/getCartAction";
import { clearCart, updateCartEntry } from "@app/actions/cart/updateCart";
import { addVoucher } from "@app/actions/cart/vouchers";
import { checkoutInit } from "@app/actions/checkout/checkoutInit";
import { placeReservationAction } from "@app/actions/reservation/placeReservation";
import { addToReservation, getReservationCartAction } from "@app/actions/reservation/reservationCart";
import { addToWishlist } from "@app/actions/wishlist/wishlist";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import { accepted, dialogShows, heldAnswer, openBasketShop } from "@app/testing/basketShop";
import type { CartEntry } from "@core/basket/Basket";
import type { ReservationUserData } from "@core/basket/Reservation";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { expect, it, vi } from "vitest";

const [sofa, lamp] = [sampleProduct("sofa"), sampleProduct("lamp")];

/** The back end does at once what it is asked, but its first answer to one path comes late. */
function openShopWithLate(latePath: string, ...entries: CartEntry[]) {
  const late = heldAnswer();
  let hasComeLate = false;
  const vouchers: { code: string }[] = [];
  // Even a lamp goes in as a sofa, since no check looks at which product it is.
  const add = () => entries.push(sampleEntry(sofa));
  const empty = () => entries.splice(0);
  // All baskets share the one list of entries, so a product added to one of them is counted in the
  // answers about the others too.
  const changes: Record<string, (body: Record<string, unknown>) => unknown> = {
    "cart/addproduct": add,
    "reservation/addproduct": add,
    "wishlist/add/sofa": add,
    "wishlist/add/lamp": add,
    "cart/setproduct": ({ quantity }) =>
      entries.splice(0, 1, sampleEntry(sofa, { quantity: Number(quantity) })),
    "cart/vouchers": () => vouchers.push({ code: "WELCOME10" }),
    "cart/cleanup": empty,
    "reservation/create": empty,
  };
  const loads = ["cart/content", "reservation/content", "wishlist/get", "checkout/init"];
  const answers = [...loads, ...Object.keys(changes)].map((path) => {
    const answer = (body: Record<string, unknown>) => {
      changes[path]?.(body);
      // The lists are copied before the answer is held back, so a late one tells what was true
      // when it was asked for. A load of an empty cart still says 0 when it arrives after a sofa
      // has been added.
      const basket = accepted({ ...sampleBasket([...entries]), vouchers: [...vouchers] });
      if (path !== latePath || hasComeLate) return basket;
      hasComeLate = true;
      return late.hold().then(() => basket);
    };
    return [path, answer];
  });
  // What is given here only lets the held answer go; the basket copied earlier takes its place.
  return { ...openBasketShop(Object.fromEntries(answers)), arrive: () => late.give(() => accepted()) };
}

/** By then all has come that is not held back. */
const otherAnswers = () => new Promise((resolve) => setTimeout(resolve, 0));

/**
 * `false` leaves out the dialog, and with it the message about a failure.
 */
const addSofa = () => addToCart({ product: sofa }, "addtocart", false);
const addLamp = () => addToCart({ product: lamp }, "addtocart", false);
const changeQuantity = () => updateCartEntry({ productCode: "sofa", quantity: 3 });
const redeem = () => addVoucher({ code: "WELCOME10" });
const reserveSofa = () => addToReservation({ product: sofa }, "addtoreservation");
const reserveLamp = () => addToReservation({ product: lamp }, "addtoreservation");
const place = () => placeReservationAction({ userData: {} as ReservationUserData, storeCode: "S1" });
const wishFor = (product: typeof sofa) => () => addToWishlist(product, null, true);

const inCart = ({ cart }: RootState) => cart.cartContent.cartItemCount ?? 0;
const reserved = ({ reservation }: RootState) => reservation.reservationCart.reservationItemCount ?? 0;
const wished = ({ wishlist }: RootState) => wishlist.wishlistData.wishlistItemCount;
const vouchers = ({ checkout }: RootState) => checkout.voucherData?.vouchers?.length;

type Deed = () => AppThunk<Promise<unknown>>;

// The columns are the name, the path whose first answer is late, the earlier deed, the later one,
// what is counted, the count wanted, and the entries at the start. In the third row the held
// answer says 1 and the change of quantity makes it 3, so 3 must remain.
it.each<[string, string, Deed, Deed, (state: RootState) => unknown, number, CartEntry[]?]>([
  ["an addition over a load", "cart/content", getCartAction, addSofa, inCart, 1],
  ["a second addition", "cart/addproduct", addSofa, addLamp, inCart, 2],
  ["a change after an addition", "cart/addproduct", addSofa, changeQuantity, inCart, 3],
  ["a voucher over a load", "cart/content", getCartAction, redeem, vouchers, 1],
  ["a voucher over the checkout's load", "checkout/init", checkoutInit, redeem, vouchers, 1],
  ["an order over a load", "cart/content", getCartAction, clearCart, inCart, 0, [sampleEntry(sofa)]],
  ["an order over an addition", "cart/addproduct", addSofa, clearCart, inCart, 0],
  [
    "a reserved product over a load",
    "reservation/content",
    getReservationCartAction,
    reserveSofa,
    reserved,
    1,
  ],
  ["a second reserved product", "reservation/addproduct", reserveSofa, reserveLamp, reserved, 2],
  [
    "a reservation over a load",
    "reservation/content",
    getReservationCartAction,
    place,
    reserved,
    0,
    [sampleEntry(sofa)],
  ],
  ["a reservation over an addition", "reservation/addproduct", reserveSofa, place, reserved, 0],
  ["a second wish", "wishlist/add/sofa", wishFor(sofa), wishFor(lamp), wished, 2],
])(
  "%s counts, although the earlier answer comes last",
  async (_name, latePath, first, second, count, wanted, entries = []) => {
    const { store, arrive } = openShopWithLate(latePath, ...entries);
    const deeds = [store.dispatch(first())];
    // The first request has to reach the back end before the second deed, or the held answer would
    // already contain both.
    await otherAnswers();
    deeds.push(store.dispatch(second()));
    // Whatever doesn't wait for the first deed is answered here, so that the held answer is the
    // last to come.
    await otherAnswers();
    await arrive();
    // Only after `arrive`, as the first deed can't end without the held answer.
    await Promise.all(deeds);
    expect(count(store.getState())).toBe(wanted);
  },
);

it("goes on without a change that hangs, and takes no old cart from it later", async () => {
  const { store, arrive } = openShopWithLate("cart/addproduct");
  // Only these two are faked, for the waiting in `takeTurn` and `inTime`.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const hanging = store.dispatch(addSofa());
  const next = store.dispatch(changeQuantity());
  // Exactly the patience of `takeTurn`: the change of quantity now starts and marks the addition
  // as overtaken. The clock stops here, so the limit of 60 seconds isn't reached and the addition
  // goes on waiting for its answer.
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await next;
  expect(inCart(store.getState())).toBe(3);
  await arrive();
  await hanging;
  // The late answer holds a quantity of 1. As its turn was overtaken, `takeTurn` drops it and
  // loads the cart again, which gives 3.
  expect(inCart(store.getState())).toBe(3);
});

it.each<[string, string, Deed, Deed, (state: RootState) => number]>([
  ["an order", "cart/cleanup", clearCart, addLamp, inCart],
  ["a reservation", "reservation/create", place, reserveLamp, reserved],
])("keeps what was added since %s whose answer comes late", async (_name, path, order, add, count) => {
  // The back end empties the basket at once and holds back only the answer, which says 0. The lamp
  // then makes it 1, and that must outlast the late 0.
  const { store, arrive } = openShopWithLate(path, sampleEntry(sofa));
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const hanging = store.dispatch(order());
  const next = store.dispatch(add());
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await next;
  expect(count(store.getState())).toBe(1);
  await arrive();
  await hanging;
  await expect.poll(() => count(store.getState())).toBe(1);
});

// The addition is made without `false` here, since it would otherwise leave its failure to the
// caller and show no dialog.
it.each([
  ["an addition", "cart/addproduct", () => addToCart({ product: sofa }, "addtocart")],
  ["a new quantity", "cart/setproduct", changeQuantity],
])("tells the customer of %s that hangs, who may make it again", async (_name, path, change) => {
  const { store, sent } = openShopWithLate(path, sampleEntry(sofa));
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const changes = [store.dispatch<Promise<unknown>>(change()), store.dispatch<Promise<unknown>>(addLamp())];
  // The first change fails after 60 seconds. The lamp has its turn after 10, and is answered even
  // on the same path, because only the first answer is held back.
  await vi.advanceTimersByTimeAsync(90_000);
  vi.useRealTimers();
  await Promise.all(changes);
  await dialogShows("error.message.default");
  // Forgets the first attempt, so that the check below can only find the second.
  sent.length = 0;
  await store.dispatch<Promise<unknown>>(change());
  expect(sent.map(([sentPath]) => sentPath)).toContain(path);
});

it("sends nothing more for a customer who has gone", async () => {
  const { store, arrive, sent } = openShopWithLate("cart/addproduct");
  // `takeTurn` compares customers only if there was one when the change was asked for; a guest's
  // changes would go on.
  store.dispatch({ type: actiontypes.SET_CUSTOMER, data: "mia@example.org" });
  const changes = [store.dispatch(addSofa()), store.dispatch(addLamp()), store.dispatch(changeQuantity())];
  // Comes after the three dispatches, so that each turn has noted the customer. The two that wait
  // find them gone when their turn comes, and reject before sending.
  store.dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS });
  await arrive();
  await Promise.all(changes);
  expect(sent.map(([path]) => path)).toEqual(["cart/addproduct"]);
});

it("keeps its count when that of the start comes late", async () => {
  // No path has this name, so nothing is held back.
  const { store } = openShopWithLate("none");
  await store.dispatch(place());
  await store.dispatch(addSofa());
  await store.dispatch(wishFor(sofa)());
  const data = { loggedIn: false, cartItemCount: 0, wishlistItemCount: 0, reservationItemCount: 5 };
  store.dispatch({ type: actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS, data });
  // The order leaves 0 entries, the sofa makes 1 for the cart, and the wish adds a second to the
  // same list, hence 2. The 0, 0 and 5 of the session data must not replace these.
  expect([inCart, wished, reserved].map((count) => count(store.getState()))).toEqual([1, 2, 0]);
  await store.dispatch(clearCart());
  // An emptied cart is a known count as well, and its 0 must stand against the 5.
  store.dispatch({
    type: actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS,
    data: { ...data, cartItemCount: 5 },
  });
  expect(inCart(store.getState())).toBe(0);
});
