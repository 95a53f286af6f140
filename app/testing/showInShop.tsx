/*
 * Builds a store and a memory history for one test and draws an element inside the providers that
 * hand them down. The same history object goes to the router, the context and
 * `globalThis.vokCore`, so a navigation through one of them is seen by the others.
 */
import type { RootState } from "@app/reducer/reducers";
import { configureStore } from "@app/store/configureStore";
import type { Config } from "@core/configuration/configuration";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import type { Locale } from "@core/locale/locale";
import { AppContext } from "@core/react/AppContext";
import { Router } from "@core/router/Router";
import { storage } from "@core/storage/storage";
import { show } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { initLocale } from "@shared/actions/locale";
import { createMemoryHistory } from "history";
import type { ReactElement } from "react";
import { Provider } from "react-redux";

interface Shop {
  address?: string;
  config?: Config;
  state?: Partial<RootState>;
  messages?: Locale["messages"];
}

/** Draws a screen with all that the shop gives it: store, history and the four objects of the context. */
export function showInShop(
  element: ReactElement,
  { address = "/", config = testConfig(), state, messages = {} }: Shop = {},
) {
  // `config` comes last, so it wins over one in `state` and the store agrees with the context.
  const store = configureStore({ ...state, config });
  // Has to run before the locale is read from the state below, as the context gets that value
  // once.
  store.dispatch(initLocale({ messages }));
  const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: [address] }));
  globalThis.vokCore.History = history;
  const { locale } = store.getState();
  const page = show(
    <Provider store={store}>
      <Router history={history}>
        <AppContext value={{ config, locale, history, storage }}>{element}</AppContext>
      </Router>
    </Provider>,
  );
  return { page, store, history };
}
