/*
 * Runs the onboarding steps through their routes, from opening an address to the request that is
 * sent. Each test opens a shop with chosen state, configuration and answers by request path, then
 * fills, presses and submits like a customer, and checks the address reached, the dialog shown and
 * the data sent. The cases cover the guards before the steps, the intro slides, failed logins,
 * scanning, a session that ends midway, and activating, losing and ordering a card.
 */
import { getCmsPageAlone } from "@app/actions/cms";
import { actiontypes } from "@app/actiontypes";
import { configureStore } from "@app/store/configureStore";
import { accepted } from "@app/testing/basketShop";
import { done, lost, openCardShop, refusedWith, sampleHolder } from "@app/testing/cardShop";
import { heldBack } from "@app/testing/productShop";
import type { CurrentUser } from "@core/account/types";
import { storage } from "@core/storage/storage";
import { json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { beforeEach, expect, it, vi } from "vitest";
import OnboardingRoutes from "./OnboardingRoutes";

/**
 * The component is bound as the first argument, so a test names only the address and what differs
 * in its shop.
 */
const open = openCardShop.bind(null, OnboardingRoutes);
/**
 * Initial slices of a fresh store. The states below spread them and change single fields, so the
 * remaining fields keep their defaults.
 */
const { account, tarifo } = configureStore({}).getState();
/**
 * Sets the user but leaves loggedIn at its default; the test of an ended session has to set that
 * flag itself.
 */
const as = (user: Partial<CurrentUser>) => ({
  account: { ...account, currentUser: { anonymous: false, ...user } },
});
/**
 * A configuration that answers no to every feature asked for.
 */
const off = { supports: () => false };
const slide = { className: "RESTCmsHeaderComponentDTO", title: "Hello" };
const slider = (...components: object[]) =>
  accepted({ components: [{ className: "RESTCmsSliderContainerDTO", components }] });

// Skipping the onboarding and the failure of its slides are both remembered in browser storage.
// Left over from one test, they would lead the next one straight to the shop.
beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

// Each row holds the step, the shop's options, the stored skip value and the address expected in
// the end. A user with inline editing gets in despite a missing feature and a stored skip. The
// last two rows differ only in whether card data is in the store: an object whose fields are null
// is enough to stay.
it.each([
  ["/login", { config: off }, false, "/"],
  ["/login", {}, true, "/"],
  ["/login", { config: off, state: as({ inlineEditEnabled: true }) }, true, "/onboarding/login"],
  // The shop's frame takes only `true` for an end, and would lead here again.
  ["/login", {}, 1, "/onboarding/login"],
  ["/login/welcome", {}, false, "/onboarding/login"],
  ["/login/thankyou", { state: as({ uid: "mia" }) }, false, "/onboarding/login/thankyou"],
  ["/login/tarifoenter", { state: as({ anonymous: true }) }, false, "/onboarding/login"],
  ["/register/existingtarifo", {}, false, "/onboarding/register/tarifoenter"],
  [
    "/register/existingtarifo",
    { state: { tarifo: { ...tarifo, tarifoData: { tfNr: null, lastname: null } } } },
    false,
    "/onboarding/register/existingtarifo",
  ],
])("guards %s (case %#)", (step, shop, skip, target) => {
  // False stands for nothing stored at all, while the 1 in the table is written as it is.
  if (skip) storage.local().set("skipOnboarding", skip);
  expect(open(`/onboarding${step}`, shop).history.location.pathname).toBe(target);
});

it("waits for its own slides while other content arrives", async () => {
  // A component of another class stands between the two slides. The second slide is later expected
  // to be the last one, so the other component must not be counted.
  const slides = heldBack(() => slider(slide, { className: "Other" }, slide));
  const shop = open("/onboarding", {
    answers: { "cms/components/intro": slides, "cms/page/start": () => accepted({ code: "start" }) },
  });
  await shop.store.dispatch(getCmsPageAlone("start"));
  // An empty list of components that belongs to other content. If the page took it for its own
  // answer, it would see no slides and give way to the shop before the real ones are released.
  update(() =>
    shop.store.dispatch({ type: actiontypes.REQUEST_CMS_COMPONENTS_SUCCESS, data: { components: [] } }),
  );
  slides.release();

  await expect.poll(() => shop.find(".slick-slide:nth-child(2) .last-slide")).toBeDefined();
  expect(shop.history.location.pathname).toBe("/onboarding");
});

it.each([
  ["no slides", () => slider()],
  ["no answer", lost],
])("gives way to the shop for this session only after %s", async (_, answer) => {
  await open("/onboarding", { answers: { "cms/components/intro": answer } }).arrivesAt("/");
  // The failure is kept in session storage and the lasting skip flag stays unset, so a later
  // session gets another chance to show the slides.
  expect(storage.session().get("onboardingCmsFailure")).toBe(true);
  expect(storage.local().get("skipOnboarding")).toBeNull();
});

// The login can break at three points: the shop refuses it, it is accepted but no token follows,
// or the token comes and the customer's data doesn't. The second case also answers a logout, as
// the accepted login has to be undone.
it.each([
  ["is refused", { "account/login": refusedWith({ message: "Wrong." }) }, "Wrong."],
  [
    "gets no access token",
    { "account/login": done, "account/logout": done, "account/currentUser": () => accepted({ uid: "mia" }) },
    "error.title.login",
  ],
  [
    "brings no customer",
    {
      "account/login": done,
      token: () => json({ access_token: "a" }),
    },
    "error.title.login",
  ],
])("stays at a login that %s, and says so", async (problem, answers, text) => {
  const shop = open("/onboarding/login", { answers });
  shop.enter({ email: "mia@example.org", password: "secret" });
  shop.submit();
  await shop.showsDialog(text);
  // Only the case with a token ends logged in, although the customer's data is missing. The other
  // two must leave no login behind.
  expect(shop.store.getState().account.loggedIn).toBe(problem === "brings no customer");
  // A single entry in the history shows that the page neither moved on nor was opened a second
  // time.
  expect(shop.history.getHistoryStack()).toHaveLength(1);
});

// The scan may bring a number, be cancelled with a number at hand, or fail. Only the first may
// replace what was typed.
it.each([
  [() => Promise.resolve({ text: "0815", cancelled: false }), "0815"],
  [() => Promise.resolve({ text: "0815", cancelled: true }), "typed"],
  [() => Promise.reject(new Error("No camera")), "typed"],
])("takes the number from a scan that has one (case %#)", async (result, tfNr) => {
  const scan = vi.fn(result);
  // The page finds its scanner through this global, so it has to be in place before the button is
  // pressed.
  vi.stubGlobal("dornPhone", { scanner: { scan } });
  const shop = open("/onboarding/register/tarifoenter", { answers: { "tfc/check": done } });
  shop.enter({ lastname: "Neumann", tfNr: "typed" });
  shop.press(".onboarding__scan + button");
  // Waits for the scan to settle. In two of the cases the expected value is "typed", which is in
  // the field from the start, so the check below would otherwise pass before the scan had any
  // effect.
  await vi.waitFor(() => expect(scan.mock.settledResults[0]?.type).toMatch(/fulfilled|rejected/));
  await expect.poll(() => shop.input("tfNr")?.value).toBe(tfNr);
  shop.submit();
  await shop.arrivesAt("/onboarding/register/existingtarifo");
  expect(shop.sentTo("tfc/check")).toEqual([{ lastname: "Neumann", tfNr }]);
});

it.each(["tarifoenter", "registertarifo"])(
  "leads from %s to the login when the session has run out",
  async (step) => {
    // The refusal alone doesn't say that the session is over; the answer to the session check,
    // with loggedIn false, does. Both card requests share this refusal, since each step sends a
    // different one.
    const sessionEnded = refusedWith({ message: "Please log in." });
    const shop = open(`/onboarding/login/${step}`, {
      state: { account: { ...account, loggedIn: true, currentUser: { anonymous: false, uid: "mia" } } },
      answers: {
        "account/addresses/defaultAddress": () =>
          accepted({ ...sampleHolder, dateOfBirth: "28.09.1980", phone1: "01234" }),
        "tfc/assign": sessionEnded,
        "tfc/register": sessionEnded,
        "account/checksession": () => accepted({ loggedIn: false }),
      },
    });
    // The name comes from the default address. Entering starts after it has arrived, so the late
    // data can't mix with what the test types.
    await expect.poll(() => shop.input("lastname")?.value).toBe("Neumann");
    // The first step still lacks the card number, the other one only the consent, as the address
    // supplies the rest.
    shop.enter(step === "tarifoenter" ? { tfNr: "0815" } : { acceptedAgb: true });
    shop.submit();
    await shop.arrivesAt("/onboarding/login");
    await shop.showsDialog("Please log in.");
  },
);

// Two names are in play: "Alt" belongs to the checked card, "Neumann" to the holder who fills in
// the form. The request has to carry both, the card's as tfLastName and the holder's as lastname.
it("activates the checked card under its own name, though the holder gives another", async () => {
  const shop = open("/onboarding/register/existingtarifo", {
    state: { tarifo: { ...tarifo, tarifoData: { tfNr: "0815", lastname: "Alt" } } },
    answers: { "tfc/activate": () => accepted({ form: { number: "0815", tfLastName: "Neumann" } }) },
  });
  // The form starts with the card's name, which the holder's entry then overwrites. The card's
  // name must therefore come from the store when sending, not from this field.
  expect(shop.input("lastname")?.value).toBe("Alt");
  // Neither the form nor anything inside it may carry a tracking scope in the onboarding.
  expect(shop.find("form[data-tracking-scope], form [data-tracking-scope]")).toBeUndefined();
  shop.enter({ ...sampleHolder, phone: "01234", userid: "a@b", acceptedAgb: true });
  shop.enter({ password: "secret 12", passwordConfirmation: "secret 12" });
  shop.enterBirthday();
  shop.submit();
  await shop.arrivesAt("/onboarding/register/thankyou");
  expect(shop.sentTo("tfc/activate")).toMatchObject([
    { lastname: "Neumann", tfLastName: "Alt", number: "0815", country: "AT" },
  ]);
});

it("reports a lost card with the sister brand's fixed contact, and goes back to the choice", async () => {
  // The two brand flags are switched together, so that the shop counts as the sister brand alone.
  const shop = open("/onboarding/register/tarifolost", {
    config: { isVok: false, isSndr: true },
    answers: { "tfc/lostTF": done },
  });
  shop.enter({ ...sampleHolder, acceptedAgb: true });
  shop.enterBirthday();
  shop.submit();
  // Unlike activating or ordering, a reported loss doesn't end at the thank-you step. The
  // confirmation is a dialog shown over the choice.
  await shop.arrivesAt("/onboarding/register");
  await shop.showsDialog("tarifo.lost.confirmmessage");
  expect(shop.sentTo("tfc/lostTF")).toMatchObject([{ phone: "530682587654", userid: "userid" }]);
});

it("orders a card for the customer's account without any password", async () => {
  // The server's names differ from the form's: phone1 of the address is expected in the field
  // phone.
  const personalData = { ...sampleHolder, dateOfBirth: "28.09.1980", phone1: "01234" };
  const shop = open("/onboarding/login/registertarifo", {
    state: as({ uid: "mia@example.org" }),
    answers: { "account/addresses/defaultAddress": () => accepted(personalData), "tfc/register": done },
  });
  // The phone number shows that the address has reached the form. Submitting earlier would send
  // fields that are still empty.
  await expect.poll(() => shop.input("phone")?.value).toBe("01234");
  shop.enter({ acceptedAgb: true });
  shop.submit();
  await shop.arrivesAt("/onboarding/register/thankyou");
  // No user id is typed in this test: it is the uid of the customer in the store.
  expect(shop.sentTo("tfc/register")).toMatchObject([{ userid: "mia@example.org", country: "AT" }]);
  // Searching the text of all requests also catches names that begin with the word, such as
  // passwordConfirmation, and fields that are sent empty.
  expect(JSON.stringify(shop.sentTo("tfc/register"))).not.toContain("password");
});
