/*
 * Checks what is removed from addresses, from answers and from the page state before others see
 * them. Addresses are cut where the identifying part begins. Answers are either withheld whole or
 * copied with single fields emptied and numbers masked, depending on the address they came from.
 * The page state is treated more mildly and loses just its token in the case tested here.
 */
import { expect, it } from "vitest";
import { answerWithoutSecrets, stateWithoutSecrets, urlWithoutSecrets } from "./withoutSecrets";

// The same path can lead to a record or to a general page: "orderstatus/K1" is cut after the
// slash, while "orderstatus/overview" stays. After "#order-", also when written "%23order-", the
// key goes, but a following "&c=d" is kept.
it.each([
  ["/m/mobile/de/v1/deliveryappointment/K1/Muster/ONLINE", "/m/mobile/de/v1/deliveryappointment/"],
  ["/api/v3/shop/orderstatus/K1?lastname=Muster", "/api/v3/shop/orderstatus/"],
  ["/auftragsstatus#order-ey/J+9==", "/auftragsstatus#order-"],
  ["/orderstatus?a=b%23order-eyJ9&c=d", "/orderstatus?a=b%23order-&c=d"],
  ["/orderstatus/overview", "/orderstatus/overview"],
  ["/api/v3/shop/appointments/507/ef71b0b5", "/api/v3/shop/appointments/"],
  ["/api/v3/shop/appointments/stores?areaId=1", "/api/v3/shop/appointments/stores?areaId=1"],
  ["https://app.shop.test/timendo/cancel/507/ef71b0b5", "https://app.shop.test/timendo/cancel/"],
])("takes what opens an order or an appointment out of %s", (url, shown) => {
  expect(urlWithoutSecrets(url)).toBe(shown);
});

/**
 * Both spellings of the name field occur, so each has to be emptied.
 */
const order = { code: "K1", addresses: [{ lastname: "Muster" }, { lastName: "Muster" }] };

// The third value is what may be passed on; undefined means that the whole answer is withheld.
// Elsewhere the shape stays: names, mail addresses and links become empty texts, and card numbers
// keep their last three digits, so "1234567890" turns into "*******890". Masking also reaches into
// messages, while a code such as "WELCOME10" stays readable.
it.each([
  ["/m/mobile/de/v1/orderstatus", order, undefined],
  ["/api/v3/shop/orderstatus/K1?lastname=Muster", order, undefined],
  ["/api/v3/shop/appointments", { id: "ef71b0b5" }, undefined],
  ["/api/v3/shop/appointments/507/ef71b0b5", { appointmentId: "ef71b0b5" }, undefined],
  ["/api/v3/shop/appointments/areas?storeId=507", { areas: [{ id: "11" }] }, { areas: [{ id: "11" }] }],
  [
    "/api/v3/shop/orders/onlineoffline",
    { ...order, documents: [{ name: "Rechnung", downloadInformation: "https://shop.test/key/K1.pdf" }] },
    {
      code: "K1",
      addresses: [{ lastname: "" }, { lastName: "" }],
      documents: [{ name: "Rechnung", downloadInformation: "" }],
    },
  ],
  [
    "/m/mobile/de/v1/account/currentUser",
    { bonusCardLoginData: { bonuscardNumber: "1234567890", bonuscardLastname: "Preis" }, alias: "Paul" },
    { bonusCardLoginData: { bonuscardNumber: "*******890", bonuscardLastname: "" }, alias: "Paul" },
  ],
  [
    "/m/mobile/de/v1/payment/start",
    { orderCode: "K1", redirectUrl: "https://pay.test/?orderid=K1&lastname=Muster" },
    { orderCode: "K1", redirectUrl: "" },
  ],
  [
    "/m/mobile/de/v1/payment/status",
    {
      order: {
        code: "4710000001",
        totalPrice: 9.5,
        paymentAddress: { town: "Wien", email: "mia@a.test", company: "Muster" },
      },
    },
    {
      order: {
        code: "4710000001",
        totalPrice: 9.5,
        paymentAddress: { town: "Wien", email: "", company: "" },
      },
    },
  ],
  [
    "/m/mobile/de/v1/cart/vouchers",
    {
      vouchers: [
        { code: "GKVK987654321", voucherApplied: true },
        { code: "WELCOME10", voucherApplied: false, voucherMessage: "Not with GKVK987654321" },
      ],
    },
    {
      vouchers: [
        { code: "GKVK******321", voucherApplied: true },
        { code: "WELCOME10", voucherApplied: false, voucherMessage: "Not with GKVK******321" },
      ],
    },
  ],
  [
    "/m/mobile/de/v1/tfc/login",
    { errors: [{ message: "No card 1234567890." }] },
    { errors: [{ message: "No card *******890." }] },
  ],
])("tells the tags of %s nothing that opens what is the customer's", (url, answer, shown) => {
  expect(answerWithoutSecrets(url, answer)).toEqual(shown);
});

it("leaves a page from the server its texts, and no token", () => {
  // `lastname` is a label here and not a person's name, so it must survive, as must the number in
  // the message.
  const state = { labels: { lastname: "Nachname" }, message: "Order 4710000001", csrfToken: "a" };
  expect(stateWithoutSecrets(state)).toEqual({ ...state, csrfToken: "" });
});

// The field that holds the token is merely called `value`, so the entry's `name` has to tell that
// it is secret. The neighbouring entry has the same shape and must keep its value.
it("empties the wallet's token where the cart repeats it as a name with a value", () => {
  const contentWith = (token: string) => ({
    providerParametersDTO: {
      parameters: [
        { name: "access_token", value: token },
        { name: "amazonOrderReferenceId", value: "S02" },
      ],
    },
  });
  expect(answerWithoutSecrets("/m/mobile/de/v1/checkout/init", contentWith("Atza1"))).toEqual(
    contentWith(""),
  );
});
