/*
 * Drives the ratings list and the rating form through a simulated shop, from address to request
 * and back to what is drawn. Each test opens an address with its own answers per HTTP method, acts
 * through the page or the store, and then checks the DOM, the history or the requests that were
 * sent. The answers stay in one mutable object, so a test can change the back end's mind midway.
 * Answers that are held back fix the order of events where a request overlaps with leaving,
 * logging out or sending again.
 */
import { dropCustomer } from "@app/actions/account/currentUser";
import { accepted } from "@app/testing/basketShop";
import { heldBack, openProductShop, productAnswer } from "@app/testing/productShop";
import type { CurrentUser } from "@core/account/types";
import type { Rating } from "@core/product/ratings";
import { empty, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { isFeatureEnabled } from "@shared/actions/configuration";
import type { CaptchaSettings } from "@shared/utils/captchaService";
import { beforeEach, describe, expect, it, vi } from "vitest";

type Method = "OPTIONS" | "GET" | "POST" | "DELETE";
type Answers = Partial<Record<Method, () => Response | Promise<Response>>>;

const guest: CurrentUser = { anonymous: true };
const mia: CurrentUser = { anonymous: false, uid: "mia@example.org", alias: "Mia" };
/**
 * The first entry carries markup and a line break to show what becomes of a stranger's text; the
 * second has the date and user type that the entry's heading is tested with.
 */
const list: Rating[] = [
  { id: "r1", alias: "Mia", headline: "<i>Fine</i>", message: "a\nb<script>c</script>" },
  { id: "r2", alias: "Tom", createdTS: "2019-05-14T08:00:00+0000", userType: "SUBSIDIARY" },
];

/**
 * The probe reads its permission from the Allow header: with POST in it a rating may be written,
 * while "GET" alone means that this visitor can't write one.
 */
const allows = (allow: string) => () => new Response(null, { headers: { allow } });
/**
 * A rejected promise, as fetch gives when the network fails, in contrast to an answer with an
 * error status.
 */
const lost = () => Promise.reject(new TypeError("offline"));
/**
 * Builds a refusal with one error per field: invalid("alias", "headline") answers 400 with two
 * validation errors.
 */
const invalid =
  (...subjects: string[]) =>
  () =>
    json({ errors: subjects.map((subject) => ({ type: "ValidationError", subject, message: "No" })) }, 400);

const THANKS = ".sc__rating-thanks";
const CONTINUE = ".sc__rating-login .sc__-action";
const ratable = { ratingData: { ratingEnabled: true } };

beforeEach(() => setEnvironment({ isNative: true, isMobile: true }));

/** Product 1 has ratings, those of product 2 can't be asked for, and product 3 has them switched off. */
async function open(address: string, own: Answers = {}, user = guest, nativeToken = "native") {
  // The defaults describe a visitor who may read and write; the test's own answers are spread last
  // and so win over them.
  const answers: Answers = {
    OPTIONS: allows("GET, POST"),
    GET: () => json({ ratings: list }),
    POST: () => json({}),
    DELETE: () => json({}),
    ...own,
  };
  // Records the methods in the order of the requests, but only for product 1 and its rating r1.
  // Requests for product 2 have to be looked up with sentTo.
  const methods: string[] = [];
  const answer = ({ method }: { method: string }) => {
    methods.push(method);
    // Looks the method up when the request comes, so that a later change to the answers holds from
    // the next request on. A method without an entry gets 405.
    return Object.entries(answers).find(([name]) => name === method)?.[1]() ?? empty(405);
  };
  const feature = (code: string) => ({
    [`configuration/features-config/feature.${code}`]: () => json({ code, enabled: true }),
  });
  const shop = await openProductShop(
    address,
    {
      ...feature("dorncore.ratings.enabled"),
      ...feature("captcha"),
      "product/1": productAnswer("1", ratable),
      "product/2": productAnswer("2", ratable),
      "product/3": productAnswer("3"),
      "account/currentUser": () => accepted(user),
      "products/1/ratings": answer,
      "products/1/ratings/r1": answer,
      "products/2/ratings": lost,
    },
    { captcha: { nativeToken }, featureFlagCodes: { ratingCaptcha: "captcha" } },
  );
  const { store, find, appears, press } = shop;
  const type = (values: Record<string, string>) => {
    for (const [name, value] of Object.entries(values)) fill(find<HTMLInputElement>(`[name=${name}]`), value);
  };
  // Waits until nothing is loading; without it, a check that something is absent could pass merely
  // because it hasn't come yet.
  const isQuiet = () => expect.poll(() => find(".sc__loading-indicator")).toBeNull();

  return {
    ...shop,
    answers,
    methods,
    type,
    isQuiet,
    // Probes and list requests have no body and drop out here, which leaves what was posted, in
    // order.
    posted: () => shop.sentTo("products/1/ratings").filter(Boolean),
    tellsFailure: () => expect.poll(() => store.getState().sharedErrors.errors).toHaveLength(1),
    typedIn: (name: string) => find<HTMLInputElement>(`[name=${name}]`)?.value,
    async formIsReady() {
      // The form can be in the document while the element around it is hidden, so its presence
      // alone doesn't show that it can be used.
      await appears("div:not([hidden]) > .sc__rating-form");
      await isQuiet();
    },
    async rate(values: Record<string, string> = {}) {
      // Fills a valid rating of four and sends it; the values given replace the defaults, so a
      // test names only what it wants to be different or added.
      await press("input[type=radio][value='4']");
      type({ headline: "Good", message: "Soft", ...values });
      await press("#sendRatingButton");
    },
  };
}

describe("the ratings of a product", () => {
  it("are shown without strangers' markup, under the product's own address", async () => {
    const { appears, find, history, methods } = await open("/p/1/ratings?a=b");
    const first = await appears(".sc__ratingentry");
    // The tags go and their text stays in a headline. In the message the line break becomes an
    // element, and the script disappears together with its content.
    expect(first.querySelector(".sc__headline")?.innerHTML).toBe("Fine");
    expect(first.querySelector(".sc__rating-message")?.innerHTML).toBe("a<br>b");
    expect(find(".sc__ratingentry:has(.sc__badge)")?.textContent).toMatch(
      /^FILIALBEWERTUNGTom .* 14.05.2019$/,
    );
    expect(find(".sc__rating-delete-text")).toBeNull();
    // The address was opened with the code 1 and is corrected to the product's own path, with the
    // query kept.
    await expect.poll(history.getCurrentPath).toBe("/p/sofa-1/ratings?a=b");
    // Correcting the address must not start a second probe or load the list twice.
    expect(methods).toEqual(["OPTIONS", "GET"]);
  });

  // Thanks follow from a missing POST and the list from GET. An answer without a readable header
  // is no refusal: it leaves both the offer to rate and the list in place.
  it.each([
    ["GET, HEAD", allows("GET, HEAD"), { thanks: true, offer: false, list: true }],
    ["POST", allows("POST"), { thanks: false, offer: true, list: false }],
    ["that the page can't read", () => empty(200), { thanks: false, offer: true, list: true }],
  ])("follow the permission %s", async (_allow, OPTIONS, expected) => {
    const { appears, find, isQuiet } = await open("/p/sofa-1/ratings", { OPTIONS });
    await appears(`:is(${THANKS}, .sc__rate-now)`);
    await isQuiet();
    const has = (selector: string) => find(selector) !== null;
    expect({ thanks: has(THANKS), offer: has(".sc__rate-now"), list: has(".sc__rating-list") }).toEqual(
      expected,
    );
  });

  it("show neither thanks nor another product's list after a failed probe, and probe no more", async () => {
    // Product 1 gives thanks and a list first, so that there is something which could wrongly
    // remain when the probe for product 2 fails.
    const shop = await open("/p/sofa-1/ratings", { OPTIONS: allows("GET") });
    await shop.appears(".sc__ratingentry");
    shop.go("/p/sofa-2/ratings");
    await shop.tellsFailure();
    await shop.isQuiet();
    expect(shop.find(".sc__ratings")?.textContent).toBe("");
    // One request in all: the failed probe is not repeated, and no list is asked for after it.
    expect(shop.sentTo("products/2/ratings")).toHaveLength(1);
  });

  it.each(["OPTIONS", "GET"] as const)(
    "don't pass for none after a failed %s, and load again",
    async (method) => {
      const shop = await open("/p/sofa-1/ratings", { [method]: lost });
      await shop.tellsFailure();
      // Even with the shared errors cleared, the page must still say that loading failed and offer
      // another try, instead of looking like a product without ratings.
      update(() => void shop.store.dispatch({ type: "SHARED_CLEAR_ERRORS" }));
      const again = await shop.appears(".productratings [role=alert] button");
      expect(shop.find(".sc__rating-list")).toBeNull();

      // Changes the object in place, because the shop's answer function holds on to this same
      // object.
      Object.assign(shop.answers, { OPTIONS: allows("GET, POST"), GET: () => json({ ratings: list }) });
      update(() => again.click());
      await shop.appears(".sc__ratingentry");
      expect(shop.find("[role=alert]")).toBeNull();
    },
  );

  // Product 3 comes with its ratings off, so its own path is known. Product 4 has no answer here,
  // and the target falls back to its code.
  it.each([
    ["/p/3/ratings", "/p/sofa-3"],
    ["/p/3/ratings/submit", "/p/sofa-3"],
    ["/p/4/ratings", "/p/4"],
  ])("leave %s for %s where there are none", async (address, target) => {
    const { history, find } = await open(address);
    // The whole stack is compared: the ratings address must be replaced, or going back would lead
    // to it and straight away again.
    await expect.poll(history.getHistoryStack).toEqual([target]);
    await expect.poll(() => find(":is(.productratings, .submitproductrating)")).toBeNull();
  });

  it("keep a rating whose deletion fails, and offer a new one when it has succeeded", async () => {
    const shop = await open("/p/sofa-1/ratings", { OPTIONS: allows("GET"), DELETE: lost });
    // The alias equals that of rating r1, the one whose address answers DELETE.
    shop.store.dispatch({
      type: "SHARED_GET_CURRENT_USER_SUCCESS",
      data: { anonymous: false, alias: "Mia" },
    });
    // Pressing the link only asks for confirmation; the approval is given through the callback in
    // the store, as the dialog would do it.
    async function approveDeletion() {
      await shop.press(".sc__rating-delete-text");
      shop.store.getState().sharedConfirmationModal.approvalCallback?.();
    }
    await approveDeletion();
    await shop.tellsFailure();
    expect(shop.find(THANKS)).not.toBeNull();

    Object.assign(shop.answers, { OPTIONS: allows("GET, POST"), DELETE: () => json({}) });
    await approveDeletion();
    await shop.appears(".sc__rate-now");
    // The lost deletion is followed by no other request. The one that succeeds loads the list
    // again and then probes again, which brings back the offer to rate.
    expect(shop.methods.join(" ")).toBe("OPTIONS GET DELETE DELETE GET OPTIONS");
  });

  it("are loaded by the product screen on which the probe ends", async () => {
    const OPTIONS = heldBack(allows("GET"));
    const shop = await open("/p/sofa-1/ratings", { OPTIONS });
    await expect.poll(() => shop.methods).toEqual(["OPTIONS"]);
    // Leaves while the probe for product 1 is open, and waits for the other product to show before
    // the answer arrives. The list then has to be requested for product 2, and just once.
    shop.go("/p/sofa-2");
    await shop.showsProduct("2");
    OPTIONS.release();
    await expect.poll(() => shop.sentTo("products/2/ratings")).toHaveLength(1);
  });

  it.each([
    ["has come", true],
    ["is on its way", false],
  ])("forget the permission of a customer whose session ends when it %s", async (_when, hasCome) => {
    // Both cases start with a customer who can't write. In the first the answer is there before
    // the session ends; in the second it arrives afterwards.
    const OPTIONS = heldBack(allows("GET"));
    const shop = await open("/p/sofa-1/ratings", { OPTIONS });
    update(() => shop.store.dispatch({ type: "SHARED_GET_CURRENT_USER_SUCCESS", data: mia }));
    await expect.poll(() => shop.methods).toEqual(["OPTIONS"]);
    if (hasCome) {
      OPTIONS.release();
      await shop.appears(THANKS);
    }

    // The answer for whoever probes next. The held one still says GET only, so thanks at the end
    // would mean that the former customer's permission had survived.
    shop.answers.OPTIONS = allows("GET, POST");
    update(() => void shop.store.dispatch(dropCustomer()));
    expect(shop.store.getState().sharedRatings.allowedProductCode).toBeNull();
    // Has an effect only in the second case, where the late answer of the ended session must be
    // ignored.
    OPTIONS.release();
    await shop.appears(".sc__rate-now");
    expect(shop.find(THANKS)).toBeNull();
  });

  it("take a guest's rating in place, with the fields that it needs", async () => {
    const shop = await open("/p/sofa-1/ratings");
    await shop.press("#rateNowButton");
    await shop.formIsReady();
    await shop.rate({ alias: "Kim", email: "kim@example.org" });
    await shop.appears(THANKS);
    // A guest has to give alias and email as well; the captcha value is the native token that open
    // puts into the configuration.
    expect(shop.posted()).toMatchObject([{ alias: "Kim", email: "kim@example.org", captcha: "native" }]);
    expect(shop.find(":is(.sc__rating-form, .sc__rate-now)")).toBeNull();
  });

  it("hand the text of a refused rating to no later form", async () => {
    const shop = await open("/p/sofa-1/ratings", { POST: lost }, mia);
    await shop.press("#rateNowButton");
    await shop.formIsReady();
    await shop.rate();
    await shop.tellsFailure();
    shop.go("/nowhere");
    await expect.poll(() => document.querySelector(".sc__rating-form")).toBeNull();
    // "Soft" is the message that rate types. It must leave the store with the form, or the next
    // form could start with it.
    expect(JSON.stringify(shop.store.getState().sharedForms)).not.toContain("Soft");
  });
});

describe("rating a product", () => {
  const SUBMIT = "/p/sofa-1/ratings/submit";
  // What is posted for the defaults of rate; the value is a string because it comes from a radio
  // button.
  const rating = { ratingValue: "4", headline: "Good", message: "Soft", captcha: "native" };
  const author = { alias: "Kim", email: "kim@example.org" };

  // The last column holds the fields that must be asked for and sent in addition: none for a
  // customer with an alias, the alias for one without, and both alias and email for a guest.
  it.each([
    ["a customer", mia, {}],
    ["a customer without alias", { ...mia, alias: "" }, { alias: "Kim" }],
    ["a guest on a wide screen", guest, author],
  ])("sends once what the back end doesn't know of %s", async (_who, user, asked) => {
    const POST = heldBack(() => json({}));
    const shop = await open(SUBMIT, { POST }, user);
    await shop.formIsReady();
    await shop.rate(asked);
    // A second press while the first request is still held back must not post again.
    await shop.press("#sendRatingButton");
    await expect.poll(shop.posted).toHaveLength(1);
    expect(shop.find(THANKS)).toBeNull();
    POST.release();
    await shop.appears(".sc__ratingentry");
    expect(shop.posted()).toEqual([{ ...rating, ...asked }]);
    expect(shop.find(".sc__rating-form")).toBeNull();
  });

  it("thanks a customer who has gone back meanwhile, and would write it again", async () => {
    const POST = heldBack(() => json({}));
    const shop = await open("/p/sofa-1", { POST }, mia);
    shop.go(SUBMIT);
    await shop.formIsReady();
    await shop.rate();
    await expect.poll(shop.posted).toHaveLength(1);
    // Each step is rendered by itself, so the form that sent the rating really goes before the
    // address returns. The late answer then has to speak through a dialog.
    update(shop.history.back);
    update(shop.history.forward);
    POST.release();
    await expect.poll(() => shop.store.getState().sharedModal.open).toBe(true);
  });

  it("leads back to the product, and not from there to the rating again", async () => {
    const shop = await open("/p/sofa-1", {}, mia);
    shop.go(SUBMIT);
    await shop.formIsReady();
    await shop.rate();
    await shop.appears(".sc__ratingentry");
    await shop.press(".subheader__button--back");
    await expect.poll(shop.history.getCurrentPath).toBe("/p/sofa-1");
    // Going back once more must not reach the form, which is no longer behind the product in the
    // history.
    update(shop.history.back);
    expect(shop.history.getCurrentPath()).toBe("/p/sofa-1");
  });

  // Values just outside the limits: a headline of blanks counts as empty, 251 characters are one
  // too many for it, and 4001 are one too many for the message.
  it.each([{ headline: " " }, { headline: "x".repeat(251) }, { message: "" }, { message: "x".repeat(4001) }])(
    "sends nothing that breaks a rule (%#)",
    async (values) => {
      const shop = await open(SUBMIT, {}, mia);
      await shop.formIsReady();
      // The rows have different keys, and rebuilding them gives the plain record of strings that
      // rate takes.
      await shop.rate(Object.fromEntries(Object.entries(values)));
      // Each row has a single key, so the array of keys turns into just that field's name in the
      // selector.
      await shop.appears(`.sc__-invalid [name=${Object.keys(values)}]`);
      expect(shop.posted()).toEqual([]);
    },
  );

  // None of these refusals has a visible field to be marked at: a customer isn't asked for an
  // email. They must appear as a shared error instead.
  it.each([
    ["is lost", lost],
    ["is refused for its captcha", invalid("captcha")],
    ["is refused for a field that isn't shown", invalid("email")],
  ])("tells when it %s, and keeps what was typed", async (_what, POST) => {
    const shop = await open(SUBMIT, { POST }, mia);
    await shop.formIsReady();
    await shop.rate();
    await shop.tellsFailure();
    expect([shop.find(THANKS), shop.typedIn("message"), shop.posted().length]).toEqual([null, "Soft", 1]);
  });

  // An empty native token sends the check through the web widget. The fake service keeps the
  // settings it is given, so that the tests decide when the check succeeds, fails or is left.
  describe("through a captcha", () => {
    /** The settings of the widget that the service has drawn last. */
    let widget: CaptchaSettings;
    const execute = vi.fn();
    beforeEach(() => {
      // The tests count the calls from zero, so those of the previous test have to go.
      execute.mockReset();
      window.grecaptcha = {
        ready: (start) => start(),
        render: (_place, settings) => {
          widget = settings;
          return 1;
        },
        execute,
        reset: vi.fn(),
      };
      // Keeps the service's script out of the document, but reports it as loaded, so that whoever
      // waits for it goes on.
      vi.spyOn(document.head, "append").mockImplementation((script) => {
        if (script instanceof HTMLScriptElement) script.dispatchEvent(new Event("load"));
      });
    });

    async function waitForCheck() {
      const shop = await open(SUBMIT, { POST: invalid("message") }, mia, "");
      await shop.store.dispatch(isFeatureEnabled("captcha"));
      await shop.formIsReady();
      await shop.rate();
      // From here on the check is under way, and the rating waits for the widget's callback.
      await expect.poll(() => execute.mock.calls).toHaveLength(1);
      await shop.appears(".sc__loading-indicator");
      return shop;
    }

    it("tells a refusal also to a customer who has gone on during the check", async () => {
      const shop = await waitForCheck();
      shop.go("/p/sofa-2");
      // The token comes after the form has gone. The rating is still posted with it, and since its
      // field can't be marked any more, the refusal goes to the shared errors.
      update(() => widget.callback("token"));
      await shop.tellsFailure();
      expect(shop.posted()).toMatchObject([{ captcha: "token" }]);
    });

    // Two ways for a check to end without a token. Either must stop the loading indicator and free
    // the form, or the second press would start no new check.
    it.each([
      ["the service can't be reached", () => widget["error-callback"]()],
      ["its question is closed", () => document.body.click()],
    ])("turns until %s, and can be sent again", async (_, end) => {
      const shop = await waitForCheck();
      update(end);
      await shop.isQuiet();
      await shop.press("#sendRatingButton");
      await expect.poll(() => execute.mock.calls).toHaveLength(2);
      update(() => widget.callback("token"));
      await shop.appears(".sc__-invalid [name=message]");
      await shop.isQuiet();
    });
  });

  it("leads a guest through two steps, and back to the one that has to be corrected", async () => {
    const shop = await open(SUBMIT, { POST: invalid("alias", "headline") });
    const isFirstStep = () => shop.find(CONTINUE) !== null;
    await shop.formIsReady();
    // The hidden headline has 460 characters, far above the limit, yet it must neither hold up the
    // first step nor be posted with it.
    shop.type({ ...author, headline: "Too long, but not shown".repeat(20) });
    await shop.press(CONTINUE);
    await shop.appears(".sc__-invalid [name=alias]");
    expect(shop.posted()).toEqual([author]);

    // The back end now objects only to fields of the second step, which means that alias and email
    // are fine: the guest is led on, and the fields not yet filled in are not marked.
    shop.answers.POST = invalid("ratingValue", "headline", "message");
    await shop.press(CONTINUE);
    await expect.poll(isFirstStep).toBe(false);
    expect(shop.find(".sc__-invalid")).toBeNull();

    // A refused email belongs to the first step, so the form returns there with the values of both
    // steps kept.
    shop.answers.POST = invalid("email");
    await shop.rate();
    await shop.appears(".sc__-invalid [name=email]");
    expect([shop.typedIn("alias"), shop.typedIn("message")]).toEqual(["Kim", "Soft"]);
  });

  it("tells a guest who has gone on nothing of the check of their name, which is refused in any case", async () => {
    // The first step posts only alias and email, so a refusal for the missing rating is its normal
    // outcome and no news for a guest who has left.
    const POST = heldBack(invalid("ratingValue", "headline", "message"));
    const shop = await open(SUBMIT, { POST });
    await shop.formIsReady();
    shop.type(author);
    await shop.press(CONTINUE);
    await expect.poll(shop.posted).toEqual([author]);
    shop.go("/p/sofa-2");
    POST.release();
    // The request must have ended before the errors are checked; an empty list would prove nothing
    // earlier.
    await expect.poll(() => shop.store.getState().sharedRatings.createRatingLoading).toBe(false);
    expect(shop.store.getState().sharedErrors.errors).toEqual([]);
  });

  it("takes the answer of the ratings screen, and goes back step by step", async () => {
    const shop = await open("/p/sofa-1/ratings", { POST: invalid("message") });
    await shop.press(".sc__rate-now-link");
    await shop.formIsReady();
    // Coming from the ratings screen, the form uses the permission already there: no second
    // OPTIONS is sent.
    expect(shop.methods).toEqual(["OPTIONS", "GET"]);
    shop.type(author);
    await shop.press(CONTINUE);
    await expect.poll(() => shop.find(CONTINUE)).toBeNull();

    // The first press returns to the name step on the same screen, and only the second leaves for
    // the ratings.
    await shop.press(".subheader__button--back");
    expect(shop.typedIn("email")).toBe(author.email);
    await shop.press(".subheader__button--back");
    expect(shop.history.getCurrentPath()).toBe("/p/sofa-1/ratings");
  });

  it("thanks a customer who has rated it before, but not one whose probe fails for another product", async () => {
    const shop = await open(SUBMIT, { OPTIONS: allows("GET") }, mia);
    await shop.appears(THANKS);
    // Product 2's probe is lost, which leaves the permission unknown: the form has to appear, and
    // the thanks for product 1 must not stay.
    shop.go("/p/sofa-2/ratings/submit");
    await shop.tellsFailure();
    await shop.formIsReady();
    expect(shop.find(THANKS)).toBeNull();
  });
});
