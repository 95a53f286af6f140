/*
 * Plays a guest's checkout through the HTTP routes and checks when a payment turns into an order.
 * Each test gets its own visitor from one helper, which fills the cart, gives an address and
 * chooses a payment mode, and then hands back the steps that the tests put in differing order.
 * Orders are judged by the payment status and by the number of mails recorded.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

const address = {
  firstname: "Ann",
  lastname: "Gast",
  street: "Ring",
  postalcode: "01067",
  town: "Dresden",
  email: "ann@example.org",
};

async function checkOut(paymentCode: string) {
  const visitor = await createTestVisitor();
  const post = (path: string, body?: object) => visitor.write("POST", `/m/mobile/de/v1${path}`, body);
  // The order of these steps matters: a payment mode is refused as long as there is no address.
  await post("/cart/addproduct", { productCode: samples.bulky });
  await post("/checkout/data", { step: "address", anonymousAddress: { paymentAddressesForm: address } });
  await post("/checkout/data", { step: "payment", selectedPaymentOptionCode: paymentCode });
  return {
    post,
    start: () => post("/payment/start", { successUrl: "/checkout/close" }),
    report: (code: string, ending: string) =>
      visitor.send("POST", `/payment/report/${code}`, { body: { ending } }),
    // With null the status is asked for without naming an order.
    order: async (orderCode: string | null) => (await post("/payment/status", { orderCode })).data?.order,
    confirmations: async () => (await visitor.get("/sandbox/mail/records")).length,
  };
}

it("makes one order of one cart, and knows it without its number until the customer shops on", async () => {
  const shop = await checkOut("ondelivery");
  const { orderCode } = (await shop.start()).data;
  // The first start has already made the order, so a second must fail and send no further mail.
  expect((await shop.start()).success).toBe(false);
  expect(await shop.confirmations()).toBe(1);
  expect(await shop.order(null)).toMatchObject({ code: orderCode, paymentCost: 5 });

  await shop.post("/cart/addproduct", { productCode: samples.parcel });
  expect(await shop.order(null)).toBeUndefined();
});

it("takes only the payment that was started last, and only once", async () => {
  const shop = await checkOut("instalments");
  const first = (await shop.start()).data.orderCode;
  const second = (await shop.start()).data.orderCode;
  // By now the second start has replaced this payment, so even a "paid" for it must confirm
  // nothing.
  await shop.report(first, "paid");
  expect(await shop.confirmations()).toBe(0);

  // The repeated "paid" must not send a second mail, and the late "refused" must neither undo the
  // payment nor count as a failed attempt.
  for (const ending of ["paid", "paid", "refused"]) await shop.report(second, ending);
  expect((await shop.order(first)).paymentStatus).toBe("NOTPAID");
  expect(await shop.order(second)).toMatchObject({ paymentStatus: "PAID", unsuccessfulPaymentAttempts: [] });
  expect(await shop.confirmations()).toBe(1);
});

it.each(["coupon", "oncollection", "unknown"])(
  "starts no payment by %s for goods to be delivered",
  async (code) => {
    // The helper does not look at the answer to the payment step, so a mode that is refused there
    // shows up here, as a start without success.
    expect((await (await checkOut(code)).start()).success).toBe(false);
  },
);
