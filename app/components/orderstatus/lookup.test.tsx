/*
 * Follows the lookup of a purchase from the address to the overview. Addresses are first brought
 * to their current form and checked against the enabled features; then a deep link or the form
 * sends the lookup, and the answer leads on or opens a dialog. Most tests open a simulated shop
 * with prepared answers and compare path, page, requests and store. The reading of links and the
 * order of competing actions are tested without a page.
 */
import { actiontypes } from "@app/actiontypes";
import { configureStore } from "@app/store/configureStore";
import { accepted, lost } from "@app/testing/basketShop";
import { openOrderStatus, samplePurchase } from "@app/testing/orderStatusShop";
import { heldBack } from "@app/testing/productShop";
import type { StatusEntry } from "@core/order/OrderStatusData";
import { json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { actionTypes } from "@shared/actionTypes";
import { getDesktopOrderStatusRedirectLink } from "@shared/utils/orderStatusUtils";
import { createPath } from "history";
import { describe, expect, it } from "vitest";
import { readDeepLink } from "./readDeepLink";

type Shop = ReturnType<typeof openOrderStatus>;

const found = () => accepted(samplePurchase);
/**
 * Base64 around JSON. The browser's btoa takes no characters beyond Latin-1, so the payloads given
 * here stay within it.
 */
const linkTo = (payload: unknown) => `#order-${btoa(JSON.stringify(payload))}`;
/**
 * Gives null when the current screen has no such field.
 */
const field = ({ page }: Shop, name: string) => page.querySelector<HTMLInputElement>(`[name=${name}]`);

async function submit(shop: Shop, orderCode: string, lastname: string) {
  fill(field(shop, "orderCode"), orderCode);
  fill(field(shop, "orderLastname"), lastname);
  await shop.press("form .btn--action");
}

describe("the guard", () => {
  // Both features switched on; the rows with fewer show what remains without them.
  const all = ["orderstatusNew", "orderstatusAppointment"];
  // The old path is rewritten, while spellings that are already valid keep their case. The first
  // row keeps query and hash. Without the appointment feature its steps lead to the overview, and
  // without any feature to the start page.
  it.each([
    ["/orderStatus?a=b#order-X", all, "/auftragsstatus?a=b#order-X"],
    ["/orderstatus/inquiry", all, "/auftragsstatus"],
    ["/orderstatus/overview", all, "/auftragsstatus/overview"],
    ["/Auftragsstatus/overview", all, "/Auftragsstatus/overview"],
    ["/orderheaderlessstatus/overview", all, "/orderheaderlessstatus/overview"],
    ["/auftragsstatus/Appointment/booking?x=1", ["orderstatusNew"], "/auftragsstatus/overview"],
    ["/orderHeaderlessStatus/appointment/selection", ["orderstatusNew"], "/orderHeaderlessStatus/overview"],
    ["/auftragsstatus/overview", [], "/"],
    ["/orderHeaderlessStatus", [], "/"],
  ])("leads from %s with %j to %s", (address, features, target) => {
    const shop = openOrderStatus(address, { features, purchase: samplePurchase });
    // createPath joins path, query and hash, so each target also tells which of them must be gone.
    expect(createPath(shop.history.location)).toBe(target);
    // The container has to be missing exactly when the guard has led to the start page.
    expect(shop.page.querySelector("#asaContentContainer") === null).toBe(target === "/");
  });
});

describe("a deep link", () => {
  // The names cover an umlaut, a letter outside Latin-1, and an apostrophe with a percent sign.
  // Each must survive the way through the link builder and back.
  it.each(["Müller", "Dvořák", "O'Neil 100%"])("of the account carries the name %s", (lastname) => {
    setEnvironment({ isMobile: false });
    const link = getDesktopOrderStatusRedirectLink({ orderCode: "K1", lastname });
    expect(readDeepLink(link ?? "")).toEqual({ orderCode: "K1", lastname });
  });

  // Each row fails at a later step: no valid Base64, a cut-off percent escape, unfinished JSON,
  // JSON without an object, and an object whose values have the wrong types. All must give two
  // empty values instead of throwing.
  it.each([
    "#order-!!",
    `#order-${btoa("%E0%A4%A")}`,
    `#order-${btoa("{")}`,
    linkTo(null),
    linkTo({ orderCode: {}, lastname: ["Muster"] }),
  ])("that is broken names nothing: %s", (hash) => {
    expect(readDeepLink(hash)).toEqual({ orderCode: "", lastname: "" });
  });

  it("opens the overview, and does not stand in the way back", async () => {
    // The order code is a number in this link and must arrive as the text "12" in the request.
    const address = `/orderStatus${linkTo({ orderCode: 12, lastname: "Muster" })}`;
    const shop = openOrderStatus(address, { answers: { lookup: found } });
    await expect.poll(shop.path).toBe("/auftragsstatus/overview");
    update(shop.history.back);
    // The way back ends on the inquiry without the hash. With the hash still there, the lookup
    // would start again and lead forward once more.
    expect(createPath(shop.history.location)).toBe("/auftragsstatus");
    expect(shop.sent.lookup).toEqual([{ orderCode: "12", lastname: "Muster" }]);
  });

  it("asks once, also when it finds nothing", async () => {
    const address = `/orderHeaderlessStatus${linkTo({ orderCode: 12, lastname: "Muster" })}`;
    const shop = openOrderStatus(address, { answers: { lookup: () => json({ success: false }) } });
    await shop.appears("dialog");
    shop.go("/cart");
    update(shop.history.back);
    // The back end has answered, even if with a refusal, so the hash is gone and coming back
    // starts no further lookup.
    expect(createPath(shop.history.location)).toBe("/orderHeaderlessStatus");
    expect(shop.store.getState().orderstatus.orderStatusLoading).toBe(false);
  });

  it("asks again when no answer came", async () => {
    const address = `/auftragsstatus${linkTo({ orderCode: 12, lastname: "Muster" })}`;
    // The first request gets no answer at all, unlike a refusal. Coming back must therefore ask
    // again, and this time the purchase is found.
    const answers = [lost, found];
    const shop = openOrderStatus(address, { answers: { lookup: () => (answers.shift() ?? found)() } });
    await shop.appears("dialog");
    shop.go("/cart");
    update(shop.history.back);
    await expect.poll(shop.path).toBe("/auftragsstatus/overview");
  });

  it("with one value only fills its field", () => {
    const shop = openOrderStatus(`/auftragsstatus${linkTo({ orderCode: "K1", lastname: "" })}`);
    expect(field(shop, "orderCode")?.value).toBe("K1");
    // One value is not enough for a lookup, so none may be running.
    expect(shop.store.getState().orderstatus.orderStatusLoading).toBe(false);
  });
});

describe("the lookup", () => {
  it("shows no content that another screen has asked for", () => {
    const { store, texts } = openOrderStatus("/auftragsstatus");
    const components = [{ title: "Small things to go with it" }];
    // The components arrive in the store through an action that is not tied to this screen, which
    // must not show them.
    update(() => void store.dispatch({ type: "REQUEST_CMS_COMPONENTS_SUCCESS", data: { components } }));
    expect(texts(".affirmator")).toEqual([]);
  });

  it("needs both values, posts them once as typed, and keeps the number in capitals", async () => {
    const shop = openOrderStatus("/orderHeaderlessStatus", { answers: { lookup: found } });
    // Without a last name the form marks the field and sends nothing; the single request further
    // down comes from the second attempt.
    await submit(shop, "k1 ", "");
    await shop.appears(".invalid [name=orderLastname]");
    await submit(shop, "k1 ", "<i>muster");
    await shop.appears(".inquiry-overview-lookup");

    // The trailing space and the small letter go out as typed. Capitals and trimming show up on
    // the overview alone, where the name with its angle brackets appears as plain text.
    expect(shop.sent.lookup).toEqual([{ orderCode: "k1 ", lastname: "<i>muster" }]);
    expect(shop.path()).toBe("/orderHeaderlessStatus/overview");
    expect(shop.texts(".inquiry-overview-lookup > div")).toEqual(["K1 <i>muster"]);
    expect(shop.texts(".footer")).toEqual([]);
  });

  // The first two answers report success but lack a customer name or orders, and so count as
  // failures just like a refusal or a broken connection.
  it.each([
    ["no customer", () => accepted({ ...samplePurchase, customerName: "" })],
    ["no orders", () => accepted({ ...samplePurchase, orders: [] })],
    ["a refusal", () => json({ success: false })],
    ["no connection", () => Promise.reject(new TypeError("offline"))],
  ])("tells of %s and keeps what was typed", async (_case, lookup) => {
    // An earlier purchase is already in the store. It must not carry the customer on to the
    // overview when the new lookup fails.
    const shop = openOrderStatus("/auftragsstatus", { answers: { lookup }, purchase: samplePurchase });
    await submit(shop, "K2", "Muster");
    await expect.poll(() => shop.store.getState().modal.title).toBe("Not available");
    expect([shop.path(), field(shop, "orderCode")?.value]).toEqual(["/auftragsstatus", "K2"]);
  });

  it("leaves alone a customer who has moved on", async () => {
    const lookup = heldBack(found);
    const shop = openOrderStatus("/auftragsstatus", { answers: { lookup } });
    await submit(shop, "K1", "Muster");
    await expect.poll(() => shop.sent.lookup).toHaveLength(1);
    shop.go("/cart");
    lookup.release();
    // The answer is still stored when it comes late; what must not happen is the move to the
    // overview.
    await expect.poll(() => shop.store.getState().orderstatus.orderStatusData.orderCode).toBe("K1");
    expect(shop.path()).toBe("/cart");
  });

  // The mock knows the orders 1 to 7. A typed 7 is posted unchanged, while 8 and k are replaced by
  // one of the seven; which one is left open, hence the pattern.
  it.each([
    ["7", /^7$/],
    ["8", /^[1-7]$/],
    ["k", /^[1-7]$/],
  ])("asks a mock back end for one of its orders in place of %s", async (typed, posted) => {
    const shop = openOrderStatus("/auftragsstatus", {
      answers: { lookup: found },
      settings: { orderStatusMock: true },
    });
    await submit(shop, typed, "Muster");
    await shop.appears(".inquiry-overview-lookup");
    expect(String(Object.values(shop.sent.lookup[0] ?? {})[0])).toMatch(posted);
    // The store keeps what was typed, in capitals, and not the number posted in its place: k
    // becomes K.
    expect(shop.store.getState().orderstatus.orderStatusData.orderCode).toBe(typed.toUpperCase());
  });
});

// Both actions load into the same state, so the request started last has to win, whichever of the
// two it is.
it.each([
  ["REQUEST_ORDERSTATUS", "SHARED_GET_ORDERSTATUS"],
  ["SHARED_GET_ORDERSTATUS", "REQUEST_ORDERSTATUS"],
] as const)("is not replaced by a late end of %s when %s has followed", (older, newer) => {
  const { dispatch, getState } = configureStore({});
  const newest = { ...samplePurchase, orderCode: "K2" };
  dispatch({ type: older });
  dispatch({ type: newer });
  dispatch({ type: `${newer}_SUCCESS`, data: newest });
  // The older request ends after the newer one, once with success and once with failure. Neither
  // may replace K2 or change the loading flag.
  dispatch({ type: `${older}_SUCCESS`, data: samplePurchase });
  dispatch({ type: `${older}_FAILURE`, data: { errors: [] } });
  expect(getState().orderstatus).toMatchObject({ orderStatusData: newest, orderStatusLoading: false });
});

describe("the overview", () => {
  // Marks each step as current, so the first name given is the one that decides.
  const steps = (...names: string[]) =>
    names.map((name) => ({ status: `orderstatus.progressbar.${name}`, date: "1.3.", current: true }));
  const showEntry = (entry: StatusEntry) =>
    openOrderStatus("/auftragsstatus/overview", {
      purchase: { ...samplePurchase, orders: [{ orderCode: "K1-1", orderStatusEntries: [entry] }] },
    });

  // In the first row the posted step wins over the cancelled one after it. An entry that is
  // cancelled lists no positions, and an unknown, nameless or absent status gives no group but
  // keeps the positions.
  it.each([
    [steps("postedwithdate", "cancelled"), "inprogress", ["Chair"]],
    [steps("nodatepostage"), "done", ["Chair"]],
    [steps("cancelled"), "cancelled", []],
    [steps("unheard"), undefined, ["Chair"]],
    [[{ current: true }], undefined, ["Chair"]],
    [undefined, undefined, ["Chair"]],
  ])("groups an entry by its first current step: %#", async (progressBarStatusList, group, names) => {
    const shop = showEntry({ progressBarStatusList, positions: [{ productName: "Chair" }] });
    const { className } = await shop.appears(".inquiry-overview-order-statusentry");
    // Reads the word after the first double hyphen in the class name; without such a modifier the
    // result is undefined.
    expect(className.match(/--(\w+)/)?.[1]).toBe(group);
    expect(shop.texts(".inquiry-overview-position")).toEqual(names);
  });

  it("writes status, amounts and descriptions", async () => {
    const shop = showEntry({
      deliveryType: "POSTAL",
      progressBarStatusList: steps("postedwithdate"),
      positions: [
        { positionNumber: 0, productName: "Chair", quantity: 0 },
        {
          positionNumber: 2,
          productName: "Tiles",
          quantity: 3,
          unitBasedCalculation: { deliveryAmount: 2.5 },
        },
        { productDescription: "a".repeat(90) },
        { productDescription: "b".repeat(91) },
      ],
    });
    expect(shop.texts(".order-statusentry__status, .order-statusentry__status + div")).toEqual([
      "<b>Sent</b> on 1.3.",
      " Parcel",
    ]);
    // Position number 0 and quantity 0 are left out, so just the name remains. For the tiles the
    // unit-based amount of 2.5 takes the place of the quantity 3.
    expect(shop.texts(".inquiry-overview-position").slice(0, 2)).toEqual([
      "Chair",
      "Item 2TilesQuantity 2.5",
    ]);
    // The limit lies between the two texts: 90 characters are shown in full, 91 are collapsed
    // until the toggle is pressed.
    expect(shop.texts(".inquiry-overview-position__collapsed")).toEqual(["b".repeat(91)]);
    await shop.press(".inquiry-overview-position__toggle");
    expect(shop.texts(".inquiry-overview-position__collapsed")).toEqual([]);
  });

  it("shows no earlier purchase after a logout, and does not stand in the way back", async () => {
    const shop = openOrderStatus("/account", { purchase: samplePurchase });
    shop.store.dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
    shop.go("/orderstatus/overview");
    expect(shop.path()).toBe("/auftragsstatus");
    // The redirect to the inquiry must replace the overview in the history, or going back would
    // meet it again and be sent forward.
    update(shop.history.back);
    await expect.poll(shop.path).toBe("/account");
  });

  it("tells of a lookup from the account that has failed, and keeps the way back to it", async () => {
    const shop = openOrderStatus("/account", { purchase: samplePurchase });
    // The lookup fails while the customer is still in the account, so the dialog has to wait until
    // the inquiry opens.
    shop.store.dispatch({ type: actionTypes.SHARED_GET_ORDERSTATUS_FAILURE, data: { errors: [] } });
    shop.go("/orderstatus/overview");
    expect(shop.path()).toBe("/auftragsstatus");
    await shop.appears("dialog");

    update(() => shop.history.back());
    await expect.poll(shop.path).toBe("/account");
    // Closed first, so that an open dialog after the second visit could only be a new one. The
    // failure was already told and must not be repeated.
    shop.store.dispatch({ type: actiontypes.CLOSE_MODAL });
    shop.go("/orderstatus/overview");
    expect([shop.path(), shop.store.getState().modal.open]).toEqual(["/auftragsstatus", false]);
  });
});
