/*
 * Tests the order actions from dispatch to store, with a back end that answerRequests plays. Some
 * tests check the address that was asked for, others what the answer leaves in the shared order
 * slice. Where timing matters, answerLater holds the answers back, so that they can arrive in
 * another order than the requests. The last test goes on through the selector that folds positions
 * for the overview.
 */
import { forgetCustomer } from "@app/actions/account/customer";
import { startedStore } from "@app/testing/startedStore";
import { Cache } from "@core/Cache";
import type { Position } from "@core/order/OnlineOfflineOrder";
import { answerRequests, json } from "@core/testing/answerRequests";
import { actionTypes } from "@shared/actionTypes";
import type { OrderSearch } from "@shared/api/orders";
import { transformOrderOverview } from "@shared/selectors/onlineofflineorders";
import { expect, it, onTestFinished, vi } from "vitest";
import { getAllOrders, getOnlineOfflineOrders, getOrder, getOrderPdf, getOrderStatus } from "./orders";

/** A back end whose answers are given one by one, in any order. */
function answerLater() {
  // Holds one resolver per request in the order of sending, so place 0 is the first request of the
  // test.
  const waiting: ((body: object) => void)[] = [];
  answerRequests(() => new Promise((resolve) => waiting.push((body) => resolve(json(body)))));
  return async (place: number, body: object) => {
    // A request may go out some time after its dispatch, so this waits until the resolver is
    // there.
    await expect.poll(() => waiting[place]).toBeDefined();
    waiting[place]?.(body);
  };
}

// With no arguments, page 1 and type ALL are asked for. An explicit null differs: a null page is
// left out and a null type is sent empty. Several delivery flags repeat their parameter.
it.each<[OrderSearch, string]>([
  [[], "currentPage=1&type=ALL"],
  [
    [1, "open", null, ["51", "52"], "30d", null],
    "currentPage=1&type=OPEN&timespan=30d&deliveryFlags=51&deliveryFlags=52",
  ],
  [[null, null, "K1 &2"], "type=&searchparameter=K1%20%262"],
])("asks for %j", async (search, query) => {
  const sent = answerRequests(() => json({}));
  await startedStore().dispatch(getOnlineOfflineOrders(...search));
  expect(sent.map(({ url }) => url)).toEqual([
    `https://shop.test/api/v3/dornvale.at/orders/onlineoffline?${query}`,
  ]);
});

// The columns are the query, the number of orders, the error status and the requests sent. The
// first row shows that testingNoResult wins over an error code, the last that an empty errorCode
// switches nothing on, so the one order comes from the back end.
it.each([
  ["testingNoResult&errorCode=500", 0, undefined, 0],
  ["errorCode=401&testingMockData", 0, 401, 0],
  ["testingMockData", 23, undefined, 0],
  ["errorCode=", 1, undefined, 1],
])("obeys the test switch %s", async (query, orders, status, requests) => {
  history.replaceState(null, "", `?${query}`);
  // The switches are read from the address, which would otherwise carry over into the tests that
  // follow.
  onTestFinished(() => history.replaceState(null, "", "?"));
  const sent = answerRequests(() => json({ orders: [{}] }));
  const store = startedStore();

  await store.dispatch(getOnlineOfflineOrders());

  const { onlineOfflineOrders, onlineOfflineOrdersError } = store.getState().sharedOrders;
  expect([onlineOfflineOrders.orders.length, onlineOfflineOrdersError?.[0]?.status, sent.length]).toEqual([
    orders,
    status,
    requests,
  ]);
});

it("never shows the late answer to an earlier choice", async () => {
  const answer = answerLater();
  const store = startedStore();
  const all = store.dispatch(getOnlineOfflineOrders(1, "all"));
  await answer(0, { orders: [{ code: "first" }] });
  await all;

  // These are requests 1 and 2, as the first load was request 0. The later choice is answered
  // first, and the answer to the earlier one must not replace it.
  const [early, late] = ["open", "all"].map((tab) => store.dispatch(getOnlineOfflineOrders(1, tab)));
  await answer(2, { orders: [{ code: "wanted" }] });
  await late;
  await answer(1, { orders: [{ code: "stale" }] });
  await early;

  expect(store.getState().sharedOrders.onlineOfflineOrders.orders).toEqual([{ code: "wanted" }]);
});

it("leaves nothing to the next customer, not even an answer that was on its way", async () => {
  const answer = answerLater();
  const store = startedStore();
  // Taken before anything is loaded, as the state that the slice must return to.
  const untouched = store.getState().sharedOrders;
  const loaded = store.dispatch(getAllOrders(0));
  await answer(0, { orders: [{ code: "1" }] });
  await loaded;
  const late = store.dispatch(getOnlineOfflineOrders());

  store.dispatch(forgetCustomer());
  store.dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
  // The request was sent before the logout but is answered after it, so clearing the slice alone
  // would not be enough to pass.
  await answer(1, { orders: [{ code: "1" }] });
  await late;

  expect(store.getState().sharedOrders).toEqual(untouched);
});

