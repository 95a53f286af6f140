/*
 * Checks that nothing of a customer stays behind when their login ends, and that nothing of the
 * next one is lost. A small back end in the first beforeEach keeps one session in a variable
 * shared by all stores, so each further startedStore() acts as another tab or a reloaded page on
 * the same storage. Tests fill the shop as one customer, end the login in some way and then search
 * the whole state and storage for that name. Others hold back one answer to let a login overtake
 * it, or ask whether a visitor is told that the session has ended.
 */
import { tellEndedSession } from "@app/actions/basket/tellEndedSession";
import { addToCart } from "@app/actions/cart/addToCart";
import { handleEndedSession } from "@app/actions/checkout/checkoutErrors";
import { checkoutInit } from "@app/actions/checkout/checkoutInit";
import { leaveCheckout } from "@app/actions/checkout/leaveCheckout";
import { storeOrderCode, storeSettledOrderCode } from "@app/actions/checkout/payment/orderCode";
import { checkSession, followOtherTabs, getInitialSessionData } from "@app/actions/common/session";
import { setFormData } from "@app/actions/forms";
import { getReservationCartAction } from "@app/actions/reservation/reservationCart";
import { loginTarifo } from "@app/actions/tarifo/loginTarifo";
import { storeCard, storedCard } from "@app/actions/tarifo/storedCard";
import type { AppThunk } from "@app/reducer/reducers";
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { storage } from "@core/storage/storage";
import { answerRequests, empty, json, type SentRequest } from "@core/testing/answerRequests";
import { sampleProduct } from "@core/testing/sampleBasket";
import { setEnvironment } from "@core/testing/setEnvironment";
import { watchLoginExpiry } from "@shared/actions/expiredLogin";
import { login as sharedLogin } from "@shared/actions/login";
import { getOrder } from "@shared/actions/orders";
import { oauth } from "@shared/api/oauth";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { getAddresses } from "./addresses";
import { changeEmail } from "./credentials";
import { getCurrentUser } from "./currentUser";
import { followSharedLogin, loginAction } from "./login";
import { logoutAction } from "./logout";

const paul = { username: "paul@example.org", password: "secret" };
const mia = { username: "mia@example.org", password: "secret" };

/** The back end's session, which all tabs share. */
let customer: string | undefined;
/**
 * The last path segments that the back end currently answers with a 500.
 */
let refused: string[];
let sent: SentRequest[];
let store: ShopStore;

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  // Outside the app the linked price card would not be logged in, and its traces would be missing
  // from the tests.
  setEnvironment({ isNative: true });
  [customer, refused] = [undefined, []];
  store = startedStore();
  sent = answerRequests(async ({ url, body }) => {
    const path = url.split("/").at(-1) ?? "";
    // This comes before the session is changed, so a refused logout leaves the customer logged in
    // at the back end.
    if (refused.includes(path)) return empty(500);
    // Only a login under /account/ changes the session. Another address that ends in "login" does
    // not.
    if (path === "login" && url.includes("/account/")) customer = JSON.parse(String(body)).username;
    if (path === "logout") customer = undefined;
    if (path === "changemail") customer = JSON.parse(String(body)).userid;
    if (path === "addproduct") return json({ success: true, data: { entries: [] } });
    // The count of requests makes the tokens differ, so an old token cannot pass for a new one.
    if (path === "token") return json({ access_token: `token ${sent.length}` });
    const data = customer ? recordsOf(customer) : { anonymous: true };
    return json({ success: true, data: { ...data, loggedIn: Boolean(customer) } });
  });
});

