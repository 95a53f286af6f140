import { getCurrentUser } from "@app/actions/account/currentUser";
import { logoutAction } from "@app/actions/account/logout";
import { setFormData } from "@app/actions/forms";
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { storage } from "@core/storage/storage";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { checkSession, getInitialSessionData } from "./session";

let store: ShopStore;
beforeEach(() => {
  localStorage.clear();
  store = startedStore();
});

/** `user` and `anonymous` name the tokens on the device. */
function keepTokens(...kinds: string[]) {
  if (kinds.includes("user")) localStorage.setItem("OauthToken", '{"access_token":"user"}');
  if (kinds.includes("anonymous")) localStorage.setItem("OauthAnonymousToken", '{"access_token":"a"}');
}

function answerSession(loggedIn: boolean, logoutAnswer = () => json({ success: true })) {
  const sent = answerRequests(({ url }) => {
    if (/checksession|initialSessionData/.test(url)) return json({ success: true, data: { loggedIn } });
    if (url.endsWith("/logout")) return logoutAnswer();
    if (url.endsWith("/oauth/token")) return json({ access_token: "new" });
    return json("csrf");
  });
  return (path: string) => sent.filter(({ url }) => url.endsWith(path)).length;
}

const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

describe("the session check", () => {
  it.each([
    ["user", true, "/", "logged in"],
    ["user anonymous", true, "/", "ended"],
    ["anonymous", true, "/", "ended"],
    ["none", true, "/", "ended"],
    ["anonymous", true, "/checkout/thankyou", "ended"],
    ["anonymous", true, "/checkout/summary", "logged in"],
    ["none", true, "/checkout/summary", "logged in"],
    ["user", false, "/", "guest"],
    ["anonymous", false, "/", "guest"],
    ["none", false, "/", "without token"],
  ])(
    "with the token %s and loggedIn %s on %s finds the customer %s",
    async (tokens, loggedIn, path, found) => {
      vi.stubGlobal("location", { href: `https://shop.test${path}` });
      keepTokens(...tokens.split(" "));
      const countOf = answerSession(loggedIn);
      const outcome = await store.dispatch(checkSession()).then(
        () => "answer",
        (reason) => reason,
      );
      await settled();

      expect(outcome).toBe(found === "logged in" || found === "guest" ? "answer" : undefined);
      expect(store.getState().account.loggedIn).toBe(found === "logged in");
      expect(countOf("/logout")).toBe(found === "ended" ? 1 : 0);
      expect(countOf("/oauth/token")).toBe(found === "ended" || found === "without token" ? 1 : 0);
      expect(localStorage.getItem("OauthToken") !== null).toBe(tokens === "user" && loggedIn);
    },
  );

  it("leaves the tokens alone when it gets no answer", async () => {
    keepTokens("user");
    answerRequests(() => empty(404));
    await expect(store.dispatch(checkSession())).rejects.toMatchObject({ status: 404 });
    expect(localStorage.getItem("OauthToken")).not.toBeNull();
    expect(store.getState().account).toMatchObject({ loggedIn: false, checkSessionLoading: false });
  });
});

it.each([
  ["no answer", () => Promise.reject(new TypeError("Failed to fetch")), true],
  ["the status 502", () => empty(502), true],
  ["a refusal", () => empty(403), false],
])("a session check with %s leaves a customer logged in: %s", async (_what, answer, loggedIn) => {
  keepTokens("user");
  answerSession(true);
  await store.dispatch(checkSession());
  answerRequests(answer);
  await expect(store.dispatch(checkSession())).rejects.toBeDefined();
  expect(store.getState().account).toMatchObject({ loggedIn, checkSessionLoading: false });

  localStorage.setItem("OauthTokenOwner", "mia@example.org");
  store = startedStore();
  await expect(store.dispatch(getInitialSessionData())).rejects.toBeDefined();
  expect(store.getState().account).toMatchObject({ loggedIn, loggedInLoading: false });
});

describe("when the session check gets no answer", () => {
  beforeEach(async () => {
    vi.stubGlobal("location", { href: "https://shop.test/checkout/address" });
    keepTokens("user");
    localStorage.setItem("OauthTokenOwner", "mia@example.org");
    answerSession(true);
    await store.dispatch(checkSession());
    store.dispatch(setFormData("address", { lastname: "Mia" }));
  });

  const checkInVain = async () => {
    answerRequests(() => empty(502));
    await expect(store.dispatch(checkSession())).rejects.toBeDefined();
    return store.getState();
  };

  it("a customer whose session has ended is not logged in again", async () => {
    answerSession(false);
    await store.dispatch(checkSession());
    expect((await checkInVain()).account).toMatchObject({ loggedIn: false, customer: "mia@example.org" });
  });

  it.each([
    ["a logout", null, false],
    ["another login", "paul@example.org", true],
  ])("%s in another tab ends the customer here", async (_what, owner, loggedIn) => {
    localStorage.clear();
    if (owner) keepTokens("user");
    if (owner) localStorage.setItem("OauthTokenOwner", owner);
    const { account, forms } = await checkInVain();
    expect(account).toMatchObject({ loggedIn, customer: owner });
    expect(JSON.stringify(forms)).not.toContain("Mia");
  });
});

