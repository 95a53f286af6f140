/*
 * Drives the reservation routes in a rendered shop with prepared answers, from the guards to the
 * placed order. `enter` opens the shop, brings the state as far as a test needs and then goes to a
 * step; `enterForm` builds on it for the address form. The tests click, fill and hold back
 * answers, then check path, text, sent requests and state.
 */
import { forgetCustomer } from "@app/actions/account/customer";
import { getReservationCartAction } from "@app/actions/reservation/reservationCart";
import { selectReservationShopAction } from "@app/actions/reservation/reservationShops";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { accepted, dialogShows, heldAnswer, lost, openBasketShop, refused } from "@app/testing/basketShop";
import { Route } from "@core/router/Route";
import { rememberPostalCode } from "@core/stores/rememberedPostalCode";
import { answerMaps } from "@core/testing/answerMaps";
import { fill } from "@core/testing/fill";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { beforeEach, expect, it, vi } from "vitest";
import ReservationRoutes from "./ReservationRoutes";

// With `spy` the real component still renders, while its props are recorded for the test on failed
// loads.
vi.mock("@app/components/product/TitleWithQuantity", { spy: true });

/**
 * The test of a lost change fills in 3, the maximum set here.
 */
const entries = ["a", "b"].map((code) => sampleEntry(sampleProduct(code, { maxReservableAmount: 3 })));
const subsidiary = { code: "S1", name: "North", address: { street: "Ring" } };
const userData = {
  gender: "FEMALE",
  title: "",
  firstname: "Mia",
  lastname: "Muster",
  street: "Ring",
  streetNumber: "4",
  postalcode: "8010",
  town: "Graz",
  phone1: "01234",
  email: "mia@example.org",
};
/**
 * The order's payment address goes without `gender`, so the thanks step has to cope with an
 * address that lacks it.
 */
const { gender: _, ...withoutGender } = userData;
const order = {
  ...sampleBasket(entries),
  code: "R1",
  selectedStore: subsidiary,
  paymentAddress: withoutGender,
};

/** Comes to a step with as much as the customer has done so far. */
async function enter(step: string, answers = {}, done: "nothing" | "cart" | "store" = "store") {
  // Spread before `answers` below, so a test's own `reservation/content` takes the place of this
  // one.
  const content = { "reservation/content": () => accepted(sampleBasket(entries)) };
  const screen = <Route path="/reservation" component={ReservationRoutes} />;
  const shop = openBasketShop({ ...content, ...answers }, [], "/", { screen, isVok: false });
  // The state must be ready before the step is opened, because the guards read it once on entry.
  // "nothing" leaves it as it starts, "cart" loads the reservation, and "store" also selects S1.
  if (done !== "nothing") await shop.store.dispatch(getReservationCartAction());
  if (done === "store") shop.store.dispatch(selectReservationShopAction("S1"));
  const open = (path: string) => update(() => shop.history.push(`/reservation${path}`));
  open(step);
  const find = <Found extends HTMLElement = HTMLInputElement>(selector: string) =>
    shop.page.querySelector<Found>(selector);
  return {
    ...shop,
    open,
    find,
    path: () => shop.history.location.pathname,
    text: () => shop.page.textContent,
  };
}

async function enterForm(answers = {}) {
  const shop = await enter("/address", answers);
  // Fills the form's data through the state instead of field by field; the placing test expects
  // this same object in the request.
  update(() => shop.store.dispatch({ type: "BACKUP_USER_DATA", data: userData }));
  // Filters anew on each call, so it tells what has been sent up to that moment.
  return { ...shop, placings: () => shop.sent.filter(([path]) => path === "reservation/create") };
}

// A postal code remembered in one test would otherwise show up in the next.
beforeEach(() => {
  rememberPostalCode(null);
  answerMaps();
});

// With "cart" done, `/address` passes the check for entries and fails on the store code, so it
// leads to `/reservation/store`; with nothing done the first check already leads to
// `/reservation`.
it.each([
  ["/store", "nothing", "/reservation"],
  ["/address", "nothing", "/reservation"],
  ["/address", "cart", "/reservation/store"],
  ["/store/availability", "cart", "/reservation/store"],
  ["/thanks", "store", "/reservation"],
] as const)("leads from %s, with %s done, to %s", async (step, done, path) => {
  const shop = await enter(step, {}, done);
  expect(shop.path()).toBe(path);
  // A replaced history entry keeps the back button from returning to the step that has just
  // redirected.
  expect(shop.history.action).toBe("REPLACE");
});