/** What a customer's end loads anew belongs to its own test. */
afterEach(async () => {
  // The loop below waits with setTimeout, which would stand still on faked timers.
  vi.useRealTimers();
  // Ends once 20 ms have passed without a new request. The start at -1 makes sure that it waits at
  // least once.
  for (let before = -1; before !== sent.length; ) {
    before = sent.length;
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
});

/** Whatever is asked for names the customer. */
const recordsOf = (uid: string) => ({
  anonymous: false,
  uid,
  bonusCardLoginData: { bonuscardNumber: `card of ${uid}`, bonuscardLastname: uid },
  addresses: [{ id: "1", lastname: uid }],
  entries: [{ code: "1", name: `chosen by ${uid}` }],
  lastname: uid,
});

/**
 * The login comes first because the other requests are answered with the records of whoever is in
 * the session.
 */
async function shopAs(credentials: typeof paul) {
  await store.dispatch(loginAction(credentials));
  await store.dispatch(getCurrentUser());
  await Promise.all([
    store.dispatch(getAddresses()),
    store.dispatch(getOrder("4710")),
    store.dispatch(getReservationCartAction()),
    store.dispatch(checkoutInit()),
  ]);
  leaveTracesOf(credentials.username);
}

/**
 * Adds what the requests do not bring: typed forms, order codes and a cookie, each containing the
 * name.
 */
function leaveTracesOf(name: string) {
  store.dispatch(setFormData("reservationForm", { lastname: name }));
  store.dispatch({ type: "SHARED_SET_FORMDATA", data: { formName: "contact", formData: { email: name } } });
  storeOrderCode(`order of ${name}`);
  storeSettledOrderCode(`earlier order of ${name}`);
  storage.cookie().set("COOKIEKEY_RESERVATION_CARTPK", name, { omitPrefix: true });
}

/**
 * Everything goes into one string, so a new place in the store or the storage is searched without
 * a change here.
 */
const traces = () =>
  JSON.stringify([store.getState(), { ...localStorage }, { ...sessionStorage }, document.cookie]);

/** The ways in which Paul can end; each finishes with Mia, or with a guest. */
const roads: Record<string, () => Promise<unknown>> = {
  "a logout": () => store.dispatch(logoutAction()),
  async "a failed logout, and the next login"() {
    // The back end keeps Paul's session, and it is the login below that has to end what he left.
    refused = ["logout"];
    await store.dispatch(logoutAction());
    await store.dispatch(loginAction(mia));
  },
  async "a session that ran out with the page open"() {
    // The back end drops the session without a word to the page, which finds out from its next
    // question.
    customer = undefined;
    await store.dispatch(checkSession()).catch(() => undefined);
  },
  async "a current user who is nobody"() {
    customer = undefined;
    await store.dispatch(getCurrentUser());
  },
  async "a session that ran out with the page closed"() {
    customer = undefined;
    // The new store starts without Paul in its state, but his token and his traces are still on
    // the device.
    store = startedStore();
    await store.dispatch(getInitialSessionData()).catch(() => undefined);
  },
  async "a token that was lost before the page was closed"() {
    customer = undefined;
    // With a guest's token in its place, the token no longer shows that somebody was logged in.
    // The other traces have to.
    localStorage.removeItem("OauthToken");
    localStorage.setItem("OauthAnonymousToken", '{"access_token":"a"}');
    store = startedStore();
    await store.dispatch(getInitialSessionData());
  },
  async "another customer in the session, whose token another tab has stored"() {
    customer = mia.username;
    localStorage.setItem("OauthTokenOwner", mia.username);
    localStorage.setItem("OauthToken", '{"access_token":"from another tab"}');
    // The device is shared, so the other tab's login has already written over Paul's card and
    // traces there. What is left of him is in this tab's state.
    storeCard({ tfNr: "1", lastname: "Mia" });
    leaveTracesOf("mia");
    await store.dispatch(getCurrentUser());
  },
  async "a login over a session that had run out unseen"() {
    // Nobody has told the shop that the first login is over, so the next login has to clear up by
    // itself.
    await store.dispatch(loginAction(mia));
  },
  async "a login of the shared package over it"() {
    await store.dispatch(sharedLogin(mia, followSharedLogin(store.dispatch)));
  },
  async "another tab with the next customer"() {
    store.dispatch(followOtherTabs());
    // The store variable stands for the tab in use. It is switched to a second tab for the logout
    // and login, and back again to inspect the first.
    const thisTab = store;
    store = startedStore();
    await store.dispatch(logoutAction());
    await store.dispatch(loginAction(mia));
    store = thisTab;
    tellOtherTabs();
  },
  async "a logout in another tab during the checkout"() {
    const thisTab = store;
    store.dispatch(followOtherTabs());
    window.history.pushState(null, "", "/checkout/address");
    store = startedStore();
    await store.dispatch(logoutAction());
    store = thisTab;
    tellOtherTabs();
    // The logout was the customer's own, so the traces go while the page is still in the checkout.
    // The path is put back only after that, as leaving would otherwise be a possible cause.
    await vi.waitFor(() => expect(traces()).not.toContain("paul@"));
    window.history.pushState(null, "", "/cart");
  },
  async "a session that ran out during the checkout, which is left then"() {
    window.history.pushState(null, "", "/checkout/address");
    customer = undefined;
    await store.dispatch(checkSession());
    expect(store.getState().account.loggedIn).toBe(false);
    // A session that merely ran out keeps its data during the checkout, although the login already
    // counts as ended. Only leaveCheckout clears it.
    expect(traces()).toContain("paul@");
    window.history.pushState(null, "", "/cart");
    store.dispatch(leaveCheckout());
  },
};

/**
 * Browsers send a storage event to the other pages, not to the one that wrote. Here both tabs live
 * in one window, so the event has to be sent by hand.
 */
const tellOtherTabs = () => window.dispatchEvent(new StorageEvent("storage", { key: "OauthToken" }));

it.each(Object.entries(roads))("leaves nothing of a customer after %s", async (_road, end) => {
  await shopAs(paul);
  // Makes sure that there is something to lose: with fewer traces the search at the end would
  // prove little.
  expect(traces().match(/paul@/g)?.length).toBeGreaterThan(8);
  await end();
  // Some roads resolve before the clearing up is complete, so the search is repeated until it
  // finds nothing.
  await vi.waitFor(() => expect(traces()).not.toContain("paul@"));
});

// The back end accepts the login but refuses the token. The customer may have been recognized by
// then and must be forgotten again.
it.each([
  ["the shop's own login", () => store.dispatch(loginAction(paul))],
  ["the shared package's", () => store.dispatch(sharedLogin(paul, followSharedLogin(store.dispatch)))],
])("leaves nothing of a customer after half a login by %s", async (_road, logIn) => {
  refused = ["token"];
  await logIn();
  await vi.waitFor(() => expect(traces()).not.toContain("paul@"));
  expect(store.getState().account.loggedIn).toBe(false);
});

it("keeps the next customer's data that another tab has put on the device", async () => {
  await shopAs(paul);
  const thisTab = store;
  store = startedStore();
  await store.dispatch(logoutAction());
  await store.dispatch(loginAction(mia));
  // No storage event is sent, so the first tab, which still shows Paul, learns of Mia from its own
  // check. Clearing up after him must not touch her token on the device.
  await thisTab.dispatch(checkSession());
  expect(localStorage.getItem("OauthToken")).not.toBeNull();
  expect(thisTab.getState().account).toMatchObject({ loggedIn: true, customer: mia.username });
});

it("follows a guest's other tab into a login and out again", async () => {
  const thisTab = store;
  thisTab.dispatch(followOtherTabs());
  store = startedStore();
  await store.dispatch(loginAction(paul));
  tellOtherTabs();
  // waitFor returns the state of the moment in which the user had arrived, and the next check
  // looks at that state.
  const { account } = await vi.waitFor(() => {
    expect(thisTab.getState().account.currentUser).toMatchObject({ uid: paul.username });
    return thisTab.getState();
  });
  expect(account).toMatchObject({ loggedIn: true, customer: paul.username });

  await store.dispatch(logoutAction());
  tellOtherTabs();
  await vi.waitFor(() => expect(JSON.stringify(thisTab.getState())).not.toContain("paul@"));
});

it("keeps a guest's own price card, and all of a customer who has changed their address", async () => {
  // A guest can log in a price card without an account. A check that finds no session must not
  // take it for the leftover of a customer.
  await store.dispatch(loginTarifo({ tfNr: "007", lastname: "Guest" }));
  await store.dispatch(checkSession()).catch(() => undefined);
  await store.dispatch(getCurrentUser());
  expect(store.getState().tarifo.loggedIn).toBe(true);

  await shopAs(paul);
  await store.dispatch(changeEmail("pauline@example.org"));
  // changeEmail does not wait for the current user to be loaded again, so the new name arrives
  // later.
  await vi.waitFor(() => expect(store.getState().account.customer).toBe("pauline@example.org"));
  await store.dispatch(checkSession());
  expect(store.getState().account.loggedIn).toBe(true);
  // The order code still carries the old name, which shows that the change was not treated as a
  // change of customer.
  expect(traces()).toContain("order of paul@");
});

it("keeps all of a customer whose address was changed on another device", async () => {
  await shopAs(paul);
  // Here the shop did not make the change itself, so the old name is still stored as the token's
  // owner when the new one arrives.
  customer = "pauline@example.org";
  await store.dispatch(getCurrentUser());
  expect(store.getState().account).toMatchObject({ loggedIn: true, customer });
  expect(localStorage.getItem("OauthTokenOwner")).toBe(customer);
  expect(storedCard().tfNr).toContain("card of paul");
  expect(traces()).toContain("order of paul@");
});

describe("who looks for a basket", () => {
  // Does nothing unless a case holds back its logout, so the test can call it in every case.
  let confirmLogout = () => {};

  // Closes the dialog after looking, so that a second call reports a new message and not the old
  // one.
  async function isTold() {
    await store.dispatch(tellEndedSession());
    const { open } = store.getState().modal;
    store.dispatch({ type: "CLOSE_MODAL" });
    return open;
  }

  it.each([
    ["a session that ran out", () => {}],
    [
      "a session that ran out before a reload",
      async () => {
        store = startedStore();
        await store.dispatch(getInitialSessionData()).catch(() => undefined);
      },
    ],
    [
      "a session of which the browser has kept no token",
      async () => {
        // The end of the session is undone here: the back end still knows the customer, but the
        // browser has kept nothing.
        customer = paul.username;
        localStorage.clear();
        store = startedStore();
        await store.dispatch(getInitialSessionData()).catch(() => undefined);
        // The guest's token comes after the start has been answered. Its arrival shows that this
        // follow-up has finished.
        await vi.waitFor(() => expect(localStorage.getItem("OauthAnonymousToken")).not.toBeNull());
      },
    ],
    [
      "a login whose token had not come before a reload",
      async () => {
        customer = paul.username;
        localStorage.removeItem("OauthToken");
        store = startedStore();
        await store.dispatch(getInitialSessionData()).catch(() => undefined);
        await vi.waitFor(() => expect(localStorage.getItem("OauthAnonymousToken")).not.toBeNull());
      },
    ],
    [
      "a login that was given no token",
      async () => {
        localStorage.removeItem("OauthToken");
        refused = ["token"];
        await store.dispatch(loginAction(paul));
        // Only the login was to fail. The questions that isTold asks afterwards need answers
        // again.
        refused = [];
      },
    ],
    [
      "a token that was refused while the logout got lost",
      async () => {
        store.dispatch(watchLoginExpiry());
        // The token is refused and the logout that follows does not get through either, so it is
        // left to the later check to find the session gone.
        refused = ["token", "logout", "currentuser"];
        await oauth(store.getState().config)
          .handleAccessTokenError()
          .catch(() => undefined);
        refused = [];
        await store.dispatch(checkSession()).catch(() => undefined);
      },
    ],
  ])("is told once of %s, after no failed question, and again when it happens again", async (_what, end) => {
    // The second round shows that a new login lets the message come again after it has been given
    // once.
    for (const _time of [1, 2]) {
      await store.dispatch(loginAction(paul));
      expect(await isTold()).toBe(false);
      customer = undefined;
      refused = ["checksession"];
      // A check answered with a 500 leaves open whether the session has ended. It must neither
      // show the message nor use it up, as the first question after the end still expects it.
      expect(await isTold()).toBe(false);
      refused = [];
      await end();
      expect([await isTold(), await isTold()]).toEqual([true, false]);
    }
  });

  it.each([
    ["a guest", () => store.dispatch(getInitialSessionData()).catch(() => undefined)],
    [
      "who has logged out",
      async () => {
        await store.dispatch(loginAction(paul));
        await store.dispatch(logoutAction());
      },
    ],
    [
      "who has logged in again",
      async () => {
        await store.dispatch(loginAction(paul));
        customer = undefined;
        await store.dispatch(checkSession());
        await store.dispatch(loginAction(paul));
      },
    ],
    [
      "whose logout the back end has not confirmed yet",
      async () => {
        await store.dispatch(loginAction(paul));
        confirmLogout = holdBack("logout");
        void store.dispatch(logoutAction());
        // The back end has ended the session, but the answer is still held back. Whoever asks now
        // finds no session, although the customer ended it on purpose.
        await vi.waitFor(() => expect(customer).toBeUndefined());
      },
    ],
    [
      "who is being told that their token has run out",
      async () => {
        store.dispatch(watchLoginExpiry());
        await store.dispatch(loginAction(paul));
        // Set after the login, which needs a token of its own.
        refused = ["token"];
        const confirm = holdBack("logout");
        oauth(store.getState().config)
          .handleAccessTokenError()
          .catch(() => undefined);
        await vi.waitFor(() => expect(customer).toBeUndefined());
        // Lets the logout be confirmed while isTold is already asking, so the two overlap.
        setTimeout(confirm, 50);
      },
    ],
    [
      "whose logout was never confirmed, after a reload",
      async () => {
        await store.dispatch(loginAction(paul));
        refused = ["logout", "checksession"];
        await store.dispatch(logoutAction());
        // The session ends by itself while the logout is still unconfirmed. The customer wanted to
        // leave, so this is no news to them.
        customer = undefined;
        store = startedStore();
        await store.dispatch(getCurrentUser());
        refused = [];
      },
    ],
    [
      "whom the checkout has told, after a reload",
      async () => {
        await store.dispatch(loginAction(paul));
        await store.dispatch(getCurrentUser());
        window.history.pushState(null, "", "/checkout/address");
        customer = undefined;
        store.dispatch(handleEndedSession());
        await vi.waitFor(() => expect(store.getState().modal.open).toBe(true));
        // The new store has an empty dialog, so what prevents a second message has to outlast the
        // page.
        store = startedStore();
        window.history.pushState(null, "", "/checkout/thankyou");
        await store.dispatch(checkSession());
      },
    ],
    [
      "who comes days later",
      async () => {
        await store.dispatch(loginAction(paul));
        customer = undefined;
        await store.dispatch(checkSession());
        // Only the date is faked, two days ahead, so requests and waits go on as usual. The
        // afterEach above restores it.
        vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 2 * 24 * 3_600_000 });
      },
    ],
  ])("hears nothing: %s", async (_who, come) => {
    await come();
    expect(await isTold()).toBe(false);
    // Lets a logout that was held back finish within its own test.
    confirmLogout();
  });

  it("is told also after the checkout has noticed it and said nothing", async () => {
    await store.dispatch(loginAction(paul));
    window.history.pushState(null, "", "/checkout/login");
    customer = undefined;
    await store.dispatch(checkSession());
    window.history.pushState(null, "", "/cart");
    store.dispatch(leaveCheckout());
    // Each attempt asks anew and closes the dialog, until leaving the checkout has taken effect.
    await vi.waitFor(async () => expect(await isTold()).toBe(true));
  });
});