describe("the session start", () => {
  it.each([
    ["user", true, 0],
    ["anonymous", false, 0],
    ["user", false, 1],
    ["user anonymous", true, 1],
  ])("with the token %s and loggedIn %s asks for %i session checks", async (tokens, loggedIn, checks) => {
    keepTokens(...tokens.split(" "));
    const countOf = answerSession(loggedIn);
    const start = store.dispatch(getInitialSessionData());
    expect(store.getState().account.loggedInLoading).toBe(true);
    await start.catch(() => undefined);
    expect(countOf("/checksession")).toBe(checks);
  });

  it("ends with the answer of the session check", async () => {
    keepTokens("user");
    answerSession(false);
    await expect(store.dispatch(getInitialSessionData())).resolves.toEqual({ loggedIn: false });
  });
});

it("does not end the session of a login that another tab is slow to finish", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  const request = (_name: string, _options: LockOptions, run: (lock: null) => unknown) =>
    Promise.resolve(run(null));
  vi.stubGlobal("navigator", { ...navigator, locks: { request } });
  keepTokens("anonymous");
  const countOf = answerSession(true);
  const check = store.dispatch(checkSession()).catch(() => "refused");
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  expect(await check).toBe("refused");
  expect([countOf("/logout"), store.getState().account.loggedIn]).toEqual([0, false]);
});

it("repeats a failed logout at the next start", async () => {
  keepTokens("user");
  answerSession(true, () => empty(404));
  await store.dispatch(logoutAction());

  const restarted = startedStore();
  const countOf = answerSession(true, () => empty(404));
  await expect(restarted.dispatch(getInitialSessionData())).rejects.toMatchObject({ status: 404 });
  expect(countOf("/logout")).toBe(1);
  expect(restarted.getState().account.loggedIn).toBe(false);
});

it("counts a refused logout as done when the session has ended by itself", async () => {
  keepTokens("user");
  answerSession(false, () => empty(403));
  await store.dispatch(logoutAction());
  expect(store.getState().modal.open).toBe(false);
  expect(Object.keys(localStorage)).toEqual(["OauthAnonymousToken"]);
});

it("repeats a failed logout before a session can bring the customer back", async () => {
  keepTokens("user");
  answerSession(true, () => empty(404));
  await store.dispatch(logoutAction());
  expect(store.getState().modal.open).toBe(true);
  await expect(store.dispatch(checkSession())).rejects.toMatchObject({ status: 404 });
  expect(store.getState().account.loggedIn).toBe(false);

  const countOf = answerSession(false);
  await store.dispatch(checkSession());
  expect(countOf("/logout")).toBe(1);
  expect(localStorage.getItem("OauthToken")).toBeNull();
  await store.dispatch(checkSession());
  expect(countOf("/logout")).toBe(1);
});

/** A page that is drawn anew asks for the session again, as the account's does. */
function askWheneverDrawn() {
  let drawn = -1;
  store.subscribe(() => {
    const { formOwner } = store.getState().sharedAccount;
    if (formOwner === drawn) return;
    drawn = formOwner;
    setTimeout(() => store.dispatch(checkSession()).catch(() => undefined), 0);
  });
}

const answers = [true, false];
const users = [
  { anonymous: false, uid: "mia@example.org" },
  { anonymous: true, uid: "anonymous" },
];

describe.each(["user", "anonymous", "none"])("with the token %s on the device", (token) => {
  it.each(
    answers.flatMap((start) =>
      answers.flatMap((check) => users.map((user) => [start, check, user] as const)),
    ),
  )("asks no more once it has heard the start say %s, the check %s and the user %o", async (...said) => {
    const [start, check, user] = said;
    keepTokens(token);
    if (token === "user") localStorage.setItem("OauthTokenOwner", "mia@example.org");
    const sent = answerRequests(({ url }) => {
      const path = url.split("/").at(-1);
      if (path === "initialSessionData") return json({ data: { loggedIn: start } });
      if (path === "checksession") return json({ data: { loggedIn: check } });
      if (path === "currentUser") return json({ data: user });
      return path === "token" ? json({ access_token: "new" }) : json({ data: {} });
    });
    askWheneverDrawn();
    await store.dispatch(getInitialSessionData()).catch(() => undefined);
    await store.dispatch(getCurrentUser());
    for (let before = -1; before !== sent.length && sent.length < 100; ) {
      before = sent.length;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    expect(sent.length).toBeLessThan(40);
  });
});

it("keeps the price card of a guest whom the back end names", async () => {
  storage.local().set("tfNr", "1234567890123");
  answerRequests(({ url }) =>
    json({ data: { loggedIn: false, anonymous: true, uid: "anonymous" }, access_token: url }),
  );
  for (const _start of [1, 2]) {
    store = startedStore();
    await store.dispatch(getInitialSessionData()).catch(() => undefined);
    await store.dispatch(getCurrentUser());
  }
  expect(storage.local().has("tfNr")).toBe(true);
});

it("knows the customer from the start, and so notices when they log out elsewhere during the checkout", async () => {
  vi.stubGlobal("location", { href: "https://shop.test/checkout/address" });
  keepTokens("user");
  localStorage.setItem("OauthTokenOwner", "mia@example.org");
  answerSession(true);
  await store.dispatch(getInitialSessionData());
  store.dispatch(setFormData("address", { lastname: "Mia" }));

  localStorage.clear();
  answerSession(false);
  await store.dispatch(checkSession()).catch(() => undefined);
  expect(JSON.stringify(store.getState().forms)).not.toContain("Mia");
});
