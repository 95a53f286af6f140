/*
 * Tests the summary step of the checkout from the press on the buy button to where the customer
 * ends up. Each test opens the checkout with prepared answers, acts as a customer would and checks
 * the requests sent, the dialog, the path and the remembered order. Much of it concerns timing:
 * answers are held back or lost while the customer leaves, returns or presses again. The central
 * rules are that nothing is ordered twice, or other than as shown, and that an order in doubt
 * stays remembered.
 */
import { isOrderOpen, markOrderEnded, markOrderOpen } from "@app/actions/checkout/payment/openOrder";
import { removeOrderCode, storedOrderCode } from "@app/actions/checkout/payment/orderCode";
import { accepted, dialogShows, lost, openDialog, refused } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { watchLocation } from "@app/testing/paymentProviders";
import { heldBack } from "@app/testing/productShop";
import { empty, json } from "@core/testing/answerRequests";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { beforeEach, expect, it } from "vitest";

const BUY = "[data-tracking-scope=buy]";
/**
 * A request that stays pending, to hold the page in the state between question and answer.
 */
const never = () => new Promise<Response>(() => {});

// The open order and its code outlive a single test, so what one leaves behind would change the
// next.
beforeEach(() => {
  markOrderEnded();
  removeOrderCode();
});

/**
 * Opens the summary with a chosen way to pay and waits until it is shown and loaded. By default
 * the order's status stays unanswered; a test's own answers are spread last and so replace the
 * defaults.
 */
async function openStep(
  paymentCode: string,
  start: () => Response | Promise<Response>,
  features: string[] = [],
  answers = {},
) {
  const checkout = openCheckout("/checkout/summary", {
    content: { selectedPaymentOptionCode: paymentCode },
    answers: { "payment/start": start, "payment/status": never, ...answers },
    features,
  });
  await expect.poll(() => checkout.find(".order-summary")).not.toBeNull();
  await checkout.loaded();
  return {
    ...checkout,
    // Consents and presses buy twice, so a test that counts one start also proves that the second
    // press orders nothing.
    order() {
      checkout.press("#agb");
      checkout.press(BUY);
      checkout.press(BUY);
    },
  };
}

// With the GDPR feature on there are two consents. Nothing is marked before the first press; then
// each press marks just what is still missing.
it("orders only with every consent", async () => {
  const { page, press, sent } = await openStep("ondelivery", never, ["dornmobile.web.gdpr"]);
  const missing = () => [...page.querySelectorAll(".send-order .invalid")].map(({ id }) => id);
  expect(missing()).toEqual([]);
  press(BUY);
  expect(missing()).toEqual(["agb", "gdpr"]);
  press("#agb");
  press(BUY);
  // Not even the token is fetched while a consent is missing, so the refusal happens wholly in the
  // page.
  expect([missing(), sent("csrftoken")]).toEqual([["gdpr"], []]);

  press("#gdpr");
  press(BUY);
  await expect.poll(() => sent("payment/start")).toHaveLength(1);
});

it.each([
  ["stays", false],
  ["goes back meanwhile", true],
])("confirms one order without a provider to a customer who %s", async (_case, leaves) => {
  const { order, history, sent } = await openStep("CashOnDelivery", () => accepted({ orderCode: "A1" }));
  order();
  if (leaves) update(() => history.push("/checkout/payment"));
  // The start gives an order code but no address, so the page itself asks for the status. This
  // must happen even after the customer has gone back, and for exactly this one code.
  await expect.poll(() => sent("payment/status")).toEqual([{ orderCode: "A1" }]);
  expect(sent("payment/start")).toHaveLength(1);
});

/**
 * The redirect points to the shop's own closing page: the order is placed and no provider follows.
 */
const placed = () => accepted({ orderCode: "A1", redirectUrl: "https://shop.test/checkout/close" });
const withStatus = (status: object) => () => accepted({ order: { code: "A1", ...status } });