// The forms are renewed only where something was left that they may show. With the bare name of an
// owner formOwner stays at 0, with a stored card it goes to 1. The name is removed in both cases.
it.each([
  ["keeps", "nothing", undefined, 0],
  ["renews", "a price card, which a form may show", { tfNr: "1", lastname: "Preis" }, 1],
])("%s the visitor's forms where a former customer has left %s", async (_does, _left, card, renewals) => {
  localStorage.setItem("OauthTokenOwner", mia.username);
  if (card) storeCard(card);
  await store.dispatch(getCurrentUser());
  expect(localStorage.getItem("OauthTokenOwner")).toBeNull();
  expect(store.getState().sharedAccount.formOwner).toBe(renewals);
});

it("confirms what a visitor has put into the cart while a former customer is forgotten", async () => {
  await store.dispatch(loginAction(paul));
  customer = undefined;
  store = startedStore();
  // The product is on its way while the start forgets the former customer. Forgetting must not
  // make the visitor's own request count as outdated, so it still ends as "done".
  const arrive = holdBack("addproduct");
  const adding = store.dispatch(addToCart({ product: sampleProduct("sofa") }, "addtocart"));
  await store.dispatch(getInitialSessionData()).catch(() => undefined);
  expect(localStorage.getItem("OauthTokenOwner")).toBeNull();
  arrive();
  expect((await adding).state).toBe("done");
  expect(store.getState().modal).toMatchObject({ open: true, notificationType: "addtocart" });
});

