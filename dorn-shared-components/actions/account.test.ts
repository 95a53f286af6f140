/*
 * Runs login and logout against a started store with canned answers, then checks three traces they
 * leave: the requests sent, the tokens in `localStorage` and the store's state. `answerWith` sets
 * the answers by path and gives back a reader for the requests, so it has to be called before the
 * action is dispatched. The last table needs no store and checks how a user is shortened for one
 * country's shop.
 */
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import type { CurrentUser } from "@core/account/types";
import { answerByPath, empty, json } from "@core/testing/answerRequests";
import { sampleAddress } from "@core/testing/sampleAddress";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { extractDataFromUser } from "@shared/utils/extractDataFromUser";
import { beforeEach, describe, expect, it, vi } from "vitest";

import { logout } from "./account";

import { setFormData } from "./forms";
import { login } from "./login";

const credentials = { username: "mia@example.org", password: "secret" };
/**
 * The Austrian address comes second, and the login test expects its town, Linz, so a user's town
 * isn't simply taken from the first address.
 */
const user: CurrentUser = {
  anonymous: false,
  alias: "Mia",
  uid: "mia@example.org",
  inlineEditEnabled: true,
  addressManagement: {
    addresses: [
      sampleAddress({ country: "DE", firstname: "Mia", town: "Dresden" }),
      sampleAddress({ country: "AT", firstname: "Maria", town: "Linz" }),
    ],
  },
};

let store: ShopStore;
// A token in `localStorage` would outlive the store and could spare a later test its token
// request, so both start afresh.
beforeEach(() => {
  localStorage.clear();
  store = startedStore();
});

/**
 * Answers requests by path. The returned function reads the list when it is called, so a later
 * call also includes requests sent since the earlier one.
 */
function answerWith(answers: Record<string, () => Response>) {
  const sent = answerByPath(answers);
  return () => sent.map(({ method, url }) => `${method} ${url.replace("https://shop.test", "")}`);
}

describe("login", () => {
  it("ends with the customer's own token", async () => {
    // A visitor's token from before the login, which has to be gone afterwards.
    localStorage.setItem("OauthAnonymousToken", '{"access_token":"anonymous"}');
    const requests = answerWith({
      login: () => json({ success: true }),
      token: () => json({ access_token: "user" }),
      currentUser: () => json({ success: true, data: user }),
    });
    await store.dispatch(login(credentials));
    // The order matters: the token is asked for last, once the current user is known.
    expect(requests()).toEqual([
      "GET /rest/desktop/v2/csrftoken",
      "POST /rest/desktop/v1/account/login",
      "GET /rest/desktop/v1/account/currentUser",
      "POST /authorizationserver/oauth/token",
    ]);
    // Compares the whole storage, so a leftover anonymous token would fail here. The owner is kept
    // beside the token.
    expect({ ...localStorage }).toEqual({
      OauthToken: '{"access_token":"user"}',
      OauthTokenOwner: "mia@example.org",
    });
    expect(store.getState().sharedAccount).toMatchObject({
      loggedIn: true,
      loginLoading: false,
      currentUserData: { alias: "Mia", town: "Linz", email: "mia@example.org" },
    });

    // A second login of the same customer finds the token stored, so the count over both logins
    // stays at one.
    await store.dispatch(login(credentials));
    expect(requests().filter((request) => request.includes("oauth"))).toHaveLength(1);
  });

  // Each row holds one ready response. A body can be read only once, so it serves a single login
  // request.
  it.each([
    ["the back end's errors", json({ errors: [{ message: "Wrong password" }] }, 400), "Wrong password"],
    ["the default text for a lost connection", Response.error(), "Please try again later."],
  ])("that fails tells %s", async (_, answer, message) => {
    answerWith({ login: () => answer });
    await store.dispatch(login(credentials));
    const { loginErrors, loggedIn, loginLoading } = store.getState().sharedAccount;
    expect(loginErrors).toMatchObject([{ message }]);
    expect([loggedIn, loginLoading]).toEqual([false, false]);
  });

  // The back end has accepted the password by the time the token is refused, so the session it
  // opened has to be ended again: the last request is a logout.
  it("without a token has failed and leaves no session behind", async () => {
    const requests = answerWith({
      login: () => json({ success: true }),
      token: () => json({ error: "invalid_client" }, 401),
    });
    await store.dispatch(login(credentials));
    expect(requests().at(-1)).toBe("POST /rest/desktop/v1/account/logout");
    expect(store.getState().sharedAccount).toMatchObject({ loggedIn: false, loginLoading: false });
    expect(store.getState().sharedAccount.loginErrors).toHaveLength(1);
  });

  it("brings a desktop page back at its ratings", async () => {
    setEnvironment({ isMobile: false });
    // A plain object in place of `location` lets the test read the hash and count the reloads
    // without leaving the page.
    const page = { hash: "", reload: vi.fn() };
    vi.stubGlobal("location", page);
    const requests = answerWith({ login: () => json({ success: true }) });
    await store.dispatch(login(credentials));
    expect(page.hash).toBe("ratings");
    expect(page.reload).toHaveBeenCalledTimes(1);
    // A desktop login gets by without a token request.
    expect(requests().join()).not.toContain("oauth");
  });
});

describe("logout", () => {
  // In the second row the logout is refused with 403, but the current user is anonymous, so
  // `endSession` swallows the failure and the outcome is the same as in the first row.
  it.each([
    ["", json({ success: true })],
    [", also when a session that has ended by itself can't be ended", json({ success: false }, 403)],
  ])("forgets the customer and tells why%s", async (_when, answer) => {
    localStorage.setItem("OauthToken", '{"access_token":"user"}');
    // Gives the logout a filled form to empty.
    store.dispatch(setFormData("ratingForm", { alias: "Mia" }));
    answerWith({ logout: () => answer, currentUser: () => json({ data: { anonymous: true } }) });
    await store.dispatch(logout(true));

    const { sharedAccount, sharedForms, sharedModal } = store.getState();
    expect(localStorage.getItem("OauthToken")).toBeNull();
    expect(sharedAccount).toMatchObject({ loggedIn: false, currentUserData: { anonymous: true } });
    expect(sharedForms).toEqual({});
    expect(sharedModal).toMatchObject({
      open: true,
      content: { props: { code: "notification.logout.message" } },
    });
  });

  // Here the logout's failure isn't excused by an anonymous user, so it reaches the shared errors.
  it("that fails is told", async () => {
    answerWith({ logout: () => empty(404) });
    await store.dispatch(logout());
    expect(store.getState().sharedErrors.errors).toMatchObject([{ message: "Please try again later." }]);
  });
});

// The German shop keeps the first name, the Czech one does not, and an anonymous user gets an
// empty alias and no e-mail address.
it.each([
  ["de", user, { firstname: "Mia", email: "mia@example.org", inlineEditEnabled: true }],
  ["cz", user, { alias: "Mia", email: "mia@example.org" }],
  ["at", { anonymous: true, uid: "anonymous" }, { anonymous: true, alias: "" }],
])("shortens a user for the shop of %s", (countryCode, answer, short) => {
  const data = extractDataFromUser(testConfig({ countryCode }), answer);
  expect(data).toMatchObject(short);
  // `toMatchObject` ignores extra fields, so the absence of a field has to be checked by itself.
  expect("firstname" in data).toBe(countryCode === "de");
  expect("email" in data).toBe(!answer.anonymous);
});
