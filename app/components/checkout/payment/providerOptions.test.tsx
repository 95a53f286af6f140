/*
 * Runs the payment step against prepared answers and checks what each way to pay sends, to whom,
 * and when the customer reaches the summary. openStep opens the step with one mode that counts as
 * chosen earlier, next to a plain "ondelivery", and adds two helpers to those of the shop. A
 * typical case waits until the mode is listed, presses "continue", and then compares the route,
 * the dialog or the recorded requests. Waiting comes first because a mode with a provider is
 * listed only after that provider has answered.
 */
import { dialogShows, lost, openDialog } from "@app/testing/basketShop";
import { openCheckout, sampleContent } from "@app/testing/checkoutShop";
import { answerScripts, sendMessage, windowOf } from "@app/testing/paymentProviders";
import { heldBack } from "@app/testing/productShop";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import { json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { sampleAddress } from "@core/testing/sampleAddress";
import { sampleBasket } from "@core/testing/sampleBasket";
import { setTimeZone } from "@core/testing/setTimeZone";
import { update } from "@core/testing/show";
import { describe, expect, it, vi } from "vitest";
import { FRAME_PATIENCE } from "./useCardFrame";

const SERVICE = "https://shop.test/optile";
const FRAME = "https://cards.test";

/**
 * Shared by several networks, so a request recorded under either path does not tell by itself
 * which network it was for.
 */
const links = { validation: `${SERVICE}/validate`, operation: `${SERVICE}/charge` };
const applicable = [
  { code: "VISA", grouping: "CREDIT_CARD", links: { iFrame: `${FRAME}/frame?a=1&network=VISA&lang=de` } },
  { code: "MASTERCARD", grouping: "CREDIT_CARD" },
  { code: "INVOICE", links },
  { code: "DEBIT", links },
  { code: "TRUSTPAY", links: { ...links, localizedForm: `${SERVICE}/form` } },
];

/**
 * The shop's code is in lower case and the service's in capitals, so "debit" has to find "DEBIT".
 * A card passes "CREDIT_CARD", which is a grouping and not a single network.
 */
const served = (code: string, optileNetworkCode = code) => ({
  code,
  pgProvider: "OPTILE",
  optileNetworkCode,
});

/** The payment step with one mode, chosen on an earlier visit. */
async function openStep(mode: PaymentMode, content: CheckoutContent = {}, answers = {}) {
  // A case's content and answers are spread last and replace a default entry as a whole; nothing
  // is merged more deeply.
  const checkout = openCheckout("/checkout/payment", {
    modes: [mode, { code: "ondelivery" }],
    content: {
      selectedPaymentOptionCode: mode.code,
      sessionDataMap: {
        OPTILE: { optileUrl: btoa(`${SERVICE}/list`) },
        WIRECARD: { javaScriptUrl: `${FRAME}/q.js` },
      },
      ...content,
    },
    answers: {
      "optile/list": () => json({ networks: { applicable } }),
      "optile/validate": () => json({ valid: true }),
      "optile/charge": () => json({ interaction: { code: "PROCEED", reason: "OK" } }),
      ...answers,
    },
  });
  // This mode needs no provider. Waiting for the tested one instead would never end in the cases
  // where it must stay away.
  await expect.poll(() => checkout.find(".accordion__toggle.ondelivery")).not.toBeNull();
  return {
    ...checkout,
    // Asks for more than being listed: the panel must also be open, as the earlier choice makes
    // it.
    listed: () => expect.poll(() => checkout.find(`.open > .${mode.code}`)).not.toBeNull(),
    goOn: () => checkout.press("#nextStep"),
  };
}

// In each case the earlier choice can't be offered, though the checkout content still names it.
it.each([
  ["a network that the service does not list", served("wallet"), {}],
  ["a service that does not answer", served("debit"), { "optile/list": lost }],
  ["a card that nobody serves", { code: "creditcard" }, {}],
  ["a card for which the service names no network", served("creditcard", ""), {}],
  ["a bank transfer without banks", { code: "trustpay" }, {}],
])("neither lists nor posts the earlier choice of %s", async (_case, mode, answers) => {
  const { find, goOn, sent, store } = await openStep(mode, {}, answers);
  // Before the service's answer or its loss, the mode could be absent merely because nothing is
  // known yet.
  await expect.poll(() => store.getState().checkout.optilePaymentOptionsLoading).toBe(false);
  goOn();
  expect([find(`.accordion__toggle.${mode.code}`), sent("csrftoken")]).toEqual([null, []]);
  // The stored code still counts as the open option, so isSubmitEnabled agrees; only the search
  // among the options finds nothing and leads to the complaint.
  expect(find(".errormessages")).not.toBeNull();
});

it("asks for the networks also when the modes come after the service's address", async () => {
  // The answer is held until release, so that the service's address is in the store while there
  // are still no modes.
  const modes = heldBack(() => json({ paymentModes: [{ ...served("debit"), active: true }] }));
  const { find, loaded } = openCheckout("/checkout/payment", {
    modes: [],
    content: {
      paymentOptions: [{ code: "debit" }],
      sessionDataMap: { OPTILE: { optileUrl: btoa(`${SERVICE}/list`) } },
    },
    answers: {
      "api/v3/shop/paymentModes/getForDeviceType": modes,
      "optile/list": () => json({ networks: { applicable } }),
    },
  });
  // Releasing earlier would turn the order round and test the usual case.
  await loaded();
  modes.release();
  await expect.poll(() => find(".accordion__toggle.debit")).not.toBeNull();
});

it("tells the service of any other mode, and goes on whatever it answers", async () => {
  // The charge is lost on purpose: for this mode its outcome must not keep the customer from the
  // summary.
  const { listed, goOn, sent, arrivesAt } = await openStep(served("debit"), {}, { "optile/charge": lost });
  await listed();
  goOn();
  await arrivesAt("/checkout/summary");
  // The list is asked for once, and the charge carries an empty object, since a debit has no
  // account data to pass on.
  expect([sent("optile/list").length, sent("optile/charge")]).toEqual([1, [{}]]);
});

describe("the invoice", () => {
  // The day comes first, so this is 2 April, which the service gets as 2, 4 and 1979.
  const withBirthday = { invoiceState: "dateofbirth", dateOfBirth: "02.04.1979" } as const;

  // With a company in the payment address the service gets null for each part of the date, while
  // the shop's own data keep it.
  it.each([
    ["a person", "", [2, 4, 1979]],
    ["a company", "Muster KG", [null, null, null]],
  ])(
    "asks the service once for %s, with the same day in every zone",
    async (_case, company, [day, month, year]) => {
      // Midnight of 2 April in Tokyo is 15:00 of 1 April in UTC, so a date that took a detour
      // through UTC would come out a day early.
      setTimeZone("Asia/Tokyo");
      const miniCart = { ...sampleContent.miniCart, paymentAddress: sampleAddress({ company }) };
      // Presses "continue" again while the validation is still open. It may name goOn before the
      // line that declares it, because it runs only after the first press.
      const pressAgain = () => {
        goOn();
        return json({ valid: true });
      };
      const { listed, goOn, sent, arrivesAt } = await openStep(
        served("invoice"),
        { ...withBirthday, miniCart },
        { "optile/validate": pressAgain },
      );
      await listed();
      goOn();
      await arrivesAt("/checkout/summary");

      const account = {
        optIn: true,
        customerBirthDay: day,
        customerBirthMonth: month,
        customerBirthYear: year,
      };
      // An array must match in length too, so this also proves a single post.
      expect(sent("checkout/data")).toMatchObject([{ dateOfBirth: "02.04.1979" }]);
      // The validation takes the account bare, the charge wraps it in "account". One entry in each
      // list shows that the second press started nothing.
      expect([sent("optile/validate"), sent("optile/charge")]).toEqual([[account], [{ account }]]);
    },
  );

  // PROCEED alone is not enough for an invoice: with the reason PENDING instead of OK the step
  // stays where it is.
  it.each([
    ["optile/validate", () => json({ valid: false })],
    ["optile/validate", lost],
    ["optile/charge", () => json({ interaction: { code: "PROCEED", reason: "PENDING" } })],
    ["optile/charge", lost],
  ])("stays, and can be tried again, when %s does not agree", async (path, answer) => {
    const { listed, goOn, sent, history } = await openStep(served("invoice"), withBirthday, {
      [path]: answer,
    });
    await listed();
    goOn();
    // The dialog marks the end of the first try; a press before it could fall into the running
    // one.
    await dialogShows("error.message.default");
    expect(history.location.pathname).toBe("/checkout/payment");
    goOn();
    // The second request to the same path shows that the failure has left nothing behind that
    // blocks a new try.
    await expect.poll(() => sent(path)).toHaveLength(2);
  });

  it("is not sent while the back end has blocked it", async () => {
    const { find, listed, goOn, sent } = await openStep({ code: "invoice" }, { invoiceState: "disabled" });
    await listed();
    goOn();
    // For "disabled" isSubmitEnabled returns false, so the press ends in the complaint before the
    // option's own submit is reached.
    expect([find(".errormessages") !== null, sent("csrftoken")]).toEqual([true, []]);
  });

  it("says so when a coupon has hidden the form that it needs", async () => {
    const { listed, goOn, store } = await openStep({ code: "invoice" }, withBirthday);
    await listed();
    // An overflow of 5 hides the panels, while the total of 9 below keeps the press from going out
    // as a coupon payment. What is left is an invoice whose date can't be entered.
    const vouchers = [
      { code: "A", type: "COUPON" as const, voucherApplied: true, appliedAmount: 1, overflowAmount: 5 },
    ];
    update(() =>
      store.dispatch({
        type: "ADD_VOUCHER_SUCCESS",
        data: { ...sampleBasket([]), vouchers, grandTotalPrice: 9 },
      }),
    );
    goOn();
    await dialogShows("error.message.default");
  });

  // The result of the first visit's validation stays in the store, and coming back must not take
  // it for a new one.
  it("does nothing with the validation of an earlier visit", async () => {
    const { listed, goOn, sent, arrivesAt, history, store, loaded } = await openStep(served("invoice"), {
      invoiceState: "empty",
    });
    await listed();
    goOn();
    await arrivesAt("/checkout/summary");
    // The summary can be reached before the validation has answered, so the return waits until its
    // result is stored.
    await expect.poll(() => store.getState().checkout.optileFormValidation.valid).toBe(true);
    update(() => history.push("/checkout/payment"));
    await loaded();
    // No charge in either visit, and no second move to the summary.
    expect([history.location.pathname, sent("optile/charge")]).toEqual(["/checkout/payment", []]);
  });
});

describe("the service's choice of banks", () => {
  // The backslash keeps the placeholder as plain text in the markup. Both it and the bare formId
  // have to become "trustpay", as the selectors below expect. Everything that must not survive
  // contains "steal", so one search covers it all.
  const form = `<fieldset><div><div><select id="\${formId}-bic" onchange="steal()"><option value=""></option>
    <option value="B1">One</option><option value="B2">Two</option></select></div></div><span id="formId-bic-message"></span>
    <img src="x" onerror="steal()"><script>steal()</script><a href="https://steal.test">x</a>
    <input type="submit" formaction="https://steal.test"><style>steal{}</style></fieldset>`;

  async function openBanks(content: CheckoutContent, answers = {}) {
    const step = await openStep(served("trustpay"), content, {
      "optile/form": () => new Response(form),
      ...answers,
    });
    // The class is added by the form's effect, so the markup has not only come but has also been
    // adopted.
    await expect.poll(() => step.find(".choices-container > #trustpay-bic")).not.toBeNull();
    return step;
  }

  it("runs nothing, shows the earlier bank, and keeps the customer's", async () => {
    const { find, press, goOn, sent, arrivesAt } = await openBanks({ selectedTrustPayInstituteCode: "B1" });
    expect(find(".optile")?.innerHTML).not.toContain("steal");
    expect([find("#trustpay-bic")?.value, find("#trustpay-bic-message")?.className]).toEqual([
      "B1",
      "form-errors",
    ]);

    // B1 is still the stored bank. Leaving the panel and coming back must not put it in the place
    // of the B2 chosen here.
    fill(find("#trustpay-bic"), "B2");
    press(".accordion__toggle.ondelivery");
    press(".accordion__toggle.trustpay");
    goOn();
    await arrivesAt("/checkout/summary");
    // The same bank goes to the service as bic and to the shop as selectedTrustPayInstituteCode.
    expect(sent("optile/charge")).toEqual([{ account: { bic: "B2" } }]);
    expect(sent("checkout/data")).toMatchObject([{ selectedTrustPayInstituteCode: "B2" }]);
  });

  it("asks for a bank when the service misses one", async () => {
    const { goOn, sent } = await openBanks({}, { "optile/validate": () => json({ valid: false }) });
    goOn();
    // The service's plain "not valid" is told as a missing bank, not with the default message.
    await dialogShows("validationPresenceTrustPayInstitute");
    expect([sent("optile/charge"), sent("checkout/data")]).toEqual([[], []]);
  });
});

it("believes only the card frame, and only after it was asked", async () => {
  const { find, listed, goOn, sent, store, arrivesAt } = await openStep(served("creditcard", "CREDIT_CARD"));
  await listed();
  const frame = find<HTMLIFrameElement>("iframe");
  // The address is that of VISA, the one card with a frame. Its network parameter gives way to
  // smartSwitch and the list of all networks in the grouping, while a and lang stay.
  expect(frame?.src).toBe(`${FRAME}/frame?a=1&smartSwitch=true&networks=VISA,MASTERCARD&lang=de`);
  const frameWindow = windowOf(frame);
  const proceed = { type: "operation_response_event", response: { interaction: { code: "PROCEED" } } };

  // The right message from the right window, but before "continue" was pressed, so it must count
  // for nothing.
  sendMessage(frameWindow, FRAME, proceed);
  goOn();
  // The frame's own origin is given as the target, so the request reaches no other page that might
  // be loaded there.
  expect(frameWindow.postMessage.mock.calls).toEqual([[{ type: "payment_action" }, FRAME]]);
  // Each of these messages is wrong in one point: the origin, the window, the type, and at last
  // the data, which are null.
  sendMessage(frameWindow, "https://other.test", proceed);
  sendMessage({}, FRAME, proceed);
  sendMessage(frameWindow, FRAME, { ...proceed, type: "resize" });
  sendMessage(frameWindow, FRAME, null);
  expect([store.getState().checkout.requestCheckoutDataLoading, openDialog()]).toEqual([false, null]);

  // Sent twice, yet the data must be posted once.
  sendMessage(frameWindow, FRAME, proceed);
  sendMessage(frameWindow, FRAME, proceed);
  await arrivesAt("/checkout/summary");
  expect(sent("checkout/data")).toMatchObject([{ selectedPaymentOptionCode: "creditcard" }]);
});

const RELOAD = ".payment-options__reload .btn";

/** Presses "continue", and lets the time pass after which a silent frame can be loaded again. */
async function goOnInVain({ goOn, find }: Awaited<ReturnType<typeof openStep>>) {
  // Faked before the press, so that the timer which the press starts is already under the test's
  // control.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  goOn();
  await vi.advanceTimersByTimeAsync(FRAME_PATIENCE);
  vi.useRealTimers();
  await expect.poll(() => find(RELOAD)).not.toBeNull();
  // Silence is not a failure: the customer gets an offer to load again and no error dialog.
  expect(openDialog()).toBeNull();
}

it("offers to load a card frame again that has not answered, and still goes on with a late answer", async () => {
  const step = await openStep(served("creditcard", "CREDIT_CARD"));
  await step.listed();
  const frame = step.find<HTMLIFrameElement>("iframe");
  windowOf(frame);
  await goOnInVain(step);
  step.press(RELOAD);
  // Reloading puts a new element in the place of the old one and withdraws the offer until the
  // next vain press.
  expect([step.find("iframe") === frame, step.find(RELOAD)]).toEqual([false, null]);

  const frameWindow = windowOf(step.find<HTMLIFrameElement>("iframe"));
  // Here the offer is left alone, so the request to the second frame is still open when its answer
  // comes.
  await goOnInVain(step);
  const proceed = { type: "operation_response_event", response: { interaction: { code: "PROCEED" } } };
  sendMessage(frameWindow, FRAME, proceed);
  await step.arrivesAt("/checkout/summary");
});

describe("the card data storage", () => {
  const card = { code: "creditcard", pgProvider: "WIRECARD" };

  it("draws its frame once, and has its refusal told", async () => {
    // Draws into the element with the given id, as the real script would, and records each call.
    const build = vi.fn((id: string) => document.getElementById(id)?.append("frame"));
    class Storage {
      buildIframeCreditCard = build;
      storeCreditCardInformation(_data: null, callback: (response: object) => void) {
        // Calls back at once with status 1, which the step has to treat as a refusal and tell in
        // the storage's own words.
        callback({ getStatus: () => 1, getErrors: () => [{ consumerMessage: "Expired card" }] });
      }
    }
    const scripts = answerScripts(() => vi.stubGlobal("WirecardCEE_DataStorage", Storage));
    const { listed, press, goOn, sent } = await openStep(card);
    await listed();
    // Leaving the panel and coming back must neither fetch the script again nor draw a second
    // frame.
    press(".accordion__toggle.ondelivery");
    press(".accordion__toggle.creditcard");
    goOn();
    await dialogShows("Expired card");
    expect([scripts.length, build.mock.calls, sent("checkout/data")]).toEqual([
      1,
      [["creditcardDataIframe", "100%", "40rem"]],
      [],
    ]);
  });

  it("draws its frame anew when the customer gives up the first, and waits for a slow one", async () => {
    const build = vi.fn((id: string) => document.getElementById(id)?.append("frame"));
    // Keeps the answers back in the order of the requests, so the test decides when each one
    // arrives.
    const answers: (() => void)[] = [];
    class Storage {
      buildIframeCreditCard = build;
      storeCreditCardInformation(_data: null, callback: (response: object) => void) {
        answers.push(() => callback({ getStatus: () => 0, getAnonymizedPaymentInformation: () => ({}) }));
      }
    }
    answerScripts(() => vi.stubGlobal("WirecardCEE_DataStorage", Storage));
    const step = await openStep(card);
    const isStoring = () => step.store.getState().checkout.storeCreditcardDataLoading;
    await step.listed();
    await goOnInVain(step);
    // The offer to reload does not end the storing; only pressing it does, as the next lines show.
    expect(isStoring()).toBe(true);
    step.press(RELOAD);
    await expect.poll(isStoring).toBe(false);
    expect([build.mock.calls.length, openDialog()]).toEqual([2, null]);

    await goOnInVain(step);
    const [givenUp, late] = answers;
    // This answer reports success, but it belongs to the frame that was given up and must send
    // nothing.
    givenUp?.();
    expect(step.sent("checkout/data")).toEqual([]);
    late?.();
    await step.arrivesAt("/checkout/summary");
  });

  it("leaves the other modes when its script is lost", async () => {
    answerScripts("lost");
    const { find, press } = await openStep(card);
    await dialogShows("error.message.default");
    expect(find(".accordion__toggle.creditcard")).toBeNull();

    const Storage = class {
      buildIframeCreditCard() {}
    };
    answerScripts(() => vi.stubGlobal("WirecardCEE_DataStorage", Storage));
    // The retry mounts the list anew, which asks for the script again; this time it arrives and
    // the card is listed.
    press(".checkout-note .btn");
    await expect.poll(() => find(".accordion__toggle.creditcard")).not.toBeNull();
  });
});
