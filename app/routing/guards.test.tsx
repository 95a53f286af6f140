/*
 * Draws the three route guards against a store in a chosen state and reads off two things: the
 * text on the page and the path the history ends at. An empty text with an unchanged path means
 * that the guard is still waiting, an empty text with a new path that it has redirected. Login
 * state enters through the account slice, feature flags through the shared configuration, and the
 * cart's conditions through a global and the configuration.
 */
import { actiontypes } from "@app/actiontypes";
import { configureStore } from "@app/store/configureStore";
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { AuthenticatedRoute } from "./AuthenticatedRoute";
import { CartRoute } from "./CartRoute";
import { FeatureFlagRoute } from "./FeatureFlagRoute";

const Screen = () => "screen";

/**
 * Plays the actions in order on a throwaway store and keeps only the account, so the reducers
 * shape the starting state instead of a literal in the test.
 */
function accountAfter(...types: ("REQUEST_LOGIN_SUCCESS" | "CHECK_SESSION")[]) {
  const store = configureStore();
  for (const type of types) store.dispatch({ type });
  return { account: store.getState().account };
}

// The guest cart address works the other way round: a customer who is logged in is sent on to
// `/cart` and does not see the screen.
it.each([
  ["/account/addresses", "screen", "/account/addresses"],
  ["/cart/mycart", "", "/cart"],
])("lets a customer who is logged in open %s without asking", (address, shown, path) => {
  // Any request would fail, and the list of sent ones must stay empty: the known login is enough.
  const sent = answerRequests(() => empty(500));
  const state = accountAfter(actiontypes.REQUEST_LOGIN_SUCCESS);
  const { page, history } = showInShop(<AuthenticatedRoute path={address} component={Screen} />, {
    address,
    state,
  });
  expect([page.textContent, history.getCurrentPath()]).toEqual([shown, path]);
  expect(sent).toEqual([]);
});

it.each([
  ["/account/addresses", "", "/account"],
  ["/cart/mycart", "screen", "/cart/mycart"],
])("waits for the running session check before it decides on a guest at %s", (address, shown, path) => {
  const sent = answerRequests(() => empty(500));
  const state = accountAfter(actiontypes.CHECK_SESSION);
  const { page, history, store } = showInShop(<AuthenticatedRoute path={address} component={Screen} />, {
    address,
    state,
  });
  // While the check runs neither side is decided, so nothing is drawn and the address stays.
  expect([page.textContent, history.getCurrentPath()]).toEqual(["", address]);
  update(() => void store.dispatch({ type: actiontypes.CHECK_SESSION_FAILURE }));
  expect([page.textContent, history.getCurrentPath()]).toEqual([shown, path]);
  expect(sent).toEqual([]);

  // A guest who stays on `/cart/mycart` and then logs in is moved on to `/cart`.
  update(() => void store.dispatch({ type: actiontypes.REQUEST_LOGIN_SUCCESS }));
  if (address === "/cart/mycart") expect(history.getCurrentPath()).toBe("/cart");
});

it("leads to the login when the customer is logged out on a guarded screen", () => {
  const { history, store } = showInShop(<AuthenticatedRoute path="/account/orders" component={Screen} />, {
    address: "/account/orders",
    state: accountAfter(actiontypes.REQUEST_LOGIN_SUCCESS),
  });
  update(() => void store.dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS }));
  expect(history.getCurrentPath()).toBe("/account");
});

it("checks the session of a guest itself when nobody does", async () => {
  // The guard's own check fails with a 500, which counts as not logged in. The answer comes later,
  // hence the polling.
  answerRequests(() => empty(500));
  const { history } = showInShop(<AuthenticatedRoute path="/account/addresses" component={Screen} />, {
    address: "/account/addresses",
    config: testConfig({ baseUrl: "https://shop.test" }),
  });
  await expect.poll(() => history.getCurrentPath()).toBe("/account");
});

// With no feature known the page stays empty; with `x` known as disabled the fallback shows first.
// The answer enables it, so both cases end with the screen.
it.each([
  ["waits for a feature that it does not know", [], "", "screen"],
  [
    "shows at once what it knows of a feature, and follows the answer",
    [{ code: "x", enabled: false }],
    "other",
    "screen",
  ],
])("%s", async (_, features, atOnce, later) => {
  answerRequests(() => json({ code: "feature.x", enabled: true }));
  const store = configureStore();
  store.dispatch({ type: "SHARED_GET_ALL_FEATURES_SUCCESS", data: { features } });
  const { sharedConfiguration } = store.getState();
  const { page } = showInShop(
    <Route
      render={(route) => (
        <FeatureFlagRoute {...route} featureFlag="x" component={Screen} fallbackComponent={() => "other"} />
      )}
    />,
    { state: { sharedConfiguration } },
  );
  expect(page.textContent).toBe(atOnce);
  await expect.poll(() => page.textContent).toBe(later);
});

it.each([
  ["before the start has ended", false, ["checkout"], "", "/cart"],
  ["while the checkout is switched off", true, [], "", "/"],
  ["in the open shop", true, ["checkout"], "screen", "/cart"],
])("guards the cart %s", (_, isReady, features, shown, path) => {
  // The first and the last case differ only in this flag: with it false the guard neither draws
  // nor redirects.
  globalThis.vokCore.isReady = isReady;
  const { page, history } = showInShop(<CartRoute path="/cart" component={Screen} />, {
    address: "/cart",
    config: testConfig({}, features),
  });
  expect([page.textContent, history.getCurrentPath()]).toEqual([shown, path]);
});
