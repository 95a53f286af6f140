import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { storage } from "@core/storage/storage";
import { answerByPath, empty, json } from "@core/testing/answerRequests";
import { beforeEach, expect, it } from "vitest";
import { login } from "./login";
import { logoutAction } from "./logout";

const credentials = { username: "mia@example.org", password: "secret" };
const mia = { anonymous: false, alias: "Mia", uid: "mia@example.org" };

let store: ShopStore;
beforeEach(() => {
  localStorage.clear();
  store = startedStore();
});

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
  await store.dispatch(login(credentials));
  expect(requests()).toEqual(["csrftoken", "login", "content", "content", "get", "currentUser", "token"]);
  expect(store.getState().account).toMatchObject({ loggedIn: true, loading: false, currentUser: mia });
  expect(store.getState().sharedAccount.currentUserData).toMatchObject({ email: "mia@example.org" });
  expect(localStorage.getItem("OauthToken")).not.toBeNull();

  storage.local().set("tfNr", "1234567890123");
  storage.cookie().set("COOKIEKEY_RESERVATION_CARTPK", 1, { omitPrefix: true });
  answerWith({
    logout: () => json({ success: true }),
    token: () => json({ access_token: "guest" }),
    currentUser: () => json({ success: true, data: { anonymous: true } }),
  });
  const logout = store.dispatch(logoutAction());
  expect(store.getState().account.loading).toBe(true);
  await logout;
  expect({ ...localStorage }).toEqual({ OauthAnonymousToken: '{"access_token":"guest"}' });
  expect(document.cookie).not.toContain("COOKIEKEY");
  expect(store.getState().account.loggedIn).toBe(false);
  expect(store.getState().sharedAccount.currentUserData).not.toHaveProperty("email");
});

it("shows a refused login at the form's own field", async () => {
  const errors = [{ field: "username", message: "Unknown<br>address<br>or password" }];
  answerWith({ login: () => json({ success: false, errorDetails: { errors } }) });
  await store.dispatch(login(credentials));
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
    token: () => json({ error: "invalid_client" }, 401),
  });
  const { failure } = await store.dispatch(login(credentials));
  expect(requests()).toContain("logout");
  expect(store.getState().account.loggedIn).toBe(false);
  expect(failure?.errors).toEqual([{ message: "Please try again later." }]);
});

it("gives the next customer no token of one whose logout failed", async () => {
  localStorage.setItem("OauthToken", '{"access_token":"former"}');
  answerWith({ logout: () => empty(404) });
  await store.dispatch(logoutAction());
  expect(localStorage.getItem("OauthToken")).toContain("former");

  answerWith({ login: () => json({ success: true }), token: () => json({ access_token: "next" }) });
  await store.dispatch(login(credentials));
  expect(localStorage.getItem("OauthToken")).toContain("next");
});
