/*
 * Renders the whole app with a store and a router, in the browser and as a server would, and
 * checks what it draws, what it reports and where it leads. The environment and the window's
 * address are global, so each test sets the flags it depends on, and the address goes back to "/"
 * before each one.
 */
import { CustomRouter } from "@app/routing/CustomRouter";
import { configureStore } from "@app/store/configureStore";
import type { StaticContext } from "@core/router/RouterContext";
import { setEnvironment } from "@core/testing/setEnvironment";
import { show, takeOver, update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { initLocale } from "@shared/actions/locale";
import { actionTypes } from "@shared/actionTypes";
import { renderToString } from "react-dom/server";
import { Provider } from "react-redux";
import { beforeEach, expect, it, vi } from "vitest";
import { App } from "./App";

function openShop(address?: string, context?: StaticContext, features?: string[]) {
  const store = configureStore({
    config: testConfig({ countryCode: "AT", featureFlagRefreshInterval: 1000 }, features),
  });
  store.dispatch(initLocale({ messages: {} }));
  const shop = (
    <Provider store={store}>
      <CustomRouter store={store} location={address} context={context}>
        <App />
      </CustomRouter>
    </Provider>
  );
  return { store, shop };
}

beforeEach(() => {
  window.history.replaceState(null, "", "/");
});

it("takes over the host page and marks the country", () => {
  document.body.innerHTML = '<img id="fallback_loading_indicator" alt="">';
  setEnvironment({ initialSSRClientRender: true });
  const page = show(openShop().shop);
  expect(page.querySelector(".react-container.at")).not.toBeNull();
  expect(document.getElementById("fallback_loading_indicator")?.style.display).toBe("none");
  expect(globalThis.vokCore.Env.initialSSRClientRender).toBe(false);
});

it("mounts every screen anew when a reload has changed the feature list", () => {
  globalThis.vokCore.isReady = true;
  const { store, shop } = openShop();
  const page = show(shop);
  // Compared by identity: the same element means that React has kept the screens, another one that
  // they were mounted anew.
  const container = () => page.querySelector(".react-container");
  // Request and answer are dispatched in separate updates, so the app is also drawn in the state
  // between them.
  const reload = (features: object[]) => {
    update(() => void store.dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES }));
    update(
      () => void store.dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES_SUCCESS, data: { features } }),
    );
  };

  const first = container();
  reload([]);
  expect(container()).toBe(first);
  reload([{ code: "feature.x", enabled: true }]);
  const second = container();
  expect(second).not.toBe(first);
  reload([{ code: "feature.x", enabled: true }]);
  expect(container()).toBe(second);

  update(() => void store.dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES }));
  update(
    () => void store.dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES_FAILURE, data: { errors: [] } }),
  );
  expect(container()).toBe(second);
  // The failed reload has left the list as it was; "feature.x" is kept under the name x.
  expect(store.getState().sharedConfiguration.features).toEqual({ x: true });
});

// The second address ends in an incomplete escape that cannot be decoded; it has to become a 404
// and not an exception. The third reports the new address with its query kept.
it.each([
  ["/no/such/page", { status: 404 }, "error404"],
  ["/c/%E0%A4%A", { status: 404 }, "error404"],
  ["/products/123/info?x=1", { url: "/p/123?x=1" }, ""],
  ["/cart", {}, "app-loading-indicator"],
  ["/wishlist", {}, "app-loading-indicator"],
])("reports to the server that renders %s", (address, reported, drawn) => {
  setEnvironment({ isSSR: true });
  // Rendering fills this object in; for an ordinary page it stays empty.
  const context: StaticContext = {};
  const markup = renderToString(openShop(address, context).shop);
  expect(context).toEqual(reported);
  expect(markup).toContain(drawn);
});

it("takes over the server's page before it leads to the onboarding", () => {
  globalThis.vokCore.isReady = true;
  // Each call builds a store of its own, as server and browser do not share one.
  const open = () => openShop("/no/such/page", {}, ["onboarding"]).shop;
  window.history.replaceState(null, "", "/no/such/page");
  setEnvironment({ isSSR: true });
  const page = document.createElement("div");
  page.innerHTML = renderToString(open());

  setEnvironment({ isSSR: false, initialSSRClientRender: true });
  // React reports here when the first drawing in the browser does not match the server's markup.
  // Leading to the onboarding too early would cause that.
  const onRecoverableError = vi.fn();
  takeOver(page, open(), { onRecoverableError });
  expect(onRecoverableError).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe("/onboarding");
});