it("ends a session whose logout was still waiting when the page was loaded anew", async () => {
  await store.dispatch(loginAction(paul));
  const arrive = holdBack("addproduct");
  void store.dispatch(addToCart({ product: sampleProduct("sofa") }, "addtocart"));
  void store.dispatch(logoutAction());
  // The logout waits for the product that is under way, so the session is still open when the page
  // is loaded again. The next start has to end it.
  expect(customer).toBe(paul.username);
  store = startedStore();
  await store.dispatch(getInitialSessionData()).catch(() => undefined);
  expect(customer).toBeUndefined();
  arrive();
});

it.each([
  ["waits for what is on its way into the cart", true],
  ["does not wait for ever", false],
])("a logout %s", async (_what, isAnswered) => {
  await store.dispatch(loginAction(paul));
  const arrive = holdBack("addproduct");
  // Faked only after the login, whose own waits therefore run in real time.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const adding = store.dispatch(addToCart({ product: sampleProduct("sofa") }, "addtocart"));
  const logout = store.dispatch(logoutAction());
  // After 9 seconds the logout is still waiting. A further second, 10 in all, is as long as it may
  // take without an answer.
  await vi.advanceTimersByTimeAsync(9000);
  expect(customer).toBe(paul.username);
  if (isAnswered) arrive();
  else await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  await logout;
  expect(customer).toBeUndefined();
  arrive();
  // An answer in time counts as "done". Once the logout has gone ahead without it, the same answer
  // is "outdated".
  expect((await adding).state).toBe(isAnswered ? "done" : "outdated");
  // It would stand over the next customer's login.
  expect(store.getState().modal.open).toBe(false);
});

