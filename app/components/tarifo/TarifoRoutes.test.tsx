/*
 * Runs the card screens through their real routes and store, with prepared answers in place of the
 * shop's. Each test opens an address, fills or taps what is on the screen, and then checks the
 * requests sent, the dialog shown or the address reached. Many cases turn on order: an answer that
 * arrives after typing, a second tap, or another card that turns up while the first one's data is
 * loading.
 */
import { loginTarifo } from "@app/actions/tarifo/loginTarifo";
import { storeCard } from "@app/actions/tarifo/storedCard";
import { configureStore } from "@app/store/configureStore";
import { accepted } from "@app/testing/basketShop";
import { cardSettings, done, lost, openCardShop, refusedWith, sampleHolder } from "@app/testing/cardShop";
import { setTimeZone } from "@core/testing/setTimeZone";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it, vi } from "vitest";
import TarifoRoutes from "./TarifoRoutes";

/**
 * Fixes the routes as the first argument, so that a test passes just the address and its options.
 */
const open = openCardShop.bind(null, TarifoRoutes);
const card = { lastname: "Lang", tfNr: "12345678901234567" };
const login = { userid: "ina@example.org", password: "secret 12", passwordConfirmation: "secret 12" };
/**
 * Slices of a fresh store, which the tests spread and change in single fields, so the rest keeps
 * its real initial values.
 */
const { account, tarifo } = configureStore({}).getState();
const loggedIn = {
  account: { ...account, loggedIn: true, currentUser: { anonymous: false, uid: "mia@example.org" } },
};
/**
 * Its appName is one of the sisterApps in TarifoLost, which gives the lost card report a fixed
 * contact.
 */
const sister = { isVok: false, finalConfig: { ...cardSettings, appName: "pellaro" } };

// Browser storage outlives a single test, and a card left there would log itself in during the
// next one.
beforeEach(() => localStorage.clear());

it("logs the stored card in, and tells tag scripts no more than the end of its number", async () => {
  storeCard(card);
  const { find, sentTo } = open("/tarifo", { answers: { "tfc/login": done } });
  // The image is there only after the login has been answered, so the test has to wait for it.
  await expect
    .poll(() => find("img")?.getAttribute("src"))
    .toBe(`https://images.test/barcode/code/${card.tfNr}`);
  expect(sentTo("tfc/login")).toEqual([card]);
  // Of 17 digits the first 14 are masked and the last three stay.
  expect(document.body.dataset.trackingCode).toBe("**************567");
});

it("keeps a card number from changing the barcode's address", () => {
  // Slash and question mark have to arrive encoded: "../1?x" becomes "..%2F1%3Fx", which stays one
  // segment of the path and starts no query.
  const tarifoData = { ...card, tfNr: "../1?x" };
  const { find } = open("/tarifo", { state: { tarifo: { ...tarifo, loggedIn: true, tarifoData } } });
  expect(find("img")?.getAttribute("src")).toBe("https://images.test/barcode/code/..%2F1%3Fx");
});

it("tells why the stored card was refused", async () => {
  storeCard(card);
  // Both messages of the refusal are expected in the dialog, joined by a space.
  const answers = { "tfc/login": refusedWith({ message: "Blocked." }, { message: "Call us." }) };
  await open("/tarifo", { answers }).showsDialog("Blocked. Call us.");
});

// Each row names the address, the request that gets lost, and the state that lets the screen send
// it. The first row has no login, so the stored card is tried; the second needs a login to pass
// the route; the third needs the card in tarifoData to count as checked.
it.each([
  ["/tarifo", "login", { tarifo }],
  ["/tarifochangedata", "user", { tarifo: { ...tarifo, loggedIn: true } }],
  ["/tarifoactivateform", "user", { tarifo: { ...tarifo, tarifoData: card } }],
])("offers at %s to ask for the card again when nobody has answered, and no empty form", async (...row) => {
  const [address, request, state] = row;
  storeCard(card);
  const { find, store } = open(address, { state, answers: { [`tfc/${request}`]: lost } });
  await expect.poll(() => find("[role=alert] button")).toBeDefined();
  // The closed modal matters on /tarifo, where the same error would otherwise open the login
  // dialog as well.
  expect([find("form"), store.getState().modal.open]).toEqual([undefined, false]);
});

it("says which login is missing, one warning at a time and where it can be seen", () => {
  // The spy records each call's "this", which is the element that was scrolled.
  const scroll = vi.spyOn(Element.prototype, "scrollIntoView");
  const { find, press, history } = open("/tarifo", {
    messages: {
      "mobile.tarifo.change.loginwarning": "Card first",
      "mobile.tarifo.change.account.loginwarning": "Account first",
    },
  });
  press("a[href$=tarifochangedata]");
  expect(find(".errormessages")?.textContent).toBe("Card first");
  press("a[href$=orderpass]");
  // The first warning has to be gone, not just followed by the second.
  expect(find(".tarifo-page")?.textContent).not.toContain("Card first");
  expect(find(".errormessages")?.textContent).toBe("Account first");
  expect(scroll.mock.contexts.at(-1)).toBe(find(".errormessages"));
  // Both taps were stopped: the links' own addresses were not followed.
  expect(history.location.pathname).toBe("/tarifo");
});