// Each row gives the start's answer, the status answer, the path, a text in the dialog and whether
// the order stays open. Only a lost status leaves it open, as nobody knows whether it stands. In
// the last row the start brings no order code, only a message, so nothing remains in doubt
// although the status would be lost too.
it.each([
  ["stands", placed, withStatus({ orderStatus: "ON_VALIDATION" }), "/checkout/thankyou", "", false],
  [
    "waits for a provider",
    placed,
    withStatus({ paymentStatus: "NOTPAID" }),
    "/checkout/payment",
    "error.message.paymentFailed",
    false,
  ],
  ["is in doubt", placed, lost, "/checkout/payment", "Postfach", true],
  [
    "was not placed",
    () => accepted({ messages: [{ text: "Later" }] }),
    lost,
    "/checkout/payment",
    "Later",
    false,
  ],
])(
  "asks about the order of a customer who goes back while it starts: it %s",
  async (_case, start, status, path, text, isOpen) => {
    // Held back so that the customer leaves after the start was sent and before its answer
    // arrives.
    const answer = heldBack(start);
    const { order, history, sent, store } = await openStep("invoice", answer, [], {
      "payment/status": status,
    });
    order();
    await expect.poll(() => sent("payment/start")).toHaveLength(1);
    update(() => history.push("/checkout/payment"));
    answer.release();
    await expect.poll(() => store.getState().checkout.paymentStartLoading).toBe(false);
    await expect.poll(() => store.getState().checkout.paymentStatusLoading).toBe(false);
    // Where no dialog is expected there is nothing to wait for on screen, so the closing of the
    // order marks the end instead.
    await (text ? dialogShows(text) : expect.poll(isOrderOpen).toBe(false));
    expect([history.location.pathname, openDialog() !== null, isOrderOpen()]).toEqual([
      path,
      text !== "",
      isOpen,
    ]);
    // The code is kept exactly as long as the order is in doubt, so that it can be asked about
    // again.
    expect(storedOrderCode()).toBe(isOpen ? "A1" : null);
  },
);

it("leads to the provider again, without a second order, when the browser was stopped on the way", async () => {
  const assign = watchLocation();
  const { order, press, sent } = await openStep("bank", () =>
    accepted({ orderCode: "A1", redirectUrl: "https://bank.test/" }),
  );
  order();
  await expect.poll(() => assign.mock.calls).toEqual([["https://bank.test/"]]);
  // The customer is still on the page, as if the browser had been stopped before the bank's page
  // came.
  press(BUY);

  expect(assign).toHaveBeenCalledTimes(2);
  // The second press reuses the address already received: two redirects, but one start. The
  // one-element array also fails on a second start, since toMatchObject compares lengths.
  expect(sent("payment/start")).toMatchObject([{ cancelUrl: "https://shop.test/checkout/close" }]);
});

// What decides whether the order stays open is whether it may have been placed. A lost answer or
// one with an order code leaves that possible; a refusal, or a message without a code, rules it
// out. The last row has an address that is not a web page and must not be followed.
it.each([
  ["is lost", lost, "Postfach", true],
  ["is refused", () => refused("Sold out"), "Sold out", false],
  [
    "has only a message",
    () => accepted({ redirectUrl: "https://bank.test/", messages: [{ text: "Later" }] }),
    "Later",
    false,
  ],
  ["leads nowhere", () => accepted({ orderCode: "A1" }), "error.message.paymentFailed", true],
  [
    "leads to a script",
    () => accepted({ orderCode: "A1", redirectUrl: " javascript:alert(1)" }),
    "error.message.paymentFailed",
    true,
  ],
])("goes back to the payment step from a start that %s", async (_case, start, text, isOpen) => {
  const { order, arrivesAt, sent } = await openStep("bank", start);
  order();
  await dialogShows(text);
  await arrivesAt("/checkout/payment");
  // One start, no stored code, and the open mark as the row expects.
  expect([sent("payment/start").length, storedOrderCode(), isOrderOpen()]).toEqual([1, null, isOpen]);
});

// The token request fails before the start is sent, so no order can exist. The dialog must
// therefore be the plain failure and not the hint to look in the inbox.
it("sends nobody to their inbox for an order that has never left", async () => {
  const { order } = await openStep("bank", never, [], { csrftoken: lost });
  order();
  await dialogShows("error.message.paymentFailed");
  expect(isOrderOpen()).toBe(false);
});

// A refusal settles only the order it answers. The mark set beforehand belongs to an earlier one
// and has to survive.
it("remembers an earlier order that may stand when a later one is refused", async () => {
  markOrderOpen();
  const { order } = await openStep("bank", () => refused("Sold out"));
  order();
  await dialogShows("Sold out");
  expect(isOrderOpen()).toBe(true);
});

// Uses openCheckout directly, because openStep waits for a summary that doesn't appear here.
it("orders nothing by a summary that has not been loaded, and leaves one that fails", async () => {
  const { press, sent, arrivesAt } = openCheckout("/checkout/summary", {
    answers: { "checkout/summary": () => refused("No address") },
  });
  press("#agb");
  press(BUY);
  await dialogShows("No address");
  await arrivesAt("/checkout/payment");
  expect(sent("payment/start")).toEqual([]);
});

