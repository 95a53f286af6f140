/*
 * Runs the checkout routes against scripted answers of the back end and checks where a customer
 * ends up, which dialog they see, which requests were sent and what is left in store and storage.
 * The first group covers the guard that lets customers into a step or leads them out, the last one
 * the return from a payment, with a single tracking test between them. Answers are often queues:
 * shift hands out the prepared ones first, and the fallback behind ?? serves later requests.
 */
import { markConfirmed } from "@app/actions/checkout/confirmOrder";
import { isOrderOpen, markOrderOpen } from "@app/actions/checkout/payment/openOrder";
import { removeOrderCode, storedOrderCode, storeOrderCode } from "@app/actions/checkout/payment/orderCode";
import { setFormData } from "@app/actions/forms";
import { setToolbarAction } from "@app/actions/toolbar";
import { accepted, dialogShows, lost, openDialog, refused } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { getAmazonPayLoggedInCookie, setAmazonPayLoggedInCookie } from "@app/utils/amazonPayStorage";
import { storage } from "@core/storage/storage";
import { json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { oauth } from "@shared/api/oauth";
import { describe, expect, it, onTestFinished, vi } from "vitest";

describe("the guard of the steps", () => {
  // The field of this error carries the minimum, which the dialog has to name: "at least 10".
  const tooLittle = {
    success: false,
    errorDetails: { errors: [{ code: "minimumValueNotReached", field: "10" }] },
  };

  // An empty cart and too small an order can only be mended in the cart; a plain refusal keeps its
  // own text and leads to the payment step instead.
  it.each([
    ["an empty cart", () => accepted({ miniCart: { code: "1", entries: [] } }), "emptyCart", "/cart"],
    ["too small an order", () => json(tooLittle), "at least 10", "/cart"],
    ["a refusal", () => refused("Closed today"), "Closed today", "/checkout/payment"],
  ])("tells %s and leads away", async (_case, init, text, target) => {
    const checkout = openCheckout("/checkout/address", { answers: { "checkout/init": init } });
    await dialogShows(text);
    await checkout.arrivesAt(target);
  });

  // The summary has two rows because it depends on two requests, and losing either one must end in
  // the same offer to ask again.
  it.each([
    ["/checkout/address", "checkout/init", "[name=street]"],
    ["/checkout/payment", "checkout/init", ".accordion__toggle"],
    ["/checkout/summary", "checkout/init", ".order-summary"],
    ["/checkout/summary", "checkout/summary", ".order-summary"],
  ])("lets customers stay at %s and ask again when nobody answers %s", async (address, path, content) => {
    // Only the first request is lost. The queue is empty after that, so the press on the button
    // gets the sample content. The cart request stays lost throughout, which must not keep the
    // step from recovering.
    const answers = [lost];
    const { find, press, history } = openCheckout(address, {
      answers: { [path]: () => (answers.shift() ?? (() => accepted(sampleContent)))(), "cart/content": lost },
    });
    await expect.poll(() => find(".checkout-note[role=alert] .btn")).not.toBeNull();
    // The failure is told inside the page alone: same address, no dialog, and nothing of the step
    // itself yet.
    expect([history.location.pathname, openDialog(), find(content)]).toEqual([address, null, null]);
    press(".checkout-note[role=alert] .btn");
    await expect.poll(() => find(content)).not.toBeNull();
    expect([history.location.pathname, find(".checkout-note[role=alert]")]).toEqual([address, null]);
  });

  it("keeps the checkout from step to step, and clears it with the wallet when it is left", async () => {
    const { history, store, sent, loaded } = openCheckout("/checkout/address");
    await loaded();
    update(() => history.push("/checkout/payment"));
    await loaded();
    // A single cart request after two steps shows that moving between them neither loads the cart
    // again nor clears the session of the wallet.
    expect([sent("cart/content").length, sent("payment/express/clearSessionData").length]).toEqual([1, 0]);

    // Set only now, so that its absence at the end proves that leaving the checkout has removed
    // it.
    setAmazonPayLoggedInCookie(storage, "token");
    update(() => history.push("/cart"));
    await expect.poll(() => sent("payment/express/clearSessionData")).toHaveLength(1);
    expect(store.getState().checkout.checkoutContent).toEqual({});
    expect(store.getState().toolbar.toolbarConfig.type).toBe("default");
    expect(getAmazonPayLoggedInCookie(storage)).toBeNull();
  });

  it("leaves the header to a next screen that has chosen its own", async () => {
    const { history, store, loaded } = openCheckout("/checkout/address");
    await loaded();
    // The listener picks the header during the navigation itself, so a reset to the default by the
    // checkout on its way out would overwrite it.
    history.listen(() => store.dispatch(setToolbarAction({ type: "error" })));
    update(() => history.push("/error/500"));
    // Waits until the checkout has cleared its content, or the header would be compared before a
    // late reset could show.
    await expect.poll(() => store.getState().checkout.checkoutContent).toEqual({});
    expect(store.getState().toolbar.toolbarConfig.type).toBe("error");
  });

  // The refusal speaks of a field, but the session check then finds nobody logged in, and that is
  // the reason the customer has to hear.
  it("leads to the login, and says why, when a step is refused because the session has ended", async () => {
    const { loaded, press, arrivesAt } = openCheckout("/checkout/address", {
      loggedIn: true,
      answers: {
        "checkout/data": () => refused("Please fill in this field"),
        "account/checksession": () => accepted({ loggedIn: false }),
      },
    });
    await loaded();
    press("#nextStep");
    await arrivesAt("/checkout/login");
    await dialogShows("notification.logout.message");
  });

  // Both rows start with the same empty cart and a remembered customer; only the answer of the
  // session check decides between the login and the cart.
  it.each([
    ["ended", false, "/checkout/login", "notification.logout.message"],
    ["not ended", true, "/cart", "error.message.emptyCart"],
  ])(
    "explains an empty cart after a reload to a customer whose session has %s",
    async (_case, loggedIn, target, text) => {
      const { oAuthStorageHandler } = oauth(testConfig());
      oAuthStorageHandler.setTokenOwner("mia@example.org");
      // The token owner lives in storage that outlasts the test, so it is removed again, or later
      // tests would start with a known customer.
      onTestFinished(() => oAuthStorageHandler.removeTokenOwner());
      const contents = [{ miniCart: { code: "1", entries: [] } }];
      const { arrivesAt } = openCheckout("/checkout/address", {
        answers: {
          "checkout/init": () => accepted(contents.shift() ?? sampleContent),
          "account/checksession": () => accepted({ loggedIn }),
        },
      });
      await arrivesAt(target);
      await dialogShows(text);
    },
  );

  it("calls no customer's cart empty while nobody tells whether their session has ended", async () => {
    const { oAuthStorageHandler } = oauth(testConfig());
    oAuthStorageHandler.setTokenOwner("mia@example.org");
    onTestFinished(() => oAuthStorageHandler.removeTokenOwner());
    const noCart = { miniCart: { code: "1", entries: [] } };
    // Two empty carts, as the first load and the retry both have to find one.
    const contents = [noCart, noCart];
    // The first check is lost and the second says that the session has ended, so only the retry
    // can give a reason.
    const checks = [lost];
    const { find, press, history, arrivesAt } = openCheckout("/checkout/address", {
      answers: {
        "checkout/init": () => accepted(contents.shift() ?? sampleContent),
        "account/checksession": () => (checks.shift() ?? (() => accepted({ loggedIn: false })))(),
      },
    });
    await expect.poll(() => find(".checkout-note[role=alert] .btn")).not.toBeNull();
    // Neither reason is known yet, so the customer stays where they are, without a dialog that
    // might be wrong.
    expect([history.location.pathname, openDialog()]).toEqual(["/checkout/address", null]);
    press(".checkout-note[role=alert] .btn");
    await arrivesAt("/checkout/login");
    await dialogShows("notification.logout.message");
  });

  it("leads out of a step that is refused because another tab has ordered the cart, and the comment with it", async () => {
    // The first cart request gets a basket without entries, later ones an answer without any
    // basket. The built response sits in a queue because its body can be read only once.
    const baskets = [accepted({ code: "1", entries: [] })];
    const { store, loaded, press, arrivesAt } = openCheckout("/checkout/payment", {
      content: { selectedPaymentOptionCode: "bank" },
      answers: {
        "checkout/data": () => refused("No cart"),
        "cart/content": () => baskets.shift() ?? accepted({}),
      },
    });
    update(() => store.dispatch(setFormData("loggedInAddress", { comment: "A gift" })));
    await loaded();
    await expect.poll(() => document.querySelector("#nextStep")).not.toBeNull();
    press("#nextStep");
    await arrivesAt("/cart");
    // The comment belonged to the cart that has been ordered, so it must not turn up in the next
    // order.
    expect(store.getState().forms.loggedInAddress?.comment).toBe("");
  });

  it("says nothing to a customer who has left before the failure", async () => {
    const { history, loaded } = openCheckout("/checkout/address", { answers: { "checkout/init": lost } });
    // Leaves before the lost answer is dealt with; loaded then waits for it, so a late dialog or
    // redirect would be noticed.
    update(() => history.push("/wishlist"));
    await loaded();
    expect([history.location.pathname, openDialog()]).toEqual(["/wishlist", null]);
  });
});

it("reports the login step that a customer skips as a view of its own, and not of the next step", async () => {
  const viewed: string[] = [];
  // Notes the address at the moment of each view, which shows whether the login was counted before
  // the redirect. history is declared further down, so this must not be called before openCheckout
  // has returned.
  const push = (entry: unknown) => entry !== "submit" && viewed.push(history.location.pathname);
  vi.stubGlobal("edWrapper", []);
  vi.stubGlobal("_trackgate", { push });
  globalThis.vokCore.isReady = true;
  // Starts outside the checkout, so that the login step is reached by a navigation of its own.
  const { history, arrivesAt } = openCheckout("/", { features: ["tracking"], loggedIn: true });
  update(() => history.push("/checkout/login"));
  await arrivesAt("/checkout/address");
  expect(viewed).toEqual(["/checkout/login", "/checkout/address"]);
});

describe("the return from a payment", () => {
  // A paid order without errors is the normal case; tests override single fields through comeBack.
  // The mail address returns as the user id in the registration test.
  const order = {
    code: "4711",
    paymentStatus: "PAID",
    orderStatus: "CREATED",
    paymentAddress: sampleAddress({ email: "a@b.at" }),
  };

  // Puts the shop in the state of a customer whom the payment provider sends back. The order must
  // be marked and its number stored before the shop opens, because the close page reads them. The
  // given answers are spread last, so a test can replace the status request itself.
  function comeBack(fields = {}, answers = {}) {
    markOrderOpen();
    storeOrderCode("4711");
    const status = () => accepted({ order: { ...order, ...fields } });
    return openCheckout("/checkout/close", { answers: { "payment/status": status, ...answers } });
  }

  // An order in state ERROR still gets its page with the number, but its cart must survive, hence
  // no cleanup.
  it.each([
    ["CREATED", 1],
    ["ERROR", 0],
  ])(
    "empties the cart of an order that is %s %i times, however often its page is shown",
    async (orderStatus, times) => {
      const { history, sent, find } = comeBack({ orderStatus });
      await expect.poll(() => find(".ordernumber")?.textContent).toBe("4711");
      // The number is stored as text and sent as a number. It is gone from storage once the status
      // has been answered.
      expect([sent("payment/status"), storedOrderCode()]).toEqual([[{ orderCode: 4711 }], null]);

      update(() => history.push("/"));
      // In another tab.
      markConfirmed("4712");
      // The page of 4711 is shown a second time while 4712 is the latest confirmed order. The
      // count below must not grow: 1 stays 1 and 0 stays 0.
      update(() => history.back());
      expect(find(".ordernumber")).not.toBeNull();
      expect(sent("cart/cleanup")).toHaveLength(times);
    },
  );

  // Without the wallet the customer can choose another payment at once; with it they go back to
  // the cart and its cookie is dropped. The cart is kept in both cases.
  it.each([
    [false, "/checkout/payment"],
    [true, "/cart"],
  ])("leads back from an unpaid order (wallet: %s)", async (hasWallet, target) => {
    if (hasWallet) setAmazonPayLoggedInCookie(storage, "token");
    const checkout = comeBack({ paymentStatus: "NOTPAID" });
    await dialogShows("error.message.paymentFailed");
    await checkout.arrivesAt(target);
    expect([checkout.sent("cart/cleanup"), getAmazonPayLoggedInCookie(storage)]).toEqual([[], null]);
  });

  it("asks about the order of its own tab, and not about one that another tab has started since", async () => {
    storeOrderCode("4711");
    // Writes past storeOrderCode, as another tab would. The request must still ask for 4711, the
    // number this tab has stored itself.
    storage.default("session").set("orderCode", "4712");
    const { sent, arrivesAt } = openCheckout("/checkout/close", {
      answers: { "payment/status": () => accepted({ order }) },
    });
    await arrivesAt("/checkout/thankyou");
    expect(sent("payment/status")).toEqual([{ orderCode: 4711 }]);
  });

  it("keeps the order's number for a reload until the back end has answered", async () => {
    // A placeholder until the promise is built, whose executor runs at once and puts the real
    // resolver here. The test can then hold the status back for as long as it needs.
    let resolve = (_answer: Response) => {};
    const promise = new Promise<Response>((answer) => {
      resolve = answer;
    });
    const { sent, arrivesAt } = comeBack({}, { "payment/status": () => promise });
    await expect.poll(() => sent("payment/status")).toHaveLength(1);
    // A reload at this moment would still find the number, and could ask again.
    expect(storedOrderCode()).toBe(4711);
    resolve(accepted({ order }));
    await arrivesAt("/checkout/thankyou");
    // With the answer, both the number and the mark of an open order go.
    expect([storedOrderCode(), isOrderOpen()]).toEqual([null, false]);
  });

  it("thanks only when the session check has ended, which might take the order away from the next page", async () => {
    const { store, history, arrivesAt } = comeBack();
    // Starts a session check by hand that stays open until the test ends it.
    update(() => store.dispatch({ type: "CHECK_SESSION" }));
    await expect.poll(() => store.getState().checkout.order.code).toBe("4711");
    // The order is already in the store, so only the running check holds the customer back here.
    expect(history.location.pathname).toBe("/checkout/close");
    // A failed check is enough: what counts is that it has ended, not how.
    update(() => store.dispatch({ type: "CHECK_SESSION_FAILURE" }));
    await arrivesAt("/checkout/thankyou");
  });

  // A page of HTML arrives as a successful response but tells nothing about the order, so it has
  // to be treated like a lost answer.
  it.each([
    ["is lost", lost],
    ["is another site's page", () => new Response("<h1>Welcome</h1>")],
  ])("points to the mail when the status %s, and asks again", async (_case, status) => {
    const answers = [status];
    const { find, press, history, arrivesAt } = comeBack(
      {},
      { "payment/status": () => (answers.shift() ?? (() => accepted({ order })))() },
    );
    await dialogShows("Postfach");
    // Number and mark both stay, because the retry below needs to ask about the same order.
    expect([history.location.pathname, storedOrderCode(), isOrderOpen()]).toEqual([
      "/checkout/close",
      4711,
      true,
    ]);
    await expect.poll(() => find("[role=alert] .btn")).not.toBeNull();
    press("[role=alert] .btn");
    await arrivesAt("/checkout/thankyou");
  });

  // An answer without an order leaves the number in place, while a refusal counts as an answer and
  // removes it. In both cases the dialog points to the mail instead of just calling the cart
  // empty.
  it.each([
    ["holds no order", () => accepted({}), 4711],
    ["is a refusal, as after a session that has ended", () => refused("No such order"), null],
  ])("explains the empty cart after a status that %s", async (_case, status, keptCode) => {
    const init = () => accepted({ miniCart: { code: "1", entries: [] } });
    await comeBack({}, { "payment/status": status, "checkout/init": init }).arrivesAt("/cart");
    await dialogShows("Postfach");
    expect(storedOrderCode()).toBe(keptCode);
  });

  it("offers of an order only its billing address for the next one", async () => {
    const { find, history, store } = comeBack({ code: "4713" });
    // Mixes what may be offered again, the town of the billing address, with what belonged to this
    // order alone: the comment and the separate delivery address.
    const typed = { town: "Wels", comment: "A gift", deliveryAddress: true, deliverytown: "Linz" };
    update(() => store.dispatch(setFormData("checkoutanonymousaddress", typed)));
    // Fills the checkout content by hand, so that there is something for the order's page to
    // clear.
    store.dispatch({ type: "REQUEST_CHECKOUT_INIT_SUCCESS", data: { comment: "A gift" } });
    await expect.poll(() => find(".ordernumber")).not.toBeNull();
    expect(store.getState().checkout.checkoutContent).toEqual({});
    update(() => history.push("/checkout/address"));
    await expect.poll(() => find("[name=town]")?.value).toBe("Wels");
    expect(find("[name=comment]")?.value).toBe("");
    // The field is missing altogether, not just empty: the choice of a separate delivery address
    // has been reset too.
    expect(find("[name=deliverytown]")).toBeNull();
  });

  it("forgets the comment of an order of whose end a customer has not heard before they go on shopping", async () => {
    const { find, history, store } = comeBack({}, { "payment/status": lost });
    update(() => store.dispatch(setFormData("checkoutanonymousaddress", { comment: "A gift" })));
    await expect.poll(() => find("[role=alert] .btn")).not.toBeNull();
    // The status never arrives, so leaving is the last chance to drop the comment.
    update(() => history.push("/cart"));
    expect(store.getState().forms.checkoutanonymousaddress?.comment).toBe("");
  });

  it("leads the phone app here for one order only, also when an outage has led it past the summary", async () => {
    // Sets the flag that would lead from the summary to the close page. Here the customer comes
    // back without passing the summary, so the return itself has to use it up.
    storage.default("session").set("redirectToClose", "yes");
    const { find, history, arrivesAt } = comeBack();
    await arrivesAt("/checkout/thankyou");
    update(() => history.push("/checkout/summary"));
    // The summary of the next order shows its content, which it could not if the flag still led
    // away.
    await expect.poll(() => find(".order-summary")).not.toBeNull();
  });

  it("leaves the cart alone when an order comes back again after a new start of the shop", async () => {
    // Marked before the shop opens, as an earlier run would have left it. The page of the order
    // still appears, only the cleanup is left out.
    markConfirmed("4711");
    const { find, sent } = comeBack();
    await expect.poll(() => find(".ordernumber")?.textContent).toBe("4711");
    expect(sent("cart/cleanup")).toEqual([]);
  });

  it("thanks again when the provider's page sends a customer back once more, but not for an earlier order", async () => {
    const { history, sent, arrivesAt } = comeBack();
    await arrivesAt("/checkout/thankyou");
    // The stored number has been removed by now, yet the second request below asks for 4711 again:
    // the answered order is still remembered.
    update(() => history.push("/checkout/close"));
    await arrivesAt("/checkout/thankyou");
    // Storing a newer number and removing it again ends the memory of 4711. The third request
    // therefore carries null and cannot bring the earlier order back.
    storeOrderCode("4712");
    removeOrderCode();
    update(() => history.push("/checkout/close"));
    await expect.poll(() => sent("payment/status")).toHaveLength(3);
    expect(sent("payment/status").map(({ orderCode }) => orderCode)).toEqual([4711, 4711, null]);
  });

  // Opened directly, the page has no order to show: it leads to the start and leaves the cart
  // untouched.
  it("thanks nobody without an order", async () => {
    const checkout = openCheckout("/checkout/thankyou");
    await checkout.arrivesAt("/");
    expect(checkout.sent("cart/cleanup")).toEqual([]);
  });

  // The form stays only after a lost answer, when the same data can be sent again; a taken address
  // and a success both remove it.
  it.each([
    ["is lost", lost, "error.message.default", true],
    ["finds the address taken", () => refused("Taken", "userid"), "Taken", false],
    ["succeeds", () => accepted({}), "registration.success.message", false],
  ])("tells a registration that %s", async (_case, answer, text, keepsForm) => {
    const { find, press, sent } = comeBack({}, { "account/registrationbyorder": answer });
    await expect.poll(() => find("[name=password]")).not.toBeNull();
    fill(find("[name=password]"), "long-enough");
    fill(find("[name=passwordConfirmation]"), "long-enough");
    press("[name=acceptTerms]");
    press(".checkout-registration .btn");
    // The second press comes while the first request is under way. The list of sent requests below
    // must still hold exactly one.
    press(".checkout-registration .btn");

    await dialogShows(text);
    await expect.poll(() => Boolean(find(".checkout-registration"))).toBe(keepsForm);
    // The user id is not typed anywhere: it comes from the payment address of the order.
    expect(sent("account/registrationbyorder")).toEqual([{ userid: "a@b.at", password: "long-enough" }]);
  });
});
