/*
 * Runs the checkout actions and the payment selectors on a store with answered requests, and
 * checks the state they leave. It covers the end of a payment, loading and posting the content,
 * the life of the wallet and the choice of payment modes. Some tests feed the reducers with plain
 * actions instead of requests.
 */
import { getAvailablePaymentModes, isAmazonPayEnabled } from "@app/selectors/payment";
import { configureStore } from "@app/store/configureStore";
import { accepted, lost, refused } from "@app/testing/basketShop";
import { startedStore } from "@app/testing/startedStore";
import {
  getAmazonPayConfigStorageItem,
  getAmazonPayLoggedInCookie,
  setAmazonPayLoggedInCookie,
} from "@app/utils/amazonPayStorage";
import { storage } from "@core/storage/storage";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { logoutAmazonPay } from "./amazonPay";
import { checkoutDataAction } from "./checkoutDataAction";
import { checkoutInit } from "./checkoutInit";
import { getPaymentStatus } from "./payment/getPaymentStatus";

/**
 * Short texts show in the expectations which key was chosen.
 */
const messages = {
  "mobile.error.message.default": "default",
  "mobile.error.message.paymentFailed": "failed",
  "mobile.error.message.checkoutStart": "no start",
  "mobile.limit": "over the limit",
};

/**
 * The token request is answered apart, so a test's answer stands only for the request it is about.
 */
const answerWith = (answer: () => Response | Promise<Response>) =>
  answerRequests(({ url }) => (url.endsWith("csrftoken") ? accepted("token") : answer()));

/**
 * The fields land beside the order, not inside it.
 */
const order = (fields: object) => () =>
  accepted({ order: { code: "1", paymentInfo: { paymentCode: "Card" }, ...fields } });

/**
 * The order was paid by "Card". The first attempt belongs to another method, and the other two
 * match without regard to case. The earlier of them wins: "limit" is looked up as "mobile.limit"
 * and gives "over the limit".
 */
const attempts = [
  { payment: "bank", errorMessage: "other" },
  { payment: "CARD", errorMessage: "limit" },
  { payment: "card", errorMessage: "later" },
];

// An undefined reason means success. Being checked outweighs "notpaid", a cancelled order counts
// as a proper end, and statuses are compared without regard to case. A status that is neither paid
// nor unpaid ends as a failed payment.
it.each([
  ["paid", order({ paymentStatus: "PAID" }), undefined],
  ["being checked", order({ paymentStatus: "notpaid", orderStatus: "On_Validation" }), undefined],
  ["cancelled", order({ orderStatus: "cancelled" }), undefined],
  ["refused", order({ paymentStatus: "NOTPAID", unsuccessfulPaymentAttempts: attempts }), "over the limit"],
  ["not paid", order({ paymentStatus: "NOTPAID" }), "failed"],
  ["in neither class", order({ paymentStatus: "PARTPAID" }), "failed"],
  ["without order", () => accepted({}), "failed"],
  ["without body", () => empty(), expect.stringContaining("Postfach")],
  ["unknown to the back end", () => refused("No such order"), "No such order"],
  ["lost", lost, expect.stringContaining("Postfach")],
  ["cut off by a gateway", () => json({}, 504), expect.stringContaining("Postfach")],
])("ends the status of a payment that is %s", async (_case, answer, reason) => {
  const store = startedStore(messages);
  answerWith(answer);
  const { failure } = await store.dispatch(getPaymentStatus({ orderCode: 1 }));

  expect(failure?.errors.map(({ message }) => message).join(" ")).toEqual(reason);
  // The order gets into the store only when there is no failure.
  expect(store.getState().checkout.order.code).toBe(reason ? undefined : "1");
});

it("keeps the nulls of the content, but gives the guest's form none", async () => {
  const store = startedStore(messages);
  const anonymousAddress = {
    paymentAddressesForm: { town: "Graz", title: null },
    deliveryAddressesForm: { streetNumber: "2" },
  };
  answerWith(() =>
    accepted({ anonymousAddress, user: null, sessionDataMap: { OPTILE: { optileUrl: btoa("list") } } }),
  );
  await store.dispatch(checkoutInit());

  const { checkoutContent, checkoutAnonymousUserdata, optileUrl } = store.getState().checkout;
  expect(checkoutContent).toMatchObject({ anonymousAddress, user: null });
  // The form gets an empty text for the null title, while the content above keeps its nulls.
  // Fields of the delivery address carry the prefix "delivery", so that streetNumber becomes
  // deliverystreetNumber.
  expect(checkoutAnonymousUserdata).toEqual({
    town: "Graz",
    title: "",
    deliverystreetNumber: "2",
    deliveryAddress: false,
  });
  expect(optileUrl).toBe("list");
});

it("takes nothing of a content whose list address can't be decoded", async () => {
  const store = startedStore(messages);
  // "%%" is not valid base64, so decoding it throws. The comment came in the same answer and must
  // not be kept either, or the checkout would hold half a content.
  answerWith(() => accepted({ comment: "x", sessionDataMap: { OPTILE: { optileUrl: "%%" } } }));
  await store.dispatch(checkoutInit());
  expect(store.getState().checkout).toMatchObject({
    checkoutInitError: { errors: [{ message: "no start" }] },
  });
  expect(store.getState().checkout.checkoutContent).toEqual({});
});