it("keeps the login with which the same customer has come back in another tab", async () => {
  await store.dispatch(loginAction(paul));
  const arrive = holdBack("logout");
  const logout = store.dispatch(logoutAction());
  await vi.waitFor(() => expect(customer).toBeUndefined());
  store = startedStore();
  await store.dispatch(getInitialSessionData()).catch(() => undefined);
  await store.dispatch(loginAction(paul));
  arrive();
  await logout;
  // The stored owner has the same name before and after, so the name alone cannot show the late
  // logout that this login is a newer one.
  expect([customer, localStorage.getItem("OauthTokenOwner")]).toEqual([paul.username, paul.username]);
  expect(localStorage.getItem("OauthToken")).not.toBeNull();
});

/** The locks that a browser's tabs share, as far as logins need them. */
function shareLocks() {
  let logins = 0;
  async function request(_name: string, options: LockOptions, run: (lock: object | null) => unknown) {
    // A request with ifAvailable does not wait: it is given null while a lock is held and an
    // object otherwise. It does not count as a holder itself.
    if (options.ifAvailable) return run(logins > 0 ? null : {});
    logins++;
    // The count goes down after a failed run as well, so a refused login does not block the
    // others.
    return Promise.resolve(run({})).finally(() => logins--);
  }
  vi.stubGlobal("navigator", { ...navigator, locks: { request } });
}