it("forgets the store on the overview, and keeps the rows when a change is lost", async () => {
  const reload = heldAnswer();
  const shop = await enter(
    "",
    { "reservation/content": reload.hold, "reservation/setproduct": lost },
    "nothing",
  );
  // The rows can only come from this answer. The change made afterwards is lost, and "Product b"
  // still has to be on show.
  await reload.give(() => accepted(sampleBasket(entries)));
  await expect.poll(() => shop.find("select")).not.toBeNull();
  fill(shop.find("select"), "3");
  await dialogShows("error.title.attention");
  expect(shop.text()).toContain("Product b");

  // Starts with S1 selected; opening the overview has to clear it, which shows when the address
  // step leads to the choice of a store.
  const chosen = await enter("");
  chosen.open("/address");
  expect(chosen.path()).toBe("/reservation/store");
});

// No stores at all count as out of stock, as do stores that are all "red"; one other verdict is
// enough for the availability text.
it.each([
  [[], "outofstock"],
  [["red", "red"], "outofstock"],
  [["red", "orange"], "availability"],
])("says of stores that are %j: %s", async (verdicts, hint) => {
  const rows = verdicts.map((availability, code) => ({ subsidiary: { ...subsidiary, code }, availability }));
  const shop = await enter("/store", { "reservation/subsidiarylist": () => accepted(rows) });
  expect(shop.find(".reservation__hint")?.textContent).toBe("");
  // Compared by identity, so the poll notices the answer even when an empty list replaces an empty
  // one. Without this wait the hint could be read before the stores have arrived.
  const before = shop.store.getState().reservation.reservationShops;
  fill(shop.find("input"), "Graz");
  shop.find(".location-search__btn")?.click();
  await expect.poll(() => shop.store.getState().reservation.reservationShops).not.toBe(before);
  await expect.poll(shop.text).toContain(`reservation.shop.${hint}.text`);
});

it("says nothing of the stock when the stores could not be asked", async () => {
  const shop = await enter("/store", { "reservation/subsidiarylist": lost });
  fill(shop.find("input"), "Graz");
  shop.find(".location-search__btn")?.click();
  await dialogShows("error.message.default");
  expect(shop.find(".reservation__hint")?.textContent).toBe("");
});

// Each string is one list with its product codes joined: "ab" is a single list of both, "b" and
// "a" are two lists with the available product first. With nothing in stock there is one list
// again, and no button to reserve.
it.each([
  [["a", "b"], { groups: ["ab"], canReserve: true }],
  [["b"], { groups: ["b", "a"], canReserve: true }],
  [[], { groups: ["ab"], canReserve: false }],
])("splits the reservation by a store that has %j", async (inStock, expected) => {
  const answer = { subsidiary, entries: inStock.map((productCode) => ({ productCode, available: true })) };
  const shop = await enter("/store/availability", { "reservation/subsidiarydetail": () => accepted(answer) });
  await expect.poll(shop.text).toContain("North");
  const groups = [...shop.page.querySelectorAll(".entrylist")].map((list) =>
    [...list.querySelectorAll<HTMLElement>(".cart-entry")].map(({ dataset }) => dataset.productcode).join(""),
  );
  expect({ groups, canReserve: shop.find("[data-tracking-scope=reserveNow]") !== null }).toEqual(expected);
});

it("places once, confirms nothing before the answer, and bears an order without a gender", async () => {
  const answer = heldAnswer();
  const shop = await enterForm({ "reservation/create": answer.hold });
  // Two different buttons place the reservation. Both are clicked before the answer, and the
  // single request expected below proves that the second click sends nothing.
  for (const button of ["#btn__reserve", ".subheader__button--right"]) shop.find(button)?.click();
  // Another answer arriving while the placing is pending must not pass for its confirmation, so
  // the path stays on the form.
  await shop.store.dispatch(getReservationCartAction());
  expect(shop.path()).toBe("/reservation/address");

  await answer.give(() => accepted(order));
  await expect.poll(() => shop.find(".summary-details")?.textContent).toContain("Mia Muster");
  expect(shop.placings()).toEqual([["reservation/create", { userData, storeCode: "S1" }]]);

  // Going back enters the form anew, and its guard leads to the overview because the placed
  // reservation has left no entries in the cart.
  update(() => shop.history.back());
  expect(shop.path()).toBe("/reservation");
});

