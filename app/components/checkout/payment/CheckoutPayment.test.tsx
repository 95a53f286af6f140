/*
 * Tests the payment step: choosing a method, paying by vouchers and recovering from requests that
 * fail. Most tests begin with `openStep`, which turns the coupons on and waits until the page has
 * loaded. They give answers by request path, act through the page and read what was posted with
 * `sent`. The last group opens the checkout without that helper, as there the loading itself goes
 * wrong.
 */
import { paymentStart } from "@app/actions/checkout/payment/paymentStart";
import { accepted, dialogShows, lost, refused } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { heldBack } from "@app/testing/productShop";
import type { Voucher } from "@core/basket/Voucher";
import { json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";

async function openStep(options: Parameters<typeof openCheckout>[1]) {
  const checkout = openCheckout("/checkout/payment", { features: ["coupons"], ...options });
  await checkout.loaded();
  return checkout;
}

/**
 * The tests pair this voucher with a `grandTotalPrice` of 0 when it is to cover the whole order.
 */
const gift: Voucher = { code: "GIFT", type: "VOUCHER", voucherApplied: true, appliedAmount: 100 };

// None of the three preselections counts as a choice, so the first press only brings up the error.
it.each(["", "coupon", "invoice"])(
  "asks for a method while %j is selected, and posts the chosen one once",
  async (selected) => {
    const { find, press, sent, arrivesAt } = await openStep({
      content: { selectedPaymentOptionCode: selected, dateOfBirth: "01.02.1980" },
    });
    press("#nextStep");
    expect(find(".errormessages")).not.toBeNull();

    press(".accordion__toggle.bank");
    expect(find(".errormessages")).toBeNull();
    // The second press comes before the first is answered. The expected list has one entry, and
    // `toMatchObject` compares the length of arrays, so a second post would fail the test.
    press("#nextStep");
    press("#nextStep");
    await arrivesAt("/checkout/summary");
    expect(sent("checkout/data")).toMatchObject([{ step: "payment", selectedPaymentOptionCode: "bank" }]);
    // The date of birth is in the content, but must not be sent along when paying by bank.
    expect(sent("checkout/data")[0]).not.toHaveProperty("dateOfBirth");
  },
);

it("does not pull a customer who has gone back on to the summary", async () => {
  const { history, store, press } = await openStep({ content: { selectedPaymentOptionCode: "bank" } });
  press("#nextStep");
  update(() => history.push("/checkout/address"));
  // The path is checked only after the request has ended; before that, a late redirect could still
  // follow unnoticed.
  await expect.poll(() => store.getState().checkout.requestCheckoutDataLoading).toBe(false);
  expect(history.location.pathname).toBe("/checkout/address");
});

it("waits for the end of an order that is being placed", async () => {
  // The answer is held until `release`, which gives the test time to see the loading indicator.
  const start = heldBack(() => refused("Sold out"));
  const { find, store } = await openStep({ answers: { "payment/start": start } });
  // The order is started directly in the store, as if it had been placed before the customer came
  // to this step.
  update(() => void store.dispatch(paymentStart("https://shop.test/checkout/close")));
  await expect.poll(() => find(".app-loading-indicator")).not.toBeNull();
  start.release();
  await expect.poll(() => find(".app-loading-indicator")).toBeNull();
});

// `proof` is the rest of the expected request: the field that the code asks for is filled, and the
// other is sent empty.
it.each([
  ["XXPB1", "bonuscard", { pin: "", bonuscardNumber: "42" }],
  ["XXVK1", "pin", { pin: "42", bonuscardNumber: "" }],
])(
  "asks for what the code %s needs, keeps it after a refusal, and pays by it alone",
  async (code, field, proof) => {
    // The answers are taken from the front, so the refusal comes first. A third request would be
    // refused with "Twice".
    const answers = [refused("Wrong"), accepted({ vouchers: [gift], grandTotalPrice: 0 })];
    const { find, press, sent, arrivesAt } = await openStep({
      answers: { "cart/vouchers": () => answers.shift() ?? refused("Twice") },
    });
    fill(find("[name=voucherCode]"), code);
    press("[data-tracking-scope=apply]");
    // The first press sends nothing and only moves the focus to the extra field, which is why two
    // requests are expected below and not three.
    expect(document.activeElement?.getAttribute("name")).toBe(field);
    fill(find(`[name=${field}]`), "42");
    press("[data-tracking-scope=apply]");
    await dialogShows("Wrong");

    // Nothing is typed again before this press, so the second request can match the first only if
    // the values were kept.
    press("[data-tracking-scope=apply]");
    await expect.poll(() => find("[name=voucherCode]")?.value).toBe("");
    expect(sent("cart/vouchers")).toEqual([
      { code, ...proof },
      { code, ...proof },
    ]);
    // With nothing left to pay, the list of methods is gone along with the extra field.
    expect([find(`[name=${field}]`), find(".accordion"), find(".clear")]).toEqual([null, null, null]);

    press("#nextStep");
    await arrivesAt("/checkout/summary");
    // No method was pressed; "coupon" is posted because the voucher covers the total.
    expect(sent("checkout/data")).toMatchObject([{ selectedPaymentOptionCode: "coupon" }]);
  },
);

it("pays by a gift card that was redeemed though the answer was lost", async () => {
  const cart = sampleContent.miniCart;
  // The flag is set before the answer gets lost: the card is redeemed, but the page can learn that
  // only from the cart's content.
  let isRedeemed = false;
  const { find, press, arrivesAt } = await openStep({
    answers: {
      "cart/vouchers": () => {
        isRedeemed = true;
        return lost();
      },
      "cart/content": () => accepted(isRedeemed ? { ...cart, vouchers: [gift], grandTotalPrice: 0 } : cart),
    },
  });
  fill(find("[name=voucherCode]"), "GIFT");
  press("[data-tracking-scope=apply]");
  // The methods disappear once the cart reports a total of 0, and only then does the next press
  // pay by the card.
  await expect.poll(() => find(".accordion")).toBeNull();
  press("#nextStep");
  await arrivesAt("/checkout/summary");
});

it("lets vouchers be removed, but no coupons", async () => {
  const coupon: Voucher = { ...gift, code: "CARD", type: "COUPON" };
  const { page, press, sent } = await openStep({
    content: { vouchers: [coupon, gift] },
    answers: { "cart/vouchers": () => accepted({ vouchers: [coupon], grandTotalPrice: 5 }) },
  });
  // Two vouchers are shown but only one can be deleted: `gift`, of type "VOUCHER".
  await expect.poll(() => page.querySelectorAll(".icon--delete")).toHaveLength(1);
  press(".icon--delete");
  await expect.poll(() => page.querySelectorAll(".voucher")).toHaveLength(1);
  // The removal names the code alone, whereas redeeming also sends the pin and the bonus card
  // number.
  expect(sent("cart/vouchers")).toEqual([{ code: "GIFT" }]);
});

const MODES = "api/v3/shop/paymentModes/getForDeviceType";
const paymentModes = [{ code: "bank", name: "bank", active: true }];

// Each row gives a name for the title, the request path, the good answer and the failure that
// comes before it.
it.each([
  ["the ways to pay", MODES, () => json({ paymentModes }), lost],
  ["the checkout's content", "checkout/init", () => accepted(sampleContent), () => refused("Busy")],
])(
  "says so when %s can't be loaded, and asks again on the next press",
  async (_case, path, answer, failure) => {
    // `pop` takes from the end, so the failure is answered first and the good answer second.
    // Further requests are lost.
    const answers = [answer, failure];
    // When the payment modes are under test none are given here, so "bank" can only come from the
    // second answer.
    const { find, press, loaded } = openCheckout("/checkout/payment", {
      modes: path === MODES ? [] : paymentModes,
      content: sampleContent,
      answers: { [path]: () => (answers.pop() ?? lost)() },
    });
    await expect.poll(() => find(".checkout-note[role=alert]")).not.toBeNull();
    await loaded();
    // The button that otherwise leads on repeats the failed request here, and the note goes once
    // the methods have arrived.
    press("#nextStep");
    await expect.poll(() => find(".accordion__toggle.bank")).not.toBeNull();
    expect(find(".checkout-note[role=alert]")).toBeNull();
  },
);
