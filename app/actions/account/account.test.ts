/*
 * Runs the customer's thunks for login, logout, address book and personal data against a started
 * store, with the back end replaced by prepared answers. A test hands its answers to answerWith,
 * dispatches a thunk and then reads the store, the browser's storage or the list of requests.
 * Calling answerWith again in the same test moves the back end on to its next stage, such as from
 * a customer to a guest. The store variable is replaced before each test while the browser's
 * storage outlives a store, so a second startedStore() in a test stands for a restart of the page.
 */
import { storeOrderCode } from "@app/actions/checkout/payment/orderCode";
import { getNotificationsAction } from "@app/actions/push/notifications";
import { loginTarifo } from "@app/actions/tarifo/loginTarifo";
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { generateDefaultAddressSendData } from "@app/utils/addressutils";
import { getAmazonPayLoggedInCookie, setAmazonPayLoggedInCookie } from "@app/utils/amazonPayStorage";
import { storage } from "@core/storage/storage";
import { answerByPath, answerRequests, empty, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { login as sharedLogin } from "@shared/actions/login";
import { getOrder } from "@shared/actions/orders";
import { beforeEach, expect, it, vi } from "vitest";
import { getAddresses, updateDefaultAddress } from "./addresses";
import { getCurrentUser } from "./currentUser";
import { followSharedLogin, loginAction } from "./login";
import { isLogoutOpen, logoutAction } from "./logout";
import { changeUserAlias, updatePersonalData } from "./personalData";
import { registerByOrderAction } from "./register";

const credentials = { username: "mia@example.org", password: "secret" };
const mia = { anonymous: false, alias: "Mia", uid: "mia@example.org" };

let store: ShopStore;
beforeEach(() => {
  localStorage.clear();
  store = startedStore();
});

/**
 * The returned function reads the list when it is called, so it also sees requests sent after
 * answerWith. It keeps what follows the last slash, query included:
 * ".../registrationbyorder?code=47" becomes "registrationbyorder?code=47".
 */
function answerWith(answers: Record<string, () => Response>) {
  const sent = answerByPath(answers);
  return () => sent.map(({ url }) => url.split("/").at(-1));
}

it("logs in with a token and the customer's data, and out without leaving any of them", async () => {
  const requests = answerWith({
    login: () => json({ success: true }),
    logout: () => json({ success: true }),
    token: () => json({ access_token: "new" }),
    currentUser: () => json({ success: true, data: mia }),
  });
  await store.dispatch(loginAction(credentials));
  // The comparison covers order and number, so a request that is added, dropped or moved fails
  // here. The token is asked for last, after the back end has accepted the login.
  expect(requests()).toEqual(["csrftoken", "login", "content", "content", "get", "currentUser", "token"]);
  expect(store.getState().account).toMatchObject({ loggedIn: true, loading: false, currentUser: mia });
  expect(store.getState().sharedAccount.currentUserData).toMatchObject({ email: "mia@example.org" });
  expect(localStorage.getItem("OauthToken")).not.toBeNull();

  // These four lines put down traces that the login itself does not leave, so that the checks
  // after the logout have something to miss.
  storage.local().set("tfNr", "1234567890123");
  storeOrderCode("4710000001");
  setAmazonPayLoggedInCookie(storage, "wallet");
  storage.cookie().set("COOKIEKEY_RESERVATION_CARTPK", 1, { omitPrefix: true });
  // From here on the back end answers as it would to a guest: the token is a guest's and the
  // current user is anonymous.
  answerWith({
    logout: () => json({ success: true }),
    token: () => json({ access_token: "guest" }),
    currentUser: () => json({ success: true, data: { anonymous: true } }),
  });
  // The promise is kept rather than awaited, because the loading flag can only be seen while the
  // logout is still running.
  const logout = store.dispatch(logoutAction());
  expect(store.getState().account.loading).toBe(true);
  await logout;
  // Comparing the whole storage instead of single keys makes the test fail for any key that a
  // logout forgets, including keys added later.
  expect({ ...localStorage }).toEqual({ OauthAnonymousToken: '{"access_token":"guest"}' });
  expect({ ...sessionStorage }).toEqual({});
  expect(document.cookie).not.toContain("COOKIEKEY");
  expect(getAmazonPayLoggedInCookie(storage)).toBeNull();
  expect(store.getState().account.loggedIn).toBe(false);
  expect(store.getState().sharedAccount.currentUserData).not.toHaveProperty("email");
});

it("shows a refused login at the form's own field", async () => {
  // The back end calls the field "username", the form calls it "email". Of the two line breaks
  // only the first becomes a space: "Unknown<br>address<br>or password" turns into "Unknown
  // address<br>or password".
  const errors = [{ field: "username", message: "Unknown<br>address<br>or password" }];
  answerWith({ login: () => json({ success: false, errorDetails: { errors } }) });
  await store.dispatch(loginAction(credentials));
  expect(store.getState().account).toMatchObject({ loggedIn: false, loginLoading: false });
  expect(store.getState().account.error).toMatchObject({
    type: "server",
    errors: [{ field: "email", message: "Unknown address<br>or password" }],
  });
});

it("counts a login without token as failed and ends its session", async () => {
  const requests = answerWith({
    login: () => json({ success: true }),
    logout: () => json({ success: true }),
    // The login has been accepted by now, so the back end holds a session although the shop has no
    // token for it. That is why a logout has to follow.
    token: () => json({ error: "invalid_client" }, 401),
  });
  const { failure } = await store.dispatch(loginAction(credentials));
  expect(requests()).toContain("logout");
  expect(store.getState().account.loggedIn).toBe(false);
  // The message names no field, since nothing that the customer typed was refused.
  expect(failure?.errors).toEqual([{ message: "Please try again later." }]);
});

it("gives the next customer no token of one whose logout failed", async () => {
  localStorage.setItem("OauthToken", '{"access_token":"former"}');
  answerWith({ logout: () => empty(404) });
  await store.dispatch(logoutAction());
  // After a failed logout the old token is still on the device. The login below must therefore
  // replace it and not take it for its own.
  expect(localStorage.getItem("OauthToken")).toContain("former");

  answerWith({ login: () => json({ success: true }), token: () => json({ access_token: "next" }) });
  await store.dispatch(loginAction(credentials));
  expect(localStorage.getItem("OauthToken")).toContain("next");
});

// Either way the mark of the failed logout has to go: a token answered with 200 gives [true,
// false], one answered with 401 gives [false, false].
it.each([
  [200, true],
  [401, false],
])("follows a login of the shared package whose token is answered with %i", async (status, loggedIn) => {
  // The 404 makes the logout fail, which leaves the open mark that the login then has to remove.
  answerWith({ logout: () => empty(404) });
  await store.dispatch(logoutAction());

  const requests = answerWith({
    login: () => json({ success: true }),
    token: () => json({ access_token: "next" }, status),
  });
  await store.dispatch(sharedLogin(credentials, followSharedLogin(store.dispatch)));
  // The mark of the failed logout would end the new session at the next start.
  expect([store.getState().account.loggedIn, isLogoutOpen()]).toEqual([loggedIn, false]);
  // The content may be asked for after the login has resolved, hence the polling.
  await expect.poll(requests).toContain("content");
});

// The stored token is kept for the customer it was given to. Mia comes back and still has "first",
// whereas Paul must get "second" although "first" is on the device.
it.each([
  ["mia@example.org", "first"],
  ["paul@example.org", "second"],
])("after a restart %s logs in with the %s token", async (username, token) => {
  answerWith({ token: () => json({ access_token: "first" }) });
  await store.dispatch(loginAction(credentials));
  answerWith({ token: () => json({ access_token: "second" }) });
  // A new store over the same local storage knows what a reloaded page would know.
  await startedStore().dispatch(loginAction({ ...credentials, username }));
  expect(localStorage.getItem("OauthToken")).toContain(token);
});

/**
 * Both defaults point to "a", so a default of "b" can only have come from a later answer.
 */
const book = {
  addresses: [{ id: "a" }, { id: "b" }],
  defaultPaymentAddress: "a",
  defaultShippingAddress: "a",
};

// No logout lies between the two customers here, so the login itself has to clear the address book
// of the one before.
it("shows the next customer nothing of one whose session ran out", async () => {
  answerWith({
    currentUser: () => json({ data: mia }),
    addresses: () => json({ data: book }),
    token: () => json({ access_token: "next" }),
  });
  await store.dispatch(getCurrentUser());
  await store.dispatch(getAddresses());
  await store.dispatch(loginAction({ ...credentials, username: "paul@example.org" }));
  expect(store.getState().account).toMatchObject({ loggedIn: true });
  expect(store.getState().account.addresses).toEqual({});
});

// The requests are wrapped in functions because the store is only created before each test, after
// this table has been built.
it.each<[string, RegExp, () => Promise<unknown>]>([
  ["an address book", /addresses$/, () => store.dispatch(getAddresses())],
  ["saved personal data", /edit$/, () => store.dispatch(updatePersonalData({}))],
  ["an order", /4710/, () => store.dispatch(getOrder("4710"))],
])("drops %s arriving after the logout", async (_what, address, ask) => {
  let answerLate = () => {};
  const isLate = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  // Only the request under test is held back. The others are answered at once, so the logout can
  // finish while the late answer is still outstanding.
  answerRequests(async ({ url }) => {
    if (!address.test(url)) return json({ success: true });
    await isLate;
    // One answer serves the three cases, with the name both at the top and inside an address, so
    // it would show wherever it was stored.
    return json({ data: { lastname: "Muster", addresses: [{ lastname: "Muster" }] } });
  });
  const asking = ask();
  await store.dispatch(logoutAction());
  answerLate();
  await asking;
  expect(JSON.stringify(store.getState())).not.toContain("Muster");
  // Dropping an answer must still end its loading state. The pattern leaves out the first letter
  // to match "loading" as well as names ending in "Loading".
  await vi.waitFor(() => expect(JSON.stringify(store.getState())).not.toMatch(/oading":true/));
});

it("keeps no message of the inbox after the logout", async () => {
  const notificationsReceived = [{ notification: { id: "1", title: "For Mia" } }];
  answerWith({ inbox: () => json({ data: { notificationsReceived } }) });
  await store.dispatch(getNotificationsAction());
  // Without this check the last one would also pass if the message had never reached the store.
  expect(JSON.stringify(store.getState())).toContain("For Mia");
  await store.dispatch(logoutAction());
  expect(JSON.stringify(store.getState())).not.toContain("For Mia");
});

it("lets no order code add to the query of a registration", async () => {
  const requests = answerWith({});
  // Unescaped, the "&" would begin a second parameter and the "#" would cut off the rest. Encoded,
  // "&", "=" and "#" become %26, %3D and %23 and stay part of the code.
  await store.dispatch(registerByOrderAction({ userid: mia.uid, password: "secret" }, "47&a=#"));
  expect(requests()).toContain("registrationbyorder?code=47%26a%3D%23");
});

it("learns from a refused request that the session has run out, and forgets the customer", async () => {
  // The two actions put a logged-in customer into the store without sending a request.
  store.dispatch({ type: "CHECK_SESSION_SUCCESS" });
  store.dispatch({ type: "REQUEST_CURRENT_USER_SUCCESS", data: mia });
  answerWith({
    addresses: () => json({ success: false }),
    // The refusal alone does not say why it came. Only this answer tells that the session is over.
    checksession: () => json({ data: { loggedIn: false } }),
  });
  await store.dispatch(getAddresses());
  await vi.waitFor(() => expect(store.getState().account.loggedIn).toBe(false));
  expect(JSON.stringify(store.getState())).not.toContain(mia.uid);
});

it("knows a new alias wherever the customer is by then", async () => {
  store.dispatch({ type: "REQUEST_CURRENT_USER_SUCCESS", data: mia });
  answerWith({
    changealias: () => json({ success: true }),
    // The answer to the change carries no alias, so the new one has to come from asking for the
    // current user again.
    currentUser: () => json({ data: { ...mia, alias: "Mimi" } }),
  });
  await store.dispatch(changeUserAlias("Mimi"));
  await expect.poll(() => store.getState().account.currentUser?.alias).toBe("Mimi");
});

it("loads the book again when only the first of two defaults was stored", async () => {
  // The first edit takes the stored address, the second the 400, and a further one would get an
  // empty answer.
  const edits = [json({ data: { id: "b", defaultPaymentAddress: true } }), empty(400)];
  answerWith({
    edit: () => edits.shift() ?? empty(),
    addresses: () => json({ data: { ...book, defaultPaymentAddress: "b" } }),
    // The session still holds, so the refused edit is shown as a failure and not taken for the end
    // of the login.
    checksession: () => json({ data: { loggedIn: true } }),
  });
  await store.dispatch(
    updateDefaultAddress(generateDefaultAddressSendData({ paymentAddress: "b", shippingAddress: "a" })),
  );
  // The update as a whole has failed, yet the payment default is "b", as in the book loaded
  // afterwards.
  expect(store.getState().account.addresses?.defaultPaymentAddress).toBe("b");
  expect(store.getState().modal.content).toHaveProperty("props.html", "Please try again later.");
});

// A linked card is logged in only in the app and only with a number and a name. An empty name
// counts as none.
it.each([
  [true, "Preis", true],
  [true, "", false],
  [false, "Preis", false],
])(
  "in the app (%s) a linked card of %j is logged in (%s) until the logout",
  async (isNative, name, expected) => {
    setEnvironment({ isNative });
    const bonusCardLoginData = { bonuscardNumber: "007", bonuscardLastname: name };
    answerWith({ currentUser: () => json({ data: { ...mia, bonusCardLoginData } }) });
    await store.dispatch(getCurrentUser());
    // The card's login is started before the current user counts as loaded, so its loading flag is
    // already set when getCurrentUser resolves.
    expect(store.getState().tarifo.loading).toBe(expected);
    await vi.waitFor(() => expect(store.getState().tarifo.loggedIn).toBe(expected));

    answerWith({});
    await store.dispatch(logoutAction());
    expect(store.getState().tarifo.loggedIn).toBe(false);
  },
);

// Whether the card in use is the linked one is decided by its number, across types: 1234567890123
// and "1234567890123" are the same card, so "Changed" stays. "0004711" is another card, so the
// linked one replaces it.
it.each([
  // The device gives a number without leading zeros back as one.
  ["stays as its holder has named it", 1234567890123, "Changed"],
  ["gives way to the linked one", "0004711", "Preis"],
])("in the app a card in use %s", async (_, tfNr, expected) => {
  setEnvironment({ isNative: true });
  const bonusCardLoginData = { bonuscardNumber: "1234567890123", bonuscardLastname: "Preis" };
  answerWith({ currentUser: () => json({ data: { ...mia, bonusCardLoginData } }) });
  await store.dispatch(loginTarifo({ tfNr, lastname: "Changed" }));
  await store.dispatch(getCurrentUser());
  // Loading is expected only where the linked card takes over. A card that stays must not be
  // logged in again.
  expect(store.getState().tarifo.loading).toBe(expected === "Preis");
  await vi.waitFor(() => expect(store.getState().tarifo.tarifoData.lastname).toBe(expected));
});