it("keeps what a refused step has written, and names the fields as the forms do", async () => {
  const store = startedStore(messages);
  // Maps the back end's field path to the name in the form. For guests the delivery address gets
  // the prefix, in the wallet's forms the payment address does. A path that fits none of these
  // stays unchanged.
  const fields = {
    "anonymousAddressesForm.anonymousPaymentAddressesForm.town": "town",
    "anonymousAddressesForm.anonymousDeliveryAddressesForm.streetNumber": "deliverystreetNumber",
    "amazonPayAddressForm.amazonPayDeliveryAddressesForm.gender": "gender",
    "amazonPayAddressForm.amazonPayPaymentAddressesForm.street": "deliverystreet",
    "addressForm.paymentAddress": "addressForm.paymentAddress",
  };
  answerWith(() =>
    json({ success: false, errorDetails: { errors: Object.keys(fields).map((field) => ({ field })) } }),
  );
  await store.dispatch(checkoutDataAction({ comment: "Ring twice" }));

  const { requestCheckoutDataError, checkoutContent } = store.getState().checkout;
  expect(requestCheckoutDataError?.errors.map(({ field }) => field)).toEqual(Object.values(fields));
  // The content is written when the step is sent, and the refusal doesn't take it back.
  expect(checkoutContent.comment).toBe("Ring twice");
});

it("loads the wallet's script once and only for its customers, and leaves nothing of the wallet after a logout", async () => {
  const store = configureStore({ config: testConfig({ baseUrl: "https://shop.test" }, ["amazonPay"]) });
  const amazonPayData = { scriptSource: "https://wallet.test/w.js", clientId: "c", merchantId: "m" };
  const sent = answerWith(() => accepted({ amazonPayData }));
  const scripts: unknown[] = [];
  // The element is only recorded, so no script runs and the test itself has to give the ready
  // signal.
  vi.spyOn(document.head, "append").mockImplementation((script) => void scripts.push(script));
  const Login = { getClientId: () => "", setUseCookie: vi.fn(), setClientId: vi.fn(), logout: vi.fn() };
  vi.stubGlobal("amazon", { Login });

  // Without the login cookie of the wallet, the checkout doesn't ask for the script.
  await store.dispatch(checkoutInit());
  expect(scripts).toEqual([]);
  setAmazonPayLoggedInCookie(storage, "token");
  await store.dispatch(checkoutInit());
  // The load begun by the call before is still waiting for its signal. This one has to join it
  // instead of appending a second script.
  await store.dispatch(checkoutInit());
  globalThis.onAmazonLoginReady?.();
  await vi.waitFor(() => expect(store.getState().checkout.initializeAmazonPaySuccess).toBe(true));
  // After the success nothing is loaded any more, so there is still one script and one setClientId
  // call.
  await store.dispatch(checkoutInit());
  expect([scripts.length, Login.setClientId.mock.calls]).toEqual([1, [["c"]]]);

  expect(getAmazonPayConfigStorageItem(storage)).toEqual(amazonPayData);
  store.dispatch(logoutAmazonPay());
  // A second logout must neither throw nor send another request while the first is under way.
  store.dispatch(logoutAmazonPay());
  expect([getAmazonPayLoggedInCookie(storage), getAmazonPayConfigStorageItem(storage)]).toEqual([null, null]);
  await vi.waitFor(() => expect(store.getState().checkout.clearExpressSessionData).toBe(true));
  // The first four requests are the four calls of checkoutInit. What follows has to be exactly one
  // clearing, without a body.
  expect(sent.slice(4)).toMatchObject([
    { url: "https://shop.test/payment/express/clearSessionData", body: undefined },
  ]);
  expect(Login.logout).toHaveBeenCalled();
});

it("offers the active modes that the checkout allows, and the wallet to guests", () => {
  const store = configureStore({ config: testConfig({}, ["amazonPay"]) });
  const available = () => getAvailablePaymentModes(store.getState()).map(({ code }) => code);
  // Before any modes are loaded the answer is null, not false.
  expect(isAmazonPayEnabled(store.getState())).toBeNull();

  const paymentModes = ["amazonpay", "b", "off", "a", "other"].map((code) => ({
    code,
    active: code !== "off",
  }));
  store.dispatch({ type: "SHARED_GET_PAYMENTMODES_FOR_DEVICE_TYPE_SUCCESS", data: { paymentModes } });
  const paymentOptions = [{ code: "a" }, { code: "b" }, { code: "off" }];
  store.dispatch({ type: "REQUEST_CHECKOUT_INIT_SUCCESS", data: { paymentOptions } });
  // The order is that of the modes, not of the options, so b comes before a. "off" is allowed but
  // inactive, and "other" is active but not allowed. The wallet is not among the options; a guest
  // gets it all the same, at the end.
  expect(available()).toEqual(["b", "a", "amazonpay"]);

  // With a confirmed session the customer is no longer a guest, and the wallet drops out.
  store.dispatch({ type: "CHECK_SESSION_SUCCESS" });
  expect(available()).toEqual(["b", "a"]);
});
