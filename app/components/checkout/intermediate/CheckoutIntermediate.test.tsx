/*
 * Tests the page between the order button and the payment provider, both as a card form and as a
 * bank's form. The tests arrive by way of the summary: `order` accepts the terms, presses the buy
 * button and lets the payment start give the wanted answer. `openCardForm` builds on it and puts
 * an iframe into the form's element, so that messages can come from a frame of the page. What a
 * provider would do is played by answered scripts, sent messages and a stubbed phone browser.
 */
import { storedOrderCode } from "@app/actions/checkout/payment/orderCode";
import { accepted, dialogShows } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { answerScripts, sendMessage, windowOf } from "@app/testing/paymentProviders";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";

/**
 * The query is percent-encoded, so `M%C3%BCller` has to arrive as "Müller". It has no `amount`,
 * which lets a test check that a missing parameter makes no attribute.
 */
const cardForm = {
  orderCode: "4711",
  redirectUrl:
    "https://pay.test/?orderid=4711&lastname=M%C3%BCller&successurl=https%3A%2F%2Fshop.test%2Fclose",
};

/**
 * The payment code is also set in the mini cart, since that is where the page looks to choose its
 * form. The status request never settles, so its answer can't move a test on.
 */
async function order(paymentCode: string, answer: PaymentStartAnswer) {
  const checkout = openCheckout("/checkout/summary", {
    content: {
      selectedPaymentOptionCode: paymentCode,
      miniCart: { ...sampleContent.miniCart, paymentInfo: { paymentCode } },
      gpnScriptSource: "https://script.test/form.js",
    },
    answers: { "payment/start": () => accepted(answer), "payment/status": () => new Promise(() => {}) },
  });
  await expect.poll(() => checkout.find(".order-summary")).not.toBeNull();
  await checkout.loaded();
  checkout.press("#agb");
  checkout.press("[data-tracking-scope=buy]");
  return checkout;
}

async function openCardForm() {
  const scripts = answerScripts(() => undefined);
  const checkout = await order("creditcards", cardForm);
  // The frame is added only once the script has been asked for, when the form's element is on the
  // page.
  await expect.poll(() => scripts).toEqual(["https://script.test/form.js"]);
  const form = checkout.find<HTMLElement>(".gpn-payform");
  const frame = document.createElement("iframe");
  form?.append(frame);
  // The dataset is copied because the live one would change with its element. Its keys are in
  // camel case: `data-order-id` is read as `orderId`.
  return { ...checkout, data: { ...form?.dataset }, frameWindow: windowOf(frame) };
}

const close = { e: "gpn.iframe.close" };

it("gives the card form the order and the ways back, and forgets them when it is left", async () => {
  const { data, frameWindow, history, store, arrivesAt } = await openCardForm();
  expect(data).toMatchObject({
    orderId: "4711",
    logo: "https://images.test/logo.png",
    customerLastname: "Müller",
    successUrl: "https://shop.test/close",
  });
  expect(data).not.toHaveProperty("amount");
  // Frame and origin are right, yet nothing happens, because outside the phone app the close
  // message is ignored.
  sendMessage(frameWindow, "https://pay.test", close);
  expect(history.location.pathname).toBe("/checkout/intermediate");

  // Leaving the card form empties the payment data, so the way forward finds no order code and
  // ends at the summary.
  update(() => history.push("/checkout/summary"));
  expect(store.getState().checkout.paymentStartData).toEqual({});
  update(() => history.push("/checkout/intermediate"));
  await arrivesAt("/checkout/summary");
});

// The first two origins belong to the script and to the payment address of `cardForm`. The third
// appears in neither, so it can only be accepted through the configured frame origins.
it.each(["https://script.test", "https://pay.test", "https://frame.test"])(
  "ends the phone app's card form only when its frame says so, from %s",
  async (origin) => {
    // This must come before the form opens, as the attributes depend on the environment at the
    // time of rendering.
    setEnvironment({ isNative: true });
    const { data, frameWindow, history } = await openCardForm();
    expect(data).not.toHaveProperty("successUrl");
    // Each of these three messages breaks one condition: a foreign origin, a source that is not a
    // frame, and another event. Only the fourth meets them all.
    sendMessage(frameWindow, "https://other.test", close);
    sendMessage(window, origin, close);
    sendMessage(frameWindow, origin, { e: "gpn.iframe.resize" });
    expect(history.location.pathname).toBe("/checkout/intermediate");
    sendMessage(frameWindow, origin, close);
    expect(history.location.pathname).toBe("/checkout/close");
  },
);

// The first case has an order but loses the script; the second has no order code. They differ in
// the message, but both end at the payment step with the stored order code gone.
it.each([
  ["its script", cardForm, "paymentFailedRetry"],
  ["an order", { redirectUrl: cardForm.redirectUrl }, "paymentFailed"],
])("leads back from a card form without %s", async (_case, answer, text) => {
  answerScripts("lost");
  const { arrivesAt } = await order("creditcards", answer);
  await dialogShows(text);
  await arrivesAt("/checkout/payment");
  expect(storedOrderCode()).toBeNull();
});

it("opens only after the summary", async () => {
  await openCheckout("/checkout/intermediate").arrivesAt("/checkout/summary");
});

it("keeps the fields of a bank's form, and of all that could run only its first script", async () => {
  const scripts = answerScripts("lost");
  // The fragment holds a field whose name and spaces must survive, an event handler that must not,
  // and two scripts, of which only the first may be put on the page.
  const htmlFragmentBody = `<form action="https://bank.test/"><input name="title" value=" a " onfocus="'event'"></form>
    <script>"first"</script><script>"second"</script>`;
  const { find } = await order("sofort", { orderCode: "4711", htmlFragmentBody });
  await expect.poll(() => find(".checkout-intermediate__fragment script")?.textContent).toBe('"first"');
  expect(find(".checkout-intermediate__fragment")?.innerHTML).not.toMatch(/event|second/);
  // The empty list shows that no script was requested by address; the one that ran was inline.
  expect([find("form[action] input[name=title]")?.value, scripts]).toEqual([" a ", []]);
});

it("writes a bank's form into the phone's empty page once, letter for letter", async () => {
  setEnvironment({ isNative: true });
  const listeners: Record<string, (event: { url: string }) => void> = {};
  const executeScript = vi.fn();
  // The listeners are gathered by name, so that the test can fire `loadstop` itself.
  const addEventListener = (name: string, listener: () => void) =>
    Object.assign(listeners, { [name]: listener });
  vi.stubGlobal("dornPhone", { browser: { open: () => ({ addEventListener, executeScript }) } });
  // Quotes, a backslash, a line separator and a line break are characters that can end or alter a
  // quoted string, so the text must be escaped when it is put into a script.
  const htmlFragmentBody = "<script>// it's\\' \u2028 \"sent\"\nsend()</script>";
  await order("sofort", { orderCode: "4711", htmlFragmentBody });
  await expect.poll(() => listeners.loadstop).toBeDefined();
  // The first page is not the empty one, and the empty one reports twice; a single write is
  // expected from all three.
  for (const url of ["https://bank.test/", "about:blank", "about:blank"]) listeners.loadstop?.({ url });

  const write = vi.fn();
  // Each script handed to the phone's browser is run here with a `document` of its own, so the
  // check is on what it writes and not on how it is worded.
  for (const [script] of executeScript.mock.calls) new Function("document", script)({ write, close() {} });
  expect(write.mock.calls).toEqual([[htmlFragmentBody]]);
});