it("merges the details of suborders into the list, in whatever order they come", async () => {
  const answer = answerLater();
  const store = startedStore();
  const entries = [{ product: { name: "Sofa" } }, { product: { name: "Lamp" } }];
  const list = store.dispatch(getAllOrders(0));
  await answer(0, { orders: [{ code: "1", subOrders: [{ code: "A", entries }, { code: "B" }] }] });
  await list;

  // Request 1 asks for A and request 2 for B; they are answered the other way round.
  const details = ["A", "B"].map((code) => store.dispatch(getOrder(code)));
  await answer(2, { code: "B", mhsNumber: "M2" });
  await answer(1, { code: "A", entries: [{ product: { color: "red" } }] });
  await Promise.all(details);

  // The details of A bring only a color for the first entry. Its name "Sofa" has to stay, and so
  // does the second entry, which they don't mention.
  expect(store.getState().sharedOrders.allOrders.orders?.[0]?.subOrders).toEqual([
    { code: "A", entries: [{ product: { name: "Sofa", color: "red" } }, entries[1]] },
    { code: "B", mhsNumber: "M2" },
  ]);
});

it("hands on the two values of a lookup, and keeps them out of the list of loaded addresses", async () => {
  const sent = answerRequests(() => json({ customerName: "Kim", orders: [] }));
  const store = startedStore();
  vokCore.Cache = new Cache(store.getState().config);

  const { answer } = await store.dispatch(getOrderStatus("K/1", "O'Neil 100%"));

  // The slash becomes %2F, so the code stays one path segment, and the percent sign becomes %25.
  // The apostrophe is not encoded.
  expect(sent[0]?.url).toMatch(/\/orderstatus\/K%2F1\?lastname=O'Neil%20100%25$/);
  expect(answer).toMatchObject({ orderCode: "K/1", lastname: "O'Neil 100%", customerName: "Kim" });
  expect(vokCore.Cache.getSiteCacheUrls().join()).not.toContain("Neil");
});

// The lookup above has an empty order list too, but names the customer; here nothing at all was
// found.
it("takes an empty answer to a lookup for a failure", async () => {
  answerRequests(() => json({ orders: [] }));
  expect((await startedStore().dispatch(getOrderStatus("K1", "Muster"))).state).toBe("failed");
});

it.each([
  [
    "a file",
    () => new Response("%PDF", { headers: { "content-type": "application/pdf" } }),
    ["order-123.pdf"],
    false,
  ],
  ["a refusal", () => json({ errors: [{ message: "No" }] }, 404), [], true],
  ["no file", () => json({}), [], true],
])("saves a confirmation once, or says that it can't: %s", async (_name, answer, expected, isTold) => {
  answerRequests(answer);
  // A subclass keeps the ordinary URL constructor working while the two methods for file addresses
  // are replaced.
  vi.stubGlobal(
    "URL",
    class extends URL {
      static override createObjectURL = () => "blob:file";
      static override revokeObjectURL() {}
    },
  );
  const saved: string[] = [];
  // Records the file name in place of a real download. It has to be a function with its own this,
  // which is the clicked link.
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this.download);
  });
  const store = startedStore();
  const quiet = store.getState().sharedErrors;

  // Asked for twice at once, yet the first row expects a single file name, so a double click must
  // not save the file twice.
  await Promise.all([store.dispatch(getOrderPdf("123")), store.dispatch(getOrderPdf("123"))]);

  expect([saved, store.getState().sharedErrors !== quiet]).toEqual([expected, isTold]);
});

const article = (amount?: number, productNumber = "1"): Position => ({
  name: "article",
  productNumber,
  amount,
});
const part = (referenceId: string): Position => ({ name: "part", type: "partarticle", referenceId });

// An amount of 2 attaches the part to its article as a supply. With 0 the article disappears and
// its parts stand alone, each pointing back to it. With a negative or absent amount only the
// article remains. Numbers must match exactly: "1 " is not "1", and two empty ones don't belong
// together.
it.each([
  ["accessories", [part("1"), article(2)], ["article + part"]],
  ["parts in place of a set", [article(0), part("1"), part("1")], ["part of article", "part of article"]],
  ["a return", [article(-1), part("1")], ["article"]],
  ["no amount", [article(), part("1")], ["article"]],
  ["no number", [article(1, ""), part("")], ["article"]],
  ["a stray part", [article(1, "1 "), part("1")], ["article"]],
])("folds positions: %s", async (_name, positions, expected) => {
  answerRequests(() => json({ orders: [{ subOrders: [{ positionGroups: [{ positions }] }] }] }));
  const store = startedStore();
  await store.dispatch(getOnlineOfflineOrders());

  const folded = transformOrderOverview(store.getState())[0]?.subOrders?.[0]?.positionGroups?.[0]?.positions;

  // Writes each position as one text, with "of" for the article that it is a part of and "+" for
  // its supplies, so that the rows stay readable.
  const told = folded?.map(({ name, supplies = [], isPartOf }) =>
    [isPartOf ? `${name} of ${isPartOf.name}` : name, ...supplies.map((supply) => supply.name)].join(" + "),
  );
  expect(told).toEqual(expected);
});