it("follows a cart that another tab changes, until the order is under way", async () => {
  const costing = (grandTotalPrice: number) => () =>
    accepted({ ...sampleContent, miniCart: { ...sampleContent.miniCart, grandTotalPrice } });
  const changed = heldBack(costing(647.9));
  // The three answers in turn: the first load at 24.85, the reload on coming back at 647.90, held
  // back, and the check before ordering at 647.90. A fourth request would be lost.
  const summaries = [costing(24.85), changed, costing(647.9)];
  const { find, order, press, sent, loaded } = await openStep("bank", never, [], {
    "checkout/summary": () => (summaries.shift() ?? lost)(),
  });
  const total = () => find(".order-summary")?.textContent;
  expect(total()).toContain("24");
  const comeBack = () => update(() => void document.dispatchEvent(new Event("visibilitychange")));

  comeBack();
  order();
  await expect.poll(() => sent("checkout/summary")).toHaveLength(2);
  changed.release();
  await loaded();
  expect(total()).toContain("647");
  // The presses came while the reload was pending, when the customer still saw 24.85. They must
  // not order the cart that costs 647.90.
  expect(sent("payment/start")).toEqual([]);

  press(BUY);
  comeBack();
  await expect.poll(() => sent("payment/start")).toHaveLength(1);
  // The third request is the check made by the press. Coming back once more adds none, because the
  // order is already under way.
  expect(sent("checkout/summary")).toHaveLength(3);
});

const { miniCart } = sampleContent;

/**
 * Fails the first time and then answers with the unchanged content. A silent retry would therefore
 * succeed, and the test would notice it by the order sent.
 */
function failsOnce(failure: () => Response) {
  const answers = [failure];
  return () => (answers.shift() ?? (() => accepted(sampleContent)))();
}

// Each row gives the answer to the check before ordering, the number of starts and the dialog's
// text, if any. A new code or time of change doesn't matter to the customer, so the order goes
// through; a new price or address does. No answer or a refusal stops the order as well, even if
// the next request would succeed.
it.each<[string, () => Response | Promise<Response>, number, string?]>([
  [
    "as before, but for its times and tokens",
    () => accepted({ ...sampleContent, miniCart: { ...miniCart, code: "2", modified: 2 } }),
    1,
  ],
  [
    "dearer",
    () => accepted({ ...sampleContent, miniCart: { ...miniCart, grandTotalPrice: 797.7 } }),
    0,
    "cart.changed.text",
  ],
  [
    "for another address",
    () =>
      accepted({
        ...sampleContent,
        miniCart: { ...miniCart, paymentAddress: sampleAddress({ street: "New" }) },
      }),
    0,
    "cart.changed.text",
  ],
  ["unknown, for nobody answers", lost, 0, "error.message.checkoutStart"],
  [
    "unknown, for the back end is down for a moment",
    failsOnce(() => empty(502)),
    0,
    "error.message.checkoutStart",
  ],
  ["refused", () => refused("No address"), 0, "No address"],
  ["refused, but only once", failsOnce(() => refused("Busy")), 0, "Busy"],
])("asks once more what is ordered: %s", async (_case, newest, orders, text) => {
  // The first answer fills the page; those after it come from the row.
  const answers = [() => accepted(sampleContent)];
  const { order, sent } = await openStep("bank", never, [], {
    "checkout/summary": () => (answers.shift() ?? newest)(),
  });
  order();
  if (!text) return expect.poll(() => sent("payment/start")).toHaveLength(orders);
  await dialogShows(text);
  expect(sent("payment/start")).toEqual([]);
});

it("does not order what a customer has put into the cart after they have gone on", async () => {
  const dearer = { ...sampleContent, miniCart: { ...miniCart, grandTotalPrice: 797.7 } };
  // The check itself finds the cart unchanged, but its answer arrives only after the customer has
  // gone to the cart. The dearer cart is seen only by a request made after that, so the expected
  // dialog proves that the cart is asked for once more before ordering.
  const asked = heldBack(() => accepted(sampleContent));
  const answers = [() => accepted(sampleContent), asked];
  const { order, history, sent } = await openStep("invoice", never, [], {
    "checkout/summary": () => (answers.shift() ?? (() => accepted(dearer)))(),
  });
  order();
  await expect.poll(() => sent("checkout/summary")).toHaveLength(2);
  update(() => history.push("/cart"));
  asked.release();
  await dialogShows("cart.changed.text");
  expect(sent("payment/start")).toEqual([]);
});

