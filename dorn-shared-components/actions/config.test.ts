/*
 * Checks which shop an address opens and how settings are merged, read and changed. `configAt`
 * uses the application's real tables, so the first test also fails when a shop's entry there
 * changes; the merging test brings small tables of its own.
 */
import { configureStore } from "@app/store/configureStore";
import { setEnvironment } from "@core/testing/setEnvironment";
import { applicationTable } from "@www/tables/applicationTable";
import { environmentTable } from "@www/tables/environmentTable";
import { expect, it } from "vitest";
import { initConfig } from "./config";

/** The configuration of a page at an address. */
async function configAt(address: string) {
  const store = configureStore();
  await store.dispatch(initConfig(environmentTable, applicationTable, address));
  return store.getState().config;
}

// The host decides, not the query: "?ref=at..." still opens the German shop. An unknown host gets
// the Austrian shop, plain localhost the German settings without a title. A leading "d." carries
// over into the desktop address. `expect.anything()` accepts whatever is not null or undefined.
it.each([
  ["http://at.dornvale.localhost/", "at", "Dornvale", "themes", "https://www.dornvale.at.example"],
  ["http://d.at.dornvale.localhost/", "at", "Dornvale", "themes", "https://d.dornvale.at.example"],
  ["http://si.dornkessa.localhost/", "si", "Dornkessa", "ideje", "https://www.dornkessa.si.example"],
  ["http://sk.sandrik.localhost/", "sk", "Sandrik", "themes", undefined],
  ["http://de.dornvale.localhost/?ref=at.dornvale.localhost", "de", "Dornvale", "themes", expect.anything()],
  ["https://unknown.example/", "at", "Dornvale", "themes", expect.anything()],
  ["http://localhost:4200/", "de", undefined, "themes", expect.anything()],
])("opens %s as the shop of %s", async (address, country, title, themes, desktopShop) => {
  const config = await configAt(address);
  // A route without a localized word is its own name, "themes"; the Slovenian shop has "ideje".
  expect([config.get("country"), config.get("title"), config.route("themes")]).toEqual([
    country,
    title,
    themes,
  ]);
  expect(config.get("desktopBaseUrl")).toEqual(desktopShop);
  expect(config.get("cms.imprint")).toBe("impressum");
});

it("gives the phone app the general profile, whatever its address", async () => {
  // The address names the Austrian shop, but the language stays German.
  setEnvironment({ isNative: true });
  expect((await configAt("http://at.dornvale.localhost/")).get("lang")).toBe("de-DE");
});

it("merges lists by position, and changes a setting for those who ask the store again", async () => {
  const store = configureStore();
  const general = { countryCode: "de", lang: "de-DE", sortings: ["a", "b", "c"] };
  await store.dispatch(initConfig({ general }, { general: { sortings: ["x"] } }));
  const { config } = store.getState();
  // Only position 0 is overwritten by "x"; "b" and "c" remain from the first table.
  expect(config.get("sortings")).toEqual(["x", "b", "c"]);

  config.set("cms.agb", "pogoji");
  // `set` puts a new object into the store, so the one read earlier doesn't know the value.
  expect([config.get("cms.agb"), store.getState().config.get("cms.agb")]).toEqual([undefined, "pogoji"]);
});

it("answers without settings and texts before anything has been loaded", () => {
  const { config, locale } = configureStore().getState();
  expect([config.get("baseUrl"), config.route("themes"), config.supports("checkout")]).toEqual([
    undefined,
    "themes",
    false,
  ]);
  // Before texts are loaded even the given fallback "Hi" is not used; the answer is empty.
  expect([locale.getMessage("hello", "Hi"), locale.getMonthNames()[0]]).toEqual(["", ""]);
});