// An accepted answer without an order counts as a failure like the others. The text is looked for
// in the whole body, so it may appear at a field or in a dialog.
it.each([
  ["refused by field", () => refused("Not this one", "email"), "Not this one"],
  ["refused", () => refused("Sold meanwhile"), "Sold meanwhile"],
  ["lost", lost, "error.message.default"],
  ["answered with nothing", () => accepted({}), "error.message.default"],
])("tells a placing that is %s and keeps what was typed", async (_case, fail, text) => {
  const shop = await enterForm({ "reservation/create": fail });
  fill(shop.find("[name=town]"), "Linz");
  shop.find(".subheader__button--right")?.click();
  await expect.poll(() => document.body.textContent).toContain(text);
  expect(shop.path()).toBe("/reservation/address");

  // Leaving the step unmounts the form, so "Linz" can only come back from data kept outside the
  // input.
  shop.open("/store");
  shop.open("/address");
  expect(shop.find("[name=town]")?.value).toBe("Linz");
});

it("keeps nothing of the open form for the next customer", async () => {
  const shop = await enterForm();
  expect(shop.find("[name=town]")?.value).toBe("Graz");
  // The form is still open when the customer is forgotten. The state is searched as one string
  // after the form has been left, which also covers anything written on the way out.
  update(() => {
    shop.store.dispatch(forgetCustomer());
    shop.store.dispatch({ type: "CHECK_SESSION_SUCCESS" });
  });
  expect(shop.find("[name=town]")?.value ?? "").toBe("");
  shop.open("");
  expect(JSON.stringify(shop.store.getState().reservation)).not.toContain("Graz");
});

it("tells a customer who has stepped back how the placing went", async () => {
  const answer = heldAnswer();
  const shop = await enterForm({ "reservation/create": answer.hold });
  shop.find("#btn__reserve")?.click();
  shop.open("/store");
  await answer.give(() => refused("Not this one", "email"));
  await dialogShows("Not this one");

  // The second placing uses the same held answer. This time it is accepted, and the customer is
  // taken to the thanks step although the store step is open.
  shop.open("/address");
  shop.find("#btn__reserve")?.click();
  shop.open("/store");
  await answer.give(() => accepted(order));
  await expect.poll(shop.path).toBe("/reservation/thanks");
});

it("shows no reservation as empty that could not be loaded, and keeps one that was", async () => {
  // Loads are lost by default; the single success queued further down is used up by the retry.
  const content = vi.fn<() => Response | Promise<Response>>(lost);
  const shop = await enter("", { "reservation/content": content }, "nothing");
  await expect.poll(() => shop.find(".empty-state")).not.toBeNull();
  expect(shop.text()).not.toContain("(0)");
  // Not even at first.
  const titles = vi.mocked(TitleWithQuantity).mock.calls.map(([title]) => title);
  // Goes through the recorded renders, not just the last one: a title without entries that does
  // not hide its zero would have shown "(0)", if only for a moment.
  expect(titles.filter(({ cart, hideZero }) => !cart?.entries && !hideZero)).toEqual([]);

  content.mockReturnValueOnce(accepted(sampleBasket(entries)));
  update(() => shop.find(".empty-state button")?.click());
  await expect.poll(shop.text).toContain("(2)");
  // This load is lost again, and the count of 2 has to survive it.
  await shop.store.dispatch(getReservationCartAction());
  expect(shop.text()).toContain("(2)");
  expect(shop.store.getState().reservation.reservationCart.reservationItemCount).toBe(2);
});

it("shows why the information could not be loaded", async () => {
  const shop = await enter("/reservation-info", {
    "cms/components/reservationinfo": () => refused("Not now"),
  });
  await expect.poll(shop.text).toBe("Not now");
});
