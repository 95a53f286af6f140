import "@core/SessionTimeout";
import "@core/Peerius";
import "@core/device/overscrollBounce";
import { attempt } from "@core/attempt";
import { Cache } from "@core/Cache";
import type { Config, ConfigurationTable } from "@core/configuration/configuration";
import { loadInBackground } from "@core/loadModule";
import { newTask } from "@core/newTask";
import { endEarlyPresses } from "@core/react/repeatEarlyEntries";
import { rememberedPostalCode } from "@core/stores/rememberedPostalCode";
import type { RequestResult } from "@core/transport/types";
import { getAppData, initPreloadedStates } from "@shared/actions/appData";
import { initConfig } from "@shared/actions/config";
import { watchLoginExpiry } from "@shared/actions/expiredLogin";
import { type ComponentType, createElement, startTransition } from "react";
import { createRoot, hydrateRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { dropCustomer, getCurrentUser, reloadCustomerData } from "./actions/account/currentUser";
import { followOtherTabs, getInitialSessionData } from "./actions/common/session";
import { actiontypes } from "./actiontypes";
import { App } from "./components/app/App";
import type { RootState } from "./reducer/reducers";
import { createRoutes } from "./routes";
import { CustomRouter } from "./routing/CustomRouter";
import { fetchScreens } from "./routing/fetchScreens";
import { loadScreens, loadServedScreens } from "./routing/loadScreens";
import { preventPageCache, preventPinchToZoom } from "./start/browserutils";
import { addBrandMarks, describePage, fillSharingTags } from "./start/hostPage";
import { initAjaxEventTracking, initializeTracking } from "./start/initializeTracking";
import { recoverMissingModules } from "./start/missingModules";
import { tellLoginEnd } from "./start/tellLoginEnd";
import { configureStore, type ShopStore } from "./store/configureStore";
import { transformMessages } from "./utils/commonutils";
import { registerNetworkInfo } from "./utils/networkutils";
import { zoomMark } from "./utils/zoomMark";

declare global {
  /** What the server rendered a page with; only such a page has it. */
  var __PRELOADED_STATE__: Partial<RootState> | undefined;
}

/** The first drawing over a server's markup reads this state, whatever has reached the store since. */
let serverState: RootState | undefined;

/** The host page has the answers that the first screen needs. */
let isScreenAnswered = false;

/** Turns the host page into the running shop. The host page has set `vokCore.Env` and `vokCore.Utils` before. */
export function appSetup(
  environmentTable: ConfigurationTable,
  applicationTable: ConfigurationTable,
  screenAnswers?: Promise<RequestResult[]>,
): void {
  screenAnswers?.then((results) => {
    isScreenAnswered = results.every(({ answer }) => answer?.ok);
  });
  const { Env } = globalThis.vokCore;
  const preloaded = globalThis.__PRELOADED_STATE__;
  // A page that came without its state starts like any other.
  Env.isSSRClient &&= Boolean(preloaded?.config && preloaded.locale);
  Env.initialSSRClientRender = Env.isSSRClient;

  const store = configureStore(preloaded);
  globalThis.reduxStore = store;
  recoverMissingModules(store);
  void store.dispatch(
    Env.isSSRClient ? initPreloadedStates() : initConfig(environmentTable, applicationTable),
  );
  if (Env.isSSRClient) {
    serverState = store.getState();
    // Only the device knows it.
    store.dispatch({ type: actiontypes.SET_POSTALCODE, data: rememberedPostalCode() });
  }
  const endLogin = () => {
    void store.dispatch(dropCustomer());
    tellLoginEnd(store);
  };
  store.dispatch(watchLoginExpiry(endLogin));

  const { config } = store.getState();
  globalThis.vokCore.Cache = new Cache(config);
  attempt(registerNetworkInfo);
  // Left behind when the shop was closed over an enlarged picture.
  attempt(zoomMark.remove);

  if (Env.isNative) {
    const phoneStart = import("./start/phoneStart");
    document.addEventListener("deviceready", async () => {
      const { preparePhone, showPage } = await phoneStart;
      preparePhone(config);
      void loadShop(store, config);
      showPage();
    });
    return;
  }
  if (!Env.isSSRClient) {
    attempt(() => fillSharingTags(config));
    attempt(() => addBrandMarks(config));
  }
  void loadShop(store, config);
}

async function loadShop(store: ShopStore, config: Config): Promise<void> {
  describePage(config);
  const { isSSRClient, isNative } = globalThis.vokCore.Env;
  if (isSSRClient) {
    // Leaves room for taps and scrolling on the page that is already there.
    await newTask();
    return openShop(store, config);
  }

  // The module of the screen travels beside the data.
  if (!isNative) loadScreens(createRoutes(config), window.location.pathname).catch(console.error);
  try {
    await store.dispatch(getAppData(transformMessages));
  } catch (reason) {
    console.error("Error initialzing app: ", reason);
    startTracking(config);
    attempt(preventPinchToZoom);
    // Before the router reads it: the screen of the old address would still come, and might lead on from here.
    window.history.replaceState(null, "", isNative ? "#/error/500" : "/error/500");
    renderApp(newApp);
    return;
  }
  openShop(store, config);
}

function openShop(store: ShopStore, config: Config): void {
  globalThis.vokCore.isReady = true;
  startTracking(config);
  if (config.supports("pushNotifications")) followPushPermission(store);
  void startSession(store);
  store.dispatch(followOtherTabs());
  if (globalThis.vokCore.Env.isNative && config.get("enableBasicAuthDialog")) {
    import("./start/basicAuthCheck")
      .then(({ basicAuthCheck }) => basicAuthCheck(config))
      .then(() => store.dispatch(getCurrentUser()), console.log);
  }
  attempt(preventPinchToZoom);
  attempt(preventPageCache);
  void renderFirst(store, config);
}

async function renderFirst(store: ShopStore, config: Config): Promise<void> {
  const { pathname } = window.location;
  if (globalThis.vokCore.Env.isSSRClient) {
    // The first drawing over a server's markup must agree with it, so the module of the screen has to be there.
    await loadServedScreens(createRoutes(config), pathname, config);
  } else if (isScreenAnswered) {
    // Drawn once with its data, instead of first without.
    await fetchScreens(store, createRoutes(config), pathname).catch(console.error);
  }
  renderApp(newApp);
}

function startTracking(config: Config) {
  attempt(() => initializeTracking(config));
  attempt(initAjaxEventTracking);
}

/** The customer can change the permission in the phone's settings while the shop waits in the background. */
function followPushPermission(store: ShopStore) {
  const followPermission = async () => {
    const push = await loadInBackground(() => import("./actions/push/pushNotifications"));
    if (push) await store.dispatch(push.followPermission());
  };
  document.addEventListener("resume", followPermission);
  document.addEventListener("deviceready", followPermission);
}

async function startSession(store: ShopStore) {
  try {
    const session = await store.dispatch(getInitialSessionData());
    if (session?.loggedIn) await store.dispatch(getCurrentUser());
  } catch (reason) {
    // A guest whom the back end does not know yet is turned away without a reason.
    if (!reason) return;
    console.error("Error checking session: ", reason);
    // Nobody has said what the customer keeps, and the header would show nothing.
    await store.dispatch(reloadCustomerData());
  }
}

/** The root component: the whole shop over the page's store. */
export function newApp() {
  const store = globalThis.reduxStore;
  if (!store) throw new Error("The shop draws once its store is there.");
  return (
    <Provider store={store} serverState={serverState}>
      <CustomRouter store={store}>
        <App />
      </CustomRouter>
    </Provider>
  );
}

/** Takes over the server's markup, or draws anew. */
export function renderApp(component: ComponentType): void {
  const place = document.getElementById("react");
  if (!place) throw new Error('The page has no element "react" to draw the shop in.');
  const shop = createElement(component);
  // A transition leaves room for taps and scrolling on the page that is already there.
  if (globalThis.vokCore.Env.isSSRClient) {
    endEarlyPresses();
    startTransition(() => void hydrateRoot(place, shop));
  } else createRoot(place).render(shop);
}
