/*
 * Builds a store with a small shop configuration and the given messages, then publishes it as
 * `globalThis.reduxStore`, all without drawing anything. Each call makes a new store and replaces
 * the global one, so state does not carry over between calls.
 */
import { configureStore, type ShopStore } from "@app/store/configureStore";
import type { SettingsSection } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { testConfig } from "@core/testing/testConfig";
import { initLocale } from "@shared/actions/locale";

const shopSettings: SettingsSection = {
  countryCode: "at",
  baseUrl: "https://shop.test",
  baseSite: "dornvale.at",
};

const shopMessages = { "mobile.error.message.default": "Please try again later." };

/** The page's one store as the start leaves it, with a back end at https://shop.test. */
export function startedStore(messages: Locale["messages"] = shopMessages): ShopStore {
  const store = configureStore({ config: testConfig(shopSettings) });
  store.dispatch(initLocale({ messages }));
  globalThis.reduxStore = store;
  return store;
}