it.each(["/tarifozoom", "/tarifochangedata"])(
  "leads from %s to the login without a card",
  async (address) => {
    const { arrivesAt, sentTo } = open(address, { answers: { "tfc/login": refusedWith() } });
    await arrivesAt("/tarifo");
    // A login is tried even with no card stored, and both values are then null. Its refusal leads
    // to /tarifo, and the holder's data is never asked for.
    expect(sentTo("tfc/login")).toEqual([{ tfNr: null, lastname: null }]);
    expect(sentTo("tfc/user")).toEqual([]);
  },
);

it.each([
  ["refused", refusedWith({ message: "No." }), "error.message.wrongTarifoCredentials"],
  ["refused without a reason", refusedWith(), "error.message.wrongTarifoCredentials"],
  ["lost", lost, "error.message.default"],
])("tells of a check that was %s", async (_, answer, text) => {
  const shop = open("/tarifoactivate", { answers: { "tfc/check": answer } });
  shop.enter(card);
  shop.submit();
  await shop.showsDialog(text);
  // A failed check must not open the second step.
  expect(shop.history.location.pathname).toBe("/tarifoactivate");
});

it("orders one card for two taps, with the account's data and nothing hidden in the way", async () => {
  const personalData = {
    ...sampleHolder,
    dateOfBirth: "28.09.1980",
    phone1: "01234",
    phone2: "0664 123 456",
  };
  const shop = open("/orderpass", {
    config: sister,
    state: loggedIn,
    answers: { "account/addresses/defaultAddress": () => accepted(personalData), "tfc/register": done },
  });
  // Typed before the account's address has arrived. Waiting for the phone number then proves that
  // the answer fills the untouched fields, and the record below that it leaves the typed first
  // name alone.
  shop.enter({ firstname: "Typed first", companyFields: true, company: "No tax number" });
  await expect.poll(() => shop.input("phone")?.value).toBe("01234");
  shop.enter({ companyFields: true, acceptedAgb: true });
  shop.submit();
  // The second tap comes while the first request is still running. The expected list has a single
  // entry, and toMatchObject compares the length of arrays too, so a second order would fail the
  // test.
  shop.submit();

  await shop.arrivesAt("/tarifo");
  // The typed company is not sent, phone2 arrives as phoneAlternative, and the userid is the one
  // of the account in the state, with no password.
  expect(shop.sentTo("tfc/register")).toMatchObject([
    {
      firstname: "Typed first",
      dateOfBirth: "28.09.1980",
      country: "AT",
      company: "",
      phoneAlternative: "0664 123 456",
      userid: "mia@example.org",
      password: "",
    },
  ]);
});

// In the second row the customer is logged in but has no record, so TarifoOrder finds no userid
// and the form asks for a login. The parameter named account hides the constant of that name.
it.each([
  ["a shop login", account],
  ["the customer's record", { ...account, loggedIn: true }],
])("orders under the typed address without %s, and marks what is refused", async (_, account) => {
  const answers = { "tfc/register": refusedWith({ field: "userid", message: "Taken." }) };
  const shop = open("/orderpass", { answers, state: { account } });
  shop.enter({ ...sampleHolder, ...login, phone: "01234", passwordConfirmation: "other", acceptedAgb: true });
  shop.enterBirthday();
  shop.submit();
  // The two passwords differ, so the form marks the field itself. That nothing was sent shows
  // further down, where the list holds just the second attempt.
  expect(shop.find("input[aria-invalid]")).toBe(shop.input("passwordConfirmation"));

  shop.enter(login);
  shop.submit();
  await shop.showsDialog("Taken.");
  await expect.poll(() => shop.find("input[aria-invalid]")).toBe(shop.input("userid"));
  expect(shop.sentTo("tfc/register")).toMatchObject([login]);
  // The whole state is searched as text, so the password is found wherever it might have been
  // kept.
  expect(JSON.stringify(shop.store.getState())).not.toContain(login.password);
});

it("leads a customer whose session has run out from their order to the login, and says why", async () => {
  const shop = open("/orderpass", {
    state: loggedIn,
    answers: {
      "account/addresses/defaultAddress": () => accepted({ ...sampleHolder, phone1: "01234" }),
      "account/checksession": () => accepted({ loggedIn: false }),
      "tfc/register": refusedWith({ message: "Log in again." }),
    },
  });
  // Waits until the customer's data is in the form, so that the order is sent as a customer's and
  // the session ends only afterwards.
  await expect.poll(() => shop.input("phone")?.value).toBe("01234");
  shop.enterBirthday();
  shop.enter({ acceptedAgb: true });
  shop.submit();
  await shop.showsDialog("Log in again.");
  // TarifoOrder remembers that there was a customer. Without that, the lost login would turn the
  // screen into the form for a new account.
  await shop.arrivesAt("/account");
});