/** The back end does what it is asked at once, but the first answer to this comes when the test says so. */
function holdBack(wantedPath: string) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Takes whatever fetch is in place now, so the prepared answers go on working behind it.
  const answerAtOnce = globalThis.fetch;
  let isHeld = false;
  vi.stubGlobal("fetch", async (url: string, init: RequestInit) => {
    // The request is passed on before the wait, so the session has already changed while the page
    // still knows nothing of it.
    const answer = await answerAtOnce(url, init);
    if (url.endsWith(wantedPath) && !isHeld) {
      // Set before the wait, so a second request to the same path goes through while the first is
      // held.
      isHeld = true;
      await isReleased;
    }
    return answer;
  });
  return release;
}

/** As this tab sees it. */
async function logInElsewhere() {
  customer = mia.username;
  localStorage.removeItem("OauthAnonymousToken");
  localStorage.setItem("OauthTokenOwner", mia.username);
  localStorage.setItem("OauthToken", '{"access_token":"from another tab"}');
  // The storage is complete before the event is sent, since this tab reads it in response.
  tellOtherTabs();
}

// Two places to log in and four late answers make eight tests. In each the answer was asked for
// before the login and arrives after it, so it must not undo the login.
describe.each([
  ["this tab", () => store.dispatch(loginAction(mia))],
  ["another tab", logInElsewhere],
])("a login in %s", (_tab, logIn) => {
  it.each<[string, string, () => AppThunk<Promise<unknown>>, string[]]>([
    ["the start", "initialSessionData", getInitialSessionData, []],
    ["a session check", "checksession", checkSession, []],
    ["the logout of the customer before", "logout", logoutAction, []],
    ["a failed logout of the customer before", "logout", logoutAction, ["logout"]],
  ])("outlives a late answer to %s", async (_what, path, ask, refusals) => {
    // A logout needs somebody to log out. The other two questions start from a guest with a token.
    if (path === "logout") await store.dispatch(loginAction(paul));
    else localStorage.setItem("OauthAnonymousToken", '{"access_token":"a"}');
    store.dispatch(followOtherTabs());
    refused = refusals;
    const arrive = holdBack(path);
    const asking = store.dispatch(ask()).catch(() => undefined);
    // Logging in before the question has been sent would not test a late answer.
    await vi.waitFor(() => expect(sent.some(({ url }) => url.endsWith(path))).toBe(true));
    refused = [];
    await logIn();
    arrive();
    await asking;

    await vi.waitFor(() => expect(store.getState().account.currentUser).toMatchObject({ uid: mia.username }));
    const { account, modal } = store.getState();
    // The loading flag counts too: an answer that is ignored must not leave the page waiting.
    expect(account).toMatchObject({ loggedIn: true, loggedInLoading: false, customer: mia.username });
    expect(modal.open).toBe(false);
    expect([customer, localStorage.getItem("OauthTokenOwner")]).toEqual([mia.username, mia.username]);
    expect(localStorage.getItem("OauthToken")).not.toBeNull();
  });
});

it.each([
  ["this tab", () => store],
  ["another tab", startedStore],
])("lets the session check of %s wait for a login that is under way", async (_tab, checkingTab) => {
  shareLocks();
  // The longer path is needed because "csrftoken" ends in "token" as well, and only the first
  // match is held back.
  const grantToken = holdBack("/oauth/token");
  const login = store.dispatch(loginAction(mia));
  // The back end knows the customer and the device has no token yet. A check that judged by this
  // state could end the login.
  await vi.waitFor(() => expect(customer).toBe(mia.username));
  const check = checkingTab().dispatch(checkSession());
  // Gives a check that does not wait the time to do its damage before the token arrives.
  await new Promise((resolve) => setTimeout(resolve, 20));
  grantToken();
  await Promise.all([login, check]);
  expect([customer, store.getState().account.loggedIn]).toEqual([mia.username, true]);
});