// Two presses overlap here: the first is still being checked when the customer has left, returned
// and ordered by a second. The late end of the first must not show the refusal that the emptied
// cart now causes.
it("tells nobody that they can't order who has gone back, come again and ordered while the first press was checked", async () => {
  // Mimics the back end: once an order is open its cart is gone, and the summary is refused.
  const whatIsThere = () => (isOrderOpen() ? refused("Empty") : accepted(sampleContent));
  const asked = heldBack(whatIsThere);
  const answers = [whatIsThere, asked];
  const { order, press, find, loaded, history, sent } = await openStep("ondelivery", never, [], {
    "checkout/summary": () => (answers.shift() ?? whatIsThere)(),
  });
  order();
  await expect.poll(() => sent("checkout/summary")).toHaveLength(2);
  update(() => history.push("/checkout/payment"));
  await expect.poll(() => find(BUY)).toBeNull();
  update(() => history.push("/checkout/summary"));
  await expect.poll(() => find(".order-summary")).not.toBeNull();
  await loaded();
  press("#agb");
  press(BUY);
  await expect.poll(() => sent("payment/start")).toHaveLength(1);

  asked.release();
  // Four requests came before: two loads of the page and two checks. The fifth follows the release
  // and belongs to the first press.
  await expect.poll(() => sent("checkout/summary")).toHaveLength(5);
  // No dialog is open to begin with, so polling for none would pass at once. The pause gives a
  // wrong one time to appear.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect([openDialog(), sent("payment/start").length]).toEqual([null, 1]);
});

// An open order explains the empty cart. The customer is told to look in their inbox instead of
// being shown the refusal "Empty".
it("does not blame an order that may stand on the empty cart which it has left", async () => {
  markOrderOpen();
  openCheckout("/checkout/summary", {
    answers: { "checkout/summary": () => refused("Empty"), "checkout/init": never },
  });
  await dialogShows("Postfach");
});

// Unlike a refusal, a lost reload doesn't lead away or open a dialog. The page shows an alert in
// place, and its button loads the summary again.
it("stays and asks again when the connection is not back yet as the customer is", async () => {
  const answers = [() => accepted(sampleContent), lost];
  const { find, press, history } = await openStep("bank", never, [], {
    "checkout/summary": () => (answers.shift() ?? (() => accepted(sampleContent)))(),
  });
  update(() => void document.dispatchEvent(new Event("visibilitychange")));
  await expect.poll(() => find("[role=alert]")).not.toBeNull();
  expect([openDialog(), history.location.pathname]).toEqual([null, "/checkout/summary"]);

  press("[role=alert] button");
  await expect.poll(() => find(".order-summary")).not.toBeNull();
});

// The first request for the names of the payment modes fails, so the page shows an alert rather
// than a summary without the name. Its button asks again, and the second answer supplies "Bank
// transfer".
it("asks again after a reload when nobody has said what the way to pay is called", async () => {
  const answers = [() => empty(502)];
  const paymentModes = [{ code: "bank", name: "Bank transfer", active: true }];
  const { find, press } = openCheckout("/checkout/summary", {
    modes: [],
    content: { paymentOptions: paymentModes, selectedPaymentOptionCode: "bank" },
    answers: {
      "api/v3/shop/paymentModes/getForDeviceType": () =>
        (answers.shift() ?? (() => json({ paymentModes })))(),
    },
  });
  await expect.poll(() => find("[role=alert]")).not.toBeNull();
  press("[role=alert] button");
  await expect.poll(() => find(".paymentoption-name")?.textContent).toBe("Bank transfer");
});

// Counts the links to the address step, one for each section. Equal addresses share a section, and
// a different phone number is enough to split them. Without a cart one section still appears.
it.each([
  ["equal addresses", sampleContent.miniCart, 1],
  ["another phone", { paymentAddress: sampleAddress(), deliveryAddress: sampleAddress({ phone1: "1" }) }, 2],
  ["no cart", undefined, 1],
])("shows an order with %s", async (_case, miniCart, sections) => {
  const { page } = openCheckout("/checkout/summary", {
    content: { miniCart: miniCart && { ...sampleContent.miniCart, ...miniCart } },
  });
  await expect.poll(() => page.querySelectorAll(".summary-title a[href$=address]")).toHaveLength(sections);
});

// 0 is falsy, so a plain truth test would call the first order's time unknown too. Only the one
// without delivery details may be listed.
it("says that a delivery time is open, but takes 0 days for known", async () => {
  const subOrders = [{ code: "now", deliveryInfo: { deliveryTime: 0 } }, { code: "open" }];
  const { page } = openCheckout("/checkout/summary", {
    content: { miniCart: { ...sampleContent.miniCart, subOrders } },
  });
  const open = () => [...page.querySelectorAll<HTMLElement>(".sub-order-list__delivery-timenotavailable")];
  await expect.poll(() => open().map(({ dataset }) => dataset.trackingCode)).toEqual(["open"]);
});
