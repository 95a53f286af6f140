/*
 * Runs in the browser and draws one showcase page, picked by the last part of the address, inside
 * the store provider and the router. The config is dispatched first because the global cache is
 * built from it; texts and session are then awaited, so the page first renders with both requests
 * finished.
 */
import "@www/environment";
import { getCurrentUser } from "@app/actions/account/currentUser";
import { getInitialSessionData } from "@app/actions/common/session";
import { CustomRouter } from "@app/routing/CustomRouter";
import { configureStore } from "@app/store/configureStore";
import { transformMessages } from "@app/utils/commonutils";
import { Cache } from "@core/Cache";
import { getAppData } from "@shared/actions/appData";
import { initConfig } from "@shared/actions/config";
import { configurationTables, readHostSettings } from "@www/hostSettings";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { pages } from "./pages";
import { ShowcaseFrame } from "./ShowcaseFrame";

/** Starts the shop's store, texts and session like the shop does, and draws a page of parts in place of a screen. */
async function open() {
  const store = configureStore();
  globalThis.reduxStore = store;
  store.dispatch(initConfig(...configurationTables(readHostSettings())));
  const { config } = store.getState();
  globalThis.vokCore.Cache = new Cache(config);
  await store.dispatch(getAppData(transformMessages));
  const session = await store.dispatch(getInitialSessionData());
  // A guest's session skips this request, so drawing doesn't wait for customer data.
  if (session?.loggedIn) await store.dispatch(getCurrentUser());

  const name = location.pathname.split("/").at(-1) ?? "";
  // At /sandbox/forms the name is "forms", and only that page's module is loaded. An unlisted name
  // gives undefined, which the check below turns into an error before the loading indicator is
  // removed.
  const page = await pages[name]?.();
  const place = document.getElementById("react");
  if (!page || !place) throw new Error(`The showcase has no page "${name}".`);
  document.getElementById("fallback_loading_indicator")?.remove();
  createRoot(place).render(
    <Provider store={store}>
      <CustomRouter store={store}>
        <ShowcaseFrame>
          <page.default />
        </ShowcaseFrame>
      </CustomRouter>
    </Provider>,
  );
}

void open();
