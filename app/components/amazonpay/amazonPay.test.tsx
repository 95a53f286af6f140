/*
 * Walks the checkout with a faked provider. Its script sets the global objects, and its widgets
 * only record their options, so a test plays the provider by calling the recorded callbacks. The
 * back end is a table of answers by address; the tests look at what was sent, which dialog shows,
 * where the customer lands and which cookies and marks remain. The address step begins with a
 * token in the fragment, while the payment step and the summary begin with the login cookie
 * already set.
 */
import { accepted, dialogShows, lost, openDialog, refused } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { answerScripts, watchLocation } from "@app/testing/paymentProviders";
import { heldBack } from "@app/testing/productShop";
import { resetAmazonPaySession } from "@app/utils/amazonPayKeys";
import {
  getAmazonPayLoggedInCookie,
  getInvalidAmazonPaymentOptionStorageItem,
  isOptileSessionInitialized,
  setAmazonPayLoggedInCookie,
  setInvalidAmazonPaymentOptionStorageItem,
  setOptileSessionInitialized,
} from "@app/utils/amazonPayStorage";
import { createAccessTokenCookie } from "@app/utils/amazonPayToken";
import type { OrderReference, WidgetOptions } from "@core/checkout/amazonWidgets";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { storage } from "@core/storage/storage";
import { json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";

const SESSION = "paymentsession/OPTILE_EXPRESS";
const BUY = "[data-tracking-scope=buy]";

type Options = WidgetOptions & {
  authorization(): void;
  onReady(reference: OrderReference): void;
  onPaymentSelect(): void;
};

const amazonPayData = {
  scriptSource: "https://wallet.test/w.js",
  clientId: "c",
  merchantId: "m",
  button: { scope: "all" },
};

// The tests share one storage, so the session that an earlier one has left there goes first.
beforeEach(() => resetAmazonPaySession(storage));

/** A step with a provider whose widgets only keep what they are given. */
function openStep(address: string, answers = {}, content: CheckoutContent = {}, script?: "lost") {
  // In the order in which buttons were drawn and widgets bound; a test talks to the newest.
  const given: Options[] = [];
  const authorize = vi.fn();
  class Widget {
    constructor(readonly options: Options) {}
    /**
     * Records on bind and not on construction, so a widget that is created but never bound is
     * never found.
     */
    bind = () => given.push(this.options);
  }
  // Both globals are set before onAmazonLoginReady is called, because whoever waits for that call
  // may use them at once. Given "lost" instead of the function, the script never sets them.
  answerScripts(
    script ??
      (() => {
        vi.stubGlobal("amazon", { Login: { authorize } });
        vi.stubGlobal("OffAmazonPayments", {
          Button: (_id: string, _merchant: string, options: Options) => given.push(options),
          Widgets: { Wallet: Widget, AddressBook: Widget },
        });
        globalThis.onAmazonLoginReady?.();
      }),
  );
  const checkout = openCheckout(address, {
    modes: [{ code: "amazonpay" }],
    features: ["amazonPay"],
    content: { amazonPayData, ...content },
    answers: {
      // A test's own answers follow these defaults and replace them under the same address.
      [SESSION]: () => accepted(),
      "account/checksession": () => accepted({ loggedIn: false }),
      ...answers,
    },
  });
  // Waits until something has been recorded and then gives the options that are newest at that
  // moment.
  return { ...checkout, authorize, widget: () => vi.waitUntil(() => given.at(-1)) };
}

const errorOf = (code: string) => ({ getErrorCode: () => code, getErrorMessage: () => `because of ${code}` });

/**
 * Codes and messages travel apart: the codes as data, the errors in their own list. With an empty
 * object for the codes, the messages are all there is to go by.
 */
const failure = (codes: object, ...errors: object[]) =>
  json({ success: false, data: codes, errorDetails: { errors } });

// In the first row the value ends at the semicolon, %7C becomes a bar and the plus a space, which
// gives "Atza|a b". The other rows keep nothing: a prefix in lower case, an escape that is no
// complete UTF-8 character, and a parameter whose name merely ends in access_token.
it.each([
  ["#access_token=Atza%7Ca+b;c&type=bearer", "Atza|a b"],
  ["#access_token=atza1", null],
  ["#access_token=Atza%E0", null],
  ["#my_access_token=Atza1", null],
])("keeps of %s the token %s", (fragment, token) => {
  expect(createAccessTokenCookie(storage, fragment)).toBe(token);
  // A token once kept is not replaced by a later one. Where the first was turned down, nothing is
  // kept and "Atza2" gets its place.
  expect(createAccessTokenCookie(storage, "#access_token=Atza2")).toBe(token ?? "Atza2");
});

it("sends the token's cookie over https only, and not along with other sites' requests", () => {
  watchLocation();
  Object.assign(location, { protocol: "https:" });
  // The setter is watched because reading document.cookie gives back names and values only, never
  // attributes such as Secure.
  const write = vi.spyOn(document, "cookie", "set");
  createAccessTokenCookie(storage, "#access_token=Atza1");
  expect(write).toHaveBeenCalledWith("amazon_Login_accessToken=Atza1;path=/;Secure;SameSite=Lax");
});

it("begins a login without the marks of an earlier one", async () => {
  // Both marks are set beforehand, so the two false values at the end show that the login has
  // removed them.
  setOptileSessionInitialized(storage);
  setInvalidAmazonPaymentOptionStorageItem(storage);
  const { widget, authorize } = openStep("/checkout/login");
  (await widget()).authorization();
  expect(authorize.mock.calls).toEqual([
    [{ scope: "all", popup: false }, `${location.origin}/checkout/address`],
  ]);
  expect([isOptileSessionInitialized(storage), getInvalidAmazonPaymentOptionStorageItem(storage)]).toEqual([
    false,
    false,
  ]);
});

describe("the address step", () => {
  const RETURN = "/checkout/address#access_token=Atza%7C1";
  const reference = { getAmazonOrderReferenceId: () => "S02" };

  it("opens the session once, and posts the additions only when the address book is ready", async () => {
    const { widget, press, sent, arrivesAt, store } = openStep(
      RETURN,
      {},
      {
        step: "payment",
        anonymousAddress: {},
        amazonAddress: { deliveryAddressesForm: { gender: "FEMALE" } },
      },
    );
    const { onReady } = await widget();
    // A press before the address book has reported must not begin a post, so the loading flag
    // stays false.
    press("#nextStep");
    expect(store.getState().checkout.requestCheckoutDataLoading).toBe(false);

    update(() => onReady(reference));
    await expect.poll(() => isOptileSessionInitialized(storage)).toBe(true);
    // The address book may report more than once. The second report must not open the session
    // again: only one body with a provider code is expected below.
    update(() => onReady(reference));
    press("#nextStep");
    await arrivesAt("/checkout/payment");

    // Decoded, this token would read "Atza|1"; the back end is sent its bar as %7C.
    const parameters = [
      { name: "access_token", value: "Atza%7C1" },
      { name: "amazonOrderReferenceId", value: "S02" },
    ];
    // The undefined entry is a later request to the same address, one without a body.
    expect(sent(SESSION)).toEqual([{ providerCode: "AMAZONPAY", parameters }, undefined]);
    // Only the delivery form came with a gender, yet both forms are posted with it, and the fields
    // without a value go out as empty strings.
    const base = { gender: "FEMALE", floor: "", lift: "", tarifcardNr: "", company: "" };
    const [posted] = sent("checkout/data");
    expect(posted).toMatchObject({ step: "address", selectedPaymentOptionCode: "amazonpay" });
    // toMatchObject overlooks additional properties, so the absence of this one needs a check of
    // its own.
    expect(posted).not.toHaveProperty("anonymousAddress");
    expect(posted.amazonAddress).toEqual({
      deliveryDifferent: "",
      deliveryAddressesForm: base,
      paymentAddressesForm: base,
    });
  });

  it.each([
    ["accepted", () => accepted(), ""],
    ["lost", lost, "#access_token=Atza%7C1"],
  ])("leaves the token in the address only for a post that has failed (%s)", async (_case, post, hash) => {
    // The expectations read location.hash, so the token has to stand in the window's own address
    // too.
    window.history.replaceState(null, "", RETURN);
    // The window outlives the test, and the token would otherwise still be in its address for the
    // next one.
    onTestFinished(() => window.history.replaceState(null, "", "/"));
    const { widget, sent, store } = openStep(RETURN, { [SESSION]: post });
    const { onReady } = await widget();
    expect(location.hash).toContain("Atza");

    update(() => onReady(reference));
    // In the lost row the expected fragment is the one the test began with. Waiting until the post
    // has been sent and is no longer loading makes sure that the fragment is compared after the
    // answer and not before it.
    await vi.waitUntil(() => sent(SESSION).length > 0 && !store.getState().checkout.postOptileExpressLoading);
    await expect.poll(() => location.hash).toBe(hash);
  });

  // On its own this code does not hold the customer back, for the card is chosen in the next step.
  // With a second error beside it, that one is told and the customer stays.
  const noCard = { code: "optile.read.error.optileconstraintpaymentmethodnotallowed", message: "No card" };

  it.each([
    ["no card is chosen yet", () => failure({}, noCard), ""],
    ["more is wrong", () => failure({}, noCard, { message: "No address" }), "No address"],
    ["the connection is lost", lost, "error.message.default"],
  ])("goes on from a fixed address or stays when %s", async (_case, read, text) => {
    // With this mark the address book comes in "Read" mode and the step draws no form. The answer
    // for the session then decides whether the press leads on to the payment.
    setInvalidAmazonPaymentOptionStorageItem(storage);
    const { widget, find, press, arrivesAt, sent } = openStep(
      RETURN,
      { [SESSION]: read },
      { step: "payment" },
    );
    expect([(await widget()).displayMode, find("form")]).toEqual(["Read", null]);
    press("#nextStep");
    if (text) await dialogShows(text);
    await arrivesAt(text ? "/checkout/address" : "/checkout/payment");
    expect(sent("checkout/data")).toMatchObject([{ step: "address" }]);
  });

  const refusedSession = () => refused("error.message.default");
  // Each listed answer serves one request, and accepted() serves those after the list has run out.
  // In the first row the second post succeeds; in the second row both posts are refused and the
  // customer still gets on.
  it.each<[string, ...(() => Response | Promise<Response>)[]]>([
    ["opens the session with the next press when nobody has answered", lost],
    ["goes on without a session that is refused again", refusedSession, refusedSession],
  ])("%s", async (_case, ...answers) => {
    const { widget, press, sent, arrivesAt } = openStep(
      RETURN,
      { [SESSION]: () => (answers.shift() ?? accepted)() },
      { amazonAddress: { deliveryAddressesForm: { gender: "FEMALE" } } },
    );
    const { onReady } = await widget();
    update(() => onReady(reference));
    await dialogShows("error.message.default");
    press("#nextStep");
    await arrivesAt("/checkout/payment");
    // The same three requests in both rows: the post on ready, the post on the press, and one
    // without a body.
    expect(sent(SESSION).map((body) => body?.providerCode)).toEqual(["AMAZONPAY", "AMAZONPAY", undefined]);
  });

  it("posts no additions while nobody answers for the session", async () => {
    const { widget, press, sent } = openStep(
      RETURN,
      { [SESSION]: lost },
      { amazonAddress: { deliveryAddressesForm: { gender: "FEMALE" } } },
    );
    const { onReady } = await widget();
    update(() => onReady(reference));
    await dialogShows("error.message.default");
    // The report of the address book has already sent one request, so the two presses bring the
    // number to 2 and then 3. Unlike a refusal that is repeated, a lost connection never lets the
    // customer go on.
    for (const count of [2, 3]) {
      press("#nextStep");
      await expect.poll(() => sent(SESSION)).toHaveLength(count);
    }
    expect(sent("checkout/data")).toEqual([]);
  });

  it("posts the additions of a quick customer once the back end knows of their login", async () => {
    // This mark stands for what the back end knows: the additions are refused until the shop has
    // noted the session as opened.
    const isKnown = () => isOptileSessionInitialized(storage);
    const { widget, press, arrivesAt } = openStep(
      RETURN,
      {
        [SESSION]: () => new Promise((resolve) => setTimeout(() => resolve(accepted()), 100)),
        "checkout/data": () => (isKnown() ? accepted() : refused("Your login has ended")),
      },
      { amazonAddress: { deliveryAddressesForm: { gender: "FEMALE" } } },
    );
    const { onReady } = await widget();
    update(() => onReady(reference));
    // The press comes at once, while the session's answer takes 100 ms. Additions sent without
    // waiting for it would be refused, and the payment step would not be reached.
    press("#nextStep");
    await arrivesAt("/checkout/payment");
  });

  it("leaves a way out when the script is lost", async () => {
    const { find, press, arrivesAt } = openStep(RETURN, {}, {}, "lost");
    await expect.poll(() => find(".amazonpay-placeholder .checkout-note")).not.toBeNull();
    press(".amazonpay-btn--logout");
    await arrivesAt("/cart");
  });
});

describe("the payment step", () => {
  // Vitest takes a function returned from here for a clean-up, so void drops whatever the setter
  // returns.
  beforeEach(() => void setAmazonPayLoggedInCookie(storage, "Atza1"));

  it("waits for a choice in the wallet, and stays when the back end can't read it", async () => {
    const { widget, find, press, history } = openStep("/checkout/payment", {
      [SESSION]: () => refused("Unread"),
    });
    const { onPaymentSelect } = await widget();
    expect(find("#nextStep")?.disabled).toBe(true);
    update(onPaymentSelect);
    press("#nextStep");
    await dialogShows("Unread");
    expect(history.location.pathname).toBe("/checkout/payment");
  });

  it("ends an expired login", async () => {
    const { widget, arrivesAt } = openStep("/checkout/payment");
    const { onError } = await widget();
    // This code passes without a dialog and without ending the login. It has to come first, since
    // the dialog of the expired session would make the check for null meaningless.
    update(() => onError(errorOf("ITP")));
    expect(openDialog()).toBeNull();
    update(() => onError(errorOf("BuyerSessionExpired")));
    await dialogShows("because of BuyerSessionExpired");
    await arrivesAt("/cart");
    expect(getAmazonPayLoggedInCookie(storage)).toBeNull();
  });
});

describe("the summary", () => {
  async function orderTwice(answers: object) {
    setAmazonPayLoggedInCookie(storage, "Atza1");
    const step = openStep("/checkout/summary", answers, { selectedPaymentOptionCode: "amazonpay" });
    await expect.poll(() => step.find(".amazonpay .order-summary")).not.toBeNull();
    await step.loaded();
    // The terms are accepted before the order, and the order is pressed twice in a row, so the
    // tests built on this also cover an impatient customer.
    for (const control of ["#agb", BUY, BUY]) step.press(control);
    return step;
  }

  // The first address has a query already, so the way back is joined to it with an ampersand, as
  // the close page in base64. The second brings a redirectUrl of its own and is left as it is.
  it.each([
    [
      "https://wallet.test/pay?a=1",
      `https://wallet.test/pay?a=1&redirectUrl=${btoa("https://shop.test/checkout/close")}`,
    ],
    ["https://wallet.test/pay?redirectUrl=own", "https://wallet.test/pay?redirectUrl=own"],
  ])("starts one payment and leads to %s with a way back", async (redirectUrl, target) => {
    const assign = watchLocation();
    const { sent } = await orderTwice({
      "payment/start": () => accepted({ orderCode: "4711", redirectUrl }),
    });
    // One inner list means one call: the browser is sent away once, although the order was pressed
    // twice.
    await expect.poll(() => assign.mock.calls).toEqual([[target]]);
    expect(sent("payment/start")).toHaveLength(1);
  });

  const otherNetwork = { interactionCode: "TRY_OTHER_NETWORK" };

  // The first row alone leads back to the wallet. The second and third share an interaction code,
  // and the return code makes the difference in what is told. The last two were accepted by the
  // back end and still count as failed: one has no order code, the other a target that is no web
  // address.
  it.each([
    ["InvalidPaymentOption", () => failure({ interactionCode: "TRY_OTHER_ACCOUNT" }), "/checkout/payment"],
    ["AmountChanged", () => failure({ ...otherNetwork, returnCode: "TRANSACTION_EXCEEDS_LIMIT" }), "/cart"],
    ["Refused", () => failure(otherNetwork, { message: "Refused" }), "/cart"],
    ["paymentFailedRetry", () => accepted({ redirectUrl: "https://wallet.test/" }), "/cart"],
    ["paymentFailedRetry", () => accepted({ orderCode: "4711", redirectUrl: "javascript:steal()" }), "/cart"],
  ])("tells %s, and keeps the login only for another card", async (text, start, target) => {
    const { arrivesAt } = await orderTwice({ "payment/start": start });
    await dialogShows(text);
    await arrivesAt(target);
    // Cookie and mark go together here: where the login stays, the chosen card is marked as
    // invalid; where it ends, neither is left.
    const staysLoggedIn = target !== "/cart";
    expect(getInvalidAmazonPaymentOptionStorageItem(storage)).toBe(staysLoggedIn);
    expect(getAmazonPayLoggedInCookie(storage) !== null).toBe(staysLoggedIn);
  });

  it.each([
    ["a click", {}],
    ["one that asks for another tab", { ctrlKey: true }],
  ])("opens the terms over the order by %s, for leaving it would end the login", async (_case, keys) => {
    setAmazonPayLoggedInCookie(storage, "Atza1");
    const { find, press, history, loaded } = openStep(
      "/checkout/summary",
      { "cms/page/agb": () => accepted({ code: "agb", title: "Terms" }) },
      { selectedPaymentOptionCode: "amazonpay" },
    );
    await loaded();
    press("#agb");
    // The event has to be cancelable, or a handler could not keep the browser from following the
    // link.
    const click = new MouseEvent("click", { bubbles: true, cancelable: true, ...keys });
    update(() => void find("label[for=agb] a")?.dispatchEvent(click));
    await dialogShows("Terms");
    // The link lies inside the label of the checkbox. The box was ticked before, and the click on
    // the link must not take the tick away.
    expect([history.location.pathname, find("#agb")?.checked]).toEqual(["/checkout/summary", true]);
    expect(getAmazonPayLoggedInCookie(storage)).not.toBeNull();
  });

  it.each([
    ["orders what has stayed the same", {}, 1, undefined],
    ["tells of another order", { comment: "Ring twice" }, 0, "cart.changed.text"],
  ])("%s while the customer was away from a slow session", async (_case, change, starts, text) => {
    // Holding this answer keeps the order waiting until the summary has been read anew. Answered
    // at once, the payment could start before the change is known.
    const read = heldBack(() => accepted());
    let summary = sampleContent;
    const { sent } = await orderTwice({
      [SESSION]: read,
      "checkout/summary": () => accepted(summary),
      "payment/start": () => accepted({ orderCode: "4711", redirectUrl: "https://wallet.test/pay" }),
    });
    await expect.poll(() => sent(SESSION).length).toBeGreaterThan(0);
    summary = { ...sampleContent, ...change };
    // Coming back to the tab makes the shop read the summary a second time. The session is
    // released only after that request is out.
    update(() => void document.dispatchEvent(new Event("visibilitychange")));
    await expect.poll(() => sent("checkout/summary")).toHaveLength(2);
    read.release();
    if (text) await dialogShows(text);
    // In the second row the number is 0 from the start, so the dialog is awaited before it is
    // compared.
    await expect.poll(() => sent("payment/start")).toHaveLength(starts);
  });

  it("keeps customers in the checkout, and logged in, when nobody answers their order", async () => {
    const { arrivesAt } = await orderTwice({ "payment/start": lost });
    await dialogShows("Postfach");
    await arrivesAt("/checkout/payment");
    // A lost answer differs from a refused payment: the cookie keeps its token and the customer
    // goes to the payment step instead of the cart.
    expect(getAmazonPayLoggedInCookie(storage)).toBe("Atza1");
  });

  it.each([
    ["is refused, which ends it", () => refused("Unread"), "Unread", null],
    ["nobody answers for", lost, "error.message.default", "Atza1"],
  ])("starts nothing by a session that %s", async (_case, answer, text, token) => {
    const { sent } = await orderTwice({ [SESSION]: answer });
    await dialogShows(text);
    // Neither row may reach the start of the payment. The refusal removes the cookie, while the
    // lost connection leaves it as it was.
    expect([sent("payment/start"), getAmazonPayLoggedInCookie(storage)]).toEqual([[], token]);
  });
});
