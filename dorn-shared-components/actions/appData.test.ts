/*
 * Follows the application data from the back end's answers into the configuration, the locale and
 * the loading flags. Each test starts with a new store that holds only the general settings,
 * because the request addresses are built from them. The later tests cover a state that has
 * travelled as JSON and the question for a single feature.
 */
import { configureStore } from "@app/store/configureStore";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import type { InitialData } from "@shared/api/common";
import { beforeEach, describe, expect, it } from "vitest";
import { getAppData, initPreloadedStates } from "./appData";
import { initConfig } from "./config";
import { isFeatureEnabled } from "./configuration";

const general = { countryCode: "de", lang: "de-DE", baseUrl: "https://shop.test", baseSite: "dornvale.de" };
const initialData: InitialData = {
  configuration: { country: "de", dateFormat: "dd.MM.yyyy", displayWarehouses: "true", trustedShopId: "X1" },
  currency: "EUR",
  messages: { "mobile.hello": "Hallo" },
  formData: { titles: [{ code: "dr", name: "Dr." }] },
};
const features = { features: [{ code: "feature.dornmobile.web.checkout", enabled: true }] };

let store = configureStore();
// The configuration has to be there first: `getAppData` takes the base address and the site from
// it.
beforeEach(async () => {
  store = configureStore();
  await store.dispatch(initConfig({ general }, { general: {} }));
});

/**
 * Tells the two requests apart by the end of the address; whatever isn't the initial data gets the
 * feature answer.
 */
function answerStart(data: unknown, featureAnswer = () => json(features)) {
  return answerRequests(({ url }) =>
    url.endsWith("/initialData") ? json({ success: true, data }) : featureAnswer(),
  );
}

describe("the application data", () => {
  it("brings settings, texts and features", async () => {
    const sent = answerStart(initialData);
    const loading = store.dispatch(getAppData((_, messages) => ({ ...messages, "mobile.own": "Eigener" })));
    // Checked before the promise is awaited: an async function runs at once up to its first
    // `await`, so the flag is already set.
    expect(store.getState().appData.appDataLoading).toBe(true);
    await loading;

    const { config, locale, appData } = store.getState();
    expect(sent.map(({ url }) => url)).toEqual([
      "https://shop.test/rest/mobile/v2/initialData",
      "https://shop.test/api/v3/dornvale.de/configuration/features-config",
    ]);
    // The pattern "dd.MM.yyyy" is stored in capitals, and the text "true" becomes a boolean.
    expect(config.get("coreDateFormat")).toBe("DD.MM.YYYY");
    expect(config.get("displayWarehouses")).toBe(true);
    expect(config.get("currency")).toBe("EUR");
    // On a mobile page `supports("checkout")` looks up "dornmobile.web.checkout", so the leading
    // "feature." of the answer's code is gone from the stored key.
    expect(config.supports("checkout")).toBe(true);
    // Texts are asked for without their "mobile." prefix, also the one that the transformation has
    // added.
    expect([locale.getMessage("hello"), locale.getMessage("own"), locale.getTitle("dr")]).toEqual([
      "Hallo",
      "Eigener",
      "Dr.",
    ]);
    expect(appData).toEqual({ appDataSuccess: true, appDataLoading: false, appDataError: null });
  });

  it("takes other words for the defaults", async () => {
    setEnvironment({ isMobile: false });
    // An empty date format falls back to the default. Only the text "true" turns the warehouses
    // on, so the boolean `true` gives false.
    const sent = answerStart({ configuration: { dateFormat: "", displayWarehouses: true } });
    await store.dispatch(getAppData());
    expect(sent[0]?.url).toBe("https://shop.test/rest/desktop/v2/initialData");
    const { config } = store.getState();
    expect([config.get("coreDateFormat"), config.get("displayWarehouses")]).toEqual(["Y-MM-DD", false]);
  });

  // The features fail while the initial data arrives: the promise rejects, yet the texts can be
  // used.
  it("applies what arrived when the rest fails", async () => {
    answerStart(initialData, () => json({ errors: [{ message: "No" }] }, 404));
    await expect(store.dispatch(getAppData())).rejects.toThrow(
      "Error loading necessary app data from https://shop.test",
    );
    expect(store.getState().locale.getMessage("hello")).toBe("Hallo");
    expect(store.getState().appData).toMatchObject({ appDataSuccess: false, appDataLoading: false });
  });
});

it("gives a server's state its operations back", async () => {
  // Only the data fields are picked, and the trip through JSON would drop functions anyway, as
  // with a state sent by a server.
  const { finalConfig, isVok, isSndr, isPllr } = store.getState().config;
  const sent = JSON.parse(
    JSON.stringify({ config: { finalConfig, isVok, isSndr, isPllr }, locale: { messages: { hello: "Hi" } } }),
  );
  const taken = configureStore(sent);
  setEnvironment({ isMobile: false });
  await taken.dispatch(initPreloadedStates());
  expect(taken.getState().config.get("baseSite")).toBe("dornvale.de");
  expect(taken.getState().locale.getMessage("hello")).toBe("Hi");

  // A fresh store has nothing to give operations to, and the promise rejects without a reason.
  await expect(configureStore().dispatch(initPreloadedStates())).rejects.toBeUndefined();
});

it("asks again for one feature and keeps what it knows when that fails", async () => {
  // The first question succeeds, the second gets 404; any further one would get 500.
  const answers = [json({ code: "feature.x", enabled: true }), empty(404)];
  const sent = answerRequests(() => answers.shift() ?? empty(500));
  await store.dispatch(isFeatureEnabled("x"));
  await store.dispatch(isFeatureEnabled("feature.x"));
  // Both spellings, with and without "feature.", lead to the same address, so the set has one
  // entry.
  expect(new Set(sent.map(({ url }) => url))).toEqual(
    new Set(["https://shop.test/api/v3/dornvale.de/configuration/features-config/feature.x"]),
  );
  // Still on after the failed second answer.
  expect(store.getState().config.supportsFeatureCode("x")).toBe(true);
});