it("activates the checked card with its own holder, whatever was there before or logs in meanwhile", async () => {
  const before = { form: { firstname: "Other", floor: "9" } };
  const form = { ...sampleHolder, phone: "01234", dateOfBirth: "Sun Sep 28 00:00:00 CEST 1980" };
  const shop = open("/tarifoactivateform", {
    state: { tarifo: { ...tarifo, tarifoData: card, user: before } },
    answers: {
      "tfc/user": () => accepted({ form }),
      "tfc/login": done,
      "tfc/activate": () => accepted({ form: { number: card.tfNr, tfLastName: "Neumann" } }),
    },
  });
  // The store already holds another holder, whose first name must not show while the right one is
  // loading.
  expect(shop.input("firstname")?.value).toBe("");
  // Another card logs in before the holder's data has arrived. The form must still fill with the
  // checked card's holder, and the activation must still name the checked number.
  await shop.store.dispatch(loginTarifo({ lastname: "Linked", tfNr: "1" }));
  await expect.poll(() => shop.input("firstname")?.value).toBe("Ina");
  shop.enter({ ...login, acceptedAgb: true });
  shop.submit();

  await shop.arrivesAt("/tarifo");
  // The floor is empty and not the "9" of the holder before, and the long date has become
  // 28.09.1980. The surname is the one from the form, while tfLastName keeps the one the card was
  // checked with.
  expect(shop.sentTo("tfc/activate")).toMatchObject([
    { lastname: "Neumann", floor: "", dateOfBirth: "28.09.1980", tfLastName: "Lang", number: card.tfNr },
  ]);
});

it("changes the data of the card that was asked for, with nothing of the holder before", async () => {
  storeCard(card);
  const before = { form: { firstname: "Other", userid: "other@example.org" } };
  const form = { ...sampleHolder, phone: "01234", dateOfBirth: "Sun Sep 28 00:00:00 CEST 1980" };
  const shop = open("/tarifochangedata", {
    state: { tarifo: { ...tarifo, loggedIn: true, user: before } },
    answers: { "tfc/user": () => accepted({ form }) },
  });
  // The stored card changes after the request has gone out. The number in the form has to be that
  // of the card asked for, or the change would be sent for the wrong one.
  storeCard({ lastname: "Linked", tfNr: "1" });
  await expect.poll(() => shop.input("firstname")?.value).toBe("Ina");
  // The loaded data has no userid, so an address here could only come from the holder before.
  expect([shop.input("number")?.value, shop.input("userid")?.value]).toEqual([card.tfNr, ""]);
});

it("steps back from the change of data, not on to the card", async () => {
  const { history, press, arrivesAt } = open("/tarifo", { state: { tarifo: { ...tarifo, loggedIn: true } } });
  update(() => history.push("/tarifochangedata"));
  press(".subheader__button--back");
  await arrivesAt("/tarifo");
  // Going back must remove the entry that was pushed. A further push of /tarifo would reach the
  // same address but leave an earlier page behind.
  expect(history.hasEarlierPage()).toBe(false);
});

it("sends who has no checked card back to the check", async () => {
  await open("/tarifoactivateform").arrivesAt("/tarifoactivate");
});

// A row gives the configuration, what is typed beyond the sample holder, and the contact expected
// in the request. The sister brand types no contact and still sends one.
it.each([
  [
    "the main brand",
    testConfig(cardSettings),
    { phone: "01234", userid: "a@b", lift: true, additional: "Yard" } as const,
    { phone: "01234", userid: "a@b" },
  ],
  ["a sister brand", sister, {}, { phone: "530682587654", userid: "userid" }],
])("reports a lost card of %s", async (_, config, more, contact) => {
  // Sets the time zone, so that the expected day of birth does not depend on the machine running
  // the test.
  setTimeZone("Europe/Berlin");
  const shop = open("/lostpass", { config, answers: { "tfc/lostTF": done } });
  shop.enter({ ...sampleHolder, ...more, acceptedAgb: true });
  shop.enterBirthday();
  shop.submit();
  await shop.arrivesAt("/tarifo");
  // Compared with toEqual, so a further field with a value would fail: the lift and the additional
  // text typed for the main brand must not be sent.
  expect(shop.sentTo("tfc/lostTF")).toEqual([
    { ...sampleHolder, ...contact, country: "AT", dateOfBirth: "28.09.1980", acceptedAgb: true },
  ]);
});
